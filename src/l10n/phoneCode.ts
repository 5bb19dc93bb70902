/** Numbers run from left to right, and so does their plus sign, whatever stands around them. */
export const phoneCodeWithPlus = (code: string): string => `\u2066+${code}\u2069`;

/** A whole number with one plus sign, also where the number has brought one; empty when there is no number. */
export const phoneNumberWithPlus = (code: string | null, number: string | null): string =>
  number ? phoneCodeWithPlus(`${code ?? ''}${number}`.replaceAll('+', '')) : '';
