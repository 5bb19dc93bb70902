import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { cartFromJson, storeOrderFromJson } from '#data/models/store.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { text } from '#l10n/texts.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { OrderRecorder } from './OrderRecorder.ts';

const minute = 60 * 1000;
const day = 24 * 60 * minute;

const item = { id: 1, product_name: 'Cap', price: 100, image: '', product_id: 20050, quantity: 1 };
const orderOf = (id: number) => storeOrderFromJson({ id, total: 100, order_items: [item] });
const goods = [{ product_id: 20050, quantity: 1 }];
const items = [{ item_id: '7', item_name: 'Cap', item_category: 'Caps' }];
const basket = { countryId: 4, cartId: 'B1', total: 100, items };
const holding = (cart_id: string, subtotal = '100.00', id = 20050) => {
  const line_item = { id: 7, quantity: 1, product: { id, product_title: 'Cap' } };
  return success(cartFromJson({ line_items: [{ line_item }], additional_information: { cart_id, subtotal } }));
};

const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const offline = failure({ kind: 'server', message: 'No connection', code: null } as const);
const unpaid = failure({ kind: 'server', message: 'Not paid', code: 'not_paid' } as const);
const unexplained = failure({ kind: 'server', message: 'Request Failed', code: null } as const);
const nothing = success(null);
const unclear = failure({ message: expect.stringMatching(/still finding out/) });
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
    loadOrders: vi.fn(async (_country: string) => success([orderOf(260070)]) as unknown),
    recordOrder: vi.fn(async (_countryId: number) => success(order) as unknown),
    load: vi.fn(async () => holding('B1') as unknown),
    clear: vi.fn(async () => nothing as unknown),
    takeOut: vi.fn(async () => [] as unknown),
    report: vi.fn(),
    tell: vi.fn(),
  };
  const held = { cart: null as unknown };
  const start = () =>
    new OrderRecorder({
      store: mocks as never,
      cart: { ...mocks, state: held } as never,
      user: user as never,
      analytics: { logeCommercePurchaseEvent: mocks.report } as never,
      countryCode: async id => (id === basket.countryId ? 'KWT' : ''),
      tell: mocks.tell,
    });
  return { user, order, held, start, ...mocks };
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

