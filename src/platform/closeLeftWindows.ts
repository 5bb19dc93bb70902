import { isApplePhone } from './device.ts';

/**
 * When memory is short, iOS ends the app's web part alone, say while the user approves a payment in his bank's app. It
 * starts anew, but outside content stays above it.
 */
export async function closeLeftWindows(): Promise<void> {
  if (!isApplePhone()) return;
  const { InAppBrowser } = await import('@capgo/capacitor-inappbrowser');
  // It refuses when nothing is open any more.
  const closeNext = (): Promise<void> => InAppBrowser.close().then(closeNext);
  await closeNext().catch(() => undefined);
}
