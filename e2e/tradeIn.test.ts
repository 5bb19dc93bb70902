/*
 * Drives the trade-in form in a browser, with one upload that is cut off and one request whose
 * answer is lost, then reads at the backend what arrived. A second test covers a photo that cannot
 * be decoded. The helpers at the end hand in files through the page's own file chooser and make
 * them on the spot, the photo from a screenshot, the film in the page.
 */
import { writeFile } from 'node:fs/promises';
import type { FileChooser, Page } from '@playwright/test';
import { type Backend, expect, signIn, testWithEveryPage as test } from './app.ts';
import { faultsOf } from './faults.ts';

/**
 * A string has to match the whole name, so 'Done' doesn't also find 'Done (1)'.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test('a trade-in is sent with its photos and its video, and keeps everything until it has arrived', async ({
  page,
  backend,
}) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(page.locator('[data-path="/home"]')).toBeVisible();
  await page.evaluate(() => window.everyPage.open('/home/tradeInRequest'));
  await button(page, 'Request a quote').click();
  await expect(page.getByLabel('Mileage')).toHaveAccessibleDescription('Please enter mileage');
  expect(await faultsOf(page)).toEqual([]);
  await page.getByLabel('Mileage').fill('48200');
  await button(page, 'Vehicle for purchase').click();
  await button(page, 'VESMAR TALVEN').click();
  await button(page, 'Preferred showroom').click();
  await button(page, 'Vesmar Al Quoz').click();
  await button(page, 'Done').click();

  await button(page, 'Upload').click();
  await addPhoto(page, 'Front side');
  await button(page, 'Done (1)').click();
  await expect(page.getByText('Photos & Videos (1)')).toBeVisible();

  // However the page is left, the form knows which photos are gone.
  await button(page, 'Upload').click();
  await button(page, 'Preview Photo: Front side').click();
  await button(page, 'Delete').click();
  // The button just pressed and the one that confirms share a name; the last in the document is
  // the one that confirms.
  await button(page, 'Delete').last().click();
  await expect(button(page, 'Done (0)')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Photos & Videos (1)')).toHaveCount(0);

  await button(page, 'Upload').click();
  // Only the first upload fails, so 'Try again' inside addPhoto gets through.
  await page.route(/attachments/, route => route.abort(), { times: 1 });
  await addPhoto(page, 'Rear seats', () => button(page, 'Try again').click());
  await button(page, 'Upload').click();
  await chooseFile(page, await largeFilm(page));
  await expect(button(page, 'Preview (1)')).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  await button(page, 'Done (2)').click();

  // The backend gets the request, the app no answer.
  await page.route(/trade_ins/, route => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, 'Request a quote').click();
  await expect(page.getByRole('dialog')).toContainText('your request may have arrived already');
  await button(page, 'Ok').click();
  await button(page, 'Request a quote').dblclick();
  await expect(page.getByRole('status')).toContainText('Thank you for your request');
  await expect(page.locator('[data-path="/home/tradeInRequest"]')).toHaveCount(0);

  // The first request is the one whose answer was lost. The second must still carry what was
  // filled in before it, with a single attachment id, as the deleted front photo leaves none.
  const [, sent] = await tradeInsAt(backend);
  expect(sent?.query).toMatchObject({
    car_id: '5001',
    new_model_id: '501',
    mileage: '48200',
    attachment_ids: '[9102]',
  });
  // The brackets of 'my film (1).mp4' arrive as underscores.
  expect(sent?.body).toMatchObject({ video: { name: 'my film _1_.mp4', type: 'video/mp4' } });
});

test('a photo that this device cannot show is ticked off on the outline of its side', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(page.locator('[data-path="/home"]')).toBeVisible();
  await page.evaluate(() => window.everyPage.open('/media_upload_page'));
  await button(page, 'Add: Front side').click();
  // These bytes are no picture, so they cannot be drawn, whatever the type says.
  await chooseFile(page, { name: 'a.heic', mimeType: 'image/heic', buffer: Buffer.from('damaged') });
  await button(page, 'Done').click();
  await expect(button(page, 'Done (1)')).toBeVisible();
  await expect(button(page, 'Preview Photo: Front side')).toHaveText('Front side');
});

const tradeInsAt = async (backend: Backend) => (await backend.requests()).filter(({ path }) => path === '/trade_ins');

/**
 * Runs andThen between handing in the photo and expecting its preview, which is where a failed
 * upload has to be tried again.
 */
async function addPhoto(page: Page, angle: string, andThen = async () => {}): Promise<void> {
  await button(page, `Add: ${angle}`).click();
  await chooseFile(page, { name: 'a.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) });
  await button(page, 'Done').click();
  await andThen();
  await expect(button(page, `Preview Photo: ${angle}`).locator('img')).toBeVisible();
}

async function chooseFile(page: Page, file: Parameters<FileChooser['setFiles']>[0]): Promise<void> {
  // Awaited only after the click: the listener has to be there before the chooser opens, and
  // awaiting it here would block the click.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles(file);
}

/** A short one, with so much room left free in it that the backend wouldn't take it. */
async function largeFilm(page: Page): Promise<string> {
  // The bytes cross from the page as a plain array of numbers, since a Blob would not survive the
  // way.
  const film = await page.evaluate(async () => [
    ...new Uint8Array(await (await window.everyPage.drawFilm(2)).arrayBuffer()),
  ]);
  // An MP4 box starts with its whole length, header included, as four big-endian bytes, and then
  // its four-letter type. Players skip a 'free' box, so the file grows by 42,991,616 bytes and the
  // film stays the same.
  const free = Buffer.alloc(41 * 1024 * 1024);
  free.writeUInt32BE(free.length);
  free.write('free', 4);
  const path = test.info().outputPath('my film (1).mp4');
  await writeFile(path, Buffer.concat([Buffer.from(film), free]));
  return path;
}
