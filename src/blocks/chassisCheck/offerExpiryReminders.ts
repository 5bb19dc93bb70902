import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';

const key = 'should_show_enhance_vehicle_dialog';

/** Has home ask the owner of a new vehicle the question below, also when the app is closed before he gets there. */
export function planExpiryReminderOffer({ owner }: UserVehicle): void {
  if (owner) void preferences.set(key, true);
}

/** Asks once whether the app shall remind him of his vehicle's papers, and leads to where he names them. */
export async function offerExpiryReminders(): Promise<void> {
  const vehicle = get(UserDataCubit).state.user.cars.findLast(({ owner }) => owner);
  if (!vehicle || !preferences.flag(key)) return;
  void preferences.remove(key);
  const isWanted = await showConfirmationDialog({ message: text('vehicleReminderMessage') });
  if (isWanted) await get(NavigationService).pushRoute('/additionalCarInfo', vehicle);
}
