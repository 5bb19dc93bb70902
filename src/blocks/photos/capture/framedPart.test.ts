import { expect, test } from 'vitest';
import { framedPart } from './framedPart.ts';

const phone = { x: 0, y: 0, width: 400, height: 800 };
const card = { x: 50, y: 275, width: 300, height: 250 };

test.each([
  ['a phone', { width: 1000, height: 2000 }, phone, card, [95, 662.5, 810, 675]],
  // Of a picture that is wider than the screen, only the middle is to be seen.
  ['a webcam on a phone', { width: 2000, height: 1000 }, phone, card, [797.5, 331.25, 405, 337.5]],
  ['a preview beside something else', phone, { ...phone, x: 200 }, { ...card, x: 250 }, [38, 265, 324, 270]],
])('a photo of %s holds what its frame shows and a little more', (_, picture, preview, frame, expected) => {
  const { x, y, width, height } = framedPart(picture, preview, frame);
  expect([x, y, width, height].map(length => Math.round(length * 100) / 100)).toEqual(expected);
});
