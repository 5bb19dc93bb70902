/*
 * Holds the language choice as a draft beside LanguageCubit, which has the language in force.
 * Switching and selecting change only the draft. applyLanguage compares the two, hands over a
 * difference and answers whether leaving is settled, refused or makes the app start over.
 */
import { Cubit } from '#core/Cubit.ts';
import type { ChoiceOutcome } from '#features/profile/useChoiceOnLeaving.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { type LocaleCode, supportedLocale } from '#l10n/locales.ts';
import { text } from '#l10n/texts.ts';
import { deviceLocaleName } from '#platform/device.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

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
    // Switching off preselects the language in force, so the list does not stand without a choice.
    const selectedLanguageCode = useDeviceLanguage ? null : this.#language.state.currentLanguage;
    this.emit({ useDeviceLanguage, selectedLanguageCode });
  }

  /**
   * Meant for when the switch is off, as it leaves useDeviceLanguage alone.
   */
  selectLanguage(selectedLanguageCode: LocaleCode): void {
    this.emit(this.copy({ selectedLanguageCode }));
  }

  async applyLanguage(): Promise<ChoiceOutcome> {
    const { useDeviceLanguage, selectedLanguageCode } = this.state;
    const { shouldUseDeviceLanguage, currentLanguage } = this.#language.state;
    // Null stands for the device, whose locale is first mapped to a supported one.
    const language = selectedLanguageCode ?? supportedLocale(deviceLocaleName());
    // Both must match. With the app and the device in en, turning the switch on still has to be
    // applied.
    if (language === currentLanguage && useDeviceLanguage === shouldUseDeviceLanguage) return 'settled';
    try {
      if (!(await this.#language.applyLanguage(language, useDeviceLanguage))) return 'refused';
    } catch {
      // Its texts are still to be fetched.
      showToastMessage(text('connectionNotAvailable'));
      return 'refused';
    }
    this.#analytics.executeEvent('languageUpdated', { language, use_device_language: String(useDeviceLanguage) });
    // currentLanguage was read before applying: en to ar gives 'startsOver', a moved switch with
    // the same language 'settled'.
    return language === currentLanguage ? 'settled' : 'startsOver';
  }
}
