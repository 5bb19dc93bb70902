/*
 * Refreshes the signed-in user once a booking is confirmed, and puts the booking into the calendar
 * on request. The page sends BookingSuccessShown when it starts and AddToCalendarRequested when
 * the user taps the button. For the calendar, day and time are first combined into a moment,
 * reminders are made from it, and their ids are then saved with the booking. The two flags in the
 * state let the page show progress and lock the button.
 */
import type { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { addBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import { appointmentMoment } from '#blocks/reminders/reminders.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { BookingSuccessArgs } from '#frame/navigation/routeArgs.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type BookingSuccessEvent = { type: 'BookingSuccessShown' } | { type: 'AddToCalendarRequested' };

interface BookingSuccessState {
  readonly isAddingToCalendar: boolean;
  readonly addedToCalendar: boolean;
}

interface Collaborators {
  booked: BookedServices;
  user: UserDataCubit;
  analytics: AnalyticsService;
}

/** A booking that was just made or changed, on its way into the user's garage and calendar. */
export class BookingSuccessBloc extends Bloc<BookingSuccessEvent, BookingSuccessState> {
  readonly #with: Collaborators;
  readonly #booking: BookingSuccessArgs;

  constructor(collaborators: Collaborators, booking: BookingSuccessArgs) {
    super({ isAddingToCalendar: false, addedToCalendar: false });
    this.#with = collaborators;
    this.#booking = booking;
  }

  protected readonly on: Handlers<BookingSuccessEvent> = {
    BookingSuccessShown: () => this.#showInGarage(),

    AddToCalendarRequested: async () => {
      const { isAddingToCalendar, addedToCalendar } = this.state;
      // Keeps a second tap from making the same entries twice, both while the first is at work and
      // after it has succeeded.
      if (isAddingToCalendar || addedToCalendar) return;
      this.emit(this.copy({ isAddingToCalendar: true }));
      // Both flags change in one emission, so there is no moment in between at which the button
      // would be free again after a success.
      this.emit(this.copy({ addedToCalendar: await this.#addToCalendar(), isAddingToCalendar: false }));
    },
  };

  /** Answers whether that was done. The user hears of it wherever he is by then. */
  async #addToCalendar(): Promise<boolean> {
    const { bookingId, day, time, vehicleLabel } = this.#booking;
    const moment = appointmentMoment({ appointment_date: day, appointment_time: time });
    // Without a usable moment this is falsy, the next line then asks for no reminders, and the
    // method answers false.
    const booking = moment && { id: bookingId, moment, detail: vehicleLabel };
    const eventIds = booking && (await addBookingReminders(this.#with.user, booking));
    if (!eventIds) return false;
    const result = await this.#with.booked.saveCalendarEvents(bookingId, eventIds);
    showToastMessage(result.ok ? text('addedToCalendarSuccessfully') : result.failure.message);
    if (!result.ok) return false;
    this.#with.analytics.executeEvent('bookAServiceAddToCalendar');
    // Waited for, so the page shows that it is busy until the user's data is refreshed as well.
    await this.#showInGarage();
    return true;
  }

  async #showInGarage(): Promise<void> {
    await this.#with.user.refreshSignedInUser();
  }
}
