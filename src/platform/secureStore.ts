import { Preferences } from '@capacitor/preferences';

/**
 * Keeps the session and the signed-in id apart from the plain settings.
 *
 * A browser has no key store, so there the values lie in the site's own storage under a prefix of their own;
 * the phone shell brings the encrypted one.
 */
export interface SecureStore {
  read(key: string): Promise<string | null>;
  /** Answers whether the device has kept the value; until the app ends it holds in any case. */
  write(key: string, value: string): Promise<boolean>;
  remove(key: string): Promise<void>;
  /** Tells when another tab of the browser has changed the value. */
  onChangedElsewhere(key: string, listener: () => void): void;
}

const named = (key: string) => `secure.${key}`;

/** What a full device has no room for. */
const unkept = new Map<string, string>();

export const secureStore: SecureStore = {
  read: async key => unkept.get(key) ?? (await Preferences.get({ key: named(key) })).value,

  async write(key, value) {
    try {
      await Preferences.set({ key: named(key), value });
      unkept.delete(key);
      return true;
    } catch {
      unkept.set(key, value);
      return false;
    }
  },

  async remove(key) {
    unkept.delete(key);
    await Preferences.remove({ key: named(key) });
  },

  onChangedElsewhere: (key, listener) =>
    window.addEventListener('storage', event => event.key === `CapacitorStorage.${named(key)}` && listener()),
};
