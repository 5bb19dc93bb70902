import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';

/** Asks the owner of a new vehicle whether the app shall remind him of its papers, and leads to where he names them. */
export async function offerExpiryReminders(vehicle: UserVehicle): Promise<void> {
  if (!vehicle.owner) return;
  const isWanted = await showConfirmationDialog({ message: text('vehicleReminderMessage') });
  if (isWanted) await get(NavigationService).pushRoute('/additionalCarInfo', vehicle);
}
