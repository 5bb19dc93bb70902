/*
 * Logs out through the real bloc, repository and storage code, with only the edges replaced: the
 * network answers with a status that the tests set, and the device's preferences are a map whose
 * secure entries cannot be removed. That shows what a log-out leaves behind in the worst case, and
 * which answers of the backend count as logged out.
 */
import { expect, test, vi } from 'vitest';
import type { RequestStatus } from '#data/models/enumerations.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { signInUser } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { ownerApp } from '#platform/analytics.ts';
import { identityProviders } from '#platform/identityProviders.ts';
import { LogoutBloc } from './LogoutBloc.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
/** What was to be removed from the device, the latest last. Its key store forgets nothing. */
const removed = vi.hoisted((): string[] => []);
/**
 * Starts with a stored session, so the token has to be read as gone although its entry stays in
 * the map.
 */
const device = vi.hoisted(() => new Map([['secure.KVX_TOKEN', 'KVX_SESSION=1']]));
vi.mock('@capacitor/preferences', () => ({
  Preferences: {
    get: async ({ key }: { key: string }) => ({ value: device.get(key) ?? null }),
    set: async ({ key, value }: { key: string; value: string }) => void device.set(key, value),
    remove: async ({ key }: { key: string }) => {
      // Recorded before the throw, so the attempts that fail are listed too, in their order.
      removed.push(key);
      if (key.startsWith('secure.')) throw new Error(`The key store keeps ${key}.`);
      device.delete(key);
    },
  },
}));

vi.stubGlobal('navigator', {});
/**
 * Replaced before any log-out, so no provider's real sign-out runs.
 */
const signOuts = Object.values(identityProviders).map(provider => vi.spyOn(provider, 'signOut').mockResolvedValue());
registerServices();
let status = 200;
// Registered after the app's own services so that this client is the one found. The function reads
// status at each request, which lets a test change the answer later.
registerSingle(ApiClient, () => new ApiClient(get(SessionTokenStore), async () => ({ status, body: {} })));

/** What is loaded on demand may take its time. */
const busyMachine = { timeout: 20_000 };

async function logOut(): Promise<RequestStatus> {
  // A new bloc for each log-out starts as notRequested, so the wait below cannot end on the
  // outcome of an earlier one.
  const logout = new LogoutBloc({ users: get(UserRepository), analytics: get(AnalyticsService) });
  logout.add({ type: 'LogoutRequested' });
  await vi.waitUntil(() => logout.state.status.startsWith('completed'), busyMachine);
  return logout.state.status;
}

test('a key store that keeps what it should forget does not keep the user signed in', async () => {
  await preferences.set('is_first_launch', true);
  await signInUser({ ...emptyUserProfile, id: 7, first_name: 'Layla' });
  await preferences.set('selected_car', 12);
  expect(await logOut()).toBe('completedWithSuccess');

  expect(get(UserDataCubit).state).toMatchObject({ loggedInID: -1, user: { first_name: '' } });
  expect(preferences.text('selected_car')).toBeNull();
  // The key store still has both entries, so these reads must find out by other means that they no
  // longer count.
  expect(await get(SessionTokenStore).readSessionToken()).toBeNull();
  expect(await get(UserRepository).storedLoggedInId()).toBeNull();
  // The calls add up across log-outs; this test comes first, so one is expected.
  for (const signOut of signOuts) expect(signOut).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(ownerApp.analytics).toContainEqual({ userId: null }), busyMachine);
  // If the app ends before, the next start finds out by the id. What the key store has kept goes then, too.
  expect(removed.slice(-2)).toEqual(['secure.logged_in_id', 'is_first_launch']);
});

test.each([
  [401, 'completedWithSuccess'],
  [403, 'completedWithSuccess'],
  [404, 'completedWithSuccess'],
  [500, 'completedWithFailure'],
])('whoever is refused has nothing to log out from: %i', async (answer, outcome) => {
  status = answer;
  await signInUser({ ...emptyUserProfile, id: 7 });
  // The bloc looks at nothing but result.ok, so a refusal has to reach it as a success. With 500
  // it stops before clearing anything, and the user stays signed in.
  expect(await logOut()).toBe(outcome);
  expect(get(UserDataCubit).isSignedIn).toBe(outcome === 'completedWithFailure');
});
