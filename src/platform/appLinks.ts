import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';

/** Hands over the link that started the app, if any, and those that arrive while it runs. */
export async function listenToAppLinks(handle: (link: URL) => void): Promise<void> {
  const open = (address: string | undefined) => {
    if (address && URL.canParse(address)) handle(new URL(address));
  };
  if (!Capacitor.isNativePlatform()) return open(takeAddress());
  // Phones keep the link that started the app for this listener. Asked for it, iOS would tell it again and again.
  await App.addListener('appUrlOpen', ({ url }) => open(url));
}

/** In a browser the link is the page's address. It counts once: what the app shows later has no address. */
function takeAddress(): string {
  const address = window.location.href;
  window.history.replaceState(null, '', '/');
  return address;
}
