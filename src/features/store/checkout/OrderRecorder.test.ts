import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { type Cart, cartFromJson, storeOrderFromJson } from '#data/models/store.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { OrderRecorder } from './OrderRecorder.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: vi.fn(async () => false) }));

const minute = 60 * 1000;
const day = 24 * 60 * minute;

const orderOf = (id: number) => storeOrderFromJson({ id, transaction_id: `T${id}`, order_items: [] });
const unpaid = (id: number) => storeOrderFromJson({ id, order_items: [] });
/** So many of each product, on a line of its own. */
const holding = (goods: Record<number, number>, lineIds: number[] = []): Cart =>
  cartFromJson({
    line_items: Object.entries(goods).map(([id, quantity], index) => ({
      line_item: { id: lineIds[index] ?? Number(id), quantity, product: { id: Number(id), product_title: '' } },
    })),
  });
const [cap, mats] = [10, 20];
const lines = holding({ [cap]: 2 }).line_items ?? [];
const basket = { countryId: 4, lines };

const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const refused = failure({ kind: 'server', message: 'Not paid', code: 'not_paid' } as const);
const unexplained = failure({ kind: 'server', message: 'Request Failed', code: null } as const);
const nothing = success(null);
const waiting = failure({ message: expect.stringMatching(/no need to pay again/) });

let lastUser = 0;
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());
const later = (time: number) => void vi.setSystemTime(Date.now() + time);

/** A device on which somebody pays. A new recorder is the app after a restart. */
function device() {
  const user = { state: { loggedInID: ++lastUser } };
  const order = orderOf(260101);
  const mocks = {
    loadOrders: vi.fn(async () => success([orderOf(260070)]) as unknown),
    recordOrder: vi.fn(async (_countryId: number | null) => success(order) as unknown),
    load: vi.fn(async () => success(holding({ [cap]: 2 })) as unknown),
    clear: vi.fn(async () => nothing as unknown),
    takeOut: vi.fn(async (_lines: unknown) => true),
    tell: vi.fn(),
  };
  const start = () =>
    new OrderRecorder({ store: mocks as never, cart: mocks as never, user: user as never, tell: mocks.tell });
  return { user, order, start, ...mocks };
}

/** The app is ended while the user pays. */
async function payAndEnd(recorder: OrderRecorder): Promise<void> {
  await new Promise<void>(resolve => {
    void recorder.follow(basket, () => {
      resolve();
      return new Promise(() => undefined);
    });
  });
}

const pay = async () => 'success' as const;

test('one order follows a payment, and its goods leave the basket', async () => {
  const { order, recordOrder, clear, tell, start } = device();
  const recorder = start();
  expect(await recorder.follow(basket, pay)).toEqual(success(order));
  expect(await recorder.settle()).toEqual(nothing);
  expect([recordOrder.mock.calls, clear.mock.calls.length, tell.mock.calls]).toEqual([[[4]], 1, [[order, lines]]]);
});

test.each(['left', 'failure'] as const)('nobody asks for the order of a payment with outcome "%s"', async outcome => {
  const { recordOrder, start } = device();
  expect(await start().follow(basket, async () => outcome)).toEqual(nothing);
  expect(await start().settle()).toEqual(nothing);
  expect(recordOrder).not.toHaveBeenCalled();
});

test.each([
  ['lists it already, as one that is to be paid', success([unpaid(260101)]), orderOf(260101)],
  ['has not heard of the payment yet', success([unpaid(260101)]), unpaid(260101)],
  ['does not say which orders there are', refused, orderOf(260101)],
])('the order that is answered after a payment is its own, though the backend %s', async (_, orders, order) => {
  const { loadOrders, recordOrder, start } = device();
  loadOrders.mockResolvedValue(orders);
  recordOrder.mockResolvedValue(success(order));
  expect(await start().follow(basket, pay)).toEqual(success(order));
});

test('what was bought on another device is not taken for what has just been paid', async () => {
  const { recordOrder, start } = device();
  recordOrder.mockResolvedValueOnce(success(orderOf(260070)));
  expect(await start().follow(basket, pay)).toEqual(waiting);
});

