/*
 * Runs the calendar functions on a faked phone: a failing plugin must come out as false or null,
 * and events may be deleted only with permission to read them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addCalendarEvent, deleteCalendarEvents, requestCalendarPermission } from './calendar.ts';

const phone = vi.hoisted(() => ({
  requestFullCalendarAccess: vi.fn(),
  checkPermission: vi.fn(),
  createEvent: vi.fn(),
  deleteEventsById: vi.fn(),
}));
vi.mock('@capacitor/core', () => ({ Capacitor: { isNativePlatform: () => true } }));
vi.mock('@ebarooni/capacitor-calendar', () => ({
  CapacitorCalendar: phone,
  EventAvailability: {},
  CalendarPermissionScope: {},
}));

const event = { title: '', description: '', start: new Date(), isAllDay: false };
// Clears the answers and also the call counts, on which the last expectation of each case below
// relies.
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
  phone.checkPermission.mockResolvedValue({ result });
  // The list needs an id, since an empty one answers true before any permission is checked. With
  // "denied" or "prompt", false comes back before deleteEventsById is reached.
  expect([await requestCalendarPermission(), await deleteCalendarEvents(['x'])]).toEqual([isAvailable, isAvailable]);
  expect(phone.deleteEventsById).toHaveBeenCalledTimes(isAvailable ? 1 : 0);
});
