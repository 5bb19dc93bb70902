import { ProductType } from '#data/models/enumerations.ts';
import {
  modelAccessoriesFromJson,
  productFromJson,
  productsFromJson,
  productsPageFromJson,
  storeCategoriesFromJson,
  storeOrderFromJson,
  storeOrdersFromJson,
} from '#data/models/store.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';

/** What the online store sells, and what the user has bought there. The basket has a repository of its own. */
export class StoreRepository {
  readonly #api: ApiClient;
  readonly #countryId: () => Promise<number>;

  /** Prices and goods are those of a country. */
  constructor(api: ApiClient, countryId: () => Promise<number>) {
    this.#api = api;
    this.#countryId = countryId;
  }

  loadCategories = async () =>
    this.#api.ask(
      withQuery('GET', '/collection_categories', { country_id: await this.#countryId() }, storeCategoriesFromJson),
    );

  /** The id is that of a collection's category, or of a vehicle's model. */
  async loadProducts(id: number, page: number, type: ProductType) {
    const country = { country_id: await this.#countryId() };
    return this.#api.ask(
      type === ProductType.collection
        ? withQuery('GET', '/collections', { ...country, category_id: id, page }, productsPageFromJson)
        : withQuery('GET', '/buy_accessories', { ...country, model_id: id, page }, productsPageFromJson),
    );
  }

  /** One product in each of its sizes. */
  loadProductDetails = (id: number, type: ProductType) =>
    this.#api.ask(
      type === ProductType.collection
        ? withQuery('GET', `/collections/${id}?`, {}, productsFromJson)
        : withQuery('GET', `/buy_accessories/${id}?`, {}, body => [productFromJson(body)]),
    );

  loadModelAccessories = (modelId: number) =>
    this.#api.ask(withQuery('GET', `/models/${modelId}/accessories?`, {}, modelAccessoriesFromJson));

  requestCallback = async (accessory_id: number, car_id: number) =>
    this.#api.ask(
      withQuery(
        'POST',
        '/models/accessories/callback',
        { car_id, accessory_id, country_id: await this.#countryId() },
        ignoreReply,
      ),
    );

  /** Makes the order of what was paid. Asked again, it answers the same one. */
  recordOrder = (country_id: number) =>
    this.#api.ask(withQuery('POST', '/order_history', { country_id }, storeOrderFromJson));

  /** The country is told by its three letters, if it is known. */
  loadOrders = (country: string) =>
    this.#api.ask(withQuery('GET', '/order_histories/?', { country, locale: null }, storeOrdersFromJson));
}
