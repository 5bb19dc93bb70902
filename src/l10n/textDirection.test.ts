/*
 * Checks that "rtl" takes both a right-to-left app language and a text with Arabic script or
 * opening hours; all else is "auto".
 */
import { expect, test } from 'vitest';
import { textDirection } from './textDirection.ts';

test.each([
  ['ar', 'Vesmar كير', 'rtl'],
  ['ku', '<p>OTP (وشەی نهێنی) نێردراوە.</p>', 'rtl'],
  ['ar', '08:00 – 20:00', 'rtl'],
  ['ar', '+971 50 123 0001', 'auto'],
  ['ar', 'The service is not available.', 'auto'],
  ['en', 'Vesmar (فيسمار)', 'auto'],
] as const)('in %s, "%s" has the direction "%s"', (locale, text, direction) => {
  expect(textDirection(text, locale)).toBe(direction);
});
