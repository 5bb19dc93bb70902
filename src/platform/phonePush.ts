import { Capacitor } from '@capacitor/core';
import { LocalNotifications } from '@capacitor/local-notifications';
import { PushNotifications } from '@capacitor/push-notifications';
import type { PushMessaging, PushNotice } from './PushMessaging.ts';

const channelId = '9890';

export const phonePush: PushMessaging = {
  requestPermission: async () => (await PushNotifications.requestPermissions()).receive === 'granted',

  async readToken() {
    const { promise, resolve } = Promise.withResolvers<string | null>();
    const listeners = await Promise.all([
      PushNotifications.addListener('registration', ({ value }) => resolve(value)),
      PushNotifications.addListener('registrationError', () => resolve(null)),
    ]);
    await PushNotifications.register();
    const token = await promise;
    for (const listener of listeners) void listener.remove();
    return token;
  },

  async listen(onMessage, onOpened) {
    await PushNotifications.addListener('pushNotificationReceived', ({ data }) => onMessage(data));
    await PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) =>
      onOpened(notification.data),
    );
    await LocalNotifications.addListener('localNotificationActionPerformed', ({ actionId, notification }) => {
      if (actionId === 'tap') onOpened(notification.extra ?? {});
    });
  },

  /** iOS shows messages by itself, also while the app is in front. */
  async showNotice({ title, data, channelName }: PushNotice) {
    if (Capacitor.getPlatform() !== 'android') return;
    const description = `${channelName}_desc`;
    await LocalNotifications.createChannel({
      id: channelId,
      name: channelName,
      description,
      importance: 5,
      vibration: true,
    });
    const notice = {
      id: 1123,
      title,
      body: '',
      extra: data,
      channelId,
      smallIcon: 'ic_notification_small',
      autoCancel: true,
    };
    await LocalNotifications.schedule({ notifications: [notice] });
  },
};
