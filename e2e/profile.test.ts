/*
 * Drives the profile pages in a browser: personal details, phone, email, password, verification,
 * photo and account deletion. Each test signs in afresh and reaches its page through the menus,
 * then checks both the message shown and what the page displays afterwards. Codes are read from
 * the backend by receiver, so the number or address must be the one just entered. Some answers are
 * intercepted before the click that asks for them, and the tests still expect the flow to end
 * well.
 */
import type { Page } from '@playwright/test';
import { enterCode, enterNewestCode, expect, logIn, loseAnswer, signIn, submitLogin, test } from './app.ts';
import { faultsOf } from './faults.ts';

/**
 * Without `exact`, Playwright matches part of a name in either case, so "Delete" would also find
 * "Delete Account".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Several status elements can be on the page at once; the last one is compared, and the assertion
 * retries until the text arrives or time runs out.
 */
const told = (page: Page, message: string | RegExp) => expect(page.getByRole('status').last()).toContainText(message);

const openProfile = (page: Page) => button(page, 'Profile').click();

/**
 * The option is looked up inside the dialog, so a button of the same name on the page below cannot
 * be hit.
 */
async function choose(page: Page, option: string): Promise<void> {
  await button(page, 'More Options').click();
  await page.getByRole('dialog').getByRole('button', { name: option }).click();
}

