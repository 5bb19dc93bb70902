import { type RefObject, useEffect } from 'react';
import { followPull } from '#ui/controls/followPull.ts';
import { modals } from './modals.ts';

/** Beyond this, in pixels, a sheet closes when it is let go: less for a quick pull. */
const farEnough = { slow: 80, quick: 24 };
const quick = 0.5;

/** Lets a finger pull a sheet down and shut. Lists inside it scroll first. */
export function useDragToClose(sheet: RefObject<HTMLElement | null>, isSheet: boolean): void {
  useEffect(() => (sheet.current && isSheet ? followFinger(sheet.current) : undefined), [sheet, isSheet]);
}

function followFinger(sheet: HTMLElement): () => void {
  return followPull(sheet, sheet, {
    mayBegin: target => !isScrolled(target),
    // One that may not be closed now goes back up.
    onLetGo: (distance, milliseconds) =>
      distance > farEnough[distance / milliseconds > quick ? 'quick' : 'slow'] && modals.dismiss(),
  });
}

/** Whether a list under the finger would scroll back first, a text is being marked, or a wheel turned. */
function isScrolled(target: EventTarget): boolean {
  for (let element = target as Element | null; element; element = element.parentElement) {
    if (element.scrollTop > 0 || element.matches('input, textarea, [role="listbox"]')) return true;
  }
  return false;
}
