import { expect, test, vi } from 'vitest';

/** The device's files: "DIRECTORY/path" to content. */
const files = new Map<string, string>();

let platform = 'ios';
vi.mock('@capacitor/core', () => ({ Capacitor: { getPlatform: () => platform } }));
vi.mock('@capacitor/filesystem', () => ({
  Directory: { Library: 'LIBRARY', Documents: 'DOCUMENTS', Cache: 'CACHE' },
  Encoding: { UTF8: 'utf8' },
  Filesystem: {
    async readFile({ path, directory }: { path: string; directory: string }) {
      const data = files.get(`${directory}/${path}`);
      if (data === undefined) throw new Error('File does not exist.');
      return { data };
    },
    async writeFile({ path, directory, data }: { path: string; directory: string; data: string }) {
      files.set(`${directory}/${path}`, data);
    },
    async deleteFile({ path, directory }: { path: string; directory: string }) {
      files.delete(`${directory}/${path}`);
    },
  },
}));

const { stateStore } = await import('./stateStore.ts');

test('the state file of an earlier version moves home under the present names', async () => {
  files.set(
    'DOCUMENTS/app_state.json',
    JSON.stringify({
      UserDataCubit: { loggedInID: 7 },
      languages: { LanguageCubitlanguage_cubic: { currentLanguage: 'ar' } },
      localization_cubic: { version: 3 },
      notification_badge: { version: 3.0 },
      someoneElse: { a: 1 },
    }),
  );
  await stateStore.open();
  const expected = {
    UserDataCubituser_data_cubic: { loggedInID: 7 },
    LanguageCubitlanguage_cubic: { currentLanguage: 'ar' },
    LocalizationCubitlocalization_cubic: { version: 3 },
    NotificationBadgeCountCubitnotification_badge_count_cubic: { version: 3 },
    someoneElse: { a: 1 },
  };
  expect(JSON.parse(files.get('LIBRARY/app_state.json') ?? '')).toEqual(expected);
  expect(files.has('DOCUMENTS/app_state.json')).toBe(false);
});

test('clearing keeps what belongs to the device', async () => {
  stateStore.write('user', 1);
  stateStore.write('language', 'ar');
  await stateStore.clear(['language']);
  expect(JSON.parse(files.get('LIBRARY/app_state.json') ?? '')).toEqual({ language: 'ar' });
});

test('what changes while the file is being written is written too', async () => {
  stateStore.write('a', 1);
  stateStore.write('a', 2);
  await stateStore.clear(['a']);
  expect(files.get('LIBRARY/app_state.json')).toBe('{"a":2}');
});

test('a file that was cut off gives way to its backup, and without one the app starts afresh', async () => {
  files.set('LIBRARY/app_state.json', '{"a":');
  await stateStore.open();
  expect(stateStore.read('a')).toBe(2);
  files.set('LIBRARY/app_state_backup.json', '');
  await stateStore.open();
  expect(stateStore.read('a')).toBeUndefined();
});

test("on Android the first start leaves the user's own files alone", async () => {
  platform = 'android';
  files.clear();
  files.set('DOCUMENTS/app_state.json', '{"a":1}');
  await stateStore.open();
  expect(stateStore.read('a')).toBeUndefined();
  expect([...files.keys()]).toEqual(['DOCUMENTS/app_state.json']);
});
