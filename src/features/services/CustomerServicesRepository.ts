import { faqCategoriesFromJson } from '#data/models/faq.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What the importer tells everybody who needs help. */
export class CustomerServicesRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchFaqCategories = () => this.#api.ask(withQuery('GET', '/faqs/categories?', {}, faqCategoriesFromJson));
}
