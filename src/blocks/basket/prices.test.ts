/*
 * Checks how prices are read, multiplied and written, from the backend's JSON to the texts of a
 * basket line and the numbers for analytics.
 */
import { expect, test } from 'vitest';
import { cartFromJson } from '#data/models/store.ts';
import { saleOfCart } from './commerceItems.ts';
import { amountText, linePriceText, lineSavedText } from './prices.ts';

const product = { id: 1, product_title: 'Cap', currency: 'AED' };

test.each([
  [{ price: '120.50', discounted_price: '100.00' }, 2, 'AED 200.00', '41.00'],
  [{ price: '120.5', discounted_price: '100' }, 1, 'AED 100.00', '20.50'],
  [{ price: '120', discounted_price: '99.50' }, 1, 'AED 99.50', '20.50'],
  [{ price: '120.50', discounted_price: '0.00' }, null, 'AED 120.50', ''],
  [{ price: '120.50', discounted_price: '120.5' }, 2, 'AED 241.00', ''],
  [{ price: '1120.50', discounted_price: 'soon' }, 3, 'AED 3,361.50', ''],
  [{ price: '19.90', discounted_price: '17.85' }, 3, 'AED 53.55', '6.15'],
  [{ price: '10.075' }, 3, 'AED 30.23', ''],
  [{ price: '1,234.50', discounted_price: '1,200.00' }, 2, 'AED 2,400.00', '69.00'],
  [{ price: 'on request' }, 1, 'AED on request', ''],
  [{}, 2, 'AED 0.00', ''],
])('%j, %s times, costs "%s" and saves "%s"', (prices, quantity, price, saved) => {
  const line = { id: 7, quantity, product: { product: { ...product, ...prices } } };
  const [read] = cartFromJson({ line_items: [{ line_item: line }] }).line_items ?? [];
  expect(read && [linePriceText(read), lineSavedText(read)]).toEqual([price, saved]);
});

// In "1.234,50" the comma stands before two digits, not three, so it isn't taken for a thousands
// separator; the text can't be read as a number and is shown as it came.
test.each([
  ['1,234.50', '1,234.50'],
  ['1.234,50', '1.234,50'],
  ['105', '105.00'],
  [1234567.5, '1,234,567.50'],
  [null, '0.00'],
])('%j is shown as "%s" in every language', (amount, shown) => {
  expect(amountText(amount, 'AED')).toBe(`AED ${shown}`);
});

test('thousands that are set apart are reported as such', () => {
  const line_item = { id: 7, quantity: 1, product: { product: { ...product, price: '1,234.50' } } };
  const cart = cartFromJson({ line_items: [{ line_item }], additional_information: { final_price: '1,240.00' } });
  expect(saleOfCart(cart)).toMatchObject({ value: 1240, items: [{ price: 1234.5 }] });
});
