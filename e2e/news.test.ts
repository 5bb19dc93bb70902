/*
 * Follows news and offers from the strip on the home page through the list and the details to
 * claiming an offer. Each test starts signed in as the same owner. The helpers confine a search to
 * one page by its path, as several pages can be in the document at once. What the backend was
 * asked is read from its own record of requests, so tests can tell a fresh load from a list that
 * was kept.
 */
import type { Page } from '@playwright/test';
import { type Backend, expect, signIn, testWithEveryPage as test } from './app.ts';
import { faultsOf } from './faults.ts';

const offer = 'Ready for summer';

const shown = (page: Page, path: string) => page.locator(`[data-path="${path}"]`);
const list = (page: Page) => shown(page, '/home/newsOffers');
const details = (page: Page) => shown(page, '/home/newsOffersDetails');
const card = (page: Page, headline: string) => list(page).getByRole('button', { name: headline });
const strip = (page: Page) => page.locator('section', { has: page.getByRole('heading', { name: 'Offers & News' }) });

/**
 * Compares only the beginning of the path, so longer paths that start the same way are counted
 * too.
 */
const asked = async (backend: Backend, path: string) =>
  (await backend.requests()).filter(request => request.path.startsWith(path));

/**
 * Searches within the given page, as the page beneath may have a Back button as well.
 */
const back = (page: Page, path: string) => shown(page, path).getByRole('button', { name: 'Back' }).click();

test.beforeEach(({ page, backend }) => signIn(page, backend, 'owner@example.com'));

test('"View All" loads the news, other visits find them there; they are marked when read, and filtered', async ({
  page,
  backend,
}) => {
  // The first two visits go through View All, the third opens the list directly. Two requests in
  // the end, not three, show that the third used what was already there.
  for (let time = 0; time < 2; time++) {
    await strip(page).getByRole('button', { name: 'View All' }).click();
    await expect(list(page).getByRole('listitem')).toHaveCount(5);
    await back(page, '/home/newsOffers');
  }
  await page.evaluate(() => window.everyPage.open('/home/newsOffers'));
  await expect(card(page, offer)).toContainText('Offer');
  expect(await asked(backend, '/news_and_offers')).toHaveLength(2);

  await card(page, offer).click();
  await expect(details(page).getByRole('heading', { name: 'What we check' })).toBeVisible();
  await back(page, '/home/newsOffersDetails');
  await list(page).getByRole('button', { name: 'Filter', exact: true }).click();
  const filter = page.getByRole('dialog');
  await filter.getByText('Unread').click();
  // News starts out chosen, so this click takes it away and leaves only offers. Together with
  // Unread, the offer read above drops out and a single one remains.
  await filter.getByText('News', { exact: true }).click();
  expect(await faultsOf(page)).toEqual([]);
  await filter.getByRole('button', { name: 'Apply' }).click();
  await expect(list(page).getByRole('heading', { name: /^offers$/i })).toBeVisible();
  await expect(list(page).getByRole('listitem')).toHaveCount(1);
  await card(page, 'Four for three').click();
  await back(page, '/home/newsOffersDetails');
  // Reading the last unread offer removes it from the filtered list while that stays open, and the
  // list has to say that it is empty.
  await expect(list(page).getByText('No offers available!')).toBeVisible();

  // Starts again from the base address, so the marks of what was read must have been kept outside
  // the open pages.
  await page.goto('');
  const unread = strip(page)
    .getByRole('button')
    .filter({ has: page.getByLabel('Unread') });
  await expect(unread).toHaveCount(1);
  await expect(unread).toContainText('Desert driving days');
});

test('an item can be passed on', async ({ page, context }) => {
  // The test reads the clipboard back, and Chromium allows that only with this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await strip(page).getByRole('button', { name: offer }).click();
  await details(page).getByRole('button', { name: 'Share' }).click();
  await expect(page.getByText('Copied to clipboard')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://vesmar.example.com/news/701');
});

test.describe('on a journey', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 25.2, longitude: 55.3 } });

  test('the open list follows the language and the country', async ({ page, context }) => {
    await strip(page).getByRole('button', { name: 'View All' }).click();
    await expect(card(page, 'Collect it after work')).toBeVisible();
    // Opened above the list, which stays underneath. Going back returns to the same list, so what
    // follows tests its updating and not a new visit.
    await page.evaluate(() => window.everyPage.open('/settings/location'));
    await page.getByRole('switch').click();
    await expect(page.getByRole('switch')).toBeChecked();
    await back(page, '/settings/location');
    await page.evaluate(() => window.everyPage.speak('fr'));
    // The same offer as before, now in French, without the list having been opened again.
    await expect(card(page, 'Récupérez-la après le travail')).toBeVisible();

    await context.setGeolocation({ latitude: 24.7, longitude: 46.7 });
    // Browsers send this event when a page is hidden or shown again. The position is changed
    // beforehand, so that whoever reads it on this signal gets the new one.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(card(page, 'Adieu la poussière')).toBeVisible();
    await expect(card(page, 'Récupérez-la après le travail')).toHaveCount(0);
  });
});

test('an offer is claimed once, at the showroom that was chosen', async ({ page, backend }) => {
  const form = shown(page, '/claimOffer');
  const submit = form.getByRole('button', { name: 'Submit' });
  await strip(page).getByRole('button', { name: offer }).click();
  await details(page).getByRole('button', { name: 'Claim Offer' }).click();
  // Nothing has been chosen yet, so this must end in the message and send no claim; the count at
  // the end would show one.
  await submit.click();
  await expect(page.getByText('Please select showroom')).toBeVisible();

  await form.getByRole('button', { name: 'Preferred Showroom' }).click();
  const showrooms = shown(page, '/preferredShowRoom');
  await showrooms.getByRole('button', { name: 'Vesmar Deira' }).click();
  await showrooms.getByRole('button', { name: 'Done' }).click();
  await expect(form.getByRole('button', { name: 'Vesmar Deira' })).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  // Three clicks within one script leave no pause between them. Clicks made by Playwright would
  // each wait for the button to be ready, and the form might be gone by the second.
  await submit.evaluate(button => {
    for (let tap = 0; tap < 3; tap++) (button as HTMLButtonElement).click();
  });
  await expect(page.getByText('Your request has been sent successfully')).toBeVisible();
  await expect(form).toHaveCount(0);
  const claims = await asked(backend, '/claim_offer');
  // The array has to match in length too, so exactly one claim may have been sent. Further fields
  // in its query would pass unnoticed, which is why the missing email is checked separately.
  expect(claims).toMatchObject([{ query: { offer_id: '701', cxp_id: 'CXP-102', country_id: '1' } }]);
  expect(claims[0]?.query).not.toHaveProperty('email');
});
