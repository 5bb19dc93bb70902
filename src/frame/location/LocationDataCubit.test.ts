/*
 * Tests how LocationDataCubit settles on an app country from the device, the user's choice and the
 * profile, and how CountryDataCubit supplies and sorts the countries. Geolocation is replaced by
 * fakes that deviceIs sets up, and Lebanon is the usual profile country. One CountryDataCubit is
 * shared by most tests, so its list is filled anew before each of them.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { countriesFromJson } from '#data/models/country.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { stateStore } from '#frame/storage/stateStore.ts';
import { CountryDataCubit } from './CountryDataCubit.ts';
import { LocationDataCubit } from './LocationDataCubit.ts';

/**
 * Calls of vi.mock are moved to the top of the file, so the fakes that its factory uses must be
 * hoisted too.
 */
const device = vi.hoisted(() => ({ checkPermissions: vi.fn(), getCurrentPosition: vi.fn() }));
vi.mock('@capacitor/geolocation', () => ({ Geolocation: device }));

const dubai = { latitude: 25.2, longitude: 55.27 };
const paris = { latitude: 48.85, longitude: 2.35 };
const atSea = { latitude: 30, longitude: -40 };

const named = (names: Record<string, string>) =>
  countriesFromJson(
    Object.entries(names).map(([code, name]) => {
      // The id depends on the code alone, so a country is found again after its name has changed:
      // AE is 0, GE 1 and LB 2.
      const id = ['AE', 'GE', 'LB'].indexOf(code);
      return { id, code, name, phone_codes: [], buy_online: false, rsa: 'no' };
    }),
  );

const countries = new CountryDataCubit({} as ApiClient);
const served = (code: string) => countries.state.countries?.find(country => country.code === code) ?? expect.fail(code);
const location = () => new LocationDataCubit(countries, () => served('LB').id);

function deviceIs(at: typeof dubai | 'refused' | 'unreadable', age = 0) {
  device.checkPermissions.mockResolvedValue({ coarseLocation: at === 'refused' ? 'denied' : 'granted' });
  device.getCurrentPosition.mockImplementation(async ({ maximumAge = 0 }) => {
    // A position of a given age is only had by a call whose maximumAge allows it: at 60,000 a
    // request for a fresh one fails.
    if (typeof at === 'string' || maximumAge < age) throw new Error('No position in time.');
    return { coords: at };
  });
}

beforeEach(async () => {
  await stateStore.clear();
  countries.setCountries(named({ AE: 'United Arab Emirates', GE: 'Georgia', LB: 'Lebanon' }));
});

test.each([
  ['in a served country', dubai, 0, { country: 'AE', follows: true, outside: false }],
  ['last known in a served country', dubai, 60_000, { country: 'AE', follows: true, outside: false }],
  ['in another country', paris, 0, { country: 'LB', follows: false, outside: true }],
  ['at sea', atSea, 0, { country: 'GE', follows: true, outside: false }],
  ['nowhere to be found', 'unreadable' as const, 0, { country: 'GE', follows: true, outside: false }],
  ['not telling', 'refused' as const, 0, { country: 'LB', follows: false, outside: false }],
])('the app country follows a device %s', async (_, at, age, expected) => {
  const holder = location();
  deviceIs({ latitude: 41.71, longitude: 44.79 });
  // The device starts in Georgia, so GE in a row's result means that the app stayed where it was.
  await holder.setAutoDetectLocation(true);
  deviceIs(at, age);
  await holder.setInitialAutoDetectLocation();
  expect({
    country: holder.effectiveAppCountry?.code,
    follows: holder.state.autoDetectLocationEnabled,
    outside: holder.state.isOutOfOranthRegion,
  }).toEqual(expected);
});

test('a chosen country counts until the device is followed, and outlives signing out', async () => {
  deviceIs(dubai);
  const holder = location();
  await holder.setInitialAutoDetectLocation();
  // The user hasn't decided yet, so the device isn't even asked.
  expect(holder.effectiveAppCountry).toBeNull();
  await holder.setAutoDetectLocation(false);
  expect(holder.effectiveAppCountry).toEqual(served('LB'));
  await holder.setCurrentAppSelectedLocation(served('GE'));
  const position = holder.state.lastKnownLocation;
  await holder.setInitialAutoDetectLocation();
  expect(holder.effectiveAppCountry).toEqual(served('GE'));
  expect(holder.state.lastKnownLocation).toEqual(position);

  // The second round empties the store behind a state that is already reset; the user's choice
  // must be written there again.
  for (let time = 0; time < 2; time++) {
    await stateStore.clear();
    holder.resetLocation();
  }
  const restarted = location();
  deviceIs('unreadable');
  await restarted.setAutoDetectLocation(true);
  // The device can't tell, so following starts from the country in effect until then, which is the
  // chosen one.
  expect(restarted.effectiveAppCountry).toEqual(served('GE'));
  deviceIs(dubai);
  await restarted.setInitialAutoDetectLocation();
  expect(restarted.effectiveAppCountry).toEqual(served('AE'));
});

