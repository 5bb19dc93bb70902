import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Leads a user whose session has ended to the login page, once, however many calls are refused meanwhile. */
export function followSessionExpiry(): void {
  let isLeaving = false;
  get(UserDataCubit).subscribe(async ({ isSessionTimeOut, loggedInID }) => {
    if (!isSessionTimeOut || loggedInID < 1 || isLeaving) return;
    isLeaving = true;
    showToastMessage(text('sessionTimeOutMessage'));
    await clearPersistedState();
    get(NavigationService).goToRoute('/login');
    isLeaving = false;
  });
}
