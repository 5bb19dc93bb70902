/*
 * Walks through registration as an owner with a vehicle and as an explorer with a preferred model,
 * including steps reopened and a vehicle refused at the end. Small helpers fill one step each, and
 * the tests press the buttons between them. Besides what the page shows, the tests compare the
 * ordered list of backend calls, so a repeated, missing or early request fails them. Codes are
 * polled for before they are entered, as they may arrive after the dialog does.
 */
import type { Locator, Page } from '@playwright/test';
import { chassisNumbers } from '../backend/data/chassisNumbers.ts';
import { type Backend, enterCode, expect, test } from './app.ts';
import { faultsOf } from './faults.ts';

/**
 * Both numbers get past the chassis step, but the taken one needs an extra confirmation in a
 * dialog.
 */
const { accepted, taken } = chassisNumbers('vesmar');
const email = 'nora@example.com';
const password = 'Drive-2028';
const phone = '55512345';

/**
 * Takes a locator as well as a page, so that a search can be limited to a dialog when the page has
 * a button of the same name.
 */
const button = (page: Page | Locator, name: string) => page.getByRole('button', { name, exact: true });
const chassisNumber = (page: Page) => page.getByRole('textbox', { name: 'Chassis number' });
const cardSide = (page: Page, side: string) => page.getByRole('button', { name: `Registration card ${side}` });
const next = (page: Page) => button(page, 'Next').click();
const done = (page: Page) => button(page, 'Done').click();

