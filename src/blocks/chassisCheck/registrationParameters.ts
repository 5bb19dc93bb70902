import { format } from 'date-fns';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { EventParameters } from '#frame/analytics/events.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** What the analytics service is told of a new user, or of somebody's new vehicle. */
export function registrationParameters(vehicle: UserVehicle | null): EventParameters {
  const { user } = get(UserDataCubit).state;
  const manufacturer = vehicle?.dealer?.name;
  return {
    user_id: String(user.id),
    ...(user.model?.name && { vehicle_model: user.model.name }),
    ...(manufacturer && { manufacturer }),
    enrollment_date: format(new Date(), 'yyyy-MM-dd'),
  };
}
