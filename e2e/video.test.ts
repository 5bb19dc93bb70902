/*
 * Takes videos from the gallery and the camera, and plays one from an outside host. pickVideo
 * leaves the picker's promise on the window, the test then works the picker by its buttons, and
 * pickedVideo waits for that promise and plays the file to measure it. So pickVideo has to come
 * before pickedVideo, and watchProgress before the button that starts the work.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, testWithEveryPage as test } from './app.ts';
import { tapTwice } from './fingers.ts';

// The browser supplies a made-up camera and microphone and grants them without asking.
test.use({
  launchOptions: { args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'] },
  permissions: ['camera', 'microphone'],
});

test.beforeEach(async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('a video of more than a minute is cut down to the chosen part, with progress', async ({ page }) => {
  const film = await page.evaluate(async () => [
    ...new Uint8Array(await (await window.everyPage.drawFilm(70)).arrayBuffer()),
  ]);
  await pickVideo(page);
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles({ name: 'film.mp4', mimeType: 'video/mp4', buffer: Buffer.from(film) });

  const [start, end] = [page.getByLabel('Start of the clip'), page.getByLabel('End of the clip')];
  // The film is longer, so the clip at first ends at the limit of 60 seconds.
  await expect(end).toHaveValue('60');
  await start.fill('10.3');
  await end.fill('25.3');
  await page.getByRole('button', { name: 'Play' }).click();
  await expect
    .poll(() => page.locator('video').evaluate(video => (video as HTMLVideoElement).currentTime))
    .toBeLessThan(20);
  const progress = await watchProgress(page);
  await page.getByRole('button', { name: 'Confirm' }).click();

  const { name, length, width } = await pickedVideo(page);
  expect(name).toBe('film.mp4');
  // 25.3 - 10.3 = 15; zero digits allow a difference of less than half a second.
  expect(length).toBeCloseTo(15, 0);
  expect(width).toBe(640);
  // Neither an empty nor a full bar counts, nor the -1 noted while there is none.
  expect((await progress()).some(value => value > 0 && value < 1)).toBe(true);
});

test('a video is filmed with the camera', async ({ page }) => {
  await pickVideo(page);
  await page.getByRole('button', { name: 'Camera' }).click();
  await tapTwice(page.getByRole('button', { name: 'Start recording' }), () =>
    document.querySelector('[aria-label="Stop recording"]'),
  );
  await expect(page.getByRole('timer')).toContainText('00:02');
  await page.getByRole('button', { name: 'Stop recording' }).click();
  const { length } = await pickedVideo(page);
  expect(length).toBeGreaterThan(1);
});

test('a film that cannot begin says so, and can be tried again', async ({ page }) => {
  await pickVideo(page);
  await page.getByRole('button', { name: 'Camera' }).click();
  // Recording can fail at once, by an exception, or later, by an error event. The second needs a
  // function with its own this, which is the recorder.
  for (const fails of [
    () => {
      MediaRecorder.prototype.start = () => {
        throw new Error('No encoder');
      };
    },
    () => {
      MediaRecorder.prototype.start = function () {
        setTimeout(() => this.dispatchEvent(new Event('error')));
      };
    },
  ]) {
    await page.evaluate(fails);
    await page.getByRole('button', { name: 'Start recording' }).click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    // The old message has to go first, or the next round would take it for its own.
    await page.getByText('Something went wrong').click();
    await expect(page.getByText('Something went wrong')).toBeHidden();
  }
  await expect(page.getByRole('button', { name: 'Start recording' })).toBeEnabled();
});

test('an outside video plays, says so when it cannot, and its code leads nowhere else', async ({ page }) => {
  const asked: string[] = [];
  let isReachable = false;
  await page.route(/youtube/, route => {
    asked.push(route.request().url());
    return isReachable ? route.fulfill({ contentType: 'text/html', body: '<h1>Film</h1>' }) : route.abort();
  });
  await playVideo(page, 'a1-_b2');
  await expect(page.getByRole('alert')).toContainText('This video cannot be played');
  isReachable = true;
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Film' })).toBeVisible();
  expect(new URL(asked.at(-1) ?? '').pathname).toBe('/embed/a1-_b2');
  await page.getByRole('button', { name: 'Close' }).click();

  // Only what the second code asks for counts from here. Joined to /embed/ it would lead to
  // /watch, and as the host is reachable by now, the alert can only come from the code itself
  // being refused.
  asked.length = 0;
  await playVideo(page, '../watch?v=1');
  await expect(page.getByRole('alert')).toContainText('This video cannot be played');
  expect(asked).toEqual([]);
});

const playVideo = (page: Page, code: string) =>
  page.evaluate(code => window.everyPage.open('/videoFullScreen', { code, link: null }), code);

async function pickVideo(page: Page): Promise<void> {
  // The braces matter: returning the promise would make evaluate wait for a pick that the test has
  // yet to make.
  await page.evaluate(() => {
    window.picked = window.everyPage.pickVideo();
  });
}

/** What a player makes of the picked file. */
const pickedVideo = (page: Page) =>
  page.evaluate(async () => {
    const { file = new File([], '') } = (await window.picked) ?? {};
    const player = Object.assign(document.createElement('video'), { src: URL.createObjectURL(file), muted: true });
    // Once it plays, its length and width are known.
    await player.play();
    return { name: file.name, length: player.duration, width: player.videoWidth };
  });

/** Notes what the progress bar shows, however short. */
async function watchProgress(page: Page): Promise<() => Promise<number[]>> {
  await page.evaluate(() => {
    const seen: number[] = [];
    // Setting a progress bar's value changes its attribute, which the observer sees; polling could
    // miss a short one.
    const look = () => seen.push(document.querySelector('progress')?.value ?? -1);
    new MutationObserver(look).observe(document.body, { subtree: true, childList: true, attributes: true });
    Object.assign(window, { seen });
  });
  return () => page.evaluate('seen');
}

declare global {
  interface Window {
    picked: ReturnType<Window['everyPage']['pickVideo']>;
  }
}
