import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { AppContentRepository, ClaimOfferRequest } from '#features/notifications/news/AppContentRepository.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';

type ClaimOfferEvent =
  | { type: 'ClaimShowroomChosen'; showroom: BranchModel }
  | { type: 'ClaimContactChanged'; contact: ContactInfo }
  | { type: 'ClaimOfferSubmitted'; request: ClaimOfferRequest };

export interface ClaimOfferState {
  readonly showroom: BranchModel | null;
  /** Null while the user's own will do. */
  readonly contact: ContactInfo | null;
  readonly status: RequestStatus;
  /** Why the claim was refused, for one emission. */
  readonly message: string | null;
}

/** One claim of an offer, which is sent at most once. */
export class ClaimOfferCubit extends Bloc<ClaimOfferEvent, ClaimOfferState> {
  protected override readonly oneShot = { message: null };
  readonly #content: AppContentRepository;

  constructor(content: AppContentRepository) {
    super({ showroom: null, contact: null, status: RequestStatus.notRequested, message: null });
    this.#content = content;
  }

  protected readonly on: Handlers<ClaimOfferEvent> = {
    ClaimShowroomChosen: ({ showroom }) => this.emit(this.copy({ showroom })),
    ClaimContactChanged: ({ contact }) => this.emit(this.copy({ contact })),

    ClaimOfferSubmitted: async ({ request }) => {
      const { status } = this.state;
      if (status === RequestStatus.requesting || status === RequestStatus.completedWithSuccess) return;
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#content.submitClaimOffer(request);
      if (result.ok) return this.emit(this.copy({ status: RequestStatus.completedWithSuccess }));
      this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
    },
  };
}
