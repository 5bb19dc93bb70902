/*
 * Tells the locator how a log-out bloc is built, with its collaborators looked up when one is
 * made.
 */
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { LogoutBloc } from './LogoutBloc.ts';

registerFactory(LogoutBloc, () => {
  return new LogoutBloc({
    users: get(UserRepository),
    servicesMenu: get(ServicesMenuCubit),
    analytics: get(AnalyticsService),
  });
});
