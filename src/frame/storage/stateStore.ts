import { Capacitor } from '@capacitor/core';
import { Directory, Encoding, Filesystem } from '@capacitor/filesystem';
import { storageTokenOf } from './legacyState.ts';

const file = 'app_state.json';
/** Written after the file itself: one of the two is whole whenever the device stops. */
const backup = 'app_state_backup.json';
const home = Directory.Library;
/** Where earlier versions kept the file, the likelier place first. */
const earlierHomes = [Directory.Documents, Directory.Cache];

type Entries = Record<string, unknown>;

let entries: Entries = {};
let writing: Promise<void> | null = null;
let changedSince = false;

/** The last states of the app-wide holders, one JSON file on the device. Read once at start, answered from memory. */
export const stateStore = {
  async open(): Promise<void> {
    entries = (await readEntries(home)) ?? (await readEntries(home, backup)) ?? (await takeOverEarlier());
  },

  read: (token: string): unknown => entries[token],

  write(token: string, state: unknown): void {
    entries[token] = state;
    void save();
  },

  async clear(except: readonly string[] = []): Promise<void> {
    entries = Object.fromEntries(Object.entries(entries).filter(([token]) => except.includes(token)));
    await save();
  },
};

/** One write at a time; what changes meanwhile is written right after it. */
function save(): Promise<void> {
  changedSince = true;
  writing ??= (async () => {
    while (changedSince) {
      changedSince = false;
      await writeEntries().catch(() => undefined);
    }
    writing = null;
  })();
  return writing;
}

async function writeEntries(): Promise<void> {
  const data = JSON.stringify(entries);
  for (const path of [file, backup]) {
    await Filesystem.writeFile({ path, directory: home, data, encoding: Encoding.UTF8, recursive: true });
  }
}

async function takeOverEarlier(): Promise<Entries> {
  // Android would ask the user for access: there, the documents are his own.
  if (Capacitor.getPlatform() !== 'ios') return {};
  for (const directory of earlierHomes) {
    const earlier = await readEntries(directory);
    if (!earlier) continue;
    entries = withCurrentTokens(earlier);
    try {
      await writeEntries();
      await Filesystem.deleteFile({ path: file, directory });
    } catch {
      // A full device has no room for it: the earlier file is taken over again at the next start.
    }
    return entries;
  }
  return {};
}

/** Earlier versions named the entries otherwise and put some into a wrapper under their present name. */
function withCurrentTokens(earlier: Entries): Entries {
  const renamed: Entries = {};
  const alreadyCurrent = Object.entries(earlier).filter(([key, state]) => storageTokenOf(key, state) === key);
  for (const [key, state] of [...alreadyCurrent, ...Object.entries(earlier)]) {
    const token = storageTokenOf(key, state) ?? key;
    if (!(token in renamed)) renamed[token] = isObject(state) && token in state ? state[token] : state;
  }
  return renamed;
}

async function readEntries(directory: Directory, path = file): Promise<Entries | null> {
  try {
    const { data } = await Filesystem.readFile({ path, directory, encoding: Encoding.UTF8 });
    const read: unknown = JSON.parse(String(data));
    return isObject(read) ? read : null;
  } catch {
    return null;
  }
}

function isObject(value: unknown): value is Entries {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
