import { amountText, linePriceText } from '#blocks/basket/prices.ts';
import { StoreItemCard } from '#blocks/basket/StoreItemCard.tsx';
import { ProductType } from '#data/models/enumerations.ts';
import type { CartLineItem, StoreOrderItem } from '#data/models/store.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ResponsiveGrid } from '#ui/controls/layout/ResponsiveGrid.tsx';
import css from './StoreItemList.module.css';

export interface StoreItem {
  id: number;
  picture: string | null;
  name: string;
  price: string;
  quantity: number | null;
  size: string | null;
  isOutOfStock?: boolean;
  onTap?: () => void;
}

/** What somebody buys or has bought. */
export function StoreItemList({ items }: { items: readonly StoreItem[] }) {
  const { text } = useTexts();
  return (
    <ResponsiveGrid columns={2}>
      {items.map(({ id, quantity, size, isOutOfStock, ...card }) => (
        <StoreItemCard key={id} {...card}>
          {isOutOfStock && <span className={css.outOfStock}>{text('outOfStock')}</span>}
          {!isOutOfStock && quantity && <span>{text('quantity', quantity)}</span>}
          {size?.trim() && <span>{text('sizeText', size.trim())}</span>}
        </StoreItemCard>
      ))}
    </ResponsiveGrid>
  );
}

export const basketItem = (line: CartLineItem): StoreItem => ({
  id: line.id,
  picture: line.product?.image_link ?? null,
  name: line.product?.product_title ?? '',
  price: linePriceText(line),
  quantity: line.quantity,
  size: line.product?.variation ?? null,
  isOutOfStock: Boolean(line.error_message),
});

/** Leads back to the product. */
export const orderedItem = (item: StoreOrderItem): StoreItem => ({
  id: item.id,
  picture: item.image,
  name: item.product_name,
  price: amountText(item.price, item.currency),
  quantity: item.quantity,
  size: item.size,
  onTap: () => {
    const product = { id: item.product_id, type: productTypeOf(item), listName: item.product_name };
    void get(NavigationService).pushRoute('/productDetails', product);
  },
});

function productTypeOf({ product_type }: StoreOrderItem): ProductType {
  const type = product_type?.toUpperCase();
  if (type === 'COLLECTION') return ProductType.collection;
  return type === 'ACCESSORY' ? ProductType.accessories : ProductType.browseAccessories;
}
