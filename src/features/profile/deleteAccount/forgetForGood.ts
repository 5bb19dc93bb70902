import { deleteBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import { removeExpiryReminders } from '#blocks/reminders/expiryReminders.ts';
import type { UserProfile } from '#data/models/user.ts';
import { preferences } from '#frame/storage/preferences.ts';

/** Removes what the device keeps of a user who signs out, to have it when he returns. This one does not return. */
export async function forgetForGood({ id, cars }: UserProfile): Promise<void> {
  for (const car of cars) {
    for (const { event_id } of car.services ?? []) await deleteBookingReminders(event_id);
    await removeExpiryReminders(car.id);
    await preferences.removeAllOf(car.id);
  }
  await preferences.removeAllOf(id);
}
