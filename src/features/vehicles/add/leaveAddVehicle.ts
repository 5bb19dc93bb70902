/*
 * Chooses the screen that follows adding a vehicle, by the origin from which the user came.
 */
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { AddCarType } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';

/** Leads back to where adding the vehicle was started, or on to what is still missing. */
export function leaveAddVehicle(origin: AddCarType, vehicle: UserVehicle): void {
  const navigation = get(NavigationService);
  if (origin === AddCarType.myVehicle) {
    // Selects the new vehicle before the route changes, so that the list is asked to show it by
    // the time it opens.
    get(MyVehiclesBloc).add({ type: 'SelectCarEvent', vehicle });
    navigation.goToRoute('/myVehicles');
  } else if (origin === AddCarType.noCar) {
    openNextScreen(null);
  } else if (origin === AddCarType.restrictedMenu) {
    navigation.goToRoute('/home');
  } else {
    // Home and any origin not named above end here, going back one page.
    navigation.popIfPossible();
  }
}
