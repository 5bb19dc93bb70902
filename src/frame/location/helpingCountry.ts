import type { CountryConfig } from '#data/models/country.ts';
import { get } from '#frame/locator.ts';
import { CountryDataCubit } from './CountryDataCubit.ts';
import { LocationDataCubit } from './LocationDataCubit.ts';

/** Who helps the user: his country, or the importer's own while the app has none. */
export const helpingCountry = (): CountryConfig | null =>
  get(LocationDataCubit).effectiveAppCountry ?? get(CountryDataCubit).homeCountry;
