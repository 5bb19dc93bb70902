import { useWhenInFront } from '#core/useWhenInFront.ts';
import type { TextKey } from './texts.ts';

export const useTimeOfDayGreeting = (): TextKey => useWhenInFront(timeOfDayGreeting);

function timeOfDayGreeting(): TextKey {
  const hour = new Date().getHours();
  if (hour >= 5 && hour < 12) return 'goodMorning';
  return hour >= 12 && hour < 17 ? 'goodAfterNoon' : 'goodEvening';
}
