import { dequal } from 'dequal';
import { useLayoutEffect, useState } from 'react';
import type { Box, Size } from '#core/geometry.ts';
import { type CoachMark, findTarget } from './tour.ts';

interface Place {
  mark: CoachMark;
  box: Box;
  screen: Size;
}

/** How long a page may take to show what is to be explained on it. */
const patience = 5000;

/** What has stood still for so long, as on a page that was loading, has found its place. */
const stillness = 200;

/**
 * Brings the place of a coach mark onto the screen and tells where it is, also when the screen is turned. Until it is
 * there, the former place counts.
 */
export function usePlaceOf(mark: CoachMark, onMissing: () => void): Place | null {
  const [place, setPlace] = useState<Place | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each mark is looked for once
  useLayoutEffect(() => {
    mark.open?.();
    let last: Box | undefined;
    let seenAt = performance.now();
    let movedAt = seenAt;
    let frame = 0;
    const look = () => {
      frame = requestAnimationFrame(look);
      const element = findTarget(mark.target);
      if (!element) {
        if (performance.now() - seenAt > patience) onMissing();
        return;
      }
      seenAt = performance.now();
      const box = visibleBoxOf(element);
      // Before its first frame, a page that comes in stands still beyond the edge.
      const isComingIn = element.closest('[data-phase="entering"]');
      const hasMoved = !dequal(box, last);
      if (isComingIn || hasMoved) movedAt = seenAt;
      // What lies beyond the edge of a page moves, too, when the screen turns or the page goes on loading.
      if (hasMoved && !isWhollyInSight(element)) element.scrollIntoView({ behavior: 'instant' });
      last = box;
      if (performance.now() - movedAt < stillness) return;
      const place = { mark, box, screen: { width: innerWidth, height: innerHeight } };
      setPlace(known => (dequal(known, place) ? known : place));
    };
    look();
    return () => cancelAnimationFrame(frame);
  }, [mark]);
  return place;
}

const isWhollyInSight = (element: Element): boolean =>
  visibleBoxOf(element).height >= element.getBoundingClientRect().height - 1;

/** Without what lies beyond the edges of its page. */
function visibleBoxOf(element: Element): Box {
  const { x, y, right, bottom } = element.getBoundingClientRect();
  const page = element.closest('main')?.getBoundingClientRect() ?? new DOMRect(0, 0, innerWidth, innerHeight);
  const start = { x: Math.max(x, page.x), y: Math.max(y, page.y) };
  return { ...start, width: Math.min(right, page.right) - start.x, height: Math.min(bottom, page.bottom) - start.y };
}
