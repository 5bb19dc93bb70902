/*
 * Follows people who open an invitation link, from choosing a password or Google to the home page,
 * including expired links and answers that get lost. `linkTo` builds the address from a demo
 * invitation, `choosePassword` fills in and submits the form, and `goHomeAs` checks the end of a
 * registration. `loseAnswer` has to be set up just before the call it is meant for. Where the
 * registration went through unheard, the user must still be able to get in.
 */
import type { Page } from '@playwright/test';
import { demoInvitations } from '../backend/server.ts';
import { continueWithGoogle, enterNewestCode, expect, loseAnswer, signIn, submitLogin, test } from './app.ts';
import { faultsOf } from './faults.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * `URLSearchParams` escapes the values, so the @ of an address becomes %40. The path is relative
 * and needs the base URL of the configuration.
 */
const linkTo = (invitation: Record<string, string>) => `quick_registration?${new URLSearchParams(invitation)}`;

test('an invited user chooses a password and lands at home', async ({ page, backend }) => {
  await page.goto(linkTo(demoInvitations.valid));
  await expect(page.getByLabel('Email address')).toHaveValue('invited@example.com');
  // The first click takes the consent away, as the form then refuses to go on. The second click
  // further down gives it back.
  await page.getByText('I agree to').click({ position: { x: 5, y: 5 } });
  await choosePassword(page);
  await expect(page.getByText(/accept.*terms/i)).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  await page.getByText('I agree to').click({ position: { x: 5, y: 5 } });
  await button(page, 'Submit').click();
  await goHomeAs(page, 'Rami');
  // One single call: the refused attempt sent nothing, and the invited address needed no code.
  expect(await backend.calls(/password|sign|otps/)).toEqual(['POST /create_password']);
});

test('whoever is signed in is led home by an invitation', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  // The first time, hardly more than the key store knows her.
  for (const _ of ['first', 'second']) {
    await page.goto(linkTo(demoInvitations.valid));
    await expect(page.getByRole('heading', { name: 'Layla' })).toBeVisible();
    await expect(page.locator('[data-path="/quick_registration"]')).toHaveCount(0);
  }
});

test('an invited user may take another address, proved by code', async ({ page, backend }) => {
  await page.goto(linkTo(demoInvitations.valid));
  // This address is taken, and the refusal has to be tied to the field as its description. The
  // passwords stay filled in, so correcting the address and submitting again is enough.
  await page.getByLabel('Email address').fill('terms@example.com');
  await choosePassword(page);
  await expect(page.getByLabel('Email address')).toHaveAccessibleDescription(/already/i);
  await page.getByLabel('Email address').fill('rami@example.com');
  await button(page, 'Submit').click();
  await enterNewestCode(page, backend, 'rami@example.com');
  await goHomeAs(page, 'Rami');
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Rami' })).toBeVisible();
});

// Runs once with an address of the user's own and once with the invited one. The latter would need
// no code by itself, so the backend is told to ask for it.
for (const email of ['rami@example.com', demoInvitations.valid.email]) {
  test(`who has proved ${email}, and got no answer, is told of it and signs in`, async ({ page, backend }) => {
    await backend.post('facts', { invitations_need_code: true });
    await page.goto(linkTo(demoInvitations.valid));
    await page.getByLabel('Email address').fill(email);
    await choosePassword(page);
    await expect(page.getByRole('dialog')).toContainText('has been sent');
    // Set up after the code has been sent, so that it hits the call that follows the code and none
    // before.
    await loseAnswer(page, '**/api/create_password*');
    await enterNewestCode(page, backend, email);
    await expect(page.getByRole('status').last()).toContainText('successfully registered');
    // The account exists although its answer was lost, so the password chosen a moment ago must
    // work.
    await submitLogin(page, email, 'Morning-31');
    await enterNewestCode(page, backend, email);
    await expect(page.getByRole('heading', { name: 'Rami' })).toBeVisible();
  });
}

test('an expired invitation says so, also when the first answer is lost', async ({ page }) => {
  await page.goto(linkTo(demoInvitations.expired));
  await choosePassword(page);
  await expect(page.getByRole('status')).toContainText('no longer valid');
  await expect(page.getByLabel('Confirm password')).toHaveValue('Morning-31');
  // Opened afresh to try the other way in. Though the first answer is lost, the user must still
  // learn that the invitation has expired.
  await page.goto(linkTo(demoInvitations.expired));
  await loseAnswer(page, '**/api/create_password*');
  await continueWithGoogle(page, 'Tariq');
  await expect(page.getByRole('status')).toContainText('no longer valid');
});

test('an invited user of Google whose registration got no answer signs in by code', async ({ page, backend }) => {
  await page.goto(linkTo(demoInvitations.valid));
  await loseAnswer(page, '**/api/create_password*');
  await continueWithGoogle(page, 'Tariq');
  await enterNewestCode(page, backend, demoInvitations.valid.email);
  await expect(page.getByRole('heading', { name: 'Rami' })).toBeVisible();
});

/**
 * Another address has to be filled in before this is called, since it submits at once. `exact`
 * keeps "Password" from matching "Confirm password" too. Other tests rely on the value chosen
 * here, to log in with it or to find it still in the field.
 */
async function choosePassword(page: Page): Promise<void> {
  await page.getByLabel('Password', { exact: true }).fill('Morning-31');
  await page.getByLabel('Confirm password').fill('Morning-31');
  await button(page, 'Submit').click();
}

async function goHomeAs(page: Page, name: string): Promise<void> {
  await expect(page.getByRole('heading', { name: 'Registration Completed' })).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('heading', { name })).toBeVisible();
}
