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
    const earlierOrders = orders.ok ? orders.value.map(markOf) : null;
    const payment = { ...basket, earlierOrders, since: Date.now(), isPaid: false, isAskedFor: false };
    paymentNotes.change(userId, { payment });
    this.#isPaying = true;
    const outcome = await pay();
    this.#isPaying = false;
    const isUnpaid = outcome === 'failure' || outcome === 'left';
    paymentNotes.change(userId, { payment: isUnpaid ? null : { ...payment, isPaid: outcome === 'success' } });
    const order = await this.settle();
    // The bank may tell the backend some seconds after the buyer.
    if (!order.ok) setTimeout(() => void this.settle(), 10_000);
    return order;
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
    const order = await this.#orderOf(userId, payment, toldOrders);
    if (!order) return this.#wait(userId, payment);
    const paidLines = payment.lines.map(({ product, quantity }) => {
      return { id: null, productId: product?.id ?? null, held: 0, paid: quantity ?? 1 };
    });
    paymentNotes.change(userId, { payment: null, paidLines, toldOrders: [...toldOrders, order.id] });
    this.#with.tell(order, payment.lines);
    await this.#takeOutPaid(userId);
    return success(order);
  }

  async #orderOf(userId: number, payment: Payment, told: readonly number[]): Promise<StoreOrder | null> {
    const { store } = this.#with;
    const { countryId, earlierOrders, isPaid, isAskedFor } = payment;
    const isNew = (order: StoreOrder) => !told.includes(order.id) && earlierOrders?.includes(markOf(order)) === false;
    const find = async () => {
      const orders = await store.loadOrders();
      return (orders.ok && orders.value.find(order => isNew(order) && (isPaid || order.transaction_id))) || null;
    };
    // Asked a second time, the backend could make a second order.
    const found = isAskedFor ? await find() : null;
    if (found) return found;
    paymentNotes.change(userId, { payment: { ...payment, isAskedFor: true } });
    const made = await store.recordOrder(countryId);
    // Refused or lost: it may be there all the same, since now or since the last time.
    if (!made.ok) return find();
    const { id, transaction_id: transaction } = made.value;
    // The backend may not have heard of the payment yet, and answer the order before it. If it still does when it is asked
    // again, this one had its transaction before it was paid.
    const isEarlier =
      told.includes(id) || (!isAskedFor && transaction !== null && earlierOrders?.includes(transaction));
    if (isPaid) return isEarlier ? null : made.value;
    if (!isNew(made.value)) return null;
    if (transaction) return made.value;
    // There is an order only because the app has asked for it: nothing was paid.
    paymentNotes.change(userId, { payment: null });
    return null;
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

/** Orders may be listed before they are paid, and have a transaction only then. */
const markOf = ({ id, transaction_id }: StoreOrder): string => transaction_id ?? `${id}`;

const day = 24 * 60 * 60 * 1000;
