/*
 * Checks the geometry of the crop frame with one table of cases, each computed from the same
 * picture and starting frame.
 */
import { expect, test } from 'vitest';
import { frameOfRatio, movedFrame, resizedFrame } from './cropping.ts';

const picture = { width: 1000, height: 600 };
/**
 * Leaves 100 free to the left and above, 500 to the right and 200 below, so moves of 900 or 999
 * must hit an edge.
 */
const frame = { x: 100, y: 100, width: 400, height: 300 };
const lowerRight = { isRight: true, isLower: true };
const upperLeft = { isRight: false, isLower: false };

// In the last case the width would grow to 500, but only 400 are free above the fixed lower edge,
// so the square becomes 400 and reaches y 0.
test.each([
  ['a square fills the height', frameOfRatio(picture, 1), [200, 0, 600, 600]],
  ['a wide one fills the width', frameOfRatio(picture, 2), [0, 50, 1000, 500]],
  ['without a ratio it is the picture', frameOfRatio(picture, null), [0, 0, 1000, 600]],
  ['it stops at the edges', movedFrame(frame, picture, { right: 900, down: -900 }), [600, 0, 400, 300]],
  [
    'a corner moves alone',
    resizedFrame(frame, picture, upperLeft, { right: 50, down: -20 }, null),
    [150, 80, 350, 320],
  ],
  [
    'a corner stops at the edges',
    resizedFrame(frame, picture, lowerRight, { right: 999, down: 999 }, null),
    [100, 100, 900, 500],
  ],
  [
    'it stays large enough to hold',
    resizedFrame(frame, picture, lowerRight, { right: -999, down: -999 }, null),
    [100, 100, 90, 90],
  ],
  ['a square stays one', resizedFrame(frame, picture, lowerRight, { right: 999, down: 0 }, 1), [100, 100, 500, 500]],
  [
    'a square stays one up to the left',
    resizedFrame(frame, picture, upperLeft, { right: -999, down: 0 }, 1),
    [100, 0, 400, 400],
  ],
])('%s', (_, { x, y, width, height }, expected) => {
  expect([x, y, width, height]).toEqual(expected);
});
