/*
 * Checks what happens to a session when its user logs out in another tab, is blocked, or is
 * followed by an invitation. Each test signs an owner in, ends or disturbs that session, and then
 * expects the login button to be reachable. The first two go on to sign in somebody else, who must
 * get his own pages.
 */
import type { Page } from '@playwright/test';
import { demoInvitations } from '../backend/server.ts';
import { expect, expectHomeKept, logIn, loseAnswer, signIn, test } from './app.ts';

const greeting = (page: Page, name: string) => page.getByRole('heading', { name });
const emailField = (page: Page) => page.getByRole('textbox', { name: 'Email address' });
const invitation = `/quick_registration?${new URLSearchParams(demoInvitations.valid)}`;
const loginButton = (page: Page) => page.getByRole('button', { name: 'Login' });

async function logOut(page: Page): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
}

test('who signs out in one tab has left the others too, where somebody else may sign in', async ({
  page,
  context,
  backend,
}) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(greeting(page, 'Layla')).toBeVisible();
  // Pages of one context share cookies and storage, so the second tab is signed in without a login
  // of its own.
  const other = await context.newPage();
  await other.goto('');
  await expect(greeting(other, 'Layla')).toBeVisible();

  await loseAnswer(page, '**/api/logout*');
  await logOut(page);
  for (const tab of [page, other]) await expect(loginButton(tab)).toBeVisible();
  await logIn(other, backend, 'interests@example.com');
  await expect(other.locator('[data-path="/addInterest"]')).toBeVisible();
  // The first tab stays on the login page when somebody signs in next door, and takes over the new
  // session after a reload.
  await expect(loginButton(page)).toBeVisible();
  await page.reload();
  await expect(page.locator('[data-path="/addInterest"]')).toBeVisible();
});

test('who is blocked leaves the app to somebody else', async ({ page, backend }) => {
  // Signs in at the backend directly to learn the id, which the intercepted path below needs.
  const { id } = await backend.signIn('owner@example.com');
  await signIn(page, backend, 'owner@example.com');
  await expect(greeting(page, 'Layla')).toBeVisible();
  await expectHomeKept(page);
  // Kept in a constant because `unroute` needs the same function that `route` was given. Logging
  // out is among the refused calls, so it has to work in spite of a 403.
  const isOwn = (url: URL) => url.pathname === `/api/users/${id}` || /sections|logout/.test(url.pathname);
  await page.route(isOwn, route => route.fulfill({ status: 403, json: { message: 'This account is blocked.' } }));
  await page.reload();
  await expect(page.getByText('This account is blocked.')).toBeVisible();
  await logOut(page);
  await expect(loginButton(page)).toBeVisible();
  await page.unroute(isOwn);
  await logIn(page, backend, 'garage@example.com');
  await expect(greeting(page, 'Yusuf')).toBeVisible();
});

test('an invitation outlives the session of whoever used the device before', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(greeting(page, 'Layla')).toBeVisible();
  // Leaves the app first, so that none of its pages is running when the session runs out.
  await page.goto('about:blank');
  await backend.post('facts', { session_seconds: 0 });
  await page.goto(invitation);
  await expect(emailField(page)).toHaveValue('invited@example.com');
  // The filled address above shows that the page is ready, so the absence of the message means
  // something here.
  await expect(page.getByText('Your session has expired')).toHaveCount(0);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(loginButton(page)).toBeVisible();
});