test('an owner changes all that he signs in with, though few answers reach him', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await openProfile(page);
  expect(await faultsOf(page)).toEqual([]);

  await choose(page, 'Edit Personal Details');
  // One letter is below the minimum of 2, so saving shows the rule and leaves the form open for
  // the longer name.
  await page.getByLabel('First name').fill('L');
  await button(page, 'Save').click();
  await expect(page.getByText('should be between 2-20')).toBeVisible();
  await page.getByLabel('First name').fill('Leila');
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByRole('button', { name: 'Qatar' }).click();
  // Set up before the click, because the interception must be in place when the request leaves.
  await loseAnswer(page, '**/api/users/1001?*');
  await button(page, 'Save').click();
  await told(page, 'Personal Details updated');
  await expect(page.getByRole('heading', { name: 'Leila Haddad' })).toBeVisible();
  await expect(page.getByRole('main').getByText('Qatar')).toBeVisible();

  await choose(page, 'Change Phone Number');
  await page.getByLabel('New phone number').fill('55123456');
  await page.getByLabel('Confirm phone number').fill('55123456');
  await button(page, 'Request a one time password').click();
  // Placed after the code was requested and before it is entered, so it concerns the request that
  // follows the code.
  await loseAnswer(page, '**/api/users/phone*');
  await enterNewestCode(page, backend, '55123456');
  await told(page, 'Phone Number Changed');
  // Eight digits were typed, 55123456; the page shows them with +974 in front.
  await expect(page.getByRole('main').getByText('+97455123456')).toBeVisible();

  await choose(page, 'Change Email');
  // This address belongs to another account, and the page says so before any button is pressed.
  await page.getByLabel('New email address', { exact: true }).fill('garage@example.com');
  await expect(page.getByText('already registered')).toBeVisible();
  await page.getByLabel('New email address', { exact: true }).fill('leila@example.com');
  // The two entries differ in the case of one letter and still count as equal. The code is then
  // looked up under the lower-case form.
  await page.getByLabel('Confirm new email address').fill('Leila@example.com');
  await button(page, 'Request a one time password').click();
  await enterNewestCode(page, backend, 'leila@example.com');
  await told(page, 'Email has been updated');
  await expect(page.getByRole('main').getByText('leila@example.com')).toBeVisible();

  await choose(page, 'Change Password');
  await page.getByLabel('Current password', { exact: true }).fill('Drive-2027');
  await page.getByLabel('New password', { exact: true }).fill('Drive-2028');
  await page.getByLabel('Confirm password', { exact: true }).fill('Drive-2028');
  await loseAnswer(page, '**/api/users/password');
  await button(page, 'Done').click();
  // Matched loosely in either case, since the answer is intercepted and the exact wording is not
  // what matters here.
  await told(page, /password/i);
  await expect(page.getByRole('main').getByText('leila@example.com')).toBeVisible();

  await page.getByRole('banner').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await button(page, 'Log out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await button(page, 'Login').click();
  // Each pair joins one new half with one outdated half: the old address with the new password,
  // then the new address with the old password. Both must fail, which shows that neither old value
  // still works. The login after the loop uses both new values.
  for (const [email, password] of [
    ['owner@example.com', 'Drive-2028'],
    ['leila@example.com', 'Drive-2027'],
  ] as const) {
    await submitLogin(page, email, password);
    await told(page, 'not correct');
  }
  await submitLogin(page, 'leila@example.com', 'Drive-2028');
  await enterNewestCode(page, backend, 'leila@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('a wrong code changes nothing, though the number is the user’s already', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await openProfile(page);
  await choose(page, 'Change Phone Number');
  await page.getByLabel('New phone number').fill('501230001');
  await page.getByLabel('Confirm phone number').fill('501230001');
  await button(page, 'Request a one time password').click();
  // Waits until the dialog reports that a code was sent, so the wrong one is entered into a dialog
  // that is ready for it.
  await expect(page.getByRole('dialog')).toContainText('has been sent');
  await enterCode(page, '000000');
  await expect(page.getByRole('alert')).toContainText(/code/i);
  // The dialog stays open after the refusal, so the user can correct the code.
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('somebody confirms how he can be reached and shows his face', async ({ page, backend }) => {
  await signIn(page, backend, 'dreamer@example.com');
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await button(page, 'Manage Profile').click();
  // Armed once before the loop, so the first verification, that of the phone, is the one that
  // meets it.
  await loseAnswer(page, '**/api/otps/verify');
  for (const receiver of ['501230008', 'dreamer@example.com']) {
    // `first()` works for both rounds because a confirmed entry loses its button: the phone is
    // first, then the email moves up. The receivers in the loop must keep that order.
    await button(page, 'Verify').first().click();
    await enterNewestCode(page, backend, receiver);
    await told(page, 'verified successfully');
  }
  await expect(page.getByRole('img', { name: 'Verified' })).toHaveCount(2);

  await button(page, 'Change photo').click();
  // The wait starts before the click; a chooser that opened earlier than the wait would be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByRole('button', { name: 'Gallery' }).click();
  // A screenshot yields a real JPEG, so no image file has to be kept beside the tests.
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer });
  await button(page, 'Done').click();
  await told(page, 'Profile Picture updated');
  await expect(page.locator('main img[src]').last()).toBeVisible();
});

test('a deleted account is gone, and so is its owner', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await openProfile(page);
  await choose(page, 'Delete Account');
  await button(page, 'Data Protection Terms').click();
  await page.getByRole('banner').getByRole('button', { name: 'Close' }).click();
  // Closing the terms must return the focus to the button that opened them, or keyboard users lose
  // their place.
  await expect(button(page, 'Data Protection Terms')).toBeFocused();
  // `times: 1` fails the first request for the reasons and lets the next one through, so "Try
  // again" can succeed.
  await page.route('**/api/reasons*', route => route.abort(), { times: 1 });
  await button(page, 'Proceed').click();
  await button(page, 'Try again').click();
  // No reason is chosen yet, so this press must bring up the message and delete nothing.
  await button(page, 'Delete').click();
  await told(page, 'Please select a reason');
  await page.getByText('The app is slow').click();
  await expect(page.getByLabel('(optional)')).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  // This reason ends in deletion at once, whereas the reasons chosen in the next test end in a
  // submitted request.
  await page.getByText('I no longer have a vehicle').click();
  await button(page, 'Delete').click();
  await told(page, 'Your account has been deleted');
  // Neither the browser's history nor a reload may bring the deleted user's pages back; the login
  // button must be there afterwards.
  await page.goBack();
  await page.reload();
  await button(page, 'Login').click();
  await submitLogin(page, 'owner@example.com');
  await told(page, 'not correct');
});

test('who only asks to be deleted leaves too, even when logging out fails', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await openProfile(page);
  await choose(page, 'Delete Account');
  await button(page, 'Proceed').click();
  await page.getByText('The app is slow').click();
  // The text is typed under one reason and must survive the switch to another.
  await page.getByLabel('(optional)').fill('Moving abroad');
  await page.getByText('Another reason').click();
  await expect(page.getByLabel('(optional)')).toHaveValue('Moving abroad');
  // Without `times`, each logout request gets this 401, so leaving cannot depend on the backend's
  // consent.
  await page.route('**/api/logout*', route => route.fulfill({ status: 401, json: { message: 'Who are you?' } }));
  await button(page, 'Delete').click();
  await expect(page.getByRole('heading', { name: 'Account deletion request submitted' })).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  await button(page, 'Done').click();
  // Somebody else signs in on the same page, which shows that the former session does not linger.
  await logIn(page, backend, 'garage@example.com');
  await expect(page.getByText('Yusuf')).toBeVisible();
});
