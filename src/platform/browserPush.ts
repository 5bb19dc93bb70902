import type { PushData, PushMessaging } from './PushMessaging.ts';

const tokenPlace = 'push_token';
let messages: EventSource | undefined;
let hear: (data: PushData) => void = () => undefined;

/**
 * The notices are the system's own: a worker keeps them, and the taps on them, when the page is closed. What a browser
 * maker's push service would bring comes as a stream from the backend, as long as the page is open.
 */
export const browserPush: PushMessaging = {
  async requestPermission() {
    // Pages without a secure connection have neither.
    if (!('Notification' in window && 'serviceWorker' in navigator)) return false;
    return (await Notification.requestPermission()) === 'granted';
  },

  async readToken() {
    // Nobody can guess it: who knows it reads the messages.
    const token = localStorage.getItem(tokenPlace) ?? crypto.randomUUID();
    localStorage.setItem(tokenPlace, token);
    messages?.close();
    const stream = new EventSource(`/api/push/${token}`);
    messages = stream;
    stream.onmessage = ({ data }) => hear(JSON.parse(data));
    // Only the stand-in has such streams. Any other backend would send to nobody what his phone should get.
    await new Promise((resolve, reject) => {
      stream.onopen = resolve;
      stream.onerror = () => reject(new Error('No messages reach this browser.'));
    });
    return token;
  },

  async deleteToken() {
    messages?.close();
    localStorage.removeItem(tokenPlace);
  },

  async listen({ onMessage, onOpened }) {
    hear = onMessage;
    navigator.serviceWorker.addEventListener('message', ({ data }: MessageEvent<PushData>) => onOpened(data));
    const { active } = await noticeWorker();
    active?.postMessage('listening');
  },

  async showNotice({ title, data }) {
    await (await noticeWorker()).showNotification(title, { tag: '1123', renotify: true, data } as NotificationOptions);
  },

  async removeNotices() {
    const workers = (await navigator.serviceWorker?.getRegistrations()) ?? [];
    const notices = await Promise.all(workers.map(worker => worker.getNotifications()));
    for (const notice of notices.flat()) notice.close();
  },
};

let worker: Promise<ServiceWorkerRegistration> | undefined;

/** Its place makes it the worker of no page, so that it never comes between the app and its server. */
function noticeWorker(): Promise<ServiceWorkerRegistration> {
  worker ??= navigator.serviceWorker.register(new URL('./noticeWorker.js', import.meta.url)).then(activated);
  return worker;
}

function activated(registration: ServiceWorkerRegistration): Promise<ServiceWorkerRegistration> {
  const coming = registration.installing ?? registration.waiting;
  if (registration.active || !coming) return Promise.resolve(registration);
  return new Promise(resolve => {
    coming.addEventListener('statechange', () => coming.state === 'activated' && resolve(registration));
  });
}
