import { expect, test } from 'vitest';
import { layoutOf } from '#ui/theme/layout.ts';
import { framedPart } from './framedPart.ts';

test.each([
  ['a phone', { width: 400, height: 800 }, { width: 1000, height: 2000 }, 'front', [80, 680, 850, 800]],
  ['a portrait on a phone', { width: 400, height: 800 }, { width: 1000, height: 2000 }, 'user', [100, 600, 800, 900]],
  // Of a picture that is wider than the screen, only the middle is to be seen.
  ['a webcam on a phone', { width: 400, height: 800 }, { width: 2000, height: 1000 }, 'front', [790, 340, 425, 400]],
  ['an upright tablet', { width: 800, height: 1280 }, { width: 1000, height: 1600 }, 'user', [200, 592, 600, 432]],
  ['a tablet', { width: 1280, height: 800 }, { width: 1600, height: 1000 }, 'vehicle', [448, 260, 720, 520]],
] as const)('what the frame on %s holds', (_, screen, picture, kind, expected) => {
  const { x, y, width, height } = framedPart(picture, screen, layoutOf(screen), kind);
  expect([x, y, width, height].map(Math.round)).toEqual(expected);
});
