/*
 * Drives a real SplashBloc with events and checks the states it emits, while its collaborators and
 * the modules that sign in or out are mocked. Before each test the mocks are reset and given
 * friendly default answers; a test overrides just the answers it is about. Most scenarios open an
 * invitation first, then type, submit or choose a provider, and look at the last state. The bloc
 * lives through a whole test, so a later step builds on what earlier ones left in it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import { signInWithProvider } from '#features/auth/signInWithProvider.ts';
import type { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { isInvitedEmail, SplashBloc, type SplashState } from './SplashBloc.ts';

vi.mock('#frame/signOut.ts');
vi.mock('#frame/user/enterApp.ts');
vi.mock('#features/auth/signInWithProvider.ts');

/**
 * An answer that says no. Unlike a lost one, it does not make the bloc repeat createPassword or
 * remember that the account may be registered already.
 */
const refusal = (message: string, code: string | null = null) =>
  failure({ kind: 'server', message, code, status: 422 } as const);
/**
 * No answer came, so the request may have been carried out. After this the bloc asks
 * createPassword a second time.
 */
const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
/**
 * One object plays all three collaborators. It has no isUpdateRequired, which therefore reads as
 * undefined, so a successful version answer lets the setup complete instead of opening the update
 * screen.
 */
const backend = {
  createPassword: vi.fn(),
  checkEmailForSignUp: vi.fn(),
  sendOtp: vi.fn(),
  fetchForceUpdateInfo: vi.fn(),
};
let invited: SplashBloc;

beforeEach(() => {
  // Must come before the defaults below, as it would wipe them too. It also clears recorded calls,
  // on which the exact call lists and the not-called checks depend.
  vi.resetAllMocks();
  backend.createPassword.mockResolvedValue(success(emptyUserProfile));
  backend.checkEmailForSignUp.mockResolvedValue(success(undefined));
  backend.sendOtp.mockResolvedValue(success({ remaining_time: 60 }));
  backend.fetchForceUpdateInfo.mockResolvedValue(success({}));
  invited = new SplashBloc({
    auth: backend as unknown as AuthRepository,
    codes: backend as unknown as OtpRepository,
    forceUpdate: backend as unknown as ForceUpdateStatus,
  });
});

/** All states up to the one that follows the last answer. */
async function statesAfter(...events: Parameters<SplashBloc['add']>[0][]): Promise<SplashState[]> {
  const states: SplashState[] = [];
  const stop = invited.subscribe(state => states.push(state));
  for (const event of events) invited.add(event);
  // A timer fires after the pending promise callbacks, so the chain of already resolved mocks has
  // run to its end by then. Without this wait the subscription would stop before the answers had
  // been handled.
  await new Promise(resolve => setTimeout(resolve));
  stop();
  return states;
}

const open = (email: string) => ({ type: 'SetupQuickRegistrationEvent', email, token: 't-1' }) as const;
const type = (field: keyof SplashState['form'], typed: string) =>
  ({ type: 'QuickRegistrationFieldChangedEvent', field, typed }) as const;
/**
 * Both entries have to match and pass the complexity check, or submitting ends with a fault at a
 * field and nothing reaches the backend.
 */
const choosePassword = [type('password', 'Drive-2028'), type('confirmPassword', 'Drive-2028')];
const submit = { type: 'SubmitQuickRegistrationEvent', checkTerms: () => true } as const;

test.each(['rami@example.com', 'own@example.com'])('the backend decides whether %s needs a code', async email => {
  await statesAfter(open('rami@example.com'), type('email', email), ...choosePassword);
  const signInData = { authType: 'email', socialId: '', email, password: 'Drive-2028' };
  const request = { linkEmail: 'rami@example.com', sessionToken: 't-1', signInData };
  // The 40 differs from the 60 that sendOtp answers by default, which shows that the time comes
  // from createPassword's own answer.
  const codeSent = { purpose: 'quickRegistration', request, remainingTime: 40 };
  backend.createPassword.mockResolvedValueOnce(success({ remaining_time: 40 }));
  expect((await statesAfter(submit)).at(-1)).toMatchObject({ isRegistered: false, codeSent });
  // The same submission now meets the default answer, a user profile instead of a remaining time,
  // so he is let in without a code. The code from before is gone because codeSent lasts for one
  // emission.
  expect((await statesAfter(submit)).at(-1)).toMatchObject({ isRegistered: true, codeSent: null });
  expect(backend.createPassword.mock.calls).toEqual([[request], [request]]);
});

