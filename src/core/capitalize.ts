import { upperCase } from './upperCase.ts';

/** The first letter as a capital, all others small. Abbreviations stay: "enter OTP" becomes "Enter OTP". */
export function capitalize(text: string, locale: string): string {
  const isAllCapitals = !/[\p{Ll}\p{Lo}]/u.test(text);
  const [first = '', ...rest] = text.replace(/\p{L}+/gu, word =>
    /^\p{Lu}{2,}$/u.test(word) && !isAllCapitals ? word : word.toLocaleLowerCase(locale),
  );
  return upperCase(first, locale) + rest.join('');
}
