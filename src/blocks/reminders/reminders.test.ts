/*
 * Runs the reminders shown by the open app and those in the device calendar against a fake clock
 * that starts on a fixed morning. Most tests open the app with some vehicles, let days pass and
 * compare what was shown, each message led by its day counted from the start. Opening and closing
 * can be repeated within a test, because answers live in the preferences and not in the service.
 */
import { addDays, differenceInCalendarDays, format } from 'date-fns';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import { type UserVehicle, vehicleFromJson } from '#data/models/vehicle.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { browserCalendar } from '#platform/browserCalendar.ts';
import { removeExpiryReminders, scheduleExpiryReminders } from './expiryReminders.ts';
import { forgetReminderAnswers, LocalReminderService } from './LocalReminderService.ts';
import { appointmentMoment } from './reminders.ts';

vi.mock('@capacitor/preferences', () => ({ Preferences: { set: async () => {}, remove: async () => {} } }));

const today = new Date(2026, 0, 1, 10);
const oneDay = 24 * 60 * 60 * 1000;
/**
 * The day is taken from the local calendar and then written as midnight UTC, so the text names the
 * intended day in whatever zone the test runs.
 */
const dateText = (days: number) => `${format(addDays(today, days), 'yyyy-MM-dd')}T00:00:00.000Z`;
const vehicle = (facts: object) => vehicleFromJson({ id: 5, name: 'Nadia', vin: 'ZVM1', owner: true, ...facts });
const registeredFor = (days: number) =>
  vehicle({ registration_expire_at: dateText(days), registration_expiry_reminder: true });

