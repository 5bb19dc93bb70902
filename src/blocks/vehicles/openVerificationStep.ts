import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { appConfig } from '#frame/configuration.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { formatDayOfMoment } from '#l10n/formatDay.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { launchEmailComposer } from '#ui/links/openLink.ts';

/**
 * Leads to what is missing until the ownership of a vehicle is verified, and answers whether anything is. Who only wanted
 * to use a restricted entry is not asked about a verification that is under way.
 */
export function openVerificationStep(vehicle: UserVehicle | null, origin: 'home' | 'restrictedMenu'): boolean {
  const navigation = get(NavigationService);
  if (!vehicle || vehicle.status === VehicleStatus.demo) {
    void navigation.pushRoute('/addCar', origin);
  } else if (vehicle.status === VehicleStatus.pending) {
    if (origin === 'home') void askClientCare(vehicle);
    else showToastMessage(text('pendingCarToastMessage'));
  } else if (vehicle.status && vehicle.status !== VehicleStatus.active) {
    void navigation.pushRoute('/uploadDocumentPage', vehicle);
  } else {
    return false;
  }
  return true;
}

async function askClientCare({ vin, uploaded_at_details }: UserVehicle): Promise<void> {
  const isWanted = await showConfirmationDialog({
    message: text('pendingCarAlertMessage'),
    proceedText: text('yes'),
    cancelText: text('no'),
  });
  if (!isWanted) return;
  await launchEmailComposer({
    to: appConfig.clientCareEmail,
    subject: text('pendingCarEmailSubject', vin ?? ''),
    body: text('pendingCarEmailBody', vin ?? '', formatDayOfMoment(uploaded_at_details?.uploaded_at ?? null)),
  });
}
