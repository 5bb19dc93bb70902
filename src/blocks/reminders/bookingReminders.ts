export interface BookingToRemindOf {
  /** Null gives no reminders. */
  moment: Date | null;
  title: string;
  /** The vehicle, as the user knows it. */
  detail: string;
}

/**
 * Puts three reminders of a booked service into the device's calendar. Answers their ids, joined by commas as the
 * backend keeps them, or an empty text when none could be made: then nothing is to be saved.
 */
export async function addBookingReminders(_booking: BookingToRemindOf): Promise<string> {
  return '';
}

/** Takes the reminders of a changed or cancelled booking out of the calendar. */
export async function deleteBookingReminders(_eventIds: string | null): Promise<void> {}
