import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { ExtendedWarranty } from './ExtendedWarranty.tsx';
import { ServicesAndWarranty } from './ServicesAndWarranty.tsx';
import css from './VehicleCover.module.css';
import { WarrantyAndRoadside } from './WarrantyAndRoadside.tsx';

/** What is done for a vehicle after its sale, once its ownership is verified. */
export const VehicleCover = ({ vehicle }: { vehicle: UserVehicle }) =>
  vehicle.status === VehicleStatus.active && (
    <div className={css.cover}>
      {vehicle.owner && <ServicesAndWarranty vehicle={vehicle} />}
      <WarrantyAndRoadside vehicle={vehicle} />
      <ExtendedWarranty vehicle={vehicle} />
    </div>
  );
