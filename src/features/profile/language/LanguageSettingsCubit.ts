import { Cubit } from '#core/Cubit.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import type { LocaleCode } from '#l10n/locales.ts';
import { deviceLocaleName } from '#platform/device.ts';

export interface LanguageSettingsState {
  readonly useDeviceLanguage: boolean;
  /** Null while the app follows the device. */
  readonly selectedLanguageCode: LocaleCode | null;
}

/** The choice on the language page. It takes effect when the page is left. */
export class LanguageSettingsCubit extends Cubit<LanguageSettingsState> {
  readonly #language: LanguageCubit;
  readonly #analytics: AnalyticsService;

  constructor(language: LanguageCubit, analytics: AnalyticsService) {
    const { shouldUseDeviceLanguage, currentLanguage } = language.state;
    super({
      useDeviceLanguage: shouldUseDeviceLanguage,
      selectedLanguageCode: shouldUseDeviceLanguage ? null : currentLanguage,
    });
    this.#language = language;
    this.#analytics = analytics;
  }

  toggleDeviceLanguage(useDeviceLanguage: boolean): void {
    const selectedLanguageCode = useDeviceLanguage ? null : this.#language.state.currentLanguage;
    this.emit({ useDeviceLanguage, selectedLanguageCode });
  }

  selectLanguage(selectedLanguageCode: LocaleCode): void {
    this.emit(this.copy({ selectedLanguageCode }));
  }

  async applyLanguage(): Promise<void> {
    const { useDeviceLanguage, selectedLanguageCode } = this.state;
    // "fr" of "fr-CH".
    const language = selectedLanguageCode ?? deviceLocaleName().replace(/[-_].*/, '');
    this.#analytics.executeEvent('languageUpdated', { language, use_device_language: String(useDeviceLanguage) });
    await this.#language.applyLanguage(language, useDeviceLanguage);
  }
}
