import { leaveBasketBehind } from '#blocks/basket/leaveBasketBehind.ts';
import { Cubit } from '#core/Cubit.ts';
import type { Coordinates } from '#data/models/branch.ts';
import type { CountryConfig } from '#data/models/country.ts';
import type { ChoiceOutcome } from '#features/profile/useChoiceOnLeaving.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { getUserCurrentPositionCountry, type PositionCountry } from '#frame/location/getUserCurrentPositionCountry.ts';
import type { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';

export interface LocationSettingsState {
  readonly autoDetectLocation: boolean;
  readonly country: CountryConfig | null;
  /** Of the device, once it was found from this page. */
  readonly position: Coordinates | null;
  readonly isSearching: boolean;
}

/** The choice on the location page. It takes effect when the page is left. */
export class LocationSettingsCubit extends Cubit<LocationSettingsState> {
  readonly #location: LocationDataCubit;
  readonly #countries: CountryDataCubit;
  readonly #analytics: AnalyticsService;
  #search: Promise<PositionCountry> | null = null;

  constructor(location: LocationDataCubit, countries: CountryDataCubit, analytics: AnalyticsService) {
    super({
      autoDetectLocation: location.state.autoDetectLocationEnabled ?? false,
      country: location.effectiveAppCountry,
      position: null,
      isSearching: false,
    });
    this.#location = location;
    this.#countries = countries;
    this.#analytics = analytics;
  }

  /** Answers where the device was found; the switch stays off unless that country is served. */
  async turnAutoDetectionOn(): Promise<PositionCountry['kind']> {
    this.emit(this.copy({ isSearching: true }));
    this.#search = getUserCurrentPositionCountry(this.#countries);
    const found = await this.#search;
    const choice = found.kind === 'served' && { ...found, autoDetectLocation: true };
    this.emit(this.copy({ ...choice, isSearching: false }));
    return found.kind;
  }

  turnAutoDetectionOff(): void {
    this.emit(this.copy({ autoDetectLocation: false, country: this.#location.effectiveAppCountry, position: null }));
  }

  selectCountry = (country: CountryConfig): void => this.emit(this.copy({ country }));

  /** Moves the app to the chosen country, unless the user would rather keep a basket that he has filled in another one. */
  async applyLocation(): Promise<ChoiceOutcome> {
    await this.#search;
    const { autoDetectLocation, country, position } = this.state;
    const { effectiveAppCountry: former, state } = this.#location;
    if (!country || (autoDetectLocation && !position)) return 'settled';
    if (country.id === former?.id && autoDetectLocation === (state.autoDetectLocationEnabled ?? false))
      return 'settled';
    if (!(await leaveBasketBehind(country))) return 'refused';
    // Each event also tells in which country the app is: here the one that is left.
    this.#analytics.executeEvent('locationUpdated', {
      location: autoDetectLocation ? '' : country.name,
      use_device_language: String(autoDetectLocation),
    });
    if (position) this.#location.followDevice({ country, position });
    else await this.#location.setCurrentAppSelectedLocation(country);
    return country.id === former?.id ? 'settled' : 'startsOver';
  }
}
