export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface Box extends Size {
  readonly x: number;
  readonly y: number;
}

/** Clockwise, in degrees. */
export type Turn = 0 | 90 | 180 | 270;

export const wholeOf = ({ width, height }: Size): Box => ({ x: 0, y: 0, width, height });

export const turnedSize = ({ width, height }: Size, turn: Turn): Size =>
  turn % 180 ? { width: height, height: width } : { width, height };

/** The part of a picture that is to be seen where it covers a screen from its middle. */
export function visiblePart(picture: Size, screen: Size): Box {
  const scale = Math.min(picture.width / screen.width, picture.height / screen.height);
  const width = screen.width * scale;
  const height = screen.height * scale;
  return { x: (picture.width - width) / 2, y: (picture.height - height) / 2, width, height };
}

/** The box that takes these shares of another one. */
export const partOf = (whole: Box, share: Box): Box => ({
  x: whole.x + share.x * whole.width,
  y: whole.y + share.y * whole.height,
  width: share.width * whole.width,
  height: share.height * whole.height,
});
