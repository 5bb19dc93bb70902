import { expect, test, vi } from 'vitest';
import { formatDay, formatDayOfMoment } from './formatDay.ts';

test('a named day is the same everywhere; a moment belongs to the day that it was here', () => {
  vi.stubEnv('TZ', 'Asia/Dubai');
  const lateInLondon = '2027-03-06T21:30:00.000Z';
  expect(formatDay(lateInLondon)).toBe('06 Mar 2027');
  expect(formatDayOfMoment(lateInLondon)).toBe('07 Mar 2027');
  expect(formatDayOfMoment(null)).toBe('');
  vi.unstubAllEnvs();
});
