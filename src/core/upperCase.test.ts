/*
 * Checks capital letters by language, for whole texts, for first letters and for names.
 */
import { expect, test } from 'vitest';
import { capitalize } from './capitalize.ts';
import { upperCase, upperCaseName } from './upperCase.ts';

test.each([
  ['en', 'Sign in', 'SIGN IN'],
  ['fr', 'Réserver', 'RÉSERVER'],
  ['az', 'BİLDİRİŞ', 'BİLDİRİŞ'],
  ['az', 'bildiriş, qapı', 'BİLDİRİŞ, QAPI'],
  ['hy', 'Երևան', 'ԵՐԵՎԱՆ'],
  ['ka', 'გასვლა (sms)', 'გასვლა (SMS)'],
  ['kk', 'қызмет көрсету', 'ҚЫЗМЕТ КӨРСЕТУ'],
])('capital letters in %s: %s', (locale, text, capitals) => {
  expect(upperCase(text, locale)).toBe(capitals);
});

test.each([
  ['en', 'BOOK A SERVICE', 'Book a service'],
  ['en', 're-send OTP', 'Re-send OTP'],
  ['ka', 'VIN ნომერი', 'VIN ნომერი'],
])('one capital in %s: %s', (locale, text, capitalized) => {
  // A text all in capitals is lowered, but "OTP" among small letters stays. Georgian letters count
  // as not capital, so "VIN" stays too.
  expect(capitalize(text, locale)).toBe(capitalized);
});

test('a name keeps the capitals of the language that it comes from, and texts keep theirs', () => {
  const names = ['Festival City', 'Gəncə filialı', 'Vesmar Servis', 'Երևան'].map(upperCaseName);
  expect(names).toEqual(['FESTIVAL CITY', 'GƏNCƏ FİLİALI', 'VESMAR SERVIS', 'ԵՐԵՎԱՆ']);
  // Names already in capitals pass through Azerbaijani rules unchanged, as "I" stays "I"; the
  // small "i" of "Servis" gets its dot.
  expect([...names, 'Servis'].map(text => upperCase(text, 'az'))).toEqual([...names, 'SERVİS']);
});
