import { type AppointmentTime, appointmentMoment } from '#blocks/reminders/reminders.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { success } from '#core/Result.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { confirmChange } from '#frame/network/confirmChange.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** Bookings and what becomes of them, also when the backend's answer was lost. */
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
    time: AppointmentTime,
  ): Promise<ApiResult<BookingConfirmation>> {
    return this.#user.confirm(
      confirmChange(send(), send, () => true),
      this.#findNewAt(time, vehicleId),
    );
  }

  cancel({ id }: ServiceAppointment): Promise<ApiResult<unknown>> {
    const request = this.#vehicles.cancelServiceBooking(id);
    return this.#user.confirm(request, user => !isBooked(user, id), { isRefusalFinal: false });
  }

  /**
   * Lets the backend keep the ids of a booking's entries. They are in the calendar whether it does so or not, unless the
   * booking turns out to be gone.
   */
  async saveCalendarEvents(id: number, eventIds: string): Promise<ApiResult<unknown>> {
    const wasBooked = isBooked(this.#user.state.user, id);
    const result = await this.#vehicles.saveCalendarEventIds(id, eventIds);
    if (result.ok) return result;
    await this.#user.refreshSignedInUser();
    return wasBooked && !isBooked(this.#user.state.user, id) ? result : success(undefined);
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
}

const isBooked = ({ cars }: UserProfile, sought: number): boolean =>
  cars.some(({ services }) => services?.some(({ id }) => id === sought));
