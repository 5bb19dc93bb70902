import { upperCase } from './upperCase.ts';

/** The first letter as a capital, all others small. */
export function capitalize(text: string, locale: string): string {
  const [first = '', ...rest] = text;
  return upperCase(first, locale) + rest.join('').toLocaleLowerCase(locale);
}
