/*
 * Adds vehicles through the app's own pages, in a browser and against a backend that records what
 * it is asked. The tests sign in directly, enter a chassis number, attach both sides of a card and
 * check what the user sees. Where it matters they also check which requests have arrived. Some
 * lose an answer or the connection on purpose, to see how the app recovers.
 */
import type { Page } from '@playwright/test';
import { chassisNumbers } from '../backend/data/chassisNumbers.ts';
import { type Backend, expect, loseAnswer, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

const { accepted, unknown, unreadable, taken } = chassisNumbers('vesmar');
/**
 * A number the signed-in owner has already: the app is expected to recognise it without asking the
 * backend.
 */
const own = 'ZVMA26F90TK004117';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('an explorer becomes an owner with his first vehicle, and gets a second one', async ({ page, backend }) => {
  await signIn(page, backend, 'explorer@example.com');
  await enter(page, accepted);
  // Goes on without a card, to get the message that asks for one.
  await button(page, 'Next').click();
  await expect(page.getByText('Please attach registration card front and back')).toBeVisible();
  await attachCard(page);
  await button(page, 'Next').click();
  await expect(page.getByRole('heading', { name: 'Vehicle Added' })).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  const file = { type: 'image/jpeg', size: expect.any(Number), name: expect.stringMatching(/\.jpe?g$/) };
  // Arrays have to match in length, so this also proves that the attempt without a card has sent
  // nothing.
  expect(await requestsTo(backend, '/vehicle_registration_certificates')).toMatchObject([
    { method: 'POST', query: { vin: accepted }, body: { front_image: file, back_image: file } },
  ]);

  await button(page, 'Done').click();
  // Limits the search to the home page's own element, so that headings of another page in the
  // document don't count.
  const home = page.locator('[data-path="/home"]');
  await expect(home.getByRole('heading', { name: 'Services' })).toBeVisible();
  await expect(home.getByRole('heading', { name: 'Add a vehicle' })).toHaveCount(0);

  await openGarage(page);
  // The wheel scrolls what is under the mouse, hence the hover. The list is moved away from its
  // start so that the last line of the test means something: the new vehicle has to be brought
  // into view.
  await page.getByText(accepted).hover();
  await page.mouse.wheel(0, 800);
  await expect(page.getByText(accepted)).not.toBeInViewport();
  await button(page, 'Add Vehicle').click();
  await enter(page, 'ZVK00000000000002');
  await attachCard(page);
  // The vehicle is added, but the answer is lost.
  await loseAnswer(page, /vehicle_registration_certificates/);
  await button(page, 'Next').click();
  // For the app the request has failed, yet the user is expected to get on as after a success.
  await button(page, 'Done').click();
  await expect(page.getByText('ZVK00000000000002')).toBeInViewport();
});

test('home asks about reminders for a new vehicle, also when the app was closed before', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await button(page, 'Choose Default Vehicle').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Add Vehicle' }).click();
  await enter(page, accepted);
  await attachCard(page);
  await button(page, 'Next').click();
  await expect(page.getByRole('heading', { name: 'Vehicle Added' })).toBeVisible();
  // Reloads before home has asked its question, so the app must have kept it. The script of signIn
  // runs again but does nothing, as its keys are already stored.
  await page.reload();
  await expect(page.getByRole('dialog')).toContainText('insurance expiration date');
  await button(page, 'Proceed').click();
  await button(page, 'Close').click();
  // Once is enough.
  await expect(page.locator('[data-path="/additionalCarInfo"]')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('each answer to a chassis number is told in its own way', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await openGarage(page);
  await button(page, 'Add Vehicle').click();
  // The card is attached once and stays for the numbers that follow, so from here on the result
  // depends on the number alone.
  await attachCard(page);
  const check = async (vin: string) => {
    await enter(page, vin);
    await button(page, 'Next').click();
  };
  const field = numberField(page);

  await check('ZVM12');
  await expect(field).toHaveAccessibleDescription('Invalid Chassis Number');
  await check(own);
  await expect(page.getByRole('status')).toContainText('already registered');
  // Must come before the first number that goes to the backend: it proves that the two above were
  // judged in the app.
  expect(await requestsTo(backend, '/check_vin')).toEqual([]);

  await check(unreadable);
  // Long before its five seconds are over.
  await expect(page.getByRole('status')).toBeEmpty({ timeout: 1000 });
  await expect(field).toHaveAccessibleDescription(/chassis number/i);
  await expect(field).toBeFocused();
  await check(unknown);
  await expect(page.getByRole('dialog')).toContainText('We do not know this chassis number');
  await expect(button(page, 'Contact client dezo')).toBeVisible();
  await button(page, 'Cancel').click();

  // Cuts off the browser only. The test's own requests to the backend come from Node and would
  // still get through.
  await page.context().setOffline(true);
  await check(accepted);
  await expect(page.getByRole('status')).toContainText(/connection/i);
  await page.context().setOffline(false);

  await check(taken);
  await expect(page.getByRole('dialog')).toContainText('already registered to another user');
  await button(page, 'Proceed').click();
  await expect(page.getByRole('heading', { name: 'Claim In Progress' })).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
});

test('a vehicle that is not verified gets a new card', async ({ page, backend }) => {
  await signIn(page, backend, 'unverified@example.com');
  await openGarage(page);
  const garage = page.locator('[data-path="/myVehicles"]');
  await garage.getByRole('button', { name: 'Complete Ownership Verification' }).click();
  // Such as phones take them and few browsers show them.
  await attachCard(page, { name: 'IMG_0412.HEIC', mimeType: 'image/heic', buffer: Buffer.from('ftypheic') });
  // The first attempt never reaches the backend, the second one below does but loses its answer.
  // The user should be told of a failure only in the first case.
  await page.route('**/vehicle_registration_certificates*', route => route.abort(), { times: 1 });
  await button(page, 'Submit').click();
  await expect(page.getByRole('status')).toContainText('unable to process');
  await loseAnswer(page, '**/vehicle_registration_certificates*');
  await button(page, 'Submit').click();
  await expect(page.getByRole('status')).toContainText('uploaded successfully');
  await expect(garage.getByText('Review Under Process')).toBeVisible();
  // One request alone has arrived, that of the second attempt. The picture went in as HEIC and is
  // sent as JPEG.
  expect(await requestsTo(backend, '/vehicle_registration_certificates')).toMatchObject([
    { method: 'PUT', query: { car_id: '5003' }, body: { front_image: { type: 'image/jpeg' } } },
  ]);
});

const openGarage = (page: Page) => page.getByRole('navigation').getByRole('button', { name: 'My Vehicles' }).click();

const enter = (page: Page, vin: string) => numberField(page).fill(vin);
const numberField = (page: Page) => page.getByRole('textbox', { name: 'Chassis number' });

/**
 * Attaches the same picture to both sides. Without one of its own it takes a screenshot, which
 * gives a real JPEG without a file in the repository.
 */
async function attachCard(page: Page, card?: { name: string; mimeType: string; buffer: Buffer }): Promise<void> {
  card ??= { name: 'card.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) };
  for (const side of ['Front', 'Back']) {
    await page.getByRole('button', { name: `Registration card ${side}` }).click();
    // The wait begins before the click and is awaited only after it; otherwise the event could
    // pass unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Gallery').click();
    await (await chooser).setFiles(card);
    await button(page, 'Done').click();
    // Waits until the preview is gone, so that the next click meets the form again.
    await expect(page.locator('[data-path="/previewCameraImage"]')).toHaveCount(0);
  }
}

/**
 * Compares the path alone, without the query, and keeps the order in which the requests came.
 */
const requestsTo = async (backend: Backend, path: string) =>
  (await backend.requests()).filter(request => request.path === path);
