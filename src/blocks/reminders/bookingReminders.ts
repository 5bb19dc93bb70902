import { text } from '#l10n/texts.ts';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { addCalendarReminders, deleteCalendarReminders } from './calendarReminders.ts';

export interface BookingToRemindOf {
  moment: Date;
  title: string;
  /** The vehicle, as the user knows it. */
  detail: string;
}

/**
 * Puts three reminders of a booked service into the device's calendar. Answers their ids, joined by commas as the
 * backend keeps them. Answers nothing when none could be made: the user has been told, and there is nothing to save.
 */
export async function addBookingReminders(booking: BookingToRemindOf): Promise<string | undefined> {
  if (!(await ensureCalendarPermission())) return undefined;
  const ids = await addCalendarReminders({ type: 'serviceAppointment', ...booking });
  if (ids.length) return ids.join(',');
  showToastMessage(text('somethingWentWrong'));
  return undefined;
}

/** Takes the reminders of a changed or cancelled booking out of the calendar. */
export const deleteBookingReminders = (eventIds: string | null): Promise<void> =>
  deleteCalendarReminders((eventIds ?? '').split(',').filter(Boolean));
