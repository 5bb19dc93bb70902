/*
 * Checks the country lookup against the real border and coordinate data, from position to code and
 * from code to middle and back.
 */
import { expect, test } from 'vitest';
import { getCoordinatesFromCountry, getCountryCode } from './geocoding.ts';

// Latitude comes first here; getCountryCode swaps the two for the border data.
test.each([
  ['Dubai', 25.2, 55.27, 'AE'],
  ['an island off Dubai', 25.112, 55.138, 'AE'],
  ['Tbilisi', 41.71, 44.79, 'GE'],
  ['Beirut, by the sea', 33.89, 35.5, 'LB'],
  ['Manama, in a very small country', 26.23, 50.58, 'BH'],
  ['Buraimi, just across the border', 24.25, 55.79, 'OM'],
  ['the open sea', 30, -40, null],
])('the country at %s', async (_, latitude, longitude, code) => {
  expect(await getCountryCode({ latitude, longitude })).toBe(code);
});

test.each(['AE', 'BH', 'GE', 'KZ', 'FR', 'NZ'])('the middle of %s lies in it', async code => {
  const middle = await getCoordinatesFromCountry({ code });
  // A country without a middle gives null and fails too.
  expect(middle && (await getCountryCode(middle))).toBe(code);
});
