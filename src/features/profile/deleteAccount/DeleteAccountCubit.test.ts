/*
 * Checks what the user is told when the request to delete his account times out. The real cubit
 * and repository run against a client whose transport is faked: the deletion itself gets no reply,
 * while other requests are answered with the status of the current case. The message on the strip
 * then shows which conclusion was drawn.
 */
import { expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { NoReplyError } from '#platform/http.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { DeleteAccountCubit } from './DeleteAccountCubit.ts';
import { DeleteAccountRepository } from './DeleteAccountRepository.ts';

// With a connection reported, the outcome hangs on the faked replies alone.
vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({ secureStore: { read: async () => null, remove: async () => true } }));
vi.stubGlobal('navigator', {});

/** That of the answer to whoever asks for the user. */
let status = 200;
registerServices();
registerSingle(ApiClient, () => {
  return new ApiClient(get(SessionTokenStore), async ({ url }) => {
    // The deletion might have reached the backend before the timeout, which is what makes the
    // cubit ask for the user afterwards.
    if (url.endsWith('/delete_account_email')) throw new NoReplyError('timeout');
    // The body carries a code because a refusal without one doesn't count as proof that the
    // account is gone.
    return { status, body: { code: 'unknown', message: 'Who?' } };
  });
});

test.each([
  [404, 'Your account has been deleted successfully'],
  [401, 'Sorry, unable to process the request'],
  [200, 'Sorry, unable to process the request'],
])('a deletion without an answer was made if the backend no longer knows the user: %i', async (answer, message) => {
  status = answer;
  get(UserDataCubit).setSignedInUser(7, { ...emptyUserProfile, id: 7 });
  const deletion = new DeleteAccountCubit({
    deletion: new DeleteAccountRepository(get(ApiClient)),
    user: get(UserDataCubit),
    users: get(UserRepository),
    navigation: get(NavigationService),
    analytics: get(AnalyticsService),
  });
  // This action makes the deletion immediate. With another one the cubit would report the timeout
  // without looking the user up.
  deletion.choose({ id: 2, title: '', comment: false, action: 'delete_account' });
  await deletion.deleteAccount(null);
  expect(messageStrip.state).toBe(message);
});
