import type { Clip } from '#platform/videos.ts';

/** In seconds. */
export const longestClip = 60;
const shortestClip = 1;

export const wholeOrFirst = (length: number): Clip => ({ start: 0, end: Math.min(length, longestClip) });

/** Moves one edge of a clip. The other one gives way when the clip would get too short or too long. */
export function withEdge({ start, end }: Clip, edge: keyof Clip, to: number, length: number): Clip {
  const shortest = Math.min(shortestClip, length);
  if (edge === 'start') {
    const moved = Math.min(to, length - shortest);
    return { start: moved, end: Math.min(Math.max(end, moved + shortest), moved + longestClip) };
  }
  const moved = Math.max(to, shortest);
  return { start: Math.max(Math.min(start, moved - shortest), moved - longestClip), end: moved };
}

/** Hours, minutes and seconds. */
export const timeText = (seconds: number): string => new Date(seconds * 1000).toISOString().slice(11, 19);