test('an owner registers with his vehicle and its card', async ({ page, backend }) => {
  await begin(page, 'I want to register a vehicle');
  await chassisNumber(page).fill(accepted);
  await attachCard(page, 'Front');
  // With one side attached the step is incomplete. Leaving out both is allowed, as the later tests
  // do.
  await next(page);
  await expect(page.getByText('Please attach registration card front and back')).toBeVisible();
  await attachCard(page, 'Back');
  expect(await faultsOf(page)).toEqual([]);
  await next(page);

  await choosePassword(page);
  await page.getByLabel('Email address').fill(email);
  await next(page);
  // A wrong code first, then the right one in the same dialog. This accounts for two verify calls
  // in a row in the list below.
  await enterCode(page, '000000');
  await expect(page.getByRole('dialog')).toContainText(/code|OTP/i);
  await enterCode(page, await backend.codeFor(email));

  await tellDetails(page);
  // Confirming the phone is optional here; the other tests finish without it.
  await button(page, 'Verify').click();
  await enterCode(page, await codeSentTo(backend, phone));
  await expect(page.getByRole('img', { name: 'Verified' })).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  await done(page);

  await expect(page.getByRole('heading', { name: 'Registration Completed' })).toBeVisible();
  await done(page);
  await expect(page.getByRole('dialog')).toContainText('insurance expiration date');
  await button(page, 'Cancel').click();
  await expect(page.getByRole('heading', { name: 'Nora' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // The order follows the steps: the vehicle is checked, the password step is sent with PUT
  // /sign_up, the email is confirmed, and PUT /signup comes after that. The phone has its own
  // generate and verify calls. POST /sign_up goes out on the final step, and the card follows it,
  // once there is an account. Both spellings of sign-up are separate calls and are matched by one
  // pattern.
  expect(await registrationCalls(backend)).toEqual([
    'GET /check_vin',
    'PUT /sign_up',
    'POST /otps/generate',
    'POST /otps/verify',
    'POST /otps/verify',
    'PUT /signup',
    'POST /otps/generate',
    'POST /otps/verify',
    'POST /sign_up',
    'POST /vehicle_registration_certificates',
  ]);
  const image = { type: 'image/jpeg' };
  // Compares the chassis number and the type of both images, and ignores other fields of the
  // request.
  expect((await backend.requests()).find(({ path }) => path.startsWith('/vehicle_'))).toMatchObject({
    query: { vin: accepted },
    body: { front_image: image, back_image: image },
  });

  // The reload drops what the page held in memory, so landing inside the app shows that the new
  // account stays signed in.
  await page.reload();
  await expect(page.locator('[data-path="/addInterest"]')).toBeVisible();
});

test('an explorer registers with the model that interests him', async ({ page, backend }) => {
  await begin(page, 'I want to explore');
  await button(page, 'VESMAR AURIN').click();
  await page.getByLabel('Email address').fill(email);
  await choosePassword(page);
  await next(page);
  await enterCode(page, await codeSentTo(backend, email));
  await tellDetails(page);
  await done(page);
  await expect(page.getByText('registered with an explorer access')).toBeVisible();
  await done(page);
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // No vehicle means no chassis check and no certificate, and an unconfirmed phone leaves a single
  // pair of code calls.
  expect(await registrationCalls(backend)).toEqual([
    'PUT /sign_up',
    'POST /otps/generate',
    'POST /otps/verify',
    'PUT /signup',
    'POST /sign_up',
  ]);

  await button(page, 'Skip').click();
  await page.getByRole('button', { name: 'SELECT YOUR PREFERRED MODEL' }).click();
  const models = page.getByRole('dialog', { name: 'SELECT YOUR PREFERRED MODEL' });
  // The End key takes the slider to its maximum in one step, without dragging.
  await models.getByRole('slider').press('End');
  await models.getByRole('button', { name: 'VESMAR CORVANE' }).click();
  await expect(page.getByRole('heading', { name: 'VESMAR CORVANE' })).toBeVisible();
  // Query values are strings, hence '503'. The saved choice may carry further parameters without
  // failing the test.
  const saved = { method: 'PATCH', query: expect.objectContaining({ demo_model_id: '503' }) };
  expect(await backend.requests()).toContainEqual(expect.objectContaining(saved));
});

test('a step can be reopened and changed, but none can be skipped', async ({ page, backend, context }) => {
  await begin(page, 'I want to register a vehicle');
  const step = (name: string) => page.getByRole('listitem').getByRole('button', { name });
  await expect(step('REGISTER')).toBeDisabled();
  await chassisNumber(page).fill(accepted);
  await next(page);

  // Somebody else's address.
  await page.getByLabel('Email address').fill('owner@example.com');
  await choosePassword(page);
  await next(page);
  // The refused address gets the focus and an explanation, and no code is sent: the list at the
  // end has two PUT /sign_up calls before the first generate call.
  await expect(page.getByLabel('Email address')).toBeFocused();
  await expect(page.getByLabel('Email address')).toHaveAccessibleDescription(/already/i);
  await page.getByLabel('Email address').fill(email);
  await next(page);
  await expect(page.getByRole('dialog')).toBeVisible();

  // The code comes in another app.
  const mail = await context.newPage();
  const code = await codeSentTo(backend, email);
  await mail.close();
  await page.bringToFront();
  await enterCode(page, code);
  await tellDetails(page);

  // Completed steps can be visited in either direction and keep what was entered in them.
  await step('CHASSIS').click();
  await expect(chassisNumber(page)).toHaveValue(accepted);
  await step('PERSONAL').click();
  await expect(page.getByLabel('First name')).toHaveValue('Nora');
  await step('CHASSIS').click();
  // One side of the card makes the chassis step incomplete, which locks the last step again.
  // Removing it restores the complete state without a card.
  await attachCard(page, 'Front');
  await expect(step('REGISTER')).toBeDisabled();
  await cardSide(page, 'Front').click();
  await button(page, 'Delete').click();
  // The second "Delete" confirms the first. It is searched for in the dialog because the page has
  // a button of the same name.
  await button(page.getByRole('dialog'), 'Delete').click();
  await expect(step('REGISTER')).toBeEnabled();
  // A changed number has not been checked yet, so the last step is locked until "Next" has asked
  // the backend.
  await chassisNumber(page).fill(taken);
  await expect(step('REGISTER')).toBeDisabled();
  await next(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  // The dialog has to be gone before the test goes on to the fields of the page behind it.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByLabel('Email address')).toHaveValue(email);
  await expect(page.getByLabel('Confirm password')).toHaveValue(password);
  // Address and password are unchanged, so this step passes without another PUT /sign_up or a new
  // code.
  await next(page);
  // Nobody loses all that by a slip of the finger.
  await button(page, 'Close').click();
  await page.getByRole('dialog').getByRole('button', { name: 'No' }).click();
  await expect(page.getByLabel('City')).toHaveValue('Doha');
  await done(page);
  await expect(page.getByText('successfully registered')).toBeVisible();
  // The second chassis check belongs to the changed number, and nothing between it and POST
  // /sign_up is repeated. The last call is made even though the card was removed.
  expect(await registrationCalls(backend)).toEqual([
    'GET /check_vin',
    'PUT /sign_up',
    'PUT /sign_up',
    'POST /otps/generate',
    'POST /otps/verify',
    'PUT /signup',
    'GET /check_vin',
    'POST /sign_up',
    'POST /vehicle_registration_certificates',
  ]);
});

// Makes one test per answer. A retry succeeds and leads home; going on without a vehicle leads to
// the page for adding one.
for (const [answer, place] of [
  ['Try again', '/home'],
  ['Continue without a vehicle', '/addCar'],
] as const) {
  test(`when the vehicle is refused, "${answer}" keeps the account and leads to ${place}`, async ({
    page,
    backend,
  }) => {
    await begin(page, 'I want to register a vehicle');
    await chassisNumber(page).fill(accepted);
    await next(page);
    await page.getByLabel('Email address').fill(email);
    await choosePassword(page);
    await next(page);
    await enterCode(page, await codeSentTo(backend, email));
    await tellDetails(page);
    // The first upload is cut off and later ones pass, so the account exists by then while its
    // vehicle does not.
    await page.route('**/vehicle_registration_certificates*', route => route.abort(), { times: 1 });
    await done(page);
    await button(page, answer).click();
    // Waits until one "Done" is left, since Playwright refuses to click when a locator matches two
    // buttons.
    await expect(button(page, 'Done')).toHaveCount(1);
    await done(page);
    await expect(page.locator(`[data-path="${place}"]`)).toBeVisible();
    // Trying again must repeat the vehicle's request alone; a second POST /sign_up would mean
    // registering the same account twice.
    expect((await registrationCalls(backend)).filter(call => call === 'POST /sign_up')).toHaveLength(1);
  });
}

async function begin(page: Page, way: string): Promise<void> {
  await page.goto('');
  await button(page, 'Register').click();
  await page.getByRole('dialog').getByRole('button', { name: way }).click();
}

async function attachCard(page: Page, side: 'Front' | 'Back'): Promise<void> {
  // The picture is a screenshot of the current page, taken before the tile opens anything.
  const card = { name: 'card.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) };
  const tile = cardSide(page, side);
  await tile.click();
  // Starts listening before the click that opens the chooser, or the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles(card);
  await done(page);
  // Returns once the image is in its tile, so callers may go on to the next side or step.
  await expect(tile.locator('img')).toBeVisible();
}

async function choosePassword(page: Page): Promise<void> {
  // `exact` is needed because "Confirm password" contains the same word.
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByLabel('Confirm password').fill(password);
}

async function tellDetails(page: Page): Promise<void> {
  await page.getByLabel('First name').fill('Nora');
  await page.getByLabel('Last name').fill('Saleh');
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByRole('button', { name: 'Qatar' }).click();
  await page.getByLabel('City').fill('Doha');
  await page.getByLabel('Phone number').fill(phone);
  // Clicks near the top left corner instead of the middle, Playwright's default, so the hit does
  // not depend on what lies within the text.
  await page.getByText('I agree to').click({ position: { x: 5, y: 5 } });
}

/** It may still be on its way. */
async function codeSentTo(backend: Backend, receiver: string): Promise<string> {
  // Repeats the question until there is a code and fails when none comes in time. The code is then
  // read once more to return it.
  await expect.poll(() => backend.codeFor(receiver)).toBeTruthy();
  return backend.codeFor(receiver);
}

/** What the backend was asked to make the account, in order. */
const registrationCalls = (backend: Backend) => backend.calls(/check_vin|sign_?up|otps|certificates/);
