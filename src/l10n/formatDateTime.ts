import { format } from 'date-fns';
import { listText } from './listText.ts';
import type { LocaleCode } from './locales.ts';
import { currentTexts } from './texts.ts';

/** The moment of an appointment, such as "Tuesday, Jan 12, 2027, 09:30 AM"; empty when it is still open. */
export const formatDateTime = (moment: Date | null): string =>
  moment
    ? listText([
        longDay(moment, 'MMM', 'dd'),
        inWords(moment, halvesOfDay.includes(currentTexts().locale) ? 'hh:mm\u00A0a' : 'HH:mm'),
      ])
    : '';

/** Such as "Tuesday, January 12, 2027". In English alone the month comes first. */
export const formatLongDay = (day: Date): string => longDay(day, 'MMMM', 'd');

function longDay(day: Date, month: string, dayOfMonth: string): string {
  const rest =
    currentTexts().locale === 'en'
      ? [inWords(day, `${month} ${dayOfMonth}`), inWords(day, 'yyyy')]
      : [inWords(day, `d ${month} yyyy`)];
  return listText([inWords(day, 'EEEE'), ...rest]);
}

/** Whose readers count the hours to twelve. */
const halvesOfDay: readonly LocaleCode[] = ['en', 'ar', 'ku'];

const inWords = (moment: Date, pattern: string) => format(moment, pattern, { locale: currentTexts().dates });
