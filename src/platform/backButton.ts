import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';

/** Pages are left by their own buttons: the phone's or the browser's back does no more than what it is given. */
export function holdBackButton(onBack: () => void): void {
  if (Capacitor.isNativePlatform()) {
    void App.addListener('backButton', onBack);
    return;
  }
  // Back leads to an entry of our own, from which the app steps forward again.
  const stepForward = () => window.history.pushState(null, '');
  stepForward();
  window.addEventListener('popstate', () => {
    stepForward();
    onBack();
  });
  // Browsers pass over entries that a page has added before the user touched it.
  window.addEventListener('pointerdown', stepForward, { once: true });
}
