/**
 * Leads to the first refused field of the page or dialog on top, which is then read out with what is wrong. Main buttons
 * and the last field's Enter do so by themselves; a form calls it when the backend refuses something later.
 */
export function focusFirstFault(): void {
  const areas = [...document.querySelectorAll('[data-path], dialog')];
  const onTop = areas.findLast(area => !area.closest('[inert]'));
  // By then the errors are drawn, or something else lies on top.
  requestAnimationFrame(() => {
    const fields = onTop?.querySelectorAll<HTMLElement>('[data-error="true"] :is(input, textarea, button):enabled');
    const first = [...(fields ?? [])].find(field => !field.closest('[inert]'));
    first?.focus();
    // What is wrong is said below the field.
    first?.closest('[data-error="true"]')?.scrollIntoView({ block: 'nearest' });
  });
}
