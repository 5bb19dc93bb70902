/*
 * Turns the inbox operations into requests to the backend and has their answers parsed. Loading
 * and the changes share one parser, so the caller can show either answer in the same way.
 */
import { notificationFromJson, notificationInboxFromJson } from '#data/models/notification.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What the importer has sent the signed-in user. Every change answers the whole inbox. */
export class NotificationsRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /**
   * These are arrow fields because InboxCubit passes some on without the object, and a plain
   * method would lose its this.
   */
  loadInbox = () => this.#api.ask(withQuery('GET', '/notifications', {}, notificationInboxFromJson));
  markAllRead = () => this.#change('PUT', '/notifications/read');
  markRead = (id: number) => this.#change('PUT', `/notifications/${id}/read`);
  deleteOne = (id: number) => this.#change('DELETE', `/notifications/${id}`);
  clearAll = () => this.#change('DELETE', '/notifications/clear');
  fetchOne = (id: number) => this.#api.ask(withQuery('GET', `/notifications/${id}`, {}, notificationFromJson));

  #change = (method: 'PUT' | 'DELETE', path: string) =>
    this.#api.ask(withQuery(method, path, {}, notificationInboxFromJson));
}