test('that the device has left the served countries is news until the user has heard it', async () => {
  const holder = location();
  deviceIs(paris);
  await holder.setAutoDetectLocation(true);
  await holder.setCurrentAppSelectedLocation(served('GE'));
  // Looking again while the device isn't followed must carry the unheard news along instead of
  // clearing it.
  await holder.setInitialAutoDetectLocation();
  expect([holder.takeOutOfRegionNews(), holder.takeOutOfRegionNews()]).toEqual([true, false]);
});

test('after signing out and in again the app works in his own country until the device is found', async () => {
  const holder = location();
  deviceIs(dubai);
  await holder.setAutoDetectLocation(true);
  holder.resetLocation();
  await holder.settleAppCountry();
  // settleAppCountry doesn't wait for the device: the profile country is there first, and the
  // position replaces it later.
  expect(holder.effectiveAppCountry).toEqual(served('LB'));
  await vi.waitFor(() => expect(holder.effectiveAppCountry).toEqual(served('AE')));
});

test('whoever needs the app country asks again for countries that failed to load', async () => {
  const known = countries.state.countries ?? [];
  const answers = [failure({ kind: 'unexpected', message: '', serverLikelyDown: false }), success(known)];
  // The new cubit must not find countries that an earlier one has stored, or it would never ask.
  await stateStore.clear();
  const late = new CountryDataCubit({ ask: async () => answers.shift() } as unknown as ApiClient);
  const holder = new LocationDataCubit(late, () => served('LB').id);
  await holder.settleAppCountry();
  expect(holder.effectiveAppCountry).toBeNull();
  await holder.settleAppCountry();
  expect(holder.effectiveAppCountry).toEqual(served('LB'));
});

test('countries in a language that is no longer the chosen one are dropped', async () => {
  const late = new CountryDataCubit({
    async ask() {
      // The language changes while the request is under way, so the names in the reply are out of
      // date on arrival.
      await preferences.set('current_language', 'fr');
      return success(named({ LB: 'Lebanon' }));
    },
  } as unknown as ApiClient);
  const { state } = late;
  await late.fetchCountries();
  expect(late.state).toBe(state);
});

test('looking for a missing country at each new state comes to an end', async () => {
  let now = 0;
  // Each reading of the clock differs, so a state that was emitted for its time stamp alone would
  // show up as a further search.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => ++now);
  onTestFinished(() => clock.mockRestore());
  const holder = new LocationDataCubit(countries, () => -1);
  deviceIs('refused');
  const searches: Promise<void>[] = [];
  holder.subscribe(() => {
    // The limit lets a faulty loop fail the test instead of running on forever.
    if (searches.length < 5) searches.push(holder.setCurrentAppLocation());
  });
  await holder.setAutoDetectLocation(true);
  // The loop also reaches searches that are added while it waits for earlier ones.
  for (const search of searches) await search;
  expect(searches).toHaveLength(1);
});

test('a new language renames the countries; one missing from its list keeps its record', async () => {
  const holder = location();
  await holder.changeCurrentAppLocation(served('AE'));
  await holder.setCurrentAppSelectedLocation(served('GE'));
  countries.setCountries(named({ AE: 'Émirats arabes unis', LB: 'Liban' }));
  holder.updateCountryAfterLanguageChange();
  const { currentAppCountry, currentSelectedCountry } = holder.state;
  expect([currentAppCountry?.name, currentSelectedCountry?.name]).toEqual(['Émirats arabes unis', 'Georgia']);
});

test('a country whose name comes in a new language while it is looked for has that name', async () => {
  const rename = () => countries.setCountries(named({ AE: 'Émirats arabes unis', LB: 'Liban' }));
  const holder = new LocationDataCubit(countries, () => {
    // The list is renamed just after the profile country was looked up, while its coordinates are
    // awaited; the name must therefore be read again afterwards.
    queueMicrotask(rename);
    return served('LB').id;
  });
  await holder.setAutoDetectLocation(false);
  expect(holder.effectiveAppCountry?.name).toBe('Liban');

  countries.setCountries(named({ AE: 'United Arab Emirates' }));
  deviceIs(dubai);
  // Takes the place of the position from deviceIs, whose permission still holds, and renames the
  // countries before the position arrives.
  device.getCurrentPosition.mockImplementation(async () => {
    rename();
    return { coords: dubai };
  });
  await holder.setAutoDetectLocation(true);
  expect(holder.effectiveAppCountry?.name).toBe('Émirats arabes unis');
});

test('countries stand in order whatever the case of their names', () => {
  // Compared by character code, the small "georgia" would come after "Lebanon".
  const given = named({ GE: 'georgia', LB: 'Lebanon', AE: 'Emirates' });
  countries.setCountries(given);
  expect(countries.state.countries?.map(({ name }) => name)).toEqual(['Emirates', 'georgia', 'Lebanon']);
});
