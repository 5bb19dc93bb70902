import { isRightToLeft, type LocaleCode } from './locales.ts';

/** The sign stands where readers of the language expect it: what follows a number in Arabic is drawn to its left. */
export const phoneCodeWithPlus = (code: string, locale: LocaleCode): string =>
  isRightToLeft(locale) ? `${code}+` : `+${code}`;

/** A whole number with one plus sign, whether or not its code has brought one; empty when there is no number. */
export const phoneNumberWithPlus = (code: string | null, number: string | null, locale: LocaleCode): string =>
  number ? phoneCodeWithPlus(`${code ?? ''}${number}`.replaceAll('+', ''), locale) : '';
