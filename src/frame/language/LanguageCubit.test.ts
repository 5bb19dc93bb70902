/*
 * Runs LanguageCubit with the registered services while the connection is reported as offline. It
 * checks that the texts, the language of requests and the state agree after competing choices, and
 * that a new start finds the choice again.
 */
import { expect, test, vi } from 'vitest';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { get } from '#frame/locator.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import { registerServices } from '#frame/registerServices.ts';
import { stateStore } from '#frame/storage/stateStore.ts';
import { currentTexts } from '#l10n/texts.ts';
import { AppContentLocaleLoader } from './AppContentLocaleLoader.ts';
import { LanguageCubit } from './LanguageCubit.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => true }));

registerServices();

test('of two languages chosen in quick succession the last one counts for texts, requests and the next start', async () => {
  const language = get(LanguageCubit);
  // English is there at once, French has to be fetched.
  await Promise.all([language.applyLanguage('fr', false), language.applyLanguage('en', false)]);
  expect([currentTexts().locale, requestLanguageCode(), language.state.currentLanguage]).toEqual(['en', 'en', 'en']);
});

test.each([
  ['the chosen language', false, 'ar'],
  ['that of the device', true, 'fr'],
])('without a readable state the app starts in %s', async (_, shouldUseDeviceLanguage, shown) => {
  await get(LanguageCubit).applyLanguage('ar', shouldUseDeviceLanguage);
  // Without a stored state the next cubit has to take its initial one from the preferences that
  // applyLanguage wrote.
  await stateStore.clear();
  const appData = get(AppDataCubit);
  // An empty list differs from null, which shows whether the interests were cleared: going from ar
  // to ar keeps them, going from ar to fr clears them.
  appData.setGeneralInterests([]);
  const next = new LanguageCubit(get(AppContentLocaleLoader), appData);
  await next.start('fr-FR');
  expect([currentTexts().locale, requestLanguageCode()]).toEqual([shown, shown]);
  // What was in another language is asked for again.
  expect(appData.state.generalInterests).toEqual(shown === 'ar' ? [] : null);
});
