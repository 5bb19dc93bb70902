/*
 * Shows the language page: a switch for following the device and the list of languages to choose
 * from. Touches go to a LanguageSettingsCubit and change only its draft. The back button runs
 * `leave`, and through it applyLanguage, whose answer decides how the page is left.
 */
import { useHolder } from '#core/useHolder.ts';
import { useChoiceOnLeaving } from '#features/profile/useChoiceOnLeaving.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { LocaleCode } from '#l10n/locales.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SwitchedOptions } from '#ui/controls/fields/SwitchedOptions.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LanguageSettingsCubit } from './LanguageSettingsCubit.ts';

export default page('/languageSettings', {
  holders: () => ({ settings: new LanguageSettingsCubit(get(LanguageCubit), get(AnalyticsService)) }),
  // The views of those who come from the welcome page are not counted.
  start: () => get(UserDataCubit).isSignedIn && get(AnalyticsService).executeEvent('languageScreenViewed'),
  view: LanguageSettingsPage,
});

/** Each as its speakers know it, some by their country. */
const languageNames: Readonly<Record<LocaleCode, string>> = {
  en: 'English',
  ar: 'العربية',
  fr: 'Français',
  ka: 'საქართველო',
  ru: 'Русский',
  az: 'Azərbaycan',
  kk: 'Қазақстан',
  hy: 'Հայաստան',
  ku: 'Kurdî',
};

/**
 * The list appears in the order of the keys above. Their Record type demands a name for each
 * LocaleCode, which is what makes the cast hold.
 */
const languages = Object.keys(languageNames) as LocaleCode[];

function LanguageSettingsPage({ settings }: { settings: LanguageSettingsCubit }) {
  const { text } = useTexts();
  // While the device is followed the code is null, so no language in the list is marked.
  const { useDeviceLanguage, selectedLanguageCode } = useHolder(settings);
  // Passed as a function, so the choice is read when the user leaves, not when the page is drawn.
  const { isLeaving, leave } = useChoiceOnLeaving(() => settings.applyLanguage());
  const body = (
    <SwitchedOptions
      switchLabel={text('useDeviceLanguage')}
      isOn={useDeviceLanguage}
      onSwitched={isOn => settings.toggleDeviceLanguage(isOn)}
      options={languages.map(code => ({
        id: code,
        label: languageNames[code],
        isSelected: code === selectedLanguageCode,
        language: code,
      }))}
      onTap={code => settings.selectLanguage(code)}
    />
  );
  // The loading state covers the time that applying takes, since texts may have to be fetched
  // first.
  return (
    <BrandScaffold title={text('language')} showBackButton onBack={leave} isLoading={isLeaving} scrollBody={body} />
  );
}
