/*
 * Checks that a moved edge keeps the clip within the video and between 1 and 60 seconds long.
 */
import { expect, test } from 'vitest';
import { withEdge } from './clip.ts';

// With the end at 90, the start moves from 10 to 30, as 90 - 60 = 30.
test.each([
  ['start', 5, { start: 5, end: 40 }],
  ['end', 50, { start: 10, end: 50 }],
  ['start', 45, { start: 45, end: 46 }],
  ['end', 4, { start: 3, end: 4 }],
  ['end', 90, { start: 30, end: 90 }],
  ['end', 0, { start: 0, end: 1 }],
  ['start', 100, { start: 99, end: 100 }],
] as const)('of a video of 100 s, with 10 to 40 chosen, the %s moves to %d', (edge, to, clip) => {
  expect(withEdge({ start: 10, end: 40 }, edge, to, 100)).toEqual(clip);
});

// The end becomes 5 + 60 = 65.
test('a start far ahead of the end takes the end along', () => {
  expect(withEdge({ start: 30, end: 90 }, 'start', 5, 100)).toEqual({ start: 5, end: 65 });
});
