import type { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { addBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import { appointmentMoment } from '#blocks/reminders/reminders.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { BookingSuccessArgs } from '#frame/navigation/routeArgs.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';

type BookingSuccessEvent = { type: 'BookingSuccessShown' } | { type: 'AddToCalendarRequested' };

interface BookingSuccessState {
  readonly isAddingToCalendar: boolean;
  readonly addedToCalendar: boolean;
  /** For one emission only. */
  readonly message: string | null;
}

interface Collaborators {
  booked: BookedServices;
  user: UserDataCubit;
  analytics: AnalyticsService;
}

/** A booking that was just made or changed, on its way into the user's garage and calendar. */
export class BookingSuccessBloc extends Bloc<BookingSuccessEvent, BookingSuccessState> {
  protected override readonly oneShot = { message: null };
  readonly #with: Collaborators;
  readonly #booking: BookingSuccessArgs;

  constructor(collaborators: Collaborators, booking: BookingSuccessArgs) {
    super({ isAddingToCalendar: false, addedToCalendar: false, message: null });
    this.#with = collaborators;
    this.#booking = booking;
  }

  protected readonly on: Handlers<BookingSuccessEvent> = {
    BookingSuccessShown: () => this.#showInGarage(),

    AddToCalendarRequested: async () => {
      const { isAddingToCalendar, addedToCalendar } = this.state;
      if (isAddingToCalendar || addedToCalendar) return;
      this.emit(this.copy({ isAddingToCalendar: true }));
      const message = await this.#addToCalendar();
      this.emit(this.copy({ isAddingToCalendar: false, ...message }));
    },
  };

  async #addToCalendar(): Promise<Partial<BookingSuccessState>> {
    const { bookingId, day, time, vehicleLabel } = this.#booking;
    const moment = appointmentMoment({ appointment_date: day, appointment_time: time });
    const title = text('bookServiceEventTitle');
    const eventIds = moment && (await addBookingReminders({ moment, title, detail: vehicleLabel }));
    if (!eventIds) return {};
    const result = await this.#with.booked.saveCalendarEvents(bookingId, eventIds);
    if (!result.ok) return { message: result.failure.message };
    this.#with.analytics.executeEvent('bookAServiceAddToCalendar');
    await this.#showInGarage();
    return { addedToCalendar: true, message: text('addedToCalendarSuccessfully') };
  }

  async #showInGarage(): Promise<void> {
    await this.#with.user.refreshSignedInUser();
  }
}
