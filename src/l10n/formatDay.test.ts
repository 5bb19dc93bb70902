/*
 * Checks how the two day formatters read backend texts in a fixed time zone, where a named day and
 * a moment can give different dates.
 */
import { expect, test, vi } from 'vitest';
import { formatDay, formatDayOfMoment } from './formatDay.ts';

test('a named day is the same everywhere; a moment belongs to the day that it was here', () => {
  // Dubai is four hours ahead of UTC, so 21:30Z on the 6th is 01:30 on the 7th there.
  vi.stubEnv('TZ', 'Asia/Dubai');
  const lateInLondon = '2027-03-06T21:30:00.000Z';
  expect(formatDay(lateInLondon)).toBe('06 Mar 2027');
  // The first is midnight in Dubai, the second midnight in UTC; a set of one value shows that all
  // four name the same day.
  const midnights = ['2027-03-06T20:00:00.000Z', '2027-03-07T00:00:00.000Z', '2027-03-07 00:00:00.000', '2027-03-07'];
  expect(new Set(midnights.map(formatDay))).toEqual(new Set(['07 Mar 2027']));
  expect(formatDayOfMoment(lateInLondon)).toBe('07 Mar 2027');
  // 22:15 UTC would be 02:15 on the 30th here, yet the 29th is expected: in this form the written
  // day counts.
  expect(['2026-12-29 22:15:00 +0400', '2026-12-29 22:15:00 UTC'].map(formatDayOfMoment)).toEqual([
    '29 Dec 2026',
    '29 Dec 2026',
  ]);
  expect(['29/12/2026', '٢٩ ديسمبر'].map(formatDayOfMoment)).toEqual(['29/12/2026', '٢٩ ديسمبر']);
  // None of these has a digit from 1 to 9, so there is nothing to show.
  expect([null, '0000-00-00', 'N/A'].map(formatDayOfMoment)).toEqual(['', '', '']);
  vi.unstubAllEnvs();
});
