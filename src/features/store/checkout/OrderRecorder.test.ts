import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { cartFromJson, storeOrderFromJson } from '#data/models/store.ts';
import { OrderRecorder } from './OrderRecorder.ts';

const order = storeOrderFromJson({ id: 260101, order_items: [], transaction_id: 'T1' });
const basket = { countryId: 4, cartId: 'B1' };
const ordered = success({ order, cartId: 'B1' });
const holding = (cart_id: string) => success(cartFromJson({ additional_information: { cart_id } }));
const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const unpaid = failure({ kind: 'server', message: 'Not paid', code: 'not_paid' } as const);

let lastUser = 0;

/** A device on which somebody pays. A new recorder is the app after a restart. */
function device() {
  const user = { state: { loggedInID: ++lastUser } };
  const recordOrder = vi.fn();
  const load = vi.fn(async () => holding('B1') as unknown);
  const clear = vi.fn(async () => success({}) as unknown);
  const report = vi.fn();
  const start = () =>
    new OrderRecorder({
      store: { recordOrder } as never,
      cart: { load, clear } as never,
      user: user as never,
      analytics: { logeCommercePurchaseEvent: report } as never,
    });
  return { user, recordOrder, load, clear, report, start };
}

test('an order and an empty basket follow a payment, once', async () => {
  const { recordOrder, clear, report, start } = device();
  recordOrder.mockResolvedValue(success(order));
  const recorder = start();
  expect(await recorder.follow(basket, Promise.resolve('success'))).toEqual(ordered);
  expect(await recorder.settle()).toEqual(success(null));
  expect([recordOrder.mock.calls, clear.mock.calls.length, report.mock.calls.length]).toEqual([[[4]], 1, 1]);
});

test.each([
  ['the answer is lost', lost],
  ['the backend has not heard of the payment yet', unpaid],
])('a payment is kept over a restart when %s', async (_, answer) => {
  const { recordOrder, clear, start } = device();
  recordOrder.mockResolvedValueOnce(answer).mockResolvedValue(success(order));
  expect(await start().follow(basket, Promise.resolve('success'))).toMatchObject({
    failure: { message: /no need to pay again/ },
  });
  expect(clear).not.toHaveBeenCalled();
  const restarted = start();
  expect(await Promise.all([restarted.settle(), restarted.settle()])).toEqual([ordered, ordered]);
  expect([recordOrder.mock.calls.length, clear.mock.calls.length]).toEqual([2, 1]);
});

test('whoever leaves the payment page may have paid, now or a little later', async () => {
  const { recordOrder, clear, start } = device();
  const recorder = start();
  recordOrder.mockResolvedValueOnce(lost).mockResolvedValueOnce(unpaid).mockResolvedValueOnce(success(order));
  expect(await recorder.follow(basket, Promise.resolve(undefined))).toEqual(lost);
  expect(await recorder.settle()).toEqual(success(null));
  expect(clear).not.toHaveBeenCalled();
  expect(await recorder.settle()).toEqual(ordered);
});

test('after a day without a payment nobody asks for it any more', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const { recordOrder, start } = device();
  const recorder = start();
  recordOrder.mockResolvedValue(unpaid);
  await recorder.follow(basket, Promise.resolve('failure'));
  vi.setSystemTime(Date.now() + 25 * 60 * 60 * 1000);
  await recorder.settle();
  await recorder.settle();
  vi.useRealTimers();
  expect(recordOrder).toHaveBeenCalledTimes(2);
});

test('who signs out while he pays finds his order when he is back; nobody else does', async () => {
  const { user, recordOrder, start } = device();
  const recorder = start();
  recordOrder.mockResolvedValue(success(order));
  let leave: (status?: undefined) => void = () => undefined;
  const paying = recorder.follow(
    basket,
    new Promise(resolve => {
      leave = resolve;
    }),
  );
  // The app comes back to the front, say from the message with the bank's code.
  await recorder.settle();
  const { loggedInID } = user.state;
  user.state = { loggedInID: -1 };
  leave();
  await paying;
  user.state = { loggedInID: ++lastUser };
  await recorder.settle();
  expect(recordOrder).not.toHaveBeenCalled();
  user.state = { loggedInID };
  expect(await recorder.settle()).toEqual(ordered);
});

test('a basket that could not be cleared is cleared later', async () => {
  const { recordOrder, clear, report, start } = device();
  recordOrder.mockResolvedValue(success(order));
  clear.mockResolvedValueOnce(lost);
  const recorder = start();
  expect(await recorder.follow(basket, Promise.resolve('success'))).toEqual(ordered);
  await recorder.settle();
  await recorder.settle();
  expect([clear.mock.calls.length, report.mock.calls.length]).toEqual([2, 1]);
});

test('a basket that was filled anew since the payment stays', async () => {
  const { recordOrder, load, clear, start } = device();
  recordOrder.mockResolvedValueOnce(lost).mockResolvedValue(success(order));
  const recorder = start();
  await recorder.follow(basket, Promise.resolve('success'));
  load.mockResolvedValue(holding('B2'));
  expect([await recorder.settle(), await recorder.settle()]).toEqual([ordered, success(null)]);
  expect(clear).not.toHaveBeenCalled();
});
