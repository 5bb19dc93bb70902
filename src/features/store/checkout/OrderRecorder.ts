import { saleOfCart } from '#blocks/basket/commerceItems.ts';
import { failure, type Result, success } from '#core/Result.ts';
import type { Cart, StoreOrder } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { CartCubit } from '#frame/cart/CartCubit.ts';
import type { PaymentStatus } from '#frame/navigation/routeArgs.ts';
import { type ApiFailure, isRefusal } from '#frame/network/failures.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { spokenTexts } from '#l10n/spokenTexts.ts';
import { currentTexts } from '#l10n/texts.ts';

interface PaidBasket {
  readonly countryId: number;
  readonly cartId: string | null;
}

/** One that the user has been led to, until its order is made. */
interface SentPayment extends PaidBasket {
  /** The payment site has said so; otherwise only the backend knows. */
  readonly isPaid: boolean;
  readonly sentAt: number;
}

/** The order and the basket that it came from, or null when nothing was paid. */
type Outcome = Result<{ order: StoreOrder; cartId: string | null } | null, ApiFailure>;

interface Collaborators {
  store: StoreRepository;
  cart: CartCubit;
  user: UserDataCubit;
  analytics: AnalyticsService;
}

/**
 * Sees to it that one order and an empty basket follow each payment. The device remembers a payment until then: over a
 * lost connection, a restart and the user's signing out.
 */
export class OrderRecorder {
  readonly #with: Collaborators;
  #isPaying = false;
  #settling: Promise<Outcome> | null = null;

  constructor(collaborators: Collaborators) {
    this.#with = collaborators;
  }

  /** Waits for a payment that the user is about to make, and for what follows it. */
  async follow(basket: PaidBasket, payment: Promise<PaymentStatus | undefined>): Promise<Outcome> {
    const place = this.#place;
    const remember = (isPaid: boolean) => write(place, { ...basket, isPaid, sentAt: Date.now() });
    this.#isPaying = true;
    // What is being found out about an earlier one must not be taken for this one's outcome.
    await this.#settling;
    remember(false);
    const status = await payment;
    this.#isPaying = false;
    if (status === 'success') remember(true);
    // However the page was left, the backend knows best.
    return this.settle();
  }

  /** Makes the order of the last payment if it is still missing. Fails while that can't be found out. */
  settle(): Promise<Outcome> {
    if (this.#isPaying) return Promise.resolve(success(null));
    this.#settling ??= this.#settle().finally(() => {
      this.#settling = null;
    });
    return this.#settling;
  }

  async #settle(): Promise<Outcome> {
    const { store, cart, analytics } = this.#with;
    const place = this.#place;
    const payment = read(place);
    if (!payment) return success(null);
    const result = await store.recordOrder(payment.countryId);
    if (!result.ok) {
      const isRefused = isRefusal(result.failure);
      const isOld = Math.abs(Date.now() - payment.sentAt) > day;
      // One that was broken off may still go through, or reach the backend late.
      if (isRefused && isOld) void preferences.remove(place);
      if (payment.isPaid) return failure(paidWithoutOrder(result.failure));
      return isRefused || isOld ? success(null) : result;
    }
    const held = await cart.load();
    // Another device may have been faster, and the basket filled anew since.
    const isPaidOne = held.ok && held.value.additional_information?.cart_id === payment.cartId;
    if (held.ok && (!isPaidOne || (await cart.clear()).ok)) {
      void preferences.remove(place);
      analytics.logeCommercePurchaseEvent(purchaseOf(result.value, isPaidOne ? held.value : null));
    }
    return success({ order: result.value, cartId: payment.cartId });
  }

  get #place(): string {
    return `payment_without_order_${this.#with.user.state.loggedInID}`;
  }
}

const day = 24 * 60 * 60 * 1000;

const write = (place: string, payment: SentPayment) => void preferences.set(place, JSON.stringify(payment));
const read = (place: string): SentPayment | null => JSON.parse(preferences.text(place) ?? 'null');

/** After a sign-out there is nobody to tell. */
const paidWithoutOrder = (reason: ApiFailure): ApiFailure => ({
  ...reason,
  message: reason.message && spokenTexts.paidWithoutOrder[currentTexts().locale],
});

const purchaseOf = (order: StoreOrder, cart: Cart | null) => ({
  affiliation: order.payment_method ?? '',
  currency: order.currency ?? '',
  value: order.final_total,
  shipping: order.shipping,
  transaction_id: order.transaction_id ?? '',
  items: cart ? saleOfCart(cart).items : [],
});
