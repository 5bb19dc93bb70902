/*
 * Checks the layout flags, the value picked from them and the design units against sizes at or
 * beyond the limits.
 */
import { expect, test } from 'vitest';
import { designUnits, layoutOf, valueByScreenSize } from './layout.ts';

const phone = { width: 390, height: 844 };
const portraitTablet = { width: 800, height: 1280 };
const tablet = { width: 1280, height: 800 };

test('each screen has its layout and picks its value', () => {
  const answers = [phone, { width: 450, height: 300 }, portraitTablet, tablet, { width: 844, height: 390 }].map(
    size => {
      const layout = layoutOf(size);
      const { isCompactLayout, isPortraitTablet, isNarrowScreen } = layout;
      const values = [
        valueByScreenSize(layout, { phone: 1 }),
        valueByScreenSize(layout, { phone: 1, large: 2 }),
        valueByScreenSize(layout, { phone: 1, large: 2, portraitTablet: 0 }),
      ];
      return [isCompactLayout, isPortraitTablet, isNarrowScreen, values];
    },
  );
  // A width of 450 still counts as a phone, even when lying. 844 × 390 is past it and landscape,
  // so it takes the large value although narrow. The 0 must win over 2: only a missing value falls
  // through.
  expect(answers).toEqual([
    [true, false, true, [1, 1, 1]],
    [true, false, true, [1, 1, 1]],
    [true, true, false, [1, 2, 0]],
    [false, false, false, [1, 2, 2]],
    [false, false, true, [1, 2, 2]],
  ]);
});

// Height is clamped before dividing: 640 counts as 700, 2160 as 1366. Width 3840 counts as 1920,
// and 1920 / 1280 = 1.5.
test.each([
  ['phone', phone, 390 / 430, 844 / 932],
  ['low phone', { width: 430, height: 640 }, 1, 700 / 932],
  ['portrait tablet', portraitTablet, 1, 1],
  ['landscape tablet', tablet, 1, 1],
  ['very large window', { width: 3840, height: 2160 }, 1.5, 1366 / 800],
])('design units of a %s', (_, size, w, h) => {
  expect(designUnits(size)).toEqual({ w, h, r: Math.min(w, h) });
});