test('who has chosen his password, though the answer was lost, signs in with it', async () => {
  backend.createPassword.mockResolvedValue(refusal('Invalid invitation', 'invalid_invitation'));
  await statesAfter(open('rami@example.com'), ...choosePassword);
  // A password together with the invited address is reason enough to try signing in after a
  // refusal, even though this bloc has seen no lost answer.
  expect((await statesAfter(submit)).at(-1)).toMatchObject({ message: null, codeSent: { purpose: 'signIn' } });
  backend.sendOtp.mockResolvedValue(refusal('Wrong password', 'not_acceptable'));
  // When signing in is refused as well, the first refusal is told, not "Wrong password": it
  // explains why he can't register.
  expect((await statesAfter(submit)).at(-1)).toMatchObject({ message: 'Invalid invitation', codeSent: null });
});

test('whom a provider vouches for signs in when the answer that let him in was lost, if he has an account', async () => {
  const invitedByGoogle = { authType: 'google', socialId: 'g-1', email: 'rami@example.com' } as const;
  vi.mocked(signInWithProvider).mockResolvedValue(success(invitedByGoogle));
  const accept = { type: 'QuickRegistrationProviderEvent', provider: 'google', checkTerms: () => true } as const;
  backend.createPassword.mockResolvedValue(refusal('Invalid invitation', 'invalid_invitation'));
  await statesAfter(open('rami@example.com'));
  // Without a password and without a lost answer there is no sign of an earlier registration, so
  // the refusal stands and no code is requested.
  expect((await statesAfter(accept)).at(-1)).toMatchObject({ message: 'Invalid invitation', codeSent: null });
  // The first call is lost and the repeated one meets the refusal set above. The loss is
  // remembered, and now signing in is tried.
  backend.createPassword.mockResolvedValueOnce(lost);
  // His address would also find the account that still waits for him.
  const request = { signInData: { authType: 'google', socialId: 'g-1' }, migrateAccount: false };
  const { message, codeSent } = (await statesAfter(accept)).at(-1) ?? {};
  // Compared exactly, since toMatchObject would overlook an email left in signInData.
  expect([message, codeSent]).toEqual([null, { purpose: 'signIn', request, remainingTime: 60 }]);
  for (const [answer, told] of [
    [refusal('Please register first', 'not_registered'), 'Invalid invitation'],
    [lost, 'No answer'],
  ] as const) {
    // The lost answer is still remembered, so each round tries to sign in again. A refusal there
    // gives way to the one from createPassword, whereas a lost answer is told itself.
    backend.sendOtp.mockResolvedValue(answer);
    expect((await statesAfter(accept)).at(-1)).toMatchObject({ message: told, codeSent: null });
  }
});

test('nothing is sent before the terms are accepted', async () => {
  await statesAfter(open('rami@example.com'), ...choosePassword, { ...submit, checkTerms: () => false });
  await statesAfter({ type: 'QuickRegistrationProviderEvent', provider: 'google', checkTerms: () => false });
  expect(backend.createPassword).not.toHaveBeenCalled();
  // Still the status from opening the invitation: the provider event checks the terms before it
  // sets requesting.
  expect(invited.state.status).toBe('completedWithSuccess');
});

test('a link without an address has invited nobody', async () => {
  await statesAfter(open(''));
  // Form and invitation both hold an empty address here, so comparing them alone would count as a
  // match.
  expect(isInvitedEmail(invited.state)).toBe(false);
});

test('why the app’s version could not be asked for stays the last word', async () => {
  backend.fetchForceUpdateInfo.mockResolvedValue(refusal('offline'));
  // The message lasts for one emission, so finding it in the last state proves that nothing was
  // emitted after the failure.
  expect((await statesAfter(open('rami@example.com'))).at(-1)).toMatchObject({
    status: 'completedWithFailure',
    message: 'offline',
    form: { email: 'rami@example.com' },
  });
});

test('an address that is taken is told at its field, as long as it stands there', async () => {
  backend.checkEmailForSignUp.mockResolvedValue(refusal('Already registered', 'taken'));
  const leave = { type: 'CheckQuickRegistrationEmailEvent' } as const;
  await statesAfter(open('rami@example.com'), type('email', 'owner@example.com'), leave);
  expect(invited.state.fault).toEqual({ field: 'email', message: 'Already registered' });
  await statesAfter(...choosePassword, submit);
  // Typing the passwords checks the form again, but the format check knows nothing of taken
  // addresses, so the fault has to be carried over.
  expect(invited.state.fault).not.toBeNull();
  expect(backend.sendOtp).not.toHaveBeenCalled();
  // The new address follows without waiting for the check. Typing it clears the fault, and the
  // answer about the old address must not bring it back.
  await statesAfter(leave, type('email', 'rami@example.com'));
  expect(invited.state.fault).toBeNull();
});
