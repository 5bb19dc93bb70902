/*
 * Fetches one featured app by its id; the answer is parsed by featuredAppFromJson, and failures
 * come back in the result.
 */
import { featuredAppFromJson } from '#data/models/featuredApp.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

export class FeaturedAppsRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchFeaturedApp = (id: number) => this.#api.ask(withQuery('GET', `/featured_apps/${id}`, {}, featuredAppFromJson));
}
