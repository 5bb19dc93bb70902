/*
 * Sends replies of several shapes through fetchDynamicTexts and storeDynamicTexts and reads them
 * back with textsOf. The download helper stores only what was fetched successfully, so a failed
 * reply leaves the earlier sets alone.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { success } from '#core/Result.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { AppContentLocaleLoader } from './AppContentLocaleLoader.ts';

vi.mock('@capacitor/preferences', () => ({ Preferences: { set: async () => {} } }));

let body: unknown;
const api = { ask: async () => success(body) } as unknown as ApiClient;
const loader = new AppContentLocaleLoader(api);

async function download(sets: unknown) {
  body = sets;
  const result = await loader.fetchDynamicTexts();
  if (result.ok) await loader.storeDynamicTexts(result.value);
  return result;
}

// Storing a reply without sets empties the list, since all tests share one loader.
beforeEach(() => download({}));

test('each language has the set last delivered for it; one that arrives unreadable keeps its earlier one', async () => {
  await download({
    EN: '{"ok":"Fine"}',
    fr: '{"ok":"Bien"}',
    ar: '{"ok":"1"}',
    'ar-x': '{"ok":"2"}',
    '': '{"ok":"3"}',
  });
  // The cut-off French set falls back to the stored one, whereas Arabic is missing from the reply
  // altogether and so is gone.
  await download({ EN: '{"ok":"Good"}', fr: '{"ok":' });
  expect(['en', 'fr', 'ar', 'ru'].map(locale => loader.textsOf(locale))).toEqual([
    { ok: 'Good' },
    { ok: 'Bien' },
    null,
    null,
  ]);
});

test('of two sets for one language the later one counts, and a reply of another form changes nothing', async () => {
  await download({ ar: '{"ok":"1"}', 'ar-x': '{"ok":"2"}' });
  expect(await download(['ar'])).toMatchObject({ ok: false, failure: { message: 'Unexpected response type.' } });
  expect(loader.textsOf('ar')).toEqual({ ok: '2' });
});
