import { expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { ownerApp } from '#platform/analytics.ts';
import { identityProviders } from '#platform/identityProviders.ts';
import { LogoutBloc } from './LogoutBloc.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({
  secureStore: {
    read: async () => 'KVX_SESSION=1',
    write: async () => undefined,
    remove: async (key: string) => {
      throw new Error(`The key store keeps ${key}.`);
    },
  },
}));

vi.stubGlobal('navigator', {});
const signOuts = Object.values(identityProviders).map(provider => vi.spyOn(provider, 'signOut').mockResolvedValue());
registerServices();
registerSingle(ApiClient, () => new ApiClient(get(SessionTokenStore), async () => ({ status: 200, body: {} })));

test('a key store that keeps what it should forget does not keep the user signed in', async () => {
  get(UserDataCubit).setSignedInUser(7, { ...emptyUserProfile, id: 7, first_name: 'Layla' });
  await preferences.set('selected_car', 12);
  const logout = new LogoutBloc({
    users: get(UserRepository),
    servicesMenu: get(ServicesMenuCubit),
    analytics: get(AnalyticsService),
  });
  logout.add({ type: 'LogoutRequested' });
  await vi.waitUntil(() => logout.state.status === 'completedWithSuccess');

  expect(get(UserDataCubit).state).toMatchObject({ loggedInID: -1, user: { first_name: '' } });
  expect(preferences.text('selected_car')).toBeNull();
  expect(await get(SessionTokenStore).readSessionToken()).toBeNull();
  for (const signOut of signOuts) expect(signOut).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(ownerApp.analytics).toContainEqual({ userId: null }));
  expect(ownerApp.crashReports).toMatchObject([{ message: /KVX_TOKEN/ }, { message: /logged_in_id/ }]);
});
