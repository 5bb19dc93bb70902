/*
 * Holds a legal text, the fact that its end was seen, and the course of its acceptance. The
 * content has to be set before accept() is called, since the version to accept is taken from it.
 * The outcome goes out as a one-shot message or as isAccepted.
 */
import { Cubit } from '#core/Cubit.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';

export interface TermsAcceptanceState {
  readonly content: LegalContent | null;
  readonly hasReadToEnd: boolean;
  readonly status: RequestStatus;
  /** These two are for one emission only: why it failed, or that it is done. */
  readonly message: string | null;
  readonly isAccepted: boolean;
}

/** Whether a legal text has been read, and its acceptance. */
export class TermsAcceptanceCubit extends Cubit<TermsAcceptanceState> {
  protected override readonly oneShot = { message: null, isAccepted: false };
  readonly #users: UserRepository;
  readonly #user: UserDataCubit;

  constructor(users: UserRepository, user: UserDataCubit) {
    super({ content: null, hasReadToEnd: false, status: RequestStatus.notRequested, message: null, isAccepted: false });
    this.#users = users;
    this.#user = user;
  }

  setContent = (content: LegalContent): void => this.emit(this.copy({ content }));
  setReadToEnd = (): void => this.emit(this.copy({ hasReadToEnd: true }));

  /** Only a text with a version can be accepted. */
  async accept(): Promise<void> {
    // Missing content, a missing version and a null version all end here, without a request or an
    // emission.
    const { version = null } = this.state.content ?? {};
    if (version === null) return;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    // The request is tied to the version read above, and the predicate recognises the acceptance
    // by that same version in a profile. An older accepted version, say 3 when 4 is asked for,
    // doesn't count.
    const result = await this.#user.confirm(
      () => this.#users.updateTermsVersion(this.#user.state.loggedInID, version),
      ({ terms_version }) => terms_version === version,
      { takeOver: this.#user.takeOverUser },
    );
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, isAccepted: true })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  }
}
