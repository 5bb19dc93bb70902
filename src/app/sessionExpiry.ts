import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** From now on, a session that ends while somebody uses the app leads to the login page. */
export function followSessionExpiry(): void {
  get(UserDataCubit).subscribe(({ isSessionTimeOut, loggedInID }) => {
    if (isSessionTimeOut && loggedInID > 0) void leaveForLogin();
  });
  // The tabs of a browser share one session. Whoever is about to sign in here goes on undisturbed.
  get(UserRepository).onChangedInOtherTab(() => {
    if (get(UserDataCubit).isSignedIn) window.location.reload();
  });
}

let isLeaving = false;

/** For a user whom the backend refuses. Once, however many calls it refuses meanwhile. */
export async function leaveForLogin(): Promise<void> {
  if (isLeaving) return;
  isLeaving = true;
  const tokens = get(SessionTokenStore);
  tokens.startSession();
  // This tab has slept, say, and asked with a cookie of old. Whoever is signed in now stays so.
  if (await tokens.isReplaced()) return window.location.reload();
  const navigation = get(NavigationService);
  const invitation = tappedInvitation(navigation);
  // It is for the next user: the former one goes without a word.
  if (!invitation) showToastMessage(text('sessionTimeOutMessage'));
  await clearPersistedState();
  navigation.goToRoute('/login');
  if (invitation) void navigation.pushRoute('/quick_registration', invitation);
  isLeaving = false;
}

/** The start page keeps it until the backend has said whether the session still stands. */
function tappedInvitation(navigation: NavigationService) {
  const [first] = navigation.state.pages;
  return first?.path === '/' ? (navigation.argsOf(first) as RouteArgs['/'])?.invitation : undefined;
}
