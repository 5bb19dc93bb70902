export interface FilteredText {
  value: string;
  caret: number;
}

/** Decides what a text field takes of an edit, typed or pasted: `caret` is where the edit left it in `after`. */
export type TextInputFilter = (before: string, after: string, caret: number) => FilteredText;

export const applyTextFilters = (filters: readonly TextInputFilter[], before: string, after: string, caret: number) =>
  filters.reduce<FilteredText>((text, filter) => filter(before, text.value, text.caret), { value: after, caret });

/** Keeps the characters that a pattern for one character matches. */
export const allowedCharactersInputFilter = (allowed: RegExp): TextInputFilter =>
  rewriting(text => [...text].filter(character => allowed.test(character)).join(''));

export const passwordCharacterPattern = /[a-zA-Z0-9@`"!#$%^&*()_+\-=[\]{};:',.<>/?|~]/;

export const digitsInputFilter = rewriting(digitsOf);

/** For a phone number beside its dialling code: one that comes with the code goes without it. */
export const nationalNumberInputFilter = (phoneCode: string): TextInputFilter =>
  rewriting(text => besideCode(text, phoneCode));

/** For a phone number whose dialling code isn't known yet: the plus sign tells that it is written with it. */
export const wholeNumberInputFilter = rewriting(text =>
  hasPlus(text) ? `+${digitsOf(text)}` : digitsOf(text).replace(/^00/, '+'),
);

/** What becomes of a typed number when another dialling code is chosen: a number of one country is none of another. */
export function numberBesideCode(typed: string, phoneCode: string, formerCode: string): string {
  if (typed.startsWith('+')) return withoutFirstZero(besideCode(typed, phoneCode));
  return formerCode ? '' : typed;
}

/** The digits of a phone number as they follow its dialling code, however it is written. */
export const nationalNumber = (text: string | null, phoneCode: string | null): string =>
  withoutFirstZero(withoutPhoneCode(text ?? '', phoneCode ?? ''));

/** Only calls within the country need it. */
export const withoutFirstZero = (number: string): string => number.replace(/^0(?=[1-9])/, '');

export const upperCaseInputFilter = rewriting(text => text.toUpperCase());

export const westernDigitsInputFilter = rewriting(text => westernDigits(text));

/** Pictures, and what joins, tints or frames them. A plain ©, ® or ™ is text. */
const emoji =
  /(?![©®™])\p{Extended_Pictographic}|[\u2600-\u27BF]|\p{Emoji_Modifier}|\p{Regional_Indicator}|\p{Variation_Selector}|\u200D|\u20E3|[\u{E0020}-\u{E007F}]/gu;

export const emojiStripInputFilter = rewriting(text => text.replace(emoji, ''));

/** Cuts what an edit has brought to the room that is left for it. */
export const lengthInputFilter =
  (maxLength: number): TextInputFilter =>
  (before, after, caret) => {
    const behind = after.slice(caret);
    // The caret may also stand before what was brought, as when a text is filled in or dropped.
    const kept = before.endsWith(behind) ? behind : '';
    const end = Math.min(after.length, Math.max(maxLength, before.length)) - kept.length;
    return { value: after.slice(0, end) + kept, caret: Math.min(caret, end) };
  };

/** A plus sign waits for its own code, and goes with it. */
function besideCode(text: string, phoneCode: string): string {
  const digits = digitsOf(text);
  const isWaiting = hasPlus(text) && !(phoneCode && digits.startsWith(phoneCode));
  return isWaiting ? `+${digits}` : withoutPhoneCode(text, phoneCode);
}

function withoutPhoneCode(text: string, phoneCode: string): string {
  const digits = digitsOf(text);
  const prefix = hasPlus(text) ? phoneCode : `00${phoneCode}`;
  return digits.startsWith(prefix) ? digits.slice(prefix.length) : digits;
}

function hasPlus(text: string): boolean {
  return /^\P{N}*\+/u.test(text);
}

/** Arabic keyboards write digits of their own: ٤ and ۴ are a 4. */
export const westernDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) & 0xf));

function digitsOf(text: string): string {
  return westernDigits(text).replace(/[^0-9]/g, '');
}

/** The caret stays behind what is left of the text before it. */
function rewriting(rewrite: (text: string) => string): TextInputFilter {
  return (_, after, caret) => ({ value: rewrite(after), caret: rewrite(after.slice(0, caret)).length });
}
