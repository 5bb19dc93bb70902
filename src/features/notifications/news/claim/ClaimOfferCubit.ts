/*
 * Collects the showroom and contact details for one claim, sends them, and tells the user how it
 * went. The choices and the sending status share one state, which the page watches to show
 * progress and to close itself. Submitting builds the request from that state and from the offer
 * given with the event.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { NewsItemModel } from '#data/models/news.ts';
import type { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import { reportClaim } from '#features/notifications/news/newsAnalytics.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { tellSendFailure } from '#ui/dialogs/tellSendFailure.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { claimOfferRequest } from './claimOfferRequest.ts';

type ClaimOfferEvent =
  | { type: 'ClaimShowroomChosen'; showroom: BranchModel }
  | { type: 'ClaimContactChanged'; contact: ContactInfo }
  | { type: 'ClaimOfferSubmitted'; offer: NewsItemModel };

interface ClaimOfferState {
  readonly showroom: BranchModel | null;
  /** Null while the user's own will do. */
  readonly contact: ContactInfo | null;
  /**
   * Goes from notRequested to requesting, then to success or failure. From failure a new attempt
   * can start; success is final.
   */
  readonly status: RequestStatus;
}

/** One claim of an offer, which is sent at most once. */
export class ClaimOfferCubit extends Bloc<ClaimOfferEvent, ClaimOfferState> {
  readonly #content: AppContentRepository;

  constructor(content: AppContentRepository) {
    super({ showroom: null, contact: null, status: RequestStatus.notRequested });
    this.#content = content;
  }

  protected readonly on: Handlers<ClaimOfferEvent> = {
    ClaimShowroomChosen: ({ showroom }) => this.emit(this.copy({ showroom })),
    ClaimContactChanged: ({ contact }) => this.emit(this.copy({ contact })),

    ClaimOfferSubmitted: async ({ offer }) => {
      // The choices are taken once, before the request, so changes made while it runs do not reach
      // this claim.
      const { status, showroom, contact } = this.state;
      // A second tap during the request, or after a success, ends here and sends nothing.
      if (status === RequestStatus.requesting || status === RequestStatus.completedWithSuccess) return;
      // This has to come before the await, or a quick second tap would still find the old status
      // and send the claim twice.
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#content.submitClaimOffer(claimOfferRequest(offer, showroom, contact));
      if (result.ok) {
        // Analytics hears of a claim after it has been accepted, so failed attempts are not
        // counted.
        reportClaim(offer);
        showToastMessage(text('msgClaimRequestSuccess'));
      } else {
        tellSendFailure(result.failure);
      }
      const { completedWithSuccess, completedWithFailure } = RequestStatus;
      // The page closes on success, so this comes last, after the toast and the report.
      this.emit(this.copy({ status: result.ok ? completedWithSuccess : completedWithFailure }));
    },
  };
}
