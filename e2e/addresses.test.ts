/*
 * Tests the address book and the choice of an address for a request, in a build that can open any
 * page by its path. One app and one backend serve the whole file, and open resets the backend
 * before each login, so neither test depends on what the other has saved. The pages are then used
 * as a user would, with codes read from the backend.
 */
import type { Page } from '@playwright/test';
import { Backend, enterCode, expect, logIn, serve, test } from './app.ts';
import { faultsOf } from './faults.ts';

let servers: Awaited<ReturnType<typeof serve>>;
test.beforeAll(async () => {
  servers = await serve('vesmar', 'everyPage/vesmar');
});
test.afterAll(() => servers.close());

const card = (page: Page, text: string) => page.getByRole('listitem').filter({ hasText: text });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function open(page: Page, path: string): Promise<Backend> {
  const backend = new Backend(servers.backend);
  await backend.post('reset');
  await page.goto(`${servers.app}e2e/everyPage/index.html`);
  await logIn(page, backend, 'owner@example.com');
  await expect(page.locator('[data-path="/home"]')).toBeVisible();
  // The function runs in the browser, where the test's variables don't exist, so the path is
  // handed over as an argument. Home has to be there first, as the login is complete only then.
  await page.evaluate(path => window.everyPage.open(path), path);
  return backend;
}

async function fillIn(page: Page, fields: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(fields)) await page.getByLabel(label, { exact: true }).fill(text);
}

/**
 * The keys are the labels of the fields, as fillIn looks them up.
 */
const place = { 'House name/no.': '8', Street: 'Jumeirah Road', City: 'Dubai' };

test('a user keeps his address book', async ({ page }) => {
  const backend = await open(page, '/settings/saved_addresses');
  // This address has no button to delete it, unlike the one added below.
  await expect(card(page, 'Villa 12').getByRole('button', { name: 'Delete Address' })).toHaveCount(0);

  await button(page, 'Add new address').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Please enter your city')).toBeVisible();
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByRole('button', { name: 'Qatar' }).click();
  // With Qatar chosen the name starts empty, so the test fills in name and phone itself. The
  // second test saves with the place alone.
  await expect(page.getByLabel('First name')).toHaveValue('');
  await fillIn(page, { ...place, 'First name': 'Huda', 'Last name': 'Haddad', Phone: '509998877' });
  await button(page, 'Save').click();
  // A wrong code has to show an error in the dialog, and the address can still be saved
  // unverified.
  await enterCode(page, '000000');
  await expect(page.getByRole('dialog').getByRole('alert')).not.toBeEmpty();
  expect(await faultsOf(page)).toEqual([]);
  await button(page, 'Verify Later').click();
  await expect(page.getByText('Address added successfully')).toBeVisible();

  const added = card(page, 'Jumeirah Road');
  await added.getByRole('button', { name: 'Verify' }).click();
  await enterCode(page, await backend.codeFor('509998877'));
  await expect(added.getByRole('img', { name: 'Verified' })).toBeVisible();

  await added.getByRole('button', { name: 'Edit Address' }).click();
  await fillIn(page, { Street: 'Beach Road' });
  await page.getByRole('banner').getByRole('button', { name: 'Close' }).click();
  // "No" declines to leave the form, so the new street is still there for "Update" to save.
  await button(page, 'No').click();
  await button(page, 'Update').click();
  await expect(card(page, '8, Beach Road')).toBeVisible();

  await card(page, 'Beach Road').getByRole('button', { name: 'Delete Address' }).click();
  await button(page, 'Yes').click();
  await expect(card(page, 'Beach Road')).toHaveCount(0);
  await expect(card(page, 'Villa 12')).toBeVisible();
});

test('a request is given a saved address of its country, or a new one at once', async ({ page }) => {
  await open(page, '/saved_addresses');
  const list = page.locator('[data-path="/saved_addresses"]');
  await expect(card(page, 'Villa 12')).toBeVisible();
  // Checked only after Villa 12 has appeared: a list that is still loading would have no Doha
  // either.
  await expect(card(page, 'Doha')).toHaveCount(0);
  // Nothing is selected yet, so the app has to ask for a choice and keep the list open.
  await button(page, 'Confirm').click();
  await expect(page.getByRole('dialog')).toContainText('Select one address to proceed');
  await button(page, 'Ok').click();
  await button(page, 'Home, Layla Haddad, Villa 12, Al Wasl Road, Safa Park').click();
  expect(await faultsOf(page)).toEqual([]);
  await button(page, 'Confirm').click();
  await expect(list).toHaveCount(0);

  await page.evaluate(() => window.everyPage.open('/saved_addresses'));
  await button(page, 'Add new address').click();
  await fillIn(page, place);
  await button(page, 'Save').click();
  // The new address counts as chosen: the list closes without "Confirm".
  await expect(list).toHaveCount(0);
});
