import { expect, test, vi } from 'vitest';
import type { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { success } from '#core/Result.ts';
import { newsItemFromJson } from '#data/models/news.ts';
import { notificationFromJson } from '#data/models/notification.ts';
import type { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { NotificationsBloc } from './NotificationsBloc.ts';

test.each([
  ['an offer', { type: 'offer', id: '701' }, '/newsOffersDetails'],
  ['news without a usable id', { type: 'news', id: 'abc' }, '/home'],
  ['a kind that the app does not know', { type: 'recall', id: '701' }, '/home'],
])('%s is marked read and leads to the right place', async (_, data, path) => {
  // Starting from a known page makes "leads nowhere" testable: the path must still be /home.
  const navigation = new NavigationService();
  navigation.goToRoute('/home');
  const markRead = vi.fn(async () => success(null));
  const actions = new NotificationsBloc({
    inbox: { state: { notifications: [] }, markRead } as unknown as InboxCubit,
    content: { fetchNewsOfferById: async (id: number) => success(newsItemFromJson({ id })) } as AppContentRepository,
    analytics: { executeEvent: () => undefined } as unknown as AnalyticsService,
    navigation,
  });
  actions.add({ type: 'NotificationItemOpened', entry: notificationFromJson({ id: 1, data }) });
  // The handler goes on after add. A timer fires after the pending promise steps, by which time
  // the item has been fetched and the page pushed.
  await new Promise(resolve => setTimeout(resolve));
  expect(markRead).toHaveBeenCalledOnce();
  expect(navigation.currentPage?.path).toBe(path);
});
