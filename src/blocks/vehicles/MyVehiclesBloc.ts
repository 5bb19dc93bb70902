/*
 * Turns events about the user's vehicles into backend requests and a state for the garage to draw.
 * Most handlers in on start a request and hand its promise to #change, which marks it in
 * requestType, takes a success over and shows a toast. The vehicles themselves live in
 * UserDataCubit: handlers alter them there, and the subscription made in the constructor brings
 * them back through #show, which builds list and selection anew. Selection, expansion flags and
 * warranty stamps lie outside that record, so their handlers call #show themselves.
 */
import type { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { removeExpiryReminders } from '#blocks/reminders/expiryReminders.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { isSamePicture } from '#core/isSamePicture.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { confirmPicture } from '#frame/user/confirmPicture.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import { ownImageUrl } from '#ui/controls/pictures/vehiclePicture.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { deleteOwnPhoto } from './deleteOwnPhoto.ts';
import type { MyVehiclesRepository } from './MyVehiclesRepository.ts';

type MyVehiclesEvent =
  | { type: 'SelectCarEvent'; vehicle: UserVehicle }
  | { type: 'ExpandCarEvent'; vehicle: UserVehicle; isExpanded: boolean }
  | { type: 'DeleteCarEvent'; vehicle: UserVehicle }
  | { type: 'UploadCarPhotoEvent'; vehicle: UserVehicle; photo: File }
  | { type: 'DeleteCarPhotoEvent'; vehicle: UserVehicle }
  | { type: 'CancelBookingEvent'; vehicle: UserVehicle; appointment: ServiceAppointment }
  | { type: 'SaveCalendarEventIdsEvent'; vehicle: UserVehicle; appointment: ServiceAppointment; eventIds: string }
  | { type: 'ExtendedWarrantyRequestedEvent'; carId: number };

type MyVehicleRequestType = 'uploadPhoto' | 'deletePhoto' | 'deleteCar' | 'cancelBookingService' | 'addToCalendar';

export interface MyVehiclesState {
  /** The user's vehicles, or the model that he drives as an explorer. */
  readonly carList: readonly UserVehicle[];
  /** The one that the garage shows. The rest of the app works with the user's current vehicle. */
  readonly selectedCar: UserVehicle | null;
  /** By vehicle, whether another extended warranty can be asked for now. */
  readonly warrantyExtendableByCarId: Readonly<Record<number, boolean>>;
  /** What is being changed at the backend. */
  readonly requestType: MyVehicleRequestType | null;
}

interface Collaborators {
  repository: MyVehiclesRepository;
  services: BookedServices;
  user: UserDataCubit;
  homeSections: HomeSectionsCubit;
  navigation: NavigationService;
  analytics: AnalyticsService;
}

/**
 * The garage of the signed-in user, for the whole app. It follows his record, which every change goes through, and
 * tells him how a change ended wherever he is by then.
 */
export class MyVehiclesBloc extends Bloc<MyVehiclesEvent, MyVehiclesState> {
  readonly #with: Collaborators;
  /** By vehicle. The backend, whose copy may replace ours at any time, knows nothing of it. */
  readonly #isExpanded = new Map<number, boolean>();

  constructor(collaborators: Collaborators) {
    super({ carList: [], selectedCar: null, warrantyExtendableByCarId: {}, requestType: null });
    // #show reads #with, so this has to come before both the subscription and the first call.
    this.#with = collaborators;
    const { user } = collaborators;
    user.subscribe(state => this.#show(state.user));
    // The state begins empty, so the record as it stands is shown at once instead of at its next
    // change.
    this.#show(user.state.user);
  }

  protected readonly on: Handlers<MyVehiclesEvent> = {
    // #show looks the vehicle up by its id in the fresh list, so the event's own object doesn't
    // enter the state. The user's current vehicle stays as it is; chooseCurrentVehicle changes
    // that in a call of its own.
    SelectCarEvent: ({ vehicle }) => this.#show(this.#with.user.state.user, vehicle),

    ExpandCarEvent: ({ vehicle, isExpanded }) => {
      this.#isExpanded.set(vehicle.id, isExpanded);
      this.#show(this.#with.user.state.user);
    },

    DeleteCarEvent: async ({ vehicle }) => {
      const { repository, user, homeSections, navigation } = this.#with;
      // Taken before the request starts, to tell afterwards whether the user has moved on
      // meanwhile.
      const isStillHere = navigation.watchPlace();
      const removal = user.confirm(
        () => repository.removeCar(vehicle.id),
        now => !sameIn(now, vehicle),
        { takeOver: () => user.removeUserVehicle(vehicle) },
      );
      // Runs only after a success. The calls marked void aren't waited for and so don't hold up
      // the toast, while the refresh is, because the home sections follow after it. If the only
      // vehicle goes, the profile is refreshed, the sections follow and the page for adding one
      // may open; if one of two goes, the refresh and the page are left out.
      await this.#change('deleteCar', 'deleteCarSuccessMessage', removal, async () => {
        void removeExpiryReminders(vehicle.id);
        // Read once, so that both checks below agree even if the refresh replaces the record
        // between them.
        const hasOthers = user.state.user.cars.length > 0;
        // Only the backend knows what somebody without a vehicle may see.
        if (!hasOthers) await user.refreshSignedInUser();
        void homeSections.follow();
        if (!hasOthers && isStillHere()) void navigation.pushRoute('/addCar', 'myVehicle');
      });
    },

    UploadCarPhotoEvent: async ({ vehicle, photo }) => {
      const { repository, user } = this.#with;
      // Joins the upload and the check of the new picture in one promise, so that requestType
      // stays set until both are done.
      const upload = async () => {
        // A changed picture address is the sign that the upload has taken effect.
        const pictureIn = (profile: UserProfile) => sameIn(profile, vehicle)?.tablet_image_url;
        const result = await user.confirm(
          () => repository.uploadCarImage(vehicle.id, vehicle.vin, photo),
          (now, before) => !isSamePicture(pictureIn(now), pictureIn(before)),
          { takeOver: user.takeOverVehicle },
        );
        // Looked up again after the wait, because the event's vehicle still carries the old
        // picture. It may be gone by now, which gives null.
        const now = sameIn(user.state.user, vehicle);
        return confirmPicture(result, now ? ownImageUrl(now) : null);
      };
      await this.#change('uploadPhoto', 'uploadPhotoSuccessMsg', upload());
    },

    DeleteCarPhotoEvent: async ({ vehicle }) => {
      await this.#change('deletePhoto', 'uploadPhotoSuccessMsg', deleteOwnPhoto(this.#with, vehicle));
    },

    CancelBookingEvent: async ({ vehicle, appointment }) => {
      const request = this.#with.services.cancel(appointment);
      // The booking leaves the list only once the cancellation has succeeded; after a failure the
      // services stay untouched.
      const isCancelled = await this.#change('cancelBookingService', 'cancelBookingSuccessMessage', request, () => {
        this.#changeServices(vehicle.id, services => services.filter(({ id }) => id !== appointment.id));
      });
      this.#with.analytics.executeEvent(isCancelled ? 'cancelBookingServiceSuccess' : 'cancelBookingServiceFailure');
    },

    SaveCalendarEventIdsEvent: async ({ vehicle, appointment, eventIds }) => {
      const request = this.#with.services.saveCalendarEvents(appointment.id, eventIds);
      const isSaved = await this.#change('addToCalendar', 'addedToCalendarSuccessfully', request, () => {
        // The new ids go into a copy that takes the old entry's place, so the order of the
        // services stays. Where no service has this id, the list keeps its contents.
        const saved = { ...appointment, event_id: eventIds };
        this.#changeServices(vehicle.id, services =>
          services.map(service => (service.id === saved.id ? saved : service)),
        );
      });
      if (isSaved) this.#with.analytics.executeEvent('addBookingServiceToCalendarClick');
    },

    ExtendedWarrantyRequestedEvent: async ({ carId }) => {
      // The stamp is kept in the preferences, outside the user's record, so no subscriber hears of
      // it. It has to be stored before #show works out anew which warranties can be extended.
      await this.#with.repository.stampExtendedWarrantyRequest(carId);
      this.#show(this.#with.user.state.user);
    },
  };

  /** Shows the vehicles as they are now; where the selected one was deleted, the one that has taken its place. */
  #show(user: UserProfile, selected = this.state.selectedCar ?? user.currentCar): void {
    const cars = user.cars.length ? user.cars : [user.currentCar].filter(car => car !== null);
    // A flag set here wins over the vehicle's own; one that was never expanded or collapsed here
    // keeps what it came with.
    const carList = cars.map(car => ({ ...car, isExpand: this.#isExpanded.get(car.id) ?? car.isExpand }));
    // The place comes from the list shown until now, because a deleted vehicle has none in the new
    // one. With 7, 8, 9 shown and 8 selected, the place is 1; if 7, 9 remain, 9 is selected. If 9
    // was selected and deleted, place 2 is empty and the first, 7, is taken. An empty list gives
    // null.
    const place = this.state.carList.findIndex(({ id }) => id === selected?.id);
    const selectedCar = carList.find(({ id }) => id === selected?.id) ?? carList[place] ?? carList[0] ?? null;
    // A vehicle without a stored stamp counts as not fresh: its hours come out as NaN, which isn't
    // below the limit.
    const extendable = carList.map(({ id, warranty_extendable }) => [
      id,
      warranty_extendable === true && !this.#with.repository.isWarrantyRequestFresh(id),
    ]);
    this.emit(this.copy({ carList, selectedCar, warrantyExtendableByCarId: Object.fromEntries(extendable) }));
  }

  /** What else has changed since the request was sent stays. */
  #changeServices(vehicleId: number, change: (all: readonly ServiceAppointment[]) => ServiceAppointment[]): void {
    const { user } = this.#with;
    // Read from the record as it is now, not from the event, whose vehicle may be out of date.
    // Nothing happens if the vehicle is gone or has no services.
    const vehicle = user.state.user.cars.find(({ id }) => id === vehicleId);
    if (vehicle?.services) user.replaceUserVehicle({ ...vehicle, services: change(vehicle.services) });
  }

  /** Answers whether the change was made. */
  async #change<Value>(
    requestType: MyVehicleRequestType,
    successMessage: TextKey,
    request: Promise<ApiResult<Value>>,
    takeOver?: (value: Value) => void | Promise<void>,
  ): Promise<boolean> {
    // The request is already under way here, since callers pass its promise.
    this.emit(this.copy({ requestType }));
    const result = await request;
    // Awaited before requestType is cleared, so the change still counts as running while its
    // result is taken over.
    if (result.ok) await takeOver?.(result.value);
    this.emit(this.copy({ requestType: null }));
    showToastMessage(result.ok ? text(successMessage) : result.failure.message);
    return result.ok;
  }
}

const sameIn = ({ cars }: UserProfile, { id }: UserVehicle) => cars.find(car => car.id === id);