test('an order that had its transaction before it was paid is taken for its own once it is answered again', async () => {
  const { order, loadOrders, start } = device();
  loadOrders.mockResolvedValue(success([order]));
  expect(await start().follow(basket, pay)).toEqual(waiting);
  expect(await start().settle()).toEqual(success(order));
});

test('an order is not made twice when the connection fails after the payment', async () => {
  const { order, loadOrders, recordOrder, start } = device();
  recordOrder.mockResolvedValue(lost);
  loadOrders.mockResolvedValueOnce(success([])).mockResolvedValueOnce(lost);
  expect(await start().follow(basket, pay)).toEqual(waiting);
  loadOrders.mockResolvedValueOnce(success([order]));
  expect(await start().settle()).toEqual(success(order));
  expect(recordOrder).toHaveBeenCalledOnce();
});

test.each([
  ['answers the first one', success(orderOf(260101))],
  ['refuses to make one', refused],
])('a second payment waits for an order of its own, when the backend %s', async (_, answer) => {
  const { loadOrders, recordOrder, tell, start } = device();
  recordOrder.mockResolvedValueOnce(success(unpaid(260101))).mockResolvedValueOnce(answer);
  await start().follow(basket, pay);
  vi.useFakeTimers();
  // The bank has told the user, and is yet to tell the backend, which has only now heard of the first payment.
  loadOrders.mockResolvedValueOnce(success([unpaid(260101)])).mockResolvedValue(success([orderOf(260101)]));
  expect(await start().follow(basket, pay)).toEqual(waiting);
  recordOrder.mockResolvedValue(success(orderOf(260102)));
  await vi.advanceTimersByTimeAsync(minute);
  expect(tell).toHaveBeenLastCalledWith(orderOf(260102), lines);
});

const earlier = success([orderOf(260070)]);
const orders = success([orderOf(260070), orderOf(260101)]);

test.each([
  ['makes the order', success(orderOf(260101)), earlier, success(orderOf(260101))],
  ['has made it, but the answer is lost', lost, orders, success(orderOf(260101))],
  ['has made it before, and refuses to do so again', refused, orders, success(orderOf(260101))],
  ['answers that of an earlier payment', success(orderOf(260070)), earlier, nothing],
  ['knows of no payment', refused, earlier, nothing],
  ['makes none and does not say why', unexplained, earlier, nothing],
  ['fails', lost, lost, nothing],
])('the app was ended while the user paid; the backend %s', async (_, made, listed, outcome) => {
  const { loadOrders, recordOrder, clear, start } = device();
  await payAndEnd(start());
  loadOrders.mockResolvedValueOnce(listed);
  recordOrder.mockResolvedValueOnce(made);
  const restarted = start();
  expect(await restarted.settle()).toEqual(outcome);
  expect(clear).toHaveBeenCalledTimes(outcome.value ? 1 : 0);
  // The bank may take its time.
  expect(await restarted.settle()).toEqual(outcome.value ? nothing : success(orderOf(260101)));
});

test('an order that was listed before it was paid is found though the app was ended meanwhile', async () => {
  const { order, loadOrders, start } = device();
  loadOrders.mockResolvedValueOnce(success([unpaid(260101)]));
  await payAndEnd(start());
  expect(await start().settle()).toEqual(success(order));
});

