import { Capacitor } from '@capacitor/core';

export type SettingsPage = 'app' | 'location';

/** Opens the phone's own settings. No page may open those of a browser. */
export async function openSystemSettings(page: SettingsPage): Promise<void> {
  if (!Capacitor.isNativePlatform()) return;
  const { AndroidSettings, IOSSettings, NativeSettings } = await import('capacitor-native-settings');
  await NativeSettings.open({
    optionAndroid: page === 'location' ? AndroidSettings.Location : AndroidSettings.ApplicationDetails,
    // The app's own page is the only one that iOS opens.
    optionIOS: IOSSettings.App,
  });
}
