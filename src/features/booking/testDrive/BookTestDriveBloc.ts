/*
 * Collects the wishes for a test drive and sends them as one request. Each choice is an event that
 * replaces one field of the state. The page calls check() first and adds TestDriveSubmitted when
 * it answers true, because the submit handler itself doesn't test whether a model and a showroom
 * are there. The answer ends in a toast or a failure notice, and then in isSent, on which the page
 * closes.
 */
import { contactFields } from '#blocks/contact/contactInfo.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { BranchModel } from '#data/models/branch.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import type { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { tellSendFailure } from '#ui/dialogs/tellSendFailure.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type BookTestDriveEvent =
  | { type: 'TestDriveModelChosen'; model: VehicleModelDetails }
  | { type: 'TestDriveShowroomChosen'; showroom: BranchModel }
  | { type: 'TestDriveContactChanged'; contact: ContactInfo }
  | { type: 'TestDriveSubmitted' };

interface BookTestDriveState {
  readonly model: VehicleModelDetails | null;
  readonly showroom: BranchModel | null;
  /** Null while the showroom is to reach the user as his profile says. */
  readonly contact: ContactInfo | null;
  /** The user has tried to send it, so that what is missing shows. */
  readonly isChecked: boolean;
  /**
   * True from just before the request until its answer has been handled.
   */
  readonly isSending: boolean;
  /**
   * No handler sets it back after a success, so this bloc sends nothing more from then on.
   */
  readonly isSent: boolean;
}

export class BookTestDriveBloc extends Bloc<BookTestDriveEvent, BookTestDriveState> {
  readonly #services: ServicesRepository;
  readonly #analytics: AnalyticsService;

  constructor(services: ServicesRepository, analytics: AnalyticsService) {
    const nothingChosen = { model: null, showroom: null, contact: null };
    super({ ...nothingChosen, isChecked: false, isSending: false, isSent: false });
    this.#services = services;
    this.#analytics = analytics;
  }

  /** Answers whether all that must be chosen is; from then on the fields say what is missing. */
  check(): boolean {
    const { model, showroom } = this.state;
    this.emit(this.copy({ isChecked: true }));
    return model !== null && showroom !== null;
  }

  protected readonly on: Handlers<BookTestDriveEvent> = {
    TestDriveModelChosen: ({ model }) => {
      this.#analytics.executeEvent('modelInterestClick', { model: model.name ?? '' });
      this.emit(this.copy({ model }));
    },

    TestDriveShowroomChosen: ({ showroom }) => {
      this.#analytics.executeEvent('batdPreferredShowroomClick', { showroom: showroom.name ?? '' });
      this.emit(this.copy({ showroom }));
    },

    TestDriveContactChanged: ({ contact }) => this.emit(this.copy({ contact })),

    TestDriveSubmitted: async () => {
      // Taken before the wait: a choice changed while the request is under way isn't part of it.
      const { model, showroom, contact, isSending, isSent } = this.state;
      // One request is enough, however often the button is tapped.
      if (isSending || isSent) return;
      // Has to come before the await, or a second tap would still find isSending false and send
      // again.
      this.emit(this.copy({ isSending: true }));
      // A null contact spreads to nothing, so the request then carries no contact fields at all.
      const result = await this.#services.submitTestDrive({
        model_id: model?.id,
        cxp_id: showroom?.cxp_id ?? '',
        ...(contact && contactFields(contact)),
      });
      this.#analytics.executeEvent(result.ok ? 'batdSuccess' : 'batdFailure');
      if (result.ok) showToastMessage(text('msgClaimRequestSuccess'));
      else tellSendFailure(result.failure);
      // After a failure both flags are false, which lets the user submit again with his choices
      // kept.
      this.emit(this.copy({ isSending: false, isSent: result.ok }));
    },
  };
}
