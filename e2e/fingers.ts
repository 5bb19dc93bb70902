import type { Locator, Page } from '@playwright/test';

export interface Point {
  x: number;
  y: number;
}

/**
 * Two taps in one place, 400 ms apart. Time stands still until the first one has done its work, however busy the machine;
 * `isDone` runs in the page.
 */
export async function tapTwice(target: Locator, isDone: () => unknown): Promise<void> {
  const page = target.page();
  // First: the app hears of the trial, too, and what it times then is to stand still as well.
  await page.clock.install();
  await target.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await tap();
  await page.waitForFunction(isDone);
  await page.clock.runFor(400);
  await tap();
  await page.clock.resume();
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
