import { type RefObject, useLayoutEffect, useRef } from 'react';
import { followFocus } from './followFocus.ts';
import { giveFocus } from './giveFocus.ts';

/**
 * Gives the focus to what has come on top: a page, a sheet, a dialog. The first time it goes to the `entrance`,
 * from then on back to its place there.
 */
export function useFocusInside<Area extends HTMLElement>(
  isOnTop: boolean,
  entrance: (area: Area) => HTMLElement | null,
): RefObject<Area | null> {
  const area = useRef<Area>(null);
  const place = useRef<ReturnType<typeof followFocus>>(null);
  useLayoutEffect(() => {
    if (!area.current) return;
    const followed = followFocus(area.current);
    place.current = followed;
    return followed.stop;
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the focus moves only when something comes or goes above
  useLayoutEffect(() => {
    const own = area.current;
    if (!own || !isOnTop) return;
    const hasFocus = () => own.contains(document.activeElement);
    if (!hasFocus()) place.current?.giveBack();
    if (!hasFocus()) giveFocus(entrance(own) ?? own);
    return () => {
      // Whoever has left it by himself, for another tab, begins anew when he comes back.
      if (!hasFocus() && document.activeElement !== document.body) place.current?.forget();
    };
  }, [isOnTop]);
  return area;
}
