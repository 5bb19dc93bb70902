import { deleteBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import type { AppointmentCubit } from '#features/booking/appointment/AppointmentCubit.ts';
import type { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { EditBookingArgs } from '#frame/navigation/routeArgs.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

type EditBookingEvent =
  | { type: 'EditBookingDatesRequested' }
  | { type: 'EditBookingCommentChanged'; comment: string }
  | { type: 'EditBookingSubmitted' };

interface EditBookingState {
  readonly comment: string;
  readonly isSending: boolean;
  /** These two are for one emission only. */
  readonly message: string | null;
  readonly confirmation: BookingConfirmation | null;
}

interface Backend {
  services: ServicesRepository;
  vehicles: MyVehiclesRepository;
  user: UserDataCubit;
  analytics: AnalyticsService;
}

/** A booked service that gets another time or another advisor. */
export class EditBookingBloc extends Bloc<EditBookingEvent, EditBookingState> {
  protected override readonly oneShot = { message: null, confirmation: null };
  readonly appointment: AppointmentCubit;
  readonly #backend: Backend;
  readonly #booked: EditBookingArgs;

  constructor(backend: Backend, appointment: AppointmentCubit, booked: EditBookingArgs) {
    super({ comment: '', isSending: false, message: null, confirmation: null });
    this.#backend = backend;
    this.appointment = appointment;
    this.#booked = booked;
    void appointment.chooseAdvisor(booked.appointment.advisor);
  }

  override close(): void {
    super.close();
    this.appointment.close();
  }

  protected readonly on: Handlers<EditBookingEvent> = {
    EditBookingDatesRequested: async () => {
      const { vehicle, appointment } = this.#booked;
      const { id, dealership_location_id, country_id, branch_id } = appointment;
      const place = { dealership_location_id, country_id: country_id ?? -1, id, branch_id: branch_id ?? -1 };
      await this.appointment.load({ ...place, car_id: vehicle.id }, null);
    },

    EditBookingCommentChanged: ({ comment }) => this.emit(this.copy({ comment })),

    EditBookingSubmitted: async () => {
      if (this.state.isSending || !this.appointment.check()) return;
      this.emit(this.copy({ isSending: true }));
      const { services, user, analytics } = this.#backend;
      const { confirmed, advisor } = this.appointment.state;
      const result = await services.updateBooking(this.#booked.appointment.id, {
        appointment_date: confirmed.day,
        appointment_time: confirmed.slot?.timeSlot ?? null,
        comment: this.state.comment || null,
        advisor_id: advisor?.advisorId || confirmed.slot?.advisorId || null,
      });
      analytics.executeEvent(result.ok ? 'editBookingServiceSuccess' : 'editBookingServiceFailure');
      if (result.ok) await this.#forgetReminders(result.value.id);
      // Only the answer may have been lost; the garage then shows the new time.
      else void user.refreshSignedInUser();
      // A changed booking stays locked until its confirmation has taken the place of the page.
      const outcome = result.ok
        ? { confirmation: result.value }
        : { isSending: false, message: result.failure.message };
      this.emit(this.copy(outcome));
    },
  };

  /** Those in the calendar are for the former time. */
  async #forgetReminders(bookingId: number): Promise<void> {
    const { event_id } = this.#booked.appointment;
    if (!event_id) return;
    await deleteBookingReminders(event_id);
    await this.#backend.vehicles.saveCalendarEventIds(bookingId, '');
  }
}
