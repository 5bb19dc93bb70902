import { type InferOutput, nullish } from 'valibot';
import { flag, integer, list, optional, reader, real, record, text, wholeList } from '#data/models/json.ts';
import { preferences } from '#frame/storage/preferences.ts';

/** What an order has taken from the basket, where it may still lie. */
const ordered = record('Ordered', {
  /** Without shipping. */
  total: optional(real),
  goods: wholeList(record('Goods', { product_id: integer, quantity: optional(integer) })),
});

/**
 * What the device remembers of a payment, over a lost connection, a restart and the user's signing out, until its order
 * is made and its goods have left the basket.
 */
const paymentNote = record('PaymentNote', {
  countryId: integer,
  /** Its three letters. */
  country: text,
  cartId: optional(text),
  since: real,
  /** Without shipping. */
  total: real,
  /** What was paid, as the analytics service knows it. */
  items: list(
    record('CommerceItem', {
      item_id: text,
      item_name: text,
      item_category: text,
      item_variant: nullish(text),
      item_brand: nullish(text),
      price: nullish(real),
      quantity: nullish(integer),
    }),
  ),
  /** Those that there were before: a new one is that of this payment. */
  earlierOrders: wholeList(integer),
  /** The payment site has said so. */
  isPaid: flag,
  ordered: optional(ordered),
});

export type Ordered = InferOutput<typeof ordered>;
export type PaymentNote = InferOutput<typeof paymentNote>;

const fromJson = reader(paymentNote);

/** One for each user. */
export const paymentNotes = {
  read: (userId: number): PaymentNote | null => preferences.record(keyOf(userId), fromJson),
  write: (userId: number, note: PaymentNote) => void preferences.set(keyOf(userId), note),
  forget: (userId: number) => void preferences.remove(keyOf(userId)),
};

const keyOf = (userId: number) => `payment_of_${userId}`;
