/*
 * Turns the status text of an order into a badge. Statuses in the table get a translated label and
 * their own colours, while others keep their wording, put through capital word by word, and pass
 * no colours on.
 */
import type { StoreOrder } from '#data/models/store.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DefaultBadge } from '#ui/controls/badges/DefaultBadge.tsx';

/** How far an order is. */
export function OrderStatusChip({ order }: { order: StoreOrder }) {
  const { text, capital } = useTexts();
  // Trimmed here and upper-cased for the lookup, so " shipped " finds SHIPPED. A missing or blank
  // status leaves no words and reads as unknown.
  const status = order.order_status?.trim() ?? '';
  const known = statuses[status.toUpperCase()];
  const label = known ? text(known.label) : status.split(/\s+/).map(capital).join(' ') || text('unknown');
  return <DefaultBadge label={label} color={known?.color} textColor={known?.textColor} />;
}

/**
 * Keys must be in upper case, or the lookup misses them.
 */
const statuses: Readonly<Record<string, { label: TextKey; textColor: string; color: string }>> = {
  RECEIVED: { label: 'received', textColor: '#0059b8', color: '#daecff' },
  CONFIRMED: { label: 'confirmed', textColor: '#595959', color: '#ebebeb' },
  SHIPPED: { label: 'shipped', textColor: '#8a5400', color: '#fff3e1' },
  COMPLETED: { label: 'delivered', textColor: '#156b39', color: '#d5f6e3' },
  CANCELLED: { label: 'cancelled', textColor: '#a83224', color: '#fde9e7' },
};
