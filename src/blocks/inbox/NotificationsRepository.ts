import { notificationFromJson, notificationInboxFromJson } from '#data/models/notification.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What the importer has sent the signed-in user. Every change answers the whole inbox. */
export class NotificationsRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  loadInbox = () => this.#api.ask(withQuery('GET', '/notifications', {}, notificationInboxFromJson));
  markAllRead = () => this.#api.ask(withQuery('PUT', '/notifications/read', {}, notificationInboxFromJson));
  markRead = (id: number) =>
    this.#api.ask(withQuery('PUT', `/notifications/${id}/read`, {}, notificationInboxFromJson));
  deleteOne = (id: number) => this.#api.ask(withQuery('DELETE', `/notifications/${id}`, {}, notificationInboxFromJson));
  clearAll = () => this.#api.ask(withQuery('DELETE', '/notifications/clear', {}, notificationInboxFromJson));
  fetchOne = (id: number) => this.#api.ask(withQuery('GET', `/notifications/${id}`, {}, notificationFromJson));
}
