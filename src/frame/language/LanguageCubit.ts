import * as v from 'valibot';
import { RequestStatus } from '#data/models/enumerations.ts';
import { flag, oneOf, reader, record, text } from '#data/models/json.ts';
import type { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import type { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import type { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { storageTokens } from '#frame/storage/tokens.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { loadAppTexts } from '#l10n/loadAppTexts.ts';
import { type LocaleCode, supportedLocale } from '#l10n/locales.ts';
import type { AppContentLocaleLoader } from './AppContentLocaleLoader.ts';

const languageState = record('LanguageState', {
  shouldUseDeviceLanguage: flag,
  currentLanguage: v.pipe(text, v.transform(supportedLocale)),
  requestStatus: oneOf(RequestStatus),
});
export type LanguageState = v.InferOutput<typeof languageState>;

/** For a state that can't be read: the choice is kept among the preferences, too. */
const initial = (): LanguageState => ({
  shouldUseDeviceLanguage: preferences.text('should_use_device_language') !== 'false',
  currentLanguage: supportedLocale(requestLanguageCode()),
  requestStatus: RequestStatus.notRequested,
});

interface Collaborators {
  downloadedTexts: AppContentLocaleLoader;
  countries: CountryDataCubit;
  location: LocationDataCubit;
  user: UserDataCubit;
  appData: AppDataCubit;
}

/** The language of the app: of its texts and of all that the backend sends. */
export class LanguageCubit extends PersistedCubit<LanguageState> {
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({ token: storageTokens.language, initial: initial(), read: reader(languageState) });
    this.#with = collaborators;
  }

  /** Shows the first texts: in the device's language, unless the user has chosen one. */
  async start(deviceLanguage: string): Promise<void> {
    const { shouldUseDeviceLanguage, currentLanguage } = this.state;
    const language = shouldUseDeviceLanguage ? supportedLocale(deviceLanguage) : currentLanguage;
    // English is always there, so a language that can't be had now doesn't stop the app.
    await this.#use(language).catch(() => undefined);
  }

  /** Changes the language under the open pages. What the backend sends in a language is fetched anew. */
  async changeLanguage(name: string): Promise<void> {
    const language = supportedLocale(name);
    const hasChanged = language !== this.state.currentLanguage;
    this.emit(this.copy({ requestStatus: RequestStatus.requesting }));
    try {
      if ((await this.#use(language, false)) && hasChanged) await this.#refreshAfterLanguageChange();
    } finally {
      this.emit(this.copy({ requestStatus: RequestStatus.notRequested }));
    }
  }

  /** The choice in the settings, after which the app is to start over. Answers false when another one came after it. */
  applyLanguage(language: LocaleCode, shouldUseDeviceLanguage: boolean): Promise<boolean> {
    return this.#use(language, shouldUseDeviceLanguage);
  }

  /** Shows the texts of the current language; again after new ones were downloaded. */
  async showTexts(): Promise<void> {
    await this.#load(this.state.currentLanguage);
  }

  /**
   * The texts change together with the state: nobody sees a language that isn't there.
   * Answers false when another one was asked for meanwhile.
   */
  async #use(
    currentLanguage: LocaleCode,
    shouldUseDeviceLanguage = this.state.shouldUseDeviceLanguage,
  ): Promise<boolean> {
    if (!(await this.#load(currentLanguage))) return false;
    if (currentLanguage !== this.state.currentLanguage) {
      this.#with.appData.clearInterests();
      this.#with.appData.setShouldUpdateToken(true);
    }
    await Promise.all([
      preferences.set('current_language', currentLanguage),
      preferences.set('should_use_device_language', shouldUseDeviceLanguage),
    ]);
    this.emit(this.copy({ shouldUseDeviceLanguage, currentLanguage }));
    return true;
  }

  #load(language: LocaleCode): Promise<boolean> {
    return loadAppTexts(language, this.#with.downloadedTexts.textsOf(language));
  }

  async #refreshAfterLanguageChange(): Promise<void> {
    const { countries, user, location } = this.#with;
    await Promise.all([countries.fetchCountries(), user.isSignedIn && user.refreshSignedInUser()]);
    location.updateCountryAfterLanguageChange();
  }
}
