/*
 * Shows a closing message with a single button that leads to the start for signed-out users. The
 * cubit comes here after a deletion that was requested, not after an immediate one.
 */
import { textAboutApp } from '#frame/brandTexts.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

export default page('/successDeleteAccount', { view: DeleteAccountRequestedPage });

/** Tells somebody who has been signed out that his account is going to be deleted. */
function DeleteAccountRequestedPage() {
  const { text, capital } = useTexts();
  // Neither a back nor a close button is asked for, since the session behind the earlier pages has
  // been ended.
  return (
    <BrandScaffold
      scrollBody={
        <StatusMessageCard
          icon="assets/images/icons/manage_profile/ic_delete_account.svg"
          title={capital(text('successDeleteAccountTitle'))}
          message={textAboutApp('successDeleteAccountMessage')}
        />
      }
      bottomPanel={<BottomActionPanel onPrimary={() => get(NavigationService).goToRoute('/prelogin')} />}
    />
  );
}
