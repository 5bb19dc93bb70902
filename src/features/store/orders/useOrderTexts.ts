import { calendarDay } from '#core/calendarDay.ts';
import type { StoreOrder } from '#data/models/store.ts';
import { useTexts } from '#l10n/useTexts.ts';

/** "Order ID: 260093" and "Order ID: 260093 | Ordered on 30 Dec 2026". */
export function useOrderTexts({ order_id, order_placed_date }: StoreOrder) {
  const { text, formatDate } = useTexts();
  const number = `${text('orderId')} ${order_id ?? 0}`;
  const day = calendarDay(order_placed_date);
  const ordered = day && `${text('orderedOn')} ${formatDate(day, 'dd MMM yyyy')}`;
  return { number, numberAndDay: [number, ordered].filter(Boolean).join(' | ') };
}
