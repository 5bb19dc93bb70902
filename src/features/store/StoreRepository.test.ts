/*
 * Checks which country code the query for orders carries, with and without a country id.
 */
import { expect, test, vi } from 'vitest';
import { StoreRepository } from './StoreRepository.ts';

test('orders are looked for in the country of what was paid, wherever the app is now', async () => {
  const ask = vi.fn();
  const [emirates, oman] = [
    { id: 1, iso3_code: 'ARE' },
    { id: 2, iso3_code: 'OMN' },
  ];
  const countries = { findCountryById: (id: number | null) => [emirates, oman].find(country => country.id === id) };
  const store = new StoreRepository({ ask } as never, { effectiveAppCountry: oman } as never, countries as never);
  // Id 1 finds ARE although the app is in OMN. Null matches no country and undefined becomes null
  // by default, so both fall back to OMN.
  for (const countryId of [1, null, undefined]) void store.loadOrders(countryId);
  expect(ask.mock.calls.map(([{ query }]) => query.country)).toEqual(['ARE', 'OMN', 'OMN']);
});
