/*
 * Drives a RegistrationBloc by events and checks what it emits and what it asks of the backend,
 * whose calls are mocked. A fresh bloc is made before a test runs, and a subscription gathers its
 * outcomes in order, because an outcome lasts for one emission and may be gone from the state by
 * the time a test looks. Handlers wait for answers, so the tests poll with vi.waitFor before they
 * send the next events. Call counts matter as much as outcomes: they show which answers the bloc
 * keeps and which it asks for again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { type CountryConfig, countriesFromJson } from '#data/models/country.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import { RegistrationBloc, type RegistrationState } from './RegistrationBloc.ts';
import { areCredentialsAccepted, editabilityOf, emptySignUp, phoneOf, type SignUpForm } from './signUp.ts';

// Vitest hoists this above the imports, so the bloc gets the mock. The empty email and the absent
// last name are what the provider test needs: both must then come from the form.
vi.mock('#features/auth/signInWithProvider.ts', () => ({
  signInWithProvider: async () => success({ authType: 'google', socialId: 'p-1', email: '', firstName: 'Tariq' }),
}));

/**
 * The code tells refusals apart: with 'taken' the bloc treats the address as taken, with null it
 * reports a plain failure.
 */
const refusal = (message: string, code: string | null = null) => failure({ kind: 'server', message, code } as const);
const taken = refusal('Already registered', 'taken');

const auth = {
  checkEmailForSignUp: vi.fn<AuthRepository['checkEmailForSignUp']>(),
  submitSignUpCredentials: vi.fn<AuthRepository['submitSignUpCredentials']>(),
  signUp: vi.fn<AuthRepository['signUp']>(),
};
let registration: RegistrationBloc;
let outcomes: RegistrationState['outcome'][];

// A reset also drops call counts and queued answers, so toHaveBeenCalledOnce counts within one
// test. By default the backend agrees to everything; signUp gets its answer in the test that
// reaches it.
beforeEach(() => {
  auth.checkEmailForSignUp.mockReset().mockResolvedValue(success(undefined));
  auth.submitSignUpCredentials.mockReset().mockResolvedValue(success(undefined));
  registration = new RegistrationBloc({ auth: auth as unknown as AuthRepository });
  outcomes = [];
  // Emissions without an outcome are skipped, so the list holds just the ends of requests.
  registration.subscribe(({ outcome }) => outcome && outcomes.push(outcome));
});

/**
 * Sends one event for a field, in the order in which the fields are written, as if they were
 * filled in one after another.
 */
const type = (form: Partial<SignUpForm>) => {
  for (const [field, typed] of Object.entries(form)) {
    registration.add({ type: 'RegistrationFieldChangedEvent', field: field as keyof SignUpForm, typed });
  }
};
const leaveEmail = () => registration.add({ type: 'RegistrationFieldLeftEvent', field: 'email' });
const submit = () => registration.add({ type: 'SubmitLoginDataEvent' });
const qatar = {
  id: 3,
  code: 'QA',
  name: 'Qatar',
  phone_codes: ['+974'],
  buy_online: false,
  rsa: 'no',
};
const loginData = { password: 'Drive-2028', confirmPassword: 'Drive-2028', email: 'nora@example.com' };

test('login data are sent once the address is free and verified, each request once', async () => {
  type(loginData);
  leaveEmail();
  // Leaving the field has already asked about the address, and this submit shares that answer. The
  // second submit finds a request running and does nothing.
  submit();
  submit();
  await vi.waitFor(() => expect(outcomes).toEqual([{ type: 'emailToVerify' }]));
  registration.add({ type: 'EmailVerifiedEvent', email: loginData.email });
  submit();
  submit();
  await vi.waitFor(() => expect(outcomes).toHaveLength(2));
  expect(outcomes[1]).toEqual({ type: 'loginDataAccepted' });
  expect(auth.checkEmailForSignUp).toHaveBeenCalledOnce();
  expect(auth.submitSignUpCredentials).toHaveBeenCalledOnce();
});

test('an address counts as verified only while it is the one in the field', async () => {
  type(loginData);
  // Verification is kept as the address itself, not as a flag, so typing another one is enough to
  // make it count no longer.
  registration.add({ type: 'EmailVerifiedEvent', email: loginData.email });
  type({ email: 'other@example.com' });
  submit();
  await vi.waitFor(() => expect(outcomes).toEqual([{ type: 'emailToVerify' }]));
  expect(auth.submitSignUpCredentials).not.toHaveBeenCalled();
});

