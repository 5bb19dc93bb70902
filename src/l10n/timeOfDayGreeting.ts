/*
 * Picks the greeting for an hour from 0 to 23; 3 counts as evening, like 17.
 */
import type { TextKey } from './texts.ts';

export function timeOfDayGreeting(hour: number): TextKey {
  if (hour >= 5 && hour < 12) return 'goodMorning';
  return hour >= 12 && hour < 17 ? 'goodAfterNoon' : 'goodEvening';
}
