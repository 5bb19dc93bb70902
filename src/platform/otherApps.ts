import { AppLauncher } from '@capacitor/app-launcher';
import { Capacitor } from '@capacitor/core';
import { isApplePhone } from './device.ts';
import { openOutside } from './links.ts';

/** Another app of the phone: Android knows it by its package, iOS by the scheme of its links. */
export interface OtherApp {
  readonly androidPackage: string | null;
  readonly scheme: string | null;
}

/** A browser can't tell. */
export async function isAppInstalled(app: OtherApp): Promise<boolean> {
  const url = addressOf(app);
  if (!url) return false;
  try {
    return (await AppLauncher.canOpenUrl({ url })).value;
  } catch {
    return false;
  }
}

/** Answers whether it was there. */
export async function openApp(app: OtherApp): Promise<boolean> {
  const url = addressOf(app);
  return url !== null && openOutside(url);
}

function addressOf({ androidPackage, scheme }: OtherApp): string | null {
  if (!Capacitor.isNativePlatform()) return null;
  // Android's launcher would take any address or action for a package, too.
  if (!isApplePhone()) return androidPackage && /^[a-z]\w*(\.[a-z]\w*)+$/i.test(androidPackage) ? androidPackage : null;
  const [name] = scheme?.match(/^[a-z][a-z\d+.-]*/i) ?? [];
  return name ? `${name}://` : null;
}
