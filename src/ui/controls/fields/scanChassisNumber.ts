import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { requestCameraPermission } from '#ui/dialogs/permissionRequests.ts';

/** Has the user read a chassis number with the camera. Answers nothing when he gives up or refuses the camera. */
export async function scanChassisNumber(): Promise<string | undefined> {
  return (await requestCameraPermission()) ? get(NavigationService).pushRoute<string>('/scanVin') : undefined;
}
