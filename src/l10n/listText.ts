import { textDirection } from './textDirection.ts';
import { currentTexts } from './texts.ts';

/** The parts of a list, an address or a date with the comma of their script between them; what is missing is left out. */
export function listText(parts: readonly (string | null | undefined)[]): string {
  const named = parts.filter(Boolean);
  const comma = textDirection(named.join(' '), currentTexts().locale) === 'rtl' ? '،' : ',';
  return named.join(`${comma} `);
}
