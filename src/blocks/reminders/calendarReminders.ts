import { preferences } from '#frame/storage/preferences.ts';
import { text } from '#l10n/texts.ts';
import { addCalendarEvent, deleteCalendarEvents } from '#platform/calendar.ts';
import { type ReminderType, remindersOf } from './reminders.ts';

interface EventToRemindOf {
  type: ReminderType;
  moment: Date;
  /** Follows the words of each title ... */
  title: string;
  /** ... and of each description. */
  detail: string;
}

/**
 * Puts the reminders of an event into the device's calendar. Answers the ids of those that could be made. They are to be
 * noted as each is made: the app may end before the next one.
 */
export async function addCalendarReminders(
  { type, moment, title, detail }: EventToRemindOf,
  note: (ids: readonly string[]) => Promise<unknown>,
): Promise<string[]> {
  const ids: string[] = [];
  for (const reminder of remindersOf(type, moment)) {
    const id = await addCalendarEvent({
      title: text(reminder.text, title),
      description: text(reminder.text, detail),
      start: reminder.moment,
      isAllDay: type !== 'serviceAppointment',
    });
    if (!id) continue;
    ids.push(id);
    await note(ids);
  }
  return ids;
}

const key = 'calendar_events_to_delete';

/**
 * Takes reminders out of the device's calendar, and those that had to stay while the user kept it to himself. Without
 * access they all wait for it.
 */
export async function deleteCalendarReminders(ids: readonly string[] = []): Promise<void> {
  const isAllowed = await deleteCalendarEvents([...preferences.texts(key), ...ids]);
  if (isAllowed) await preferences.remove(key);
  else await preferences.set(key, [...preferences.texts(key), ...ids]);
}
