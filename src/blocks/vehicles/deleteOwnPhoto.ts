/*
 * Removes a vehicle's own picture at the backend and has the user's record confirm it.
 */
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { ownImageUrl } from '#ui/controls/pictures/vehiclePicture.ts';
import type { MyVehiclesRepository } from './MyVehiclesRepository.ts';

interface Collaborators {
  repository: MyVehiclesRepository;
  user: UserDataCubit;
}

/** Deletes the user's own photo of a vehicle, which hides the importer's picture. */
export function deleteOwnPhoto({ repository, user }: Collaborators, vehicle: UserVehicle): Promise<ApiResult<unknown>> {
  // The vehicle must still be listed and have no picture of its own. One that has vanished from
  // the list doesn't count as a photo deleted.
  const isBare = (car: UserVehicle) => car.id === vehicle.id && !ownImageUrl(car);
  return user.confirm(
    () => repository.removeCarImage(vehicle.id),
    ({ cars }) => cars.some(isBare),
    { takeOver: () => user.updateUserVehicle(vehicle) },
  );
}
