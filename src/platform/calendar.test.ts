import { beforeEach, expect, test, vi } from 'vitest';
import { addCalendarEvent, requestCalendarPermission } from './calendar.ts';

const phone = vi.hoisted(() => ({ requestFullCalendarAccess: vi.fn(), createEvent: vi.fn() }));
vi.mock('@capacitor/core', () => ({ Capacitor: { isNativePlatform: () => true } }));
vi.mock('@ebarooni/capacitor-calendar', () => ({ CapacitorCalendar: phone, EventAvailability: {} }));

const event = { title: '', description: '', start: new Date(), isAllDay: false };
beforeEach(() => vi.resetAllMocks());

test('a calendar that fails to answer is none', async () => {
  phone.requestFullCalendarAccess.mockRejectedValue(new Error('no calendar'));
  phone.createEvent.mockRejectedValue(new Error('read-only'));
  expect([await requestCalendarPermission(), await addCalendarEvent(event)]).toEqual([false, null]);
});

test.each([
  ['granted', true],
  ['denied', false],
  ['prompt', false],
])('a calendar that is %s', async (result, isAvailable) => {
  phone.requestFullCalendarAccess.mockResolvedValue({ result });
  expect(await requestCalendarPermission()).toBe(isAvailable);
});
