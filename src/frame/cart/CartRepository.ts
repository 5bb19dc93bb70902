import type { ProductType } from '#data/models/enumerations.ts';
import { cartFromJson } from '#data/models/store.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';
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

/** The user's basket, which nearly every call answers. */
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

  clearCart = () => this.#api.ask(withQuery('POST', '/clear_cart', {}, ignoreReply));

  #change = (path: string, query: Query) => this.#api.ask(withQuery('POST', path, query, cartFromJson));
}

/** How the backend and the analytics service call what a page of the store lists. */
export const productTypeTexts: Readonly<Record<ProductType, string>> = {
  collection: 'Collection',
  accessories: 'Accessory',
  browseAccessories: '',
};
