import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';

/**
 * Gives the focus to what has come on top: a page, a sheet, a dialog. The first time it goes to the `entrance`,
 * from then on back to where it was.
 */
export function useFocusInside<Area extends HTMLElement>(
  isOnTop: boolean,
  entrance: (area: Area) => HTMLElement | null,
): RefObject<Area | null> {
  const area = useRef<Area>(null);
  const lastUsed = useRef<HTMLElement | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the focus moves only when something comes or goes above
  useLayoutEffect(() => {
    const own = area.current;
    if (!own || !isOnTop) return;
    const hasFocus = () => own.contains(document.activeElement);
    if (!hasFocus() && !opensKeyboard(lastUsed.current)) lastUsed.current?.focus({ preventScroll: true });
    if (!hasFocus()) (entrance(own) ?? own).focus({ preventScroll: true });
    return () => {
      if (hasFocus()) lastUsed.current = document.activeElement as HTMLElement;
    };
  }, [isOnTop]);
  useEffect(() => (isOnTop && area.current ? keepFocus(area.current) : undefined), [isOnTop]);
  return area;
}

/** When what has the focus is taken away, the focus stays with what it lay in. */
function keepFocus(area: HTMLElement): () => void {
  let holders: HTMLElement[] = [];
  const remember = () => {
    holders = [];
    for (let holder = document.activeElement; holder && holder !== area; holder = holder.parentElement)
      holders.push(holder as HTMLElement);
  };
  const observer = new MutationObserver(() => {
    if (!holders.length || holders[0]?.isConnected || document.activeElement !== document.body) return;
    const left = holders.find(holder => holder.isConnected) ?? area;
    if (left.tabIndex < 0) left.tabIndex = -1;
    left.focus({ preventScroll: true });
  });
  remember();
  area.addEventListener('focusin', remember);
  observer.observe(area, { childList: true, subtree: true });
  return () => {
    area.removeEventListener('focusin', remember);
    observer.disconnect();
  };
}

const opensKeyboard = (element: HTMLElement | null): boolean =>
  matchMedia('(pointer: coarse)').matches &&
  element?.matches('textarea, input:not([type="checkbox"], [type="radio"])') === true;
