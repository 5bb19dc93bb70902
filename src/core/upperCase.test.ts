import { expect, test } from 'vitest';
import { upperCase } from './upperCase.ts';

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
