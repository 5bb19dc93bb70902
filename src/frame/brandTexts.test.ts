/*
 * Checks that the full title stands in the English sentence, but only the brand's name in Arabic
 * and French, which say "app" themselves.
 */
import { expect, test } from 'vitest';
import { loadAppTexts } from '#l10n/loadAppTexts.ts';
import { textAboutApp } from './brandTexts.ts';

test.each([
  ['en', 'use the Vesmar Dezo App ORANTH as'],
  ['ar', 'استخدام تطبيق Vesmar.'],
  ['fr', "utiliser l'application Vesmar."],
] as const)('in %s no sentence says "app" twice for the app', async (locale, part) => {
  await loadAppTexts(locale, null);
  expect(textAboutApp('noInternetMessage')).toContain(part);
});
