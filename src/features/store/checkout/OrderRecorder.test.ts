/*
 * Tests the way from a payment to its order and to a basket without the paid goods, also across
 * restarts and lost answers. `device` gives each case a user of its own and mocks for store, cart
 * and messages. Each call of `start` makes a new recorder on these, which knows of earlier
 * payments by the notes kept in the preferences. Time is faked, so that waiting costs none.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { type Cart, cartFromJson, storeOrderFromJson } from '#data/models/store.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { text } from '#l10n/texts.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { OrderRecorder } from './OrderRecorder.ts';

const second = 1000;
const day = 24 * 60 * 60 * second;

const orderOf = (id: number, changes: object = {}) =>
  storeOrderFromJson({ id, transaction_id: `T${id}`, order_items: [], ...changes });
const [older, order] = [orderOf(260070), orderOf(260101)];
/**
 * `unpaid` and `pending` are earlier stages of `order`, with the same id: one has no transaction
 * yet, the other has one but is still pending.
 */
const unpaid = orderOf(260101, { transaction_id: null });
const pending = orderOf(260101, { order_status: 'Pending' });

/** So many of each product, on a line of its own. */
const holding = (goods: Record<number, number>, lineIds: number[] = [], country_id = 4): Cart =>
  cartFromJson({
    line_items: Object.entries(goods).map(([id, quantity], index) => ({
      line_item: { id: lineIds[index] ?? Number(id), quantity, product: { id: Number(id), product_title: '' } },
    })),
    additional_information: { country_id },
  });
const [cap, mats] = [10, 20];
const lines = holding({ [cap]: 2 }).line_items ?? [];
const basket = { countryId: 4, lines };

/**
 * `lost` has no status, as no answer came; `failed` and `refused` have one. In the table of
 * payments below, only `lost` leaves a payment with an unknown outcome open.
 */
const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const failed = failure({ ...lost.failure, status: 500 });
const refused = failure({ kind: 'server', message: 'Not paid', code: null, status: 422 } as const);
const nothing = success(null);
/**
 * The matcher inside compares by part of the text, so this can stand only on the expected side.
 */
const waiting = failure({ message: expect.stringMatching(/no need to pay again/) });

/**
 * Counts on through all tests, so that no user finds the notes of an earlier test.
 */
let lastUser = 0;
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A device on which somebody pays who has bought before. A new recorder is the app after a restart. */
function device() {
  const user = { state: { loggedInID: ++lastUser } };
  // By default the backend lists only the older order, makes the new one when asked, and holds
  // just the goods that were paid.
  const mocks = {
    loadOrders: vi.fn(async (_countryId: number | null) => success([older]) as unknown),
    recordOrder: vi.fn(async (_countryId: number | null) => success(order) as unknown),
    load: vi.fn(async () => success(holding({ [cap]: 2 })) as unknown),
    clear: vi.fn(async () => nothing as unknown),
    takeOut: vi.fn(async (_lines: unknown) => true),
    tell: vi.fn(),
  };
  const start = () =>
    new OrderRecorder({ store: mocks as never, cart: mocks as never, user: user as never, tell: mocks.tell });
  return { user, start, ...mocks };
}

const pay = async () => 'success' as const;

test('one order follows a payment, and its goods leave the basket', async () => {
  const { loadOrders, recordOrder, clear, tell, start } = device();
  const recorder = start();
  expect(await recorder.follow(basket, pay)).toEqual(success(order));
  expect(await recorder.settle()).toEqual(nothing);
  expect([recordOrder.mock.calls, clear.mock.calls.length, tell.mock.calls]).toEqual([[[4]], 1, [[order, lines]]]);
  // The orders are listed once before the payment, to know the old ones, and once after it. The
  // `settle` that follows asks for nothing more.
  expect(loadOrders.mock.calls).toEqual([[4], [4]]);
});

test('nobody pays while nobody knows which orders there are; who is refused them has none', async () => {
  const { loadOrders, start } = device();
  const openPage = vi.fn(pay);
  // A list that got no answer may hide orders, so the page stays closed. A refusal counts as an
  // empty list, and the payment goes ahead.
  loadOrders.mockResolvedValueOnce(lost);
  expect(await start().follow(basket, openPage)).toEqual(lost);
  expect(openPage).not.toHaveBeenCalled();
  loadOrders.mockResolvedValue(refused);
  expect(await start().follow(basket, openPage)).toEqual(success(order));
});

