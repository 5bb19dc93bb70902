import { type RefObject, useEffect } from 'react';
import { modals } from './modals.ts';

/** Beyond this, in pixels, a sheet closes when it is let go: less for a quick pull. */
const farEnough = { slow: 80, quick: 24 };
const quick = 0.5;

/** Lets a finger pull a sheet down and shut. Lists inside it scroll first. */
export function useDragToClose(sheet: RefObject<HTMLElement | null>, isSheet: boolean): void {
  useEffect(() => (sheet.current && isSheet ? followFinger(sheet.current) : undefined), [sheet, isSheet]);
}

function followFinger(sheet: HTMLElement): () => void {
  let start: { x: number; y: number; time: number } | null = null;
  let distance = 0;

  const begin = ({ touches, target, timeStamp: time }: TouchEvent) => {
    const [finger, another] = touches;
    distance = 0;
    start = finger && !another && !isScrolled(target) ? { x: finger.clientX, y: finger.clientY, time } : null;
  };
  const pull = (event: TouchEvent) => {
    const [finger] = event.touches;
    if (!start || !finger) return;
    const down = finger.clientY - start.y;
    // Upwards and sideways belongs to what is in the sheet.
    if (distance === 0 && down <= Math.abs(finger.clientX - start.x)) {
      start = null;
      return;
    }
    event.preventDefault();
    distance = Math.max(1, down);
    sheet.style.transition = 'none';
    sheet.style.translate = `0 ${distance}px`;
  };
  const letGo = ({ timeStamp, type }: TouchEvent) => {
    if (!start || !distance) return;
    const isQuick = distance / (timeStamp - start.time) > quick;
    start = null;
    sheet.style.transition = '';
    const isFarEnough = type === 'touchend' && distance > farEnough[isQuick ? 'quick' : 'slow'];
    // One that may not be closed now goes back up.
    if (!isFarEnough || !modals.dismiss()) sheet.style.translate = '';
  };

  sheet.addEventListener('touchstart', begin, { passive: true });
  sheet.addEventListener('touchmove', pull, { passive: false });
  sheet.addEventListener('touchend', letGo);
  sheet.addEventListener('touchcancel', letGo);
  return () => {
    sheet.removeEventListener('touchstart', begin);
    sheet.removeEventListener('touchmove', pull);
    sheet.removeEventListener('touchend', letGo);
    sheet.removeEventListener('touchcancel', letGo);
  };
}

/** Whether a list under the finger would scroll back first, a text is being marked, or a wheel turned. */
function isScrolled(target: EventTarget | null): boolean {
  for (let element = target as Element | null; element; element = element.parentElement) {
    if (element.scrollTop > 0 || element.matches('input, textarea, [role="listbox"]')) return true;
  }
  return false;
}
