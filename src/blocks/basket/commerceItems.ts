import type { Cart, StoreProduct } from '#data/models/store.ts';
import type { CommerceItem, Sale } from '#frame/analytics/commerceEvents.ts';

/** A product as the analytics service knows it. */
export const commerceItemOf = (product: StoreProduct, quantity?: number | null): CommerceItem => ({
  item_id: product.uid ?? '',
  item_name: product.product_title,
  item_category: product.collection ?? '',
  item_variant: product.variation,
  item_brand: product.brand,
  price: Number(product.price ?? 0),
  quantity,
});

export const saleOfCart = ({ line_items: lines, additional_information: summary }: Cart): Sale => ({
  currency: summary?.currency ?? '',
  value: Number(summary?.final_price) || 0,
  items: (lines ?? []).flatMap(({ product, quantity }) => (product ? [commerceItemOf(product, quantity)] : [])),
});
