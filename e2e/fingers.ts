import type { Page } from '@playwright/test';

export interface Point {
  x: number;
  y: number;
}

/** Lays a finger on the screen and moves it from point to point. Another one may come to rest there meanwhile. */
export async function moveFinger(page: Page, path: readonly Point[], resting?: Point): Promise<void> {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: (Point | undefined)[]) =>
    screen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.flatMap((point, id) => (point ? { ...point, id } : [])),
    });
  const [start, ...rest] = path;
  await touch('touchStart', start);
  if (resting) await touch('touchStart', start, resting);
  for (const point of rest) await touch('touchMove', point, resting);
  await touch('touchEnd');
}
