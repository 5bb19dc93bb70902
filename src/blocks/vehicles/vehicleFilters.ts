/*
 * Picks the vehicles that can be booked for a service: the user must be the owner and the status
 * one of those listed.
 */
import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';

/**
 * A missing status isn't listed and so doesn't qualify.
 */
const bookable: readonly (VehicleStatus | null)[] = [
  VehicleStatus.active,
  VehicleStatus.unverifiedBeforeRelease,
  VehicleStatus.unverifiedBeforeGrace,
];

/** The vehicles for which their owner can book a service. */
export const bookingEligibleVehicles = (vehicles: readonly UserVehicle[], { includePending = false } = {}) =>
  vehicles.filter(
    ({ owner, status }) => owner && (bookable.includes(status) || (includePending && status === VehicleStatus.pending)),
  );
