import { Preferences } from '@capacitor/preferences';
import { list, reader, text } from '#data/models/json.ts';

type Value = string | number | boolean | object;

const stored = new Map<string, string>();
const textsFromJson = reader(list(text));

/** The small settings on the device. They are read once at start and answered from memory. */
export const preferences = {
  async load(): Promise<void> {
    const { keys } = await Preferences.keys();
    const values = await Promise.all(keys.map(key => Preferences.get({ key })));
    keys.forEach((key, index) => {
      const value = values[index]?.value;
      if (value != null) stored.set(key, value);
    });
  },

  text: (key: string): string | null => stored.get(key) ?? null,
  flag: (key: string): boolean => stored.get(key) === 'true',
  integer: (key: string): number => Number.parseInt(stored.get(key) ?? '0', 10) || 0,
  texts: (key: string): readonly string[] => preferences.record(key, textsFromJson) ?? [],
  /** An object or a list, as `read` reads it; null when there is none that can be read. */
  record<Content>(key: string, read: (json: unknown) => Content): Content | null {
    try {
      return read(JSON.parse(stored.get(key) ?? 'null'));
    } catch {
      return null;
    }
  },

  /** Answers whether the device has kept the value; in memory it holds at once. */
  async set(key: string, value: Value): Promise<boolean> {
    const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
    stored.set(key, text);
    return Preferences.set({ key, value: text }).then(succeeded, failed);
  },

  async remove(key: string): Promise<boolean> {
    stored.delete(key);
    return Preferences.remove({ key }).then(succeeded, failed);
  },

  /** Removes all that is kept for one user or vehicle, whose id is then part of the key: "payment_of_12". */
  async removeAllOf(id: number): Promise<void> {
    const keys = [...stored.keys()].filter(key => key.split('_').includes(String(id)));
    await Promise.all(keys.map(preferences.remove));
  },
};

const succeeded = () => true;
const failed = () => false;
