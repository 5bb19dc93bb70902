import { removeBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import { removeExpiryReminders } from '#blocks/reminders/expiryReminders.ts';
import type { UserProfile } from '#data/models/user.ts';
import { preferences } from '#frame/storage/preferences.ts';

/** Removes what the device keeps of a user who signs out, to have it when he returns. This one does not return. */
export async function forgetForGood(user: UserProfile): Promise<void> {
  await removeBookingReminders(user);
  for (const car of user.cars) {
    await removeExpiryReminders(car.id);
    await preferences.removeAllOf(car.id);
  }
  await preferences.removeAllOf(user.id);
}
