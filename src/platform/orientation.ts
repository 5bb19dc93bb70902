import { Capacitor } from '@capacitor/core';
import { ScreenOrientation } from '@capacitor/screen-orientation';

/** Tablets and browsers turn as they are held. */
export function holdPhoneUpright(): void {
  if (isPhone()) lock('portrait');
}

/** Lets the screen follow the device only this far, until the answered function is called. Most browsers refuse. */
export function limitOrientation(orientation: 'any' | 'portrait'): () => void {
  lock(orientation);
  return () => (isPhone() ? lock('portrait') : void ScreenOrientation.unlock().catch(() => undefined));
}

const isPhone = (): boolean => Capacitor.isNativePlatform() && Math.min(screen.width, screen.height) < 600;

function lock(orientation: 'any' | 'portrait'): void {
  ScreenOrientation.lock({ orientation }).catch(() => undefined);
}
