/*
 * Loads the reasons for leaving, keeps the one chosen and carries the deletion through. The chosen
 * reason decides between two paths: the account is deleted at once, or its deletion is merely
 * requested. Both send the same request; they differ in whether a lost reply is looked into,
 * whether a logout follows and which page comes next. A refusal leaves the user where he is, free
 * to try again.
 */
import { Cubit } from '#core/Cubit.ts';
import type { DeleteAccountReason } from '#data/models/deleteAccountReason.ts';
import { DeleteAccountReasonAction, RequestStatus } from '#data/models/enumerations.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import { mayHaveBeenDone } from '#frame/network/failures.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { DeleteAccountRepository } from './DeleteAccountRepository.ts';
import { forgetForGood } from './forgetForGood.ts';

export interface DeleteAccountState {
  readonly reasons: readonly DeleteAccountReason[];
  readonly loadStatus: RequestStatus;
  readonly loadError: string | null;
  readonly chosen: DeleteAccountReason | null;
  readonly isDeleting: boolean;
}

interface Collaborators {
  deletion: DeleteAccountRepository;
  user: UserDataCubit;
  users: UserRepository;
  navigation: NavigationService;
  analytics: AnalyticsService;
}

/** Asks the user why he leaves, and has his account deleted. */
export class DeleteAccountCubit extends Cubit<DeleteAccountState> {
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({
      reasons: [],
      loadStatus: RequestStatus.notRequested,
      loadError: null,
      chosen: null,
      isDeleting: false,
    });
    this.#with = collaborators;
  }

  loadReasons = async (): Promise<void> => {
    // Only the status changes, so reasons and an error from an earlier try stay in the state until
    // this one ends.
    this.emit(this.copy({ loadStatus: RequestStatus.requesting }));
    const result = await this.#with.deletion.fetchDeleteAccountReasons();
    this.emit(
      result.ok
        ? this.copy({ loadStatus: RequestStatus.completedWithSuccess, reasons: result.value, loadError: null })
        : this.copy({ loadStatus: RequestStatus.completedWithFailure, loadError: result.failure.message }),
    );
  };

  choose = (chosen: DeleteAccountReason): void => this.emit(this.copy({ chosen }));

  /** A user whose wish was accepted leaves at once, with all that the device knows of him. */
  async deleteAccount(comment: string | null): Promise<void> {
    const { chosen, isDeleting } = this.state;
    // A second tap ends here. Nothing is awaited between this check and the emit that sets
    // isDeleting, so two calls can't both pass.
    if (isDeleting) return;
    if (!chosen) {
      showToastMessage(text('deleteAccountErrorSelection'));
      return;
    }
    this.emit(this.copy({ isDeleting: true }));
    const { user, users, navigation, analytics } = this.#with;
    const isImmediate = chosen.action === DeleteAccountReasonAction.deleteAccount;
    const refusal = await this.#sendWish(chosen, isImmediate, comment);
    // Null alone means success. A plain truth test would take a failure with an empty message for
    // one.
    if (refusal !== null) {
      // Whoever has been signed out meanwhile knows why.
      if (user.isSignedIn) showToastMessage(refusal);
      // Needed for another try. After a success the flag stays set, as the user is led to another
      // page.
      this.emit(this.copy({ isDeleting: false }));
      return;
    }
    analytics.executeEvent('accountDeleted');
    // The sessions of a deleted account have ended with it. That of one to be deleted may have, which is no news.
    if (!isImmediate) await users.logout();
    // The user is read before the persisted state is cleared, and the removal goes on without
    // holding up the way out.
    void forgetForGood(user.state.user);
    await clearPersistedState();
    // The page for a requested deletion tells its own story, so a toast is shown only after an
    // immediate one.
    navigation.goToRoute(isImmediate ? '/prelogin' : '/successDeleteAccount');
    if (isImmediate) showToastMessage(text('deleteAccountSuccessMessage'));
  }

  /** Answers why it failed, or null. */
  async #sendWish({ id }: DeleteAccountReason, isImmediate: boolean, comment: string | null): Promise<string | null> {
    const { deletion, user } = this.#with;
    const result = await deletion.sendDeleteAccountEmail(id, comment);
    if (result.ok) return null;
    // The order matters: the backend is asked only for an immediate deletion whose failure leaves
    // open whether it was done. A timeout followed by a 404 with a code gives null, thus success;
    // a timeout followed by a 200 gives the message of the timeout.
    const isGone = isImmediate && mayHaveBeenDone(result.failure) && (await deletion.isDeleted(user.state.loggedInID));
    return isGone ? null : result.failure.message;
  }
}
