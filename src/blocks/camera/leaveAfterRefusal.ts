import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { showPermissionSettingsDialog } from '#ui/dialogs/permissionRequests.ts';
import type { CameraCubit } from './CameraCubit.ts';

/** A page whose camera was refused has nothing to show: it tells how to allow it and closes. */
export async function leaveAfterRefusal(camera: CameraCubit): Promise<void> {
  await showPermissionSettingsDialog('camera');
  if (!camera.isClosed) get(NavigationService).popIfPossible();
}
