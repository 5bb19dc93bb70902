/*
 * Takes, crops and reads photos in a browser whose camera plays a drawn sticker. A fixture renders
 * the drawing once for each worker, saves it both as a photo and as a film, and starts the test
 * browser with that film as its camera. The picture is thus known exactly, and the tests can
 * compare sizes, colours and the chassis number with it. The same photo also serves as the file
 * that a user picks from the gallery. Helpers at the end do the repeated steps, measure pictures
 * and move the edge of the crop area.
 */
import { rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Locator, type Page } from '@playwright/test';
import { chromiumOptions, expect } from './app.ts';
import { faultsOf } from './faults.ts';
import { moveFinger, tapTwice } from './fingers.ts';
import { button, test as galleryTest, open } from './gallery.ts';

/**
 * Drawn on the sticker and expected back from the reader, so both sides stay the same.
 */
const chassisNumber = 'ZVM4K7T2B9W1X6R35';
/** A busy machine takes its time. */
const reading = { timeout: 40_000 };

/** A sticker on a door frame, red on its right. */
const scene = `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="-640 -360 1280 720" font-family="monospace" text-anchor="middle">
    <rect x="-640" y="-360" width="1280" height="720" fill="#5a6b78"/>
    <rect x="560" y="-360" width="80" height="720" fill="red"/>
    <rect x="-370" y="-150" width="740" height="300" fill="#e4e4e4"/>
    <text y="-80" font-size="26">MADE IN ORANTH 03/24</text>
    <text y="15" font-size="44" textLength="620">${chassisNumber}</text>
    <text y="100" font-size="26">GVWR 2780 KG</text>
  </svg>`;

/**
 * The process id keeps workers that run at the same time from overwriting or deleting each other's
 * files.
 */
const sticker = join(tmpdir(), `sticker-${process.pid}.jpg`);
const film = join(tmpdir(), `sticker-${process.pid}.mjpeg`);

