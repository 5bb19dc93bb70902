import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';

/** Hands over the link that started the app, if any, and those that arrive while it runs. */
export async function listenToAppLinks(open: (address: string) => void): Promise<void> {
  if (!Capacitor.isNativePlatform()) return open(takeAddress());
  // Phones keep the link that started the app for this listener. Asked for it, iOS would tell it again and again.
  await App.addListener('appUrlOpen', ({ url }) => open(url));
}

/** Any app can send any link. Only those of the app's own site count; in a browser that is where it runs. */
export function ownLink(address: string, site: string): URL | null {
  try {
    const link = new URL(address);
    return link.origin === (Capacitor.isNativePlatform() ? site : window.location.origin) ? link : null;
  } catch {
    return null;
  }
}

/** In a browser the link is the page's address. It counts once: what the app shows later has no address. */
function takeAddress(): string {
  const address = window.location.href;
  window.history.replaceState(null, '', '/');
  return address;
}
