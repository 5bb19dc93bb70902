import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

const invitation = '/quick_registration';

/** Leads a user whose session has ended to the login page, once, however many calls are refused meanwhile. */
export function followSessionExpiry(): void {
  const navigation = get(NavigationService);
  let isLeaving = false;
  get(UserDataCubit).subscribe(async ({ isSessionTimeOut, loggedInID }) => {
    if (!isSessionTimeOut || loggedInID < 1 || isLeaving) return;
    isLeaving = true;
    // An invitation is for the next user: the former one goes without a word.
    const isInvitation = () => navigation.currentPage?.path === invitation;
    if (!isInvitation()) showToastMessage(text('sessionTimeOutMessage'));
    await clearPersistedState();
    if (isInvitation()) navigation.goToRouteBelow('/login');
    else navigation.goToRoute('/login');
    isLeaving = false;
  });
  // The tabs of a browser share one session. Whoever is about to sign in here goes on undisturbed.
  get(UserRepository).onChangedInOtherTab(() => {
    if (!get(UserDataCubit).isSignedIn) return;
    const { currentPage } = navigation;
    if (currentPage?.path !== invitation) return window.location.reload();
    // Its link has been taken out of the address.
    const args = navigation.argsOf(currentPage) as RouteArgs[typeof invitation];
    window.location.replace(`${invitation}?${new URLSearchParams({ ...args })}`);
  });
}
