import type { UserVehicle } from '#data/models/vehicle.ts';

/**
 * Puts the reminders that the owner of a vehicle wants before its registration and insurance run out into the
 * device's calendar, in place of those made before.
 */
export async function scheduleExpiryReminders(_vehicle: UserVehicle): Promise<void> {}

/** For a vehicle that is no longer the user's. */
export async function removeExpiryReminders(_vehicleId: number): Promise<void> {}
