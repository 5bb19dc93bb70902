import { westernDigits } from '#core/textFilters.ts';

/** What a phone dials for a number as people write it: "800 CARS" is "8002277", and "04 123 4567 ext. 8" has no "8". */
export function dialledNumber(written: string): string {
  let dialled = '';
  for (const [piece] of westernDigits(written).replace(zeroWithinCountry, '$1').matchAll(pieces)) {
    const isWhole = dialled.replace(/\D/g, '').length >= shortestWholeNumber;
    if (isWhole ? whatMayFollow.test(piece) : dialled && extension.test(piece)) break;
    dialled += /\p{L}/u.test(piece) ? dialled && keysOf(piece) : piece.replace(/[^\d+*#]/, '');
  }
  return dialled;
}

/** A word, or a single sign. */
const pieces = /\p{L}+|\P{L}/gu;

/** That of "+971 (0)4". */
const zeroWithinCountry = /^(\s*(?:\+|00).*?)\(0\)/;

const shortestWholeNumber = 7;
/** A remark, an extension or a second number. */
const whatMayFollow = /[\p{L}/,;|+*#\n]/u;
const extension = /^(?:ext|extn|extension|x)$/i;

const keys = ['abc', 'def', 'ghi', 'jkl', 'mno', 'pqrs', 'tuv', 'wxyz'];

function keysOf(word: string): string {
  const numbers = [...word.toLowerCase()].map(letter => keys.findIndex(key => key.includes(letter)) + 2);
  return numbers.filter(number => number > 1).join('');
}
