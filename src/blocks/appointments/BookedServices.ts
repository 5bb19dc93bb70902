import { removeRemindersOf } from '#blocks/reminders/bookingReminders.ts';
import { type AppointmentTime, appointmentMoment, clockText } from '#blocks/reminders/reminders.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { success } from '#core/Result.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import { integer, list, reader, record, text } from '#data/models/json.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { isRefusal } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

type Send = () => Promise<ApiResult<BookingConfirmation>>;

/** A booking that the user has tried to make and that nobody has confirmed yet. */
const wish = record('BookingWish', {
  /** The vehicle, the day and the time. */
  what: text,
  /** The ids of what was booked for then before the first try. */
  former: list(integer),
});
const wishFromJson = reader(wish);

/** Bookings and what becomes of them, also when the backend's answer was lost. */
export class BookedServices {
  readonly #vehicles: MyVehiclesRepository;
  readonly #user: UserDataCubit;

  constructor(vehicles: MyVehiclesRepository, user: UserDataCubit) {
    this.#vehicles = vehicles;
    this.#user = user;
  }

  /** Makes one booking for each wish, however often it takes to send it. */
  async book(
    send: Send,
    vehicleId: number | undefined,
    time: AppointmentTime,
  ): Promise<ApiResult<BookingConfirmation>> {
    const { loggedInID, user } = this.#user.state;
    const key = `booking_wish_of_${loggedInID}`;
    const bookedIn = (profile: UserProfile) => servicesAt(time, profile, vehicleId);
    const what = `${vehicleId} ${clockText(appointmentMoment(time))}`;
    const earlier = preferences.record(key, wishFromJson);
    const isRepeated = earlier?.what === what;
    const former = isRepeated ? earlier.former : bookedIn(user).map(({ id }) => id);
    await preferences.set(key, { what, former });
    const findMade = (now: UserProfile) => confirmationOf(bookedIn(now).find(({ id }) => !former.includes(id)));
    const result = await this.#user.confirm(send, findMade, { isRepeated });
    // Whatever else has become of it leaves a doubt, which stays: a slow backend may still make that booking.
    if (result.ok || (!isRepeated && isRefusal(result.failure))) await preferences.remove(key);
    return result;
  }

  /** Changes a booking. That nothing but its comment has changed, the user's data don't show. */
  change(send: Send, vehicleId: number, booking: ServiceAppointment, time: AppointmentTime) {
    const isMoved = !isSameTime(booking, time);
    return this.#user.confirm(send, now => {
      const isStill = servicesAt(booking, now, vehicleId).some(({ id }) => id === booking.id);
      // Some systems make another booking of it.
      return isMoved && !isStill && confirmationOf(servicesAt(time, now, vehicleId)[0]);
    });
  }

  cancel({ id }: ServiceAppointment): Promise<ApiResult<unknown>> {
    return this.#user.confirm(
      () => this.#vehicles.cancelServiceBooking(id),
      now => !isBooked(now, id),
    );
  }

  /** Lets the backend keep the ids of a booking's entries. They are in the calendar whether it does so or not. */
  async saveCalendarEvents(id: number, eventIds: string): Promise<ApiResult<unknown>> {
    const result = await this.#user.confirm(
      () => this.#vehicles.saveCalendarEventIds(id, eventIds),
      now => isBooked(now, id),
    );
    if (result.ok || !isRefusal(result.failure)) return success(undefined);
    // There is no such booking any more.
    await removeRemindersOf(this.#user.state.user, id);
    return result;
  }
}

const isSameTime = (one: AppointmentTime, other: AppointmentTime): boolean =>
  appointmentMoment(one)?.getTime() === appointmentMoment(other)?.getTime();

const servicesAt = (time: AppointmentTime, { cars }: UserProfile, vehicleId: number | undefined) =>
  cars.find(({ id }) => id === vehicleId)?.services?.filter(service => isSameTime(service, time)) ?? [];

const isBooked = ({ cars }: UserProfile, sought: number): boolean =>
  cars.some(({ services }) => services?.some(({ id }) => id === sought));

const confirmationOf = (booking: ServiceAppointment | undefined): BookingConfirmation | undefined =>
  booking && { id: booking.id, reference_number: booking.reference_number, mode: null };
