import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/** Has the user read a chassis number with the camera. Answers nothing when he gives up. */
export const scanChassisNumber = (): Promise<string | undefined> =>
  get(NavigationService).pushRoute<string>('/scanVin');
