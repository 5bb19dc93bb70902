import { useHolder } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { LocaleCode } from '#l10n/locales.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { SwitchRow } from '#ui/controls/fields/SwitchRow.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LanguageSettingsCubit } from './LanguageSettingsCubit.ts';
import css from './LanguageSettingsPage.module.css';

export default page('/languageSettings', {
  holders: () => ({ settings: get(LanguageSettingsCubit) }),
  // The views of those who come from the welcome page are not counted.
  start: () => get(UserDataCubit).isSignedIn && get(AnalyticsService).executeEvent('languageScreenViewed'),
  view: LanguageSettingsPage,
});

/** Each as its speakers know it, some by their country. */
const supportedLanguageOptions: readonly (readonly [LocaleCode, string])[] = [
  ['en', 'English'],
  ['ar', 'العربية'],
  ['fr', 'Français'],
  ['ka', 'საქართველო'],
  ['ru', 'Русский'],
  ['az', 'Azərbaycan'],
  ['kk', 'Қазақстан'],
  ['hy', 'Հայաստան'],
  ['ku', 'Kurdî'],
];

function LanguageSettingsPage({ settings }: { settings: LanguageSettingsCubit }) {
  const { text } = useTexts();
  const { useDeviceLanguage, selectedLanguageCode } = useHolder(settings);
  const options = supportedLanguageOptions.map(([code, name]) => (
    <li key={code}>
      <button
        type="button"
        className={css.option}
        lang={code}
        aria-pressed={code === selectedLanguageCode}
        disabled={useDeviceLanguage}
        onClick={() => settings.selectLanguage(code)}
      >
        <bdi>{name}</bdi>
        {code === selectedLanguageCode && (
          <Icon path="assets/images/icons/ic_sold_by.svg" size={20} color="var(--brand-dark)" />
        )}
      </button>
    </li>
  ));
  const body = (
    <>
      <div className={css.device}>
        <SwitchRow
          label={text('useDeviceLanguage')}
          isOn={useDeviceLanguage}
          onChanged={isOn => settings.toggleDeviceLanguage(isOn)}
        />
      </div>
      <ul className={css.options}>{options}</ul>
    </>
  );
  return (
    <BrandScaffold
      title={text('language')}
      showBackButton
      onBack={() => settings.applyLanguage().catch(() => showToastMessage(text('connectionNotAvailable')))}
      scrollBody={body}
    />
  );
}
