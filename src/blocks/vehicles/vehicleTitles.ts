import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { text } from '#l10n/texts.ts';

/** "Aurin 2026", whatever its owner calls it. */
export const modelAndYear = (vehicle: UserVehicle): string =>
  [vehicle.model?.name, vehicle.model?.year].filter(Boolean).join(' ') || vehicleTitleText(vehicle);

/** Its name and year: "Weekend - 2025". Without either, what tells it from the user's others. */
export const vehicleTitleText = ({ name, model, plate, vin }: UserVehicle): string =>
  [name || model?.name, model?.year].filter(Boolean).join(' - ') || plate || vin || '';

/** The same in the garage, where only what the user owns has a name. */
export const garageTitleText = (vehicle: UserVehicle): string =>
  isDemoOrNotOwned(vehicle) ? text('noVehicleAdded') : vehicleTitleText(vehicle);

export const isDemoOrNotOwned = ({ status, owner }: UserVehicle): boolean => status === VehicleStatus.demo || !owner;
