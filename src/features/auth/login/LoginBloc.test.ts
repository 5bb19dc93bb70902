/*
 * Runs the last step of a login, from LoginVerified to signInCompleted, with the app's registered
 * services. Only the edges are replaced: the connection check, the secure store, the HTTP
 * transport and two analytics methods. Each test sets the replies by path, lets complete() collect
 * the emitted states, and then looks at these states and at the shared services.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import '#blocks/oneTimeCode/register.ts';
import '#features/auth/registerWelcome.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { LoginBloc, type LoginState } from './LoginBloc.ts';

/**
 * Hoisted because vi.mock is moved above the imports; a plain constant would not be initialised
 * yet when the mock factories need it.
 */
const { stored } = vi.hoisted(() => ({ stored: new Map<string, string>() }));
vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({
  secureStore: {
    read: async (key: string) => stored.get(key) ?? null,
    write: async (key: string, value: string) => void stored.set(key, value),
  },
}));

/** What the backend answers, by path; anything else is a reply that can't be read. */
let replies: Record<string, unknown> = {};
/** What it was asked last, by path. */
const asked: Record<string, unknown> = {};
registerServices();
// Registered after registerServices(), so that the services work with this transport. The
// analytics service is fetched below, once the registrations are done.
registerSingle(ApiClient, () => {
  return new ApiClient(get(SessionTokenStore), async ({ url, query }) => {
    // Cuts the prefix, so that '/api/sections/home' is looked up and recorded as '/sections/home'.
    const path = url.replace('/api', '');
    asked[path] = query;
    // A path without a reply still gets status 200, but with an undefined body. The failure then
    // lies in reading the answer, not in the status.
    return { status: 200, body: replies[path] };
  });
});
const executeEvent = vi.spyOn(get(AnalyticsService), 'executeEvent').mockImplementation(() => undefined);
const identify = vi.spyOn(get(AnalyticsService), 'setFireBaseUserId').mockImplementation(() => undefined);

/**
 * The basket has country 1 and the user country 3, so the expectations of 3 below show that the
 * user's own country is the one used.
 */
const basket = { total_items: 2, country_id: 1 };
const user = {
  ...emptyUserProfile,
  id: 7,
  first_name: 'Layla',
  country_id: 3,
  cart_info: basket,
  terms_version: 3,
};
const country = (id: number) => ({
  id,
  name: `Country ${id}`,
  code: `C${id}`,
  phone_codes: [],
  buy_online: false,
  rsa: 'no',
});
/**
 * The authType is what the loginSuccess event is expected to carry as its method.
 */
const signInData = { authType: 'facebook', socialId: 'f-1' } as const;

async function complete(): Promise<LoginState[]> {
  const login = new LoginBloc({
    auth: get(AuthRepository),
    legal: get(LegalContentRepository),
    homeSections: get(HomeSectionsCubit),
    analytics: get(AnalyticsService),
  });
  const states: LoginState[] = [];
  // Subscribed before the event is added, so that the first 'requesting' is caught too.
  login.subscribe(state => states.push(state));
  login.add({ type: 'LoginVerified', user, signInData });
  // signInCompleted lasts for one emission, so the collected states are searched and not the
  // current one.
  await vi.waitUntil(() => states.some(({ signInCompleted }) => signInCompleted));
  return states;
}

// Empties just the store. Each test sets replies itself, while asked keeps its entries.
beforeEach(() => stored.clear());

test('an accepted code takes the user into the app, with the terms in force', async () => {
  const terms = { description: '<p>New</p>', kind: 'terms', version: 4 };
  replies = { '/legal_contents': [terms], '/sections/home': [], '/countries/latest': [country(1), country(3)] };
  const states = await complete();
  // Exactly two emissions. A load that failed would have added one with a message between them.
  expect(states.map(({ status }) => status)).toEqual(['requesting', 'completedWithSuccess']);
  expect(states.at(-1)?.signInCompleted).toEqual({ terms });
  expect(stored.get('logged_in_id')).toBe('7');
  expect(get(UserDataCubit).state).toMatchObject({ loggedInID: 7, user: { first_name: 'Layla' } });
  expect(get(HomeSectionsCubit).state.status).toBe('completedWithSuccess');
  expect(asked['/sections/home']).toMatchObject({ user_id: 7, country_id: 3 });
  // Polled, because the country may be settled only after the sign-in has completed.
  await vi.waitFor(() => expect(get(LocationDataCubit).effectiveAppCountry?.id).toBe(3));
  expect(executeEvent).toHaveBeenCalledWith('loginSuccess', { method: 'facebook' });
  expect(identify).toHaveBeenCalledExactlyOnceWith('Country 3', 'en', '7');
});

test('what fails to load is told and keeps nobody out', async () => {
  // Without replies both the terms and the home sections fail to load. The terms become null, and
  // the sign-in completes all the same.
  replies = {};
  const states = await complete();
  expect(states.some(({ message }) => message)).toBe(true);
  expect(states.at(-1)).toMatchObject({ status: 'completedWithSuccess', signInCompleted: { terms: null } });
});
