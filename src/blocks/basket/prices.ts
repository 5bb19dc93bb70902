import type { CartLineItem, StoreProduct } from '#data/models/store.ts';

type Priced = Pick<StoreProduct, 'price' | 'discounted_price'>;

/** The digits after the point: 2 for "120.50", none for "120". */
function priceDecimals(price: string): number {
  const [, decimals, ...rest] = price.split('.');
  return rest.length ? 0 : (decimals?.length ?? 0);
}

export const hasDiscount = ({ discounted_price }: Priced): boolean => Boolean(Number(discounted_price));

/** What one piece costs. */
export const unitPrice = (product: Priced): string =>
  (hasDiscount(product) ? product.discounted_price : product.price) || '0.0';

/** Empty without a discount. */
function savedAmountPerUnit(product: Priced): string {
  if (!hasDiscount(product)) return '';
  const price = product.price || '0.0';
  return (Number(price) - Number(product.discounted_price)).toFixed(priceDecimals(price));
}

/** Such as "AED 200.00". */
export function linePriceText({ product, quantity }: CartLineItem): string {
  const price = product ? unitPrice(product) : '0';
  return storeAmountText(Number(price) * (quantity ?? 1), priceDecimals(price), product?.currency);
}

/** Such as " 41.00", to follow a word; empty without a discount. */
export function lineSavedText({ product, quantity }: CartLineItem): string {
  const saved = product ? savedAmountPerUnit(product) : '';
  return saved && storeAmountText(Number(saved) * (quantity ?? 1), priceDecimals(saved));
}

export const storeAmountText = (amount: number, decimals = 2, prefix: string | null = ''): string =>
  `${prefix ?? ''} ${storeAmountFormat(Number(amount.toFixed(decimals)))}`;

const format = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** The same in every language. One that is no number counts as nothing. */
export const storeAmountFormat = (amount: number): string => format.format(amount || 0);
