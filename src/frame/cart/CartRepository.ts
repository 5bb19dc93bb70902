import type { ProductType } from '#data/models/enumerations.ts';
import { cartFromJson } from '#data/models/store.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** Where the order goes and who pays it. */
export interface CheckoutRequest {
  billing_address_id: number;
  /** Null when it is picked up. */
  delivery_address_id: number | null;
  showroom_cxp_id: string | null;
  /** Only looks whether the order can be carried out; otherwise it is to be paid now. */
  check_stock_availability: boolean;
}

/** The user's basket. Every call answers the whole of it. */
export class CartRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  loadCart = () => this.#api.ask(withQuery('GET', '/carts', {}, cartFromJson));

  /** As the checkout starts from it. */
  reviewCart = () => this.#api.ask(withQuery('GET', '/carts/view', {}, cartFromJson));

  addItem = (product_id: number, type: ProductType, quantity: number) =>
    this.#api.ask(
      withQuery('POST', '/carts/add_item', { type: productTypeTexts[type], product_id, quantity }, cartFromJson),
    );

  changeItem = (item_id: number, quantity: number) => this.#manageItem({ type: 'update', item_id, quantity });
  deleteItem = (item_id: number) => this.#manageItem({ type: 'delete', item_id });

  checkOut = (request: CheckoutRequest) =>
    this.#api.ask(withQuery('POST', '/add_to_cart', { ...request }, cartFromJson));

  clearCart = () => this.#api.ask(withQuery('POST', '/clear_cart', {}, () => cartFromJson({})));

  #manageItem = (change: { type: 'update' | 'delete'; item_id: number; quantity?: number }) =>
    this.#api.ask(withQuery('POST', '/carts/manage_items', change, cartFromJson));
}

/** How the backend and the analytics service call what a page of the store lists. */
export const productTypeTexts: Readonly<Record<ProductType, string>> = {
  collection: 'Collection',
  accessories: 'Accessory',
  browseAccessories: '',
};
