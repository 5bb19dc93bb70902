/*
 * Follows a user through signing in: with a password, then with a code from the backend, and on to
 * the page where the account has to begin. Several tests reload afterwards, because a session and
 * the place it leads to have to outlast the page that made them. Others disturb the way in, with
 * wrong entries, a stray tap, a layout that shifts, or a session that ends.
 */
import type { Page } from '@playwright/test';
import { enterCode, expect, expectHomeKept, logIn, submitLogin, test } from './app.ts';

test('a user signs in, is still signed in after a reload, and signs out', async ({ page, backend }) => {
  await page.goto('');
  await logIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // Polled, as a picture may reach the cache later than the heading reaches the screen.
  await expect.poll(() => keptPictures(page)).toContain('/models/');

  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await expect(page.getByRole('button', { name: 'Register' })).toBeVisible();
  // Read once and not polled: by the time the welcome page shows, the pictures of the user's cars
  // must be gone.
  expect(await keptPictures(page)).not.toContain('/models/');
  await page.reload();
  await expect(page.getByRole('button', { name: 'Register' })).toBeVisible();
});

/**
 * Opening a cache that does not exist creates an empty one, so the result is then an empty text
 * and not an error. The addresses are joined into one text, so that a part of an address can be
 * looked for.
 */
const keptPictures = (page: Page) =>
  page.evaluate(async () => (await (await caches.open('pictures')).keys()).map(({ url }) => url).join());

test('a wrong password and a wrong code are refused, and the next try succeeds', async ({ page, backend }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  await submitLogin(page, 'owner@example.com', 'Drive-2026');
  await expect(page.getByRole('status')).toContainText(/password/i);

  await page.goto('');
  await logIn(page, backend, 'owner@example.com', '000000');
  await expect(page.getByRole('dialog')).toContainText(/code|OTP/i);
  // The right code goes into the same dialog, without another login.
  await enterCode(page, await backend.codeFor('owner@example.com'));
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('a tap beside the sheet does not lose a code that is being checked', async ({ page, backend }) => {
  await page.route('**/sign_in', async route => {
    // The password and the code go to the same address, and a body with otp is the code. The
    // request is held until the tap has been made, so the tap surely falls into the time of
    // checking.
    if (route.request().postDataJSON().otp) await page.mouse.click(195, 100);
    await route.continue();
  });
  await page.goto('');
  await logIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('an error that appears under a field does not move a link away from the finger', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByLabel('Email address').click();
  const link = page.getByRole('button', { name: 'Forgot Password?' });
  // Pressing the link takes the focus from the empty field, which brings up the error while the
  // finger is still down for 100 ms. At 4 pixels from the upper edge, even a small shift downwards
  // would make the release miss the link.
  await link.click({ position: { x: 20, y: 4 }, delay: 100 });
  await expect(page.locator('[data-path="/forgotPasswordFirst"]')).toBeVisible();
});

for (const [email, place] of [
  ['terms@example.com', '/legalContent'],
  ['explorer@example.com', '/addCar'],
  ['interests@example.com', '/addInterest'],
  ['unverified@example.com', 'tabs'],
] as const) {
  test(`${email} begins at ${place}, also at the next start`, async ({ page, backend }) => {
    await page.goto('');
    await logIn(page, backend, email);
    await expect(page.locator(`[data-path="${place}"]`)).toBeVisible();
    // The second start has no login before it, so the place must follow from what is known of the
    // user, not from the way he came.
    await page.reload();
    await expect(page.locator(`[data-path="${place}"]`)).toBeVisible();
  });
}

test('a session that has ended leads back to the login page', async ({ page, backend }) => {
  await page.goto('');
  await logIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  await expectHomeKept(page);
  // Closed meanwhile, else the app may hear of it before the next start.
  await page.goto('about:blank');
  // Sessions now last no time at all, so the next start has to find this one ended.
  await backend.post('facts', { session_seconds: 0 });
  await page.goto('/');
  await expect(page.getByRole('status')).toContainText('Your session has expired');
  await expect(page.getByLabel('Email address')).toBeVisible();
});
