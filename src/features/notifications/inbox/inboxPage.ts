import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { NotificationsBloc } from './NotificationsBloc.ts';

/** What the inbox begins with, on a page of its own as well as at the edge of a wide screen. */
export const inboxPage = {
  holders: () => ({
    actions: new NotificationsBloc({
      inbox: get(InboxCubit),
      content: get(AppContentRepository),
      navigation: get(NavigationService),
      analytics: get(AnalyticsService),
    }),
  }),
  start: ({ actions }: { actions: NotificationsBloc }) => {
    get(AnalyticsService).executeEvent('notificationScreenViewed');
    if (!get(InboxCubit).state.notifications) actions.add({ type: 'NotificationsRequested' });
  },
};
