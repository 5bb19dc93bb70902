/*
 * Holds the inbox filter's type and starting value, and applies a filter to a list without
 * changing that list. A message must pass two tests, its kind and its read state.
 */
import { NotificationType } from '#data/models/enumerations.ts';
import { type InboxNotification, notificationTypeOf } from '#data/models/notification.ts';
import type { ContentFilter } from '#features/notifications/filter/FilterSheet.tsx';

export type InboxFilter = Required<ContentFilter>;

export const noFilter: InboxFilter = { unreadOnly: false, offers: true, news: true, alerts: true };

/** Some messages are of no kind that can be chosen: they show while every kind is. */
export function filterNotifications(
  notifications: readonly InboxNotification[],
  { unreadOnly, offers, news, alerts }: InboxFilter,
): readonly InboxNotification[] {
  // Kinds missing here look up undefined, which counts as not chosen.
  const chosen: Partial<Record<NotificationType, boolean>> = {
    [NotificationType.offer]: offers,
    [NotificationType.news]: news,
    [NotificationType.alert]: alerts,
  };
  const showsEveryKind = offers && news && alerts;
  return notifications.filter(notification => {
    // The check for data comes first, so a message without any is not taken for an offer when some
    // kind is switched off.
    const isOfChosenKind = showsEveryKind || (notification.data !== null && chosen[notificationTypeOf(notification)]);
    // A message whose read flag is missing counts as unread.
    return isOfChosenKind && !(unreadOnly && notification.read);
  });
}
