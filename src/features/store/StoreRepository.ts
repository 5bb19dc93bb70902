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
import type { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import type { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';

/** What the online store sells, and what the user has bought there. The basket has a repository of its own. */
export class StoreRepository {
  readonly #api: ApiClient;
  readonly #location: LocationDataCubit;
  readonly #countries: CountryDataCubit;

  /** Prices, goods and orders are those of a country. */
  constructor(api: ApiClient, location: LocationDataCubit, countries: CountryDataCubit) {
    this.#api = api;
    this.#location = location;
    this.#countries = countries;
  }

  loadCategories = async () =>
    this.#api.ask(
      withQuery(
        'GET',
        '/collection_categories',
        { country_id: await this.#location.settledCountryId() },
        storeCategoriesFromJson,
      ),
    );

  /** The id is that of a collection's category, or of a vehicle's model. */
  async loadProducts(id: number, page: number, type: ProductType) {
    const country = { country_id: await this.#location.settledCountryId() };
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
        { car_id, accessory_id, country_id: await this.#location.settledCountryId() },
        ignoreReply,
      ),
    );

  /** Makes the order of what was paid. */
  recordOrder = async (countryId: number | null) =>
    this.#api.ask(
      withQuery(
        'POST',
        '/order_history',
        { country_id: countryId ?? (await this.#location.settledCountryId()) },
        storeOrderFromJson,
      ),
    );

  /** Those of a country, else of the app's. */
  loadOrders = (countryId: number | null = null) => {
    const country = this.#countries.findCountryById(countryId) ?? this.#location.effectiveAppCountry;
    const query = { country: country?.iso3_code ?? '', locale: null };
    return this.#api.ask(withQuery('GET', '/order_histories/?', query, storeOrdersFromJson));
  };
}
