/*
 * Pays for a basket and checks that payments and orders stay in step, also when a card is refused,
 * the app is restarted or requests fail in between. Every test starts from the setup below, which
 * leaves the order summary open with the return policy accepted. From there Next leads to the
 * payment site in a frame, where pay fills in the form, while payElsewhere settles the same
 * payment behind the app's back and leave closes the site. Results are read from the pages, the
 * order history and the backend's calls.
 */
import type { Page } from '@playwright/test';
import { enterNewestCode, expect, signIn, testWithEveryPage as test } from './app.ts';
import { faultsOf } from './faults.ts';

const shown = (page: Page, path: string) => page.locator(`[data-path="${path}"]`);
const summary = (page: Page) => shown(page, '/order_summary_page');
const orders = (page: Page) => shown(page, '/home/orderHistory').getByRole('button', { name: /^Order ID/ });
const basketBadge = (page: Page) => shown(page, '/home').getByRole('button', { name: /^Basket/ });

test.beforeEach(async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(shown(page, '/home')).toBeVisible();
  await page.evaluate(() => window.everyPage.open('/productDetails', { id: 20050, type: 'collection', listName: '' }));
  await page.getByRole('button', { name: 'Add to Basket' }).click();
  await page
    .getByRole('button', { name: /^Basket/ })
    .last()
    .click();
  await page.getByRole('button', { name: 'Proceed' }).click();
  await summary(page)
    .getByRole('checkbox', { name: /Return Policy/ })
    .press('Space');
});

/**
 * The tests use two cards: the one beginning with 4242 is accepted, the one beginning with 4000 is
 * refused.
 */
async function pay(page: Page, card: string): Promise<void> {
  const site = page.frameLocator('iframe');
  await site.getByLabel('Card number').fill(card);
  await site.getByRole('button', { name: 'Pay' }).click();
}

