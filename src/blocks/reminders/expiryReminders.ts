import { queue } from '#core/queue.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { addCalendarReminders, deleteCalendarReminders } from './calendarReminders.ts';
import { type ExpiryType, expiryToRemindOf } from './reminders.ts';

/** Two quick changes would otherwise both delete the old events and then both add theirs. */
const inTurn = queue();

const types: readonly ExpiryType[] = ['registrationRenewal', 'insuranceRenewal'];

/**
 * Puts the reminders that the owner of a vehicle wants before its registration and insurance run out into the
 * device's calendar, in place of those made before.
 */
export const scheduleExpiryReminders = (vehicle: UserVehicle): Promise<void> =>
  inTurn(async () => {
    for (const type of types) {
      await deleteEvents(vehicle.id, type);
      const moment = expiryToRemindOf(vehicle, type);
      if (!moment) continue;
      const event = { type, moment, title: vehicle.name ?? '', detail: vehicle.vin ?? '' };
      await addCalendarReminders(event, ids => preferences.set(keyOf(vehicle.id, type), ids));
    }
  });

/** For a vehicle that is no longer the user's. */
export const removeExpiryReminders = (vehicleId: number): Promise<void> =>
  inTurn(async () => {
    for (const type of types) await deleteEvents(vehicleId, type);
  });

async function deleteEvents(vehicleId: number, type: ExpiryType): Promise<void> {
  const key = keyOf(vehicleId, type);
  await deleteCalendarReminders(preferences.texts(key));
  await preferences.remove(key);
}

/** The ids stay when the user signs out: they are about this device's calendar. */
const keyOf = (vehicleId: number, type: ExpiryType) => `calendar_events_${vehicleId}_${type}`;
