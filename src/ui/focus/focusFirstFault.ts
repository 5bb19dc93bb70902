/**
 * Leads to the first refused field of the page or dialog on top, which is then read out with what is wrong. Main buttons
 * and the last field's Enter do so by themselves; a form calls it when the backend refuses something later.
 */
export function focusFirstFault(): void {
  const areas = [...document.querySelectorAll('[data-path], dialog')];
  const onTop = areas.findLast(area => !area.closest('[inert]'));
  // By then the errors are drawn, or something else lies on top.
  requestAnimationFrame(() => {
    const faults = [...(onTop?.querySelectorAll('[data-error="true"]') ?? [])];
    const first = faults.find(fault => !fault.closest('[inert]'));
    // A phone number has the button of its country before it.
    const field = first?.querySelector<HTMLElement>(':is(input, textarea):enabled');
    (field ?? first?.querySelector<HTMLElement>('button:enabled'))?.focus();
    // What is wrong is said below the field.
    first?.scrollIntoView({ block: 'nearest' });
  });
}
