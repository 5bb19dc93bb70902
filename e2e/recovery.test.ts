/*
 * Covers the ways back into an account: replacing a forgotten password by code, changing a known
 * one, and finding the address by vehicle and phone. The password tests end in one helper, which
 * needs the login form open and checks that the old password fails before the new one works. The
 * last test walks through refused phone numbers and a wrong code before the right ones, then signs
 * in with the address it was told.
 */
import type { Page } from '@playwright/test';
import { demoPassword } from '../backend/server.ts';
import {
  type Backend,
  compose,
  enterCode,
  enterNewestCode,
  expect,
  loseAnswer,
  signIn,
  submitLogin,
  testWithEveryPage as test,
} from './app.ts';
import { faultsOf } from './faults.ts';

const email = 'owner@example.com';
/**
 * Differs from the refused "morning-31" just by its capital letter.
 */
const newPassword = 'Morning-31';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** Not the one of the page below. */
const emailField = (page: Page) => page.getByRole('textbox', { name: 'Email address' });
/** For which password managers save it. */
const accountOfNewPassword = (page: Page) =>
  page.locator('form:has([autocomplete="new-password"]) [autocomplete="username"]');
const home = (page: Page) => page.getByRole('heading', { name: 'Services' });

test('a forgotten password is replaced by code', async ({ page, backend }) => {
  await openLogin(page);
  await button(page, 'Forgot Password?').click();
  // Pressed with the field still empty: no code is requested, and the focus moves to the address.
  await button(page, 'Request a one time password').click();
  await expect(emailField(page)).toBeFocused();
  await emailField(page).fill(email);
  await button(page, 'Request a one time password').click();
  await enterNewestCode(page, backend, email);

  await expect(accountOfNewPassword(page)).toHaveValue(email);
  // Lacks a capital, so it breaks the complexity rule. The confirmation already holds the right
  // value, which is why just this field is filled again afterwards.
  await page.getByLabel('New password').fill('morning-31');
  await page.getByLabel('Confirm password').fill(newPassword);
  await button(page, 'Done').click();
  await expect(page.getByLabel('New password')).toHaveAccessibleDescription(/complexity/);
  await page.getByLabel('New password').fill(newPassword);
  await loseAnswer(page, '**/api/passwords*');
  await button(page, 'Done').click();
  await expect(page.getByRole('status')).toContainText('Password has been changed');
  await signInWithNewPasswordOnly(page, backend);
});

test('a signed-in user changes his password', async ({ page, backend }) => {
  await signIn(page, backend, email);
  await expect(home(page)).toBeVisible();
  // Opens the page by its path instead of through menus, using the object that this variant of
  // `test` puts on `window`.
  await page.evaluate(() => window.everyPage.open('/changePassword'));
  await expect(accountOfNewPassword(page)).toHaveValue(email);
  // A wrong current password. The refusal leaves the other two fields filled, so correcting this
  // one is enough for the second attempt.
  await page.getByLabel('Current password').fill('Drive-2026');
  await page.getByLabel('New password').fill(newPassword);
  await page.getByLabel('Confirm password').fill(newPassword);
  await button(page, 'Done').click();
  await expect(page.getByRole('status')).toContainText('current password is not correct');
  await page.getByLabel('Current password').fill(demoPassword);
  await button(page, 'Done').click();
  // The session outlasts the change: the user is back on the home page without a new login. That
  // is why he has to log out before the helper can try the passwords.
  await expect(home(page)).toBeVisible();

  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await button(page, 'Log out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await button(page, 'Login').click();
  await signInWithNewPasswordOnly(page, backend);
});

test('a forgotten address is told to whoever has the vehicle and the phone', async ({ page, backend }) => {
  await openLogin(page);
  await button(page, 'Retrieve Email').click();
  await page.getByLabel('Chassis number', { exact: true }).fill('ZVMA26F90TK004117');
  // Rejected by its form, with a message on the page, before the question of whose number it is
  // arises.
  await page.getByLabel('Phone number').fill('+9613123456');
  await button(page, 'Request a one time password').click();
  await expect(page.getByText('Invalid mobile number')).toBeVisible();
  await page.getByLabel('Phone number').selectText();
  // Typed key by key, so the field has to clean up while it grows: 00971501230002 loses 00971 and
  // leaves 501230002.
  await page.getByLabel('Phone number').pressSequentially('00971501230002');
  await expect(page.getByLabel('Phone number')).toHaveValue('501230002');
  await page.getByLabel('Phone number').clear();
  // The same number comes in through text composition and in one piece, without single key
  // presses. The leading zero must go here too: 0501230002 becomes 501230002.
  await compose(page, '', '0501230002');
  await page.keyboard.insertText('0501230002');
  await expect(page.getByLabel('Phone number')).toHaveValue('501230002');
  await button(page, 'Request a one time password').click();
  // The number is well formed now but does not go with this vehicle, so the refusal is a different
  // one from the first.
  await expect(page.getByRole('status')).toContainText('another phone number');
  await page.getByLabel('Phone number').fill('501230001');
  await button(page, 'Request a one time password').click();
  // The wrong code leaves the dialog open with an alert, and the right code is entered into the
  // same dialog below.
  await enterCode(page, '000000');
  await expect(page.getByRole('dialog').getByRole('alert')).not.toBeEmpty();
  expect(await faultsOf(page)).toEqual([]);
  await enterNewestCode(page, backend, '501230001');
  await expect(page.getByText(email)).toBeVisible();
  // It is read out, though the page has no title bar.
  await expect(page.getByRole('heading', { name: 'Account verified' })).toBeFocused();
  await button(page, 'Done').click();
  // The address found is carried over into the login form, so the user need not type it again.
  await expect(emailField(page)).toHaveValue(email);
  await submitLogin(page, email);
  await enterNewestCode(page, backend, email);
  await expect(home(page)).toBeVisible();
});

async function openLogin(page: Page): Promise<void> {
  // An empty address resolves to the configured base URL, which is the app's start page.
  await page.goto('');
  await button(page, 'Login').click();
}

async function signInWithNewPasswordOnly(page: Page, backend: Backend): Promise<void> {
  // The order matters: a refused login leaves the form open for the next attempt, while a
  // successful one would leave the page.
  await submitLogin(page, email, demoPassword);
  await expect(page.getByRole('status')).toContainText('password is not correct');
  await submitLogin(page, email, newPassword);
  await enterNewestCode(page, backend, email);
  await expect(home(page)).toBeVisible();
}
