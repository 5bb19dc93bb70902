/*
 * Tests how a checkout chooses addresses, prices them and leads to the payment. `checkout` builds
 * a new cubit for each case, on a real CartCubit and a real NavigationService; the repository, the
 * recorder, the phone dialog and the payment page are mocks. A test makes its choices, places an
 * order where that matters, and then looks at the state, the calls or the message strip.
 */
import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import type { UserAddress } from '#data/models/address.ts';
import { type Cart, cartFromJson, storeOrderFromJson } from '#data/models/store.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import type { CartRepository } from '#frame/cart/CartRepository.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { text } from '#l10n/texts.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { CheckoutCubit } from './CheckoutCubit.ts';

const person = { first_name: 'Layla', last_name: 'Haddad', phone_code: '971', phone_number: '501230001' };
const place = { ...person, house_number: '12', street: 'Al Wasl Road' };
/**
 * `home` is the default address, `unconfirmed` is complete but for the confirmation of its phone,
 * and `incomplete` lacks house number and street.
 */
const home = { ...place, id: 1, default: true };
const unconfirmed = { ...place, id: 2, verified: false };
const incomplete = { ...person, id: 3, verified: false };
const showroom = { id: 101, cxp_id: 'C101' };

/**
 * `changes` replaces whole fields of the basket, `summary` only single fields of
 * `additional_information`. A summary within `changes` would replace all of the one built here,
 * since it is spread last.
 */
const basket = (changes: object = {}, summary: object = {}) =>
  cartFromJson({
    line_items: [{ line_item: { id: 7 } }],
    addresses: [home, unconfirmed, incomplete],
    additional_information: { country_id: 1, cart_id: 'B1', redirect_url: '/pay', ...summary },
    ...changes,
  });
/**
 * The same three as the model parses them, in the order of the list above. Choices take these,
 * since the state holds parsed addresses.
 */
const [own, other, vague] = basket().addresses ?? [];
const order = storeOrderFromJson({ id: 260101, order_items: [] });
const refused = failure({ kind: 'server', message: 'Gone', code: 'unknown_address' } as const);

const nothing = success(null);

/**
 * `answer` is what each `checkOut` gets, unless a test says otherwise; a failure makes the cubit
 * review the basket as well.
 */
function checkout(cart = basket(), answer = success(cart) as unknown) {
  const navigation = new NavigationService();
  navigation.goToRoute('/order_summary_page', cart);
  // One object plays both repository and recorder. Its `settle` knows of no earlier payment, and
  // its `follow` runs the payment at once and then answers that there is no order.
  const mocks = {
    checkOut: vi.fn(async () => answer as ApiResult<Cart>),
    reviewCart: vi.fn(async () => success(cart)),
    settle: vi.fn(async () => nothing as unknown),
    follow: vi.fn(async (_: unknown, pay: () => Promise<unknown>) => (await pay()) && nothing),
    confirmPhone: vi.fn(async (): Promise<'typed' | null> => 'typed'),
    openPayment: vi.fn(async () => 'success' as const),
  };
  const held = new CartCubit(mocks as unknown as CartRepository);
  const cubit = new CheckoutCubit(
    {
      cart: held,
      recorder: mocks as never,
      navigation,
      confirmPhone: mocks.confirmPhone,
      openPayment: mocks.openPayment,
    },
    cart,
  );
  // The strip is shared by all tests of the module, so a message of the previous one would still
  // stand there.
  messageStrip.hide();
  return { cubit, navigation, held, ...mocks };
}

test('a basket with a showroom is picked up there, another goes to the default address', () => {
  expect(checkout().cubit.state).toMatchObject({ deliveryMethod: 'delivery', deliveryAddress: { id: 1 } });
  expect(checkout(basket({ showroom })).cubit.state).toMatchObject({ deliveryMethod: 'pickup', showroom });
});

