import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { pageCover } from '#frame/pageCover.ts';
import { LocationDataCubit } from './LocationDataCubit.ts';

/** For what differs by country: a page that can't tell yet shows that it waits. Answers whether the user still does. */
export async function waitForAppCountry(): Promise<boolean> {
  const location = get(LocationDataCubit);
  if (location.effectiveAppCountry) return true;
  const isStillHere = get(NavigationService).watchPlace();
  await pageCover.during(location.settleAppCountry());
  return isStillHere();
}
