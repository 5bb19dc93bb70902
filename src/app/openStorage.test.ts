/*
 * Checks which session is left after openStorage has run on a device with given contents. A map
 * takes the place of the device's preferences, and keys with the prefix "secure." are the secure
 * store's entries in it. Each case fills the map, loads the modules and reads the session back
 * through the app's own services.
 */
import { expect, test, vi } from 'vitest';
// The tests import their own anew. On a busy machine the first time takes longer than a test may.
import '#frame/registerServices.ts';

/**
 * Hoisted because Vitest moves vi.mock above the imports, and its factory needs the map.
 */
const device = vi.hoisted(() => new Map<string, string>());
vi.mock('@capacitor/preferences', () => ({
  Preferences: {
    keys: async () => ({ keys: [...device.keys()] }),
    get: async ({ key }: { key: string }) => ({ value: device.get(key) ?? null }),
    set: async ({ key, value }: { key: string; value: string }) => void device.set(key, value),
    remove: async ({ key }: { key: string }) => void device.delete(key),
  },
}));

test.each([
  [
    'after a new installation nobody is signed in, whatever the key store has kept',
    { 'secure.KVX_TOKEN': 'KVX_SESSION=stranger', 'secure.logged_in_id': '7' },
    { token: null, id: null },
  ],
  [
    'after an update the user stays signed in',
    { is_first_launch: 'true', KVX_TOKEN: 'KVX_SESSION=own', 'secure.logged_in_id': '7' },
    { token: 'KVX_SESSION=own', id: '7' },
  ],
])('%s', async (_, kept, expected) => {
  device.clear();
  for (const [key, value] of Object.entries(kept)) device.set(key, value);
  // Without this the second case would get the services and settings that the first has already
  // loaded.
  vi.resetModules();
  const { get } = await import('#frame/locator.ts');
  const { SessionTokenStore } = await import('#frame/network/SessionTokenStore.ts');
  const { UserRepository } = await import('#frame/user/UserRepository.ts');
  const { registerServices } = await import('#frame/registerServices.ts');
  const { openStorage } = await import('./openStorage.ts');
  // Has to come before openStorage, which looks up the user repository through the locator.
  registerServices();
  await openStorage();
  const [token, id] = [await get(SessionTokenStore).readSessionToken(), await get(UserRepository).storedLoggedInId()];
  expect({ token, id }).toEqual(expected);
  expect([...device.keys()]).not.toContain('KVX_TOKEN');
});
