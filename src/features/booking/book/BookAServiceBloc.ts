/*
 * Leads a booking through four steps: the centre, the vehicle with its services, the details of
 * the appointment, and the booking itself. Events change the state at once or after a request, and
 * BookingStepSubmitted runs the ending of the current step, which checks the input, loads what the
 * next step shows and answers whether to go on. Day and time are kept by the AppointmentCubit,
 * which is cleared with each change of centre and loaded when the second step ends. As the centre
 * may change while a request runs, answers are compared with the current selection before they are
 * used.
 */
import type { AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { addressFault } from '#blocks/addresses/addressTexts.ts';
import type { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { currentBranchesQuery, isSameBranch, nearestBranch } from '#blocks/branchMap/branches.ts';
import type { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import type { AttachmentRepository } from '#blocks/photos/attachments/AttachmentRepository.ts';
import { sendPhoto } from '#blocks/photos/attachments/sendPhoto.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { Latest } from '#core/Latest.ts';
import { success } from '#core/Result.ts';
import type { UserAddress } from '#data/models/address.ts';
import type { Attachment } from '#data/models/attachment.ts';
import type { MobilityServiceOption } from '#data/models/booking.ts';
import type { BranchModel, Coordinates } from '#data/models/branch.ts';
import { BranchCenterViewModeEnum, type ContactType, RequestStatus } from '#data/models/enumerations.ts';
import type { Photo } from '#data/models/photo.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ServiceItemModel } from '#data/models/vehicleServices.ts';
import { awaitBooking } from '#features/booking/after/awaitBooking.ts';
import type { AppointmentCubit } from '#features/booking/appointment/AppointmentCubit.ts';
import type { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { bookingContact } from './bookingContact.ts';
import { bookingServiceRequest, retailerNumberOf } from './bookingServiceRequest.ts';
import { type BookAServiceState, newBooking } from './bookingState.ts';
import { entryOf, type ServiceTypeEntry, serviceSelectionFault } from './serviceEntries.ts';
import { mileageFault, mileageRangeFault, plateFault } from './vehicleFaults.ts';

/**
 * Entries are addressed by the key of their service type, and attachments are removed by their id.
 */
type BookAServiceEvent =
  /** Again once the user's position is known. */
  | { type: 'LoadServiceCentres'; position: Coordinates | null }
  | { type: 'ToggleCentreView' }
  | { type: 'SelectServiceCentre'; centre: BranchModel | null; isFromList?: boolean }
  | { type: 'ApplyVehicleChange'; vehicle: UserVehicle }
  | { type: 'ChangePlateNumber'; plate: string }
  | { type: 'ChangeMileage'; mileage: string }
  | { type: 'ToggleServiceItem'; key: string; item: ServiceItemModel }
  | { type: 'UpdateServiceEntry'; key: string; changes: Partial<Pick<ServiceTypeEntry, 'notes' | 'isExpanded'>> }
  | { type: 'UploadServiceAttachment'; key: string; photo: Photo }
  | { type: 'DeleteServiceAttachment'; key: string; attachment: Attachment }
  | { type: 'SetTradeIn'; tradeIn: boolean }
  | { type: 'SelectMobilityOption'; option: MobilityServiceOption }
  | { type: 'SelectAddress'; address: UserAddress | null }
  | { type: 'SelectContactPreferences'; contactPreferences: readonly ContactType[] }
  | { type: 'SetContactInfo'; contactInfo: ContactInfo }
  /** Back to an earlier step. */
  | { type: 'ChangeBookingStep'; stepIndex: number }
  /** The user is done with the current one. */
  | { type: 'BookingStepSubmitted' };

/**
 * What the steps ask and tell, handed in as one object.
 */
interface BookingServices {
  services: ServicesRepository;
  booked: BookedServices;
  locator: LocatorRepository;
  addresses: AddressRepository;
  attachments: AttachmentRepository;
  analytics: AnalyticsService;
}

/** A service being booked, step by step. Each step ends once its own request has been answered. */
export class BookAServiceBloc extends Bloc<BookAServiceEvent, BookAServiceState> {
  protected override readonly oneShot = { message: null };
  /** When the vehicle is brought, and to whom. */
  readonly appointment: AppointmentCubit;
  readonly #backend: BookingServices;
  /**
   * Tells an answer for an earlier position from the latest one.
   */
  readonly #centresRequests = new Latest();
  /**
   * Set after a successful answer, so a failed request is made again the next time an address is
   * needed.
   */
  #hasLoadedAddresses = false;
  /** Whose services there are to choose from. */
  #servicesCountryId: number | null = null;

  constructor(backend: BookingServices, appointment: AppointmentCubit, vehicle: UserVehicle | null) {
    super(newBooking(vehicle));
    this.#backend = backend;
    this.appointment = appointment;
  }

  /**
   * The appointment was handed in, but it ends together with this booking.
   */
  override close(): void {
    super.close();
    this.appointment.close();
  }

  protected readonly on: Handlers<BookAServiceEvent> = {
    LoadServiceCentres: async ({ position }) => {
      const isLatest = this.#centresRequests.begin();
      const { map, list } = BranchCenterViewModeEnum;
      // Stays true after a failed request, as centres are set by a successful one.
      const isFirst = !this.state.centres;
      // The map is drawn meanwhile, where there is a place to look at.
      const centreViewMode = isFirst && position ? map : this.state.centreViewMode;
      this.emit(this.copy({ centresStatus: RequestStatus.requesting, centreViewMode }));
      const result = await this.#backend.locator.serviceCentresNear(currentBranchesQuery(position));
      // Those of another country, or near another place, have been asked for since.
      if (!isLatest()) return;
      if (!result.ok) {
        const centresFault = result.failure.message;
        return this.emit(this.copy({ centresStatus: RequestStatus.completedWithFailure, centresFault }));
      }
      const centres = result.value;
      // Read after the request, since the user may have chosen a centre while it ran.
      const { selectedCentre } = this.state;
      const isThere = centres.some(centre => isSameBranch(centre, selectedCentre));
      this.emit(
        this.copy({
          centresStatus: RequestStatus.completedWithSuccess,
          centres,
          ...(isFirst && isThere && { centreViewMode: map }),
          // Nothing is booked there any more, however far the user has come meanwhile.
          ...(selectedCentre && !isThere && { stepIndex: 0, serviceEntries: [] }),
        }),
      );
      // The user's own choice is kept, even if another centre is nearer to the new position.
      if (isThere) return;
      // Most vehicles are brought to the nearest one. Who can't be told which that is looks for its name, and a map
      // doesn't say that there is none.
      if (!position || !centres.length) this.emit(this.copy({ centreViewMode: list }));
      // Without a position this selects null, which also clears the appointment and the mobility
      // options of a centre that is gone.
      await this.#selectCentre(position && nearestBranch(centres, position));
    },

    ToggleCentreView: () => {
      const { map, list } = BranchCenterViewModeEnum;
      this.emit(this.copy({ centreViewMode: this.state.centreViewMode === map ? list : map }));
    },

    SelectServiceCentre: ({ centre, isFromList }) => {
      const report = () => this.#backend.analytics.executeEvent('chooseCenterClick', { showroom: centre?.name ?? '' });
      report();
      // Reports count a choice in the list twice, and one on the map once.
      if (isFromList) report();
      return this.#selectCentre(centre);
    },

    // What was entered for the former vehicle goes: mileage, chosen items, notes, attachments and
    // trade-in. The service types stay, and so does which of them are unfolded.
    ApplyVehicleChange: ({ vehicle }) =>
      this.emit(
        this.copy({
          vehicle,
          plate: vehicle.plate ?? '',
          mileage: '',
          serviceEntries: this.state.serviceEntries.map(({ serviceType, isExpanded }) =>
            entryOf(serviceType, isExpanded),
          ),
          tradeIn: false,
          errors: { ...this.state.errors, plate: null, mileage: null },
        }),
      ),

    // Checked while typing. Just this field's fault is replaced; those of the others stay as they
    // are.
    ChangePlateNumber: ({ plate }) =>
      this.emit(this.copy({ plate, errors: this.#errors({ plate: plateFault(plate, this.state.vehicle?.plate) }) })),

    // Only the range is checked while typing. The end of the step uses mileageFault instead.
    ChangeMileage: ({ mileage }) =>
      this.emit(this.copy({ mileage, errors: this.#errors({ mileage: mileageRangeFault(mileage) }) })),

    // Items are compared by identity, and a toggled one is a new object. The caller has to pass
    // the item from the current state, or nothing changes.
    ToggleServiceItem: ({ key, item }) =>
      this.#changeEntry(key, ({ items }) => ({
        items: items.map(other => (other === item ? { ...item, isSelected: !item.isSelected } : other)),
      })),

    UpdateServiceEntry: ({ key, changes }) => this.#changeEntry(key, () => changes),

    UploadServiceAttachment: ({ key, photo }) =>
      this.#whileRunning(async () => {
        // The photo is added once it has been sent, to the entry as it is by then, so a note
        // written meanwhile is kept.
        const sent = await sendPhoto(this.#backend.attachments, photo, { attachable_type: 'Service', category: key });
        if (sent) this.#changeEntry(key, ({ attachments }) => ({ attachments: [...attachments, sent] }));
      }),

    DeleteServiceAttachment: ({ key, attachment: { id } }) =>
      this.#whileRunning(async () => {
        const result = await this.#backend.attachments.deleteAttachment(id);
        // The attachment stays in the entry if the backend didn't delete it.
        if (!result.ok) return this.#tell(result.failure.message);
        this.#changeEntry(key, ({ attachments }) => ({ attachments: attachments.filter(other => other.id !== id) }));
      }),

    SetTradeIn: ({ tradeIn }) => this.emit(this.copy({ tradeIn })),

    SelectMobilityOption: ({ option }) => {
      // Only some options need an address, which #proposeAddress looks at in the state just
      // emitted.
      this.emit(this.copy({ mobilityOption: option, errors: this.#errors({ mobility: null }) }));
      return this.#proposeAddress();
    },

    SelectAddress: ({ address }) => this.emit(this.copy({ address })),

    SelectContactPreferences: ({ contactPreferences }) =>
      this.emit(this.copy({ contactPreferences, errors: this.#errors({ contactPreferences: null }) })),

    SetContactInfo: ({ contactInfo }) => this.emit(this.copy({ contactInfo })),

    ChangeBookingStep: ({ stepIndex }) => {
      // Ignored while a request runs, because the end of a running step goes to the step after the
      // one it began with.
      if (!this.state.runningRequests) this.emit(this.copy({ stepIndex }));
    },

    BookingStepSubmitted: () => {
      const { stepIndex, runningRequests, isBooked } = this.state;
      // A second tap would book a second time.
      if (runningRequests || isBooked) return;
      // The count goes up before the work first waits, so a second tap already finds a running
      // request.
      return this.#whileRunning(async () => {
        // The endings are in the order of the steps, with the index starting at 0. An ending that
        // answers false leaves the user where he is.
        if (await this.#endings[stepIndex]?.()) this.emit(this.copy({ stepIndex: stepIndex + 1 }));
      });
    },
  };

  async #selectCentre(centre: BranchModel | null): Promise<void> {
    // Times and mobility options belong to a centre, so neither may outlive the selection.
    this.appointment.clear();
    this.emit(this.copy({ selectedCentre: centre, closureNotice: null, mobilityOptions: [], mobilityOption: null }));
    // Without an id there is no closure to ask for.
    if (centre?.id == null) return;
    const { countryId } = currentBranchesQuery();
    const result = await this.#backend.locator.branchClosureMessage({
      countryId,
      branchId: centre.id,
      type: 'service',
    });
    // Another centre has been selected since, and this notice is not about it.
    if (this.state.selectedCentre !== centre) return;
    this.emit(this.copy(result.ok ? { closureNotice: result.value } : { message: result.failure.message }));
  }

  /** What ends each step. They answer whether another one follows. */
  readonly #endings = [
    () => this.#loadServiceTypes(),
    () => this.#verifyServiceDetails(),
    async () => this.#verifyBookingDetails(),
    () => this.#confirmBooking(),
  ];

  /**
   * Ends the first step. The services are loaded when there are none yet or when they are another
   * country's, so going back and forth keeps what was chosen in them.
   */
  async #loadServiceTypes(): Promise<boolean> {
    const { selectedCentre } = this.state;
    if (!selectedCentre) return false;
    const { countryId } = currentBranchesQuery();
    if (!this.state.serviceEntries.length || countryId !== this.#servicesCountryId) {
      const result = await this.#backend.services.fetchRecommendedServices(countryId);
      // The device may have been found in another country, which has other centres.
      if (this.state.selectedCentre !== selectedCentre) return false;
      if (!result.ok) return this.#tell(result.failure.message);
      // Types without a single recommended service leave nothing to choose, so the step doesn't
      // end.
      const hasServices = result.value.some(type => type.recommended_services?.length);
      if (!hasServices) return this.#tell(text('noContentAvailable'));
      this.#servicesCountryId = countryId;
      this.emit(this.copy({ serviceEntries: result.value.map(type => entryOf(type)) }));
    }
    this.#backend.analytics.executeEvent('bookAServiceRepairScreen');
    return true;
  }

  /**
   * Ends the second step. Faults of the fields are shown at both fields together; a fault in the
   * selection of services is told as a message after those are mended.
   */
  async #verifyServiceDetails(): Promise<boolean> {
    const { plate, mileage, serviceEntries, selectedCentre, vehicle } = this.state;
    const errors = { plate: plateFault(plate, vehicle?.plate), mileage: mileageFault(mileage) };
    this.emit(this.copy({ errors: this.#errors(errors) }));
    if (errors.plate || errors.mileage) return false;
    const selectionFault = serviceSelectionFault(serviceEntries);
    if (selectionFault) return this.#tell(selectionFault);

    const { countryId } = currentBranchesQuery();
    const branchId = selectedCentre?.id ?? -1;
    const result = await this.#backend.services.fetchMobilityServices(countryId, branchId);
    // The options are those of the centre that was asked for, so a change of centre drops them and
    // keeps the step from ending.
    if (this.state.selectedCentre !== selectedCentre) return false;
    if (!result.ok) return this.#tell(result.failure.message);
    // An option chosen on an earlier visit to the next step wins over the default one.
    const mobilityOption = this.state.mobilityOption ?? result.value.find(option => option.default) ?? null;
    this.emit(this.copy({ mobilityOptions: result.value, mobilityOption }));
    // Not awaited: the next step can be shown before the address is there.
    void this.#proposeAddress();
    this.#backend.analytics.executeEvent('bookAServiceBookingDetailsScreen');
    const place = {
      dealership_location_id: retailerNumberOf(selectedCentre),
      country_id: countryId,
      car_id: vehicle?.id ?? -1,
      branch_id: branchId,
    };
    // The answer of the appointment decides whether the step ends.
    return this.appointment.load(place, selectedCentre?.working_hours?.service ?? null);
  }

  /**
   * Ends the third step without asking the backend.
   */
  #verifyBookingDetails(): boolean {
    const { mobilityOptions, mobilityOption, address, contactPreferences } = this.state;
    // A mobility option is demanded only where the centre offers some. The values are keys of
    // texts.
    const errors = {
      mobility: mobilityOptions.length && !mobilityOption ? 'bookingServiceTypeEmptyErrorMessage' : null,
      contactPreferences: contactPreferences.length ? null : 'contactPreferenceErrorMessage',
    } as const;
    this.emit(this.copy({ errors: this.#errors(errors) }));
    // Called before the other faults are looked at, so that the user sees all of them at once. It
    // also confirms a time that is marked in a calendar still open.
    const isAppointmentSet = this.appointment.check();
    if (!isAppointmentSet || errors.mobility || errors.contactPreferences) return false;
    // Told as a message, and not before the fields above are in order.
    const missing = mobilityOption?.address_required ? addressFault(address) : null;
    return missing ? this.#tell(text(missing)) : true;
  }

  /**
   * Books, and answers false in either case, since no step follows. After a failure isBooked stays
   * unset, so the user can submit again.
   */
  async #confirmBooking(): Promise<false> {
    const { services, booked, analytics } = this.#backend;
    const { vehicle, selectedCentre, tradeIn } = this.state;
    const { confirmed } = this.appointment.state;
    const request = bookingServiceRequest(this.state, this.appointment.state, currentBranchesQuery().countryId);
    // Begun before the request, and given its result below. It gets the vehicle, time and contact
    // as they are now.
    const tell = awaitBooking({
      vehicle,
      time: confirmed,
      email: bookingContact(this.state).email,
      centrePhone: selectedCentre?.phone ?? '',
      fromBookingFlow: true,
    });
    // The request is handed over as a function, for BookedServices to run, with the vehicle and
    // time that it concerns.
    const result = await booked.book(() => services.bookService(request), vehicle?.id, {
      appointment_date: confirmed.day,
      appointment_time: confirmed.slot?.timeSlot ?? null,
    });
    if (!result.ok) {
      await tell(result);
      return false;
    }
    // If the answer names no mode, a centre with a retailer_id counts as online and any other as
    // offline. The mode also forms the names of the events: online gives onlineBookAServiceSubmit.
    const mode = result.value.mode ?? (selectedCentre?.retailer_id ? 'online' : 'offline');
    if (tradeIn) analytics.executeEvent(`${mode}BookServiceVehicleValuation`);
    analytics.executeEvent(`${mode}BookAServiceSubmit`);
    await tell(success({ ...result.value, mode }));
    // Set after the result has been told. From then on BookingStepSubmitted does nothing.
    this.emit(this.copy({ isBooked: true }));
    return false;
  }

  /** The user's default address is where his vehicle will mostly be. */
  async #proposeAddress(): Promise<void> {
    // Asked for when an option first needs an address, and not again once the list has come.
    if (!this.state.mobilityOption?.address_required || this.#hasLoadedAddresses) return;
    const result = await this.#backend.addresses.getAddresses(currentBranchesQuery().countryId);
    if (!result.ok) return void this.#tell(result.failure.message);
    this.#hasLoadedAddresses = true;
    // An address chosen while the list was loading is kept.
    const address = this.state.address ?? result.value.find(other => other.default) ?? null;
    this.emit(this.copy({ address }));
  }

  /**
   * Merges into the faults as they are now; null takes one away.
   */
  #errors = (changes: Partial<BookAServiceState['errors']>) => ({ ...this.state.errors, ...changes });

  /**
   * The change is given the current entry and returns the fields to replace. If no entry has the
   * key any more, none changes.
   */
  #changeEntry(key: string, change: (entry: ServiceTypeEntry) => Partial<ServiceTypeEntry>): void {
    const serviceEntries = this.state.serviceEntries.map(entry =>
      entry.serviceType.key === key ? { ...entry, ...change(entry) } : entry,
    );
    this.emit(this.copy({ serviceEntries }));
  }

  /**
   * Answers false so that the ending of a step can tell a fault and stop in one return.
   */
  #tell(message: string): false {
    this.emit(this.copy({ message }));
    return false;
  }

  /**
   * A count and not a flag, because uploads may overlap: with two of them it goes 1, 2, 1, 0, and
   * the steps stay locked until the last has ended.
   */
  async #whileRunning(work: () => Promise<unknown>): Promise<void> {
    this.emit(this.copy({ runningRequests: this.state.runningRequests + 1 }));
    await work();
    this.emit(this.copy({ runningRequests: this.state.runningRequests - 1 }));
  }
}
