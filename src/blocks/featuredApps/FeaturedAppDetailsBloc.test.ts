/*
 * Runs OpenFeaturedAppEvent through the real bloc on Android, iOS and the web, and checks which
 * addresses are tried and in what order. The module that opens links is replaced by a recorder, so
 * the code between the bloc and that module is exercised too. Each row gives the platform, the
 * backend's record, the addresses that open as apps, and the addresses expected to be asked for.
 */
import { Capacitor } from '@capacitor/core';
import { expect, test, vi } from 'vitest';
import { featuredAppFromJson } from '#data/models/featuredApp.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { FeaturedAppDetailsBloc } from './FeaturedAppDetailsBloc.ts';
import type { FeaturedAppsRepository } from './FeaturedAppsRepository.ts';

/**
 * Hoisted because vitest moves vi.mock above the imports, and the mock's function has to find this
 * object.
 */
const present = vi.hoisted(() => ({ apps: [''], asked: [] as string[] }));
vi.mock('#platform/links.ts', () => ({
  openOutside: async (address: string) => {
    present.asked.push(address);
    // A store address opens everywhere, an app's address only where the row lists it as installed.
    return address.startsWith('https:') || present.apps.includes(address);
  },
}));

const named = { ios_scheme_name: 'owner-remote', android_package_name: 'com.example.remote' };
const sold = { ios_store_url: 'https://ios.example.com', android_store_url: 'https://android.example.com' };

test.each([
  ['android', { ...named, ...sold }, ['com.example.remote'], ['com.example.remote']],
  ['ios', { ...named, ...sold }, ['owner-remote://'], ['owner-remote://']],
  ['android', { ...named, ...sold }, [], ['com.example.remote', 'https://android.example.com']],
  ['ios', { ...named, ...sold }, [], ['owner-remote://', 'https://ios.example.com']],
  ['android', sold, [], ['https://android.example.com']],
  ['ios', { android_package_name: 'com.example.remote' }, ['com.example.remote'], []],
  ['web', { ...named, ...sold }, [], ['https://android.example.com']],
])('on %s, the app opens or else its store, or the user hears of it: %#', async (platform, record, apps, addresses) => {
  vi.spyOn(Capacitor, 'getPlatform').mockReturnValue(platform);
  vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(platform !== 'web');
  // The strip is shared by the rows, so a message from an earlier one must go first.
  messageStrip.hide();
  Object.assign(present, { apps, asked: [] });
  const analytics = { executeEvent: () => undefined } as unknown as AnalyticsService;
  const app = featuredAppFromJson({ id: 31, ...record });
  new FeaturedAppDetailsBloc(app, {} as FeaturedAppsRepository, analytics).add({ type: 'OpenFeaturedAppEvent' });
  // A timer fires after the pending promise callbacks, by which time the handler has tried its
  // last address.
  await new Promise(resolve => setTimeout(resolve));
  expect(present.asked).toEqual(addresses);
  // A message is due exactly when nothing could be asked for, as on iOS with just an Android
  // package name.
  expect(messageStrip.state === null).toBe(addresses.length > 0);
});
