import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';

/** Its name and, for a vehicle of the user's own, year and plate. */
export function dashboardBannerTitle({ name, model, plate, vin, status }: UserVehicle): string {
  const title = name || model?.name || '';
  if (status === VehicleStatus.demo) return title;
  const parts = plate ? [[title, model?.year].filter(Boolean).join(' '), plate] : [title, model?.year];
  return parts.filter(Boolean).join(' - ') || vin || '';
}
