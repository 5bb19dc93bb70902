import { failure, type Result, success } from '#core/Result.ts';
import type { CartLineItem, StoreOrder } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import type { CartCubit } from '#frame/cart/CartCubit.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { spoken, text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { PaymentOutcome } from './openPaymentPage.ts';
import { type Payment, paymentNotes } from './paymentNotes.ts';

/** The order if it has just come, null when there is nothing to wait for, else what keeps the user from paying. */
type Outcome = Result<StoreOrder | null, { readonly message: string }>;

interface Collaborators {
  store: StoreRepository;
  cart: CartCubit;
  user: UserDataCubit;
  /** Called once for each order, whoever waits for it. */
  tell: (order: StoreOrder, lines: readonly CartLineItem[]) => void;
}

/** Sees to it that an order follows each payment, and that what was paid leaves the basket. */
export class OrderRecorder {
  readonly #with: Collaborators;
  #isPaying = false;
  #settling: Promise<Outcome> | null = null;

  constructor(collaborators: Collaborators) {
    this.#with = collaborators;
  }

  /** Has the user pay, and makes the order once he has. */
  async follow(basket: Pick<Payment, 'countryId' | 'lines'>, pay: () => Promise<PaymentOutcome>): Promise<Outcome> {
    const userId = this.#userId;
    const orders = await this.#with.store.loadOrders();
    // What comes of an earlier payment must not be taken for the outcome of this one.
    const earlier = await this.#settling;
    if (earlier && (!earlier.ok || earlier.value)) return earlier;
    const earlierOrders = orders.ok ? orders.value.map(({ id }) => id) : null;
    const payment = { ...basket, earlierOrders, since: Date.now(), isPaid: false };
    paymentNotes.change(userId, { payment });
    this.#isPaying = true;
    const outcome = await pay();
    this.#isPaying = false;
    const isUnpaid = outcome === 'failure' || outcome === 'left';
    paymentNotes.change(userId, { payment: isUnpaid ? null : { ...payment, isPaid: outcome === 'success' } });
    return this.settle();
  }

  /** Does what is still to be done for the last payment. */
  settle(): Promise<Outcome> {
    const { payment, paidLines } = paymentNotes.of(this.#userId);
    if (this.#isPaying || !(payment || paidLines.length)) return Promise.resolve(success(null));
    this.#settling ??= this.#settle(this.#userId, payment).finally(() => {
      this.#settling = null;
    });
    return this.#settling;
  }

  async #settle(userId: number, payment: Payment | null): Promise<Outcome> {
    if (!payment) {
      const isDone = await this.#takeOutPaid(userId);
      return isDone ? success(null) : failure({ message: text('somethingWentWrong') });
    }
    const { toldOrders } = paymentNotes.of(userId);
    const order = await this.#orderOf(payment, toldOrders);
    if (!order) return this.#wait(userId, payment);
    const paidLines = payment.lines.map(({ product, quantity }) => {
      return { id: null, productId: product?.id ?? null, held: 0, paid: quantity ?? 1 };
    });
    paymentNotes.change(userId, { payment: null, paidLines, toldOrders: [...toldOrders, order.id] });
    this.#with.tell(order, payment.lines);
    await this.#takeOutPaid(userId);
    return success(order);
  }

  async #orderOf({ countryId, earlierOrders, isPaid }: Payment, told: readonly number[]): Promise<StoreOrder | null> {
    const { store } = this.#with;
    const isNew = ({ id }: StoreOrder) => earlierOrders?.includes(id) === false;
    const made = await store.recordOrder(countryId);
    // The backend may not have heard of the payment yet, and answer the order before it.
    if (made.ok) return (isPaid ? !told.includes(made.value.id) : isNew(made.value)) ? made.value : null;
    // Refused or lost: it may be there all the same, since now or since the last time.
    const orders = await store.loadOrders();
    return (orders.ok && orders.value.find(isNew)) || null;
  }

  /** Keeps whoever has paid from paying again. After a day nobody looks for his order any more, so he has to know. */
  async #wait(userId: number, { since, isPaid }: Payment): Promise<Outcome> {
    const isOver = Math.abs(Date.now() - since) > day && !(await isOffline());
    // After a sign-out there is nobody to tell.
    if (userId !== this.#userId) return failure({ message: '' });
    if (isOver) paymentNotes.change(userId, { payment: null });
    // As far as anybody knows he has not paid, so he may.
    if (!isPaid) return success(null);
    const message = isOver ? text('errorPaymentMessage') : spoken('paidWithoutOrder');
    if (isOver) showToastMessage(message);
    return failure({ message });
  }

  /** What has come into the basket since stays there. Answers whether nothing that was paid does. */
  async #takeOutPaid(userId: number): Promise<boolean> {
    const { cart } = this.#with;
    const basket = await cart.load();
    if (!basket.ok) return false;
    const lines = basket.value.line_items ?? [];
    const paidLines = paymentNotes.of(userId).paidLines.flatMap(paid => {
      const line = lines.find(({ id, product }) =>
        paid.id === null ? (product?.id ?? null) === paid.productId : id === paid.id,
      );
      const held = line?.quantity ?? 1;
      return line && held >= paid.held ? { ...paid, id: line.id, held } : [];
    });
    paymentNotes.change(userId, { paidLines });
    const isAll = paidLines.length === lines.length && paidLines.every(({ held, paid }) => held <= paid);
    const isDone = isAll ? (await cart.clear()).ok : await cart.takeOut(paidLines);
    if (isDone) paymentNotes.change(userId, { paidLines: [] });
    return isDone;
  }

  get #userId(): number {
    return this.#with.user.state.loggedInID;
  }
}

const day = 24 * 60 * 60 * 1000;
