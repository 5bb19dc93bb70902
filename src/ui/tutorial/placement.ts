import type { Box, Size } from '#core/geometry.ts';

/** Between the card and what it explains, and between the card and the edges of the screen; in CSS pixels, as all here. */
const gap = 16;

/** Below what it explains, else above, else beside it; where there is no room at all, at the lower edge. */
export function placeCard(card: Size, target: Box, screen: Size): { x: number; y: number } {
  const right = target.x + target.width;
  const bottom = target.y + target.height;
  const within = (start: number, size: number, space: number) => Math.max(gap, Math.min(start, space - size - gap));
  const centred = {
    x: within(target.x + (target.width - card.width) / 2, card.width, screen.width),
    y: within(target.y + (target.height - card.height) / 2, card.height, screen.height),
  };
  if (bottom + card.height + 2 * gap <= screen.height) return { x: centred.x, y: bottom + gap };
  if (target.y - card.height >= 2 * gap) return { x: centred.x, y: target.y - card.height - gap };
  if (right + card.width + 2 * gap <= screen.width) return { x: right + gap, y: centred.y };
  if (target.x - card.width >= 2 * gap) return { x: target.x - card.width - gap, y: centred.y };
  return { x: centred.x, y: within(Number.POSITIVE_INFINITY, card.height, screen.height) };
}

/** The whole screen but for a hole with these round corners, as a CSS path. Browsers lose a much larger one. */
export function pathAround({ x, y, width, height }: Box, radius: number, screen: Size): string {
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`;
  const hole = [
    `M${x + radius} ${y}`,
    `h${width - 2 * radius}${corner(radius, radius)}`,
    `v${height - 2 * radius}${corner(-radius, radius)}`,
    `h${2 * radius - width}${corner(-radius, -radius)}`,
    `v${2 * radius - height}${corner(radius, -radius)}z`,
  ];
  return `path(evenodd, "M0 0h${screen.width}v${screen.height}H0z${hole.join('')}")`;
}
