import { Cubit } from '#core/Cubit.ts';
import { type LegalType, RequestStatus } from '#data/models/enumerations.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';

export interface TermsAcceptanceState {
  readonly content: LegalContent | null;
  readonly hasReadToEnd: boolean;
  readonly status: RequestStatus;
  /** These two are for one emission only: why a request failed, and the user who has accepted. */
  readonly message: string | null;
  readonly user: UserProfile | null;
}

/** One legal text, whether it has been read, and its acceptance. */
export class TermsAcceptanceCubit extends Cubit<TermsAcceptanceState> {
  protected override readonly oneShot = { message: null, user: null };
  readonly #users: UserRepository;
  readonly #legal: LegalContentRepository;

  constructor(users: UserRepository, legal: LegalContentRepository) {
    super({ content: null, hasReadToEnd: false, status: RequestStatus.notRequested, message: null, user: null });
    this.#users = users;
    this.#legal = legal;
  }

  setContent = (content: LegalContent): void => this.emit(this.copy({ content }));
  setReadToEnd = (): void => this.emit(this.copy({ hasReadToEnd: true }));

  load = (kind: LegalType): Promise<void> =>
    this.#request(this.#legal.fetchLegalContent(kind), content => ({ content }));

  /** Only a text with a version can be accepted. */
  async accept(userId: number): Promise<void> {
    const { version = null } = this.state.content ?? {};
    if (version !== null) await this.#request(this.#users.updateTermsVersion(userId, version), user => ({ user }));
  }

  async #request<Value>(
    request: Promise<ApiResult<Value>>,
    changesBy: (value: Value) => Partial<TermsAcceptanceState>,
  ): Promise<void> {
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await request;
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, ...changesBy(result.value) })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  }
}
