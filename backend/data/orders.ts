import { randomUUID } from 'node:crypto';
import type { Address } from './addresses.ts';
import { articleById, type Basket, priceOf, totalsOf } from './baskets.ts';
import { marketOf } from './markets.ts';

/** What somebody has agreed to buy. It stays as it was when he went to pay. */
export interface Purchase {
  /** Part of the addresses of its pages, so it can't be guessed. */
  id: string;
  basketId: string;
  countryId: number;
  lines: { articleId: number; quantity: number; price: number }[];
  goods: number;
  shipping: number;
  total: number;
  billingAddress: Address;
  deliveryAddress: Address | null;
  showroomId: number | null;
}

export interface Payment extends Purchase {
  accountId: number;
  /** Those that its basket had seen by then. */
  changes: number;
  /** An "ended" one was replaced before it was paid. */
  state: 'open' | 'paid' | 'ended';
}

export interface Order extends Purchase {
  number: number;
  placedAt: number;
  isCancelled: boolean;
}

export function purchaseOf(
  { id, countryId, lines }: Pick<Basket, 'id' | 'countryId' | 'lines'>,
  billingAddress: Address,
  { deliveryAddress = null, showroomId = null }: { deliveryAddress?: Address | null; showroomId?: number | null },
): Purchase {
  const { goods, shipping, total } = totalsOf({ countryId, lines, showroomId });
  return {
    id: randomUUID(),
    basketId: id,
    countryId,
    lines: lines.flatMap(({ articleId, quantity }) => {
      const article = articleById(articleId);
      return article ? [{ articleId, quantity, price: priceOf(countryId, article) }] : [];
    }),
    ...{ goods, shipping, total },
    billingAddress: { ...billingAddress },
    deliveryAddress: deliveryAddress && { ...deliveryAddress },
    showroomId,
  };
}

export const stages = ['RECEIVED', 'CONFIRMED', 'SHIPPED', 'COMPLETED'] as const;

/** Orders move on by themselves. */
export const stageOf = ({ placedAt }: Order, stepSeconds: number): number =>
  Math.min(stages.length - 1, Math.floor((Date.now() - placedAt) / (stepSeconds * 1000)));

export const currencyOf = ({ countryId }: Purchase): string => marketOf(countryId).currency;

/** Of one demo account: on its way, there, and cancelled. */
export function demoOrders(addresses: readonly Address[]): Order[] {
  const [home] = addresses;
  if (!home) return [];
  const day = 24 * 60 * 60 * 1000;
  const past: [age: number, isCancelled: boolean, lines: [articleId: number, quantity: number][]][] = [
    [
      day / 300,
      false,
      [
        [20011, 1],
        [40010, 2],
        [30040, 1],
      ],
    ],
    [
      23 * day,
      false,
      [
        [10040, 1],
        [10210, 1],
        [10220, 1],
        [20050, 2],
        [40050, 1],
        [40060, 3],
      ],
    ],
    [96 * day, true, [[50020, 1]]],
  ];
  return past.map(([age, isCancelled, lines], index) => ({
    ...purchaseOf(
      {
        id: randomUUID(),
        countryId: home.country_id,
        lines: lines.map(([articleId, quantity], id) => ({ id, articleId, quantity })),
      },
      home,
      { deliveryAddress: home },
    ),
    number: 260_093 - index * 31,
    placedAt: Date.now() - age,
    isCancelled,
  }));
}
