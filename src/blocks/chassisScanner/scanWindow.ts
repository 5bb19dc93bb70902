import { type Box, partOf, type Size, type Turn, turnedSize, visiblePart } from '#core/geometry.ts';

/** The place of a line of text in the middle of the preview, in shares of it, for a device that is held turned. */
export function scanWindow(turn: Turn): Box {
  const { width, height } = turnedSize({ width: 5 / 7, height: 1 / 6 }, turn);
  return { x: (1 - width) / 2, y: (1 - height) / 2, width, height };
}

/** The part of the camera's picture that is to be seen there. */
export const scannedPart = (picture: Size, preview: Size, turn: Turn): Box =>
  partOf(visiblePart(picture, preview), scanWindow(turn));
