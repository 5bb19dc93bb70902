import { format } from 'date-fns';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** Tells the analytics service of a new user, with his vehicle if he has one. */
export function reportRegistration(vehicle: UserVehicle | null): void {
  const { user } = get(UserDataCubit).state;
  const manufacturer = vehicle?.dealer?.name;
  const parameters = {
    user_id: String(user.id),
    ...(user.model?.name && { vehicle_model: user.model.name }),
    ...(manufacturer && { manufacturer }),
    enrollment_date: format(new Date(), 'yyyy-MM-dd'),
    explorer: vehicle ? 'no' : 'yes',
  };
  get(AnalyticsService).executeEvent('vehicleRegistrationSuccess', parameters);
  get(AnalyticsService).executeEvent('registrationCompleted', parameters);
}
