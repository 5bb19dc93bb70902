import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { MyVehiclesBloc } from './MyVehiclesBloc.ts';

/** Lets the user ask for a longer warranty. Once he has, he isn't offered to again for a while. */
export async function openExtendedWarrantyForm(vehicle: UserVehicle): Promise<void> {
  const carId = await get(NavigationService).pushRoute<number>('/extended_warranty_form', vehicle);
  if (carId !== undefined) get(MyVehiclesBloc).add({ type: 'ExtendedWarrantyRequestedEvent', carId });
}
