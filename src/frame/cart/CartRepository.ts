import type { ProductType } from '#data/models/enumerations.ts';
import { type Cart, cartFromJson } from '#data/models/store.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { answerOfChange } from '#frame/network/answerOfChange.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { withQuery } from '#frame/network/requests.ts';
import type { Query } from '#platform/http.ts';

/** Where the order goes and who pays it. */
export interface CheckoutRequest {
  billing_address_id: number;
  /** Null when it is picked up. */
  delivery_address_id: number | null;
  showroom_cxp_id: string | null;
  /** Only looks whether the order can be carried out; otherwise it is to be paid now. */
  check_stock_availability: boolean;
}

/** The user's basket, which every call answers. */
export class CartRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  loadCart = () => this.#api.ask(withQuery('GET', '/carts', {}, cartFromJson));

  /** As the checkout starts from it. */
  reviewCart = () => this.#api.ask(withQuery('GET', '/carts/view', {}, cartFromJson));

  addItem = (product_id: number, type: ProductType, quantity: number) =>
    this.#change('/carts/add_item', { type: productTypeTexts[type], product_id, quantity });

  changeItem = (item_id: number, quantity: number) =>
    this.#change('/carts/manage_items', { type: 'update', item_id, quantity });

  deleteItem = (item_id: number) => this.#change('/carts/manage_items', { type: 'delete', item_id });

  checkOut = (request: CheckoutRequest) => this.#change('/add_to_cart', { ...request });

  clearCart = () => this.#api.ask(withQuery('POST', '/clear_cart', {}, () => cartFromJson({})));

  #change(path: string, query: Query): Promise<ApiResult<Cart>> {
    const change = this.#api.ask(withQuery('POST', path, query, cartFromJson));
    return answerOfChange(change, cart => Boolean(cart.line_items || cart.additional_information), this.loadCart);
  }
}

/** How the backend and the analytics service call what a page of the store lists. */
export const productTypeTexts: Readonly<Record<ProductType, string>> = {
  collection: 'Collection',
  accessories: 'Accessory',
  browseAccessories: '',
};
