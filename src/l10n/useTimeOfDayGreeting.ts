/*
 * Gives a view the greeting for the device's present hour, and looks at the clock again when the
 * page is hidden or shown.
 */
import { useSyncExternalStore } from 'react';
import type { TextKey } from './texts.ts';

/** Whoever comes back to the app hours later is greeted anew. */
export const useTimeOfDayGreeting = (): TextKey => useSyncExternalStore(whenInFront, timeOfDayGreeting);

function whenInFront(look: () => void): () => void {
  document.addEventListener('visibilitychange', look);
  return () => document.removeEventListener('visibilitychange', look);
}

/**
 * Answers a plain string, so React finds the snapshot unchanged, and doesn't redraw, until another
 * greeting is due.
 */
function timeOfDayGreeting(): TextKey {
  const hour = new Date().getHours();
  if (hour >= 5 && hour < 12) return 'goodMorning';
  return hour >= 12 && hour < 17 ? 'goodAfterNoon' : 'goodEvening';
}
