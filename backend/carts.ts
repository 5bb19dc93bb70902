/*
 * Serves the basket of the signed-in user: reads it, adds an article, changes or deletes a line,
 * and empties it. The basket belongs to the account and the handlers change it there, after the
 * line and the stock have been checked. Stock is only compared here and not taken, so a line that
 * once fitted can become short later, and reading the basket marks such lines. cartIn puts the
 * answer together from lineIn for the lines and summaryOf for the sums.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { bookOf } from './addresses.ts';
import type { Account } from './data/accounts.ts';
import {
  articleById,
  type Basket,
  type BasketLine,
  emptyBasket,
  itemCountOf,
  productIn,
  stockOf,
  totalsOf,
} from './data/baskets.ts';
import { branchIn } from './data/branches.ts';
import { inLocale } from './data/localText.ts';
import { marketOf, priceText } from './data/markets.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf } from './values.ts';

/** The basket of a user. Every call that changes it answers the whole. */
export function cartRoutes(app: FastifyInstance, store: Store): void {
  for (const path of ['/carts', '/carts/view']) {
    app.get(path, request => cartIn(store, request, signedInAccount(store, request)));
  }

  app.post('/carts/add_item', request => {
    const account = signedInAccount(store, request);
    const { product_id, quantity } = queryOf(request);
    const articleId = numberOf(product_id);
    // A basket without lines is replaced, which gives it a new id, no showroom and the country of
    // the store last visited. So the refusal below only meets a basket that still holds goods from
    // another country.
    if (!account.basket.lines.length) account.basket = emptyBasket(account.storeCountryId);
    if (account.basket.countryId !== account.storeCountryId) throw new Refusal(422, 'other_store');
    const { lines } = account.basket;
    const line = lines.find(other => other.articleId === articleId);
    // The request adds to what is there, so the stock has to cover the sum. With 2 in the line, 3
    // more asked for and 4 left, wanted is 5: the request is refused and the line stays at 2.
    const wanted = (line?.quantity ?? 0) + wantedQuantity(quantity);
    refuseBeyondStock(store, articleId, wanted);
    if (line) line.quantity = wanted;
    else lines.push({ id: store.data.nextCartLineId++, articleId, quantity: wanted });
    account.basket.changes++;
    return cartIn(store, request, account);
  });

  app.post('/carts/manage_items', request => {
    const account = signedInAccount(store, request);
    const { type, item_id, quantity } = queryOf(request);
    // Searched only in the user's own basket, so the id of somebody else's line ends in the 404.
    const line = account.basket.lines.find(({ id }) => id === numberOf(item_id));
    if (!line) throw new Refusal(404, 'unknown_item', 'There is no such line in this basket.');
    if (type === 'delete') {
      account.basket.lines = account.basket.lines.filter(other => other !== line);
    } else {
      // Here the quantity replaces the old one instead of adding to it. Every type other than
      // 'delete' comes this way.
      refuseBeyondStock(store, line.articleId, wantedQuantity(quantity));
      line.quantity = wantedQuantity(quantity);
    }
    account.basket.changes++;
    return cartIn(store, request, account);
  });

  app.post('/clear_cart', request => {
    const account = signedInAccount(store, request);
    // Unlike deleting the last line, this also drops the chosen showroom and gives the basket a
    // new id.
    account.basket = emptyBasket(account.storeCountryId);
    return {};
  });
}

function wantedQuantity(value: unknown): number {
  const quantity = numberOf(value);
  if (quantity < 1) throw new Refusal(422, 'invalid_quantity', 'The quantity is a number from 1 on.');
  return quantity;
}

/**
 * Expects the whole quantity that the line would have, not just the added part. Exactly as many as
 * are left is still allowed.
 */
function refuseBeyondStock(store: Store, articleId: number, wanted: number): void {
  const article = articleById(articleId);
  if (!article) throw new Refusal(404, 'unknown_product', 'The store has no such product.');
  const left = stockOf(store.data.stock, article);
  if (wanted > left) throw shortage(left);
}

/**
 * With 3 left the code is 'out_of_stock', with 0 it is 'sold_out'. Besides being thrown, the
 * refusal also lends its message to a basket line in lineIn.
 */
const shortage = (left: number) => new Refusal(422, left ? 'out_of_stock' : 'sold_out');

/** Others may have bought meanwhile what lies in a basket. */
export const isShort = (store: Store, { articleId, quantity }: BasketLine): boolean => {
  const article = articleById(articleId);
  // An article that no longer exists counts as short.
  return !article || quantity > stockOf(store.data.stock, article);
};

/** Null for an empty one. */
export function cartIn(store: Store, request: FastifyRequest, account: Account) {
  const { basket } = account;
  if (!basket.lines.length) return null;
  const locale = localeOf(request);
  const showroom = basket.showroomId && branchIn(locale, store.brand, basket.countryId, basket.showroomId);
  return {
    line_items: basket.lines.map(line => ({ line_item: lineIn(store, locale, basket, line) })),
    additional_information: summaryOf(locale, basket),
    addresses: bookOf(request, account, ({ country_id }) => country_id === basket.countryId),
    showroom: showroom || null,
  };
}

function lineIn(store: Store, locale: string, { countryId }: Basket, line: BasketLine) {
  const article = articleById(line.articleId);
  // Without an article nothing is left, so the line stays in the answer without a product and with
  // the 'sold_out' message.
  const left = article ? stockOf(store.data.stock, article) : 0;
  return {
    id: line.id,
    quantity: line.quantity,
    product: article && { product: productIn(locale, store.brand, countryId, article, left) },
    error_message: isShort(store, line) ? shortage(left).messageIn(locale) : null,
  };
}

function summaryOf(locale: string, basket: Basket) {
  // These sums are in hundredths. The two discount fields are divided by 100 into plain numbers,
  // the others pass through priceText: 50000 full and 45000 for the goods make a total_discount of
  // 50.
  const { full, goods, weight, shipping, total, vat } = totalsOf(basket);
  const market = marketOf(basket.countryId);
  const vatInfo = { en: `incl. ${market.vat}% VAT`, ar: `شامل الضريبة ${market.vat}%` };
  return {
    total_witout_discount: full / 100,
    total_discount: (full - goods) / 100,
    final_price: priceText(goods),
    currency: market.currency,
    total_items: itemCountOf(basket.lines),
    country_id: basket.countryId,
    vat_info: market.vat ? inLocale(vatInfo, locale) : '',
    vat: priceText(vat),
    subtotal: priceText(goods),
    all_products_weight: weight.toFixed(1),
    shipping_cost: priceText(shipping),
    total: priceText(total),
  };
}
