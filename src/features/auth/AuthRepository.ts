import { otpRemainingTimeFromJson, registrationTypesFromJson } from '#data/models/signIn.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withBody, withQuery } from '#frame/network/requests.ts';
import { type SignInAttempt, signInBody } from '#frame/user/signInData.ts';

/** Getting in and out, and passwords. */
export class AuthRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /** Has the backend check the user and send him a code. */
  login({ signInData, migrateAccount }: SignInAttempt) {
    const body = { ...signInBody(signInData), migrate_account: migrateAccount };
    return this.#api.ask(withBody('POST', '/sign_in', body, otpRemainingTimeFromJson));
  }

  logout = () => this.#api.ask(withQuery('POST', '/logout', {}, ignoreReply));

  changePassword = (password: string, new_password: string) =>
    this.#api.ask(withBody('PATCH', '/users/password', { password, new_password }, ignoreReply));

  /** The token comes from an accepted code. */
  resetPassword = (email: string, password_token: string, new_password: string) =>
    this.#api.ask(withBody('PUT', '/passwords', { email, password_token, new_password }, ignoreReply));

  fetchRegistrationTypes = () => this.#api.ask(withQuery('GET', '/registration_types', {}, registrationTypesFromJson));
}
