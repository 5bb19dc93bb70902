import type { Page } from '@playwright/test';
import { expect, signIn } from './app.ts';
import { pushRoute, test } from './modules.ts';

test.use({
  launchOptions: { args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'] },
  permissions: ['camera', 'microphone'],
});

test.beforeEach(async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('a video of more than a minute is cut down to the chosen part, with progress', async ({ page }) => {
  const film = await drawFilm(page, 70);
  await pickVideo(page);
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles({ name: 'film.mp4', mimeType: 'video/mp4', buffer: film });

  const [start, end] = [page.getByLabel('Start of the clip'), page.getByLabel('End of the clip')];
  await expect(end).toHaveValue('60');
  await start.fill('10.3');
  await end.fill('25.3');
  const progress = await watchProgress(page);
  await page.getByRole('button', { name: 'Confirm' }).click();

  const { name, length, width } = await pickedVideo(page);
  expect(name).toBe('film.mp4');
  expect(length).toBeCloseTo(15, 0);
  expect(width).toBe(640);
  expect((await progress()).some(value => value > 0 && value < 1)).toBe(true);
});

test('a video is filmed with the camera', async ({ page }) => {
  await pickVideo(page);
  await page.getByRole('button', { name: 'Camera' }).click();
  await page.getByRole('button', { name: 'Start recording' }).click();
  await expect(page.getByRole('timer')).toContainText('00:02');
  await page.getByRole('button', { name: 'Stop recording' }).click();
  const { length } = await pickedVideo(page);
  expect(length).toBeGreaterThan(1);
});

test('an outside video plays, says so when it cannot, and its code leads nowhere else', async ({ page }) => {
  const asked: string[] = [];
  let isReachable = false;
  await page.route(/youtube/, route => {
    asked.push(route.request().url());
    return isReachable ? route.fulfill({ contentType: 'text/html', body: '<h1>Film</h1>' }) : route.abort();
  });
  await pushRoute(page, '/videoFullScreen', { code: 'a1-_b2', link: null });
  await expect(page.getByRole('alert')).toContainText('This video cannot be played');
  isReachable = true;
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Film' })).toBeVisible();
  expect(new URL(asked.at(-1) ?? '').pathname).toBe('/embed/a1-_b2');
  await page.getByRole('button', { name: 'Close' }).click();

  asked.length = 0;
  await pushRoute(page, '/videoFullScreen', { code: '../watch?v=1', link: null });
  await expect(page.getByRole('alert')).toContainText('This video cannot be played');
  expect(asked).toEqual([]);
});

/** A film made on the spot, faster than it plays. */
async function drawFilm(page: Page, seconds: number): Promise<Buffer> {
  const bytes = await page.evaluate(async seconds => {
    const load = (module: string) => import(module);
    const { BufferTarget, CanvasSource, Mp4OutputFormat, Output } = await load('/@id/mediabunny');
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
    const context = canvas.getContext('2d');
    const output = new Output({ format: new Mp4OutputFormat(), target: new BufferTarget() });
    const film = new CanvasSource(canvas, { codec: 'avc', bitrate: 500_000 });
    output.addVideoTrack(film);
    await output.start();
    for (let frame = 0; frame < seconds * 10; frame++) {
      context?.fillRect((frame * 7) % 600, (frame * 3) % 320, 40, 40);
      await film.add(frame / 10, 1 / 10);
    }
    await output.finalize();
    return [...new Uint8Array(output.target.buffer)];
  }, seconds);
  return Buffer.from(bytes);
}

const pickVideo = (page: Page) =>
  page.evaluate(async () => {
    const load = (module: string) => import(module);
    const { pickVideo } = await load('/src/blocks/video/pickVideo.ts');
    Object.assign(window, { picked: pickVideo() });
  });

/** What a player makes of the picked file. */
const pickedVideo = (page: Page) =>
  page.evaluate(async () => {
    const { picked } = window as unknown as { picked: Promise<{ file: File }> };
    const { file } = await picked;
    const player = Object.assign(document.createElement('video'), { src: URL.createObjectURL(file), muted: true });
    await player.play();
    return { name: file.name, length: player.duration, width: player.videoWidth };
  });

/** Notes what the progress bar shows, however short. */
async function watchProgress(page: Page): Promise<() => Promise<number[]>> {
  await page.evaluate(() => {
    const seen: number[] = [];
    const look = () => seen.push(document.querySelector('progress')?.value ?? -1);
    new MutationObserver(look).observe(document.body, { subtree: true, childList: true, attributes: true });
    Object.assign(window, { seen });
  });
  return () => page.evaluate('seen');
}
