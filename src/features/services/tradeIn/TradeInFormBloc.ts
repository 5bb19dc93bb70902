/*
 * Holds what the user enters for a trade-in request, judges it and sends it. Most field events
 * just replace a value; those for mileage, model and showroom also renew that field's fault.
 * Submitting turns the state into request fields and passes them to the repository with the video.
 * The submit handler doesn't validate, so callers have to run check() first. Media arrives whole
 * from the upload page, while deleted photos are dropped one at a time.
 */
import { contactFields, userContactInfo } from '#blocks/contact/contactInfo.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { BranchModel } from '#data/models/branch.ts';
import type { TradeInMedia } from '#data/models/tradeIn.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ValidationResult } from '#frame/forms/validators.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { valuesInOne } from '#frame/network/requests.ts';
import { text } from '#l10n/texts.ts';
import type { Query } from '#platform/http.ts';
import { tellSendFailure } from '#ui/dialogs/tellSendFailure.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { TradeInRepository } from './TradeInRepository.ts';

type TradeInFormEvent =
  | { type: 'TradeInVehicleChangedEvent'; vehicle: UserVehicle }
  | { type: 'TradeInMileageChangedEvent'; mileage: string }
  | { type: 'TradeInModelChangedEvent'; model: VehicleModelDetails }
  | { type: 'TradeInShowroomChangedEvent'; showroom: BranchModel }
  | { type: 'TradeInContactChangedEvent'; contact: ContactInfo }
  | { type: 'TradeInMediaChangedEvent'; media: TradeInMedia }
  | { type: 'TradeInPhotoDeletedEvent'; id: number }
  | { type: 'TradeInSubmitEvent' };

export interface TradeInFormState {
  readonly tradeInVehicle: UserVehicle | null;
  readonly mileage: string;
  readonly purchaseModel: VehicleModelDetails | null;
  readonly showroom: BranchModel | null;
  /** As the user has corrected it. */
  readonly contact: ContactInfo | null;
  readonly media: TradeInMedia;
  /**
   * Null means no fault to show. All three start as null, so an untouched form has no marks until
   * check() runs.
   */
  readonly faults: Readonly<Record<'mileage' | 'model' | 'showroom', ValidationResult>>;
  /** How much is sent, from 0 to 1, while the request is on its way. */
  readonly sentShare: number | null;
  readonly isSent: boolean;
}

/** Asks what a vehicle is worth to whoever buys another one. */
export class TradeInFormBloc extends Bloc<TradeInFormEvent, TradeInFormState> {
  readonly #tradeIns: TradeInRepository;
  readonly #analytics: AnalyticsService;

  constructor(tradeIns: TradeInRepository, analytics: AnalyticsService, tradeInVehicle: UserVehicle | null) {
    super({
      tradeInVehicle,
      mileage: '',
      purchaseModel: null,
      showroom: null,
      contact: null,
      media: { photos: [], video: null },
      faults: { mileage: null, model: null, showroom: null },
      sentShare: null,
      isSent: false,
    });
    this.#tradeIns = tradeIns;
    this.#analytics = analytics;
  }

  /** Answers whether all that is needed is there, and marks what is missing. */
  check = (): boolean => {
    // Vehicle and contact aren't judged: without a vehicle its ids are left undefined, and without
    // a correction the user's own contact details are sent.
    const { mileage, purchaseModel, showroom } = this.state;
    const faults = {
      mileage: mileageFault(mileage),
      model: purchaseModel ? null : 'modelOfInterestValidationError',
      showroom: showroom ? null : 'msgShowroomEmptySelection',
    } as const;
    // All faults are emitted together, so the user sees everything that is missing after one
    // attempt. This is a plain method and not an event because the caller needs the answer at
    // once.
    this.emit(this.copy({ faults }));
    return Object.values(faults).every(fault => !fault);
  };

  protected readonly on: Handlers<TradeInFormEvent> = {
    TradeInVehicleChangedEvent: ({ vehicle }) => this.emit(this.copy({ tradeInVehicle: vehicle })),

    // The mileage is judged at each change: "0" is marked immediately, and going on to "05" clears
    // the mark, since it counts as 5.
    TradeInMileageChangedEvent: ({ mileage }) => this.#change({ mileage }, { mileage: mileageFault(mileage) }),

    TradeInModelChangedEvent: ({ model }) => this.#change({ purchaseModel: model }, { model: null }),

    TradeInShowroomChangedEvent: ({ showroom }) => this.#change({ showroom }, { showroom: null }),

    TradeInContactChangedEvent: ({ contact }) => this.emit(this.copy({ contact })),

    TradeInMediaChangedEvent: ({ media }) => this.emit(this.copy({ media })),

    // Kept apart from the media event because a deletion on the backend stands even if the user
    // leaves the upload page without finishing. The request would otherwise name a photo that is
    // gone.
    TradeInPhotoDeletedEvent: ({ id }) => {
      const { media } = this.state;
      const photos = media.photos.filter(photo => photo.id !== id);
      this.emit(this.copy({ media: { ...media, photos } }));
    },

    TradeInSubmitEvent: async () => {
      // One request is enough, however often the button is tapped.
      if (this.state.sentShare !== null || this.state.isSent) return;
      const onProgress = (sentShare: number) => this.emit(this.copy({ sentShare }));
      // Set before the first await, so a second submit event finds a share that isn't null and
      // returns. The guard compares with null because 0 also means sending.
      onProgress(0);
      const video = this.state.media.video?.file ?? null;
      // The fields are built from the state at this moment; edits made while the request is on its
      // way don't get into it.
      const result = await this.#tradeIns.submitTradeIn(tradeInRequestFields(this.state), video, onProgress);
      if (result.ok) {
        this.#analytics.executeEvent('requestTradeIn');
        showToastMessage(text('tradeInSuccessMessage'));
      } else {
        tellSendFailure(result.failure);
      }
      // After a failure the share is null again and the entries are still there, so the user can
      // retry. After a success isSent blocks any further submit.
      this.emit(this.copy({ sentShare: null, isSent: result.ok }));
    },
  };

  /**
   * Merges the given faults into the others, so that choosing a model clears its own mark and
   * leaves one on the showroom.
   */
  #change(changes: Partial<TradeInFormState>, faults: Partial<TradeInFormState['faults']>): void {
    this.emit(this.copy({ ...changes, faults: { ...this.state.faults, ...faults } }));
  }
}

/** A trade-in as the backend wants it, without the video. The list of photos travels as text. */
export function tradeInRequestFields(form: TradeInFormState): Query {
  // Corrected contact details win over those of the user. Photos with the ids 12 and 15 travel as
  // "[12, 15]", none as "[]". An empty mileage would become 0 here, which is why check() has to
  // come first.
  const { tradeInVehicle, purchaseModel, showroom, contact, media } = form;
  return {
    model_id: tradeInVehicle?.model?.id,
    car_id: tradeInVehicle?.id,
    new_model_id: purchaseModel?.id,
    ...contactFields(contact ?? userContactInfo()),
    branch_id: showroom?.id,
    mileage: Number(form.mileage),
    attachment_ids: valuesInOne(media.photos.map(({ id }) => id)),
  };
}

/**
 * Nothing typed and nothing driven get different messages: "" is empty, "00" counts as 0. Text
 * that isn't a number becomes NaN, which isn't above 0 either, and gets the second message.
 */
function mileageFault(mileage: string): ValidationResult {
  if (!mileage) return 'mileageEmptyErrorMessage';
  return Number(mileage) > 0 ? null : 'mileageTradeInErrorMessage';
}
