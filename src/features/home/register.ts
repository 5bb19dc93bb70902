/*
 * Registers how the single DashboardBloc is built from the app's services and the tour, and loads
 * the registrations of four blocks for their side effects.
 */
import '#blocks/inbox/register.ts';
import '#blocks/news/register.ts';
import '#blocks/roadside/register.ts';
import '#blocks/vehicles/register.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { DashboardBloc } from './tabs/DashboardBloc.ts';
import { showDashboardTour } from './tour/showDashboardTour.ts';

// The lookups stand inside the factory, so they happen when it runs and not while this module
// loads.
registerSingle(DashboardBloc, () => {
  return new DashboardBloc({
    analytics: get(AnalyticsService),
    forceUpdate: get(ForceUpdateStatus),
    navigation: get(NavigationService),
    servicesMenu: get(ServicesMenuCubit),
    user: get(UserDataCubit),
    showTour: showDashboardTour,
  });
});
