/*
 * Checks `placeCard` with one row for each of its five outcomes, in the order in which it tries
 * them.
 */
import { expect, test } from 'vitest';
import { placeCard } from './placement.ts';

const phone = { width: 390, height: 844 };
const tablet = { width: 1280, height: 800 };
const card = { width: 350, height: 180 };

// In the first row, centring gives x = 10 + (40 - 350) / 2 = -145, raised to the gap of 16; y is
// 50 + 16.
test.each([
  ['below a button at the top', phone, { x: 10, y: 10, width: 40, height: 40 }, { x: 16, y: 66 }],
  ['above a tab at the bottom', phone, { x: 290, y: 780, width: 90, height: 60 }, { x: 24, y: 584 }],
  ['after a column as high as the screen', tablet, { x: 20, y: 0, width: 600, height: 800 }, { x: 636, y: 310 }],
  ['before a column at the other side', tablet, { x: 660, y: 0, width: 600, height: 800 }, { x: 294, y: 310 }],
  ['over the end of what fills the screen', phone, { x: 0, y: 60, width: 390, height: 780 }, { x: 20, y: 648 }],
])('the card stands %s', (_, screen, target, place) => {
  expect(placeCard(card, target, screen)).toEqual(place);
});
