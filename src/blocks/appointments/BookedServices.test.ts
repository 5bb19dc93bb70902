import { beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { browserCalendar } from '#platform/browserCalendar.ts';
import { BookedServices } from './BookedServices.ts';

const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const refused = failure({ kind: 'server', message: 'Too late', code: null } as const);

const profile = (...services: object[]): UserProfile => ({
  ...emptyUserProfile,
  id: 7,
  cars: [vehicleFromJson({ id: 1, services })],
});

beforeEach(() => {
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
});

const addEntry = () => browserCalendar.add({ title: '', description: '', start: new Date(), isAllDay: false });

/**
 * A service with one entry in the calendar. What the backend answers next leaves the user's bookings like this, or
 * nobody can ask.
 */
function booked(answer: typeof lost | typeof refused, after: () => object[] | null) {
  const event_id = addEntry();
  const service = {
    ...{ id: 5, reference_number: 'SR-5', modifiable: true, event_id },
    ...{ appointment_date: '2027-01-11T00:00:00.000Z', appointment_time: '9:00' },
  };
  const user = new UserDataCubit(
    {
      fetchUserRequest: async () => {
        const services = after();
        return services ? success(profile(...services.map(now => ({ ...service, ...now })))) : lost;
      },
    } as never,
    () => null,
  );
  user.setSignedInUser(7, profile(service));
  const saveCalendarEventIds = vi.fn(async () => answer);
  const services = new BookedServices(
    { cancelServiceBooking: async () => answer, saveCalendarEventIds } as never,
    user,
  );
  const appointment = user.state.user.cars[0]?.services?.[0] as ServiceAppointment;
  return { services, user, appointment, event_id, saveCalendarEventIds };
}

test.each([
  ['cancelled, its answer lost', lost, [], true],
  ['not cancelled', refused, [{}], false],
])('the calendar follows a booking that was %s', async (_, answer, after, isDone) => {
  const { services, appointment } = booked(answer, () => after);
  expect((await services.cancel(appointment)).ok).toBe(isDone);
  expect(browserCalendar.entries).toHaveLength(isDone ? 0 : 1);
});

test.each([
  ['moved, its answer lost', lost, '14:30', true],
  ['not moved', refused, '9:00', false],
])('the calendar follows a booking that was %s', async (_, answer, appointment_time, isDone) => {
  const { services, appointment, saveCalendarEventIds } = booked(answer, () => [{ appointment_time }]);
  const time = { appointment_date: '2027-01-11', appointment_time: '14:30 - 15:00' };
  const result = await services.change(async () => answer, 1, appointment, time);
  expect(result).toMatchObject(isDone ? { value: { id: 5, reference_number: 'SR-5' } } : answer);
  expect(browserCalendar.entries).toHaveLength(isDone ? 0 : 1);
  expect(saveCalendarEventIds.mock.calls).toEqual(isDone ? [[5, '']] : []);
});

test('a change that leaves the time as it is counts as made once the backend says so', async () => {
  const { services, appointment } = booked(lost, () => [{}]);
  const changed = success({ id: 5, reference_number: 'SR-5', mode: null });
  const send = vi.fn(async () => changed).mockResolvedValueOnce(lost as never);
  expect(await services.change(send, 1, appointment, appointment)).toEqual(changed);
  expect(browserCalendar.entries).toEqual([]);
});

test.each([
  ['gone', [], 0],
  ['at its new time', [{ appointment_time: '14:30' }], 0],
  ['as it was', [{ email: 'new@example.com' }], 1],
])('when nobody could tell how a change has ended and the booking is %s later, so is the calendar', async (...row) => {
  const [, later, entriesLeft] = row;
  let after: object[] | null = null;
  const { services, user, appointment } = booked(lost, () => after);
  await services.cancel(appointment);
  const time = { appointment_date: '2027-01-11', appointment_time: '14:30' };
  await services.change(async () => lost, 1, appointment, time);
  expect(browserCalendar.entries).toHaveLength(1);
  after = later;
  await user.refreshSignedInUser();
  await expect.poll(() => browserCalendar.entries).toHaveLength(entriesLeft);
});

test.each([
  ['has them', (added: string) => [{ event_id: added }], true, true],
  ['has not got them', () => [{}], false, false],
  ['cannot be asked', () => null, false, true],
])('when the answer to the ids of new entries was lost and the backend %s', async (_, after, isSaved, isInCalendar) => {
  const added = addEntry();
  const { services } = booked(lost, () => after(added));
  expect((await services.saveCalendarEvents(5, added)).ok).toBe(isSaved);
  expect(entryIds().includes(added)).toBe(isInCalendar);
});

test('entries of which nobody knew whether the backend has their ids go when others take their place', async () => {
  let after: object[] | null = null;
  const { services, event_id } = booked(lost, () => after);
  await services.saveCalendarEvents(5, addEntry());
  const added = addEntry();
  after = [{ event_id: added }];
  await services.saveCalendarEvents(5, added);
  expect(entryIds()).toEqual([event_id, added]);
});

test('new entries go when their ids are refused, however little is known of the user', async () => {
  const { services, event_id, saveCalendarEventIds } = booked(lost, () => null);
  const unsettled = addEntry();
  await services.saveCalendarEvents(5, unsettled);
  saveCalendarEventIds.mockResolvedValue(refused);
  await services.saveCalendarEvents(5, addEntry());
  expect(entryIds()).toEqual([event_id, unsettled]);
});

const entryIds = () => browserCalendar.entries.map(({ id }) => id);
