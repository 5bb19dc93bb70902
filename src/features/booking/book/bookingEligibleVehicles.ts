/*
 * Narrows a list of vehicles to those with the owner flag and an accepted status.
 */
import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';

const { active, unverifiedBeforeRelease, unverifiedBeforeGrace, pending } = VehicleStatus;
/**
 * The type admits null so that a vehicle's missing status can be looked up; it is never found.
 */
const eligible: readonly (VehicleStatus | null)[] = [active, unverifiedBeforeRelease, unverifiedBeforeGrace, pending];

/** The vehicles that their owner can have serviced. */
export const bookingEligibleVehicles = (vehicles: readonly UserVehicle[]): readonly UserVehicle[] =>
  vehicles.filter(({ owner, status }) => owner && eligible.includes(status));
