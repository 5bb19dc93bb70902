import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { text } from '#l10n/texts.ts';

/** "Aurin 2026", whatever its owner calls it. */
export const modelAndYear = ({ model }: UserVehicle): string => [model?.name, model?.year].filter(Boolean).join(' ');

/** Its name and year: "Weekend - 2025". */
export const vehicleTitleText = ({ name, model }: UserVehicle): string =>
  [name || model?.name, model?.year].filter(Boolean).join(' - ');

/** The same in the garage, where only what the user owns has a name. */
export const garageTitleText = (vehicle: UserVehicle): string =>
  isDemoOrNotOwned(vehicle) ? text('noVehicleAdded') : vehicleTitleText(vehicle);

export const isDemoOrNotOwned = ({ status, owner }: UserVehicle): boolean => status === VehicleStatus.demo || !owner;
