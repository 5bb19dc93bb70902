import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';

/** Pages are left by their own buttons: the phone's or the browser's back does nothing by itself. */
export function holdBackButton(): void {
  if (Capacitor.isNativePlatform()) {
    void App.addListener('backButton', () => undefined);
    return;
  }
  // Back leads to an entry of our own, from which the app steps forward again.
  const stepForward = () => window.history.pushState(null, '');
  stepForward();
  window.addEventListener('popstate', stepForward);
  // Browsers pass over entries that a page has added before the user touched it.
  window.addEventListener('pointerdown', stepForward, { once: true });
}
