/*
 * Drives the settings under More as a user would: country, language, and what the app tells about
 * itself. A change of country or language takes effect when its page is left, not at the tap on
 * the choice, so the tests leave by Back or by a tab and then look. Results are read from the
 * page, from the requests noted by the backend, and from the analytics events on the window.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });
const back = (page: Page) => button(page, 'Back').click();

/**
 * The function runs in the page, which knows nothing of this file's variables, so the name is
 * handed over as an argument. Object() lets an entry that is null or a plain value be read without
 * an error.
 */
const reported = (page: Page, event: string) =>
  page.evaluate(event => window.ownerApp.analytics.filter(reported => Object(reported).name === event).length, event);

async function open(page: Page, setting: string): Promise<void> {
  await tab(page, 'More').click();
  await button(page, setting).click();
}

test('the app moves to another country once the basket of the old one may go', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await button(page, 'Accessories').click();
  await page.getByRole('button', { name: 'VESMAR TALVEN - 2026' }).click();
  await page.getByRole('listitem').filter({ hasText: 'All-weather mats' }).click();
  await button(page, 'Add to basket').click();
  await expect(page.getByRole('status')).toContainText('Added to basket');
  await back(page);

  await open(page, 'Location');
  // A start of the app asks force_update, so more of these calls than before would mean that it
  // has started anew despite the refusal.
  const starts = () => backend.calls(/force_update/);
  const startsBefore = await starts();
  await back(page);
  await button(page, 'Location').click();
  await button(page, 'Georgia').click();
  await back(page);
  // Cancel leaves the user on the page with Georgia still chosen, so the next Back asks the same
  // question again.
  await button(page, 'Cancel').click();
  await page.route('**/api/clear_cart*', route => route.fulfill({ status: 422, json: { message: 'Not now' } }));
  await back(page);
  await button(page, 'Proceed').click();
  await expect(page.getByRole('status')).toContainText('Not now');
  expect(await starts()).toEqual(startsBefore);
  await page.unroute('**/api/clear_cart*');
  await back(page);
  await button(page, 'Proceed').click();

  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // One event, although Proceed was tapped twice: the refused try must not count.
  expect(await reported(page, 'location_updated')).toBe(1);
  // Home was loaded for the old country too, so it is the last request that tells.
  const homes = (await backend.requests()).filter(({ path }) => path === '/sections/home');
  expect(homes.at(-1)?.query).toMatchObject({ country_id: '12' });
  await open(page, 'Location');
  await expect(button(page, 'Georgia')).toHaveAttribute('aria-pressed', 'true');
});

test('the country follows the device where it is served', async ({ page, context, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await open(page, 'Location');
  // The device may not tell its place yet, so this tap ends in an offer to open the settings.
  await page.getByRole('switch').click();
  await button(page, 'Settings').click();

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 48.85, longitude: 2.35 });
  await page.getByRole('switch').click();
  await expect(page.getByRole('dialog')).toContainText('outside the ORANTH region');
  await button(page, 'Ok').click();
  // Tbilisi, which is served; the place before was Paris, which is not.
  await context.setGeolocation({ latitude: 41.71, longitude: 44.79 });
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).toBeChecked();
  expect(await faultsOf(page)).toEqual([]);
  await back(page);
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  await open(page, 'Location');
  await page.getByRole('switch').click();
  // Nobody has tapped Georgia here: the place of the device has chosen it.
  await expect(button(page, 'Georgia')).toHaveAttribute('aria-pressed', 'true');
});

test('a language counts also for who turns to another tab, where he then is', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await open(page, 'Language');
  await page.getByRole('switch').click();
  await button(page, 'Français').click();
  // The tab is still found by its English name, because the choice has not taken effect yet.
  await tab(page, 'My Vehicles').click();
  await expect(page.getByRole('heading', { name: 'Mes véhicules' })).toBeVisible();
  expect(await reported(page, 'language_updated')).toBe(1);
});

test('the app tells about itself, and leads to the brand elsewhere', async ({ page, context, backend }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, backend, 'owner@example.com');
  // Waited for before the tap, else the new page could open unnoticed.
  const dialler = context.waitForEvent('page');
  await button(page, 'Client Care').click();
  await expect((await dialler).getByText('tel:+971')).toBeVisible();
  // Just the first request breaks off, so the second try gets its answer.
  await page.route('**/api/About/*', route => route.abort(), { times: 1 });
  await open(page, 'About');
  await button(page, 'Try again').click();
  await expect(page.getByText('Everything around your Vesmar')).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  const opened = context.waitForEvent('request', request => request.url() === 'https://instagram.example.com/vesmar');
  await button(page, 'Instagram').click();
  await opened;
  await button(page, 'Tell A Friend').click();
  await expect(page.getByRole('status')).toContainText(/cop/i);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('https://apps.apple.example.com/vesmar');
});
