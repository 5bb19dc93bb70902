import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { appConfig } from '#frame/configuration.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { formatDay } from '#l10n/formatDay.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { launchEmailComposer } from '#ui/links/openLink.ts';

/** Leads to what a user can do next for a vehicle that is not verified yet, or to his first one. */
export async function openVerificationStep(vehicle: UserVehicle | null): Promise<void> {
  const navigation = get(NavigationService);
  if (!vehicle || vehicle.status === VehicleStatus.demo) await navigation.pushRoute('/addCar', 'home');
  else if (vehicle.status === VehicleStatus.pending) await askClientCare(vehicle);
  else await navigation.pushRoute('/uploadDocumentPage', vehicle);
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
    body: text('pendingCarEmailBody', vin ?? '', formatDay(uploaded_at_details?.uploaded_at ?? null)),
  });
}
