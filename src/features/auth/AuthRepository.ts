import type { OTPType } from '#data/models/enumerations.ts';
import { type OtpRemainingTime, otpRemainingTimeFromJson, registrationTypesFromJson } from '#data/models/signIn.ts';
import type { ApiClient, ApiRequest } from '#frame/network/ApiClient.ts';
import { type ApiResult, guardedApiCall } from '#frame/network/guardedApiCall.ts';
import { type OtpAnswer, type OtpRequest, otpCalls } from './otp/otpCalls.ts';
import { ignoreReply, withBody, withQuery } from './requests.ts';
import { type SignInAttempt, signInBody } from './signInData.ts';

/** Everything about getting in and out: signing in, one-time passwords, passwords, log-out. */
export class AuthRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /** Has the backend check the user and send him a code. */
  login({ signInData, migrateAccount }: SignInAttempt) {
    const body = { ...signInBody(signInData), migrate_account: migrateAccount };
    return this.#send(withBody('POST', '/sign_in', body, otpRemainingTimeFromJson));
  }

  logout = () => this.#send(withQuery('POST', '/logout', {}, ignoreReply));

  sendOtp<Purpose extends OTPType>(purpose: Purpose, request: OtpRequest<Purpose>) {
    return this.#send(callsFor(purpose).send(request));
  }

  resendOtp<Purpose extends OTPType>(purpose: Purpose, request: OtpRequest<Purpose>) {
    const { send, resend = send } = callsFor(purpose);
    return this.#send(resend(request));
  }

  verifyOtp<Purpose extends OTPType>(purpose: Purpose, request: OtpRequest<Purpose>, code: string) {
    return this.#send(callsFor(purpose).verify(request, code));
  }

  changePassword = (password: string, new_password: string) =>
    this.#send(withBody('PATCH', '/users/password', { password, new_password }, ignoreReply));

  /** The token comes from an accepted code. */
  resetPassword = (email: string, password_token: string, new_password: string) =>
    this.#send(withBody('PUT', '/passwords', { email, password_token, new_password }, ignoreReply));

  fetchRegistrationTypes = () => this.#send(withQuery('GET', '/registration_types', {}, registrationTypesFromJson));

  #send<Value>(request: ApiRequest<Value>): Promise<ApiResult<Value>> {
    return guardedApiCall(() => this.#api.send(request));
  }
}

interface Calls<Purpose extends OTPType> {
  send: (request: OtpRequest<Purpose>) => ApiRequest<OtpRemainingTime>;
  resend?: (request: OtpRequest<Purpose>) => ApiRequest<OtpRemainingTime>;
  verify: (request: OtpRequest<Purpose>, code: string) => ApiRequest<OtpAnswer<Purpose>>;
}

/** The compiler can't follow which row belongs to a purpose that is yet open. */
const callsFor = <Purpose extends OTPType>(purpose: Purpose) => otpCalls[purpose] as unknown as Calls<Purpose>;
