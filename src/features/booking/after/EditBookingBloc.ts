/*
 * Runs the change of a booked service, from loading free days to sending the new time. Day, time
 * and advisor live in the AppointmentCubit that it is given, while its own state holds the comment
 * and the progress of sending. On submit it lets the cubit check the choice, sends the change
 * through BookedServices, and reports the outcome before it releases or closes the page.
 */
import type { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { AppointmentCubit } from '#features/booking/appointment/AppointmentCubit.ts';
import type { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { EditBookingArgs } from '#frame/navigation/routeArgs.ts';
import { awaitBooking } from './awaitBooking.ts';

type EditBookingEvent =
  | { type: 'EditBookingDatesRequested' }
  | { type: 'EditBookingCommentChanged'; comment: string }
  | { type: 'EditBookingSubmitted' };

interface EditBookingState {
  readonly comment: string;
  readonly isSending: boolean;
  /** For one emission only. */
  readonly isChanged: boolean;
}

interface Backend {
  services: ServicesRepository;
  booked: BookedServices;
  analytics: AnalyticsService;
}

/** A booked service that gets another time or another advisor. */
export class EditBookingBloc extends Bloc<EditBookingEvent, EditBookingState> {
  /**
   * Falls back after the emission that carries it, so that a later change of state doesn't close
   * the page again.
   */
  protected override readonly oneShot = { isChanged: false };
  readonly appointment: AppointmentCubit;
  readonly #backend: Backend;
  readonly #booked: EditBookingArgs;

  constructor(backend: Backend, appointment: AppointmentCubit, booked: EditBookingArgs) {
    super({ comment: '', isSending: false, isChanged: false });
    this.#backend = backend;
    this.appointment = appointment;
    this.#booked = booked;
    // Sets the booking's present advisor before any place is known, so no request is made yet. The
    // load that follows then asks for the days of this advisor.
    void appointment.chooseAdvisor(booked.appointment.advisor);
  }

  /**
   * The appointment was handed over in the constructor and ends together with this bloc.
   */
  override close(): void {
    super.close();
    this.appointment.close();
  }

  protected readonly on: Handlers<EditBookingEvent> = {
    EditBookingDatesRequested: async () => {
      const { vehicle, appointment } = this.#booked;
      const { id, dealership_location_id, country_id, branch_id } = appointment;
      // The id tells the backend which booking is being moved. Country and branch must be numbers
      // in a place, so -1 is sent where the booking has none.
      const place = { dealership_location_id, country_id: country_id ?? -1, id, branch_id: branch_id ?? -1 };
      await this.appointment.load({ ...place, car_id: vehicle.id }, null);
    },

    EditBookingCommentChanged: ({ comment }) => this.emit(this.copy({ comment })),

    EditBookingSubmitted: async () => {
      // The order matters: check() can change the appointment, and must not do so while a change
      // is on its way.
      if (this.state.isSending || !this.appointment.check()) return;
      this.emit(this.copy({ isSending: true }));
      const { services, booked, analytics } = this.#backend;
      const { vehicle, appointment } = this.#booked;
      // Read after check(), which may just have confirmed what was only marked in the open
      // calendar.
      const { confirmed, advisor } = this.appointment.state;
      const { day, slot } = confirmed;
      const centrePhone = appointment.branch_phone ?? '';
      // Made before the request goes out, because it starts to watch here whether the user stays
      // on this page.
      const tell = awaitBooking({ vehicle, time: confirmed, email: '', centrePhone, fromBookingFlow: false });
      const time = { appointment_date: day, appointment_time: slot?.timeSlot ?? null };
      const changes = {
        ...time,
        comment: this.state.comment || null,
        advisor_id: advisor?.advisorId || slot?.advisorId || null,
      };
      // Handed over as a function, so that BookedServices decides when the request is made.
      const send = () => services.updateBooking(appointment.id, changes);
      const result = await booked.change(send, vehicle.id, appointment, time);
      analytics.executeEvent(result.ok ? 'editBookingServiceSuccess' : 'editBookingServiceFailure');
      await tell(result);
      // A changed booking stays locked until its confirmation has taken the place of the page.
      this.emit(this.copy({ isSending: result.ok, isChanged: result.ok }));
    },
  };
}
