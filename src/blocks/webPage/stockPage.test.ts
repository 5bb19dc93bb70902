/*
 * Checks that a family's page is built from the address that the selected country has for that
 * stock, and is null where it has none.
 */
import { expect, test } from 'vitest';
import { countriesFromJson } from '#data/models/country.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { registerServices } from '#frame/registerServices.ts';
import { familyStockPage } from './stockPage.ts';

registerServices();

test('a family is on sale only where its country has an address for that', async () => {
  const country = {
    id: 1,
    code: 'AE',
    name: 'UAE',
    phone_codes: ['971'],
    buy_online: true,
    rsa: 'no',
  };
  const [served] = countriesFromJson([{ ...country, new_vehicle_url: 'https://store.example.com/ae/new/' }]);
  if (served) await get(LocationDataCubit).setCurrentAppSelectedLocation(served);
  // The family is appended as it stands, so the country's address has to end with a slash.
  expect(familyStockPage('new', 'bastrel')?.url).toBe('https://store.example.com/ae/new/bastrel');
  expect(familyStockPage('approved', 'bastrel')).toBeNull();
});
