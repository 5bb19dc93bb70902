import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { cartFromJson, storeOrderFromJson } from '#data/models/store.ts';
import { text } from '#l10n/texts.ts';
import { OrderRecorder } from './OrderRecorder.ts';

const minute = 60 * 1000;
const day = 24 * 60 * minute;

const item = { id: 1, product_name: 'Cap', price: 100, image: '', product_id: 20050, quantity: 1 };
const orderOf = (id: number) => storeOrderFromJson({ id, order_items: [item] });
const goods = [{ product_id: 20050, quantity: 1 }];
const basket = { countryId: 4, cartId: 'B1' };
const holding = (cart_id: string) => success(cartFromJson({ additional_information: { cart_id } }));

const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const offline = failure({ kind: 'server', message: 'No connection', code: null } as const);
const unpaid = failure({ kind: 'server', message: 'Not paid', code: 'not_paid' } as const);
const nothing = success(null);

let lastUser = 0;
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());
const later = (time: number) => void vi.setSystemTime(Date.now() + time);

/** A device on which somebody pays. A new recorder is the app after a restart. */
function device() {
  const user = { state: { loggedInID: ++lastUser } };
  const order = orderOf(260101);
  const loadOrders = vi.fn(async (_country: string) => success([orderOf(260070)]) as unknown);
  const recordOrder = vi.fn(async (_countryId: number) => success(order) as unknown);
  const load = vi.fn(async () => holding('B1') as unknown);
  const takeOut = vi.fn(async () => [] as unknown);
  const report = vi.fn();
  const start = () =>
    new OrderRecorder({
      store: { loadOrders, recordOrder } as never,
      cart: { load, takeOut } as never,
      user: user as never,
      analytics: { logeCommercePurchaseEvent: report } as never,
      countryCode: async id => (id === basket.countryId ? 'KWT' : null),
    });
  return { user, order, loadOrders, recordOrder, load, takeOut, report, start };
}

test('one order follows a payment, and its goods leave the basket', async () => {
  const { order, recordOrder, takeOut, report, start } = device();
  const recorder = start();
  expect(await recorder.follow(basket, async () => 'success')).toEqual(success(order));
  expect(await recorder.settle()).toEqual(nothing);
  expect(recordOrder.mock.calls).toEqual([[4]]);
  expect(takeOut.mock.calls).toEqual([[goods, expect.anything()]]);
  expect(report).toHaveBeenCalledOnce();
});

test.each(['left', 'failure'] as const)(
  'nobody asks for the order of a payment that ended with "%s"',
  async outcome => {
    const { recordOrder, start } = device();
    expect(await start().follow(basket, async () => outcome)).toEqual(nothing);
    expect(await start().settle()).toEqual(nothing);
    expect(recordOrder).not.toHaveBeenCalled();
  },
);

test.each([
  ['an order', success(orderOf(260101)), true],
  ['the order of an earlier payment', success(orderOf(260070)), false],
  ['a refusal', unpaid, false],
])('the app was ended while the user paid; the backend answers with %s', async (_, answer, isOwn) => {
  const { loadOrders, recordOrder, takeOut, start } = device();
  void start().follow(basket, () => new Promise(() => undefined));
  await Promise.resolve();
  loadOrders.mockResolvedValueOnce(lost);
  expect(await start().settle()).toEqual(nothing);
  expect(recordOrder).not.toHaveBeenCalled();

  // The order may be made by a request whose answer is lost.
  recordOrder.mockResolvedValueOnce(lost).mockResolvedValue(answer);
  expect(await start().settle()).toEqual(nothing);
  loadOrders.mockResolvedValue(success([orderOf(260070), orderOf(260101)]));
  const restarted = start();
  expect(await restarted.settle()).toEqual(isOwn ? answer : nothing);
  expect(await restarted.settle()).toEqual(nothing);
  expect([recordOrder.mock.calls.length, takeOut.mock.calls.length]).toEqual([2, isOwn ? 1 : 0]);
  expect(loadOrders).toHaveBeenCalledWith('KWT');
});

test('what was paid keeps the user from paying again, until its order is made', async () => {
  const { order, recordOrder, start } = device();
  recordOrder.mockResolvedValueOnce(lost).mockResolvedValueOnce(unpaid);
  const waiting = failure({ message: expect.stringMatching(/no need to pay again/) });
  expect(await start().follow(basket, async () => 'success')).toEqual(waiting);
  const restarted = start();
  expect(await restarted.settle()).toEqual(waiting);
  expect(await Promise.all([restarted.settle(), restarted.settle()])).toEqual([success(order), success(order)]);
  expect(recordOrder).toHaveBeenCalledTimes(3);
});

test('after a day the user is told, once, that there is no order for what he has paid', async () => {
  const { recordOrder, start } = device();
  const recorder = start();
  recordOrder.mockResolvedValue(unpaid);
  await recorder.follow(basket, async () => 'success');
  later(day + minute);
  recordOrder.mockResolvedValueOnce(offline);
  expect(await recorder.settle()).toMatchObject({ failure: { message: expect.stringMatching(/no need/) } });
  expect(await recorder.settle()).toEqual(failure({ message: text('errorPaymentMessage'), isFinal: true }));
  expect(await recorder.settle()).toEqual(nothing);
});

test('goods that are still in the basket are taken out later, without another word about their order', async () => {
  const { order, load, recordOrder, takeOut, report, start } = device();
  load.mockResolvedValueOnce(lost);
  takeOut.mockResolvedValueOnce(goods);
  expect(await start().follow(basket, async () => 'success')).toEqual(success(order));
  const restarted = start();
  expect(await restarted.settle()).toMatchObject({ ok: false });
  expect(await restarted.settle()).toEqual(nothing);
  expect([recordOrder, takeOut, report].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1]);
});

test('a basket that was filled anew since the payment stays', async () => {
  const { order, recordOrder, load, takeOut, start } = device();
  recordOrder.mockResolvedValueOnce(lost);
  const recorder = start();
  await recorder.follow(basket, async () => 'success');
  load.mockResolvedValue(holding('B2'));
  expect([await recorder.settle(), await recorder.settle()]).toEqual([success(order), nothing]);
  expect(takeOut).not.toHaveBeenCalled();
});

test('whose session ends while he pays finds his order when he is back; nobody else does', async () => {
  const { user, order, recordOrder, start } = device();
  const recorder = start();
  let end: () => void = () => undefined;
  const paying = recorder.follow(basket, () => new Promise(resolve => (end = () => resolve(undefined))));
  await Promise.resolve();
  // The app comes back to the front, say from the message with the bank's code.
  await recorder.settle();
  const { loggedInID } = user.state;
  user.state = { loggedInID: ++lastUser };
  end();
  await paying;
  await recorder.settle();
  expect(recordOrder).not.toHaveBeenCalled();
  user.state = { loggedInID };
  expect(await recorder.settle()).toEqual(success(order));
});
