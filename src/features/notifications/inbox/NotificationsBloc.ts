/*
 * Turns what the user does in the inbox into requests, navigation and analytics events. Its own
 * state is just the filter and a busy flag; the messages stay in the InboxCubit, which carries out
 * loading, marking and deleting. Most handlers send their request through #request, which keeps
 * the busy flag and turns a failure into a toast and a null.
 */
import type { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { NotificationType } from '#data/models/enumerations.ts';
import type { InboxNotification } from '#data/models/notification.ts';
import type { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { type InboxFilter, noFilter } from './inboxFilter.ts';

type NotificationsEvent =
  | { type: 'NotificationsRequested' }
  | { type: 'NotificationItemOpened'; entry: InboxNotification }
  | { type: 'NotificationDeleted'; entry: InboxNotification }
  | { type: 'NotificationsAllReadMarked' }
  | { type: 'NotificationsAllDeleted' }
  | { type: 'NotificationsFilterApplied'; filter: InboxFilter };

export interface NotificationsState {
  readonly filter: InboxFilter;
  readonly isBusy: boolean;
}

interface Collaborators {
  inbox: InboxCubit;
  content: AppContentRepository;
  navigation: NavigationService;
  analytics: AnalyticsService;
}

/** What the user does in the open inbox. The messages themselves are in the `InboxCubit`. */
export class NotificationsBloc extends Bloc<NotificationsEvent, NotificationsState> {
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    // Without loaded messages the bloc is busy from the start. Otherwise the list view would show
    // its failure message for a moment before the first request is under way.
    super({ filter: noFilter, isBusy: !collaborators.inbox.state.notifications });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<NotificationsEvent> = {
    NotificationsRequested: async () => {
      // A failed load answers null, and then the user's filter stays as it was.
      if (await this.#request(this.#with.inbox.load())) this.emit(this.copy({ filter: noFilter }));
    },

    NotificationItemOpened: async ({ entry }) => {
      const { inbox, content, navigation, analytics } = this.#with;
      // This is the type as it came with the message. The one from notificationTypeOf would not
      // do, as it counts unknown kinds as offers.
      const type = entry.data?.type;
      if (type === NotificationType.alert) {
        // That page marks it read.
        void navigation.pushRoute('/alertDetails', { entry });
        // Returning here keeps an alert from being marked a second time.
        return;
      }
      // Marking is not awaited and bypasses #request, so the page opens without waiting for it and
      // the busy flag is left alone. A failure still shows its toast.
      analytics.executeEvent('readNotification');
      void inbox.markRead(entry).then(valueOrNotice);
      // What an unknown type leads to, nobody knows: its id may be that of anything.
      const leadsToNews = type === NotificationType.news || type === NotificationType.offer;
      // The id is text: '701' becomes 701, while 'abc' or a missing id becomes NaN. NaN > 0 is
      // false, so these stop below, as do '' and '0', which become 0.
      const itemId = Number(entry.data?.id);
      if (!leadsToNews || !(itemId > 0)) return;
      // The place has to be noted before the request. If the user has moved on by the time the
      // item arrives, he is not pulled to the details page.
      const isStillHere = navigation.watchPlace();
      const item = await this.#request(content.fetchNewsOfferById(itemId));
      if (item && isStillHere()) void navigation.pushRoute('/newsOffersDetails', { item });
    },

    NotificationDeleted: async ({ entry }) => {
      this.#with.analytics.executeEvent('deleteNotificationClick');
      await this.#request(this.#with.inbox.delete(entry));
    },

    NotificationsAllReadMarked: async () => {
      this.#with.analytics.executeEvent('readAllNotificationClick');
      await this.#request(this.#with.inbox.markAllRead());
    },

    NotificationsAllDeleted: async () => {
      this.#with.analytics.executeEvent('deleteAllNotificationClick');
      await this.#request(this.#with.inbox.clear());
    },

    // The filter works on messages already loaded, so no request is needed.
    NotificationsFilterApplied: ({ filter }) => this.emit(this.copy({ filter })),
  };

  /**
   * Raises the busy flag, waits, lowers it, and then answers the value, or null after a toast. The
   * request has already begun when it is passed in; this method just follows it.
   */
  async #request<Value>(request: Promise<ApiResult<Value>>): Promise<Value | null> {
    this.emit(this.copy({ isBusy: true }));
    const result = await request;
    this.emit(this.copy({ isBusy: false }));
    return valueOrNotice(result);
  }
}

/** Tells the user why there is nothing. */
function valueOrNotice<Value>(result: ApiResult<Value>): Value | null {
  if (result.ok) return result.value;
  showToastMessage(result.failure.message);
  return null;
}
