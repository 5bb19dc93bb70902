import { Cubit } from '#core/Cubit.ts';
import { success } from '#core/Result.ts';
import type { ProductType } from '#data/models/enumerations.ts';
import { type Cart, type CartLineItem, cartFromJson, type StoreProduct } from '#data/models/store.ts';
import type { CartInfo } from '#data/models/user.ts';
import { isRefusal } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { Mirror } from '#frame/network/Mirror.ts';
import type { CartRepository, CheckoutRequest } from './CartRepository.ts';

export interface CartState {
  /** Null until the backend has been asked for it. */
  readonly cart: Cart | null;
  readonly totalItems: number;
  /** To which the basket belongs; null for an empty one. */
  readonly countryId: number | null;
}

const initial: CartState = { cart: null, totalItems: 0, countryId: null };

type Line = Pick<CartLineItem, 'id'>;

/** The basket of the signed-in user, for the whole app: every answer of the backend about it arrives here. */
export class CartCubit extends Cubit<CartState> {
  readonly #repository: CartRepository;
  readonly #mirror: Mirror<Cart>;

  constructor(repository: CartRepository) {
    super(initial);
    this.#repository = repository;
    this.#mirror = new Mirror({
      known: () => this.state.cart ?? cartFromJson({ additional_information: { total_items: this.state.totalItems } }),
      ask: repository.loadCart,
      show: this.#show,
    });
  }

  load = () => this.#mirror.load();

  /** Another device may have filled it. */
  catchUp = () => this.#mirror.catchUp();

  /** As the checkout starts from it. */
  review = () => this.#mirror.load(this.#repository.reviewCart);

  /** The answer tells what the order costs and, if it is to be paid now, where. It needn't name the goods again. */
  checkOut(request: CheckoutRequest): Promise<ApiResult<Cart>> {
    const withGoods = (cart: Cart) =>
      cart.line_items?.length ? cart : { ...cart, line_items: this.state.cart?.line_items ?? null };
    return this.#mirror.load(async () => {
      const result = await this.#repository.checkOut(request);
      if (!result.ok) return result;
      return isTold(result.value) ? success(withGoods(result.value)) : this.#repository.loadCart();
    });
  }

  add({ id }: StoreProduct, type: ProductType, quantity: number): Promise<ApiResult<unknown>> {
    const held = (cart: Cart) => cart.line_items?.find(({ product }) => product?.id === id)?.quantity ?? 0;
    return this.#change(
      () => this.#repository.addItem(id, type, quantity),
      // Before the basket was asked for, only its count is known.
      (now, before) => held(now) > held(before) && countOf(now) > countOf(before),
    );
  }

  changeQuantity({ id }: Line, quantity: number): Promise<ApiResult<unknown>> {
    return this.#change(
      () => this.#repository.changeItem(id, quantity),
      now => lineOf(now, id)?.quantity === quantity,
    );
  }

  remove({ id }: Line): Promise<ApiResult<unknown>> {
    return this.#change(
      () => this.#repository.deleteItem(id),
      now => !lineOf(now, id),
    );
  }

  clear(): Promise<ApiResult<unknown>> {
    const show = () => this.#show(cartFromJson({}));
    return this.#mirror.change(this.#repository.clearCart, now => countOf(now) === 0, { takeOver: show });
  }

  /** Takes paid pieces out of lines that hold more. Answers whether it is done; what is refused is left to the user. */
  async takeOut(lines: readonly { id: number; held: number; paid: number }[]): Promise<boolean> {
    for (const { id, held, paid } of lines) {
      const result = await (held > paid ? this.changeQuantity({ id }, held - paid) : this.remove({ id }));
      if (!result.ok && !isRefusal(result.failure)) return false;
    }
    return true;
  }

  /** What the user's record tells of the basket, which may be older than what the basket itself has told. */
  setCartInfo(info: CartInfo | null): void {
    if (this.state.cart) return;
    const totalItems = info?.total_items ?? 0;
    this.emit(this.copy({ totalItems, countryId: totalItems ? (info?.country_id ?? null) : null }));
  }

  /** Nobody is signed in any more. */
  reset(): void {
    this.#mirror.freshness.note(false);
    this.emit(initial);
  }

  #change(
    send: () => Promise<ApiResult<Cart>>,
    isMade: (now: Cart, before: Cart) => boolean,
  ): Promise<ApiResult<unknown>> {
    const takeOver = (cart: Cart) => (isTold(cart) ? this.#show(cart) : this.load());
    return this.#mirror.change(send, isMade, { takeOver });
  }

  #show = (cart: Cart): void => {
    const totalItems = countOf(cart);
    const countryId = cart.additional_information?.country_id ?? this.state.countryId;
    this.emit({ cart, totalItems, countryId: totalItems ? countryId : null });
  };
}

/** An empty answer says nothing of the basket. */
const isTold = (cart: Cart): boolean => Boolean(cart.line_items || cart.additional_information);
const countOf = ({ additional_information: summary, line_items: lines }: Cart): number =>
  summary?.total_items ?? lines?.reduce((count, { quantity }) => count + (quantity ?? 1), 0) ?? 0;
const lineOf = (cart: Cart, id: number) => cart.line_items?.find(line => line.id === id);
