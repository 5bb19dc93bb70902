import { type Box, partOf, type Size, type Turn, turnedSize, visiblePart } from '#core/geometry.ts';

/** In shares of the preview. */
const line: Size = { width: 5 / 7, height: 1 / 6 };

/** The place of a line of text in the middle of the preview, for somebody who holds the device turned. */
export const scanWindow = (turn: Turn): Size => turnedSize(line, turn);

/** The part of the camera's picture that is to be seen there. */
export function scannedPart(picture: Size, preview: Size, turn: Turn, zoom: number): Box {
  const window = scanWindow(turn);
  const width = window.width / zoom;
  const height = window.height / zoom;
  return partOf(visiblePart(picture, preview), { x: (1 - width) / 2, y: (1 - height) / 2, width, height });
}
