import { dequal } from 'dequal';
import type * as v from 'valibot';
import { integer, list, optional, reader, record, text as textValue } from '#data/models/json.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { addCalendarReminders, deleteCalendarReminders } from './calendarReminders.ts';
import { appointmentMoment, clockText } from './reminders.ts';

/** What this device knows of the reminders of a booked service, whoever has made them. */
const bookingNote = record('BookingNote', {
  id: integer,
  /** What they remind of, by the clock. Empty once the booking has got another time. */
  time: textValue,
  /** In which words the user's data have told its day and time last; null as long as they haven't. */
  told: optional(textValue),
  /** Of the entries in this device's calendar. */
  eventIds: list(textValue),
});
type BookingNote = v.InferOutput<typeof bookingNote>;
const notesFromJson = reader(list(bookingNote));

interface BookingToRemindOf {
  id: number;
  moment: Date;
  /** The vehicle, as the user knows it. */
  detail: string;
}

/**
 * Puts three reminders of a booked service into the device's calendar, in place of earlier ones. Answers their ids, joined
 * by commas as the backend keeps them. Answers nothing when none could be made: the user has been told.
 */
export async function addBookingReminders(
  { state: { user } }: UserDataCubit,
  { id, moment, detail }: BookingToRemindOf,
): Promise<string | undefined> {
  if (!(await ensureCalendarPermission())) return undefined;
  const booking = bookingsOf(user).find(other => other.id === id);
  const note = { id, time: clockText(moment), told: booking ? noteOf(booking).told : null };
  const title = text('bookServiceEventTitle');
  const eventIds = await addCalendarReminders({ type: 'serviceAppointment', moment, title, detail }, eventIds =>
    keep(user, [...notesWithout(user, id), { ...note, eventIds }]),
  );
  if (eventIds.length) return eventIds.join(',');
  showToastMessage(text('somethingWentWrong'));
  return undefined;
}

/**
 * Takes the reminders of a booking that is gone or has got another time out of the calendar, whoever has changed it. Ids
 * that the backend knows are no help there: on another device they are those of other entries.
 */
export async function followBookings({ isUpToDate, state: { user } }: UserDataCubit): Promise<void> {
  if (!isUpToDate) return;
  const notes = notesOf(user);
  const bookings = bookingsOf(user);
  const unlisted = notes.filter(({ id, told }) => told === null && !bookings.some(booking => booking.id === id));
  const listed = bookings.map(booking => {
    const now = noteOf(booking);
    const note = notes.find(({ id }) => id === now.id) ?? now;
    if (note.told === now.told) return note;
    return note.time === now.time ? { ...note, told: now.told } : { ...now, time: '' };
  });
  await keep(user, [...unlisted, ...listed]);
}

/** For a booking that turns out to be gone. */
export const removeRemindersOf = (user: UserProfile, id: number): Promise<void> => keep(user, notesWithout(user, id));

/** For a user who won't return. */
export const removeBookingReminders = (user: UserProfile): Promise<void> => keep(user, []);

/** Whether a booking can be put into the calendar: it never was, or has got another time since. */
export const lacksReminders = (user: UserProfile, { id, event_id }: ServiceAppointment): boolean =>
  !event_id || notesOf(user).some(note => note.id === id && !note.time);

const bookingsOf = ({ cars }: UserProfile) => cars.flatMap(({ services }) => services ?? []);

/** Words stay the same when the device is taken to another time zone. */
const noteOf = (booking: ServiceAppointment): BookingNote => ({
  id: booking.id,
  time: clockText(appointmentMoment(booking)),
  told: `${booking.appointment_date} ${booking.appointment_time}`,
  eventIds: [],
});

/** They stay when the user signs out: they are about this device's calendar. */
const notesOf = (user: UserProfile) => preferences.record(keyOf(user), notesFromJson) ?? [];
const notesWithout = (user: UserProfile, id: number) => notesOf(user).filter(note => note.id !== id);
const keyOf = ({ id }: UserProfile) => `booking_calendar_events_${id}`;

/** Also takes the entries that are no longer noted out of the calendar. */
async function keep(user: UserProfile, notes: readonly BookingNote[]): Promise<void> {
  const former = notesOf(user);
  if (dequal(notes, former)) return;
  await preferences.set(keyOf(user), notes);
  const kept = notes.flatMap(({ eventIds }) => eventIds);
  await deleteCalendarReminders(former.flatMap(({ eventIds }) => eventIds).filter(id => !kept.includes(id)));
}
