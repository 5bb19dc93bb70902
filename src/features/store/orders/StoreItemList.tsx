/*
 * Draws store items as a grid of cards, whether they lie in a basket or have been ordered. Two
 * mappers bring basket lines and order items into one common shape, which the list draws without
 * knowing where it came from. Of the two, only the mapper for ordered items adds a tap handler,
 * which opens the product page.
 */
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
  /**
   * Becomes the React key, so it has to be unique within one list.
   */
  id: number;
  picture: string | null;
  name: string;
  /**
   * Finished text, not a number to calculate with.
   */
  price: string;
  quantity: number | null;
  /**
   * Shown trimmed; null or blank shows nothing.
   */
  size: string | null;
  /** Why it can't be bought as it is. */
  fault?: string | null;
  onTap?: () => void;
}

/** What somebody buys or has bought. */
export function StoreItemList({ items }: { items: readonly StoreItem[] }) {
  const { text } = useTexts();
  return (
    <ResponsiveGrid columns={2}>
      {items.map(({ id, quantity, size, fault, ...card }) => (
        <StoreItemCard key={id} {...card}>
          {quantity && <span>{text('quantity', quantity)}</span>}
          {size?.trim() && <span>{text('sizeText', size.trim())}</span>}
          {fault && <span className={css.fault}>{fault}</span>}
        </StoreItemCard>
      ))}
    </ResponsiveGrid>
  );
}

/**
 * A line without a product still gives a card, with an empty name and no picture.
 */
export const basketItem = (line: CartLineItem): StoreItem => ({
  id: line.id,
  picture: line.product?.image_link ?? null,
  name: line.product?.product_title ?? '',
  price: linePriceText(line),
  quantity: line.quantity,
  size: line.product?.variation ?? null,
  fault: line.error_message,
});

/** Leads back to the product, where the order names it. */
export function orderedItem(item: StoreOrderItem): StoreItem {
  const { id, product_id: productId, product_name: name, image: picture, price, quantity, size } = item;
  // The id in here is that of the product and hides the id of the order item above.
  const open = (id: number) =>
    get(NavigationService).pushRoute('/productDetails', { id, type: productTypeOf(item), listName: name });
  // The card keeps the id of the order item as its key. Where the product id is null there is no
  // handler to tap.
  return {
    ...{ id, picture, name, quantity, size },
    price: amountText(price, item.currency),
    onTap: productId === null ? undefined : () => void open(productId),
  };
}

/**
 * Case doesn't matter, so "Accessory" gives accessories. Other values, a missing one included, end
 * as browseAccessories.
 */
function productTypeOf({ product_type }: StoreOrderItem): ProductType {
  const type = product_type?.toUpperCase();
  if (type === 'COLLECTION') return ProductType.collection;
  return type === 'ACCESSORY' ? ProductType.accessories : ProductType.browseAccessories;
}
