import { itemsOfLines } from '#blocks/basket/commerceItems.ts';
import { failure, type Result, success } from '#core/Result.ts';
import type { CartLineItem, StoreOrder } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { CartCubit, Goods } from '#frame/cart/CartCubit.ts';
import { isRefusal, mayHaveBeenDone } from '#frame/network/failures.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { spokenTexts } from '#l10n/spokenTexts.ts';
import { currentTexts, text } from '#l10n/texts.ts';
import type { PaymentOutcome } from './openPaymentPage.ts';

/**
 * What the device remembers of a payment, over a lost connection, a restart and the user's signing out:
 * - "open": he was led to the payment site, and nobody has said yet what came of it;
 * - "paid": the site has said so, and the order is missing;
 * - "ordered": the order is made, and its goods may still lie in the basket.
 *
 * One that he has given up or that was refused is forgotten. Should it be paid all the same, the site knows, and leads
 * on from there when he goes to pay again.
 */
type Payment = SentPayment | OrderedBasket;

interface PaidBasket {
  readonly countryId: number;
  readonly cartId: string | null;
}

interface SentPayment extends PaidBasket {
  readonly state: 'open' | 'paid';
  readonly since: number;
  /** Those that were there before the backend was asked for the order of this one. */
  readonly earlierOrders?: readonly number[];
}

interface OrderedBasket {
  readonly state: 'ordered';
  readonly cartId: string | null;
  readonly goods: readonly Goods[];
}

/** What the user is told when a payment still keeps him from the next one. */
interface Obstacle {
  readonly message: string;
  /** Nobody will try again, so he has to know. */
  readonly isFinal?: boolean;
}

/** The order if it was made just now, or null when there is nothing to wait for. */
type Outcome = Result<StoreOrder | null, Obstacle>;

interface Collaborators {
  store: StoreRepository;
  cart: CartCubit;
  user: UserDataCubit;
  analytics: AnalyticsService;
  /** The three letters of a country, if they can be had. */
  countryCode: (countryId: number) => Promise<string | null>;
}

/** Sees to it that one order follows each payment, and that what was ordered leaves the basket. */
export class OrderRecorder {
  readonly #with: Collaborators;
  #isPaying = false;
  #settling: Promise<Outcome> | null = null;

  constructor(collaborators: Collaborators) {
    this.#with = collaborators;
  }

  /** Whoever has begun something here hears what comes of it. */
  get isBusy(): boolean {
    return this.#isPaying || this.#settling !== null;
  }

  /** Has the user pay, and makes the order once he has. */
  async follow(basket: PaidBasket, pay: () => Promise<PaymentOutcome>): Promise<Outcome> {
    const place = this.#place;
    const remember = (state: 'open' | 'paid') => write(place, { ...basket, state, since: Date.now() });
    this.#isPaying = true;
    // What is being found out about an earlier one must not be taken for this one's outcome.
    await this.#settling;
    remember('open');
    const outcome = await pay();
    this.#isPaying = false;
    if (outcome === 'success') {
      remember('paid');
      return this.settle();
    }
    if (outcome) forget(place);
    return success(null);
  }

  /** Does what is still to be done for the last payment. */
  settle(): Promise<Outcome> {
    if (this.#isPaying) return Promise.resolve(success(null));
    this.#settling ??= this.#settle().finally(() => {
      this.#settling = null;
    });
    return this.#settling;
  }

  async #settle(): Promise<Outcome> {
    const place = this.#place;
    const payment = read(place);
    switch (payment?.state) {
      case 'open':
        return this.#findOut(place, payment);
      case 'paid':
        return this.#makeOrder(place, payment);
      case 'ordered': {
        const isDone = await this.#takeOut(place, payment);
        return isDone ? success(null) : failure({ message: text('somethingWentWrong') });
      }
      default:
        return success(null);
    }
  }

  /** It may have been paid. An order that was there before is that of another payment. */
  async #findOut(place: string, payment: SentPayment): Promise<Outcome> {
    const { countryId, since } = payment;
    const earlierOrders = payment.earlierOrders ?? (await this.#ordersIn(countryId));
    if (!earlierOrders) return success(null);
    // The next answer may be lost, and with it that the order is new.
    write(place, { ...payment, earlierOrders });
    const result = await this.#with.store.recordOrder(countryId);
    if (result.ok && !earlierOrders.includes(result.value.id)) return this.#finish(place, payment, result.value);
    if (result.ok || isRefusal(result.failure) || isOld(since)) forget(place);
    return success(null);
  }

  async #ordersIn(countryId: number): Promise<readonly number[] | null> {
    const country = await this.#with.countryCode(countryId);
    const result = country ? await this.#with.store.loadOrders(country) : null;
    return result?.ok ? result.value.map(({ id }) => id) : null;
  }

  async #makeOrder(place: string, payment: SentPayment): Promise<Outcome> {
    const result = await this.#with.store.recordOrder(payment.countryId);
    if (result.ok) return this.#finish(place, payment, result.value);
    const hasArrived = isRefusal(result.failure) || mayHaveBeenDone(result.failure);
    if (hasArrived && isOld(payment.since)) {
      forget(place);
      return failure({ message: text('errorPaymentMessage'), isFinal: true });
    }
    // After a sign-out there is nobody to tell.
    const message = result.failure.message && spokenTexts.paidWithoutOrder[currentTexts().locale];
    return failure({ message });
  }

  async #finish(place: string, { cartId }: SentPayment, order: StoreOrder): Promise<Outcome> {
    const goods = order.order_items.map(({ product_id, quantity }) => ({ product_id, quantity }));
    await this.#takeOut(place, { state: 'ordered', cartId, goods }, order);
    return success(order);
  }

  /** Answers whether nothing of an order is left in the basket. One that was made just now is reported. */
  async #takeOut(place: string, basket: OrderedBasket, order?: StoreOrder): Promise<boolean> {
    const { cart, analytics } = this.#with;
    write(place, basket);
    const held = await cart.load();
    if (order) analytics.logeCommercePurchaseEvent(purchaseOf(order, (held.ok && held.value.line_items) || []));
    // By now it may be the basket of somebody else, or one that was filled anew.
    if (!held.ok || place !== this.#place) return false;
    const isSame = held.value.additional_information?.cart_id === basket.cartId;
    const goods = isSame ? await cart.takeOut(basket.goods, held.value) : [];
    if (goods.length) write(place, { ...basket, goods });
    else forget(place);
    return !goods.length;
  }

  get #place(): string {
    return `payment_of_${this.#with.user.state.loggedInID}`;
  }
}

const write = (place: string, payment: Payment) => void preferences.set(place, JSON.stringify(payment));
const read = (place: string): Payment | null => JSON.parse(preferences.text(place) ?? 'null');
const forget = (place: string) => void preferences.remove(place);

const isOld = (since: number): boolean => Math.abs(Date.now() - since) > 24 * 60 * 60 * 1000;

/** The basket knows more about the goods than the order does. */
const purchaseOf = (order: StoreOrder, lines: readonly CartLineItem[]) => ({
  affiliation: order.payment_method ?? '',
  currency: order.currency ?? '',
  value: order.final_total,
  shipping: order.shipping,
  transaction_id: order.transaction_id ?? '',
  items: itemsOfLines(
    lines.filter(({ product }) => order.order_items.some(({ product_id }) => product_id === product?.id)),
  ),
});
