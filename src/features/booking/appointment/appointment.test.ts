/*
 * Checks how opening hours become the times on show, and how AppointmentCubit moves between picked
 * and confirmed. The first table calls periodsOf and workingTimes directly. The other tests go
 * through openCalendar, which loads a cubit with two days and holds back the answers for their
 * times, so that each test decides when and in what order they arrive. Calls that wait for such an
 * answer are not awaited, as the test itself has yet to give it.
 */
import { expect, test } from 'vitest';
import { failure, type Result, success } from '#core/Result.ts';
import type { TimeSlotModel } from '#data/models/booking.ts';
import { branchModel, type WorkingDaysModel } from '#data/models/branch.ts';
import { reader } from '#data/models/json.ts';
import type { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import { AppointmentCubit } from './AppointmentCubit.ts';
import { periodsOf, workingTimes } from './timePeriods.ts';

const monday = '2027-01-11';
const tuesday = '2027-01-12';
/**
 * Monday and Tuesday get the same text, read through the branch model as an answer of the backend
 * would be.
 */
const hoursOf = (mon: string | null): WorkingDaysModel =>
  reader(branchModel)({ working_hours: { service: { mon, tue: mon } } }).working_hours?.service as WorkingDaysModel;

// The last time is an hour before closing: 17:00 gives 16:00. From 16:30 to 17:00 that lies before
// opening, and 16:00 alone is left. From 20:00 to 01:00 the last one is midnight, which becomes
// 00:00 and so counts as morning.
test.each([
  ['08:00 to 17:00', ['08:00', '11:30'], ['12:00', '16:00']],
  ['09:00 AM to 06:00 PM', ['09:00', '11:30'], ['12:00', '17:00']],
  ['08:00 to 12:00 and 14:00 to 17:00', ['08:00', '11:30'], ['12:00', '16:00']],
  ['16:30 to 17:00', [], ['16:00', '16:00']],
  ['09:00 to 00:00', ['09:00', '11:30'], ['12:00', '23:00']],
  ['20:00 to 01:00', ['00:00', '00:00'], ['20:00', '23:30']],
  ['by arrangement', [], []],
  [null, [], []],
])('a centre that is open %s takes vehicles from %j to %j', (hours, morning, afternoon) => {
  const ends = (times: readonly string[]) => (times.length ? [times[0], times.at(-1)] : []);
  // Without free slots there is none that the hours don't know, so the working times are used as
  // they are.
  const periods = periodsOf([], workingTimes(hoursOf(hours), monday));
  expect([ends(periods.morning), ends(periods.afternoon)]).toEqual([morning, afternoon]);
});

const slot = (timeSlot: string): TimeSlotModel => ({ timeSlot, advisorId: null });

/** A calendar of two days whose times the test answers when it likes. */
async function openCalendar(hours = '08:00 to 17:00') {
  // Keyed by day. Asking for the same day again replaces the earlier resolver, so answer and
  // refuse settle the latest request.
  const answers = new Map<string, (result: Result<readonly TimeSlotModel[], { message: string }>) => void>();
  const services = {
    fetchAppointmentDates: async () => success([monday, tuesday]),
    // Stays pending until the test calls answer or refuse for that day.
    fetchAppointmentTimes: (_: unknown, day: string) => new Promise(resolve => answers.set(day, resolve)),
  } as unknown as ServicesRepository;
  const appointment = new AppointmentCubit(services);
  const place = { country_id: 1, branch_id: 101, car_id: 5001, dealership_location_id: null };
  await appointment.load(place, hoursOf(hours));
  void appointment.toggleCalendar();
  const answer = async (day: string, ...times: string[]) => {
    answers.get(day)?.(success(times.map(slot)));
    // Gives the code that waits for the answer a turn before the test looks at the state.
    await Promise.resolve();
  };
  const refuse = async (day: string, message: string) => {
    answers.get(day)?.(failure({ message }));
    await Promise.resolve();
  };
  return { appointment, answer, refuse };
}

// Monday is asked first but answered last, when Tuesday is already picked. Its times must be
// dropped.
test("a late answer does not show one day's times under another", async () => {
  const { appointment, answer } = await openCalendar();
  void appointment.pickDay(monday);
  void appointment.pickDay(tuesday);
  await answer(tuesday, '10:00 - 10:30');
  await answer(monday, '08:00 - 08:30');
  expect(appointment.state).toMatchObject({ picked: { day: tuesday }, slots: [{ timeSlot: '10:00 - 10:30' }] });
});

test('a day whose times could not be loaded says so until they are there', async () => {
  const { appointment, answer, refuse } = await openCalendar();
  void appointment.pickDay(monday);
  await refuse(monday, 'No answer');
  expect(appointment.state).toMatchObject({ slots: null, slotsFault: 'No answer' });
  void appointment.pickDay(monday);
  // The old failure goes as soon as the day is asked for again, not when the answer comes.
  expect(appointment.state.slotsFault).toBeNull();
  await answer(monday, '08:00 - 08:30');
  expect(appointment.state.slots).toHaveLength(1);
});

// From 08:00 to 10:00 the working times are 08:00, 08:30 and 09:00, and a taken one is shown with
// the free ones. 13:15 is not among the half hours of the third row, so the offered times alone
// are shown, sorted and without the double. The last row has no readable hours and does the same.
test.each([
  ['08:00 to 10:00', ['9:00 AM - 9:30 AM', '08:30 AM - 09:00 AM'], 'morning', ['08:00', '08:30', '09:00']],
  ['08:00 to 10:00', ['8:30 - 9:00'], 'morning', ['08:00', '08:30', '09:00']],
  [
    '08:00 to 17:00',
    ['02:15 PM - 03:15 PM', '01:15 PM - 02:15 PM', '01:15 PM - 02:15 PM'],
    'afternoon',
    ['13:15', '14:15'],
  ],
  ['by arrangement', ['14:00'], 'afternoon', ['14:00']],
] as const)('on a day of %s with %j free, the %s shows %j', async (hours, free, period, shown) => {
  const { appointment, answer } = await openCalendar(hours);
  void appointment.pickDay(monday);
  await answer(monday, ...free);
  expect(appointment.state.period).toBe(period);
  expect(appointment.state.periods?.[period]).toEqual(shown);
});

test('what is marked in the open calendar counts when the user goes on', async () => {
  const { appointment, answer } = await openCalendar();
  void appointment.pickDay(monday);
  await answer(monday, '13:00 - 13:30');
  // A day without a time is not enough.
  expect(appointment.check()).toBe(false);
  appointment.pickSlot(slot('13:00 - 13:30'));
  expect(appointment.check()).toBe(true);
  const confirmed = { day: monday, slot: slot('13:00 - 13:30') };
  expect(appointment.state).toMatchObject({ confirmed, isCalendarOpen: false });

  void appointment.toggleCalendar();
  void appointment.pickDay(tuesday);
  // A new day was begun in the open calendar but has no time, so even the confirmed Monday doesn't
  // pass until that is cancelled.
  expect(appointment.check()).toBe(false);
  appointment.cancel();
  expect(appointment.check()).toBe(true);
  expect(appointment.state).toMatchObject({ confirmed });
});

test('what is picked counts once it is confirmed; cancelling brings the confirmed time back', async () => {
  const { appointment, answer } = await openCalendar();
  expect(appointment.check()).toBe(false);
  void appointment.pickDay(monday);
  await answer(monday, '13:00 - 13:30');
  appointment.pickSlot(slot('13:00 - 13:30'));
  appointment.confirm();
  expect(appointment.check()).toBe(true);
  const confirmed = { day: monday, slot: slot('13:00 - 13:30') };

  void appointment.toggleCalendar();
  void appointment.pickDay(tuesday);
  expect(appointment.state).toMatchObject({ confirmed, picked: { day: tuesday, slot: null } });
  appointment.cancel();
  expect(appointment.state).toMatchObject({ confirmed, picked: confirmed, isCalendarOpen: false });

  void appointment.toggleCalendar();
  // The slot at 13:00 is now longer, yet it starts when the confirmed one does. The afternoon is
  // therefore shown, although the morning has a free time too.
  await answer(monday, '09:00 - 09:30', '13:00 - 14:00');
  expect(appointment.state.period).toBe('afternoon');
  void appointment.toggleCalendar();
  void appointment.toggleCalendar();
  // Opened once more, the day no longer offers 13:00. The day stays picked, but the time has to be
  // chosen again.
  await answer(monday, '09:00 - 09:30');
  expect(appointment.state).toMatchObject({ picked: { day: monday, slot: null } });
});
