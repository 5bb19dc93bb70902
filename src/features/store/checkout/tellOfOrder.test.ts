/*
 * Checks, with the really registered services, that telling of an order swaps the checkout for the
 * success page, leaves another page where it is and shows a message there, and lets no checkout
 * stay beneath another page. The tests share one navigation and one message strip, so each sets
 * its own route first.
 */
import { expect, test } from 'vitest';
import { cartFromJson, storeOrderFromJson } from '#data/models/store.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { registerServices } from '#frame/registerServices.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { tellOfOrder } from './tellOfOrder.ts';

registerServices();

test.each([
  ['at the checkout', '/order_summary_page', '/order_success_screen'],
  ['elsewhere', '/basket_list_page', '/basket_list_page'],
] as const)('whoever is %s hears which order was placed', (_, path, next) => {
  const navigation = get(NavigationService);
  navigation.goToRoute(path, cartFromJson({}));
  // A message left over from the case before would break the check for null.
  messageStrip.hide();
  tellOfOrder(storeOrderFromJson({ id: 1, order_id: 260101, order_items: [] }), []);
  expect(navigation.currentPage?.path).toBe(next);
  if (next === path) expect(messageStrip.state).toContain('260101');
  else expect(messageStrip.state).toBeNull();
});

test('whoever looks at what has been ordered does not come back to a checkout', () => {
  const navigation = get(NavigationService);
  const basket = cartFromJson({});
  navigation.goToRoute('/cartList');
  // Puts the checkout between the cart list and the basket. Once it is closed, one step back from
  // the basket lands on the cart list.
  for (const path of ['/order_summary_page', '/basket_list_page'] as const) void navigation.pushRoute(path, basket);
  tellOfOrder(storeOrderFromJson({ id: 1, order_items: [] }), []);
  navigation.popIfPossible();
  expect(navigation.currentPage?.path).toBe('/cartList');
});