// Each choice is made on top of the default address, which is set for both bill and delivery. The
// last column is the key of the expected message, or null where the order may go ahead.
test.each([
  ['nobody who pays', { billingAddress: null }, 'validBillingAddressError'],
  ['half an address of who pays', { billingAddress: vague }, 'validBillingAddressError'],
  ['nowhere to go', { billingAddress: own, deliveryAddress: null }, 'emptyAddressSelectionMessage'],
  ['half an address', { deliveryAddress: vague }, 'errorMessageAddress'],
  ['a phone to be confirmed', { deliveryAddress: other }, null],
  ['no showroom', { deliveryMethod: 'pickup' }, 'selectShowRoomMessage'],
  ['half an address that is not used', { deliveryMethod: 'pickup', deliveryAddress: vague, showroom }, null],
] as const)('an order with %s is placed only if nothing is missing', async (_, choice, fault) => {
  const { cubit } = checkout();
  await cubit.choose(choice as never);
  // `choose` can show a message of its own; what stands there afterwards comes from `check` alone.
  messageStrip.hide();
  expect([cubit.check(), messageStrip.state]).toEqual([!fault, fault && text(fault)]);
});

test('an order is paid once; what is picked up needs no address', async () => {
  const { cubit, openPayment, checkOut } = checkout();
  await cubit.choose({ deliveryMethod: 'pickup', showroom: showroom as never });
  // The first call sets `isLoading` before it waits for anything, so the second one finds it set
  // and returns.
  await Promise.all([cubit.placeOrder(), cubit.placeOrder()]);
  const request = { billing_address_id: 1, delivery_address_id: null, showroom_cxp_id: 'C101' };
  // The first request comes from `choose`, which only asks whether the order is possible, the
  // second from `placeOrder`.
  expect(checkOut.mock.calls).toEqual([
    [{ ...request, check_stock_availability: true }],
    [{ ...request, check_stock_availability: false }],
  ]);
  expect(openPayment).toHaveBeenCalledOnce();
});

test('nothing is paid before the phone of the delivery address is confirmed, which is asked for once', async () => {
  // The answer names no addresses. If it named this one as unconfirmed, it would replace the copy
  // that the cubit has marked as verified.
  const { cubit, confirmPhone, openPayment } = checkout(basket(), success(basket({ addresses: [] })));
  await cubit.choose({ deliveryAddress: other });
  confirmPhone.mockResolvedValueOnce(null);
  await cubit.placeOrder();
  expect(openPayment).not.toHaveBeenCalled();
  // The first attempt asked and got null. The second asks again and pays, the third finds the
  // phone verified and just pays: two payments, two questions.
  for (let payment = 0; payment < 2; payment++) await cubit.placeOrder();
  expect([openPayment.mock.calls.length, confirmPhone.mock.calls.length]).toEqual([2, 2]);
});

test('what was paid before is not paid again', async () => {
  const { cubit, settle, openPayment } = checkout();
  // A failure and an order found both end `placeOrder` before the checkout; only a success with
  // null lets it go on.
  settle.mockResolvedValueOnce(failure({ message: 'Later' })).mockResolvedValueOnce(success(order));
  await cubit.placeOrder();
  expect(messageStrip.state).toBe('Later');
  await cubit.placeOrder();
  expect(openPayment).not.toHaveBeenCalled();
});

test('what came into the basket since an earlier payment is shown before it is paid', async () => {
  const { cubit, reviewCart, held } = checkout();
  const rest = basket({ line_items: [{ line_item: { id: 8 } }] });
  reviewCart.mockResolvedValueOnce(success(rest));
  await held.review();
  expect(cubit.state.cart).toEqual(rest);
});

test('without a payment page there is a message, and nothing to pay', async () => {
  const { cubit, openPayment } = checkout(basket({}, { redirect_url: null }));
  await cubit.placeOrder();
  expect([messageStrip.state, openPayment.mock.calls]).toEqual([text('somethingWentWrong'), []]);
});

test("the order belongs to the country of the basket, which the last answer needn't repeat", async () => {
  // The review brings country 1 into the CartCubit. The answer to the checkout has none, and the
  // payment takes the country from the CartCubit's state, not from that answer.
  const { cubit, held, follow } = checkout(basket(), success(basket({}, { country_id: null })));
  await held.review();
  await cubit.placeOrder();
  expect(follow).toHaveBeenCalledWith(expect.objectContaining({ countryId: 1 }), expect.anything());
});

