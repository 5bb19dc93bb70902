/*
 * Reports a new registration to analytics, first with its details and then as a screen view.
 */
import { format } from 'date-fns';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';

export function reportRegistration({ dealer }: UserVehicle): void {
  const { user } = get(UserDataCubit).state;
  const analytics = get(AnalyticsService);
  // A missing or empty name leaves its key out altogether, as spreading undefined or '' adds
  // nothing. The date is today's by the device's clock.
  analytics.executeEvent('vehicleRegistrationSuccess', {
    user_id: String(user.id),
    ...(user.model?.name && { vehicle_model: user.model.name }),
    ...(dealer?.name && { manufacturer: dealer.name }),
    enrollment_date: format(new Date(), 'yyyy-MM-dd'),
  });
  analytics.executeEvent('vehicleAddCarInfoScreen');
}
