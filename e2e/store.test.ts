/*
 * Shops as a signed-in owner, from a list through the details of a product to the basket, or to a
 * call back where nothing can be bought. Pages that were left open stay in the document below the
 * newer ones, so the helpers look inside one page by its data-path. On the way requests are
 * refused, broken off or robbed of their answers, and the page and the backend must agree
 * afterwards on what has happened.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, loseAnswer, signIn, testWithEveryPage as test } from './app.ts';
import { faultsOf } from './faults.ts';
import { moveFinger, tapTwice } from './fingers.ts';

const shown = (page: Page, path: string) => page.locator(`[data-path="${path}"]`);
const details = (page: Page) => shown(page, '/productDetails');
const basket = (page: Page) => shown(page, '/cartList');
/**
 * The name may go on after the word Basket, so just its beginning is compared.
 */
const badge = (page: Page, path = '/home') => shown(page, path).getByRole('button', { name: /^Basket/ });

test.beforeEach(({ page, backend }) => signIn(page, backend, 'owner@example.com'));

test('accessories come page after page; what is chosen lies in one basket, where it can be changed', async ({
  page,
  backend,
}) => {
  await page.getByRole('button', { name: 'Accessories', exact: true }).click();
  await page.getByRole('button', { name: 'VESMAR TALVEN - 2026' }).click();
  const list = shown(page, '/home/productList').getByRole('listitem');
  // Scrolling to the last item can bring more items, after which another one is last. So the
  // scrolling is repeated together with the count, until all 22 are there.
  await expect(async () => {
    await list.last().scrollIntoViewIfNeeded();
    await expect(list).toHaveCount(22);
  }).toPass();
  const pages = (await backend.requests()).filter(({ path }) => path === '/buy_accessories');
  // Three pages, each asked for once and in order, however often the list was scrolled.
  expect(pages.map(({ query }) => (query as { page: string }).page)).toEqual(['1', '2', '3']);

  await list.filter({ hasText: 'All-weather mats' }).click();
  await expect(details(page).getByText('Availability: 30 In stock')).toBeVisible();
  await details(page).getByRole('button', { name: 'Quantity: 1' }).click();
  await page.getByRole('option', { name: '2', exact: true }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  // The request arrives, its answer is lost.
  await page.route('**/carts/add_item*', async route => {
    await route.fetch();
    await route.abort();
  });
  await details(page).getByRole('button', { name: 'Add to Basket' }).click();
  await expect(page.getByRole('status')).toContainText('Added to basket successfully');
  // Two pieces were ordered in one request. Had the app sent it again and the backend added both,
  // there would be 4.
  await expect(badge(page, '/productDetails')).toContainText('2');
  expect(await faultsOf(page)).toEqual([]);

  // A double tap must open one basket; the count of requests below would grow if a second one were
  // opened and loaded.
  await badge(page, '/productDetails').dblclick();
  const line = basket(page).getByRole('listitem');
  await expect(line).toContainText('AED 200.00 Saved 41.00');
  expect(await backend.calls(/GET \/carts$/)).toHaveLength(2);
  expect(await faultsOf(page)).toEqual([]);

  // A removal that fails leaves the line where it was: it is still to be paid.
  await page.route('**/carts/manage_items*', route => route.fulfill({ status: 422, json: { message: 'Not now' } }));
  await line.getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByRole('status')).toContainText('Not now');
  await expect(line).toHaveCount(1);
  await page.unroute('**/carts/manage_items*');
  await line.getByRole('button', { name: 'Delete: All-weather mats' }).click();
  // The basket closes by itself when its last line has gone, and the badge of the page below has
  // to follow.
  await expect(basket(page)).toHaveCount(0);
  await expect(badge(page, '/productDetails')).not.toContainText('2');
});

