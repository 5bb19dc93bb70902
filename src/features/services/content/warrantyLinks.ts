import type { ContentScreenLink } from '#data/models/contentPage.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';

/** Whether a longer warranty can be asked for: only for vehicles with offers, and not again right after a request. */
export function isExtendedWarrantyEligible(
  vehicle: UserVehicle | null,
  extendableByCarId: Readonly<Record<number, boolean>>,
): boolean {
  if (!vehicle?.warranty_details?.extended_warranty_data?.items?.length) return false;
  return extendableByCarId[vehicle.id] ?? vehicle.warranty_extendable ?? false;
}

/** Leaves out those to the form when it can't be used. */
export const offeredLinks = (
  links: readonly ContentScreenLink[] | null,
  isEligible: boolean,
): readonly ContentScreenLink[] =>
  (links ?? []).filter(({ screen_path }) => isEligible || screen_path !== '/extended_warranty_form');
