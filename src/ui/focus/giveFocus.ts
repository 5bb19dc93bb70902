/** Gives the focus to a control, or to what is to be read out next, such as a heading. Nothing scrolls. */
export function giveFocus(element: HTMLElement): void {
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}