test('a late answer says nothing of the address that was typed meanwhile', async () => {
  let answer = (_: typeof taken) => {};
  // The promise executor runs at once, so answer is the real resolver from here on. The answer is
  // queued for one call; the next address gets the default success.
  auth.checkEmailForSignUp.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  type({ email: 'taken@example.com' });
  leaveEmail();
  await vi.waitFor(() => expect(auth.checkEmailForSignUp).toHaveBeenCalledOnce());
  type(loginData);
  leaveEmail();
  await vi.waitFor(() => expect(registration.state.checkedEmail).toBe(loginData.email));
  answer(taken);
  type({ email: 'taken@example.com' });
  // The late answer was kept for its address, so coming back shows the error without a new
  // request. That makes two calls in all, one for each address.
  leaveEmail();
  await vi.waitFor(() => expect(registration.state.errors.email).toBe('Already registered'));
  type({ email: loginData.email });
  await vi.waitFor(() => expect(registration.state.errors.email).toBeNull());
  expect(auth.checkEmailForSignUp).toHaveBeenCalledTimes(2);
});

// The last column is the number of requests after two submits. A taken address is a lasting answer
// and is kept, so one request serves both. A failed connection says nothing about the address, so
// its check is forgotten and the second submit asks again.
test.each([
  ['a taken address', taken, { type: 'emailTaken' }, 1],
  ['no connection', refusal('offline'), { type: 'failed', message: 'offline' }, 2],
] as const)('%s keeps the user where he is', async (_, reply, outcome, requests) => {
  auth.checkEmailForSignUp.mockResolvedValue(reply);
  type(loginData);
  submit();
  await vi.waitFor(() => expect(outcomes).toEqual([outcome]));
  submit();
  await vi.waitFor(() => expect(outcomes).toHaveLength(2));
  expect(auth.checkEmailForSignUp).toHaveBeenCalledTimes(requests);
});

test('one fault is told at a time, and taken back as soon as it is mended', async () => {
  // Both passwords are wrong here, yet the strict comparison below allows a single key in errors:
  // the check stops at the first fault.
  type({ ...loginData, password: 'weak', confirmPassword: 'other' });
  submit();
  await vi.waitFor(() => expect(registration.state.errors).toEqual({ password: expect.any(String) }));
  type({ password: loginData.password });
  await vi.waitFor(() => expect(registration.state.errors.password).toBeNull());
  // Mending the password doesn't bring up the other fault, as typing rechecks just those fields
  // that already show an error. It takes a new submit to reach confirmPassword.
  submit();
  await vi.waitFor(() => expect(registration.state.errors.confirmPassword).toEqual(expect.any(String)));
  expect(auth.checkEmailForSignUp).not.toHaveBeenCalled();
});

test('whom a provider vouches for may add the address that it lacks, and is asked for the terms last', async () => {
  registration.add({ type: 'SocialSignUpEvent', provider: 'google' });
  await vi.waitFor(() => expect(outcomes).toEqual([{ type: 'loginDataAccepted' }]));
  // The provider gave no address, so the user types one afterwards, and the accepted login data
  // must survive that change.
  type({ email: 'tariq@example.com' });
  await vi.waitFor(() => expect(registration.state.form.email).toBe('tariq@example.com'));
  expect(areCredentialsAccepted(registration.state)).toBe(true);
  const checkTerms = vi.fn();
  // The first name came from the provider and the last name from nobody, so the field check ends
  // the submit before checkTerms is called.
  registration.add({ type: 'SubmitSignUpEvent', checkTerms });
  await vi.waitFor(() => expect(registration.state.errors).toEqual({ lastName: expect.any(String) }));
  expect(checkTerms).not.toHaveBeenCalled();
});

/**
 * An unexpected failure leaves open whether the backend acted on the request, unlike a refusal,
 * which is an answer.
 */
const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);

test('a code whose answer was lost was right if the backend takes the login data', async () => {
  const settle = () => registration.settleEmailCode(async () => lost);
  expect(await settle()).toEqual(success(undefined));
  auth.submitSignUpCredentials.mockResolvedValue(refusal('Please verify your email', 'email_not_verified'));
  // The user is told of the lost answer, not of the refusal that followed it; toBe checks that it
  // is the very same failure.
  expect(await settle()).toBe(lost);
});

