import { type RefObject, useLayoutEffect, useRef } from 'react';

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
  return area;
}

const opensKeyboard = (element: HTMLElement | null): boolean =>
  matchMedia('(pointer: coarse)').matches &&
  element?.matches('textarea, input:not([type="checkbox"], [type="radio"])') === true;
