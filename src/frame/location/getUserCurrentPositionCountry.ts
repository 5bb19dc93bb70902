import type { Coordinates } from '#data/models/branch.ts';
import type { CountryConfig } from '#data/models/country.ts';
import { getCountryCode } from '#platform/geocoding.ts';
import { getUserLocation, isLocationUsable } from '#platform/geolocation.ts';
import type { CountryDataCubit } from './CountryDataCubit.ts';

export type PositionCountry =
  | { kind: 'served'; country: CountryConfig; position: Coordinates }
  /** In a country that is not served. */
  | { kind: 'outside' }
  /** The user does not let the app read the position, or has switched it off. */
  | { kind: 'refused' }
  | { kind: 'unknown' };

/** In which of the served countries the device is now. */
export async function getUserCurrentPositionCountry(countries: CountryDataCubit): Promise<PositionCountry> {
  await countries.loadMissingCountries();
  if (!(await isLocationUsable())) return { kind: 'refused' };
  const position = await getUserLocation();
  const code = position && (await getCountryCode(position));
  // Meanwhile they may have got names in another language.
  const served = countries.state.countries;
  if (!code || !served) return { kind: 'unknown' };
  const country = served.find(country => country.code === code);
  return country ? { kind: 'served', country, position } : { kind: 'outside' };
}
