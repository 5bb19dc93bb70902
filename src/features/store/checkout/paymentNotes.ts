import type { InferOutput } from 'valibot';
import { flag, integer, list, optional, reader, real, record, text, wholeList } from '#data/models/json.ts';
import { cartLineItem } from '#data/models/store.ts';
import { preferences } from '#frame/storage/preferences.ts';

const payment = record('Payment', {
  /** Null where the basket doesn't tell. */
  countryId: optional(integer),
  lines: wholeList(cartLineItem),
  /** The transactions of those that were placed before. */
  earlierOrders: list(text),
  since: real,
  /** The payment site has said so. */
  isPaid: flag,
});

const paidLine = record('PaidLine', {
  /** Null until the basket has been seen after the payment: its lines may have other ids by then. */
  id: optional(integer),
  countryId: optional(integer),
  productId: optional(integer),
  /** How many pieces it held then. When it holds less, those that are paid have gone. */
  held: integer,
  paid: integer,
});

/** What the device remembers of a user's payments, over a lost connection, a restart and his signing out. */
const notes = record('PaymentNotes', {
  /** The one whose order is still missing. */
  payment: optional(payment),
  /** What has been ordered and may still lie in the basket. */
  paidLines: wholeList(paidLine),
  /** Those that the user has been told of: the next payment has another one. */
  toldOrders: list(integer),
});

export type Payment = InferOutput<typeof payment>;
export type PaymentNotes = InferOutput<typeof notes>;

const fromJson = reader(notes);
const keyOf = (userId: number) => `payment_of_${userId}`;

export const paymentNotes = {
  of: (userId: number): PaymentNotes =>
    preferences.record(keyOf(userId), fromJson) ?? { payment: null, paidLines: [], toldOrders: [] },
  change: (userId: number, changes: Partial<PaymentNotes>) =>
    void preferences.set(keyOf(userId), { ...paymentNotes.of(userId), ...changes }),
};
