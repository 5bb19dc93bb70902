/*
 * Describes the requests for news, offers and claims and passes them to the ApiClient, together
 * with the function that reads each reply. It keeps no data between calls.
 */
import { newsItemFromJson, newsItemsFromJson } from '#data/models/news.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';

export interface NewsOffersQuery {
  readonly locale: string;
  readonly country_id: string;
}

/** Without name, e-mail and phone, the claim is that of the signed-in user. */
export interface ClaimOfferRequest {
  /**
   * The ids travel as text; claimOfferRequest fills in '' where one is not known.
   */
  readonly offer_id: string;
  readonly model_id: string;
  readonly country_id: string;
  readonly cxp_id: string;
  /**
   * The contact fields are absent, not empty, when the user has entered nothing else.
   */
  readonly first_name?: string;
  readonly last_name?: string;
  readonly email?: string;
  readonly phone_code?: string;
  readonly phone_number?: string;
}

/** What the importer publishes for everybody. */
export class AppContentRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /**
   * These are arrow functions in fields, so they keep their repository even when passed on as
   * plain functions.
   */
  fetchNewsOffers = (query: NewsOffersQuery) =>
    this.#api.ask(withQuery('GET', '/news_and_offers', { ...query }, newsItemsFromJson));
  /**
   * The id becomes part of the path: 701 asks for /news_and_offers/701.
   */
  fetchNewsOfferById = (id: number) => this.#api.ask(withQuery('GET', `/news_and_offers/${id}`, {}, newsItemFromJson));
  submitClaimOffer = (claim: ClaimOfferRequest) =>
    this.#api.ask(withQuery('POST', '/claim_offer', { ...claim }, ignoreReply));
}
