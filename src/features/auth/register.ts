import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { AuthRepository } from './AuthRepository.ts';
import { LogoutBloc } from './logout/LogoutBloc.ts';

registerSingle(AuthRepository, () => new AuthRepository(get(ApiClient)));
registerFactory(LogoutBloc, () => {
  return new LogoutBloc({
    auth: get(AuthRepository),
    tokens: get(SessionTokenStore),
    servicesMenu: get(ServicesMenuCubit),
    analytics: get(AnalyticsService),
  });
});
