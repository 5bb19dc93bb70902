/*
 * Compares the tables of all languages with English, and checks how values get into the app's own
 * texts and into downloaded ones. The current texts are state of the module that all tests share:
 * a test that changes them goes through `withDownloaded`, and the hook after each test puts the
 * first state back.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { correctedTable } from './english.ts';
import { type LocaleCode, loadLocale, supportedLocale, supportedLocales } from './locales.ts';
import type { TextTable } from './TextTable.ts';
import { currentTexts, type DownloadedTexts, setCurrentTexts, type TextKey, text } from './texts.ts';

/**
 * Read before any test has changed it: English, with nothing downloaded.
 */
const initial = currentTexts();
afterEach(() => setCurrentTexts(initial));

const tables = new Map<LocaleCode, TextTable>();
beforeAll(async () => {
  for (const locale of supportedLocales) tables.set(locale, (await loadLocale(locale)).table);
});

const withDownloaded = (downloaded: DownloadedTexts) => setCurrentTexts({ ...initial, downloaded });

test('every language has every text, with the same places to fill as in English', () => {
  const english = Object.entries(initial.table);
  // Sorted, because a translation may name the values in another order. Repeated places count: one
  // that English has twice must be there twice.
  const places = (value: string) => value.match(/\{[1-3]\}/g)?.sort() ?? [];
  for (const [locale, table] of tables) {
    // Compares lists, so the keys must also stand in the same order as in English.
    expect(Object.keys(table), locale).toEqual(english.map(([key]) => key));
    for (const [key, value] of english) {
      expect(places(table[key as TextKey]), `${locale} ${key}`).toEqual(places(value));
    }
  }
});

test('no French line begins with a question mark', () => {
  // The no-break space keeps the mark on the line of the last word.
  expect(tables.get('fr')?.forgotPasswordButton).toBe('Mot de passe oublié\u00a0?');
});

test('what a table leaves in English is said as elsewhere in that table', () => {
  const azerbaijani = { ...initial.table, cancel: 'Ləğv edin' };
  expect(correctedTable(azerbaijani, {}).cancelEnglish).toBe('Ləğv edin');
});

test('values are put in as they are', () => {
  // Places are filled in a single pass by a function, so neither `{2}` nor `$&` within a value is
  // replaced in its turn.
  expect(text('faqEmailBody', 'a {2} $& {3}', 'q', 'x')).toContain('a {2} $& {3}');
  expect(text('passwordInfoNew')).toContain('{ }');
});

// A blank download gives way to the app's own text. Otherwise the values x and y are lined up as
// x, y, y, which fills `{a}{b}{c}{d}` to `xyy{d}`. In `{{a}}` the match runs from the first brace
// to the first closing one, so one brace is left over.
test.each<[downloaded: string, values: string[], shown: string]>([
  [' ', ['Vesmar', 'Mic'], 'Vesmar does not have access to your Mic. To enable access, tap settings > Mic.'],
  ['First\\nSecond', ['A', 'B'], 'First\nSecond'],
  ['{b} before {a}', ['x\\n{c}', 'y'], 'x\\n{c} before y'],
  ['{a}{b}{c}{d}', ['x', 'y'], 'xyy{d}'],
  ['{} {{a}}', ['x', 'y'], '{} x}'],
])('the downloaded text %j with %j shows %j', (downloaded, [first = '', second = ''], shown) => {
  // The English sentence names the second value twice.
  withDownloaded({ enablePermissionMessage: downloaded });
  expect(text('enablePermissionMessage', first, second)).toBe(shown);
});

test('some texts are downloaded under another key, "status" never is', () => {
  withDownloaded({ 'View more info': 'More', labelViewMore: 'no', status: 'no', toString: 1 });
  expect([text('labelViewMore'), text('status')]).toEqual(['More', 'Status']);
});

test.each([
  ['ckb-IQ', 'ku'],
  ['fr_FR', 'fr'],
  ['de', 'en'],
  ['', 'en'],
])('a device set to %j starts in %j', (name, locale) => {
  expect(supportedLocale(name)).toBe(locale);
});
