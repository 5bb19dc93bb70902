/*
 * Computes where a crop frame lies within a picture, in the picture's units and measured from its
 * upper left corner. Each function returns a new box and leaves the given one as it is.
 */
import type { Box, Size } from '#core/geometry.ts';

/** The largest frame of a ratio, in the middle of a picture. Without a ratio, the whole picture. */
export function frameOfRatio({ width, height }: Size, ratio: number | null): Box {
  // For 1000 by 600 and a ratio of 2, the width is min(1000, 1200) = 1000 and the height min(600,
  // 500) = 500.
  const wide = Math.min(width, height * (ratio ?? width / height));
  const high = Math.min(height, width / (ratio ?? width / height));
  return { x: (width - wide) / 2, y: (height - high) / 2, width: wide, height: high };
}

export interface Move {
  readonly right: number;
  readonly down: number;
}

export const movedFrame = (frame: Box, picture: Size, by: Move): Box => ({
  ...frame,
  x: within(0, frame.x + by.right, picture.width - frame.width),
  y: within(0, frame.y + by.down, picture.height - frame.height),
});

export interface Corner {
  readonly isRight: boolean;
  readonly isLower: boolean;
}

const smallestShare = 0.15;

/** Moves one corner of a frame, the opposite one stays. A given ratio is kept. */
export function resizedFrame(frame: Box, picture: Size, corner: Corner, by: Move, ratio: number | null): Box {
  const { isRight, isLower } = corner;
  // The room between the edge that stays and the picture's edge on the moving side.
  const widest = isRight ? picture.width - frame.x : frame.x + frame.width;
  const highest = isLower ? picture.height - frame.y : frame.y + frame.height;
  const smallest = smallestShare * Math.min(picture.width, picture.height);
  let width = within(smallest, frame.width + (isRight ? by.right : -by.right), widest);
  let height = within(smallest, frame.height + (isLower ? by.down : -by.down), highest);
  // Here the width leads and the vertical move has no effect. Both limits are turned into widths,
  // so that the height also stays between smallest and highest.
  if (ratio) {
    width = Math.min(Math.max(width, smallest * ratio), highest * ratio);
    height = width / ratio;
  }
  return {
    x: isRight ? frame.x : frame.x + frame.width - width,
    y: isLower ? frame.y : frame.y + frame.height - height,
    width,
    height,
  };
}

const within = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);
