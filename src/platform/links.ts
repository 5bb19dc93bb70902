import { Capacitor } from '@capacitor/core';

/**
 * Hands an address to whatever on the device opens it: browser, dialler, mail, store, another app.
 * Answers whether there was one.
 */
export async function openOutside(address: string): Promise<boolean> {
  if (Capacitor.isNativePlatform()) return openOnPhone(address);
  // A browser doesn't tell what it can open beyond these.
  const [scheme] = address.match(/^(https?|mailto|tel|sms):/i) ?? [];
  if (!scheme) return false;
  if (scheme.toLowerCase().startsWith('http')) openWindow(address);
  else if (import.meta.env.APP_STAND_IN) openWindow(demoPageOf(address));
  else window.location.assign(address);
  return true;
}

const openWindow = (address: string) => window.open(address, '_blank', 'noopener');

/** A demo calls nobody. In a browser without a window, the question about the dialler would also stop the page for good. */
const demoPageOf = (address: string) =>
  `/api/pages/outside?${new URLSearchParams({ locale: document.documentElement.lang, address })}`;

async function openOnPhone(address: string): Promise<boolean> {
  try {
    const { AppLauncher } = await import('@capacitor/app-launcher');
    return (await AppLauncher.openUrl({ url: address })).completed;
  } catch {
    return false;
  }
}
