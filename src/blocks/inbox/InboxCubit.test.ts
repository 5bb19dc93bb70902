import { expect, test } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { notificationFromJson, notificationInboxFromJson } from '#data/models/notification.ts';
import { NotificationBadgeCountCubit } from '#frame/appData/numberHolders.ts';
import { InboxCubit } from './InboxCubit.ts';
import type { NotificationsRepository } from './NotificationsRepository.ts';

test('the bell counts with every answer, and nothing is left after signing out', async () => {
  // Makes an answer with as many unread messages as ids: inboxOf(1, 2) has two messages and an
  // unread count of 2.
  const inboxOf = (...ids: number[]) =>
    success(notificationInboxFromJson({ unread_count: ids.length, notifications: ids.map(id => ({ id })) }));
  const badge = new NotificationBadgeCountCubit();
  const repository = { loadInbox: async () => inboxOf(1, 2), deleteOne: async () => inboxOf(1) };
  const inbox = new InboxCubit(repository as unknown as NotificationsRepository, badge);
  await inbox.load();
  expect([inbox.state.notifications?.length, badge.state]).toEqual([2, 2]);
  await inbox.delete(notificationFromJson({ id: 2 }));
  expect([inbox.state.notifications?.length, badge.state]).toEqual([1, 1]);
  inbox.reset();
  expect(inbox.state.notifications).toBeNull();
});

test('the inbox is asked for when the answer to a change does not list it', async () => {
  const inboxes = [{ notifications: [] }, { notifications: [{ id: 1 }] }];
  const repository = {
    // pop takes from the end, so the first load lists message 1 and the second, set off by clear,
    // lists nothing.
    loadInbox: async () => success(notificationInboxFromJson(inboxes.pop())),
    clearAll: async () => success(notificationInboxFromJson(null)),
  };
  const inbox = new InboxCubit(repository as unknown as NotificationsRepository, new NotificationBadgeCountCubit());
  await inbox.load();
  await inbox.clear();
  expect(inbox.state.notifications).toEqual([]);
});

test.each([
  [[{ id: 1 }], true],
  [[{ id: 1 }, { id: 2 }], false],
])('a deletion without an answer has succeeded if the message is gone: %j', async (notifications, isDone) => {
  // The deletion itself reports a failure in both rows; the cubit then loads the inbox and looks
  // for message 2.
  const lost = failure({ kind: 'unexpected', message: 'No answer.', serverLikelyDown: false } as const);
  const repository = {
    deleteOne: async () => lost,
    loadInbox: async () => success(notificationInboxFromJson({ notifications })),
  };
  const inbox = new InboxCubit(repository as unknown as NotificationsRepository, new NotificationBadgeCountCubit());
  const result = await inbox.delete(notificationFromJson({ id: 2 }));
  // With message 1 alone left, the deletion counts as done; with 1 and 2 it does not. The loaded
  // list is shown either way.
  expect([result.ok, inbox.state.notifications?.length]).toEqual([isDone, notifications.length]);
});
