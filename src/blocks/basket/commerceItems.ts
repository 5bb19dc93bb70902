import type { Cart, CartLineItem, StoreProduct } from '#data/models/store.ts';
import type { CommerceItem, Sale } from '#frame/analytics/commerceEvents.ts';
import { numberOf } from './prices.ts';

/** A product as the analytics service knows it. In a basket it goes by other numbers, which the caller gives. */
export const commerceItemOf = (
  product: StoreProduct | null,
  own: Partial<Pick<CommerceItem, 'item_id' | 'quantity'>> = {},
): CommerceItem => ({
  item_id: product?.uid ?? '',
  item_name: product?.product_title ?? '',
  item_category: product?.collection ?? '',
  item_variant: product?.variation,
  item_brand: product?.brand,
  price: numberOf(product?.price),
  ...own,
});

export const saleOfCart = ({ line_items: lines, additional_information: summary }: Cart): Sale => ({
  currency: summary?.currency ?? '',
  value: numberOf(summary?.final_price) || 0,
  items: itemsOfLines(lines ?? []),
});

export const itemsOfLines = (lines: readonly CartLineItem[]): CommerceItem[] =>
  lines.map(({ id, product, quantity }) => commerceItemOf(product, { item_id: String(id), quantity }));
