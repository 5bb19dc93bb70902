import { useEffect, useRef } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { DashboardBloc } from '#features/home/tabs/DashboardBloc.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { useIsInSight } from '#ui/pages/useIsInSight.ts';

/** Starts the tour that the home page was opened for, once there is something to point at. */
export function useTour(args: RouteArgs['/home']): void {
  const isLoaded = useHolder(get(HomeSectionsCubit), ({ status }) => status === RequestStatus.completedWithSuccess);
  const isInSight = useIsInSight();
  // A question is answered first, also one that opens together with the page.
  const isCovered = useHolder(modals, open => open.length > 0);
  const shownFor = useRef<RouteArgs['/home']>(undefined);
  useEffect(() => {
    if (!args?.showTutorial || args === shownFor.current || !isLoaded || !isInSight) return;
    if (isCovered || modals.state.length) return;
    shownFor.current = args;
    get(DashboardBloc).add({ type: 'ShowTutorialEvent' });
  }, [args, isLoaded, isInSight, isCovered]);
}
