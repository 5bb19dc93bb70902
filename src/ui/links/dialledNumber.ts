import { westernDigits } from '#core/textFilters.ts';

/** What a phone dials for a number as people write it, or nothing: "800 CARS" is "8002277", and "N/A" is none. */
export function dialledNumber(written: string): string {
  const pieces = westernDigits(written)
    .replace(allDay, ';')
    .replace(zeroWithinCountry, '$1')
    .replace(freeWord, (_, free, word) => `${free}${keysOf(word)};`)
    .match(piece);
  const numbers = (pieces ?? []).map(firstNumber);
  // "Branch 12" may stand before the number, but "19" calls the police.
  return numbers.find(({ length }) => length > 2) ?? numbers.find(({ length }) => length > 1) ?? '';
}

/** Letters, commas and the like stand between pieces. */
const piece = /\*[\d* ]+#?|\+?[\d\p{Zs}\p{Cf}\p{Pd}−_.()/]+/gu;

/** Slashes, brackets and dashes part two numbers, but also the groups of one: it goes on until it is whole. */
function firstNumber(piece: string): string {
  let number = '';
  for (const part of piece.split(/(?=[/(])| \p{Pd} (?=(?:[ \p{Pd}/]?\d){5})/u)) {
    const wholeFrom = /^[+0]/.test(number) ? 8 : part.startsWith('/') ? 3 : 5;
    if (number.length >= wholeFrom) break;
    number += part.replace(/[^\d+*#]/g, '');
  }
  return number;
}

/** Also as French speakers write it: "24h/24, 7j/7". */
const allDay = /\b(?:(?:24|7) ?[hj]?\/(?:24|7)\b|24 ?h(?:rs?|ours?|eures)?(?!\p{L}))/giu;

/** That of "+971 (0)4" and "+971 04". Italy's numbers keep theirs, and in "+38 044" it belongs to the code. */
const zeroWithinCountry = /(\+(?!3[89])\d{2,3}\D+|\d\D*\((?=0\)))0/;

/** Free numbers may end in a word, which is typed on the keys: "+971 800 CARS". */
const freeWord = /^(\P{N}*(?:(?:\+|00)\d{1,3}|[018])?\W*8000?\W*)((?:(?:\d|[a-z]{1,2})\W)?[a-z]+)/iu;

/** Of the letters from a to z. */
const keys = '22233344455566677778889999';

const keysOf = (word: string): string =>
  word.toLowerCase().replace(/[a-z]/g, letter => keys[letter.charCodeAt(0) - 97] ?? '');
