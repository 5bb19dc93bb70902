/*
 * Checks how the version in a store is weighed against the app's own: number by number, the first
 * difference decides.
 */
import { Capacitor } from '@capacitor/core';
import { expect, test, vi } from 'vitest';
import { isAppOutdated } from './versions.ts';

test.each([
  ['3.2.17', false],
  ['3.2.18', true],
  ['3.3', true],
  ['4', true],
  ['3.100.0', true],
  ['3.2.16', false],
  ['3.1.99', false],
  ['3.2.17.9', false],
  ['3.2.x', false],
  ['', false],
  [null, false],
])('an app 3.2.17 against %j: outdated %j', (android_version, isOutdated) => {
  expect(isAppOutdated({ android_version, ios_version: null, localization_version: null }, '3.2.17')).toBe(isOutdated);
});

// 4 against 3 settles it at the first number, so the 100 is never compared.
test('a high second number is no next main version', () => {
  const info = { android_version: '4.0.0', ios_version: null, localization_version: null };
  expect(isAppOutdated(info, '3.100.0')).toBe(true);
});

test.each([
  ['3.2.17', false],
  ['3.2.18', true],
  [null, false],
])('an iPhone goes by its own store, which has %j: outdated %j', (ios_version, isOutdated) => {
  // Holds for one call, then the real platform answers again. Android's 4 would make every row
  // outdated, so the false ones prove that it isn't read.
  vi.spyOn(Capacitor, 'getPlatform').mockReturnValueOnce('ios');
  expect(isAppOutdated({ android_version: '4', ios_version, localization_version: null }, '3.2.17')).toBe(isOutdated);
});
