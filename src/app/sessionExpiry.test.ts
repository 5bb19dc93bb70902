/*
 * Checks what happens to the session when the backend refuses a request. The services are the
 * app's own, on top of a map as secure store, a connection that counts as online and a client that
 * answers each request with 401. The tests share these services and the map, so what one leaves
 * behind is there for the next.
 */
import { expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { stateStore } from '#frame/storage/stateStore.ts';
import { storageTokens } from '#frame/storage/tokens.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { followSessionExpiry } from './sessionExpiry.ts';

const device = vi.hoisted(() => new Map<string, string>());
vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({
  secureStore: {
    isShared: true,
    read: async (key: string) => device.get(key) ?? null,
    write: async (key: string, value: string) => void device.set(key, value),
    remove: async (key: string) => void device.delete(key),
    onChangedElsewhere: () => undefined,
  },
}));

registerServices();
// Registered after the app's services, to take the place of their client.
registerSingle(ApiClient, () => new ApiClient(get(SessionTokenStore), async () => ({ status: 401, body: {} })));
followSessionExpiry();
/**
 * Both requests are under way together, so the second refusal can arrive while the first is still
 * being dealt with.
 */
const fetchTwice = () => Promise.all([1, 2].map(() => get(UserRepository).fetchUserRequest(7, null)));

test('two calls refused at once lead a signed-in user to the login page once', async () => {
  const messages: string[] = [];
  const pages: (string | undefined)[] = [];
  messageStrip.subscribe(message => message && messages.push(message));
  get(NavigationService).subscribe(() => pages.push(get(NavigationService).currentPage?.path));

  // Nobody is signed in yet, so the refusals must bring neither a message nor a change of page.
  await fetchTwice();
  expect([messages, pages]).toEqual([[], []]);

  await get(SessionTokenStore).saveSessionToken('KVX_SESSION=expired');
  get(UserDataCubit).setSignedInUser(7, { ...emptyUserProfile, id: 7, first_name: 'Layla' });
  get(NavigationService).goToRoute('/home');
  await fetchTwice();
  // The wait is needed because the subscriber starts leaveForLogin without awaiting it. The list
  // holds one entry for each change of navigation, so a second move to the login page would show
  // up here.
  await vi.waitFor(() => expect(pages).toEqual(['/home', '/login']));
  expect(messages).toEqual(['Your session has expired. Please log in again.']);
  expect(get(UserDataCubit).state.user.first_name).toBe('');
  expect(await get(SessionTokenStore).readSessionToken()).toBeNull();
});

// Belongs at the end: leaveForLogin returns at the reload without resetting isLeaving. In a
// browser the reload starts the module anew, but the stub doesn't, so later refusals in this file
// would be passed over.
test('a tab that asks with a cookie of old leaves whoever has signed in since where he is', async () => {
  const reload = vi.fn();
  vi.stubGlobal('window', { location: { reload } });
  await get(SessionTokenStore).saveSessionToken('KVX_SESSION=expired');
  get(UserDataCubit).setSignedInUser(7, { ...emptyUserProfile, id: 7 });
  // Written past the token store, as another tab would do it: this tab still holds the expired
  // cookie while the shared store already has user 8.
  device.set('KVX_TOKEN', 'KVX_SESSION=of another tab').set('logged_in_id', '8');
  const written = stateStore.read(storageTokens.user);
  await get(UserRepository).fetchUserRequest(7, null);
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
  expect([...device.values()]).toEqual(['KVX_SESSION=of another tab', '8']);
  // The tabs share it: the next user's would be lost.
  expect(stateStore.read(storageTokens.user)).toBe(written);
});
