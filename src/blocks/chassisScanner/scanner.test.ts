/*
 * Checks the scanner's pure parts: where the window lies in the camera's picture, which reading
 * wins, and how a reading is tidied.
 */
import { expect, test } from 'vitest';
import { asChassisNumber } from './chassisNumber.ts';
import { scannedPart } from './scanWindow.ts';
import { Tally } from './Tally.ts';

/**
 * Of 1800 by 1000, a preview of 420 by 300 shows 1400 by 1000, starting at x 200. The window takes
 * 5/7 of that width, 1000, and starts at 200 + 200 = 400.
 */
const lying = [400, 417, 1000, 167];
const standing = [783, 143, 233, 714];

test.each([
  [0, 1, lying],
  [90, 1, standing],
  [180, 1, lying],
  [270, 1, standing],
  [0, 2, [650, 458, 500, 83]],
] as const)('the window is a line of text for a device turned by %i° and a zoom of %i', (turn, zoom, expected) => {
  // Of a picture that is wider than its preview, both sides are out of sight.
  const { x, y, width, height } = scannedPart({ width: 1800, height: 1000 }, { width: 420, height: 300 }, turn, zoom);
  expect([x, y, width, height].map(Math.round)).toEqual(expected);
});

test('of several readings the most frequent whole number counts', () => {
  const tally = new Tally();
  expect(tally.best).toBeNull();
  const misread = 'ZVM4K7T2B9W1X6R3S';
  const right = 'ZVM4K7T2B9W1X6R35';
  // The reading with 18 signs comes three times but is too long to count, so the right one wins
  // with two.
  for (const read of [misread, `${right}5`, right, `${right}5`, 'ZVM4K7', `${right}5`, right]) tally.add(read);
  expect(tally.best).toBe(right);
});

test.each([
  ['ZQN 4K7T 2B9W 1X6R 35', 'ZQN4K7T2B9W1X6R35'],
  ['ZVMQK7T2B9W1X6RQ5', 'ZVM0K7T2B9W1X6R05'],
])('%s is read as %s', (read, expected) => {
  // A Q among the first three signs stays; later ones become 0.
  expect(asChassisNumber(read)).toBe(expected);
});
