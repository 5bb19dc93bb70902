/*
 * Plays a customer's way through the shop against a running backend: catalogue, basket, payment
 * and order. The answers are read with the app's own model functions, so a change of shape that
 * the app cannot read shows up here too. Each test signs in through customer() and mostly follows
 * one order of calls: fill the basket, post /add_to_cart for a payment page, pay there, and ask
 * /order_history to turn the payment into an order.
 */
import { expect, test } from 'vitest';
import {
  type Cart,
  cartFromJson,
  modelAccessoriesFromJson,
  productFromJson,
  productsFromJson,
  productsPageFromJson,
  storeCategoriesFromJson,
  storeOrderFromJson,
  storeOrdersFromJson,
} from '#data/models/store.ts';
import { testStandIn } from './testClient.ts';

const { ask, fetch, signIn } = testStandIn();

/**
 * Signs in and returns helpers tied to that session, so the tests need not pass it along.
 */
async function customer() {
  const { session } = await signIn('owner@example.com');
  const call = async (method: string, path: string, query: Record<string, string | number> = {}) => {
    const values = new URLSearchParams(Object.entries(query).map(([name, value]) => [name, String(value)]));
    // All values go into the address and the body stays undefined, even for POST.
    return ask(method, `${path}?${values}`, undefined, session);
  };
  // Does not look at the status, so it is meant for calls that should succeed; refusals are
  // checked with call instead.
  const cart = async (...request: Parameters<typeof call>) => cartFromJson((await call(...request)).body);
  const pay = async (redirect: string | null | undefined, card: string) => {
    // The links carry /api in front for the app, and the test's requests go without it: /api/a/b
    // is fetched as /a/b.
    const page = (redirect ?? '').replace('/api', '');
    const reply = await fetch(page, { method: 'POST', body: new URLSearchParams({ card }) });
    return reply.headers.get('location');
  };
  /** Where the payment site sends whoever opens the page of a basket. */
  const leadsOn = async ({ additional_information: summary }: Cart) => {
    const page = (summary?.redirect_url ?? '').replace('/api', '');
    // Redirects are not followed, so the answer itself can be examined. Null means that the page
    // stayed open and still asks for a payment.
    return (await fetch(page, { redirect: 'manual' })).headers.get('location');
  };
  return { call, cart, pay, leadsOn };
}

const rubberMats = 10050;
/**
 * Five are in stock, at 2490.00 each. The tests rely on both: five cost 12450.00, and a sixth is
 * refused.
 */
const roofBox = 10010;

test('the catalogue comes page after page, priced for the country and in sizes', async () => {
  const { call } = await customer();
  const pages = [];
  // The backend says which page is the last. Before the first request the list is empty, which
  // also counts as not the last, so at least one page is fetched.
  for (let page = 1; pages.at(-1)?.pagination?.last_page !== true; page++) {
    const { body } = await call('GET', '/buy_accessories', { country_id: 1, model_id: 501, page });
    pages.push(productsPageFromJson(body));
  }
  const products = pages.flatMap(({ products }) => products ?? []);
  // Three pages, and as many different ids as products, so none is listed on two pages.
  expect([pages.length, new Set(products.map(({ id }) => id)).size]).toEqual([3, products.length]);
  expect(products).toContainEqual(
    expect.objectContaining({ id: rubberMats, price: '120.50', discounted_price: '100.00', currency: 'AED' }),
  );
  const categories = storeCategoriesFromJson((await call('GET', '/collection_categories', { country_id: 4 })).body);
  expect(categories).toHaveLength(4);
  const { body } = await call('GET', '/collections', { country_id: 4, category_id: 1, page: 1 });
  const [jacket] = productsPageFromJson(body).products ?? [];
  // One product is answered as a list with an entry for each size. A sold-out size stays in the
  // list with quantity 0.
  const sizes = productsFromJson((await call('GET', `/collections/${jacket?.id}`)).body);
  expect(sizes.map(({ variation, quantity }) => [variation, quantity])).toEqual([
    ['S', 6],
    ['M', 9],
    ['L', 8],
    ['XL', 0],
  ]);
  expect(sizes[0]).toMatchObject({ currency: 'KWD', price: '53.75', discounted_price: '45.75' });
  expect(modelAccessoriesFromJson((await call('GET', '/models/501/accessories')).body).length).toBeGreaterThan(20);
});

