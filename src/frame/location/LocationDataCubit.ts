import { dequal } from 'dequal';
import type * as v from 'valibot';
import { type Coordinates, coordinates } from '#data/models/branch.ts';
import { type CountryConfig, countryConfig } from '#data/models/country.ts';
import { flag, integer, optional, reader, record, withDefault } from '#data/models/json.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { storageTokens } from '#frame/storage/tokens.ts';
import { getCoordinatesFromCountry } from '#platform/geocoding.ts';
import type { CountryDataCubit } from './CountryDataCubit.ts';
import { getUserCurrentPositionCountry } from './getUserCurrentPositionCountry.ts';

const locationDataState = record('LocationDataState', {
  /** Of the device, else of the app country. */
  lastKnownLocation: optional(coordinates),
  lastTimeStamp: optional(integer),
  /** Where the device is, else the country of the user's profile. */
  currentAppCountry: optional(countryConfig),
  /** The user's choice; it counts while the app does not follow the device. */
  currentSelectedCountry: optional(countryConfig),
  /** Null until the user has decided. */
  autoDetectLocationEnabled: optional(flag),
  /** The device was found in a country that is not served, which the user has yet to hear. */
  isOutOfOranthRegion: withDefault(flag, false),
});
export type LocationDataState = v.InferOutput<typeof locationDataState>;

const locationDataFromJson = reader(locationDataState);
const initial = locationDataFromJson({});

/** In which of the served countries the app works. */
export class LocationDataCubit extends PersistedCubit<LocationDataState> {
  readonly #countries: CountryDataCubit;
  readonly #profileCountryId: () => number;

  constructor(countries: CountryDataCubit, profileCountryId: () => number) {
    super({ token: storageTokens.location, initial, read: locationDataFromJson });
    this.#countries = countries;
    this.#profileCountryId = profileCountryId;
  }

  get effectiveAppCountry(): CountryConfig | null {
    const { autoDetectLocationEnabled, currentAppCountry, currentSelectedCountry } = this.state;
    return autoDetectLocationEnabled ? currentAppCountry : (currentSelectedCountry ?? currentAppCountry);
  }

  /** Where the user lives. */
  get profileCountry(): CountryConfig | null {
    return this.#countries.findCountryById(this.#profileCountryId());
  }

  /** While the countries can't be had, the user's own will do. */
  get effectiveAppCountryId(): number {
    return this.effectiveAppCountry?.id ?? this.#profileCountryId();
  }

  /** At start and at each return to the app: the device may have travelled. */
  setInitialAutoDetectLocation = (): Promise<void> => this.setCurrentAppLocation();

  setAutoDetectLocation = (isEnabled: boolean): Promise<void> => this.setCurrentAppLocation(isEnabled);

  /** Finds the app country anew, the way that the user has decided or now decides. */
  async setCurrentAppLocation(isAutoDetect = this.state.autoDetectLocationEnabled): Promise<void> {
    if (isAutoDetect === null) return;
    if (!isAutoDetect) return this.#stopFollowingDevice(this.state.isOutOfOranthRegion);
    const before = this.state.autoDetectLocationEnabled;
    const found = await getUserCurrentPositionCountry(this.#countries);
    // The user may have decided otherwise meanwhile.
    if (this.state.autoDetectLocationEnabled !== before) return;
    switch (found.kind) {
      case 'served':
        return this.followDevice(found);
      case 'unknown':
        // The app stays in its country until the device can tell.
        return this.#change({
          autoDetectLocationEnabled: true,
          currentAppCountry: this.effectiveAppCountry ?? this.profileCountry,
        });
      default:
        return this.#stopFollowingDevice(found.kind === 'outside');
    }
  }

  /**
   * Finds the app country if there is none: it is forgotten with the user who signs out, and the countries may have
   * failed to load. His own will do until the device is found.
   */
  async settleAppCountry(ownCountryId = this.#profileCountryId()): Promise<void> {
    if (this.effectiveAppCountry) return;
    await this.#countries.loadMissingCountries();
    const country = this.#countries.findCountryById(ownCountryId);
    if (country && !this.effectiveAppCountry) await this.changeCurrentAppLocation(country);
    void this.setCurrentAppLocation();
  }

  /** For what the online store has of its own in each country. */
  settledCountryId = async (): Promise<number> => {
    await this.settleAppCountry();
    return this.effectiveAppCountry?.id ?? 1;
  };

  /** Answers, once for each time, whether the device has turned up in a country that is not served. */
  takeOutOfRegionNews(): boolean {
    const { isOutOfOranthRegion } = this.state;
    this.emit(this.copy({ isOutOfOranthRegion: false }));
    return isOutOfOranthRegion;
  }

  /** The device was found in a served country, and the app works wherever it is. */
  followDevice({ country, position }: { country: CountryConfig; position: Coordinates }): void {
    this.#change({
      autoDetectLocationEnabled: true,
      currentAppCountry: country,
      lastKnownLocation: position,
      isOutOfOranthRegion: false,
    });
  }

  /** The user's choice from the list, wherever the device is. */
  async setCurrentAppSelectedLocation(country: CountryConfig): Promise<void> {
    const lastKnownLocation = await getCoordinatesFromCountry(country);
    this.emit(this.copy({ autoDetectLocationEnabled: false, currentSelectedCountry: country, lastKnownLocation }));
  }

  /** For a user who has not decided: the country that his profile or cart belongs to. */
  async changeCurrentAppLocation(country: CountryConfig): Promise<void> {
    const lastKnownLocation = await getCoordinatesFromCountry(country);
    this.emit(this.copy({ currentAppCountry: country, lastKnownLocation }));
  }

  /** Takes the countries from the new list, where their names are in the new language. */
  updateCountryAfterLanguageChange(): void {
    const renewed = (country: CountryConfig | null) => this.#countries.findCountryById(country?.id ?? null) ?? country;
    const { currentAppCountry, currentSelectedCountry } = this.state;
    this.emit(
      this.copy({
        currentAppCountry: renewed(currentAppCountry),
        currentSelectedCountry: renewed(currentSelectedCountry),
      }),
    );
  }

  /** What the user has decided outlives his signing out. */
  resetLocation(): void {
    const { currentSelectedCountry, autoDetectLocationEnabled } = this.state;
    this.emit({ ...initial, lastTimeStamp: -1, currentSelectedCountry, autoDetectLocationEnabled });
    this.persist();
  }

  async #stopFollowingDevice(isOutOfOranthRegion: boolean): Promise<void> {
    await this.#countries.loadMissingCountries();
    const country = this.state.currentSelectedCountry ?? this.profileCountry ?? this.state.currentAppCountry;
    const position = country && (await getCoordinatesFromCountry(country));
    this.#change({
      autoDetectLocationEnabled: false,
      currentAppCountry: this.profileCountry ?? this.state.currentAppCountry,
      lastKnownLocation: position ?? this.state.lastKnownLocation,
      isOutOfOranthRegion,
    });
  }

  /** A new stamp alone is no news: who looks for a missing country at each state would never come to an end. */
  #change(changes: Partial<LocationDataState>): void {
    const next = this.copy(changes);
    if (!dequal(next, this.state)) this.emit({ ...next, lastTimeStamp: Date.now() });
  }
}
