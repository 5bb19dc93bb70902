import { giveFocus } from './giveFocus.ts';

/**
 * Knows where the focus is in a page or dialog, or was before something else got it. What goes leaves its place to a
 * neighbour, and the page or dialog on top gets the focus back from whatever goes with it.
 */
export function followFocus(area: HTMLElement) {
  let place: HTMLElement | null = null;
  let holder: HTMLElement | null = null;
  const remember = ({ target }: FocusEvent) => {
    holder = target as HTMLElement;
    if (area.contains(holder)) place = holder;
  };
  /** An iPhone gives the focus not to what is tapped, but to what it lies in. */
  const rememberTapped = ({ target }: MouseEvent) => {
    const tapped = (target as Element).closest<HTMLElement>('a, button, input');
    if (document.activeElement?.contains(tapped)) place = tapped;
  };
  const moveOn = (changes: readonly MutationRecord[]) => {
    if (place && !place.isConnected) place = speakerOf(neighbourOf(place, changes) ?? area, area);
  };
  const giveBack = () => {
    moveOn(observer.takeRecords());
    if (!place || opensKeyboard(place)) return;
    giveFocus(place);
    // Only those who go by keyboard look for it.
    if (place.matches('[data-touching="false"] :focus-visible')) place.scrollIntoView({ block: 'nearest' });
  };
  const forget = () => {
    place = null;
  };
  const observer = new MutationObserver(changes => {
    moveOn(changes);
    if (holder && !holder.isConnected && document.activeElement === document.body) giveBack();
  });
  document.addEventListener('focusin', remember);
  area.addEventListener('click', rememberTapped, true);
  observer.observe(document.body, { childList: true, subtree: true });
  const stop = () => {
    document.removeEventListener('focusin', remember);
    observer.disconnect();
  };
  return { giveBack, forget, stop };
}

/** What has come in the place of an element, or else stands beside it. */
function neighbourOf(gone: Element, changes: readonly MutationRecord[]): Element | null {
  const index = changes.findIndex(({ removedNodes }) => [...removedNodes].some(node => node.contains(gone)));
  const change = changes[index];
  if (!change) return null;
  const { target: parent, previousSibling: before } = change as MutationRecord & Siblings;
  const neighbour =
    (before ? before.nextElementSibling : parent.firstElementChild) ?? parent.lastElementChild ?? parent;
  return neighbour.isConnected ? neighbour : neighbourOf(neighbour, changes.slice(index + 1));
}

interface Siblings {
  target: Element;
  previousSibling: Element | null;
}

/** What tells best where it is: a heading, or else a control or a text. What says nothing leaves it to what it lies in. */
function speakerOf(element: Element, area: HTMLElement): HTMLElement {
  const first = (selector: string) =>
    element.matches(selector) ? (element as HTMLElement) : element.querySelector<HTMLElement>(selector);
  const speaker = first('h1, h2, h3') ?? first('button:enabled, a');
  if (speaker) return speaker;
  if (element === area || !element.parentElement) return area;
  if (element.textContent?.trim()) return element as HTMLElement;
  return first('[aria-label]') ?? speakerOf(element.parentElement, area);
}

const opensKeyboard = (element: HTMLElement): boolean =>
  matchMedia('(pointer: coarse)').matches && element.matches('textarea, input:not([type="checkbox"], [type="radio"])');
