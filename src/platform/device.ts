import { Capacitor } from '@capacitor/core';

/** The language to which the device is set, for example "fr-CH". */
export const deviceLocaleName = (): string => navigator.languages[0] ?? navigator.language;

/** The system that the app runs on, for example "Android 14". */
export function osVersionText(): string {
  const [android] = navigator.userAgent.match(/Android [\d.]+/) ?? [];
  return android ?? navigator.userAgent.match(/\(([^;)]+)/)?.[1] ?? '';
}

/** Or a tablet of the same kind. */
export const isApplePhone = (): boolean => Capacitor.getPlatform() === 'ios';
