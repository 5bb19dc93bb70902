/*
 * Takes a log-out from request to outcome: the backend is asked first, and the device is cleared
 * only if that succeeded. The status tells the sheet when to block, when to leave and when to show
 * the message.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';

type LogoutEvent = { type: 'LogoutRequested' };

export interface LogoutState {
  readonly status: RequestStatus;
  /** Why it failed. */
  readonly message: string | null;
}

interface Collaborators {
  users: UserRepository;
  analytics: AnalyticsService;
}

/** Ends the session at the backend and removes what it left on the device. */
export class LogoutBloc extends Bloc<LogoutEvent, LogoutState> {
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({ status: RequestStatus.notRequested, message: null });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<LogoutEvent> = {
    LogoutRequested: async () => {
      // A second tap while the first request is running is ignored.
      if (this.state.status === RequestStatus.requesting) return;
      this.emit({ status: RequestStatus.requesting, message: null });
      const result = await this.#with.users.logout();
      if (!result.ok) {
        this.emit({ status: RequestStatus.completedWithFailure, message: result.failure.message });
        // Nothing has been removed at this point, so the user is still signed in and can try
        // again.
        return;
      }
      // Sent before the clearing, while the user's data is still in place.
      this.#with.analytics.executeEvent('logoutClick');
      await clearPersistedState();
      this.emit({ status: RequestStatus.completedWithSuccess, message: null });
    },
  };
}
