/*
 * Checks dates, counted days and lists against the texts of a loaded language. Each test awaits
 * loadAppTexts first, because the functions under test take their language from that shared state
 * and not from an argument.
 */
import { expect, test } from 'vitest';
import { countedDays } from './countedDays.ts';
import { formatDateTime } from './formatDateTime.ts';
import { listText } from './listText.ts';
import { loadAppTexts } from './loadAppTexts.ts';

// English alone pads the day and puts the month first. Kurdish has English names but the day
// first, and the last three count to 24 hours.
test.each([
  ['en', 'Tuesday, Jan 05, 2027, 09:30\u00A0PM'],
  ['ar', 'الثلاثاء، 5 يناير 2027، 09:30\u00A0م'],
  ['ku', 'Tuesday, 5 Jan 2027, 09:30\u00A0PM'],
  ['fr', 'mardi, 5 janv. 2027, 21:30'],
  ['az', 'Çərşənbə axşamı, 5 yan 2027, 21:30'],
  ['hy', 'երեքշաբթի, 5 հնվ 2027, 21:30'],
] as const)('a moment in %s', async (locale, text) => {
  // The texts must be in place before formatting, or the previous row's language would still
  // apply.
  await loadAppTexts(locale, null);
  // Month 0 is January. The parts are local time, so the result does not depend on the machine's
  // time zone.
  expect(formatDateTime(new Date(2027, 0, 5, 21, 30))).toBe(text);
});

test('Arabic counts days in three ways', async () => {
  await loadAppTexts('ar', null);
  // One, few and above ten: the last form comes from manyDays.
  expect([1, 3, 11].map(countedDays)).toEqual(['1 يوم', '3 أيام', '11 يومًا']);
});

test('the comma is that of the script, whatever the language of the app', async () => {
  await loadAppTexts('ar', null);
  // The null is dropped without leaving a comma, and the Latin address keeps its Latin comma
  // although the app is in Arabic.
  expect([listText(['هاتف', null, 'بريد']), listText(['12 Harbour Road', 'Dubai'])]).toEqual([
    'هاتف، بريد',
    '12 Harbour Road, Dubai',
  ]);
});
