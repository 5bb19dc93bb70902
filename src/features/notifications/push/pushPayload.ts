import type { PushData } from '#platform/PushMessaging.ts';

export interface PushPayload {
  /** Of the news item or offer; 0 for none. */
  itemId: number;
  title: string;
  type: string;
  /** Of the vehicle whose documents were looked at. */
  vin: string | null;
  /** Of the entry in the user's inbox; 0 for none. */
  notificationId: number;
}

export function parsePushPayload(data: PushData): PushPayload {
  const text = (key: string) => (data[key] === undefined || data[key] === null ? null : String(data[key]));
  const id = (key: string) => (/^\d+$/.test(text(key) ?? '') ? Number(text(key)) : 0);
  return {
    itemId: id('id'),
    title: text('message_title') ?? '',
    type: (text('type') ?? '').trim().toLowerCase(),
    vin: text('vin'),
    notificationId: id('notification_id'),
  };
}
