/*
 * Tests that orders and baskets stay readable when little or nothing is known of them.
 */
import { expect, test } from 'vitest';
import { cartFromJson, storeOrderFromJson } from './store.ts';

// The second item has just an id, yet it stays, with an empty name and no price.
test('an order keeps all of its goods, whatever is known of them', () => {
  const cap = { id: 1, product_name: 'Cap', price: 85, image: null };
  expect(storeOrderFromJson({ id: 5, order_items: [cap, { id: 2 }] }).order_items).toMatchObject([
    { product_name: 'Cap', image: null, product_id: null },
    { product_name: '', price: null },
  ]);
});

test('a basket is empty when there is none', () => {
  for (const nothing of [null, []]) expect(cartFromJson(nothing)).toEqual(cartFromJson({}));
});
