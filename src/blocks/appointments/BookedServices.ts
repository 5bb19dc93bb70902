import { deleteBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import { type AppointmentTime, appointmentMoment } from '#blocks/reminders/reminders.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** Bookings and what becomes of them, also when the backend's answer was lost. The device's calendar follows. */
export class BookedServices {
  readonly #vehicles: MyVehiclesRepository;
  readonly #user: UserDataCubit;
  /** By booking, the entries in the calendar of which nobody knows yet whether the backend has their ids. */
  readonly #unsettled = new Map<number, string>();

  constructor(vehicles: MyVehiclesRepository, user: UserDataCubit) {
    this.#vehicles = vehicles;
    this.#user = user;
  }

  /** Waits for a request that makes or moves a booking. What is booked for that time since then is its work. */
  book(
    request: Promise<ApiResult<BookingConfirmation>>,
    vehicleId: number | undefined,
    time: AppointmentTime,
  ): Promise<ApiResult<BookingConfirmation>> {
    const moment = appointmentMoment(time)?.getTime();
    const bookedThen = ({ cars }: UserProfile) =>
      cars
        .find(({ id }) => id === vehicleId)
        ?.services?.filter(service => appointmentMoment(service)?.getTime() === moment) ?? [];
    const former = bookedThen(this.#user.state.user).map(({ id }) => id);
    return this.#user.confirm(request, user => {
      const made = bookedThen(user).find(({ id }) => !former.includes(id));
      return made && { id: made.id, reference_number: made.reference_number, mode: null };
    });
  }

  /** Waits for a request that moves a booking. */
  async change(
    request: Promise<ApiResult<BookingConfirmation>>,
    vehicleId: number,
    { event_id }: ServiceAppointment,
    time: AppointmentTime,
  ): Promise<ApiResult<BookingConfirmation>> {
    const result = await this.book(request, vehicleId, time);
    if (result.ok && event_id) {
      await deleteBookingReminders(event_id);
      await this.#vehicles.saveCalendarEventIds(result.value.id, '');
    }
    return result;
  }

  async cancel({ id, event_id }: ServiceAppointment): Promise<ApiResult<unknown>> {
    const request = this.#vehicles.cancelServiceBooking(id);
    const result = await this.#user.confirm(request, user => !serviceOf(user, id), { isRefusalFinal: false });
    if (result.ok) await deleteBookingReminders(event_id);
    return result;
  }

  /** Lets the backend keep the ids of a booking's entries in the calendar. */
  async saveCalendarEvents(id: number, eventIds: string): Promise<ApiResult<unknown>> {
    const request = this.#vehicles.saveCalendarEventIds(id, eventIds);
    const result = await this.#user.confirm(request, user => serviceOf(user, id)?.event_id === eventIds);
    const former = this.#unsettled.get(id) ?? '';
    if (!result.ok && this.#user.isOutdated) {
      this.#unsettled.set(id, `${former},${eventIds}`);
      return result;
    }
    // Nobody could find them again.
    await deleteBookingReminders(result.ok ? former : `${former},${eventIds}`);
    this.#unsettled.delete(id);
    return result;
  }
}

const serviceOf = ({ cars }: UserProfile, sought: number): ServiceAppointment | undefined =>
  cars.flatMap(({ services }) => services ?? []).find(({ id }) => id === sought);
