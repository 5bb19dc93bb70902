/*
 * Reads the inbox of notifications and decides what type each one counts as. The type text is
 * trimmed and put in small letters on reading, and notificationTypeOf compares it in that form.
 */
import type * as v from 'valibot';
import { NotificationType } from './enumerations.ts';
import { flag, integer, keyword, list, optional, orNothing, reader, record, text } from './json.ts';

const notificationMessage = record('NotificationMessage', {
  /** Of the news item or offer that it leads to. */
  id: optional(text),
  type: optional(keyword),
  tablet_image: optional(text),
  phone_image: optional(text),
  message_title: optional(text),
  /** HTML. */
  description: optional(text),
});

/**
 * Only the id is required. Data that is no object becomes null, and the notification then counts
 * as an offer.
 */
const inboxNotification = record('InboxNotification', {
  id: integer,
  data: optional(notificationMessage),
  kind: optional(text),
  created_at: optional(text),
  updated_at: optional(text),
  read: optional(flag),
  read_at: optional(text),
});

const notificationInbox = record('NotificationInbox', {
  unread_count: optional(integer),
  notifications: optional(list(inboxNotification)),
});

export type InboxNotification = v.InferOutput<typeof inboxNotification>;
export type NotificationInbox = v.InferOutput<typeof notificationInbox>;

export const notificationFromJson = reader(inboxNotification);
/**
 * Null or an empty list is read as an inbox whose count and notifications are both null.
 */
export const notificationInboxFromJson = reader(orNothing(notificationInbox));

/** Types that the app doesn't know count as offers. */
export function notificationTypeOf({ data }: InboxNotification): NotificationType {
  return Object.values(NotificationType).find(type => type === data?.type) ?? NotificationType.offer;
}
