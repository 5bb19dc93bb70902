/*
 * Reads help content from the server: question categories, content pages and the contacts of
 * client care and WhatsApp. Each method pairs a GET request with the parser for its answer and
 * hands both to the API client.
 */
import { clientCareContactsFromJson, whatsAppContactFromJson } from '#data/models/contactCentre.ts';
import { contentPageFromJson } from '#data/models/contentPage.ts';
import { faqCategoriesFromJson } from '#data/models/faq.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** For whom the contact centre is. */
export interface ContactCentreContext {
  readonly locale: string;
  /** -1 while the app has no country. */
  readonly country_id: number;
  /**
   * Null when there is no car to ask for.
   */
  readonly car_id: number | null;
  readonly user_id: number | null;
}

/** What the importer tells everybody who needs help. */
export class CustomerServicesRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /**
   * These are arrow functions held in fields, so they keep their "this" even when passed on
   * without the repository.
   */
  fetchFaqCategories = () => this.#api.ask(withQuery('GET', '/faqs/categories?', {}, faqCategoriesFromJson));
  fetchContent = (id: number) => this.#api.ask(withQuery('GET', `/contents/${id}`, {}, contentPageFromJson));
  /**
   * The fields of the context become the query, so a field added to ContactCentreContext is sent
   * as well.
   */
  fetchClientCareContact = (context: ContactCentreContext) =>
    this.#api.ask(withQuery('GET', '/client_care', { ...context }, clientCareContactsFromJson));
  fetchWhatsAppContact = (family_id: number | null) =>
    this.#api.ask(withQuery('GET', '/whats_app', { family_id }, whatsAppContactFromJson));
}
