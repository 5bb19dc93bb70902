/*
 * Makes the demo inbox and shapes inboxes for the app. Entries keep their texts in several
 * languages and only the name of a scene; language and brand are applied when the inbox is read,
 * so the same entry serves a reader who changes either. Whether an entry is read follows from its
 * time of reading alone.
 */
import { dayFromNow } from './appointments.ts';
import type { Brand } from './brand.ts';
import { inLocale, type LocalText } from './localText.ts';
import { newsAndOffersTexts } from './texts/newsAndOffers.ts';
import { notificationTexts } from './texts/notifications.ts';

/** One entry of a user's inbox. */
export interface Notification {
  id: number;
  /** The app knows what to do with "alert", "news" and "offer". */
  type: string;
  /** The news item or offer that it leads to. */
  itemId: string | null;
  title: Partial<LocalText> & { en: string };
  text: Partial<LocalText> & { en: string };
  /** Whose picture it shows. */
  scene: 'coast' | 'dunes' | 'mountains' | null;
  sentAt: string;
  /**
   * Null until it is read. The unread count, the "read" flag and the time of the last update all
   * derive from it.
   */
  readAt: string | null;
}

/** The newest comes first. */
export const demoNotifications = (): Notification[] => {
  const { tyrePressure, service, holidayHours } = notificationTexts;
  const { summer, desert } = newsAndOffersTexts;
  const news = { type: 'news', itemId: '702', title: desert.headline, text: desert.name, scene: 'dunes' } as const;
  const offer = { type: 'offer', itemId: '701', title: summer.headline, text: summer.name, scene: 'coast' } as const;
  const alert = { type: 'alert', itemId: null };
  // Three of the five are unread, so the demo inbox starts with a count of 3. The spread texts
  // supply title and text.
  return [
    { id: 9306, ...alert, ...tyrePressure, scene: 'mountains', sentAt: daysAgo(1), readAt: null },
    { id: 9305, ...offer, sentAt: daysAgo(3), readAt: null },
    { id: 9304, type: 'service', itemId: null, ...service, scene: null, sentAt: daysAgo(8), readAt: null },
    { id: 9303, ...news, sentAt: daysAgo(15), readAt: daysAgo(14) },
    { id: 9302, ...alert, ...holidayHours, scene: null, sentAt: daysAgo(24), readAt: daysAgo(24) },
  ];
};

/**
 * A fixed time of day in UTC, so an entry sent and read on the same day, such as 9302, has two
 * equal times.
 */
const daysAgo = (days: number) => `${dayFromNow(-days)}T08:30:00.000Z`;

export const notificationIn = (locale: string, brand: Brand, notification: Notification) => {
  // Without a scene this stays null, and so do both images.
  const picture = notification.scene && `/api/pictures/banners/${brand}/${notification.scene}-tablet.svg`;
  return {
    id: notification.id,
    data: {
      id: notification.itemId,
      type: notification.type,
      tablet_image: picture,
      phone_image: picture,
      message_title: inLocale(notification.title, locale),
      description: inLocale(notification.text, locale),
    },
    kind: 'push',
    created_at: notification.sentAt,
    updated_at: notification.readAt ?? notification.sentAt,
    read: notification.readAt !== null,
    read_at: notification.readAt,
  };
};

/**
 * Keeps the order that it is given; nothing is sorted here.
 */
export const inboxIn = (locale: string, brand: Brand, notifications: readonly Notification[]) => ({
  unread_count: unreadCountOf(notifications),
  notifications: notifications.map(notification => notificationIn(locale, brand, notification)),
});

export const unreadCountOf = (notifications: readonly Notification[]): number =>
  notifications.filter(({ readAt }) => !readAt).length;
