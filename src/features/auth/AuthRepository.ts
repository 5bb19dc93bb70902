import { carFamiliesFromJson } from '#data/models/carFamily.ts';
import { AuthType } from '#data/models/enumerations.ts';
import {
  createPasswordReplyFromJson,
  otpRemainingTimeFromJson,
  registrationTypesFromJson,
} from '#data/models/signIn.ts';
import { userProfileFromJson } from '#data/models/user.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import { ignoreReply, signingIn, withBody, withQuery } from '#frame/network/requests.ts';
import {
  type InvitedSignIn,
  newPasswordBody,
  providerId,
  type SignInAttempt,
  type SignUpFormData,
  signInBody,
} from '#frame/user/signInData.ts';

/** Whether the user may change them later. */
interface Editable {
  readonly email_editable: boolean;
  readonly phone_editable: boolean;
}

export interface SignUpRequest extends Editable {
  readonly credentials: SignUpFormData;
  readonly first_name: string;
  readonly last_name: string;
  readonly phone_number: string;
  readonly phone_code: number;
  readonly country_id: string;
  readonly city: string;
  /** The model that interests somebody without a vehicle. */
  readonly demo_model_id?: string;
}

/** Getting in, and passwords. */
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

  changePassword = (password: string, new_password: string) =>
    this.#api.ask(withBody('PATCH', '/users/password', { password, new_password }, ignoreReply));

  /** The token comes from an accepted code. */
  resetPassword = (email: string, password_token: string, new_password: string) =>
    this.#api.ask(withBody('PUT', '/passwords', { email, password_token, new_password }, ignoreReply));

  /** Fails when the address has an account: see `isEmailTaken`. */
  checkEmailForSignUp = (email: string) => this.#api.ask(withBody('PUT', '/sign_up', { email }, ignoreReply));

  /** Announces with what somebody is going to sign in. */
  submitSignUpCredentials(credentials: SignUpFormData, editable: Editable) {
    const { authType, email = '', password } = credentials;
    const facebook_token = authType === AuthType.facebook ? '' : null;
    const query = { email, password, ...providerId(credentials), facebook_token, ...editable };
    return this.#api.ask(withQuery('PUT', '/signup?', query, ignoreReply));
  }

  signUp({ credentials, ...details }: SignUpRequest) {
    const { email, password } = credentials;
    const body = { email, password, ...providerId(credentials), ...details };
    return this.#api.ask(signingIn('/sign_up', body, userProfileFromJson));
  }

  /** Hands an account that was prepared for somebody over to him. */
  createPassword = (invited: InvitedSignIn) =>
    this.#api.ask(signingIn('/create_password', newPasswordBody(invited), createPasswordReplyFromJson));

  fetchCarFamilies = () => this.#api.ask(withQuery('GET', '/families?', {}, carFamiliesFromJson));

  fetchRegistrationTypes = () => this.#api.ask(withQuery('GET', '/registration_types', {}, registrationTypesFromJson));
}

export const isEmailTaken = (failure: ApiFailure): boolean => failure.kind === 'server' && failure.code === 'taken';
