import { nationalNumber } from '#core/textFilters.ts';

/**
 * Shown in an element of its own, such as `BidiText`, its plus sign stands on the left in Arabic, too. Invisible signs
 * that do the same would be copied with it.
 */
export const phoneCodeWithPlus = (code: string): string => `+${code}`;

/** A whole number, however it was written; empty when there is none. */
export function phoneNumberWithPlus(code: string | null, number: string | null): string {
  const plain = nationalNumber(number, code);
  return plain && phoneCodeWithPlus((code ?? '') + plain);
}
