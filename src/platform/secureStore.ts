import { Capacitor } from '@capacitor/core';
import { Preferences } from '@capacitor/preferences';

/** Keeps the session and the signed-in id apart from the plain settings. */
export interface SecureStore {
  /** Whether other tabs keep their values there, too. */
  readonly isShared: boolean;
  /** Answers null also for what the device can't read any more. */
  read(key: string): Promise<string | null>;
  /** These two answer whether the device has done it, and never throw. Until the app ends it holds in any case. */
  write(key: string, value: string): Promise<boolean>;
  remove(key: string): Promise<boolean>;
  /** Tells when another tab of the browser has changed the value. */
  onChangedElsewhere(key: string, listener: () => void): void;
}

interface Keeper {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<unknown>;
}

const named = (key: string) => `secure.${key}`;

/** A browser has no key store, so there the values lie in the site's own storage under a prefix of their own. */
const browserKeeper: Keeper = {
  get: async key => (await Preferences.get({ key: named(key) })).value,
  set: (key, value) => Preferences.set({ key: named(key), value }),
  remove: key => Preferences.remove({ key: named(key) }),
};

/** Encrypted by Android's key store, or in the keychain of iOS, on this device only: no backup holds them. */
const phoneKeeper: Keeper = {
  async get(key) {
    const { SecureStorage } = await plugin();
    const read = () => SecureStorage.get(key, false);
    // A busy key store refuses for a moment. Who is taken for a stranger then would be signed out.
    const readAgain = () => new Promise(resolve => setTimeout(resolve, 300)).then(read);
    const value = await read()
      .catch(readAgain)
      .catch(() => null);
    return typeof value === 'string' ? value : null;
  },
  async set(key, value) {
    const { KeychainAccess, SecureStorage } = await plugin();
    await SecureStorage.set(key, value, false, false, KeychainAccess.afterFirstUnlockThisDeviceOnly);
  },
  remove: async key => (await plugin()).SecureStorage.remove(key),
};

const plugin = () => import('@aparajita/capacitor-secure-storage');

const keeper = Capacitor.isNativePlatform() ? phoneKeeper : browserKeeper;

/** What a full device has no room for, and null for what it keeps though it should forget it. */
const unkept = new Map<string, string | null>();

export const secureStore: SecureStore = {
  isShared: !Capacitor.isNativePlatform(),

  async read(key) {
    const value = unkept.get(key);
    return value === undefined ? keeper.get(key) : value;
  },
  write: (key, value) => change(key, value),
  remove: key => change(key, null),

  onChangedElsewhere: (key, listener) =>
    window.addEventListener('storage', event => event.key === `CapacitorStorage.${named(key)}` && listener()),
};

async function change(key: string, value: string | null): Promise<boolean> {
  try {
    await (value === null ? keeper.remove(key) : keeper.set(key, value));
    unkept.delete(key);
    return true;
  } catch {
    unkept.set(key, value);
    return false;
  }
}
