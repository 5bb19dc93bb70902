/*
 * Describes baskets and the articles in them, and works out stock, prices and totals. An article
 * is not stored anywhere: articlesOf derives it from a product and its sizes, and articleById
 * finds it again from the id alone. Basket lines therefore hold just an article id and a quantity,
 * and price and weight are looked up whenever totals are needed. Amounts stay in hundredths until
 * priceText turns them into text.
 */
import { randomUUID } from 'node:crypto';
import { type Brand, brandNames } from './brand.ts';
import { inLocale } from './localText.ts';
import { amountIn, marketOf, priceText, shippingIn } from './markets.ts';
import { categories, type Product, productById } from './products.ts';

export interface Basket {
  /** A new one with each basket, so that none can be paid twice. */
  id: string;
  /**
   * The country whose prices, shipping and VAT apply to all lines. It stays as it is when the user
   * visits another store.
   */
  countryId: number;
  lines: BasketLine[];
  /** How often its goods have changed. */
  changes: number;
  /** Where the goods will be picked up, unless they are delivered. */
  showroomId: number | null;
}

export interface BasketLine {
  id: number;
  /**
   * Adding the same article again raises the quantity of its line, so an article has one line at
   * most.
   */
  articleId: number;
  quantity: number;
}

export const emptyBasket = (countryId: number): Basket => ({
  id: randomUUID(),
  countryId,
  lines: [],
  changes: 0,
  showroomId: null,
});

/** A product in one of its sizes. */
export interface Article {
  id: number;
  product: Product;
  size: string;
}

/**
 * Product 305 with the sizes S and M gives the ids 3050 and 3051. A product can have ten sizes at
 * most, as an eleventh would get the first id of product 306. Changing the order of the sizes
 * would make ids in existing baskets mean other sizes.
 */
export const articlesOf = (product: Product): Article[] =>
  Object.keys(product.stock).map((size, index) => ({ id: product.id * 10 + index, product, size }));

export function articleById(id: number): Article | undefined {
  const product = productById(Math.floor(id / 10));
  return product && articlesOf(product).find(article => article.id === id);
}

/** How many are left of each article, once some are sold. */
export type Stock = Map<number, number>;

/**
 * The map wins over the initial stock of the product, even with 0, which means sold out. An
 * article that is not in the map still has its initial stock.
 */
export const stockOf = (stock: Stock, { id, product, size }: Article): number =>
  stock.get(id) ?? product.stock[size] ?? 0;

/** What one costs now, in hundredths. */
export const priceOf = (countryId: number, { product }: Article): number =>
  amountIn(countryId, product.reduced ?? product.price);

/**
 * Counts pieces, not lines: quantities of 2 and 3 make 5.
 */
export const itemCountOf = (lines: readonly BasketLine[]): number =>
  lines.reduce((count, { quantity }) => count + quantity, 0);

export const pictureOf = (brand: Brand, { picture }: Product, view: 'whole' | 'detail' = 'whole'): string =>
  `/api/pictures/products/${brand}/${picture}-${view}.svg`;

export function productIn(locale: string, brand: Brand, countryId: number, article: Article, left: number) {
  const { id, product, size } = article;
  const isAccessory = product.category === 'accessories';
  return {
    id,
    uid: `${brandNames[brand].slice(0, 2).toUpperCase()}-${id}`,
    brand: brandNames[brand],
    product_title: inLocale(product.name, locale),
    currency: marketOf(countryId).currency,
    price: priceText(amountIn(countryId, product.price)),
    discounted_price: product.reduced === null ? '' : priceText(amountIn(countryId, product.reduced)),
    collection: product.category === 'accessories' ? '' : inLocale(categories[product.category], locale),
    link: `https://${brand}.example.com/store/${isAccessory ? 'accessories' : 'collection'}/${product.picture}`,
    image_link: pictureOf(brand, product),
    additional_image_link_1: pictureOf(brand, product, 'detail'),
    product_id: `${isAccessory ? 'AC' : 'CO'}${id}`,
    description: inLocale(product.about, locale),
    availability: left > 0 ? '' : inLocale({ en: 'Out of stock', ar: 'غير متوفر' }, locale),
    quantity: left,
    variation: size,
    active: true,
  };
}

/** What a basket costs, in hundredths. */
export function totalsOf({ countryId, lines, showroomId }: Pick<Basket, 'countryId' | 'lines' | 'showroomId'>) {
  let [full, goods, weight] = [0, 0, 0];
  for (const { articleId, quantity } of lines) {
    const article = articleById(articleId);
    // A line whose article is gone adds neither price nor weight.
    if (!article) continue;
    full += amountIn(countryId, article.product.price) * quantity;
    goods += priceOf(countryId, article) * quantity;
    weight += article.product.weight * quantity;
  }
  // Goods that are picked up at a showroom cost no shipping, and neither does an empty basket.
  const shipping = showroomId || lines.length === 0 ? 0 : shippingIn(countryId, weight);
  const { vat } = marketOf(countryId);
  // The prices already contain the VAT, so it is taken out of the goods and not added to the
  // total. With 5%, goods of 10500 contain 10500 * 5 / 105 = 500.
  return { full, goods, weight, shipping, total: goods + shipping, vat: Math.round((goods * vat) / (100 + vat)) };
}
