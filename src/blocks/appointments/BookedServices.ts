import { deleteBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import { type AppointmentTime, appointmentMoment } from '#blocks/reminders/reminders.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { success } from '#core/Result.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { confirmChange } from '#frame/network/confirmChange.ts';
import { mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** Bookings and what becomes of them, also when the backend's answer was lost. The device's calendar follows. */
export class BookedServices {
  readonly #vehicles: MyVehiclesRepository;
  readonly #user: UserDataCubit;

  constructor(vehicles: MyVehiclesRepository, user: UserDataCubit) {
    this.#vehicles = vehicles;
    this.#user = user;
  }

  /** Waits for a request that makes a booking. */
  book(
    request: Promise<ApiResult<BookingConfirmation>>,
    vehicleId: number | undefined,
    time: AppointmentTime,
  ): Promise<ApiResult<BookingConfirmation>> {
    return this.#user.confirm(request, this.#findNewAt(time, vehicleId));
  }

  /**
   * Sends a change of a booking. The user's data don't show all that can be changed, so it is sent once more when its
   * answer was lost: the second time it changes nothing, or is the first to arrive.
   */
  change(
    send: () => Promise<ApiResult<BookingConfirmation>>,
    vehicleId: number,
    { event_id }: ServiceAppointment,
    time: AppointmentTime,
  ): Promise<ApiResult<BookingConfirmation>> {
    const request = confirmChange(send(), send, () => true);
    return this.#followed(request, this.#findNewAt(time, vehicleId), async result => {
      if (!result.ok || !event_id) return;
      await deleteBookingReminders(event_id);
      await this.#vehicles.saveCalendarEventIds(result.value.id, '');
    });
  }

  cancel({ id, event_id }: ServiceAppointment): Promise<ApiResult<unknown>> {
    const request = this.#vehicles.cancelServiceBooking(id);
    const isGone = (user: UserProfile) => !serviceOf(user, id);
    const follow = async ({ ok }: ApiResult<unknown>) => {
      if (ok) await deleteBookingReminders(event_id);
    };
    return this.#followed(request, isGone, follow, { isRefusalFinal: false });
  }

  /** Lets the backend keep the ids of a booking's entries in the calendar. */
  saveCalendarEvents(id: number, eventIds: string): Promise<ApiResult<unknown>> {
    const request = this.#vehicles.saveCalendarEventIds(id, eventIds);
    const isSaved = (user: UserProfile) => serviceOf(user, id)?.event_id === eventIds;
    return this.#followed(request, isSaved, async ({ ok }) => {
      // Nobody could find them again.
      if (!ok) await deleteBookingReminders(eventIds);
    });
  }

  /** Finds what is booked for that time from now on. */
  #findNewAt(time: AppointmentTime, vehicleId: number | undefined) {
    const moment = appointmentMoment(time)?.getTime();
    const bookedThen = ({ cars }: UserProfile) =>
      cars
        .find(({ id }) => id === vehicleId)
        ?.services?.filter(service => appointmentMoment(service)?.getTime() === moment) ?? [];
    const former = bookedThen(this.#user.state.user).map(({ id }) => id);
    return (user: UserProfile): BookingConfirmation | undefined => {
      const made = bookedThen(user).find(({ id }) => !former.includes(id));
      return made && { id: made.id, reference_number: made.reference_number, mode: null };
    };
  }

  /**
   * Waits for a request and lets the calendar follow how it has ended. If nobody can tell that, the calendar stays as it
   * is until the user's data are there again.
   */
  async #followed<Value, Done>(
    request: Promise<ApiResult<Value>>,
    findDone: (user: UserProfile) => Done | false | undefined,
    follow: (result: ApiResult<Value | Done>) => Promise<void>,
    options?: { isRefusalFinal: boolean },
  ): Promise<ApiResult<Value | Done>> {
    const result = await this.#user.confirm(request, findDone, options);
    if (result.ok || !mayHaveBeenDone(result.failure) || !this.#user.isOutdated) {
      await follow(result);
      return result;
    }
    const { loggedInID } = this.#user.state;
    const stopWaiting = this.#user.subscribe(state => {
      if (this.#user.isOutdated || state.loggedInID !== loggedInID) return;
      stopWaiting();
      const done = findDone(state.user);
      void follow(done ? success(done) : result);
    });
    return result;
  }
}

const serviceOf = ({ cars }: UserProfile, sought: number): ServiceAppointment | undefined =>
  cars.flatMap(({ services }) => services ?? []).find(({ id }) => id === sought);
