import { deleteAccountReasonsFromJson } from '#data/models/deleteAccountReason.ts';
import { appConfig } from '#frame/configuration.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { isRefusal } from '#frame/network/failures.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';

/** How a user leaves for good. */
export class DeleteAccountRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchDeleteAccountReasons = () => this.#api.ask(withQuery('GET', '/reasons', {}, deleteAccountReasonsFromJson));

  sendDeleteAccountEmail(reason_id: number, comment: string | null) {
    const query = { reason_id, send_email: true, bundle_id: appConfig.appBundleId, platform: 'android', comment };
    return this.#api.ask(withQuery('POST', '/delete_account_email', query, ignoreReply));
  }

  /** Whether the backend refuses the user and says why. That his session is over says nothing of the account. */
  async isDeleted(userId: number): Promise<boolean> {
    const result = await this.#api.ask(withQuery('GET', `/users/${userId}`, {}, ignoreReply));
    return !result.ok && isRefusal(result.failure) && 'code' in result.failure && result.failure.code !== null;
  }
}
