import { expect, test } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { type NotificationInbox, notificationFromJson, notificationInboxFromJson } from '#data/models/notification.ts';
import { NotificationBadgeCountCubit } from '#frame/appData/numberHolders.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { InboxCubit } from './InboxCubit.ts';
import type { NotificationsRepository } from './NotificationsRepository.ts';

test('the latest request decides what the inbox holds, and nothing comes after signing out', async () => {
  const answers: ((result: ApiResult<NotificationInbox>) => void)[] = [];
  const ask = () => new Promise(resolve => answers.push(resolve));
  const badge = new NotificationBadgeCountCubit();
  const inbox = new InboxCubit({ loadInbox: ask, deleteOne: ask } as unknown as NotificationsRepository, badge);
  const answer = (request: number, ids: number[]) => {
    const notifications = ids.map(id => ({ id }));
    answers[request]?.(success(notificationInboxFromJson({ unread_count: ids.length, notifications })));
  };

  const requests = [inbox.load(), inbox.delete(notificationFromJson({ id: 2 }))];
  answer(1, [1]);
  answer(0, [1, 2]);
  await Promise.all(requests);
  expect([inbox.state.notifications?.length, badge.state]).toEqual([1, 1]);

  const late = inbox.load();
  inbox.reset();
  answer(2, [1, 2, 3]);
  await late;
  expect(inbox.state.notifications).toBeNull();
});

test('nothing is left of the messages, though the answer that they are deleted lists none', async () => {
  const repository = {
    loadInbox: async () => success(notificationInboxFromJson({ notifications: [{ id: 1 }] })),
    clearAll: async () => success(notificationInboxFromJson({})),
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
  const lost = failure({ kind: 'unexpected', message: 'No answer.', serverLikelyDown: false } as const);
  const repository = {
    deleteOne: async () => lost,
    loadInbox: async () => success(notificationInboxFromJson({ notifications })),
  };
  const inbox = new InboxCubit(repository as unknown as NotificationsRepository, new NotificationBadgeCountCubit());
  const result = await inbox.delete(notificationFromJson({ id: 2 }));
  expect([result.ok, inbox.state.notifications?.length]).toEqual([isDone, notifications.length]);
});
