/*
 * Opens a dialog that warns of the deletion and resolves with the user's answer, on which the way
 * to the page with the reasons depends. The dialog also links to the data protection terms, which
 * are fetched on demand and shown on a page of their own. Fetching them doesn't answer the dialog.
 */
import { useState } from 'react';
import { LegalType } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { DialogActionButtons, TitledDialog } from '#ui/dialogs/TitledDialog.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import css from './DeleteAccount.module.css';

/** Warns a user who wants to delete his account, and leads him on if he still does. */
export async function showDeleteAccountNotice(): Promise<void> {
  // The primary button closes with true and the secondary one with no value, so only an explicit
  // yes leads on.
  const goesOn = await showAdaptiveModal<boolean>(<DeleteAccountNotice />);
  if (goesOn) void get(NavigationService).pushRoute('/confirm_delete_account_page');
}

function DeleteAccountNotice() {
  const { text, capital } = useTexts();
  const close = useCloseModal();
  const [isLoading, setLoading] = useState(false);
  const readTerms = async () => {
    setLoading(true);
    // This ends once the terms are fetched and their page is being opened, not when that page is
    // closed, so the overlay doesn't stay for the whole reading.
    await openDataProtectionTerms();
    setLoading(false);
  };
  const notice = (
    <p className={css.notice}>
      {text('deleteAccountMessage1').trim()}{' '}
      <PlainButton className={css.link} onTap={() => void readTerms()}>
        {text('dataProtectionTerms')}
      </PlainButton>{' '}
      {text('deleteAccountMessage2').trim()}
    </p>
  );
  const actions = <DialogActionButtons onPrimary={() => close(true)} onSecondary={() => close()} showSecondary />;
  return (
    <>
      <TitledDialog title={capital(text('deleteAccount'))} content={notice} actions={actions} />
      {isLoading && <LoadingOverlay />}
    </>
  );
}

async function openDataProtectionTerms(): Promise<void> {
  const navigation = get(NavigationService);
  // The place must be noted before the request, to be compared with where the user is when the
  // reply comes.
  const isStillHere = navigation.watchPlace();
  const result = await get(LegalContentRepository).fetchLegalContent(LegalType.protection);
  // Whoever has moved on gets neither the terms nor an error about them.
  if (!isStillHere()) return;
  // Two cases end here: a failure shows its own message, while a reply without content, such as an
  // empty one, counts as a success and needs a text from here.
  if (!result.ok || !result.value) {
    showToastMessage(result.ok ? text('noContentAvailable') : result.failure.message);
    return;
  }
  get(AnalyticsService).executeEvent('dataProtectionScreenViewed');
  void navigation.pushRoute('/legalContent', { content: result.value, title: text('dataProtectionTitle') });
}
