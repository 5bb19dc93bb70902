import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { ExtendedWarranty } from './ExtendedWarranty.tsx';
import { ServicesAndWarranty } from './ServicesAndWarranty.tsx';
import css from './VehicleCover.module.css';
import { WarrantyAndRoadside } from './WarrantyAndRoadside.tsx';

/** What is done for a vehicle after its sale: most of it once its ownership is verified. */
export function VehicleCover({ vehicle }: { vehicle: UserVehicle }) {
  const isVerified = vehicle.status === VehicleStatus.active;
  const hasServices = vehicle.owner && (isVerified || Boolean(vehicle.services?.length));
  return (
    (isVerified || hasServices) && (
      <div className={css.cover}>
        {hasServices && <ServicesAndWarranty vehicle={vehicle} />}
        {isVerified && <WarrantyAndRoadside vehicle={vehicle} />}
        {isVerified && <ExtendedWarranty vehicle={vehicle} />}
      </div>
    )
  );
}
