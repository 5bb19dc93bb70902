/*
 * Pins down the exact requests that go out for the purposes of a one-time password. A real
 * `OtpRepository` and `ApiClient` run on a fake transport, which notes method, path, query and
 * body instead of sending them. Each row is then asked for a first code, another code and a check,
 * in that order, and the three notes are compared with the expected calls.
 */
import { expect, test, vi } from 'vitest';
import type { OTPType } from '#data/models/enumerations.ts';
import { appConfig } from '#frame/configuration.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import type { SignUpFormData } from '#frame/user/signInData.ts';
import { OtpRepository } from './OtpRepository.ts';
import type { OtpRequest } from './otpCalls.ts';

// The client must take the device to be online, without asking the platform.
vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
// No session token is stored.
vi.mock('#platform/secureStore.ts', () => ({ secureStore: { read: async () => null } }));

/**
 * Holds just the latest request, so it has to be read before the next one goes out.
 */
let sent: unknown[] = [];
const repository = new OtpRepository(
  new ApiClient(new SessionTokenStore(), async ({ method, url, query, body }) => {
    // The round trip through JSON drops keys whose value is undefined, as real sending would;
    // `toStrictEqual` would count them as a difference. A call without a body leaves two entries,
    // not three.
    sent = [`${method} ${url.replace('/api', '')}`, query, ...(body ? [JSON.parse(JSON.stringify(body))] : [])];
    // An empty reply is enough, as the tests look only at what was sent.
    return { status: 200, body: {} };
  }),
);

/**
 * Expected in every call, though the rows of `otpCalls` don't name it: it is added further down.
 */
const locale = 'en';
const version = appConfig.appVersion;
const otp = '123456';
const vin = 'ZVMA26F90TK004117';
const email = 'owner@example.com';
const password = 'Drive-2027';
const phone = { phone_code: '971', phone_number: '501230001' };
const byEmail: SignUpFormData = { authType: 'email', socialId: '', email, password };
const byGoogle: SignUpFormData = { authType: 'google', socialId: 'g-1', email };
const linkEmail = 'invited@example.com';
/**
 * Two addresses travel here: the one that was invited as `email`, and the one the user signs up
 * with as `new_email`.
 */
const invited = { email: linkEmail, new_email: email, session_token: 't-1', password, locale };
/** The query of a call that sends a body. */
const inBody = { locale: null };

/**
 * Loose enough for all three repository methods to fit in one list. Those that take no code ignore
 * the extra argument.
 */
type Ask = (purpose: OTPType, request: OtpRequest, code: string) => Promise<unknown>;
type Call = [call: string, query: object, body?: object];
/**
 * Ties the request to its purpose, so that a row with the wrong fields doesn't compile.
 */
const row = <Purpose extends OTPType>(
  purpose: Purpose,
  request: OtpRequest<Purpose>,
  calls: { send: Call; resend?: Call; verify: Call },
) => ({ purpose, request, calls });

// The pairs of `signIn` rows show that a password or a `google_id` goes along, depending on how
// the user signs in. In `addressPhone`, `country_id` is given to both calls but expected only in
// the check.
test.each([
  row(
    'signIn',
    { signInData: byEmail, migrateAccount: true },
    {
      send: ['POST /sign_in', inBody, { email, password, locale, version }],
      verify: ['POST /sign_in', inBody, { email, password, migrate_account: true, locale, otp, version }],
    },
  ),
  row(
    'signIn',
    { signInData: byGoogle, migrateAccount: true },
    {
      send: ['POST /sign_in', inBody, { email, google_id: 'g-1', locale, version }],
      verify: ['POST /sign_in', inBody, { email, google_id: 'g-1', migrate_account: true, locale, otp, version }],
    },
  ),
  row(
    'retrieveEmail',
    { vin, ...phone },
    {
      send: ['GET /users/retrieve_email', { vin, ...phone, locale }],
      verify: ['GET /users/retrieve_email', { vin, ...phone, otp, locale }],
    },
  ),
  row(
    'forgotPassword',
    { email },
    {
      send: ['POST /passwords/forgot_password', inBody, { email, locale }],
      resend: ['POST /otps/resend_common_otp', inBody, { email, locale }],
      verify: ['POST /passwords', inBody, { email, password_code: otp, locale }],
    },
  ),
  row(
    'changeEmail',
    { email },
    {
      send: ['POST /otps/generate', inBody, { email, locale, kind: 'change_email' }],
      resend: ['POST /otps/resend', inBody, { email, locale, kind: 'change_email' }],
      verify: ['PATCH /users/email', inBody, { new_email: email, email_otp: otp, locale }],
    },
  ),
  row('changePhone', phone, {
    send: ['POST /otps/generate', inBody, { ...phone, locale, kind: 'change_phone' }],
    resend: ['POST /otps/resend', inBody, { ...phone, locale, kind: 'change_phone' }],
    verify: [
      'PATCH /users/phone?',
      inBody,
      { new_phone_number: '501230001', new_phone_code: '971', phone_otp: otp, locale },
    ],
  }),
  row(
    'signUpEmail',
    { email },
    {
      send: ['POST /otps/generate', inBody, { email, locale, kind: 'sign_up' }],
      resend: ['POST /otps/resend', inBody, { email, locale, kind: 'sign_up' }],
      verify: ['POST /otps/verify', inBody, { email, email_otp: otp, locale, kind: 'sign_up' }],
    },
  ),
  row('signUpPhone', phone, {
    send: ['POST /otps/generate', inBody, { ...phone, locale, kind: 'sign_up' }],
    resend: ['POST /otps/resend', inBody, { ...phone, locale, kind: 'sign_up' }],
    verify: ['POST /otps/verify', inBody, { ...phone, phone_otp: otp, locale, kind: 'sign_up' }],
  }),
  row('verifyAddress', phone, {
    send: ['POST /otps/generate', inBody, { ...phone, locale, kind: 'verify_address' }],
    resend: ['POST /otps/resend', inBody, { ...phone, locale, kind: 'verify_address' }],
    verify: ['POST /otps/verify', inBody, { ...phone, phone_otp: otp, locale, kind: 'verify_address' }],
  }),
  row(
    'addressPhone',
    { ...phone, country_id: 3 },
    {
      send: ['POST /addresses/generate_otp', { ...phone, locale }],
      verify: ['POST /addresses/verify', { ...phone, phone_otp: otp, country_id: 3, locale }],
    },
  ),
  row(
    'quickRegistration',
    { linkEmail, sessionToken: 't-1', signInData: byEmail },
    {
      send: ['POST /create_password', inBody, invited],
      verify: ['POST /create_password', inBody, { ...invited, otp }],
    },
  ),
])('a code for $purpose', async ({ purpose, request, calls: { send, resend = send, verify } }) => {
  // Each call puts a new array into `sent`, so the ones collected here don't change afterwards.
  const asked: unknown[] = [];
  const asks: Ask[] = [repository.sendOtp, repository.resendOtp, repository.verifyOtp];
  for (const ask of asks) {
    // The methods were taken off their object, and without `repository` as `this` they couldn't
    // reach its private client.
    await ask.call(repository, purpose, request, otp);
    asked.push(sent);
  }
  // One comparison covers the order as well: first code, another code, check.
  expect(asked).toStrictEqual([send, resend, verify]);
});