test('from the basket over delivery, code and payment to the order and its parcel', async ({ page, backend }) => {
  await summary(page).getByRole('button', { name: 'Return Policy' }).click();
  await shown(page, '/legalContent').getByRole('button', { name: 'Close' }).click();
  // Object turns a missing query into an empty object, so requests without one are passed over
  // instead of throwing.
  const policies = (await backend.requests()).filter(({ query }) => Object(query).kind === 'return_policy');
  expect(policies).toEqual([expect.objectContaining({ query: expect.objectContaining({ country_id: '1' }) })]);
  const costs = summary(page).locator('main').getByText(/^AED/);
  // Price, fee and total: 75 + 25 = 100. With pick-up the fee's line disappears altogether, and
  // price and total are both 75.
  await expect(costs).toHaveText(['AED 75.00', 'AED 25.00', 'AED 100.00']);
  await summary(page).getByRole('radio', { name: 'Pick up' }).press('Space');
  await expect(costs).toHaveText(['AED 75.00', 'AED 75.00']);
  await summary(page).getByRole('radio', { name: 'Delivery' }).press('Space');
  // The parcel goes to an address whose phone nobody has confirmed yet.
  await summary(page).getByRole('button', { name: 'Change' }).last().click();
  await page.getByRole('button', { name: /^Work, Layla Haddad/ }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(summary(page).getByText('Shipping Fee')).toBeVisible();
  // Only addresses in the country of the basket can be chosen, now as before.
  await summary(page).getByRole('button', { name: 'Change' }).first().click();
  await expect(shown(page, '/saved_addresses').getByRole('button', { name: /^(Home|Work), Layla/ })).toHaveCount(2);
  await shown(page, '/saved_addresses').getByRole('button', { name: 'Close' }).click();
  expect(await faultsOf(page)).toEqual([]);
  await summary(page).getByRole('button', { name: 'Next' }).click();

  await enterNewestCode(page, backend, '04 555-0188');
  await pay(page, '4242 4242 4242 4242');
  await expect(shown(page, '/order_success_screen')).toContainText('your order has been placed');
  expect(await faultsOf(page)).toEqual([]);
  await page.getByRole('button', { name: 'Back to home' }).click();
  // A string must match the whole text, so a badge with a number would fail: the basket is empty.
  await expect(basketBadge(page)).toHaveText('Basket');

  await backend.post('facts', { order_step_seconds: 0.001 });
  await page.getByRole('button', { name: 'Order History' }).click();
  await expect(orders(page)).toHaveCount(4);
  await orders(page).first().click();
  const details = shown(page, '/orderDetail');
  await expect(details.getByRole('button', { name: /Cap/ })).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  await details.getByRole('button', { name: 'Track your order' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toContainText('TR');
});

const next = (page: Page) => summary(page).getByRole('button', { name: 'Next' });

/** Gives the payment up. */
async function leave(page: Page): Promise<void> {
  await shown(page, '/kvxWebView').getByRole('button', { name: 'Back' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
}

/** As in the bank's own app, where this one doesn't hear of it. */
async function payElsewhere(page: Page): Promise<void> {
  const form = page.frameLocator('iframe').locator('form');
  // The property gives the full address even if the form names a relative one, so it can be posted
  // to from outside the page. The frame stays on its form, and the app sees no change in it.
  const url = await form.evaluate((form: HTMLFormElement) => form.action);
  const reply = await page.request.post(url, { form: { card: '4242 4242 4242 4242' } });
  expect(reply.url()).toContain('/thank_you');
}

test('without a payment there is no order; what was paid all the same is not paid again', async ({ page, backend }) => {
  await next(page).click();
  await pay(page, '4000 0000 0000 0002');
  await expect(page.getByRole('status')).toContainText('Please check your payment');
  await next(page).click();
  await payElsewhere(page);
  await leave(page);
  await expect(next(page)).toBeVisible();
  // Neither the refused card nor the payment made elsewhere has led to an order yet or emptied the
  // basket.
  expect(await backend.calls(/order_history|clear_cart/)).toEqual([]);

  await next(page).click();
  // No card is entered this time. The earlier payment is found instead, and its order is recorded
  // before the basket is emptied.
  await expect(shown(page, '/order_success_screen')).toContainText('AED');
  expect(await backend.calls(/order_history|clear_cart/)).toEqual(['POST /order_history', 'POST /clear_cart']);
});

test('a payment without an order gets it after a restart', async ({ page }) => {
  // Keeps the order from being recorded after the payment has gone through.
  await page.route('**/api/order_history?*', route => route.abort());
  await next(page).click();
  await pay(page, '4242 4242 4242 4242');
  await expect(page.getByRole('status')).toContainText('no need to pay again');
  await next(page).click();
  await expect(page.getByRole('status')).toContainText('no need to pay again');

  await page.unroute('**/api/order_history?*');
  // Loading the start page anew stands for the restart. What is known about the payment has to
  // survive it, and four orders in the end mean that it gave one order and not two.
  await page.goto('');
  await expect(page.getByRole('status')).toContainText('your order has been placed');
  await expect(basketBadge(page)).toHaveText('Basket');
  await page.getByRole('button', { name: 'Order History' }).click();
  await expect(orders(page)).toHaveCount(4);
});

test('an order that is found while the checkout is open comes to its page', async ({ page }) => {
  await page.route('**/api/order_history?*', route => route.abort());
  await next(page).click();
  await pay(page, '4242 4242 4242 4242');
  await expect(page.getByRole('status')).toContainText('no need to pay again');
  await page.unroute('**/api/order_history?*');
  // Without a reload, the return of the connection is what sets off another try.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(shown(page, '/order_success_screen')).toContainText('AED');
});

test('the app is ended while the user pays', async ({ page }) => {
  await next(page).click();
  // The site isn't left and no reply reaches the app, so it learns of the payment after the
  // restart.
  await payElsewhere(page);
  await page.goto('');
  await expect(page.getByRole('status')).toContainText('your order has been placed');
  await expect(basketBadge(page)).toHaveText('Basket');
});

test('what came into the basket since it was paid stays there', async ({ page, backend }) => {
  // The paid basket can't be emptied at first.
  await page.route(/api\/(clear_cart|carts)\?/, route => route.abort());
  await next(page).click();
  await pay(page, '4242 4242 4242 4242');
  await page.getByRole('button', { name: 'Back to home' }).click();
  await expect(basketBadge(page)).toContainText('1');
  await page.unroute(/api\/(clear_cart|carts)\?/);

  await addMats(page);
  // Opened before this call has arrived, the basket might be read without the mats.
  await expect.poll(() => backend.calls(/manage_items/)).toHaveLength(1);
  await openBasket(page);
  // One pattern in the list means one item: the paid article is gone, and the new one has stayed.
  await expect(shown(page, '/cartList').getByRole('listitem')).toHaveText([/All-weather mats/]);
});

test('an earlier payment gets its order with the next one, though the app has not heard of it', async ({ page }) => {
  await next(page).click();
  await payElsewhere(page);
  await leave(page);
  await addMats(page);
  await openBasket(page);
  await page.getByRole('button', { name: 'Proceed' }).last().click();
  await summary(page)
    .last()
    .getByRole('checkbox', { name: /Return Policy/ })
    .press('Space');
  await next(page).last().click();
  await pay(page, '4242 4242 4242 4242');
  await page.getByRole('button', { name: 'Back to home' }).click();
  await expect(basketBadge(page)).toHaveText('Basket');
  await page.getByRole('button', { name: 'Order History' }).click();
  // Four orders follow a single purchase in the other tests, so five mean that both payments got
  // one.
  await expect(orders(page)).toHaveCount(5);
});

test('a site that does not say where it is: who has paid leaves it, and finds his order', async ({ page }) => {
  await page.route('**/api/pages/payment*', async route => {
    // A redirect is handed on to the browser instead of being followed here, so the frame makes
    // that step itself.
    const reply = await route.fetch({ maxRedirects: 0 });
    // The s flag lets the dot run over line breaks, and the lazy match stops at the nearest
    // closing tag, so what lies between two scripts remains.
    const body = (await reply.text()).replace(/<script>.*?<\/script>/gs, '');
    await route.fulfill({ response: reply, body });
  });
  await next(page).click();
  await expect(page.frameLocator('iframe').getByLabel('Card number')).toBeVisible();
  await leave(page);
  await next(page).click();
  await payElsewhere(page);
  // Leaving led back to the summary the first time, when nothing was paid. Now the payment is
  // found on leaving, without another press of Next.
  await leave(page);
  await expect(shown(page, '/order_success_screen')).toContainText('AED');
});

async function addMats(page: Page): Promise<void> {
  // Doesn't wait for the basket to be saved; a caller who depends on that has to.
  await page.evaluate(() => window.everyPage.open('/productDetails', { id: 10050, type: 'accessories', listName: '' }));
  await page.getByRole('button', { name: 'Add to Basket' }).last().click();
}

const openBasket = (page: Page) =>
  page
    .getByRole('button', { name: /^Basket/ })
    .last()
    .click();
