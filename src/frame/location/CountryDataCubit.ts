import { type CountryConfig, countriesFromJson, countryConfig } from '#data/models/country.ts';
import { list, optional, reader, record } from '#data/models/json.ts';
import { type ApiClient, requestLanguageCode } from '#frame/network/ApiClient.ts';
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
  #onTheirWay: Promise<unknown> | null = null;

  constructor(api: ApiClient) {
    super({ token: storageTokens.countries, initial: { countries: null }, read: countryDataFromJson });
    this.#api = api;
  }

  /** Takes the fetched countries over. */
  async fetchCountries(): Promise<ApiResult<readonly CountryConfig[]>> {
    const language = requestLanguageCode();
    const asked = this.#api.ask({
      method: 'GET',
      path: '/countries/latest',
      read: countriesFromJson,
      isForEverybody: true,
    });
    this.#onTheirWay = asked;
    const result = await asked;
    if (this.#onTheirWay === asked) this.#onTheirWay = null;
    // Another language may have been chosen meanwhile.
    if (result.ok && language === requestLanguageCode()) this.setCountries(result.value);
    return result;
  }

  /** For whoever can't do without them: another try when the backend has never sent them. */
  async loadMissingCountries(): Promise<void> {
    if (!this.state.countries) await (this.#onTheirWay ?? this.fetchCountries());
  }

  setCountries(countries: readonly CountryConfig[]): void {
    this.emit({ countries: [...countries].sort(byName) });
  }

  /** The importer's own, where most users live. */
  get homeCountry(): CountryConfig | null {
    return this.state.countries?.find(({ code }) => code === 'AE') ?? null;
  }

  findCountryById(id: number | null): CountryConfig | null {
    return this.state.countries?.find(country => country.id === id) ?? null;
  }
}

function byName(one: CountryConfig, other: CountryConfig): number {
  const [first, second] = [one.name.toLowerCase(), other.name.toLowerCase()];
  return first < second ? -1 : Number(first > second);
}
