/*
 * Follows calendar entries of a booking through changes of the user's data. A real user cubit
 * calls followBookings on each change, while reminders are added by hand, and the tests then look
 * at what the browser calendar holds. Since the following runs unawaited, entries that should
 * vanish are waited for.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { browserCalendar } from '#platform/browserCalendar.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { addBookingReminders, followBookings, lacksReminders } from './bookingReminders.ts';

vi.mock('@capacitor/preferences', () => ({ Preferences: { set: async () => {}, remove: async () => {} } }));

/**
 * Date and time must name the same moment as the one in remind, because a note is matched to its
 * booking by the clock.
 */
const booked = { id: 5, event_id: 'x', appointment_date: '2027-01-12', appointment_time: '9:30' };
const profile = (id: number, ...services: object[]) => ({
  ...emptyUserProfile,
  id,
  cars: [vehicleFromJson({ id: 50, services })],
});
const ids = () => browserCalendar.entries.map(({ id }) => id);

let userId = 70;
let user: UserDataCubit;
const show = (...services: object[]) => user.setSignedInUser(userId, profile(userId, ...services));
const remind = () => addBookingReminders(user, { id: 5, moment: new Date(2027, 0, 12, 9, 30), detail: 'Stratavale' });
const isOffered = () => lacksReminders(user.state.user, user.state.user.cars[0]?.services?.[0] as ServiceAppointment);

beforeEach(() => {
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
  // Notes are kept under a key with the user's id, so a new id gives each test a user without
  // notes.
  userId++;
  user = new UserDataCubit({} as never, () => null);
  user.subscribe(() => void followBookings(user));
});

// In the first case only the wording differs and the clock time agrees, so the note takes the new
// wording and keeps its entries. Another time empties the note, and a booking that was listed
// before and is missing now loses it.
test.each([
  [
    'is told in another way',
    [{ ...booked, appointment_date: '2027-01-12T00:00:00Z', appointment_time: '09:30 AM' }],
    3,
  ],
  ['has got another time', [{ ...booked, appointment_time: '14:30' }], 0],
  ['is gone', [], 0],
])('entries in the calendar when their booking %s', async (_, services, left) => {
  show(booked);
  await remind();
  show(...services);
  await vi.waitFor(() => expect(ids()).toHaveLength(left));
});

test('entries that the backend does not list yet stay until it has', async () => {
  show();
  // No booking is listed at this point, so the note is made with told as null, which protects it
  // while the booking is missing.
  await remind();
  show({ ...booked, id: 6 });
  show({ ...booked, appointment_time: '8:00' });
  expect(ids()).toHaveLength(3);
  show(booked);
  // By now the booking has been listed and its note has words, so its absence counts as gone.
  show();
  await vi.waitFor(() => expect(ids()).toEqual([]));
});

test('signing out leaves the entries; they go when the user is back and the booking is not', async () => {
  show(booked);
  await remind();
  // Another user has notes under another key, so following him leaves these entries alone.
  user.setSignedInUser(1, profile(1));
  expect(ids()).toHaveLength(3);
  show();
  await vi.waitFor(() => expect(ids()).toEqual([]));
});

test('a booking that has got another time can be put into the calendar again, where it replaces itself', async () => {
  show(booked);
  await remind();
  expect(isOffered()).toBe(false);
  show({ ...booked, appointment_time: '14:30' });
  // Read without waiting: followBookings has to store the emptied note before it first gives up
  // control.
  expect(isOffered()).toBe(true);
  await remind();
  const added = await remind();
  expect([added, isOffered()]).toEqual([ids().join(), false]);
});

test('a booking has the ids of those of its three entries that could be made', async () => {
  // Only the first of the three attempts fails. The later ones reach the real calendar, so two ids
  // are left.
  const add = vi.spyOn(browserCalendar, 'add').mockImplementationOnce(() => {
    throw new Error('full');
  });
  const added = await remind();
  expect([added, ids().length]).toEqual([ids().join(), 2]);
  add.mockReturnValue('');
  expect([await remind(), messageStrip.state]).toEqual([undefined, 'Something went wrong. Please try again later.']);
  // The calendar is shared by the tests, so the spy must not outlive this one.
  add.mockRestore();
});
