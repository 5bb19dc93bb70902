import { newsItemFromJson } from '#data/models/news.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What the importer publishes for everybody. */
export class AppContentRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchNewsOfferById = (id: number) => this.#api.ask(withQuery('GET', `/news_and_offers/${id}`, {}, newsItemFromJson));
}
