import { get } from '#frame/locator.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { stateStore } from '#frame/storage/stateStore.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { secureStore } from '#platform/secureStore.ts';

/** Reads what the device has kept. No request goes out and no holder is made before. */
export async function openStorage(): Promise<void> {
  await Promise.all([stateStore.open(), preferences.load().then(prepareSession)]);
}

async function prepareSession(): Promise<void> {
  // The key store outlives the app: after a new installation it holds the session of whoever had the old one.
  // The name of the mark says the opposite: it is set from the first launch on. Installed apps know it by this one.
  if (!preferences.flag('is_first_launch')) {
    await get(UserRepository).deleteStoredLoggedInId();
    await secureStore.remove('KVX_TOKEN');
    await preferences.set('is_first_launch', true);
  }
  await migrateLegacyToken();
}

/** Older versions kept the session among the plain settings. */
async function migrateLegacyToken(): Promise<void> {
  const token = preferences.text('KVX_TOKEN');
  if (!token) return;
  if (await secureStore.write('KVX_TOKEN', token)) await preferences.remove('KVX_TOKEN');
}
