import { Preferences } from '@capacitor/preferences';

/**
 * Keeps the session and the signed-in id apart from the plain settings.
 *
 * A browser has no key store, so there the values lie in the site's own storage under a prefix of their own;
 * the phone shell brings the encrypted one.
 */
export interface SecureStore {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

const named = (key: string) => `secure.${key}`;

export const secureStore: SecureStore = {
  read: async key => (await Preferences.get({ key: named(key) })).value,
  write: (key, value) => Preferences.set({ key: named(key), value }),
  remove: key => Preferences.remove({ key: named(key) }),
};
