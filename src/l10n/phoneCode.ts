import { isRightToLeft, type LocaleCode } from './locales.ts';

/** The sign stands where readers of the language expect it: what follows a number in Arabic is drawn to its left. */
export const phoneCodeWithPlus = (code: string, locale: LocaleCode): string =>
  isRightToLeft(locale) ? `${code}+` : `+${code}`;
