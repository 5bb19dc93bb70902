import { numberOf } from '#blocks/basket/prices.ts';
import { failure, type Result, success } from '#core/Result.ts';
import type { StoreOrder } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { CartCubit, Goods } from '#frame/cart/CartCubit.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { spoken, text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { PaymentOutcome } from './openPaymentPage.ts';
import { type Ordered, type PaymentNote, paymentNotes } from './paymentNote.ts';

/** The order if it was made just now, null when there is nothing to wait for, else what keeps the user from paying. */
type Outcome = Result<StoreOrder | null, { readonly message: string }>;

type PaidBasket = Pick<PaymentNote, 'countryId' | 'cartId' | 'total' | 'items'>;

interface Collaborators {
  store: StoreRepository;
  cart: CartCubit;
  user: UserDataCubit;
  analytics: AnalyticsService;
  /** The three letters of a country; none if they can't be had. */
  countryCode: (countryId: number) => Promise<string>;
  /** Called once for each order, whoever waits for it. `hasMore` tells that the basket holds what isn't paid yet. */
  tell: (order: StoreOrder, hasMore: boolean) => void;
}

/** Sees to it that one order follows each payment, and that what was ordered leaves the basket. */
export class OrderRecorder {
  readonly #with: Collaborators;
  #isPaying = false;
  #settling: Promise<Outcome> | null = null;

  constructor(collaborators: Collaborators) {
    this.#with = collaborators;
  }

  /** Has the user pay, and makes the order once he has. */
  async follow(basket: PaidBasket, pay: () => Promise<PaymentOutcome>): Promise<Outcome> {
    // Since the basket has just changed, an earlier payment may be looked into at this moment. What comes of it must not
    // be taken for the outcome of this one.
    const earlier = await this.settle();
    if (!earlier.ok || earlier.value) return earlier;
    const userId = this.#userId;
    const country = await this.#with.countryCode(basket.countryId);
    const orders = await this.#with.store.loadOrders(country);
    if (!orders.ok) return orders;
    const earlierOrders = orders.value.map(({ id }) => id);
    const note = { ...basket, country, earlierOrders, since: Date.now(), isPaid: false, ordered: null };
    paymentNotes.write(userId, note);
    this.#isPaying = true;
    const outcome = await pay();
    this.#isPaying = false;
    if (outcome === 'success') {
      paymentNotes.write(userId, { ...note, isPaid: true });
      return this.settle();
    }
    // Should it be paid all the same, the site knows, and leads on from there when he goes to pay again.
    if (outcome) paymentNotes.forget(userId);
    return success(null);
  }

  /** Does what is still to be done for the last payment. */
  settle(): Promise<Outcome> {
    const note = this.#isPaying ? null : paymentNotes.read(this.#userId);
    if (!note) return Promise.resolve(success(null));
    this.#settling ??= this.#settle(this.#userId, note).finally(() => {
      this.#settling = null;
    });
    return this.#settling;
  }

  async #settle(userId: number, note: PaymentNote): Promise<Outcome> {
    if (note.ordered) {
      const isDone = await this.#takeOut(userId, note, note.ordered);
      return isDone ? success(null) : failure({ message: text('somethingWentWrong') });
    }
    const found = await this.#orderOf(note);
    if (found.ok && found.value) return this.#finish(userId, note, found.value);
    if (found.ok && isOld(note.since)) return this.#giveUp(userId, note);
    // The bank may still be at it. As far as anybody knows he has not paid, so he may.
    if (found.ok && !note.isPaid) return success(null);
    const message = spoken(note.isPaid ? 'paidWithoutOrder' : 'paymentIsUnclear');
    // After a sign-out there is nobody to tell.
    return failure({ message: userId === this.#userId ? message : '' });
  }

  /** Nobody will look for the order again, so whoever has paid has to know. */
  #giveUp(userId: number, { isPaid }: PaymentNote): Outcome {
    paymentNotes.forget(userId);
    if (!isPaid) return success(null);
    const message = text('errorPaymentMessage');
    showToastMessage(message);
    return failure({ message });
  }

  /** Has the order made unless it is there, which it may be although its answer was lost. */
  async #orderOf(note: PaymentNote): Promise<ApiResult<StoreOrder | null>> {
    const { countryId, country, earlierOrders, total, isPaid } = note;
    const { store } = this.#with;
    const isOwn = ({ id }: StoreOrder) => !earlierOrders.includes(id);
    const look = async () => {
      const orders = await store.loadOrders(country);
      return orders.ok ? success(orders.value.find(isOwn) ?? null) : orders;
    };
    const found = await look();
    if (!found.ok || found.value) return found;
    const made = await store.recordOrder(countryId);
    // Refused or lost: the orders tell what came of it.
    if (!made.ok) return look();
    // The payment site also says "paid" of a basket that has its order already, say from another device.
    const isOfSameBasket = isPaid && made.value.total === total;
    return isOwn(made.value) || isOfSameBasket ? made : success(null);
  }

  /** Tells of the order last: until then the note leads back to it, should the app be ended. */
  async #finish(userId: number, note: PaymentNote, order: StoreOrder): Promise<Outcome> {
    const { analytics, cart, tell } = this.#with;
    const goods = order.order_items.map(({ product_id, quantity }) => ({ product_id, quantity }));
    const isDone = await this.#takeOut(userId, note, { total: order.total, goods });
    analytics.logeCommercePurchaseEvent({
      affiliation: order.payment_method ?? '',
      currency: order.currency ?? '',
      value: order.final_total,
      shipping: order.shipping,
      transaction_id: order.transaction_id ?? '',
      items: note.items,
    });
    tell(order, isDone && Boolean(cart.state.cart?.line_items?.length));
    return success(order);
  }

  /** Answers whether nothing of an order is left in the basket. */
  async #takeOut(userId: number, note: PaymentNote, ordered: Ordered): Promise<boolean> {
    const left = await this.#leftOf(ordered, note.cartId);
    if (left) paymentNotes.write(userId, { ...note, ordered: left });
    else paymentNotes.forget(userId);
    return !left;
  }

  async #leftOf(ordered: Ordered, cartId: string | null): Promise<Ordered | null> {
    const { cart } = this.#with;
    const held = await cart.load();
    if (!held.ok) return ordered;
    const { additional_information: summary } = held.value;
    // By now it may be one that was filled anew.
    if ((summary?.cart_id ?? null) !== cartId) return null;
    const lines = held.value.line_items ?? [];
    const isInThere = ({ product_id }: Goods) => lines.some(({ product }) => !product || product.id === product_id);
    // As it was when it was paid, it goes as a whole: not every article of the order may be readable.
    const isAsPaid = numberOf(summary?.subtotal) === ordered.total && ordered.goods.every(isInThere);
    if (isAsPaid) return (await cart.clear()).ok ? null : ordered;
    const goods = await cart.takeOut(ordered.goods, held.value);
    return goods.length ? { ...ordered, goods } : null;
  }

  get #userId(): number {
    return this.#with.user.state.loggedInID;
  }
}

const isOld = (since: number): boolean => Math.abs(Date.now() - since) > 24 * 60 * 60 * 1000;
