import { Capacitor, registerPlugin } from '@capacitor/core';
import { LocalNotifications } from '@capacitor/local-notifications';
import type { FirebaseMessagingPlugin } from '@capacitor-firebase/messaging';
import { askInTurn } from './askInTurn.ts';
import type { PushData, PushMessaging, PushNotice } from './PushMessaging.ts';

const messaging = registerPlugin<FirebaseMessagingPlugin>('FirebaseMessaging');

/** The Android project names it, too, for messages that arrive while the app is closed. */
const channelId = '9890';

export const phonePush: PushMessaging = {
  /** Without the settings of Firebase, the app is built without its plugin. */
  requestPermission: async () =>
    Capacitor.isPluginAvailable('FirebaseMessaging') &&
    (await askInTurn(() => messaging.requestPermissions())).receive === 'granted',

  readToken: async () => (await messaging.getToken()).token,

  deleteToken: () => messaging.deleteToken(),

  async listen({ channelName, onMessage, onOpened }) {
    if (Capacitor.getPlatform() === 'android') await openChannel(channelName);
    await messaging.addListener('notificationReceived', ({ notification }) => onMessage(dataOf(notification)));
    await messaging.addListener('notificationActionPerformed', ({ notification }) => onOpened(dataOf(notification)));
    await LocalNotifications.addListener('localNotificationActionPerformed', ({ actionId, notification }) => {
      if (actionId === 'tap') onOpened(notification.extra ?? {});
    });
  },

  /** iOS shows messages by itself, also while the app is in front. */
  async showNotice({ title, data }: PushNotice) {
    if (Capacitor.getPlatform() !== 'android') return;
    const notice = {
      id: 1123,
      title,
      body: '',
      extra: data,
      channelId,
      smallIcon: 'ic_notification_small',
      autoCancel: true,
      // Otherwise the plugin first sends the user to the system's settings for alarms.
      isExactNotification: false,
    };
    await LocalNotifications.schedule({ notifications: [notice] });
  },

  /** Also those that the system has shown by itself. */
  removeNotices: () => LocalNotifications.removeAllDeliveredNotifications(),
};

const openChannel = (name: string) =>
  LocalNotifications.createChannel({
    id: channelId,
    name,
    description: 'owner_kvx_care_app_channel_desc',
    importance: 5,
    vibration: true,
  });

const dataOf = ({ data }: { data?: unknown }): PushData => Object(data);
