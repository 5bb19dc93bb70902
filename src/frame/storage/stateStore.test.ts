/*
 * Runs the state store against a file system kept in a map, so that a test can lay out files,
 * limit the room or switch the platform and then compare what is left. The map and the store's
 * entries in memory outlive a test: the second test clears what the first one opened, so their
 * order matters. Emptying the map leaves the entries as they are. Awaiting `clear` also serves to
 * wait, because it ends only after the pending writes.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { storageTokens } from './tokens.ts';

/** The device's files: "DIRECTORY/path" to content. */
const files = new Map<string, string>();
/** In letters. */
let room = Number.POSITIVE_INFINITY;

let platform = 'ios';
vi.mock('@capacitor/core', () => ({ Capacitor: { getPlatform: () => platform } }));
vi.mock('@capacitor/filesystem', () => ({
  Directory: { Library: 'LIBRARY', Documents: 'DOCUMENTS', Cache: 'CACHE' },
  Encoding: { UTF8: 'utf8' },
  Filesystem: {
    async readFile({ path, directory }: { path: string; directory: string }) {
      const data = files.get(`${directory}/${path}`);
      // `readJson` turns this rejection into null, which is how the store learns that a file is
      // missing.
      if (data === undefined) throw new Error('File does not exist.');
      return { data };
    },
    async writeFile({ path, directory, data }: { path: string; directory: string; data: string }) {
      // The former content counts even when the same path is written. In JSON, "old" and "new"
      // take 5 letters each with their quotes, so with room for 5 the new one fits only after the
      // old file is deleted.
      if ([...files.values(), data].join('').length > room) throw new Error('No room.');
      files.set(`${directory}/${path}`, data);
    },
    async rename({ from, to, directory }: { from: string; to: string; directory: string }) {
      files.set(`${directory}/${to}`, files.get(`${directory}/${from}`) ?? '');
      files.delete(`${directory}/${from}`);
    },
    async deleteFile({ path, directory }: { path: string; directory: string }) {
      files.delete(`${directory}/${path}`);
    },
  },
}));

const { stateStore } = await import('./stateStore.ts');
const { user, language, localization, badgeCount } = storageTokens;

const fileOf = (token: string) => `LIBRARY/app_state/${token}.json`;
const kept = () => Object.fromEntries([...files].map(([path, data]) => [path, JSON.parse(data)]));

test('the state file of an earlier version moves home, one file a state, under the present names', async () => {
  files.set(
    'DOCUMENTS/app_state.json',
    JSON.stringify({
      UserDataCubit: { loggedInID: 7 },
      languages: { LanguageCubitlanguage_cubic: { currentLanguage: 'ar' } },
      localization_cubic: { version: 3 },
      notification_badge: { version: 3.0 },
    }),
  );
  // No state has a file of its own yet, so `open` turns to the earlier places, on iOS the
  // documents too. `loggedInID` gives away the user, the wrapper inside gives away the language,
  // and the old key decides between the two bare versions.
  await stateStore.open();
  expect(kept()).toEqual({
    [fileOf(user)]: { loggedInID: 7 },
    [fileOf(language)]: { currentLanguage: 'ar' },
    [fileOf(localization)]: { version: 3 },
    [fileOf(badgeCount)]: { version: 3 },
  });
});

test('clearing keeps what belongs to the device, and leaves nothing else to a later start', async () => {
  files.set('LIBRARY/app_state.json', '{}');
  await stateStore.clear([language]);
  // Nothing is left to write this time. An empty save has to end like any other, or the writes of
  // the tests below would never reach the map.
  await stateStore.clear([language]);
  expect([...files.keys()]).toEqual([fileOf(language)]);
});

test('a change writes its own state only, and what changes meanwhile is written too', async () => {
  files.clear();
  stateStore.write(user, 1);
  stateStore.write(user, 2);
  // Both entries are kept, so this just waits for the write under way. The language is still in
  // memory, but gets no file because it hasn't changed.
  await stateStore.clear([user, language]);
  expect(kept()).toEqual({ [fileOf(user)]: 2 });
});

test.each([
  ['takes the place of the former one', 5, { [fileOf(user)]: 'new' }],
  ['leaves nothing of it where there is no room at all', 0, {}],
])('on a full device a state %s', async (_, letters, left) => {
  files.clear();
  stateStore.write(user, 'old');
  await stateStore.clear([user]);
  room = letters;
  onTestFinished(() => {
    room = Number.POSITIVE_INFINITY;
  });
  stateStore.write(user, 'new');
  // With room for 0 letters the second try fails as well, when the former file is already gone.
  await stateStore.clear([user]);
  expect(kept()).toEqual(left);
});

test('a state whose file was being replaced is found beside its place', async () => {
  files.clear();
  files.set(fileOf(language), '{"a":');
  files.set(fileOf(user).replace('.json', '.new.json'), '3');
  await stateStore.open();
  // The user's own file is missing, so the one beside it is read. The language's file breaks off,
  // which counts as no state.
  expect([stateStore.read(user), stateStore.read(language)]).toEqual([3, undefined]);
});

test("on Android the first start leaves the user's own files alone", async () => {
  platform = 'android';
  files.clear();
  files.set('DOCUMENTS/app_state.json', '{"UserDataCubit":{"loggedInID":7}}');
  await stateStore.open();
  expect(stateStore.read(user)).toBeUndefined();
  expect([...files.keys()]).toEqual(['DOCUMENTS/app_state.json']);
});
