/*
 * Gives pages empty answers and checks that each shows its message after a single request. The
 * table drives it all: its requests become routes that note every call, then its pages are opened
 * and closed in turn.
 */
import { expect, signIn, testWithEveryPage as test } from './app.ts';

const unavailable = 'Content is unavailable at the moment';

/** Where there is nothing, and what the backend may answer then. */
const pages: readonly [path: string, request: string, answer: unknown, said: string][] = [
  ['/countryListSelectionPage', 'countries/latest', [], 'Something went wrong'],
  ['/carFamily', 'families', [], unavailable],
  ['/confirm_delete_account_page', 'reasons', [], unavailable],
  ['/home/faqPage', 'faqs/categories', [{ id: 1, name: 'Service', faqs: [] }], unavailable],
  ['/home/web_content_page', 'contents', { id: 5, title: null, sections: [], footers: [] }, unavailable],
  ['/home/productList', 'buy_accessories', { products: [], pagination: { last_page: false } }, 'No Accessories'],
];

test('where the backend has nothing yet, a page says so and asks no further', async ({ page, backend }) => {
  const asked: string[] = [];
  for (const [, request, json] of pages) {
    // The routes are set before signing in, so requests made on the way in get the empty answers
    // too.
    await page.route(new RegExp(`/api/${request}\\b`), route => {
      asked.push(request);
      return route.fulfill({ json });
    });
  }
  // Nobody has to accept new terms before they can be read.
  await page.route('**/legal_contents?*', route => route.fulfill({ json: [{ version: 99, description: null }] }));
  await signIn(page, backend, 'owner@example.com');
  await expect(page.locator('[data-path="/home"]')).toBeVisible();
  for (const [path, request, , said] of pages) {
    // Empties the shared array in place, since the routes hold on to it. Earlier pages then don't
    // count.
    asked.length = 0;
    await page.evaluate(path => window.everyPage.open(path), path);
    await expect(page.locator(`[data-path="${path}"]`)).toContainText(said);
    // Exactly one entry, even for products, whose answer says that the last page has not been
    // reached.
    expect(asked).toEqual([request]);
    await page.evaluate(() => window.everyPage.close());
  }
});