test.each(['left', 'failure'] as const)('nobody asks for the order of a payment with outcome "%s"', async outcome => {
  const { recordOrder, start } = device();
  expect(await start().follow(basket, async () => outcome)).toEqual(nothing);
  expect(await start().settle()).toEqual(nothing);
  expect(recordOrder).not.toHaveBeenCalled();
});

const found = success(order);

// The columns are the orders listed after the payment besides the older one, the answer to
// `recordOrder`, the result after a payment known to have succeeded, the result where its outcome
// is unknown, and the orders listed from the third time on, which are the same as before if left
// out.
test.each([
  ['makes it', [], success(order), found, found],
  ['has made it by itself', [order], refused, found, found],
  ['makes it, and the answer is lost', [], lost, found, found, [order]],
  ['has not heard of the payment yet', [unpaid], success(unpaid), success(unpaid), nothing],
  ['has not heard of it, and has a transaction already', [pending], success(pending), success(pending), nothing],
  ['answers that of an earlier payment', [], success(older), waiting, nothing],
  ['knows of no payment', [], refused, waiting, nothing],
  ['fails where nothing was paid', [], failed, waiting, nothing],
  ['may still be making it', [], lost, waiting, lost],
])(
  'the order of a payment is looked for: the backend %s',
  async (_, listed, made, ifPaid, ifUnknown, later = listed) => {
    for (const [outcome, expected] of [['success', ifPaid] as const, [undefined, ifUnknown] as const]) {
      const { loadOrders, recordOrder, start } = device();
      // The first list is the state before the payment. What it holds can't be the order of this
      // payment, which is why `older` is in each of them.
      loadOrders.mockResolvedValueOnce(success([older])).mockResolvedValueOnce(success([...listed, older]));
      loadOrders.mockResolvedValue(success([...later, older]));
      recordOrder.mockResolvedValue(made);
      expect(await start().follow(basket, async () => outcome)).toEqual(expected);
    }
  },
);

test('what was paid before the app was ended gets its order; until the backend answers, nobody pays', async () => {
  const { loadOrders, start } = device();
  // The page doesn't answer any more, as if the app had been ended while it was open.
  const openPage = vi.fn(() => new Promise<never>(() => undefined));
  void start().follow(basket, openPage);
  await vi.waitUntil(() => openPage.mock.calls.length);
  loadOrders.mockResolvedValueOnce(lost);
  const restarted = start();
  expect(await restarted.settle()).toEqual(lost);
  // Both ask at the same time and get the order of the first payment; `follow` opens no second
  // page for it.
  expect(await Promise.all([restarted.settle(), restarted.follow(basket, openPage)])).toEqual([found, found]);
  expect(openPage).toHaveBeenCalledOnce();
});

test('a second payment waits for an order of its own, which comes once the bank has told the backend', async () => {
  const { loadOrders, recordOrder, tell, start } = device();
  recordOrder.mockResolvedValueOnce(success(unpaid));
  await start().follow(basket, pay);
  // The first payment is still without a finished order when the second begins. It then gets
  // 260101, so the same answer can't count for the second one, which has to wait.
  loadOrders.mockResolvedValueOnce(success([unpaid])).mockResolvedValue(success([order]));
  recordOrder.mockResolvedValueOnce(success(order));
  expect(await start().follow(basket, pay)).toEqual(waiting);
  recordOrder.mockResolvedValue(success(orderOf(260102)));
  // Nobody calls the recorder here: it asks again by itself within these ten seconds and is given
  // 260102.
  await vi.advanceTimersByTimeAsync(10 * second);
  expect(tell).toHaveBeenLastCalledWith(orderOf(260102), lines);
});

test('who has paid is kept from paying again for a day, and then told, once, that there is no order', async () => {
  const { loadOrders, recordOrder, start } = device();
  recordOrder.mockResolvedValue(refused);
  const recorder = start();
  expect(await recorder.follow(basket, pay)).toEqual(waiting);
  vi.setSystemTime(Date.now() + day + second);
  // The day is over, but without a list of the orders it isn't certain that there is none. The
  // payment is given up only at the next `settle`, which gets an answer.
  loadOrders.mockResolvedValueOnce(lost);
  expect(await recorder.settle()).toEqual(waiting);
  expect(await recorder.settle()).toEqual(failure({ message: text('errorPaymentMessage') }));
  expect(messageStrip.state).toBe(text('errorPaymentMessage'));
  expect(await recorder.settle()).toEqual(nothing);
});

