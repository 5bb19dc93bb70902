import { expect, test, vi } from 'vitest';
import { get } from '#frame/locator.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import { registerServices } from '#frame/registerServices.ts';
import { currentTexts } from '#l10n/texts.ts';
import { LanguageCubit } from './LanguageCubit.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => true }));

test('of two languages chosen in quick succession the last one counts for texts, requests and the next start', async () => {
  registerServices();
  const language = get(LanguageCubit);
  // English is there at once, French has to be fetched.
  await Promise.all([language.changeLanguage('fr'), language.changeLanguage('en')]);
  expect([currentTexts().locale, requestLanguageCode(), language.state.currentLanguage]).toEqual(['en', 'en', 'en']);
});