test('one order follows a payment, and its goods leave the basket', async () => {
  const { order, recordOrder, clear, report, tell, start } = device();
  const recorder = start();
  expect(await recorder.follow(basket, async () => 'success')).toEqual(success(order));
  expect(await recorder.settle()).toEqual(nothing);
  expect(recordOrder.mock.calls).toEqual([[4]]);
  expect(clear).toHaveBeenCalledOnce();
  expect(report.mock.calls).toEqual([[expect.objectContaining({ items })]]);
  expect(tell.mock.calls).toEqual([[order, false]]);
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

test('nobody is led to the payment site while it is unknown which orders there are', async () => {
  const { loadOrders, start } = device();
  loadOrders.mockResolvedValue(offline);
  const pay = vi.fn();
  expect(await start().follow(basket, pay)).toEqual(offline);
  expect(pay).not.toHaveBeenCalled();
});

const orders = success([orderOf(260070), orderOf(260101)]);
const earlier = success([orderOf(260070)]);

test.each([
  ['makes the order', [earlier], [success(orderOf(260101))], success(orderOf(260101))],
  ['has made it', [orders], [], success(orderOf(260101))],
  ['has made it just now, but the answer is lost', [earlier, orders], [lost], success(orderOf(260101))],
  ['knows only the order of an earlier payment', [earlier], [success(orderOf(260070))], nothing],
  ['knows of no payment', [earlier], [unpaid], nothing],
  ['makes none and does not say why', [earlier], [unexplained], nothing],
  ['does not tell which orders there are', [lost], [], unclear],
  ['does not tell whether it has made one', [earlier, lost], [lost], unclear],
])('the app was ended while the user paid; the backend %s', async (_, lists, answers, outcome) => {
  const { loadOrders, recordOrder, clear, start } = device();
  await payAndEnd(start());
  for (const list of lists) loadOrders.mockResolvedValueOnce(list);
  for (const answer of answers) recordOrder.mockResolvedValueOnce(answer);
  const restarted = start();
  expect(await restarted.settle()).toEqual(outcome);
  expect(recordOrder).toHaveBeenCalledTimes(answers.length);
  expect(clear).toHaveBeenCalledTimes(outcome.ok && outcome.value ? 1 : 0);
  // The bank may take its time.
  expect(await restarted.settle()).toEqual(outcome.ok && outcome.value ? nothing : success(orderOf(260101)));
});

test('who pays what has its order already is led to that order', async () => {
  const { recordOrder, clear, start } = device();
  // It was made on another device, which has not emptied the basket yet.
  recordOrder.mockResolvedValue(success(orderOf(260070)));
  expect(await start().follow(basket, async () => 'success')).toEqual(success(orderOf(260070)));
  expect(clear).toHaveBeenCalledOnce();
});

test('an order of something else does not stand for what has just been paid', async () => {
  const { recordOrder, start } = device();
  // The bank has told the user, and is yet to tell the backend.
  recordOrder.mockResolvedValue(success(orderOf(260070)));
  expect(await start().follow({ ...basket, total: 250 }, async () => 'success')).toEqual(waiting);
});

test('what is still being found out about an earlier payment comes before the next one', async () => {
  const { recordOrder, start } = device();
  await payAndEnd(start());
  let answer: (order: unknown) => void = () => undefined;
  recordOrder.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  const restarted = start();
  // The basket changes when it is handed over.
  void restarted.settle();
  const pay = vi.fn();
  const following = restarted.follow(basket, pay);
  await vi.waitUntil(() => recordOrder.mock.calls.length);
  answer(success(orderOf(260101)));
  expect(await following).toEqual(success(orderOf(260101)));
  expect(pay).not.toHaveBeenCalled();
});

test('what was paid keeps the user from paying again, until its order is made', async () => {
  const { order, recordOrder, start } = device();
  recordOrder.mockResolvedValueOnce(lost).mockResolvedValueOnce(unpaid);
  expect(await start().follow(basket, async () => 'success')).toEqual(waiting);
  const restarted = start();
  expect(await restarted.settle()).toEqual(waiting);
  expect(await Promise.all([restarted.settle(), restarted.settle()])).toEqual([success(order), success(order)]);
  expect(recordOrder).toHaveBeenCalledTimes(3);
});

test.each([
  ['refused', unpaid],
  ['lost', lost],
])('after a day the user is told, once, that there is no order for what he has paid: %s', async (_, answer) => {
  const { recordOrder, loadOrders, start } = device();
  const recorder = start();
  recordOrder.mockResolvedValue(answer);
  await recorder.follow(basket, async () => 'success');
  later(day + minute);
  for (const noList of [offline, lost]) {
    loadOrders.mockResolvedValueOnce(noList);
    expect(await recorder.settle()).toEqual(waiting);
  }
  expect(await recorder.settle()).toEqual(failure({ message: text('errorPaymentMessage') }));
  expect(messageStrip.state).toBe(text('errorPaymentMessage'));
  expect(await recorder.settle()).toEqual(nothing);
});

test('goods that are still in the basket are taken out later, without another word about their order', async () => {
  const { order, load, clear, recordOrder, report, tell, start } = device();
  load.mockResolvedValueOnce(lost);
  clear.mockResolvedValueOnce(lost);
  expect(await start().follow(basket, async () => 'success')).toEqual(success(order));
  const restarted = start();
  expect(await restarted.settle()).toMatchObject({ ok: false });
  expect(await restarted.settle()).toEqual(nothing);
  expect([recordOrder, clear, report, tell].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1, 1]);
});

test('the app is ended while the goods are taken out; the user still hears of his order', async () => {
  const { order, load, clear, tell, start } = device();
  load.mockReturnValueOnce(new Promise(() => undefined));
  void start().follow(basket, async () => 'success');
  await vi.waitUntil(() => load.mock.calls.length);
  await start().settle();
  expect([tell.mock.calls, clear.mock.calls.length]).toEqual([[[order, false]], 1]);
});

test.each([
  ['with more in it', holding('B1', '150.00'), [[goods, expect.anything()]]],
  ['with another article that costs the same', holding('B1', '100.00', 20060), [[goods, expect.anything()]]],
  ['that was filled anew', holding('B2'), []],
])('in a basket %s since the payment, what is not paid stays', async (_, now, takenOut) => {
  const { held, load, clear, takeOut, tell, start } = device();
  load.mockResolvedValue(now);
  held.cart = cartFromJson({ line_items: [{ line_item: { id: 8 } }] });
  await start().follow(basket, async () => 'success');
  expect([takeOut.mock.calls, clear.mock.calls]).toEqual([takenOut, []]);
  expect(tell.mock.calls).toEqual([[orderOf(260101), true]]);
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
