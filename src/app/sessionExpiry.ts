import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Leads a user whose session has ended to the login page, once, however many calls are refused meanwhile. */
export function followSessionExpiry(): void {
  const navigation = get(NavigationService);
  let isLeaving = false;
  get(UserDataCubit).subscribe(async ({ isSessionTimeOut, loggedInID }) => {
    if (!isSessionTimeOut || loggedInID < 1 || isLeaving) return;
    isLeaving = true;
    const invitation = tappedInvitation(navigation);
    // It is for the next user: the former one goes without a word.
    if (!invitation) showToastMessage(text('sessionTimeOutMessage'));
    await clearPersistedState();
    navigation.goToRoute('/login');
    if (invitation) void navigation.pushRoute('/quick_registration', invitation);
    isLeaving = false;
  });
  // The tabs of a browser share one session. Whoever is about to sign in here goes on undisturbed.
  get(UserRepository).onChangedInOtherTab(() => {
    if (get(UserDataCubit).isSignedIn) window.location.reload();
  });
}

/** The start page keeps it until the backend has said whether the session still stands. */
function tappedInvitation(navigation: NavigationService) {
  const [first] = navigation.state.pages;
  return first?.path === '/' ? (navigation.argsOf(first) as RouteArgs['/'])?.invitation : undefined;
}
