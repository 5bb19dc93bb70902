import { text } from '#l10n/texts.ts';
import { addCalendarEvent } from '#platform/calendar.ts';
import { type ReminderType, remindersOf } from './reminders.ts';

interface EventToRemindOf {
  type: ReminderType;
  moment: Date;
  /** Follows the words of each title ... */
  title: string;
  /** ... and of each description. */
  detail: string;
}

/** Puts the reminders of an event into the device's calendar. Answers the ids of those that could be made. */
export async function addCalendarReminders({ type, moment, title, detail }: EventToRemindOf): Promise<string[]> {
  const ids: string[] = [];
  for (const reminder of remindersOf(type, moment)) {
    const id = await addCalendarEvent({
      title: text(reminder.text, title),
      description: text(reminder.text, detail),
      start: reminder.moment,
      isAllDay: type !== 'serviceAppointment',
    });
    if (id) ids.push(id);
  }
  return ids;
}
