/*
 * Runs the bloc on the registered services, with only the transport of ApiClient, the connection
 * check and the secure store replaced. A test fills `replies` by path, adds events and waits for
 * the state they lead to; `sent` holds the query of the last PATCH. The services are registered
 * once and shared, so lists kept in one test are still known in the next, and the order of the
 * tests matters.
 */
import { expect, test, vi } from 'vitest';
import type { InterestType } from '#data/models/enumerations.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import '#features/profile/register.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { newInterestsEdit } from './InterestsEditBloc.ts';

// Vitest lifts these mocks above the imports, so the services meet them from the start.
vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({ secureStore: { read: async () => null, remove: async () => true } }));

const notShared = (type: InterestType) => ({ id: 1, name: 'Prefer not to share', type, isSelected: false });
const user = {
  ...emptyUserProfile,
  id: 7,
  general_interests: [notShared('general')],
  driving_experience_interests: [notShared('drivingExperience')],
};
const lists = {
  '/general_interests': [notShared('general')],
  '/driving_experience_interests': user.driving_experience_interests,
};

let replies: Record<string, unknown>;
let sent: unknown;
registerServices();
registerSingle(ApiClient, () => {
  return new ApiClient(get(SessionTokenStore), async ({ method, url, query }) => {
    if (method === 'PATCH') sent = query;
    const body = replies[url.replace('/api', '')];
    // A path without an entry in `replies` gets a 500, which is how a test makes a list fail.
    return body ? { status: 200, body } : { status: 500, body: {} };
  });
});

// The first row must come first, while no list is kept yet. In the second row the items arrive
// unselected, but the user has id 1 in both kinds, so the load marks them and '[1]' is sent for
// each.
test.each([
  ['whose interests could not be loaded', {}, {}],
  ['who prefers not to share them', lists, { general_interest_ids: '[1]', driving_experience_interest_ids: '[1]' }],
])('a user %s can change his name', async (_, loaded, interests) => {
  replies = { ...loaded, '/users/7': { ...user, first_name: 'Leila' } };
  get(UserDataCubit).setSignedInUser(7, user);
  const edit = newInterestsEdit();
  edit.add({ type: 'LoadInterests', user });
  await vi.waitUntil(() => edit.state.loadStatus.startsWith('completed'));
  edit.add({ type: 'SaveInterests', details: { first_name: 'Leila' } });
  await vi.waitUntil(() => edit.state.isSaved);
  expect(sent).toEqual({ locale: 'en', first_name: 'Leila', ...interests });
  expect(get(UserDataCubit).state.user.first_name).toBe('Leila');
});

test('what can be chosen is asked for each time, and known where no answer comes', async () => {
  const choose = async (loaded: typeof replies) => {
    replies = loaded;
    const edit = newInterestsEdit();
    edit.add({ type: 'LoadInterests', user });
    await vi.waitUntil(() => edit.state.loadStatus.startsWith('completed'));
    return edit.state.interests.general.map(({ id }) => id);
  };
  const music = { ...notShared('general'), id: 2 };
  expect(await choose({ ...lists, '/general_interests': [notShared('general'), music] })).toEqual([1, 2]);
  // One item again: the [1, 2] of the call before must not be served when an answer comes.
  expect(await choose(lists)).toEqual([1]);
  // Both requests fail here, so the list kept from the previous call stands in.
  expect(await choose({})).toEqual([1]);
});

test('lists that fail to come because their user logs out lead him nowhere', async () => {
  get(UserDataCubit).setSignedInUser(7, user);
  const edit = newInterestsEdit();
  // With the lists of the earlier tests still kept, the failed requests would count as answered.
  get(AppDataCubit).clearInterests();
  edit.add({ type: 'LoadInterests', user });
  await Promise.resolve();
  await clearPersistedState();
  // A failure told after the logout would show here as a completed status.
  expect(edit.state.loadStatus).toBe('requesting');
});