// The columns are the answer to signUp, the later answer about the address, and the outcome. After
// a lost answer, a taken address means that the account exists, and a free one that it doesn't. In
// the last row signUp itself is refused, so the taken address must not be read as a new account.
test.each([
  ['was made although its answer was lost leads to the login page', lost, taken, { type: 'signInNeeded' }],
  ['was not made can be tried again', lost, success(undefined), { type: 'failed', message: 'No answer' }],
  ['was there before is not called new', taken, taken, { type: 'failed', message: 'Already registered' }],
] as const)('an account that %s', async (_, answer, address, outcome) => {
  // Fills in everything that SubmitSignUpEvent checks before it sends a request; together with the
  // verified address below, nothing but the answers decides the outcome.
  type({ ...loginData, firstName: 'Nora', lastName: 'Saleh', city: 'Doha', phoneNumber: '55512345' });
  for (const country of countriesFromJson([qatar])) registration.add({ type: 'CountrySelectedEvent', country });
  registration.add({ type: 'EmailVerifiedEvent', email: loginData.email });
  auth.signUp.mockResolvedValue(answer);
  auth.checkEmailForSignUp.mockResolvedValue(address);
  registration.add({ type: 'SubmitSignUpEvent', checkTerms: () => true });
  await vi.waitFor(() => expect(outcomes).toEqual([outcome]));
});

test.each([
  ['facebook', '', true],
  ['facebook', 'nora@example.com', false],
  ['google', '', false],
  ['email', 'nora@example.com', true],
] as const)('whoever comes by %s, which has told "%s", may change his address: %s', (authType, email, isEditable) => {
  const identity = { authType, socialId: 'p-1' };
  const form = { ...emptySignUp.form, email: 'nora@example.com' };
  // The form holds the same address in all rows, while the accepted credentials hold what the
  // provider told. The result therefore depends on the latter and on authType, not on what was
  // typed.
  const signUp = { ...emptySignUp, identity, form, acceptedCredentials: { ...identity, email } };
  expect(editabilityOf(signUp).email_editable).toBe(isEditable);
});

const [home, abroad] = countriesFromJson([qatar, { ...qatar, id: 4, code: 'GE', phone_codes: ['+995'] }]) as [
  CountryConfig,
  CountryConfig,
];
/**
 * Returns the dialling code and then the number, in the order of the properties of phoneOf. The
 * awaited promise gives pending work a turn before the state is read.
 */
const phoneAfter = async (type: 'CountrySelectedEvent' | 'PhoneCountrySelectedEvent', country: CountryConfig) => {
  registration.add({ type, country });
  await Promise.resolve();
  return Object.values(phoneOf(registration.state));
};

// With 974 unknown, the full number is left alone. Under 995 it still stands as typed and is
// invalid when left. Choosing 974 strips the code to 55512345, and that change rechecks the field,
// which takes the error back.
test('a phone number that was typed with its dialling code goes without it once that is known', async () => {
  const leavePhone = async () => {
    registration.add({ type: 'RegistrationFieldLeftEvent', field: 'phoneNumber' });
    await Promise.resolve();
    return registration.state.errors.phoneNumber ?? null;
  };
  type({ phoneNumber: '+97455512345' });
  expect(await leavePhone()).toBeNull();
  expect(await phoneAfter('CountrySelectedEvent', abroad)).toEqual(['995', '+97455512345']);
  expect(await leavePhone()).toBe('Invalid mobile number');
  expect(await phoneAfter('PhoneCountrySelectedEvent', home)).toEqual(['974', '55512345']);
  expect(registration.state.errors.phoneNumber).toBeNull();
});

test('the dialling code follows the country of residence until the user chooses one', async () => {
  type({ phoneNumber: '55512345' });
  expect(await phoneAfter('CountrySelectedEvent', home)).toEqual(['974', '55512345']);
  // The number was typed beside 974, so it is dropped when the code turns into 995 instead of
  // being carried over to another country.
  expect(await phoneAfter('CountrySelectedEvent', abroad)).toEqual(['995', '']);
  expect(await phoneAfter('PhoneCountrySelectedEvent', home)).toEqual(['974', '']);
  type({ phoneNumber: '55512345' });
  // The chosen phone country outweighs the residence, so the code is 974 before and after, and an
  // unchanged code leaves the number untouched.
  expect(await phoneAfter('CountrySelectedEvent', abroad)).toEqual(['974', '55512345']);
});
