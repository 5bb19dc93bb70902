import { registrationParameters } from '#blocks/chassisCheck/registrationParameters.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';

/** Tells the analytics service of a new user, with his vehicle if he has one. */
export function reportRegistration(vehicle: UserVehicle | null): void {
  const parameters = { ...registrationParameters(vehicle), explorer: vehicle ? 'no' : 'yes' };
  get(AnalyticsService).executeEvent('vehicleRegistrationSuccess', parameters);
  get(AnalyticsService).executeEvent('registrationCompleted', parameters);
}
