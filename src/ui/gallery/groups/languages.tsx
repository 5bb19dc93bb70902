/*
 * Puts the same translated sample in three places at once: in the specimen list, on a page pushed
 * over it, and in a dialog over that page. "Cover" opens the page, "Choose" opens the dialog, and
 * the dialog's buttons apply a language through LanguageCubit.
 */
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { supportedLocales } from '#l10n/locales.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { TitledDialog } from '#ui/dialogs/TitledDialog.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

/** A change of language reaches the open page, the one that it covers, and a dialog. */
export const languages = {
  'useTexts, applyLanguage': (
    <>
      <Sample />
      <PrimaryButton label="Cover" onPressed={() => void get(NavigationService).pushRoute('/login')} />
    </>
  ),
};

export const languagePages = {
  '/login': page('/login', {
    view: () => (
      <BrandScaffold
        title="Languages"
        showBackButton
        scrollBody={
          <>
            <Sample />
            <PrimaryButton label="Choose" onPressed={() => void showAdaptiveModal(<LanguageDialog />)} />
          </>
        }
      />
    ),
  }),
};

/**
 * Covers a plain text, a text with a count and a formatted date. Months count from zero in Date,
 * so (2026, 2, 3) is 3 March, "Tuesday, 3 March" in English.
 */
function Sample() {
  const { text, formatDate } = useTexts();
  return (
    <p data-sample>
      {text('privacyPolicy')}, {text('quantity', 3)}, {formatDate(new Date(2026, 2, 3), 'EEEE, d MMMM')}
    </p>
  );
}

/**
 * Offers one button per supported locale, labelled with the bare code so that it reads the same in
 * each language. Applying one doesn't close the dialog from here, so its own sample can be watched
 * as it changes.
 */
function LanguageDialog() {
  const actions = supportedLocales.map(locale => (
    <SecondaryButton
      key={locale}
      label={locale}
      onPressed={() => void get(LanguageCubit).applyLanguage(locale, false)}
    />
  ));
  return <TitledDialog content={<Sample />} actions={actions} />;
}