// The columns are the addresses in the answer and the ids expected for bill and delivery. An empty
// list proves nothing, so both stay. A list with only 3 drops the payer's 1, but not the 2 that
// has just been chosen for the delivery.
test.each([
  ['no addresses', [], 1, 2],
  ['only some', [incomplete], null, 2],
  ['them as they are now', [home, { ...unconfirmed, verified: true }], 1, 2],
])('chosen addresses stay chosen when the answer names %s', async (_, addresses, billing, delivery) => {
  const { cubit } = checkout(basket(), success(basket({ addresses })));
  await cubit.choose({ deliveryAddress: other });
  const { billingAddress, deliveryAddress } = cubit.state;
  expect([billingAddress?.id ?? null, deliveryAddress?.id]).toEqual([billing, delivery]);
  // Only the third row names more than one address, among them the verified copy of the chosen
  // one.
  expect(deliveryAddress?.verified).toBe(addresses.length > 1);
  // An address chosen for the bill alone isn't compared with the answer, so 2 stays even where
  // only 3 is named.
  await cubit.choose({ billingAddress: other });
  expect(cubit.state.billingAddress?.id).toBe(2);
});

test('an address that was changed for the bill is the changed one for the delivery, too', async () => {
  const { cubit } = checkout(basket(), success(basket({ addresses: [] })));
  // Same id, other street: chosen addresses are matched by id, so the copy held for the delivery
  // is replaced as well.
  const moved = { ...other, id: home.id, street: 'Beach Road' } as UserAddress;
  await cubit.choose({ billingAddress: moved });
  expect(cubit.state.deliveryAddress).toEqual(moved);
});

test('costs are those of a pick-up once the backend has been told of it', async () => {
  const { cubit } = checkout();
  // Without a showroom there is no destination yet, so nothing is sent and the costs are still
  // those of a delivery.
  await cubit.choose({ deliveryMethod: 'pickup' });
  expect(cubit.state.pricedMethod).toBe('delivery');
  await cubit.choose({ showroom: showroom as never });
  expect(cubit.state.pricedMethod).toBe('pickup');
  await cubit.choose({ deliveryMethod: 'delivery' });
  expect(cubit.state.pricedMethod).toBe('delivery');
});

test('costs are those of the way chosen last, whichever is answered last', async () => {
  const { cubit, checkOut } = checkout();
  const answers: ((result: ApiResult<Cart>) => void)[] = [];
  checkOut.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  const choices = [
    cubit.choose({ deliveryAddress: own }),
    cubit.choose({ deliveryMethod: 'pickup', showroom } as never),
  ];
  // The later request is answered first. Both must have been sent by now: `?.` would skip a
  // missing one, and its choice would never finish.
  answers[1]?.(success(basket({}, { total: '80' })));
  answers[0]?.(success(basket({}, { total: '100' })));
  await Promise.all(choices);
  expect(cubit.state).toMatchObject({ pricedMethod: 'pickup', cart: { additional_information: { total: '80' } } });
});

test('who has left meanwhile is not led to the payment site', async () => {
  const { cubit, navigation, follow, openPayment } = checkout();
  // The user leaves between the checkout and the payment, which is when the cubit looks once more
  // whether he is still there.
  follow.mockImplementationOnce(async (_, pay) => {
    navigation.goToRoute('/home');
    expect(await pay()).toBe('left');
    return nothing;
  });
  await cubit.placeOrder();
  expect(openPayment).not.toHaveBeenCalled();
});

test.each([
  ['for the bill', { billingAddress: null }, null, null],
  ['for the bill, where another one took its place', { billingAddress: other }, 2, null],
  ['for the delivery, where another one took its place', { deliveryAddress: other }, null, 2],
])('an address that was chosen for both is for neither once it is deleted %s', async (_, choice, payer, receiver) => {
  // The first row leaves no address and so sends nothing. In the others the check is refused, the
  // review names only 2, and the old 1 is dropped from the side that still held it.
  const { cubit, reviewCart } = checkout(basket(), refused);
  reviewCart.mockResolvedValue(success(basket({ addresses: [unconfirmed] })));
  await cubit.choose(choice);
  const { billingAddress, deliveryAddress } = cubit.state;
  expect([billingAddress?.id ?? null, deliveryAddress?.id ?? null]).toEqual([payer, receiver]);
});
