import { ScreenOrientation } from '@capacitor/screen-orientation';

/** Lets the screen follow the device only this far, until the answered function is called. Most browsers refuse. */
export function limitOrientation(orientation: 'any' | 'portrait'): () => void {
  ScreenOrientation.lock({ orientation }).catch(() => undefined);
  return () => void ScreenOrientation.unlock().catch(() => undefined);
}
