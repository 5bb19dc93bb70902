import { format } from 'date-fns';
import { calendarDay } from '#core/calendarDay.ts';
import { currentTexts } from './texts.ts';

/** A day that the backend names, such as "07 Mar 2027"; empty when there is none. */
export function formatDay(text: string | null): string {
  const day = calendarDay(text);
  return day ? format(day, 'dd MMM yyyy', { locale: currentTexts().dates }) : '';
}
