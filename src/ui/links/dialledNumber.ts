import { westernDigits } from '#core/textFilters.ts';

/** What a phone dials for a number as people write it: "800 CARS" is "8002277", and "04 123 4567 ext. 8" has no "8". */
export function dialledNumber(written: string): string {
  // No number goes on behind a semicolon.
  const inDigits = westernDigits(written)
    .replace(/\b24\/7\b/, ';')
    .replace(zeroWithinCountry, '$1')
    .replace(codeBeforeSlash, '$1 ')
    .replace(freeWord, (_, free, word) => `${free}${keysOf(word)};`);
  return inDigits.match(firstNumber)?.[0].replace(/[^\d+*#]/g, '') ?? '';
}

/** That of "+971 (0)4". */
const zeroWithinCountry = /(\d\D*)\(0\)/;

/** That of "01/234567" and "+961 1/234567". Any other slash stands before a second number. */
const codeBeforeSlash = /^(\D*(?:\d+\D)?0?\d{1,2})\/(?=\d{5})/;

/** Free numbers may end in a word, which is typed on the keys: "+971 800 CARS". */
const freeWord = /^(\P{N}*(?:(?:\+|00)\d{1,3}|[018])?\W*800\W*)((?:[a-z]{1,2}\W)?[a-z]+)/iu;

const gap = String.raw`[\p{Zs}\p{Pd}\p{Cf}.]*`;
const codeInBrackets = String.raw`\(\+?\d[\d ]*\)(?=${gap}\d)`;
/** Such as "112", "+7 (727) 123-45-67" and "*1010". What follows is a remark, an extension or a second number. */
const firstNumber = new RegExp(String.raw`^\d+$|\*[\d*]+#?|\+?(?:${gap}(?:\d|${codeInBrackets})){3,}`, 'u');

/** Of the letters from a to z. */
const keys = '22233344455566677778889999';

const keysOf = (word: string): string =>
  word.toLowerCase().replace(/[a-z]/g, letter => keys[letter.charCodeAt(0) - 97] ?? '');
