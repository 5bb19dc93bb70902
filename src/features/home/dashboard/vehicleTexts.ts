import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';

/** Its name and, for a vehicle of the user's own, year and plate. */
export function dashboardBannerTitle({ name, model, plate, status }: UserVehicle): string {
  const title = name || model?.name || '';
  if (status === VehicleStatus.demo) return title;
  const parts = plate ? [[title, model?.year].filter(Boolean).join(' '), plate] : [title, model?.year];
  return parts.filter(Boolean).join(' - ');
}

/** The user's own picture before that of the model. */
export const vehicleCardImageUrl = (vehicle: UserVehicle): string | null =>
  vehicle.tablet_image_url ||
  vehicle.phone_image_url ||
  vehicle.default_image_url ||
  (vehicle.model?.images?.android_tablet ?? null);
