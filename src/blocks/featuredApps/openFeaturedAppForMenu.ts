import type { Menu } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Presents the app that a menu entry stands for, if there is one for the vehicle. It is the current one unless given. */
export function openFeaturedAppForMenu(
  key: Extract<Menu, 'remote' | 'virava' | 'zovir'>,
  vehicle: UserVehicle | null = get(UserDataCubit).state.user.currentCar,
): void {
  // Titles are in the user's language; older backends send nothing else.
  const app = vehicle?.model?.featured_apps?.find(({ app_key, title }) =>
    [app_key, title].some(name => name?.toLowerCase() === key),
  );
  if (app) void get(NavigationService).pushRoute('/home/featuredApp', app);
  else showToastMessage(text('noContentAvailable'));
}