test('whoever has not paid is told of no order, though the backend makes one when asked', async () => {
  const { recordOrder, clear, start } = device();
  recordOrder.mockResolvedValue(success(unpaid(260101)));
  await payAndEnd(start());
  expect(await start().settle()).toEqual(nothing);
  expect(await start().settle()).toEqual(nothing);
  expect([recordOrder, clear].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});

test('what is still being found out about an earlier payment comes before the next one', async () => {
  const { recordOrder, start } = device();
  await payAndEnd(start());
  let answer: (order: unknown) => void = () => undefined;
  recordOrder.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  const restarted = start();
  // The basket changes when it is handed over.
  void restarted.settle();
  const payAgain = vi.fn();
  const following = restarted.follow(basket, payAgain);
  answer(success(orderOf(260101)));
  expect(await following).toEqual(success(orderOf(260101)));
  expect(payAgain).not.toHaveBeenCalled();
});

test('what was paid keeps the user from paying again, until its order is made', async () => {
  const { order, recordOrder, start } = device();
  recordOrder.mockResolvedValueOnce(lost).mockResolvedValueOnce(refused);
  expect(await start().follow(basket, pay)).toEqual(waiting);
  const restarted = start();
  expect(await restarted.settle()).toEqual(waiting);
  expect(await Promise.all([restarted.settle(), restarted.settle()])).toEqual([success(order), success(order)]);
  expect(recordOrder).toHaveBeenCalledTimes(3);
});

test.each([
  ['refused', refused],
  ['lost', lost],
])('after a day the user is told, once, that there is no order for what he has paid: %s', async (_, answer) => {
  const { recordOrder, start } = device();
  const recorder = start();
  recordOrder.mockResolvedValue(answer);
  await recorder.follow(basket, pay);
  later(day + minute);
  vi.mocked(isOffline).mockResolvedValueOnce(true);
  expect(await recorder.settle()).toEqual(waiting);
  expect(await recorder.settle()).toEqual(failure({ message: text('errorPaymentMessage') }));
  expect(messageStrip.state).toBe(text('errorPaymentMessage'));
  expect(await recorder.settle()).toEqual(nothing);
});

const taken = (held: number) => [[[{ id: 901, productId: cap, held, paid: 2 }]]];

test.each([
  ['only what was paid', holding({ [cap]: 2 }, [901]), 1, []],
  ['less than that', holding({ [cap]: 1 }, [901]), 1, []],
  ['another article, too', holding({ [cap]: 2, [mats]: 1 }, [901, 902]), 0, taken(2)],
  ['one more of the same', holding({ [cap]: 3 }, [901]), 0, taken(3)],
])('what was paid leaves a basket that holds %s, whatever its ids', async (_, now, clearings, takenOut) => {
  const { load, clear, takeOut, start } = device();
  load.mockResolvedValue(success(now));
  await start().follow(basket, pay);
  expect([clear.mock.calls.length, takeOut.mock.calls]).toEqual([clearings, takenOut]);
});

test('goods that are still in the basket are taken out later, without another word about their order', async () => {
  const { order, load, clear, recordOrder, tell, start } = device();
  load.mockResolvedValueOnce(lost);
  clear.mockResolvedValueOnce(lost);
  expect(await start().follow(basket, pay)).toEqual(success(order));
  const restarted = start();
  expect(await restarted.settle()).toMatchObject({ ok: false });
  expect(await restarted.settle()).toEqual(nothing);
  expect([recordOrder, clear, tell].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1]);
});

test.each([
  ['has done it', holding({ [cap]: 2 }, [901]), [[[]]]],
  ['has not', holding({ [cap]: 4 }, [901]), taken(4)],
  ['has, and they were added anew', holding({ [cap]: 4 }, [950]), [[[]]]],
])('goods are taken out once, though the answer is lost: the backend %s', async (_, now, takenOut) => {
  const { load, takeOut, start } = device();
  load.mockResolvedValueOnce(success(holding({ [cap]: 4 }, [901])));
  takeOut.mockResolvedValueOnce(false);
  await start().follow(basket, pay);
  load.mockResolvedValueOnce(success(now));
  expect(await start().settle()).toEqual(nothing);
  expect([takeOut.mock.lastCall]).toEqual(takenOut);
});

test('whose session ends while he pays finds his order when he is back; nobody else does', async () => {
  const { user, order, recordOrder, start } = device();
  const recorder = start();
  let end: (() => void) | undefined;
  const paying = recorder.follow(basket, () => new Promise(resolve => (end = () => resolve(undefined))));
  await vi.waitUntil(() => end);
  // The app comes back to the front, say from the message with the bank's code.
  await recorder.settle();
  const { loggedInID } = user.state;
  user.state = { loggedInID: ++lastUser };
  end?.();
  await paying;
  // Both begin in one go when he signs in: for nobody, then for him.
  void recorder.settle();
  user.state = { loggedInID };
  expect(await recorder.settle()).toEqual(success(order));
  expect(recordOrder).toHaveBeenCalledOnce();
});

test('a note that cannot be read counts as none', async () => {
  const { user, start } = device();
  for (const note of ['{', '{}']) {
    await preferences.set(`payment_of_${user.state.loggedInID}`, note);
    expect(await start().settle()).toEqual(nothing);
  }
});
