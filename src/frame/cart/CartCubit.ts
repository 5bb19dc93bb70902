import { Cubit } from '#core/Cubit.ts';
import { success } from '#core/Result.ts';
import type { ProductType } from '#data/models/enumerations.ts';
import type { Cart, CartLineItem, StoreProduct } from '#data/models/store.ts';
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

type Line = Pick<CartLineItem, 'id'>;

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

  /** The answer tells what the order costs and, if it is to be paid now, where. It needn't name the goods again. */
  checkOut(request: CheckoutRequest): Promise<ApiResult<Cart>> {
    const withGoods = (cart: Cart) =>
      cart.line_items?.length ? cart : { ...cart, line_items: this.state.cart?.line_items ?? null };
    const answer = this.#repository.checkOut(request);
    return this.#takeOver(answer.then(result => (result.ok ? success(withGoods(result.value)) : result)));
  }

  add(product: StoreProduct, type: ProductType, quantity: number): Promise<ApiResult<Cart>> {
    const { totalItems } = this.state;
    return this.#change(
      this.#repository.addItem(product.id, type, quantity),
      // What has come in may be something else, from another device.
      cart => countOf(cart) > totalItems && Boolean(cart.line_items?.some(line => line.product?.id === product.id)),
    );
  }

  changeQuantity({ id }: Line, quantity: number): Promise<ApiResult<Cart>> {
    return this.#change(this.#repository.changeItem(id, quantity), cart => lineOf(cart, id)?.quantity === quantity);
  }

  async remove({ id }: Line): Promise<ApiResult<Cart>> {
    const result = await this.#change(this.#repository.deleteItem(id), cart => !lineOf(cart, id));
    const { cart } = this.state;
    // What had gone before counts as removed.
    return cart && !lineOf(cart, id) ? success(cart) : result;
  }

  clear(): Promise<ApiResult<Cart>> {
    return this.#change(this.#repository.clearCart(), cart => countOf(cart) === 0);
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

const countOf = ({ additional_information: summary, line_items: lines }: Cart): number =>
  summary?.total_items ?? lines?.reduce((count, { quantity }) => count + (quantity ?? 1), 0) ?? 0;
const lineOf = (cart: Cart, id: number) => cart.line_items?.find(line => line.id === id);
