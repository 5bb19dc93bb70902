import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/**
 * What is restricted needs a vehicle whose ownership is verified. Leads to the step that is missing
 * and answers whether there is one.
 */
export function openVehicleFollowUp(vehicle: UserVehicle | null): boolean {
  const navigation = get(NavigationService);
  if (!vehicle || vehicle.status === VehicleStatus.demo) {
    void navigation.pushRoute('/addCar', 'restrictedMenu');
  } else if (vehicle.status === VehicleStatus.pending) {
    showToastMessage(text('pendingCarToastMessage'));
  } else if (vehicle.status && vehicle.status !== VehicleStatus.active) {
    void navigation.pushRoute('/uploadDocumentPage', vehicle);
  } else {
    return false;
  }
  return true;
}
