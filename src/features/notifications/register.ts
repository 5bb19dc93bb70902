import '#blocks/inbox/register.ts';
import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { NotificationsBloc } from './inbox/NotificationsBloc.ts';
import { AppContentRepository } from './news/AppContentRepository.ts';

registerSingle(AppContentRepository, () => new AppContentRepository(get(ApiClient)));
registerFactory(NotificationsBloc, () => {
  return new NotificationsBloc({
    inbox: get(InboxCubit),
    content: get(AppContentRepository),
    navigation: get(NavigationService),
    analytics: get(AnalyticsService),
  });
});
