import * as v from 'valibot';
import { flag, reader, record, text } from '#data/models/json.ts';
import type { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { storageTokens } from '#frame/storage/tokens.ts';
import { loadAppTexts } from '#l10n/loadAppTexts.ts';
import { type LocaleCode, supportedLocale } from '#l10n/locales.ts';
import type { AppContentLocaleLoader } from './AppContentLocaleLoader.ts';

const languageState = record('LanguageState', {
  shouldUseDeviceLanguage: flag,
  currentLanguage: v.pipe(text, v.transform(supportedLocale)),
});
export type LanguageState = v.InferOutput<typeof languageState>;

/** For a state that can't be read: the choice is kept among the preferences, too. */
const initial = (): LanguageState => ({
  shouldUseDeviceLanguage: preferences.text('should_use_device_language') !== 'false',
  currentLanguage: supportedLocale(requestLanguageCode()),
});

/** The language of the app: of its texts and of all that the backend sends. */
export class LanguageCubit extends PersistedCubit<LanguageState> {
  readonly #downloadedTexts: AppContentLocaleLoader;
  readonly #appData: AppDataCubit;

  constructor(downloadedTexts: AppContentLocaleLoader, appData: AppDataCubit) {
    super({ token: storageTokens.language, initial: initial(), read: reader(languageState) });
    this.#downloadedTexts = downloadedTexts;
    this.#appData = appData;
  }

  /** Shows the first texts: in the device's language, unless the user has chosen one. */
  async start(deviceLanguage: string): Promise<void> {
    const { shouldUseDeviceLanguage, currentLanguage } = this.state;
    const language = shouldUseDeviceLanguage ? supportedLocale(deviceLanguage) : currentLanguage;
    // English is always there, so a language that can't be had now doesn't stop the app.
    await this.applyLanguage(language, shouldUseDeviceLanguage).catch(() => undefined);
  }

  /** Shows the texts of the current language; again after new ones were downloaded. */
  async showTexts(): Promise<void> {
    await this.#load(this.state.currentLanguage);
  }

  /**
   * The texts change together with the state: nobody sees a language that isn't there.
   * Answers false when another one was asked for meanwhile.
   */
  async applyLanguage(currentLanguage: LocaleCode, shouldUseDeviceLanguage: boolean): Promise<boolean> {
    if (!(await this.#load(currentLanguage))) return false;
    if (currentLanguage !== this.state.currentLanguage) {
      this.#appData.clearInterests();
      this.#appData.setShouldUpdateToken(true);
    }
    await Promise.all([
      preferences.set('current_language', currentLanguage),
      preferences.set('should_use_device_language', shouldUseDeviceLanguage),
    ]);
    this.emit(this.copy({ shouldUseDeviceLanguage, currentLanguage }));
    return true;
  }

  #load(language: LocaleCode): Promise<boolean> {
    return loadAppTexts(language, this.#downloadedTexts.textsOf(language));
  }
}
