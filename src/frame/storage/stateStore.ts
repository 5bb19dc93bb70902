import { Capacitor } from '@capacitor/core';
import { Directory, Encoding, Filesystem } from '@capacitor/filesystem';
import { dequal } from 'dequal';
import { storageTokenOf } from './legacyState.ts';
import { type StorageToken, storageTokens } from './tokens.ts';

const home = Directory.Library;
/** Where earlier versions kept all states in one file, the likelier place first. */
const earlierFiles = () => [
  { path: 'app_state.json', directory: home },
  { path: 'app_state_backup.json', directory: home },
  // Android would ask the user for access: there, the documents are his own.
  ...(Capacitor.getPlatform() === 'ios'
    ? [Directory.Documents, Directory.Cache].map(directory => ({ path: 'app_state.json', directory }))
    : []),
];

type Entries = Record<string, unknown>;

let entries: Entries = {};
let writing: Promise<void> | null = null;
const changed = new Set<string>();

/** The last states of the app-wide holders, a JSON file for each. Read once at start, answered from memory. */
export const stateStore = {
  async open(): Promise<void> {
    const tokens = Object.values(storageTokens);
    const states = await Promise.all(tokens.map(readState));
    entries = Object.fromEntries(
      tokens.flatMap((token, index) => (states[index] == null ? [] : [[token, states[index]]])),
    );
    if (Object.keys(entries).length === 0) await takeOverEarlier();
  },

  read: (token: StorageToken): unknown => entries[token],

  /** What hasn't changed here may have changed in another tab since. */
  write(token: StorageToken, state: unknown): void {
    if (dequal(entries[token], state)) return;
    entries[token] = state;
    void save([token]);
  },

  async clear(except: readonly StorageToken[] = []): Promise<void> {
    const cleared = Object.keys(entries).filter(token => !(except as readonly string[]).includes(token));
    for (const token of cleared) delete entries[token];
    await Promise.all([save(cleared), deleteEarlier()]);
  },
};

/** One write at a time; what changes meanwhile is written right after it. */
function save(tokens: readonly string[]): Promise<void> {
  for (const token of tokens) changed.add(token);
  writing ??= (async () => {
    // Else `writing` would be set after the end, and for good, when there is nothing to write.
    await null;
    for (const token of changed) {
      changed.delete(token);
      await replaceState(token).catch(() => undefined);
    }
    writing = null;
  })();
  return writing;
}

const fileOf = (token: string) => ({ path: `app_state/${token}.json`, directory: home });
/** Not yet in its place. */
const newFileOf = (token: string) => ({ path: `app_state/${token}.new.json`, directory: home });

async function replaceState(token: string): Promise<void> {
  if (!(token in entries)) return deleteState(token);
  // A full device has room once the former state is gone, which no longer holds in any case.
  await writeState(token).catch(() => deleteState(token).then(() => writeState(token)));
}

async function deleteState(token: string): Promise<void> {
  await Promise.allSettled([fileOf(token), newFileOf(token)].map(file => Filesystem.deleteFile(file)));
}

async function writeState(token: string): Promise<void> {
  const file = fileOf(token);
  const content = { data: JSON.stringify(entries[token]), encoding: Encoding.UTF8, recursive: true };
  if (Capacitor.getPlatform() === 'web') {
    await Filesystem.writeFile({ ...file, ...content });
    return;
  }
  // A phone may stop in the middle of a file: one of the two is whole at any time.
  const newFile = newFileOf(token);
  await Filesystem.writeFile({ ...newFile, ...content });
  await Filesystem.rename({ from: newFile.path, to: file.path, directory: home, toDirectory: home });
}

const readState = async (token: string): Promise<unknown> =>
  (await readJson(fileOf(token))) ?? (Capacitor.getPlatform() === 'web' ? null : readJson(newFileOf(token)));

async function takeOverEarlier(): Promise<void> {
  for (const file of earlierFiles()) {
    const earlier = await readJson(file);
    if (!isObject(earlier)) continue;
    entries = withCurrentTokens(earlier);
    try {
      for (const token of Object.keys(entries)) await writeState(token);
      await deleteEarlier();
    } catch {
      // A full device has no room for it: the earlier file is taken over again at the next start.
    }
    return;
  }
}

const deleteEarlier = () => Promise.allSettled(earlierFiles().map(file => Filesystem.deleteFile(file)));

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

async function readJson(file: { path: string; directory: Directory }): Promise<unknown> {
  try {
    const { data } = await Filesystem.readFile({ ...file, encoding: Encoding.UTF8 });
    return JSON.parse(String(data));
  } catch {
    return null;
  }
}

function isObject(value: unknown): value is Entries {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
