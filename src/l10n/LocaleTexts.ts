import type { Locale as DateLocale } from 'date-fns';
import type english from './languages/en.ts';
import type { TextTable } from './TextTable.ts';

/** All that the app says in one language. */
export interface LocaleTexts {
  table: TextTable;
  /** Names of days and months. */
  dates: DateLocale;
  /** The word for days from eleven on, where it is another one than for fewer. */
  manyDays?: string;
  /** What the tables lack: names that only screen readers say, of controls that show no text, and a message or two. */
  spoken: Record<SpokenKey, string>;
}

export type SpokenKey = keyof typeof english.spoken;
