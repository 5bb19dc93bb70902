import { VehicleSummaryCard } from '#blocks/vehicles/VehicleSummaryCard.tsx';
import type { UserVehicle } from '#data/models/vehicle.ts';
import css from './AddedVehicle.module.css';

interface AddedVehicleProps {
  title: string;
  vehicle: UserVehicle;
}

/** Shows a user the vehicle that has just become his. */
export const AddedVehicle = ({ title, vehicle }: AddedVehicleProps) => (
  <div className="column24">
    <h1 className={css.title}>{title}</h1>
    <VehicleSummaryCard vehicle={vehicle} />
  </div>
);