const test = galleryTest.extend({
  launchOptions: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright asks for it
    async ({}, use) => {
      // A browser of its own is needed, because the one for the tests can't start before its
      // camera film exists.
      const browser = await chromium.launch(chromiumOptions());
      // As large as the drawing, 1280 x 720, so that one unit of the drawing becomes one pixel of
      // the photo.
      const page = await browser.newPage({ viewport: { width: 1280, height: 720 } });
      // The usual margin of the body would shift the drawing and cut off part of the red strip.
      await page.setContent(`<style>body { margin: 0 }</style>${scene}`);
      const picture = await page.screenshot({ type: 'jpeg', quality: 90 });
      await browser.close();
      // Both files have the same bytes: a motion JPEG is a row of JPEG pictures, and one is enough
      // for a still scene.
      await Promise.all([writeFile(sticker, picture), writeFile(film, picture)]);
      // The first two switches replace the camera by the film. The last one answers the browser's
      // question for permission, which would otherwise block the tests.
      const camera = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`];
      await use({ args: [...camera, '--use-fake-ui-for-media-stream'] });
      // Reached when the worker ends. Until then the camera needs the film, and chooseFile the
      // photo.
      await Promise.all([rm(sticker), rm(film)]);
    },
    { scope: 'worker' },
  ],
});

// Three screen pixels to each CSS pixel. The sizes expected below are in pixels of the camera, so
// they must not grow with this factor.
test.use({ deviceScaleFactor: 3 });

test('a photo is taken in a frame, taken again, turned, cropped, and deleted', async ({ page }) => {
  await open(page, 'photos');
  await takePhoto(page, 'Vehicle');
  const preview = page.getByRole('img', { name: 'Preview photo' });
  // Of the camera's 1280 x 720, the screen shows 333 x 720.
  await expect.poll(() => sizeOf(preview)).toEqual([305, 221]);
  await button(page, 'Retake').click();
  await button(page, 'Take photo').click();

  await button(page, 'Resize').click();
  await button(page, 'Turn photo').click();
  await button(page, '16:9').click();
  expect(await faultsOf(page)).toEqual([]);
  await button(page, 'Done').click();
  // Turning makes 221 x 305 out of 305 x 221. At 16:9 the full width of 221 leaves a height of 221
  // * 9 / 16 = 124.3, which gives 124.
  await expect.poll(() => sizeOf(preview)).toEqual([221, 124]);
  await button(page, 'Done').click();
  expect(await sizeOf(page.getByRole('img', { name: 'Vehicle' }))).toEqual([221, 124]);

  await button(page, 'Check vehicle').click();
  await button(page, 'Delete').click();
  await button(page.getByRole('dialog'), 'Delete').click();
  await expect(page.getByRole('img', { name: 'Vehicle' })).toHaveCount(0);
});

test('a photo is what its frame has shown on any screen', async ({ page }) => {
  await open(page, 'photos');
  // A small phone, a tablet and a wide, low window: the camera's picture is cut differently in
  // each.
  for (const [width, height] of [
    [375, 667],
    [810, 1080],
    [1400, 650],
  ] as const) {
    await page.setViewportSize({ width, height });
    for (const purpose of ['Vehicle', 'Portrait']) {
      await button(page, purpose).click();
      await button(page, 'Camera').click();
      // Before the camera runs, the frame has nothing to show, and the screenshot would be of an
      // empty one.
      await expect(button(page, 'Take photo')).toBeEnabled();
      // Taken of the live picture, so it holds what the user sees in the frame just before the
      // photo.
      const framed = await page.locator('[data-shape]').screenshot();
      await button(page, 'Take photo').click();
      const difference = await differenceOf(page.getByRole('img', { name: 'Preview photo' }), framed);
      // Compression and scaling change colours a little, hence a limit of 8 out of 255 instead of
      // equality. The text names the purpose and screen that failed.
      expect(difference, `${purpose}, ${width} x ${height}`).toBeLessThan(8);
      await button(page, 'Done').click();
    }
  }
});

test('the part to keep is chosen by finger, mouse and keyboard', async ({ page }) => {
  await open(page, 'photos');
  await takePhoto(page, 'Vehicle');
  const preview = page.getByRole('img', { name: 'Preview photo' });
  for (const move of [dragByFinger, dragByMouse, shrinkByKeyboard]) {
    await button(page, 'Resize').click();
    await move(page, page.getByRole('button', { name: 'Selected area' }));
    await button(page, 'Done').click();
    // With the whole frame kept, the photo would be 305 wide, so a width below 250 shows that the
    // area has shrunk. The function's name serves as the message and tells which way of moving has
    // failed.
    await expect.poll(async () => (await sizeOf(preview)).map(length => length < 250), move.name).toEqual([true, true]);
  }
});

test('a photo stands upright, however the phone is held', async ({ page }) => {
  await open(page, 'photos');
  await button(page, 'Trade-in').click();
  await button(page, 'Camera').click();
  await expect(button(page, 'Take photo')).toBeEnabled();
  expect(await faultsOf(page)).toEqual([]);
  // Its upper end points to the left, so what is red lies above.
  await page.evaluate(() => {
    // Gravity pulls along x alone, which is a phone lying on its side. The event is made by hand,
    // as a desktop browser has no sensor to fire it.
    const accelerationIncludingGravity = { x: 9.8, y: 0, z: 0 };
    window.dispatchEvent(new DeviceMotionEvent('devicemotion', { accelerationIncludingGravity }));
  });
  await button(page, 'Take photo').click();
  const preview = page.getByRole('img', { name: 'Preview photo' });
  // The camera's whole picture of 1280 x 720, turned by a quarter. The size alone doesn't tell
  // which way it was turned, which is why the red strip is checked next.
  await expect.poll(() => sizeOf(preview)).toEqual([720, 1280]);
  expect(await isRedAtTop(preview)).toBe(true);
});

test('the camera reads a chassis number, and leaves alone what is typed', async ({ page }) => {
  await open(page, 'photos');
  const field = page.getByRole('textbox', { name: 'Chassis number' });
  await button(page, 'Scan Chassis Number').click();
  // The scanner has a field of the same name as the page below it, and the last one is the
  // scanner's. After "Done" only one is left, so there the plain locator will do.
  await expect(field.last()).toHaveValue(chassisNumber, reading);
  expect(await faultsOf(page)).toEqual([]);
  await field.last().fill('ZVM12345678901234');
  // Each reading places its words anew.
  const words = page.getByText(/^ZVM/);
  // The place of the words found so far. Once it has changed, the camera has read again since the
  // typing, and only then does the check of the typed value mean anything.
  const place = (await words.getAttribute('style')) ?? '';
  await expect(words).not.toHaveAttribute('style', place);
  await button(page, 'Done').click();
  await expect(field).toHaveValue('ZVM12345678901234');
});

for (const { reason, word } of [
  { reason: 'NotAllowedError', word: 'access to your Camera' },
  { reason: 'NotFoundError', word: "The camera can't be used" },
]) {
  test(`a file does as well for a camera that answers ${reason}`, async ({ page }) => {
    // Replaced before the app's scripts run, so the very first request for the camera already
    // fails with the given reason.
    await page.addInitScript(name => {
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', name));
    }, reason);
    await open(page, 'photos');
    await button(page, 'Scan Chassis Number').click();
    await expect(page.getByText(word)).toBeVisible();
    // The refused permission comes with a dialog that has to be closed first. A missing camera
    // shows its message in place.
    if (reason === 'NotAllowedError') await button(page, 'Cancel').click();
    await chooseFile(page);
    await expect(page.getByRole('textbox', { name: 'Chassis number' }).last()).toHaveValue(chassisNumber, reading);
    await button(page, 'Done').click();

    await button(page, 'Add: Registration card front').click();
    await button(page, 'Camera').click();
    await expect(page.getByText(word)).toBeVisible();
    if (reason === 'NotAllowedError') {
      // Only the camera closes.
      await button(page, 'Cancel').click();
      await button(page, 'Add: Registration card front').click();
    }
    await chooseFile(page);
    await expect(page.getByRole('heading', { name: 'Registration card front' })).toBeVisible();
    // There is no camera to take the photo again with, so the button isn't offered.
    await expect(button(page, 'Retake')).toHaveCount(0);
    await button(page, 'Done').click();
    await expect(button(page, 'Preview Photo: Registration card front').locator('img')).toBeVisible();
  });
}

test('without memory to draw in, a photo from the gallery goes as it is, and the user hears of all else', async ({
  page,
}) => {
  await open(page, 'photos');
  await button(page, 'Add: Registration card front').click();
  await button(page, 'Camera').click();
  await expect(button(page, 'Take photo')).toBeEnabled();
  // Done only now, because the camera has to be running first. The change is on the prototype, so
  // it holds for each canvas element of this page until the end of the test.
  await page.evaluate(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  await button(page, 'Take photo').click();
  // A photo from the camera has to be drawn before it can be saved, so here there is nothing to
  // fall back on.
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await button(page.getByRole('main'), 'Close').click();

  await button(page, 'Add: Registration card front').click();
  await chooseFile(page);
  const preview = page.getByRole('img', { name: 'Preview photo' });
  const bytes = await preview.evaluate(async (image: HTMLImageElement) => (await (await fetch(image.src)).blob()).size);
  // As many bytes as the file on disk: the photo was passed on as it was, without being drawn or
  // compressed again.
  expect(bytes).toBe((await stat(sticker)).size);
  // Cropping needs a canvas too. The user is told so, and can still keep the whole photo with
  // "Done".
  await button(page, 'Resize').click();
  await expect(page.getByText("can't be shown")).toBeVisible();
  await button(page, 'Done').click();

  await button(page, 'Scan Chassis Number').click();
  await chooseFile(page);
  await expect(page.getByText('No chassis number')).toBeVisible();
});

test('a request has up to five photos; the one that is shown is deleted, also the second time', async ({ page }) => {
  await open(page, 'photos');
  await button(page, 'Upload').click();
  await chooseFile(page);
  await button(page, 'Done').click();
  // The file just chosen is the fifth photo, and with it the limit is reached.
  await expect(button(page, 'Upload')).toBeDisabled();
  await button(page, 'Preview (5)').click();
  // Goes to the last of the five photos. The slider counts from 0, so it stands at 4.
  await page.getByRole('slider').press('End');
  // The condition holds once the first tap has worked: without photo 4 the last one is 3, and the
  // slider falls back to it.
  await tapTwice(
    button(page, 'Delete'),
    () => document.querySelector<HTMLInputElement>('[type="range"]')?.value === '3',
  );
  // Two quick taps may delete one photo only. Had the second one counted, the slider would stand
  // at 2.
  await expect(page.getByRole('slider')).toHaveValue('3');
  await button(page, 'Delete').click();
  await button(page, 'Back').click();
  await expect(button(page, 'Preview (3)')).toBeVisible();
  // Photo 4 went first and photo 3 second, each time the one in view, so the first three are left
  // in their order.
  await expect(page.getByText('Photos: 0, 1, 2')).toBeVisible();
});

/**
 * A click waits until its button is enabled, so the start of the camera needs no extra wait. The
 * photo may not be ready on return, so callers poll for its size.
 */
async function takePhoto(page: Page, purpose: string): Promise<void> {
  await button(page, purpose).click();
  await button(page, 'Camera').click();
  await button(page, 'Take photo').click();
}

async function chooseFile(page: Page): Promise<void> {
  // The wait starts before the click that opens the chooser, as the event would be missed
  // otherwise.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles(sticker);
}

/**
 * The size of the picture itself and not of its place on the page. It is 0 x 0 until the picture
 * has loaded, which is why most callers poll.
 */
const sizeOf = (picture: Locator) =>
  picture.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);

const isRedAtTop = (picture: Locator) =>
  picture.evaluate((image: HTMLImageElement) => {
    const context = new OffscreenCanvas(1, 1).getContext('2d');
    // The canvas is one pixel large, and the shift puts one point of the photo on it: the middle,
    // 20 below the upper edge. In a photo of 720 x 1280 that is (360, 20), well inside the red
    // strip, which is 80 deep.
    context?.drawImage(image, -image.naturalWidth / 2, -20);
    const [red = 0, green = 0] = context?.getImageData(0, 0, 1, 1).data ?? [];
    // Leaves room for what compression does to pure red. Without a context both values are 0, and
    // the answer is false.
    return red > 200 && green < 60;
  });

/** By how much the colours of a photo, without its margin, differ from a picture of its frame: 0 to 255. */
const differenceOf = (photo: Locator, framed: Buffer) =>
  photo.evaluate(async (image: HTMLImageElement, screenshot) => {
    // Both pictures are scaled to 60 x 60, so they can be compared whatever their sizes. Reading
    // leaves out 3 pixels on each side, where the frame's own line would count as a difference.
    const size = 60;
    const coloursOf = (picture: HTMLImageElement | ImageBitmap, margin: number) => {
      const context = new OffscreenCanvas(size, size).getContext('2d');
      // What to cut off on the left and at the top. The same is taken off on the right and at the
      // bottom, hence the doubling in the next step.
      const [x, y] = [margin * picture.width, margin * picture.height];
      context?.drawImage(picture, x, y, picture.width - 2 * x, picture.height - 2 * y, 0, 0, size, size);
      // The frame itself is only in one of them.
      return [...(context?.getImageData(3, 3, size - 6, size - 6).data ?? [])];
    };
    // A Buffer can't be handed to the page, so the screenshot arrives as base64 text and is turned
    // back into a picture here.
    const frame = await createImageBitmap(await (await fetch(`data:image/png;base64,${screenshot}`)).blob());
    const expected = coloursOf(frame, 0);
    // The photo reaches beyond the frame by 0.04 of its size on each side, so it is 1 + 2 * 0.04 =
    // 1.08 times as large. Measured on the photo, one margin is 0.04 / 1.08, about 0.037. Of a
    // width of 305, that cuts 11.3 on each side and leaves the frame's 282.4.
    const colours = coloursOf(await createImageBitmap(image), 0.04 / 1.08);
    // The mean over all values, among them the opacity, which is equal in two opaque pictures. If
    // red, green and blue are each off by 8, the result is 24 / 4 = 6. With no values at all it is
    // NaN, which fails the test.
    return colours.reduce((sum, colour, at) => sum + Math.abs(colour - (expected[at] ?? 0)), 0) / colours.length;
  }, framed.toString('base64'));

/** From the lower right corner towards the middle. */
async function pathAcross(area: Locator) {
  // An area that isn't visible has no box. The path then stays at 0, 0 and moves nothing, so the
  // check of the size fails.
  const { x, y, width, height } = (await area.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Starts just inside the corner, so that the area itself is hit. For an area at x 100 that is
  // 200 wide, the points lie at 296, 260 and 220.
  return [0.98, 0.8, 0.6].map(share => ({ x: x + share * width, y: y + share * height }));
}

/** Another finger that comes to lie on the picture changes nothing. */
async function dragByFinger(page: Page, area: Locator): Promise<void> {
  const path = await pathAcross(area);
  // The last argument is where the other finger comes down: on the end of the path.
  await moveFinger(page, path, path.at(-1));
}

async function dragByMouse(page: Page, area: Locator): Promise<void> {
  // The path has three points, so the default only satisfies the type.
  const [start = { x: 0, y: 0 }, ...rest] = await pathAcross(area);
  // The pointer has to be at the corner before the button goes down, because the place of the
  // press decides what is dragged.
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  for (const { x, y } of rest) await page.mouse.move(x, y);
  await page.mouse.up();
}

async function shrinkByKeyboard(page: Page, area: Locator): Promise<void> {
  // The keys act on the element in focus, and without it they would go to the page.
  await area.focus();
  // Ten presses for each direction, as a single one changes the size by just a small step.
  for (let press = 0; press < 10; press++) {
    await page.keyboard.press('Shift+ArrowLeft');
    await page.keyboard.press('Shift+ArrowUp');
  }
}
