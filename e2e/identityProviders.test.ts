/*
 * Follows one person from registering as an explorer with Google, through logging out, to logging
 * in again the same way. In both halves another Google account is refused first, which shows that
 * the attempt can simply be repeated. The second half logs in with the account made in the first,
 * so the halves cannot change places.
 */
import type { Page } from '@playwright/test';
import { continueWithGoogle, enterNewestCode, expect, test } from './app.ts';
import { faultsOf } from './faults.ts';

const email = 'maya@example.com';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a user signs up and in with an identity provider', async ({ page, backend }) => {
  await page.goto('');
  await button(page, 'Register').click();
  await page.getByRole('dialog').getByRole('button', { name: 'I want to explore' }).click();
  await button(page, 'VESMAR AURIN').click();
  // An address typed by hand tells the two outcomes apart: the refused account must leave it
  // standing, the accepted one replaces it with its own.
  await page.getByLabel('Email address').fill('nora@example.com');
  await continueWithGoogle(page, 'Layla Haddad');
  await expect(page.getByRole('status')).toContainText(/already/i);
  await expect(page.getByLabel('Email address')).toHaveValue('nora@example.com');
  await continueWithGoogle(page, 'Maya Al Farsi');
  await expect(page.getByLabel('First name')).toHaveValue('Maya');
  await expect(page.getByLabel('Last name')).toHaveValue('Al Farsi');
  await expect(page.getByLabel('Email address')).toHaveValue(email);
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByRole('button', { name: 'Qatar' }).click();
  await page.getByLabel('City').fill('Doha');
  await page.getByLabel('Phone number').fill('55512345');
  // Aimed at the corner of the text, since a click in its middle might land on a link.
  await page.getByText('I agree to').click({ position: { x: 5, y: 5 } });
  await button(page, 'Done').click();
  await expect(page.getByText('registered with an explorer access')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // The pattern covers codes as well, so this exact list also shows that registering asked for
  // none.
  expect(await backend.calls(/sign_?up|otps/)).toEqual(['PUT /sign_up', 'PUT /signup', 'PUT /signup', 'POST /sign_up']);
  // The path occurs twice in the list above, so the last request is taken, which is the POST. The
  // code 974 follows from choosing Qatar and is sent as a number.
  expect((await backend.requests()).findLast(({ path }) => path === '/sign_up')?.body).toMatchObject({
    phone_code: 974,
  });

  await button(page, 'Skip').click();
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await button(page, 'Log out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await button(page, 'Login').click();
  expect(await faultsOf(page)).toEqual([]);
  await continueWithGoogle(page, 'Tariq');
  await expect(page.getByRole('status')).toContainText('Please register first');
  await continueWithGoogle(page, 'Maya Al Farsi');
  // Unlike registering, logging in asks for a code, although the provider has vouched for the
  // address.
  await enterNewestCode(page, backend, email);
  await expect(page.locator('[data-path="/addInterest"]')).toBeVisible();
});
