import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { ExtendedWarranty } from './ExtendedWarranty.tsx';
import { ServicesAndWarranty } from './ServicesAndWarranty.tsx';
import { WarrantyAndRoadside } from './WarrantyAndRoadside.tsx';

/** What is done for a vehicle after its sale: most of it once its ownership is verified. */
export function VehicleCover({ vehicle }: { vehicle: UserVehicle }) {
  const { status, owner, services, service_plan, warranty_details } = vehicle;
  const isVerified = status === VehicleStatus.active;
  const hasServices = owner && (isVerified || Boolean(services?.length));
  // Of some vehicles the importer knows nothing, not even that nothing is booked.
  const isKnown = services || service_plan || warranty_details;
  if (!isKnown || !(isVerified || hasServices)) return null;
  return (
    <div className="column16">
      {hasServices && <ServicesAndWarranty vehicle={vehicle} />}
      {isVerified && <WarrantyAndRoadside vehicle={vehicle} />}
      {isVerified && <ExtendedWarranty vehicle={vehicle} />}
    </div>
  );
}
