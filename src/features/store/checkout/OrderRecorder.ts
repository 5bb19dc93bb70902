import { failure, type Result, success } from '#core/Result.ts';
import type { CartLineItem, StoreOrder } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import type { CartCubit } from '#frame/cart/CartCubit.ts';
import { isLost, isRefusal } from '#frame/network/failures.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { spoken, text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { PaymentOutcome } from './openPaymentPage.ts';
import { type Payment, type PaymentNotes, paymentNotes } from './paymentNotes.ts';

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

  /** Has the user pay, and finds his order once he has. */
  async follow(basket: Pick<Payment, 'countryId' | 'lines'>, pay: () => Promise<PaymentOutcome>): Promise<Outcome> {
    const userId = this.#userId;
    const orders = await this.#placedOrders(basket.countryId);
    if (!orders.ok) return orders;
    // What comes of an earlier payment must not be taken for the outcome of this one.
    const earlier = await this.settle();
    if (!earlier.ok || earlier.value) return earlier;
    const earlierOrders = orders.value.flatMap(order => order.transaction_id ?? []);
    const payment = { ...basket, earlierOrders, since: Date.now(), isPaid: false };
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
    const userId = this.#userId;
    const notes = paymentNotes.of(userId);
    if (this.#isPaying || !(notes.payment || notes.paidLines.length)) return Promise.resolve(success(null));
    this.#settling ??= this.#settle(userId, notes).finally(() => {
      this.#settling = null;
    });
    return this.#settling;
  }

  async #settle(userId: number, { payment, toldOrders }: PaymentNotes): Promise<Outcome> {
    if (!payment) {
      const isDone = await this.#takeOutPaid(userId);
      return isDone ? success(null) : failure({ message: text('somethingWentWrong') });
    }
    const found = await this.#findOrder(payment, toldOrders);
    if (!found.ok || !found.value) return this.#wait(userId, payment, found);
    const order = found.value;
    const { countryId, lines } = payment;
    const paidLines = lines.map(({ product, quantity }) => {
      return { id: null, countryId, productId: product?.id ?? null, held: 0, paid: quantity ?? 1 };
    });
    paymentNotes.change(userId, { payment: null, paidLines, toldOrders: [...toldOrders, order.id] });
    this.#with.tell(order, lines);
    await this.#takeOutPaid(userId);
    return success(order);
  }

  /** Has the backend make the order unless it is there. Answers null when nothing was paid, as far as it knows. */
  async #findOrder({ countryId, earlierOrders, isPaid }: Payment, told: readonly number[]): Promise<Outcome> {
    const isNew = ({ id, transaction_id }: StoreOrder) =>
      !told.includes(id) && !earlierOrders.some(earlier => earlier === transaction_id);
    const look = async (): Promise<Outcome> => {
      const orders = await this.#placedOrders(countryId);
      return orders.ok ? success(orders.value.find(isNew) ?? null) : orders;
    };
    const listed = await look();
    if (!listed.ok || listed.value) return listed;
    const made = await this.#with.store.recordOrder(countryId);
    if (made.ok) return success(isNew(made.value) && (isPaid || isPlaced(made.value)) ? made.value : null);
    // It may be there all the same, or be on its way.
    const now = await look();
    return now.ok && !now.value && isLost(made.failure) ? made : now;
  }

  /** Whoever has none may be refused a list of them. */
  async #placedOrders(countryId: number | null) {
    const orders = await this.#with.store.loadOrders(countryId);
    if (orders.ok) return success(orders.value.filter(isPlaced));
    return isRefusal(orders.failure) ? success([]) : orders;
  }

  /** Whoever has paid needn't do so again, for a day. Anybody else may, once the backend has answered. */
  #wait(userId: number, { since, isPaid }: Payment, answer: Outcome): Outcome {
    // After a sign-out there is nobody to tell.
    if (userId !== this.#userId) return failure({ message: '' });
    // Nobody looks for the order any more then, so he has to know.
    const isOver = answer.ok && Math.abs(Date.now() - since) > day;
    if (isOver) paymentNotes.change(userId, { payment: null });
    if (!isPaid) return answer;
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
    const countryId = basket.value.additional_information?.country_id;
    const paidLines = paymentNotes.of(userId).paidLines.flatMap(paid => {
      // One of another country was filled since.
      if (countryId && paid.countryId && countryId !== paid.countryId) return [];
      const line = lines.find(({ id, product }) =>
        paid.id === null ? (product?.id ?? null) === paid.productId : id === paid.id,
      );
      const held = line?.quantity ?? 1;
      return line && held >= paid.held ? { ...paid, id: line.id, held } : [];
    });
    paymentNotes.change(userId, { paidLines });
    const isAll = paidLines.length === lines.length && paidLines.every(({ held, paid }) => held <= paid);
    const isDone = (isAll && (await cart.clear()).ok) || (await cart.takeOut(paidLines));
    if (isDone) paymentNotes.change(userId, { paidLines: [] });
    return isDone;
  }

  get #userId(): number {
    return this.#with.user.state.loggedInID;
  }
}

/** An order may be listed before it is paid. */
const isPlaced = ({ transaction_id, order_status }: StoreOrder): boolean =>
  transaction_id !== null && order_status?.toUpperCase() !== 'PENDING';

const day = 24 * 60 * 60 * 1000;
