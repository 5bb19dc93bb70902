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
export async function deleteOwnPhoto(
  { repository, user }: Collaborators,
  vehicle: UserVehicle,
): Promise<ApiResult<unknown>> {
  const isGone = (car: UserVehicle) => car.id === vehicle.id && !ownImageUrl(car);
  const removal = repository.removeCarImage(vehicle.id);
  const result = await user.confirm(removal, ({ cars }) => cars.some(isGone), { isRefusalFinal: false });
  if (result.ok) user.updateUserVehicle(vehicle);
  return result;
}
