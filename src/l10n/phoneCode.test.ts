/*
 * Checks that a number comes out in one form, whether it was written with a leading 0, with
 * separators or with its country code.
 */
import { expect, test } from 'vitest';
import { phoneNumberWithPlus } from './phoneCode.ts';

// "N/A" leaves no number, so the code isn't shown alone either.
test.each([
  ['971', '501230001', '+971501230001'],
  ['971', '0501230001', '+971501230001'],
  ['971', '050 123-0001', '+971501230001'],
  ['971', '+971 (0)50 123 0001', '+971501230001'],
  ['971', '00971501230001', '+971501230001'],
  ['7', '7012345678', '+77012345678'],
  ['971', 'N/A', ''],
  [null, null, ''],
])('the code %s and the number %s are shown as %s', (code, number, shown) => {
  expect(phoneNumberWithPlus(code, number)).toBe(shown);
});
