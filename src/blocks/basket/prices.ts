import type { CartLineItem, StoreProduct } from '#data/models/store.ts';

type Priced = Pick<StoreProduct, 'price' | 'discounted_price'>;

/** As the backend tells it: decimal texts of baskets and products, numbers of orders. */
export type Amount = string | number | null | undefined;

/** Such as "AED 200.00". An amount that can't be read is shown as it came. */
export function amountText(amount: Amount, currency: string | null | undefined, quantity = 1): string {
  const value = numberOf(amount) * quantity;
  const shown = Number.isNaN(value) ? amount : storeAmountText(value);
  return `${currency ?? ''} ${shown}`.trim();
}

export const hasDiscount = ({ price, discounted_price }: Priced): boolean =>
  Boolean(numberOf(discounted_price)) && numberOf(discounted_price) !== numberOf(price);

/** What one piece costs. */
export const unitPrice = (product: Priced): Amount => (hasDiscount(product) ? product.discounted_price : product.price);

export const linePriceText = ({ product, quantity }: CartLineItem): string =>
  product ? amountText(unitPrice(product), product.currency, quantity ?? 1) : '';

/** Such as "41.00"; empty without a discount. */
export function lineSavedText({ product, quantity }: CartLineItem): string {
  if (!product || !hasDiscount(product)) return '';
  const saved = numberOf(product.price) - numberOf(product.discounted_price);
  return Number.isNaN(saved) ? '' : storeAmountText(saved * (quantity ?? 1));
}

/** Thousands may be set apart by commas. */
export const numberOf = (amount: Amount): number => Number(String(amount || 0).replace(/,(?=\d{3}\b)/g, ''));

/** Computing leaves crumbs: to a computer, three times 10.075 is less than 30.225, and would be rounded down. */
const storeAmountText = (amount: number): string => storeAmountFormat.format(Number(amount.toFixed(4)));

/** The same in every language. */
const storeAmountFormat = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
