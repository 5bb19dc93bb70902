import type { Page } from '@playwright/test';
import { type Backend, expect, signIn, testWithEveryPage as test } from './app.ts';
import { faultsOf } from './faults.ts';

const offer = 'Ready for summer';

const shown = (page: Page, path: string) => page.locator(`[data-path="${path}"]`);
const list = (page: Page) => shown(page, '/home/newsOffers');
const details = (page: Page) => shown(page, '/home/newsOffersDetails');
const card = (page: Page, headline: string) => list(page).getByRole('button', { name: headline });
const strip = (page: Page) => page.locator('section', { has: page.getByRole('heading', { name: 'Offers & News' }) });

const asked = async (backend: Backend, path: string) =>
  (await backend.requests()).filter(request => request.path.startsWith(path));

const back = (page: Page, path: string) => shown(page, path).getByRole('button', { name: 'Back' }).click();

test.beforeEach(({ page, backend }) => signIn(page, backend, 'owner@example.com'));

test('news are loaded once, marked when read and filtered', async ({ page, backend }) => {
  await strip(page).getByRole('button', { name: 'View All' }).click();
  await expect(list(page).getByRole('listitem')).toHaveCount(5);
  await back(page, '/home/newsOffers');
  await page.evaluate(() => window.everyPage.open('/home/newsOffers'));
  await expect(card(page, offer)).toContainText('Offer');
  expect(await asked(backend, '/news_and_offers')).toHaveLength(1);

  await card(page, offer).click();
  await expect(details(page).getByRole('heading', { name: 'What we check' })).toBeVisible();
  await back(page, '/home/newsOffersDetails');
  await list(page).getByRole('button', { name: 'Filter' }).click();
  const filter = page.getByRole('dialog');
  await filter.getByLabel('Unread').check();
  await filter.getByLabel('News').uncheck();
  expect(await faultsOf(page)).toEqual([]);
  await filter.getByRole('button', { name: 'Apply' }).click();
  await expect(list(page).getByRole('heading', { name: 'Offers', exact: true })).toBeVisible();
  await expect(list(page).getByRole('listitem')).toHaveCount(1);
  await card(page, 'Four for three').click();
  await back(page, '/home/newsOffersDetails');
  await expect(list(page).getByText('No offers available!')).toBeVisible();

  await page.reload();
  const unread = strip(page).getByRole('button').filter({ has: page.getByLabel('Unread') });
  await expect(unread).toHaveCount(1);
  await expect(unread).toContainText('Desert driving days');
});
