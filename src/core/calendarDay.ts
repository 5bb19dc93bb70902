import { isValid, parseISO } from 'date-fns';

/** The day that a text of the backend names, as midnight here. Whatever time and zone follow it mean nothing. */
export function calendarDay(text: string | null): Date | null {
  const day = parseISO(text?.slice(0, 10) ?? '');
  return isValid(day) ? day : null;
}
