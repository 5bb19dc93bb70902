/*
 * Checks which messages each filter lets through, by comparing the ids that remain.
 */
import { expect, test } from 'vitest';
import { notificationFromJson } from '#data/models/notification.ts';
import { filterNotifications, noFilter } from './inboxFilter.ts';

/**
 * The place in this list becomes the id, and even ids are read: 0 is a read offer, 1 unread news,
 * 3 an unread service message. Number 6 is added below with neither data nor a read flag.
 */
const types = ['offer', 'news', 'alert', 'service', 'document_verification', null];
const inbox = [
  ...types.map((type, id) => notificationFromJson({ id, data: { type }, read: id % 2 === 0 })),
  notificationFromJson({ id: 6 }),
];

test.each([
  ['everything', {}, [0, 1, 2, 3, 4, 5, 6]],
  ['what is unread, or not known to be read', { unreadOnly: true }, [1, 3, 5, 6]],
  ['offers, which unknown kinds count as', { news: false, alerts: false }, [0, 4, 5]],
  ['news and alerts', { offers: false }, [1, 2]],
  ['unread news', { unreadOnly: true, offers: false, alerts: false }, [1]],
])('the filter lets through %s', (_, changes, ids) => {
  expect(filterNotifications(inbox, { ...noFilter, ...changes }).map(({ id }) => id)).toEqual(ids);
});
