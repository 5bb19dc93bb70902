import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/**
 * Has the user read a chassis number with the camera. Answers nothing when he gives up.
 * The page itself asks for the camera, since it reads photos for those who have none or refuse it.
 */
export const scanChassisNumber = (): Promise<string | undefined> =>
  get(NavigationService).pushRoute<string>('/scanVin');
