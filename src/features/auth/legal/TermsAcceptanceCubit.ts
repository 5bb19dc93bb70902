import { Cubit } from '#core/Cubit.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';

export interface TermsAcceptanceState {
  readonly content: LegalContent | null;
  readonly hasReadToEnd: boolean;
  readonly status: RequestStatus;
  /** These two are for one emission only: why it failed, and the user who has accepted. */
  readonly message: string | null;
  readonly user: UserProfile | null;
}

/** Whether a legal text has been read, and its acceptance. */
export class TermsAcceptanceCubit extends Cubit<TermsAcceptanceState> {
  protected override readonly oneShot = { message: null, user: null };
  readonly #users: UserRepository;

  constructor(users: UserRepository) {
    super({ content: null, hasReadToEnd: false, status: RequestStatus.notRequested, message: null, user: null });
    this.#users = users;
  }

  setContent = (content: LegalContent): void => this.emit(this.copy({ content }));
  setReadToEnd = (): void => this.emit(this.copy({ hasReadToEnd: true }));

  /** Only a text with a version can be accepted. */
  async accept(userId: number): Promise<void> {
    const { version = null } = this.state.content ?? {};
    if (version === null) return;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#users.updateTermsVersion(userId, version);
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, user: result.value })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  }
}
