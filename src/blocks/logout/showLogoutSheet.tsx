/*
 * Asks for confirmation and carries out the log-out. The bloc is made outside the sheet, and two
 * parties follow it: the subscription here, which handles the outcome, and the sheet, which merely
 * shows that it is busy.
 */
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { DialogActionButtons, TitledDialog } from '#ui/dialogs/TitledDialog.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { LogoutBloc } from './LogoutBloc.ts';

/** Lets the user log out, which leads to the welcome page. */
export async function showLogoutSheet(): Promise<void> {
  // It outlives the sheet: a log-out that is on its way ends at the welcome page even when the sheet was closed.
  const logout = new LogoutBloc({
    users: get(UserRepository),
    analytics: get(AnalyticsService),
  });
  // Subscribed before the sheet appears, so no outcome can come too early to be handled.
  logout.subscribe(({ status, message }) => {
    if (status === RequestStatus.completedWithSuccess) get(NavigationService).goToRoute('/prelogin');
    // Nothing here closes the sheet after a failure. The primary button works again then, as the
    // bloc refuses requests only while one is running.
    if (status === RequestStatus.completedWithFailure) showToastMessage(message ?? '');
  });
  await showAdaptiveModal(<LogoutSheet logout={logout} />);
}

function LogoutSheet({ logout }: { logout: LogoutBloc }) {
  const { text } = useTexts();
  const close = useCloseModal();
  const { status } = useHolder(logout);
  // The overlay covers the sheet from the request until its outcome, whichever that is.
  const isBusy = status === RequestStatus.requesting;
  const actions = (
    <DialogActionButtons
      onPrimary={() => logout.add({ type: 'LogoutRequested' })}
      onSecondary={() => close()}
      showSecondary
    />
  );
  return (
    <>
      <TitledDialog title={text('logOut')} message={text('logOutConfirmationMessage')} actions={actions} />
      {isBusy && <LoadingOverlay />}
    </>
  );
}
