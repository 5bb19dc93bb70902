import { isRightToLeft, type LocaleCode } from './locales.ts';

/**
 * The `dir` of a text that may be in another language than the app. The first letter alone doesn't tell:
 * many an Arabic sentence begins with the name of a brand, and opening hours have none.
 */
export const textDirection = (text: string, locale: LocaleCode): 'rtl' | 'auto' =>
  isRightToLeft(locale) && (/\p{Script=Arabic}/u.test(text) || hours.test(text)) ? 'rtl' : 'auto';

const hours = /^\d+:\d\d\s*[–-]\s*\d+:\d\d$/;
