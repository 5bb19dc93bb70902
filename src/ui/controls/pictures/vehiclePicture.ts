import type { UserVehicle } from '#data/models/vehicle.ts';

/** The user's own picture before that of the model. */
export const displayImageUrl = (vehicle: UserVehicle): string | null =>
  ownImageUrl(vehicle) || vehicle.default_image_url || vehicle.model?.images?.android_tablet || null;

export const ownImageUrl = (vehicle: UserVehicle): string | null =>
  vehicle.tablet_image_url || vehicle.phone_image_url || null;
