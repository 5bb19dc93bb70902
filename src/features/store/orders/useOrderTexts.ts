/*
 * Builds the texts that name an order, by its number alone or with the day it was placed. Without
 * a day, the separator goes too.
 */
import type { StoreOrder } from '#data/models/store.ts';
import { formatDayOfMoment } from '#l10n/formatDay.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';

/** "Order ID: 260093" and "Order ID: 260093 | Ordered on 30 Dec 2026". */
export function useOrderTexts(order: StoreOrder) {
  const { text } = useTexts();
  const number = orderNumberText(order);
  const day = formatDayOfMoment(order.order_placed_date);
  const ordered = day && `${text('orderedOn')} ${day}`;
  return { number, numberAndDay: [number, ordered].filter(Boolean).join(' | ') };
}

/**
 * Uses the plain text function, not the hook, so code outside components can call it.
 */
export const orderNumberText = ({ order_id }: StoreOrder): string => `${text('orderId')} ${order_id ?? 0}`;