test('a basket takes no more than there is, and belongs to one country', async () => {
  const { call, cart } = await customer();
  const add = { type: 'Accessory', product_id: roofBox };
  // Adding to the basket names no country, so the catalogue asked for last sets it. This call
  // chooses country 1, and the one for country 2 further down makes the same product fail with
  // other_store.
  await call('GET', '/buy_accessories', { country_id: 1, model_id: 501 });
  const { line_items: lines } = await cart('POST', '/carts/add_item', { ...add, quantity: 4 });
  // What already lies in the basket counts too: 4 + 2 = 6 is more than the five in stock.
  expect(await call('POST', '/carts/add_item', { ...add, quantity: 2 })).toMatchObject({ status: 422 });
  // item_id is the id of the line in the basket, not that of the product. An update sets the
  // quantity instead of adding to it, so 5 is accepted after 4, and 6 is not.
  const change = { type: 'update', item_id: lines?.[0]?.id ?? 0 };
  expect(await cart('POST', '/carts/manage_items', { ...change, quantity: 5 })).toMatchObject({
    additional_information: { total_items: 5, final_price: '12450.00', vat_info: 'incl. 5% VAT' },
  });
  expect(await call('POST', '/carts/manage_items', { ...change, quantity: 6 })).toMatchObject({ status: 422 });
  await call('GET', '/collection_categories', { country_id: 2 });
  expect(await call('POST', '/carts/add_item', { ...add, quantity: 1 })).toMatchObject({
    status: 422,
    body: { code: 'other_store' },
  });
  // Deleting works although another country is chosen by now. An emptied basket has null for its
  // lines, not an empty list.
  expect(await cart('POST', '/carts/manage_items', { ...change, type: 'delete' })).toMatchObject({ line_items: null });
});

test('one payment makes one order, and what was sold is out of stock', async () => {
  const { call, cart, pay } = await customer();
  // Takes the whole stock, so that the product has to be sold out after the order.
  await cart('POST', '/carts/add_item', { type: 'Accessory', product_id: roofBox, quantity: 5 });
  const order = { billing_address_id: 7001, delivery_address_id: 7001, check_stock_availability: 'false' };
  // The account may have orders already, so the test compares with this count instead of a fixed
  // number.
  const before = storeOrdersFromJson((await call('GET', '/order_histories', { country: 'ARE' })).body).length;

  const { additional_information: refused } = await cart('POST', '/add_to_cart', order);
  expect(await pay(refused?.redirect_url, '4000 0000 0000 0002')).toContain('/checkout/error');
  // After a declined card there is no payment, so no order can be made.
  expect(await call('POST', '/order_history', { country_id: 1 })).toMatchObject({ status: 422 });

  const { additional_information: accepted } = await cart('POST', '/add_to_cart', order);
  const card = '4242 4242 4242 4242';
  // The second checkout replaced the first, so the older payment page fails even with a card that
  // is accepted.
  expect(await pay(refused?.redirect_url, card)).toContain('/checkout/error');
  expect(await pay(accepted?.redirect_url, card)).toContain('/thank_you');
  // Sending the same payment twice leads to the same page but does not pay twice: the second
  // /order_history below finds nothing, and the history grows by one.
  expect(await pay(accepted?.redirect_url, card)).toContain('/thank_you');
  const placed = storeOrderFromJson((await call('POST', '/order_history', { country_id: 1 })).body);
  expect(placed).toMatchObject({ total: 12450, final_total: Number(accepted?.total), order_status: 'RECEIVED' });
  // The order above used up the payment, so asking again does not create another.
  expect(await call('POST', '/order_history', { country_id: 1 })).toMatchObject({ body: { code: 'not_paid' } });
  await call('POST', '/clear_cart');
  await cart('POST', '/carts/add_item', { type: 'Accessory', product_id: rubberMats, quantity: 1 });
  // Opens a new payment page without paying on it. Neither that nor the earlier payment may yield
  // an order for the mats.
  await cart('POST', '/add_to_cart', order);
  expect(await call('POST', '/order_history', { country_id: 1 })).toMatchObject({ body: { code: 'not_paid' } });

  const { body } = await call('GET', `/buy_accessories/${roofBox}`);
  expect(productFromJson(body)).toMatchObject({ quantity: 0, availability: 'Out of stock' });
  const history = storeOrdersFromJson((await call('GET', '/order_histories', { country: 'ARE' })).body);
  // The history has the newest order first, so the one just placed is at the top.
  expect([history.length, history[0]?.id]).toEqual([before + 1, placed.id]);
  // With steps of a millisecond the order passes through its states before the next request, and
  // the test need not wait.
  await ask('POST', '/stand-in/facts', { order_step_seconds: 0.001 });
  const [sent] = storeOrdersFromJson((await call('GET', '/order_histories', { country: 'ARE' })).body);
  expect(sent).toMatchObject({ order_status: 'COMPLETED' });
  expect((await fetch(sent?.tracking_link?.replace('/api', '') ?? '')).status).toBe(200);
});

