import { dequal } from 'dequal';
import { flag, integer, list, reader, record, text as textValue } from '#data/models/json.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { addCalendarReminders, deleteCalendarReminders } from './calendarReminders.ts';
import { appointmentMoment, clockText } from './reminders.ts';

/** What this device has put into its calendar about a booked service. */
const bookingNote = record('BookingNote', {
  id: integer,
  /** That of the booking when the entries were made. */
  time: textValue,
  /** Of the entries. None any more once the booking has got another time. */
  eventIds: list(textValue),
  /** The user's data have shown the booking at that time. Until then they can't tell that it has changed. */
  isListed: flag,
});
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
  user: UserDataCubit,
  booking: BookingToRemindOf,
): Promise<string | undefined> {
  if (!(await ensureCalendarPermission())) return undefined;
  const { id, moment, detail } = booking;
  const title = text('bookServiceEventTitle');
  const eventIds = await addCalendarReminders({ type: 'serviceAppointment', moment, title, detail });
  if (!eventIds.length) {
    showToastMessage(text('somethingWentWrong'));
    return undefined;
  }
  const profile = user.state.user;
  const others = notesOf(profile).filter(note => note.id !== id);
  await followBookings(profile, [...others, { id, time: clockText(moment), eventIds, isListed: false }]);
  return eventIds.join(',');
}

/**
 * Takes the reminders of a booking that is gone or has got another time out of the calendar, whoever has changed it. Ids
 * that the backend knows are no help there: on another device they are those of other entries.
 */
export async function followBookings(user: UserProfile, notes = notesOf(user)): Promise<void> {
  const services = user.cars.flatMap(car => car.services ?? []);
  const current = notes.flatMap(note => {
    const booking = services.find(({ id }) => id === note.id);
    if (booking && clockText(appointmentMoment(booking)) === note.time) return { ...note, isListed: true };
    if (!note.isListed) return note;
    return booking ? { ...note, eventIds: [] } : [];
  });
  await keep(user, current);
}

/** For a user who won't return. */
export const removeBookingReminders = (user: UserProfile): Promise<void> => keep(user, []);

/** Whether a booking can be put into the calendar: it never was, or has got another time since. */
export const lacksReminders = (user: UserProfile, { id, event_id }: ServiceAppointment): boolean =>
  !event_id || notesOf(user).some(note => note.id === id && !note.eventIds.length);

/** They stay when the user signs out: they are about this device's calendar. */
const notesOf = (user: UserProfile) => preferences.record(placeOf(user), notesFromJson) ?? [];
const placeOf = ({ id }: UserProfile) => `booking_calendar_events_${id}`;

/** Also takes the entries that are no longer noted out of the calendar. */
async function keep(user: UserProfile, notes: ReturnType<typeof notesOf>): Promise<void> {
  const former = notesOf(user);
  if (dequal(notes, former)) return;
  await preferences.set(placeOf(user), notes);
  const kept = notes.flatMap(({ eventIds }) => eventIds);
  await deleteCalendarReminders(former.flatMap(({ eventIds }) => eventIds).filter(id => !kept.includes(id)));
}
