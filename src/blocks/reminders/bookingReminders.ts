import { deleteCalendarEvents } from '#platform/calendar.ts';
import { addCalendarReminders } from './calendarReminders.ts';

export interface BookingToRemindOf {
  moment: Date;
  title: string;
  /** The vehicle, as the user knows it. */
  detail: string;
}

/**
 * Puts three reminders of a booked service into the device's calendar. Answers their ids, joined by commas as the
 * backend keeps them, or an empty text when none could be made: then there is nothing to save.
 */
export const addBookingReminders = async (booking: BookingToRemindOf): Promise<string> =>
  (await addCalendarReminders({ type: 'serviceAppointment', ...booking })).join(',');

/** Takes the reminders of a changed or cancelled booking out of the calendar. */
export const deleteBookingReminders = (eventIds: string | null): Promise<void> =>
  deleteCalendarEvents((eventIds ?? '').split(',').filter(Boolean));
