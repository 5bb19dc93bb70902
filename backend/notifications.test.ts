/*
 * Follows one message from sending to deletion, each step building on the one before. The stream
 * is opened only after the message was sent, which shows that it is kept until the device listens.
 */
import { expect, test } from 'vitest';
import { testStandIn } from './testClient.ts';

const { ask, fetch, signIn } = testStandIn();

async function firstMessage(token: string) {
  const { body } = await fetch(`/push/${token}`);
  // The opening line of the stream holds no 'data: ', so its message is undefined and the loop
  // reads on. Returning from the loop also cancels the stream.
  for await (const lines of body?.pipeThrough(new TextDecoderStream()) ?? []) {
    const [, message] = lines.split('data: ');
    if (message) return JSON.parse(message);
  }
}

test('a message lands in the inbox, and waits for the device on which the user has signed in last', async () => {
  const { session, body: user } = await signIn('owner@example.com');
  const asked = async (method: string, path: string) => (await ask(method, path, undefined, session)).body;
  // Without a registered token nothing would be sent to a device.
  await ask('PUT', '/users/devices/current', { token: 'device-1', locale: 'en' }, session);
  const message = { to: 'owner@example.com', type: 'news', id: '702', title: 'Sand' };
  const { notification_id } = (await ask('POST', '/stand-in/messages', message)).body;

  expect(await firstMessage('device-1')).toEqual({
    type: 'news',
    id: '702',
    message_title: 'Sand',
    notification_id: `${notification_id}`,
  });
  const inbox = await asked('GET', '/notifications');
  // Arrays must match in length here, so this expects six entries with the new one first; deleting
  // it leaves five.
  expect(inbox).toMatchObject({
    unread_count: user.unread_count + 1,
    notifications: [{ id: notification_id }, {}, {}, {}, {}, {}],
  });
  expect(await asked('PUT', `/notifications/${notification_id}/read`)).toMatchObject({
    unread_count: user.unread_count,
  });
  expect((await asked('DELETE', `/notifications/${notification_id}`)).notifications).toHaveLength(5);
  expect(await asked('DELETE', '/notifications/clear')).toEqual({ unread_count: 0, notifications: [] });
});
