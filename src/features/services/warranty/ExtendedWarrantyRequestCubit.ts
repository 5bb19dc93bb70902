/*
 * Holds the state of a warranty request from loading the options to sending it. Each choice
 * arrives as an event, is stored and clears the fault of its own field; the page calls check
 * before it adds the submit event, since that handler does not validate again. Sending goes
 * through the user cubit, which can tell from the user's cars whether a request with a lost answer
 * has arrived after all. A success is passed on to the garage, and the final state lets the page
 * close.
 */
import { currentBranchesQuery } from '#blocks/branchMap/branches.ts';
import { contactFields, userContactInfo } from '#blocks/contact/contactInfo.ts';
import type { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { CoverageLevel, WarrantyOptions } from '#data/models/extendedWarranty.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ValidationResult } from '#frame/forms/validators.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { tellSendFailure } from '#ui/dialogs/tellSendFailure.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { ExtendedWarrantyRepository } from './ExtendedWarrantyRepository.ts';

type ExtendedWarrantyRequestEvent =
  | { type: 'LoadWarrantyFormEvent' }
  | { type: 'WarrantyVehicleChangedEvent'; vehicle: UserVehicle }
  | { type: 'WarrantyCoverageChosen'; level: CoverageLevel }
  | { type: 'WarrantyDurationChosen'; duration: string }
  | { type: 'WarrantyShowroomChosen'; showroom: BranchModel }
  | { type: 'WarrantyContactChangedEvent'; contact: ContactInfo }
  | { type: 'SubmitWarrantyRequestEvent' };

interface ExtendedWarrantyRequestState {
  /** Of loading what can be chosen. */
  readonly status: RequestStatus;
  /** Why that has failed. */
  readonly message: string | null;
  readonly options: WarrantyOptions;
  /**
   * Present from the start, which is why check has no fault for it.
   */
  readonly vehicle: UserVehicle;
  readonly coverageLevel: CoverageLevel | null;
  readonly duration: string | null;
  readonly showroom: BranchModel | null;
  /** As the user has corrected it. */
  readonly contact: ContactInfo | null;
  /**
   * Keys of texts, not the texts themselves; null means that the field has no fault to show. They
   * stay null until check has run.
   */
  readonly faults: Readonly<Record<'coverage' | 'duration' | 'showroom', ValidationResult>>;
  readonly isSending: boolean;
  /**
   * Set once the request counts as successful, and not reset by any handler. From then on further
   * submits are ignored.
   */
  readonly isSent: boolean;
}

interface Collaborators {
  warranties: ExtendedWarrantyRepository;
  user: UserDataCubit;
  garage: MyVehiclesBloc;
  analytics: AnalyticsService;
}

/** Asks for a longer warranty for one of the user's vehicles. */
export class ExtendedWarrantyRequestCubit extends Bloc<ExtendedWarrantyRequestEvent, ExtendedWarrantyRequestState> {
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators, vehicle: UserVehicle) {
    super({
      status: RequestStatus.notRequested,
      message: null,
      options: { coverage_levels: null, durations: null },
      vehicle,
      coverageLevel: null,
      duration: null,
      showroom: null,
      contact: null,
      faults: { coverage: null, duration: null, showroom: null },
      isSending: false,
      isSent: false,
    });
    this.#with = collaborators;
  }

  /** Answers whether all that is needed is there, and marks what is missing. */
  check = (): boolean => {
    const { coverageLevel, duration, showroom } = this.state;
    // Judges all three before answering, so that every gap is marked at once. With just a duration
    // chosen, coverage and showroom get their message keys, duration gets null, and the answer is
    // false.
    const faults = {
      coverage: coverageLevel ? null : 'msgCoverageEmpty',
      duration: duration ? null : 'msgDurationEmpty',
      showroom: showroom ? null : 'msgShowroomEmpty',
    } as const;
    this.emit(this.copy({ faults }));
    return Object.values(faults).every(fault => !fault);
  };

  protected readonly on: Handlers<ExtendedWarrantyRequestEvent> = {
    LoadWarrantyFormEvent: async () => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      // The country is read at this moment, so whoever adds the event has to settle it first.
      const result = await this.#with.warranties.fetchExtendedWarrantyOptions(currentBranchesQuery().countryId);
      this.emit(
        this.copy(
          result.ok
            ? { status: RequestStatus.completedWithSuccess, options: result.value }
            : { status: RequestStatus.completedWithFailure, message: result.failure.message },
        ),
      );
    },

    WarrantyVehicleChangedEvent: ({ vehicle }) => {
      this.#with.analytics.executeEvent('extendedWarrantyModelClick', { model: vehicle.model?.name ?? '' });
      // The other choices stay as they are: the options were asked for by country, not by vehicle.
      this.emit(this.copy({ vehicle }));
    },

    WarrantyCoverageChosen: ({ level }) => {
      const parameters = { ...service, coverage_level: level.name ?? '' };
      this.#with.analytics.executeEvent('extendedWarrantyCoverageClick', parameters);
      this.#choose({ coverageLevel: level }, { coverage: null });
    },

    WarrantyDurationChosen: ({ duration }) => {
      this.#with.analytics.executeEvent('extendedWarrantyDurationClick', { ...service, duration });
      this.#choose({ duration }, { duration: null });
    },

    WarrantyShowroomChosen: ({ showroom }) => {
      const parameters = { showroom: showroom.name ?? '' };
      this.#with.analytics.executeEvent('extendedWarrantyPreferredShowroomClick', parameters);
      this.#choose({ showroom }, { showroom: null });
    },

    WarrantyContactChangedEvent: ({ contact }) => this.emit(this.copy({ contact })),

    SubmitWarrantyRequestEvent: async () => {
      // One request is enough, however often the button is tapped.
      if (this.state.isSending || this.state.isSent) return;
      // Has to come before the first wait, because this flag is what turns away a second tap while
      // the request is under way.
      this.emit(this.copy({ isSending: true }));
      const { warranties, user, garage, analytics } = this.#with;
      // Taken once before waiting, so the comparison of the user's cars and the note to the garage
      // concern the same vehicle even if the state changes meanwhile.
      const { vehicle } = this.state;
      // One that could be extended, and no longer can, tells that only the answer was lost.
      const isExtendable = ({ cars }: UserProfile) => cars.find(({ id }) => id === vehicle.id)?.warranty_extendable;
      // The second function compares the user's cars after and before. If car 5 was extendable and
      // now is not, the request counts as arrived despite the failure; if it was not extendable
      // before, nothing can be concluded and the failure stands. A car that is gone from the
      // profile counts as no longer extendable.
      const result = await user.confirm(
        () => warranties.submitExtendWarrantyRequest(this.#request()),
        (now, before) => isExtendable(before) && !isExtendable(now),
      );
      if (result.ok) {
        analytics.executeEvent('extendedWarrantyFormRequestSubmitted', service);
        // Lets the garage stop offering the extension for this vehicle.
        garage.add({ type: 'ExtendedWarrantyRequestedEvent', carId: vehicle.id });
        showToastMessage(text('extendedWarrantySuccessMessage'));
      } else {
        tellSendFailure(result.failure);
      }
      // Both flags change in one step, so no listener sees a finished sending without its outcome.
      // After a failure the user can submit again.
      this.emit(this.copy({ isSending: false, isSent: result.ok }));
    },
  };

  /**
   * The contact details fall back to those of the user's profile as long as none have been
   * corrected. The optional chaining suits the types; after a passed check, showroom and coverage
   * level are set.
   */
  #request() {
    const { vehicle, contact, showroom, duration, coverageLevel } = this.state;
    return {
      model_id: vehicle.model?.id,
      ...contactFields(contact ?? userContactInfo()),
      cxp_id: showroom?.cxp_id,
      duration,
      id: coverageLevel?.id,
    };
  }

  /**
   * Stores a choice and merges its cleared fault into the others, so picking a duration leaves a
   * missing showroom marked.
   */
  #choose(
    choice: Partial<ExtendedWarrantyRequestState>,
    faults: Partial<ExtendedWarrantyRequestState['faults']>,
  ): void {
    this.emit(this.copy({ ...choice, faults: { ...this.state.faults, ...faults } }));
  }
}

/**
 * Stands below the class, which works because the handlers read it when they run, after the module
 * has been evaluated.
 */
const service = { service_name: 'extended_warranty' };
