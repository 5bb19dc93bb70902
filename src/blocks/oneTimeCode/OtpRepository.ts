/*
 * Sends the requests that `otpCalls` describes: each method picks the row of its purpose, lets it
 * build a request and passes that to the client. It keeps nothing between calls, so whether a
 * first or another code is due is for the caller to know, as `OtpBloc` does by `isSent`.
 */
import type { OTPType } from '#data/models/enumerations.ts';
import type { OtpRemainingTime } from '#data/models/signIn.ts';
import type { ApiClient, ApiRequest } from '#frame/network/ApiClient.ts';
import { type OtpAnswer, type OtpRequest, otpCalls } from './otpCalls.ts';

/** One-time passwords for all purposes. */
export class OtpRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  sendOtp<Purpose extends OTPType>(purpose: Purpose, request: OtpRequest<Purpose>) {
    return this.#api.ask(callsFor(purpose).send(request));
  }

  resendOtp<Purpose extends OTPType>(purpose: Purpose, request: OtpRequest<Purpose>) {
    // Purposes such as `signIn` have no `resend` of their own, so for them this repeats the first
    // call.
    const { send, resend = send } = callsFor(purpose);
    return this.#api.ask(resend(request));
  }

  verifyOtp<Purpose extends OTPType>(purpose: Purpose, request: OtpRequest<Purpose>, code: string) {
    return this.#api.ask(callsFor(purpose).verify(request, code));
  }
}

interface Calls<Purpose extends OTPType> {
  send: (request: OtpRequest<Purpose>) => ApiRequest<OtpRemainingTime>;
  resend?: (request: OtpRequest<Purpose>) => ApiRequest<OtpRemainingTime>;
  verify: (request: OtpRequest<Purpose>, code: string) => ApiRequest<OtpAnswer<Purpose>>;
}

/** The compiler can't follow which row belongs to a purpose that is yet open. */
const callsFor = <Purpose extends OTPType>(purpose: Purpose) => otpCalls[purpose] as unknown as Calls<Purpose>;
