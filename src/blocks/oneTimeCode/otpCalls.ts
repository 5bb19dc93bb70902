/*
 * Describes, for each purpose of a one-time password, the requests that ask for a code and check
 * the typed one. Rows only build an `ApiRequest`, with the function that reads its reply;
 * `OtpRepository` has them sent. Purposes that differ just by a `kind` share `codeOfKind`, and the
 * two changes of contact data replace its check by the call that makes the change. `OtpRequests`
 * fixes what a row takes, and `OtpAnswer` is derived from what its check reads.
 */
import type { OTPType } from '#data/models/enumerations.ts';
import {
  type OtpRemainingTime,
  otpRemainingTimeFromJson,
  passwordResetTokenFromJson,
  retrieveEmailResultFromJson,
} from '#data/models/signIn.ts';
import { userProfileFromJson } from '#data/models/user.ts';
import type { ApiRequest } from '#frame/network/ApiClient.ts';
import { ignoreReply, signingIn, withBody, withQuery } from '#frame/network/requests.ts';
import { type InvitedSignIn, newPasswordBody, type SignInAttempt, signInBody } from '#frame/user/signInData.ts';

interface EmailTarget {
  readonly email: string;
}

interface PhoneTarget {
  readonly phone_code: string;
  readonly phone_number: string;
}

/** With what a one-time password is asked for, by what it is for. */
interface OtpRequests {
  signIn: SignInAttempt;
  retrieveEmail: PhoneTarget & { readonly vin: string };
  forgotPassword: EmailTarget;
  changeEmail: EmailTarget;
  changePhone: PhoneTarget;
  signUpEmail: EmailTarget;
  signUpPhone: PhoneTarget;
  /**
   * Needed only by the check; `send` leaves it out.
   */
  addressPhone: PhoneTarget & { readonly country_id?: number };
  quickRegistration: InvitedSignIn;
  /**
   * Either target will do, and the presence of `email` decides how the code is named.
   */
  verifyAddress: EmailTarget | PhoneTarget;
}

interface OtpCalls<Request> {
  send: (request: Request) => ApiRequest<OtpRemainingTime>;
  /** Another code; the same call as for the first one unless given. */
  resend?: (request: Request) => ApiRequest<OtpRemainingTime>;
  /**
   * The answer is open here, as it differs by purpose; `OtpAnswer` takes it from the row itself.
   */
  verify: (request: Request, code: string) => ApiRequest<unknown>;
}

export type OtpRequest<Purpose extends OTPType = OTPType> = OtpRequests[Purpose];
/** What an accepted code brings. */
export type OtpAnswer<Purpose extends OTPType = OTPType> = ReturnType<
  ReturnType<(typeof otpCalls)[Purpose]['verify']>['read']
>;

/**
 * `satisfies` demands a row for every purpose yet keeps each row's own type. A plain annotation
 * would make every `OtpAnswer` unknown.
 */
export const otpCalls = {
  signIn: {
    send: ({ signInData }) => withBody('POST', '/sign_in', signInBody(signInData), otpRemainingTimeFromJson),
    // The same path as for `send`: the added `otp` makes it the check, and only now does
    // `migrate_account` go along.
    verify: ({ signInData, migrateAccount }, otp) => {
      const body = { ...signInBody(signInData), migrate_account: migrateAccount, otp };
      return signingIn('/sign_in', body, userProfileFromJson);
    },
  },
  retrieveEmail: {
    send: owner => withQuery('GET', '/users/retrieve_email', { ...owner }, otpRemainingTimeFromJson),
    verify: (owner, otp) => withQuery('GET', '/users/retrieve_email', { ...owner, otp }, retrieveEmailResultFromJson),
  },
  forgotPassword: {
    send: ({ email }) => withBody('POST', '/passwords/forgot_password', { email }, otpRemainingTimeFromJson),
    resend: ({ email }) => withBody('POST', '/otps/resend_common_otp', { email }, otpRemainingTimeFromJson),
    // Brings a reset token and sets no new password yet.
    verify: ({ email }, password_code) =>
      withBody('POST', '/passwords', { email, password_code }, passwordResetTokenFromJson),
  },
  changeEmail: {
    ...codeOfKind('change_email'),
    // Must follow the spread, whose own `verify` it replaces. The accepted code changes the
    // address in the same call and brings the updated profile.
    verify: ({ email: new_email }, email_otp) =>
      withBody('PATCH', '/users/email', { new_email, email_otp }, userProfileFromJson),
  },
  changePhone: {
    ...codeOfKind('change_phone'),
    verify: ({ phone_number: new_phone_number, phone_code: new_phone_code }, phone_otp) =>
      withBody('PATCH', '/users/phone?', { new_phone_number, new_phone_code, phone_otp }, userProfileFromJson),
  },
  signUpEmail: codeOfKind('sign_up'),
  signUpPhone: codeOfKind('sign_up'),
  addressPhone: {
    // Picks the two fields, so that `country_id` stays out. An empty reply counts as 0 seconds,
    // and another code may be asked for at once.
    send: ({ phone_code, phone_number }) =>
      withQuery('POST', '/addresses/generate_otp', { phone_code, phone_number }, remainingTimeIfAny),
    // Passes on the whole target, with `country_id` if there is one.
    verify: (phone, phone_otp): ApiRequest<unknown> =>
      withQuery('POST', '/addresses/verify', { ...phone, phone_otp }, ignoreReply),
  },
  quickRegistration: {
    send: invited => withBody('POST', '/create_password', newPasswordBody(invited), otpRemainingTimeFromJson),
    verify: (invited, otp) => signingIn('/create_password', { ...newPasswordBody(invited), otp }, userProfileFromJson),
  },
  verifyAddress: codeOfKind('verify_address'),
} satisfies { [Purpose in OTPType]: OtpCalls<OtpRequests[Purpose]> };

/**
 * A function declaration, since `otpCalls` above calls it while the module loads; a `const` would
 * not be ready by then.
 */
function codeOfKind(kind: string) {
  type Target = EmailTarget | PhoneTarget;
  return {
    send: (target: Target) => withBody('POST', '/otps/generate', { ...target, kind }, otpRemainingTimeFromJson),
    resend: (target: Target) => withBody('POST', '/otps/resend', { ...target, kind }, otpRemainingTimeFromJson),
    verify: (target: Target, code: string): ApiRequest<unknown> => {
      // With the code 123456, an email target adds `email_otp: '123456'` and a phone target
      // `phone_otp: '123456'`.
      const typed = 'email' in target ? { email_otp: code } : { phone_otp: code };
      return withBody('POST', '/otps/verify', { ...target, ...typed, kind }, ignoreReply);
    },
  };
}

/** An address whose phone needs no check gets an empty reply. */
const remainingTimeIfAny = (body: unknown): OtpRemainingTime =>
  body ? otpRemainingTimeFromJson(body) : { remaining_time: 0 };
