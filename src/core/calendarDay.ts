import { isEqual, isValid, parseISO, startOfDay } from 'date-fns';

/**
 * The day that a text of the backend names, as midnight here. Whatever time and zone follow it mean nothing, unless they
 * are the midnight itself: "2027-01-19T20:00:00Z" is the 20th in Dubai.
 */
export function calendarDay(text: string | null): Date | null {
  const moment = parseISO(text ?? '');
  const day = isEqual(moment, startOfDay(moment)) ? moment : parseISO(text?.slice(0, 10) ?? '');
  return isValid(day) ? day : null;
}