test('what has been paid is not paid again, unless more lies in the basket by now', async () => {
  const { call, cart, pay, leadsOn } = await customer();
  const order = { billing_address_id: 7001, delivery_address_id: 7001, check_stock_availability: 'false' };
  await cart('POST', '/carts/add_item', { type: 'Accessory', product_id: roofBox, quantity: 5 });
  const { additional_information: summary } = await cart('POST', '/add_to_cart', order);
  await pay(summary?.redirect_url, '4242 4242 4242 4242');
  // Paid but not yet ordered: checking out the same basket again leads straight to the thank-you
  // page instead of asking for money twice.
  expect(await leadsOn(await cart('POST', '/add_to_cart', order))).toContain('/thank_you');
  await cart('POST', '/carts/add_item', { type: 'Accessory', product_id: rubberMats, quantity: 1 });
  // One set of mats more makes the basket differ from what was paid, so the page asks again.
  expect(await leadsOn(await cart('POST', '/add_to_cart', order))).toBeNull();
  const { order_items } = storeOrderFromJson((await call('POST', '/order_history', { country_id: 1 })).body);
  // The order holds what was paid for, not what lies in the basket now.
  expect(order_items.map(({ product_id }) => product_id)).toEqual([roofBox]);
});

test('one more of what has been paid is still to be paid', async () => {
  const { call, cart, pay, leadsOn } = await customer();
  const order = { billing_address_id: 7001, delivery_address_id: 7001, check_stock_availability: 'false' };
  const mats = { type: 'Accessory', product_id: rubberMats, quantity: 1 };
  const { line_items: lines } = await cart('POST', '/carts/add_item', mats);
  const { additional_information: summary } = await cart('POST', '/add_to_cart', order);
  // The payment page was opened for one set of mats, and the basket holds two by the time it is
  // paid. The payment covers just the first.
  await cart('POST', '/carts/add_item', mats);
  await pay(summary?.redirect_url, '4242 4242 4242 4242');
  await call('POST', '/order_history', { country_id: 1 });
  // The basket is now back to the very content that was paid before. It still has to be paid,
  // because that payment has already gone into an order.
  await cart('POST', '/carts/manage_items', { type: 'update', item_id: lines?.[0]?.id ?? 0, quantity: 1 });
  expect(await leadsOn(await cart('POST', '/add_to_cart', order))).toBeNull();
});

test('an earlier payment without an order gets one too, and the newest is answered', async () => {
  const { call, cart, pay } = await customer();
  const order = { billing_address_id: 7001, delivery_address_id: 7001, check_stock_availability: 'false' };
  // Pays for two baskets in a row without asking for an order in between, as when the app is
  // closed after paying.
  for (const product_id of [roofBox, rubberMats]) {
    await call('POST', '/clear_cart');
    await cart('POST', '/carts/add_item', { type: 'Accessory', product_id, quantity: 1 });
    const { additional_information: summary } = await cart('POST', '/add_to_cart', order);
    expect(await pay(summary?.redirect_url, '4242 4242 4242 4242')).toContain('/thank_you');
  }
  const answered = storeOrderFromJson((await call('POST', '/order_history', { country_id: 1 })).body);
  // One call has made both orders. The mats were paid last, so they come first in the history and
  // are the order that was answered.
  const [newest, earlier] = storeOrdersFromJson((await call('GET', '/order_histories', { country: 'ARE' })).body);
  expect(answered.id).toBe(newest?.id);
  expect([newest, earlier].map(placed => placed?.order_items[0]?.product_id)).toEqual([rubberMats, roofBox]);
});
