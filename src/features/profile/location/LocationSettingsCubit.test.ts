/*
 * Checks LocationSettingsCubit with the registered location, country and cart cubits, while the
 * device is made to stand in Dubai. AE and GE are the countries served. The tests share these
 * cubits, so the app is put back to GE before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { countriesFromJson } from '#data/models/country.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { registerServices } from '#frame/registerServices.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { LocationSettingsCubit } from './LocationSettingsCubit.ts';

const dubai = { latitude: 25.2, longitude: 55.27 };
vi.mock('@capacitor/geolocation', () => ({
  Geolocation: {
    checkPermissions: async () => ({ coarseLocation: 'granted' }),
    // The mock is lifted above the constant it uses; that works because `dubai` is read only when
    // a position is asked for.
    getCurrentPosition: async () => ({ coords: dubai }),
  },
}));

registerServices();
const location = get(LocationDataCubit);
const countries = get(CountryDataCubit);
countries.setCountries(
  countriesFromJson(
    ['AE', 'GE'].map((code, id) => {
      return { id: id + 1, code, name: code, phone_codes: [], buy_online: false, rsa: 'no' };
    }),
  ),
);
const [emirates, georgia] = countries.state.countries ?? [];
// Stops a broken setup early and lets the compiler treat both countries as present below.
if (!emirates || !georgia) throw new Error('Both are served.');

const openPage = () => new LocationSettingsCubit(location, countries, get(AnalyticsService));
const appCountry = () => location.effectiveAppCountry?.code;

beforeEach(() => location.setCurrentAppSelectedLocation(georgia));

test('who follows his device to the country of his basket is asked nothing', async () => {
  // The basket already belongs to the country being moved to, so no question about leaving it may
  // appear in `modals`.
  get(CartCubit).setCartInfo({ country_id: emirates.id, total_items: 2 });
  const settings = openPage();
  await settings.turnAutoDetectionOn();
  // Finding the device changes the choice on the page, not yet the app.
  expect(appCountry()).toBe('GE');
  const reportedFrom = vi.fn();
  // Notes the app's country at the moment of the event. 'GE' proves that the event goes out before
  // the move.
  vi.spyOn(get(AnalyticsService), 'executeEvent').mockImplementationOnce(() => reportedFrom(appCountry()));
  expect(await settings.applyLocation()).toBe('startsOver');
  expect([appCountry(), modals.state]).toEqual(['AE', []]);
  expect(reportedFrom).toHaveBeenCalledExactlyOnceWith('GE');
  expect(await settings.applyLocation()).toBe('settled');
});

test('who changes nothing leaves the app where his device has gone meanwhile', async () => {
  location.followDevice({ country: georgia, position: dubai });
  const settings = openPage();
  // The page was opened in GE and has found no position itself. Applying its outdated country
  // would pull the app back from AE.
  location.followDevice({ country: emirates, position: dubai });
  expect(await settings.applyLocation()).toBe('settled');
  expect(appCountry()).toBe('AE');
});
