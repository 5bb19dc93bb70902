import { Cubit } from '#core/Cubit.ts';
import { success } from '#core/Result.ts';
import type { ProductType } from '#data/models/enumerations.ts';
import type { Cart, CartLineItem, StoreOrderItem, StoreProduct } from '#data/models/store.ts';
import type { CartInfo } from '#data/models/user.ts';
import { AnswerOrder } from '#frame/network/AnswerOrder.ts';
import { confirmChange } from '#frame/network/confirmChange.ts';
import { Freshness } from '#frame/network/Freshness.ts';
import { isRefusal } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { CartRepository, CheckoutRequest } from './CartRepository.ts';

export interface CartState {
  /** Null until the backend has been asked for it. */
  readonly cart: Cart | null;
  readonly totalItems: number;
  /** To which the basket belongs; null for an empty one. */
  readonly countryId: number | null;
}

const initial: CartState = { cart: null, totalItems: 0, countryId: null };

/** So many of a product. */
export type Goods = Pick<StoreOrderItem, 'product_id' | 'quantity'>;

/** The basket of the signed-in user, for the whole app: every answer of the backend about it arrives here. */
export class CartCubit extends Cubit<CartState> {
  readonly #repository: CartRepository;
  readonly #answers = new AnswerOrder();
  readonly #freshness = new Freshness();

  constructor(repository: CartRepository) {
    super(initial);
    this.#repository = repository;
  }

  load = async (): Promise<ApiResult<Cart>> => {
    const result = await this.#takeOver(this.#repository.loadCart());
    // Where nothing is sold there is none to be had.
    this.#freshness.note(result.ok || isRefusal(result.failure));
    return result;
  };

  /** Another device may have filled it. */
  catchUp = (): Promise<void> => this.#freshness.renew(this.load);

  /** As the checkout starts from it. */
  review = () => this.#takeOver(this.#repository.reviewCart());

  /** The answer tells what the order costs and, if it is to be paid now, where. */
  checkOut = (request: CheckoutRequest) => this.#takeOver(this.#repository.checkOut(request));

  add(product: StoreProduct, type: ProductType, quantity: number): Promise<ApiResult<Cart>> {
    const { totalItems } = this.state;
    return this.#change(
      this.#repository.addItem(product.id, type, quantity),
      // What has come in may be something else, from another device.
      cart => countOf(cart) > totalItems && Boolean(cart.line_items?.some(line => line.product?.id === product.id)),
    );
  }

  changeQuantity({ id }: CartLineItem, quantity: number): Promise<ApiResult<Cart>> {
    return this.#change(this.#repository.changeItem(id, quantity), cart => lineOf(cart, id)?.quantity === quantity);
  }

  async remove({ id }: CartLineItem): Promise<ApiResult<Cart>> {
    const result = await this.#change(this.#repository.deleteItem(id), cart => !lineOf(cart, id));
    const { cart } = this.state;
    // What had gone before counts as removed.
    return cart && !lineOf(cart, id) ? success(cart) : result;
  }

  clear(): Promise<ApiResult<Cart>> {
    return this.#change(this.#repository.clearCart(), cart => countOf(cart) === 0);
  }

  /** Takes out what has been ordered; what came since stays. Answers what may still be in there. */
  async takeOut(goods: readonly Goods[], { line_items }: Cart): Promise<readonly Goods[]> {
    const left: Goods[] = [];
    for (const line of line_items ?? []) {
      const ordered = goods.filter(({ product_id }) => product_id === line.product?.id);
      if (!ordered.length) continue;
      const rest = ordered.reduce((rest, { quantity }) => rest - (quantity ?? 1), line.quantity ?? 1);
      const result = await (rest > 0 ? this.changeQuantity(line, rest) : this.remove(line));
      // What is refused is left to the user.
      if (!result.ok && !isRefusal(result.failure)) left.push(...ordered);
    }
    return left;
  }

  /** What the user's record tells of the basket, which may be older than what the basket itself has told. */
  setCartInfo(info: CartInfo | null): void {
    if (this.state.cart) return;
    const totalItems = info?.total_items ?? 0;
    this.emit(this.copy({ totalItems, countryId: totalItems ? (info?.country_id ?? null) : null }));
  }

  /** Nobody is signed in any more. */
  reset(): void {
    this.#answers.startAnew();
    this.#freshness.note(false);
    this.emit(initial);
  }

  async #change(request: Promise<ApiResult<Cart>>, isMadeIn: (cart: Cart) => boolean): Promise<ApiResult<Cart>> {
    const result = await confirmChange(this.#takeOver(request), this.load, isMadeIn);
    // The basket may have changed on another device, and the stock with what others buy.
    if (!result.ok && isRefusal(result.failure)) await this.load();
    return result;
  }

  #takeOver(request: Promise<ApiResult<Cart>>): Promise<ApiResult<Cart>> {
    return this.#answers.takeOver(request, cart => {
      const totalItems = countOf(cart);
      const countryId = cart.additional_information?.country_id ?? this.state.countryId;
      this.emit({ cart, totalItems, countryId: totalItems ? countryId : null });
    });
  }
}

const countOf = (cart: Cart): number => cart.additional_information?.total_items ?? 0;
const lineOf = (cart: Cart, id: number) => cart.line_items?.find(line => line.id === id);
