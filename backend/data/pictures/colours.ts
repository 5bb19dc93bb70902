/** Blends two #rrggbb colours; share 0 gives the first. */
export function blend(first: string, second: string, share: number): string {
  const [from, to] = [channels(first), channels(second)];
  return `#${from
    .map((value, index) => Math.round(value + ((to[index] ?? value) - value) * share))
    .map(value => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

export const lighter = (colour: string, share: number): string => blend(colour, '#ffffff', share);
export const darker = (colour: string, share: number): string => blend(colour, '#05070a', share);

/** As the lower half of a painted body is: light paint takes less shade than dark one. */
export function shaded(paint: string, share: number): string {
  const lightness = channels(paint).reduce((sum, value) => sum + value, 0) / (3 * 255);
  return darker(paint, share * (1.1 - lightness * 0.75));
}

const channels = (colour: string): number[] =>
  [1, 3, 5].map(start => Number.parseInt(colour.slice(start, start + 2), 16));
