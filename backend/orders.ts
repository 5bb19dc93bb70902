/*
 * Carries a basket through payment to an order, and lists the orders. First /add_to_cart checks
 * the basket and opens a payment; then pay takes the goods out of stock and marks the payment as
 * paid; last, /order_history makes orders of paid payments. The payment's id joins these steps, as
 * the order keeps it. The state of a payment starts as 'open' and becomes 'paid' or 'ended'.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { addressOf } from './addresses.ts';
import { cartIn, isShort } from './carts.ts';
import type { Account } from './data/accounts.ts';
import { articleById, pictureOf, stockOf } from './data/baskets.ts';
import { branchesIn, branchIn } from './data/branches.ts';
import { countriesIn } from './data/countries.ts';
import { inLocale } from './data/localText.ts';
import { currencyOf, type Order, type Payment, purchaseOf, stageOf, stages } from './data/orders.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, textOf } from './values.ts';

/** From the basket to the order: handing it over for payment, recording what was paid, and the history. */
export function orderRoutes(app: FastifyInstance, store: Store): void {
  // With the stock check it only looks whether the basket can be delivered; without, it is to be paid.
  app.post('/add_to_cart', request => {
    const account = signedInAccount(store, request);
    const { basket } = account;
    const query = queryOf(request);
    const paid = paymentOf(store, account);
    if (!basket.lines.length) throw new Refusal(422, 'empty_basket', 'There is nothing in this basket.');
    // Goods already paid for have left the stock, so checking them again could refuse the user's
    // own purchase.
    if (!paid && basket.lines.some(line => isShort(store, line))) throw new Refusal(422, 'out_of_stock');
    const billing = ownAddress(account, query.billing_address_id);
    // Naming a showroom means pick-up, and then no delivery address is looked for.
    const isPickUp = textOf(query.showroom_cxp_id) !== '';
    const delivery = isPickUp ? null : ownAddress(account, query.delivery_address_id);
    if (delivery && delivery.country_id !== basket.countryId) throw new Refusal(422, 'other_store');
    basket.showroomId = isPickUp ? showroomNumber(store, basket.countryId, textOf(query.showroom_cxp_id)) : null;
    // The mere check ends here, with no page to pay on. It opens no payment and doesn't ask for a
    // confirmed phone number, but the choice of showroom above is already kept in the basket.
    if (query.check_stock_availability === 'true') return checkedCart(store, request, account, null);

    if (delivery && !addressOf(request, account, delivery).verified) {
      throw new Refusal(422, 'unverified_phone', 'The phone number of the delivery address is not confirmed.');
    }
    // Leaves at most one open payment per account. Whoever still has an older page open can't pay
    // there, as pay refuses an ended payment.
    for (const payment of store.data.payments) {
      if (payment.accountId === account.id && payment.state === 'open') payment.state = 'ended';
    }
    // A paid purchase is used again with its old id, so the page leads to a payment that pay
    // reports as paid without touching the stock.
    const purchase = paid ?? purchaseOf(basket, billing, { deliveryAddress: delivery, showroomId: basket.showroomId });
    if (!paid) {
      // The basket's `changes` is stored with it, so that paymentOf can later tell whether the
      // basket is still the same.
      store.data.payments.push({ ...purchase, accountId: account.id, changes: basket.changes, state: 'open' });
    }
    const page = `/api/pages/payment?payment=${purchase.id}&locale=${localeOf(request)}`;
    return checkedCart(store, request, account, page);
  });

  // Makes an order for each payment in the country that has none yet, and answers that of the last one.
  app.post('/order_history', request => {
    const account = signedInAccount(store, request);
    const country = numberOf(queryOf(request).country_id);
    const missing = store.data.payments.filter(
      payment => payment.accountId === account.id && payment.countryId === country && isWithoutOrder(account, payment),
    );
    // The three fields taken out belong to the payment and have no place in the order.
    for (const { accountId, changes, state, ...purchase } of missing) {
      const number = store.data.nextOrderNumber++;
      // Each order goes to the front, so the last one made is the first of the list.
      account.orders.unshift({ ...purchase, number, placedAt: Date.now(), isCancelled: false });
    }
    const [order] = account.orders;
    // Looking at the order alone wouldn't do: an older one could stand first although nothing was
    // missing.
    if (!missing.length || !order) throw new Refusal(422, 'not_paid', 'There is no payment without an order.');
    return orderIn(store, request, account, order);
  });

  app.get('/order_histories', request => {
    const account = signedInAccount(store, request);
    // Has to be read before the query is replaced below.
    const country = textOf(queryOf(request).country);
    // This call alone doesn't say its language.
    request.query = { locale: account.locale };
    const asked = countriesIn('en').find(({ iso3_code }) => iso3_code === country);
    // Without a country all orders are listed; an unknown code matches none and gives an empty
    // list.
    return account.orders
      .filter(({ countryId }) => !country || countryId === asked?.id)
      .map(order => orderIn(store, request, account, order));
  });
}

/**
 * An account without orders passes the second test, as `every` holds for an empty list.
 */