beforeEach(async () => {
  // Must come before a service is made, as both its waiting and its notion of now depend on this
  // clock.
  vi.useFakeTimers({ now: today });
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
  // Tests use the same vehicle and dates and thus the same reminder ids, so an answer left behind
  // would silence a later test.
  await forgetReminderAnswers();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** Answers the reminders that come up, each with its day from today. */
function openApp(cars: UserVehicle[], answers: boolean[] = []) {
  const user = new UserDataCubit({} as UserRepository, () => null);
  const setCars = (cars: UserVehicle[]) => user.setSignedInUser(7, { ...emptyUserProfile, cars });
  // Set before the service subscribes, so the first check is the one called below.
  setCars(cars);
  const shown: string[] = [];
  const reminders = new LocalReminderService(user, async message => {
    shown.push(`${differenceInCalendarDays(new Date(), today)}: ${message}`);
    // Once the given answers are used up, each reminder is declined and stays silent until the
    // next one takes its place.
    return answers.shift() ?? false;
  });
  // The check runs up to its first question without a pause, so a reminder already due is in shown
  // when openApp returns.
  void reminders.check();
  return { shown, setCars };
}
/**
 * Without its timer a service no longer wakes up, and the next openApp brings a user of its own.
 */
const closeApp = () => vi.clearAllTimers();
/**
 * The async variant also lets promises settle between timers. That is needed because the service
 * waits an hour at most and sets a new timer after each check: 39 days take 936 of them.
 */
const pass = (days: number) => vi.advanceTimersByTimeAsync(days * oneDay);

// The expiry on day 70 gives 70 - 30 = 40, 70 - 15 = 55 and 70 - 1 = 69.
test('each reminder of the app comes at its own moment, weeks ahead or not', async () => {
  const { shown } = openApp([registeredFor(70)]);
  await pass(39);
  expect(shown).toEqual([]);
  await pass(60);
  expect(shown).toEqual([
    '40: Vehicle Registration will expire in 30 days - ZVM1',
    '55: Vehicle Registration will expire in 15 days - ZVM1',
    '69: Vehicle Registration will expire in 1 day - ZVM1',
  ]);
});

test('a reminder also comes when the app was closed meanwhile, but not once its words are wrong', async () => {
  openApp([registeredFor(70)]);
  closeApp();
  vi.setSystemTime(addDays(today, 39));
  expect(openApp([registeredFor(70)]).shown).toEqual([]);
  closeApp();
  vi.setSystemTime(addDays(today, 40));
  expect(openApp([registeredFor(70)]).shown).toHaveLength(1);
  closeApp();
  // Nothing is awaited in this test, so the answer of day 40 is not stored yet. The silence comes
  // from the end of that day alone.
  vi.setSystemTime(addDays(today, 41));
  expect(openApp([registeredFor(70)]).shown).toEqual([]);
});

test('"Ok" brings a reminder back a day later, "Don\'t remind me" does not', async () => {
  // The reminder of 30 days is due on day 1. Two times "Ok" bring it back on days 2 and 3, and the
  // refusal then holds until day 16, beyond the ten days that pass.
  const { shown } = openApp([registeredFor(31)], [true, true, false]);
  await pass(10);
  expect(shown.map(text => Number.parseInt(text, 10))).toEqual([1, 2, 3]);
});

test('what somebody has answered still counts after a flight', async () => {
  vi.stubEnv('TZ', 'Asia/Dubai');
  expect(openApp([registeredFor(30)]).shown).toHaveLength(1);
  // No time passes, but the pending promises run, so the answer is stored before the zone changes.
  await pass(0);
  closeApp();
  vi.stubEnv('TZ', 'Europe/Paris');
  expect(openApp([registeredFor(30)]).shown).toEqual([]);
  vi.unstubAllEnvs();
});

test.each(['{"5', 'null'])('answers that cannot be read, such as %s, count as none', async answers => {
  await preferences.set('reminder_answers', answers);
  const { shown } = openApp([registeredFor(30)]);
  await pass(1);
  // One showing also proves that the new answer replaced the unreadable one, or the question would
  // return at once.
  expect(shown).toHaveLength(1);
});

test('a changed date counts in place of the former one, and a vehicle of somebody else never', async () => {
  const { shown, setCars } = openApp([registeredFor(40)]);
  // The second vehicle would be due on day 20, before the first, if its owner flag did not rule it
  // out.
  setCars([registeredFor(60), { ...registeredFor(50), id: 6, owner: false }]);
  await pass(31);
  expect(shown).toEqual(['30: Vehicle Registration will expire in 30 days - ZVM1']);
});

test('a booking in the calendar is announced a day and an hour before', async () => {
  // The app announces only bookings with an event_id. The start of the time range counts, so the
  // last reminder is due at 13:30 on day 2.
  const times = { appointment_date: dateText(2), appointment_time: '14:30 - 15:00', event_id: 'x' };
  const { shown } = openApp([vehicle({ services: [{ id: 1, reference_number: '', modifiable: true, ...times }] })]);
  await pass(3);
  expect(shown).toEqual([
    '1: You have service appointment in 1 day - Nadia',
    '2: You have service appointment in 1 hour - Nadia',
  ]);
});

const entries = () => browserCalendar.entries.map(({ title, start }) => `${format(start, 'dd.MM')} ${title}`);

test('each change of a vehicle leaves one set of entries in the calendar', async () => {
  // Deliberately not awaited: the second call must wait in the queue, or it would look for old
  // entries before the first has added its own.
  void scheduleExpiryReminders(registeredFor(70));
  await scheduleExpiryReminders(registeredFor(71));
  expect(entries()).toEqual([
    '11.02 Vehicle Registration will expire in 30 days - Nadia',
    '26.02 Vehicle Registration will expire in 15 days - Nadia',
    '12.03 Vehicle Registration will expire in 1 day - Nadia',
  ]);
  await scheduleExpiryReminders({ ...registeredFor(71), id: 6 });
  // Without an expiry date vehicle 5 only loses its entries, so the three that remain belong to
  // vehicle 6.
  await scheduleExpiryReminders(vehicle({}));
  expect(entries()).toHaveLength(3);
  await removeExpiryReminders(6);
  expect(entries()).toEqual([]);
});

// The date counts as a day on the local calendar even when written in UTC. A missing time means
// midnight, a missing date no moment at all.
test.each([
  ['2026-03-07T00:00:00.000Z', '09:30 - 10:00', new Date(2026, 2, 7, 9, 30)],
  ['2026-03-07', null, new Date(2026, 2, 7)],
  [null, '09:30', null],
])('a booking on %s at %s', (appointment_date, appointment_time, moment) => {
  expect(appointmentMoment({ appointment_date, appointment_time })).toEqual(moment);
});
