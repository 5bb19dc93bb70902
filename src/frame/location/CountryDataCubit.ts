import { type CountryConfig, countriesFromJson, countryConfig } from '#data/models/country.ts';
import { list, optional, reader, record } from '#data/models/json.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { storageTokens } from '#frame/storage/tokens.ts';

export interface CountryDataState {
  /** Null until the backend has sent them once. */
  readonly countries: readonly CountryConfig[] | null;
}

const countryDataFromJson = reader(record('CountryDataState', { countries: optional(list(countryConfig)) }));

/** The countries that the backend serves, by name in the app's language. */
export class CountryDataCubit extends PersistedCubit<CountryDataState> {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    super({ token: storageTokens.countries, initial: { countries: null }, read: countryDataFromJson });
    this.#api = api;
  }

  /** Takes the fetched countries over. */
  async fetchCountries(): Promise<ApiResult<readonly CountryConfig[]>> {
    const result = await this.#api.ask({ method: 'GET', path: '/countries/latest', read: countriesFromJson });
    if (result.ok) this.setCountries(result.value);
    return result;
  }

  setCountries(countries: readonly CountryConfig[]): void {
    this.emit({ countries: countries.toSorted(byName) });
  }

  findCountryById(id: number | null): CountryConfig | null {
    return this.state.countries?.find(country => country.id === id) ?? null;
  }
}

function byName(one: CountryConfig, other: CountryConfig): number {
  const [first, second] = [one.name.toLowerCase(), other.name.toLowerCase()];
  return first < second ? -1 : Number(first > second);
}
