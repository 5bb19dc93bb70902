/*
 * Fetches the warranties a country offers and sends the request for one, both as calls through the
 * API client whose parameters travel in the query.
 */
import { warrantyOptionsFromJson } from '#data/models/extendedWarranty.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';
import type { Query } from '#platform/http.ts';

export class ExtendedWarrantyRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchExtendedWarrantyOptions = (country_id: number) =>
    this.#api.ask(withQuery('GET', '/extended_warranties', { country_id }, warrantyOptionsFromJson));

  /**
   * The reply's body is ignored, so success tells no more than that the request was accepted.
   */
  submitExtendWarrantyRequest = (request: Query) =>
    this.#api.ask(withQuery('POST', '/extend_warranty', request, ignoreReply));
}