/**
 * The calls of `takeOut`: one call, with one argument, a list of one line. `held` is what the
 * basket had of the product, `paid` what is to leave it.
 */
const taken = (held: number) => [[[{ id: 901, countryId: 4, productId: cap, held, paid: 2 }]]];

test.each([
  ['only what was paid', holding({ [cap]: 2 }, [901]), 1, []],
  ['less than that', holding({ [cap]: 1 }, [901]), 1, []],
  ['another article, too', holding({ [cap]: 2, [mats]: 1 }, [901, 902]), 0, taken(2)],
  ['one more of the same', holding({ [cap]: 3 }, [901]), 0, taken(3)],
  ['the same, but of another country', holding({ [cap]: 2 }, [901], 5), 0, [[[]]]],
])('what was paid leaves a basket that holds %s, whatever its ids', async (_, now, clearings, takenOut) => {
  const { load, clear, takeOut, start } = device();
  load.mockResolvedValue(success(now));
  await start().follow(basket, pay);
  expect([clear.mock.calls.length, takeOut.mock.calls]).toEqual([clearings, takenOut]);
});

test('goods that are still in the basket are taken out later, without another word about their order', async () => {
  const { load, clear, recordOrder, tell, start } = device();
  // The first loss hits `follow`, the second the first `settle` after the restart; the third
  // attempt empties the basket.
  load.mockResolvedValueOnce(lost).mockResolvedValueOnce(lost);
  expect(await start().follow(basket, pay)).toEqual(found);
  const restarted = start();
  expect(await restarted.settle()).toMatchObject({ ok: false });
  expect(await restarted.settle()).toEqual(nothing);
  expect([recordOrder, clear, tell].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});

test('a basket that the backend refuses to empty keeps nobody from buying', async () => {
  const { clear, takeOut, start } = device();
  clear.mockResolvedValue(refused);
  await start().follow(basket, pay);
  // After the refusal the goods are taken out line by line instead, and the next start finds
  // nothing left to do.
  expect(takeOut).toHaveBeenCalledOnce();
  expect(await start().settle()).toEqual(nothing);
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
  const { user, recordOrder, start } = device();
  const recorder = start();
  let end: (() => void) | undefined;
  const paying = recorder.follow(basket, () => new Promise(resolve => (end = () => resolve(undefined))));
  // `end` is set only when the payment page opens, which happens after the orders have been
  // listed.
  await vi.waitUntil(() => end);
  // The app comes back to the front, say from the message with the bank's code.
  await recorder.settle();
  const { loggedInID } = user.state;
  // Somebody else is signed in when the payment ends, so its result must not be settled for him.
  user.state = { loggedInID: ++lastUser };
  end?.();
  await paying;
  // Both begin in one go when he signs in: for nobody, then for him.
  void recorder.settle();
  user.state = { loggedInID };
  expect(await recorder.settle()).toEqual(found);
  // Neither the `settle` during the payment nor the one for the other user has asked for the
  // order.
  expect(recordOrder).toHaveBeenCalledOnce();
});

test('what an earlier version has noted keeps whoever has paid from paying again; what cannot be read does not', async () => {
  const { user, recordOrder, start } = device();
  recordOrder.mockResolvedValue(refused);
  const payment = { ...basket, earlierOrders: ['T260070'], since: Date.now(), isPaid: true, isAskedFor: true };
  // The first note is complete, so its payment is waited for. The second lacks lines and time and
  // the third is broken; both count as no payment.
  for (const [note, expected] of [
    [{ payment, paidLines: [], toldOrders: [260070] }, waiting],
    [{ payment: { countryId: 4 }, paidLines: [], toldOrders: [] }, nothing],
    ['{', nothing],
  ] as const) {
    await preferences.set(`payment_of_${user.state.loggedInID}`, note);
    expect(await start().settle()).toEqual(expected);
  }
});
