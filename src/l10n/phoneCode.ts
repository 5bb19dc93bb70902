import { nationalNumber } from '#core/textFilters.ts';

/** Numbers run from left to right, and so does their plus sign, whatever stands around them. */
export const phoneCodeWithPlus = (code: string): string => `\u2066+${code}\u2069`;

/** A whole number, however it was written; empty when there is none. */
export function phoneNumberWithPlus(code: string | null, number: string | null): string {
  const plain = nationalNumber(number, code);
  return plain && phoneCodeWithPlus((code ?? '') + plain);
}
