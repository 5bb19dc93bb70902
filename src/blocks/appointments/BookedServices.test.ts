/*
 * Checks what becomes of a booking when the backend's answer is lost or is a refusal, while the
 * user's data, asked for anew, tell what has really happened. The helper puts a real user cubit on
 * a fake fetch, so its way of confirming a change is tested along. Each case pairs an answer with
 * the bookings found afterwards. Wishes are kept in the preferences, which outlive a single set of
 * services.
 */
import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { BookedServices } from './BookedServices.ts';

/**
 * Leaves open whether the change was made, unlike the refusal below.
 */
const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const refused = failure({ kind: 'server', message: 'Too late', code: 'too_late', status: 422 } as const);

const profile = (...services: object[]): UserProfile => ({
  ...emptyUserProfile,
  id: 7,
  cars: [vehicleFromJson({ id: 1, services })],
});

/** A booked service. What the backend answers next leaves the user's bookings like this, or nobody can ask. */
function booked(answer: typeof lost | typeof refused, after: object[] | null) {
  const service = {
    ...{ id: 5, reference_number: 'SR-5', modifiable: true },
    ...{ appointment_date: '2027-01-11T00:00:00.000Z', appointment_time: '9:00' },
  };
  // Each entry overrides fields of the booked service: [{}] leaves it as it was, [] means that it
  // is gone, and null makes the fetch itself fail.
  const now = after && success(profile(...after.map(changes => ({ ...service, ...changes }))));
  const fetchUserRequest = vi.fn(async () => now ?? lost);
  const user = new UserDataCubit({ fetchUserRequest } as never, () => null);
  // The id 7 is part of the key under which a wish is stored, so every call of this helper sees
  // the same user's wishes.
  user.setSignedInUser(7, profile(service));
  const send = async () => answer;
  const services = new BookedServices({ cancelServiceBooking: send, saveCalendarEventIds: send } as never, user);
  return { services, fetchUserRequest, appointment: user.state.user.cars[0]?.services?.[0] as ServiceAppointment };
}

test.each([
  ['cancelled, its answer lost', lost, [], true],
  ['not cancelled', refused, [{}], false],
])('a booking that was %s', async (_, answer, after, isDone) => {
  const { services, appointment } = booked(answer, after);
  expect((await services.cancel(appointment)).ok).toBe(isDone);
});

test.each([
  ['moved, its answer lost', lost, '14:30', true],
  ['not moved', refused, '9:00', false],
])('a booking that was %s', async (_, answer, appointment_time, isDone) => {
  const { services, appointment } = booked(answer, [{ appointment_time }]);
  // The start of this range is the same moment as the 14:30 in the table, though it is written
  // differently. Times are compared as moments, not as texts.
  const time = { appointment_date: '2027-01-11', appointment_time: '02:30 PM - 03:00 PM' };
  const result = await services.change(async () => answer, 1, appointment, time);
  // After a lost answer the confirmation is built from the booking found at the new time. A
  // refusal comes back unchanged.
  expect(result).toMatchObject(isDone ? { value: { id: 5, reference_number: 'SR-5' } } : answer);
});

test('a change that leaves the time as it is can be tried until the backend says that it is made', async () => {
  const { services, appointment } = booked(lost, [{}]);
  const changed = success({ id: 5, reference_number: 'SR-5', mode: null });
  // Loses the first answer only. With the time unchanged the user's data can't prove the change,
  // so the first try stays a failure and the second is sent again.
  const send = vi.fn(async () => changed).mockResolvedValueOnce(lost as never);
  expect(await services.change(send, 1, appointment, appointment)).toEqual(lost);
  expect(await services.change(send, 1, appointment, appointment)).toEqual(changed);
});

test('a wish is booked once, also when the app has ended before it knew of the first try', async () => {
  const time = { appointment_date: '2027-01-11', appointment_time: '09:00 AM - 09:30 AM' };
  const send = vi.fn(async () => lost);
  // Nobody can tell what came of this try, so the wish stays stored with 5 as the only former
  // booking.
  expect(await booked(lost, null).services.book(send, 1, time)).toEqual(lost);
  // New services stand for the restarted app. Of the bookings 5 and 6 at that time, 6 is not among
  // the former ones, so it is taken as the result of the first try and nothing is sent.
  const { services } = booked(lost, [{}, { id: 6, reference_number: 'SR-6' }]);
  expect(await services.book(send, 1, time)).toMatchObject({ value: { id: 6, reference_number: 'SR-6' } });
  expect(send).toHaveBeenCalledOnce();
  // The next one is another wish.
  expect(await services.book(send, 1, time)).toEqual(lost);
  // Finding booking 6 has removed the stored wish, so this call starts afresh and sends.
  expect(send).toHaveBeenCalledTimes(2);
});

test.each([
  ['a lost answer', lost, '2027-01-12'],
  ['the end of the session', failure({ kind: 'server', message: '', code: null } as const), '2027-01-13'],
])('the next try asks first what is booked after %s, not after a refusal', async (_, doubt, appointment_date) => {
  // Each row has a day of its own, because a wish left over for the same vehicle and time would
  // make the first try count as a repeated one.
  const time = { appointment_date, appointment_time: '09:00 AM - 09:30 AM' };
  const { services, fetchUserRequest } = booked(refused, [{}]);
  // The first refusal removes the wish, the doubt keeps it. The third try is then a repeated one,
  // whose refusal doesn't remove the wish either, so the fourth asks first as well.
  const answers = [refused, doubt, refused, refused];
  const hasAsked: boolean[] = [];
  const send = async () => {
    // Notes at the moment of sending whether the user's data were fetched before it. The count is
    // cleared ahead of each try.
    hasAsked.push(fetchUserRequest.mock.calls.length > 0);
    return answers.shift() ?? refused;
  };
  while (answers.length) {
    fetchUserRequest.mockClear();
    await services.book(send, 1, time);
  }
  expect(hasAsked).toEqual([false, false, true, true]);
});

// Only a refusal together with a missing booking counts as a failure. In all other cases the
// entries stay in the calendar, whether or not the backend has kept their ids.
test.each([
  ['has them, though its answer was lost', lost, [{ event_id: '1,2' }], true],
  ['has not got them', refused, [{}], true],
  ['cannot be asked', lost, null, true],
  ['has no such booking any more', refused, [], false],
])('entries are in the calendar when the backend %s', async (_, answer, after, isThere) => {
  const { services } = booked(answer, after);
  expect((await services.saveCalendarEvents(5, '1,2')).ok).toBe(isThere);
});