test('sizes, pictures and a failed load; a call back for what is only shown', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.getByRole('button', { name: 'Collection', exact: true }).click();
  await page.route('**/api/collections?*', route => route.abort());
  await page.getByRole('button', { name: 'Apparel' }).click();
  const list = shown(page, '/home/productList');
  // The route has to stay until the failure is seen, and to be gone before the next try.
  await expect(list.getByRole('alert')).toBeVisible();
  await page.unroute('**/api/collections?*');
  // The second tap opens nothing of what the first one has brought.
  const tryAgain = list.getByRole('button', { name: 'Try again' });
  await tapTwice(tryAgain, () => document.body.textContent.includes('Driving jacket'));
  await list.getByRole('button', { name: 'Driving jacket' }).click();
  const choice = (name: string) => details(page).getByRole('button', { name, exact: true });
  await choice('Quantity: 1').click();
  await page.getByRole('option', { name: '2', exact: true }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(choice('Quantity: 2')).toBeVisible();
  // The quantity was 2, and another size sets it back to 1.
  for (const other of ['M', 'S']) {
    await choice(other).click();
    await expect(choice('Quantity: 1')).toBeVisible();
  }
  await choice('XL').click();
  await expect(details(page).getByText('Availability: Out of stock')).toBeVisible();
  // The button can still be tapped for a size that is sold out, and answers with the reason.
  await details(page).getByRole('button', { name: 'Add to Basket' }).click();
  await expect(page.getByRole('status')).toContainText('This is sold out');
  await details(page).getByRole('button', { name: 'Share' }).click();
  await expect(page.getByRole('status')).toContainText('Copied to clipboard');

  await details(page).getByRole('button', { name: 'Driving jacket' }).first().click();
  const pictures = shown(page, '/productPictures');
  const picture = pictures.getByRole('button', { name: 'Driving jacket' }).first();
  await picture.dblclick();
  await expect(picture).toHaveAttribute('data-enlarged', 'true');
  await picture.dblclick();
  await spread(page, picture);
  // It grows in its place.
  const [scale = 0, , , , ...moved] = await picture.locator('> span').evaluate(
    element =>
      getComputedStyle(element)
        .transform.match(/[-\d.]+/g)
        ?.map(Number) ?? [],
  );
  // The computed transform reads matrix(a, b, c, d, x, y). The first number is the scale, three
  // are skipped, and the last two are how far the picture has moved. Without a transform there are
  // no numbers, so the scale falls back to 0 and the check fails.
  expect(scale).toBeGreaterThan(4);
  expect(moved).toEqual([0, 0]);
  await picture.dblclick();
  await pictures.getByRole('slider').press('ArrowRight');
  await pictures.getByRole('button', { name: 'Close' }).click();
  // The slider counts from 0, so one step from the first picture gives 1. The details below must
  // show the picture that was looked at last.
  await expect(details(page).getByRole('slider')).toHaveValue('1');

  // This puts a second list above the first, and a second page of details follows. From here on
  // last() picks the upper one.
  await page.evaluate(() =>
    window.everyPage.open('/home/productList', { id: 5001, type: 'browseAccessories', title: '' }),
  );
  await list.last().getByRole('button', { name: 'Roof bars' }).click();
  const ask = details(page).last().getByRole('button', { name: 'Request More Info' });
  await loseAnswer(page, '**/accessories/callback?*');
  await ask.click();
  // A call back is not quietly sent again: the user hears that it may have arrived, and decides
  // himself whether to ask once more.
  await expect(page.getByRole('dialog').last()).toContainText('may have arrived already');
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await ask.click();
  await expect(page.getByRole('status')).toContainText('we will contact you soon');
});

/** Two fingers, of which the first one moves. */
async function spread(page: Page, picture: Locator): Promise<void> {
  const { x = 0, y = 0, height = 0 } = (await picture.boundingBox()) ?? {};
  // Upwards from the middle height of the picture, where y grows downwards, so the distance is
  // subtracted.
  const above = (distance: number) => ({ x: x + 100, y: y + height / 2 - distance });
  // The second finger rests at distance 0 while the first goes from 20 to 180, so the gap grows
  // ninefold. That leaves room above the scale of 4 that the test asks for.
  await moveFinger(page, [20, 60, 120, 180].map(above), above(0));
}