const isWithoutOrder = ({ orders }: Account, { id, state }: Payment): boolean =>
  state === 'paid' && orders.every(order => order.id !== id);

/** The one that needn't be made again: its order is still missing, and the basket is as it was then. */
function paymentOf(store: Store, account: Account): Payment | undefined {
  const { id, changes } = account.basket;
  return store.data.payments.find(
    payment => payment.basketId === id && payment.changes === changes && isWithoutOrder(account, payment),
  );
}

/** Tells what the order costs and where it is paid, and leaves out what is known from the basket itself. */
function checkedCart(store: Store, request: FastifyRequest, account: Account, page: string | null) {
  // If there is no cart, the spreads add nothing and the answer still has the basket's id and the
  // page.
  const { additional_information: summary } = cartIn(store, request, account) ?? {};
  const { country_id, total_items, ...costs } = { ...summary };
  return { additional_information: { ...costs, cart_id: account.basket.id, redirect_url: page }, addresses: [] };
}

function orderIn(store: Store, request: FastifyRequest, account: Account, order: Order) {
  const locale = localeOf(request);
  const stage = stageOf(order, store.data.facts.order_step_seconds);
  const placed = new Date(order.placedAt).toISOString();
  const times = { created_at: placed, updated_at: placed };
  // Stages are compared by their place in the list, so their order there matters. A cancelled
  // order or a pick-up has no tracking at any stage.
  const isSent = !order.isCancelled && !order.showroomId && stage >= stages.indexOf('SHIPPED');
  // Amounts are kept in hundredths: 12550 is shown as 125.5.
  return {
    ...{ id: order.number, user_id: account.id, order_id: order.number, ...times },
    total: order.goods / 100,
    shipping: order.shipping / 100,
    final_total: order.total / 100,
    currency: currencyOf(order),
    order_status: order.isCancelled ? 'CANCELLED' : stages[stage],
    order_status_changed_date: placed,
    tracking_id: isSent ? `TR${order.number}` : null,
    tracking_link: isSent ? `/api/pages/tracking/${order.id}?locale=${locale}` : null,
    payment_method: 'Card',
    transaction_id: order.id,
    date_added: placed,
    payment_status: 'PAID',
    order_placed_date: placed,
    order_items: order.lines.flatMap(({ articleId, quantity, price }, index) => {
      const article = articleById(articleId);
      // A line whose article can't be found is left out, and the others keep their numbers: of
      // three lines without the second, 1 and 3 remain. The totals come from the order and don't
      // change.
      if (!article) return [];
      const { product, size } = article;
      return {
        ...{ id: index + 1, order_history_id: order.number, ...times, quantity, size, product_id: articleId },
        part_number: String(articleId),
        product_name: inLocale(product.name, locale),
        price: price / 100,
        subtotal: (price * quantity) / 100,
        image: pictureOf(store.brand, product),
        currency: currencyOf(order),
        product_type: product.category === 'accessories' ? 'Accessory' : 'Collection',
      };
    }),
    billing_address: addressOf(request, account, order.billingAddress),
    delivery_address: order.deliveryAddress && addressOf(request, account, order.deliveryAddress),
    showroom: order.showroomId && branchIn(locale, store.brand, order.countryId, order.showroomId),
  };
}

/**
 * An absent id and one from another account are refused alike.
 */
function ownAddress({ addresses }: Account, id: unknown) {
  const address = addresses.find(own => own.id === numberOf(id));
  if (!address) throw new Refusal(422, 'unknown_address', 'This order needs an address of the user.');
  return address;
}

function showroomNumber(store: Store, countryId: number, cxpId: string): number {
  // Turns the showroom's cxp_id from the query into the id that basket and order keep. Only
  // branches in the basket's country that are showrooms count.
  const showroom = branchesIn('en', store.brand, countryId, [0, 0], 0).find(
    ({ cxp_id, categories }) => cxp_id === cxpId && categories.includes('showroom'),
  );
  if (!showroom) throw new Refusal(422, 'unknown_showroom', 'There is no such showroom in this country.');
  return showroom.id;
}

/** Takes what was paid out of stock, unless others were faster. */
export function pay(store: Store, paymentId: string): boolean {
  const payment = store.data.payments.find(({ id }) => id === paymentId);
  // Paying twice is harmless to the stock: a paid payment answers true at once, while an ended or
  // unknown one answers false.
  if (payment?.state !== 'open') return payment?.state === 'paid';
  const { stock } = store.data;
  // What would be left is worked out for all lines before anything is written. With 5 in stock and
  // 2 ordered, 3 are left; with 1 in stock, the result is -1.
  const sold = payment.lines.flatMap(({ articleId, quantity }) => {
    const article = articleById(articleId);
    return article ? [{ articleId, left: stockOf(stock, article) - quantity }] : [];
  });
  // One short line fails the whole payment, which stays open with the stock as it was.
  if (sold.some(({ left }) => left < 0)) return false;
  // Nothing is awaited between the check and this step, so no other request can take the goods in
  // between.
  for (const { articleId, left } of sold) stock.set(articleId, left);
  payment.state = 'paid';
  return true;
}
