/*
 * Checks what happens when a booking is added to the calendar, with real BookingSuccessBloc,
 * BookedServices and UserDataCubit objects around a mocked repository call. The helper
 * addToCalendar asks twice, waits until the bloc has finished and returns the toast text, the
 * final flag and the calendar entries. localStorage is replaced before each test, so that entries
 * of one test don't turn up in the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { failure, success } from '#core/Result.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { browserCalendar } from '#platform/browserCalendar.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { BookingSuccessBloc } from './BookingSuccessBloc.ts';

const booking = {
  ...{ bookingId: 8101, reference: 'SR-1', day: '2027-01-12', time: '09:30', vehicleLabel: 'Talven 2026' },
  ...{ isOnline: true, email: '', centrePhone: '', fromBookingFlow: true, calendarAllowed: true },
};
/**
 * Shared by the tests, and so is its record of calls. A test that counts on no call has to clear
 * it first.
 */
const saveCalendarEventIds = vi.fn();

async function addToCalendar() {
  const user = new UserDataCubit({} as never, () => null);
  const collaborators = {
    booked: new BookedServices({ saveCalendarEventIds } as unknown as MyVehiclesRepository, user),
    user,
    analytics: { executeEvent: () => undefined } as unknown as AnalyticsService,
  };
  const confirmed = new BookingSuccessBloc(collaborators, booking);
  // The first state is put in by hand, since the list is otherwise filled by later emissions.
  const states = [confirmed.state];
  confirmed.subscribe(state => states.push(state));
  confirmed.add({ type: 'AddToCalendarRequested' });
  // Asked again while the first request is still running. The expected sequence false, true, false
  // shows that the second one started nothing.
  confirmed.add({ type: 'AddToCalendarRequested' });
  await vi.waitFor(() => expect(states.map(state => state.isAddingToCalendar)).toEqual([false, true, false]));
  const { addedToCalendar } = confirmed.state;
  return { message: messageStrip.state, addedToCalendar, entries: browserCalendar.entries };
}

beforeEach(() => {
  messageStrip.hide();
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
});

test('a booking is in the calendar once, and the backend knows its entries', async () => {
  saveCalendarEventIds.mockResolvedValue(success(undefined));
  const { message, addedToCalendar, entries } = await addToCalendar();
  expect([message, addedToCalendar]).toEqual(['Added to calendar successfully', true]);
  // Months count from 0, so 11 is December. For a visit on 12 January at 09:30 the entries start
  // 15 days before, one day before and one hour before.
  expect(entries.map(({ start }) => new Date(start))).toEqual([
    new Date(2026, 11, 28, 9, 30),
    new Date(2027, 0, 11, 9, 30),
    new Date(2027, 0, 12, 8, 30),
  ]);
  // One call with the booking's number and the ids of the entries joined by commas, in the order
  // of the calendar.
  expect(saveCalendarEventIds.mock.calls).toEqual([[8101, entries.map(({ id }) => id).join(',')]]);
});

test('a booking is in the calendar also when the backend keeps no note of it', async () => {
  saveCalendarEventIds.mockResolvedValue(failure({ kind: 'server', message: 'Try later', code: null }));
  const { message, entries } = await addToCalendar();
  expect([message, entries.length]).toEqual(['Added to calendar successfully', 3]);
});

test('without an entry nothing is saved, and the user can try again', async () => {
  saveCalendarEventIds.mockClear();
  const setItem = () => {
    throw new Error('read-only');
  };
  // Replaces the storage that beforeEach has just set up with one that refuses to write, so no
  // entry can be made.
  vi.stubGlobal('localStorage', { getItem: () => null, setItem });
  expect(await addToCalendar()).toMatchObject({ message: expect.stringMatching(/went wrong/), addedToCalendar: false });
  expect(saveCalendarEventIds).not.toHaveBeenCalled();
});
