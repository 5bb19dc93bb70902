import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RoutePath } from '#frame/navigation/routes.ts';
import { confirmDiscardChanges } from '#ui/dialogs/confirmDiscardChanges.ts';

/** Answers whether the app may go to a route: the user is asked if that would close a form that he has begun. */
export const mayLeaveFor = async (path: RoutePath): Promise<boolean> =>
  !get(NavigationService).wouldLoseEntries(path) || confirmDiscardChanges();
