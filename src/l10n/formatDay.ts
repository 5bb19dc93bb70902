import { format, isValid, parseISO } from 'date-fns';
import { calendarDay } from '#core/calendarDay.ts';
import { westernDigits } from '#core/textFilters.ts';
import { currentTexts } from './texts.ts';

/** A day that the backend names, such as "07 Mar 2027"; empty when there is none. */
export const formatDay = (text: string | null): string => dayText(calendarDay(text));

/** The same for a moment that it names: the day that it was here. Any other text with a number is shown as it came. */
export const formatDayOfMoment = (text: string | null): string =>
  dayText(parseISO(text ?? '')) || formatDay(text) || (/[1-9]/.test(westernDigits(text ?? '')) && text) || '';

function dayText(date: Date | null): string {
  if (!date || !isValid(date)) return '';
  const { locale, dates } = currentTexts();
  const day = format(date, 'dd MMM yyyy', { locale: dates });
  // Kurdish runs from the right, its dates are English: without a mark of their direction the numbers change places.
  return locale === 'ku' ? `\u200e${day}` : day;
}
