import { Capacitor } from '@capacitor/core';
import type { DevicePosition } from './geolocation.ts';
import { openOutside } from './links.ts';
import { isAppInstalled } from './otherApps.ts';

/** Outside map apps. */
export type LocatorNavigateOption = keyof typeof mapApps;

/** For each its Android package, its scheme on iOS, and an address that the app opens, or else its web page. */
const mapApps = {
  apple: {
    androidPackage: null,
    scheme: 'maps://',
    address: (position: string) => `https://maps.apple.com/?ll=${position}&q=${position}`,
  },
  waze: {
    androidPackage: 'com.waze',
    scheme: 'waze://',
    address: (position: string) => `https://waze.com/ul?ll=${position}`,
  },
  googleMap: {
    androidPackage: 'com.google.android.apps.maps',
    scheme: 'comgooglemaps://',
    address: (position: string) => `https://www.google.com/maps/search/?api=1&query=${position}`,
  },
  here: {
    androidPackage: 'com.here.app.maps',
    scheme: 'here-location://',
    address: (position: string) => `https://share.here.com/l/${position}`,
  },
};

/** In a browser each opens as a web page, and so does Google's on a phone that has none of them. */
export async function installedNavigationApps(): Promise<readonly LocatorNavigateOption[]> {
  const all = Object.keys(mapApps) as LocatorNavigateOption[];
  if (!Capacitor.isNativePlatform()) return all;
  const answers = await Promise.all(all.map(app => isAppInstalled(mapApps[app])));
  const installed = all.filter((_, index) => answers[index]);
  return installed.length ? installed : ['googleMap'];
}

/** Where a postal address is shown on a map: in the app, where there is one, else on the web. */
export const mapSearchAddress = (address: string): string => mapApps.googleMap.address(encodeURIComponent(address));

/** Opens an outside map app with a mark at a position. */
export function openMapApp(app: LocatorNavigateOption, { latitude, longitude }: DevicePosition): Promise<boolean> {
  return openOutside(mapApps[app].address(encodeURIComponent(`${latitude},${longitude}`)));
}
