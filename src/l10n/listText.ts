import { textDirection } from './textDirection.ts';
import { currentTexts } from './texts.ts';

/** The parts of a list, an address or a date with the comma of their script between them; what is missing is left out. */
export function listText(parts: readonly (string | null | undefined)[]): string {
  const named = parts.filter(Boolean);
  return named.join(`${commaAfter(named.join(' '))} `);
}

export const commaAfter = (text: string): string => (textDirection(text, currentTexts().locale) === 'rtl' ? '،' : ',');
