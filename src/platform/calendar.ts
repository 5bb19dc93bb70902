import { Capacitor } from '@capacitor/core';
import { browserCalendar, type CalendarEvent } from './browserCalendar.ts';

/** Asks for access, unless the user has decided before. A question that fails means that there is no calendar. */
export async function requestCalendarPermission(): Promise<boolean> {
  if (!Capacitor.isNativePlatform()) return browserCalendar.isAllowed;
  try {
    const { CapacitorCalendar } = await plugin();
    return (await CapacitorCalendar.requestFullCalendarAccess()).result === 'granted';
  } catch {
    return false;
  }
}

/** Answers the id of the new event, or null when it could not be made. */
export async function addCalendarEvent(event: CalendarEvent): Promise<string | null> {
  try {
    return Capacitor.isNativePlatform() ? await addOnPhone(event) : browserCalendar.add(event);
  } catch {
    return null;
  }
}

/** Events that the user has deleted himself are passed over. */
export async function deleteCalendarEvents(ids: readonly string[]): Promise<void> {
  if (!ids.length) return;
  try {
    if (Capacitor.isNativePlatform()) await (await plugin()).CapacitorCalendar.deleteEventsById({ ids: [...ids] });
    else browserCalendar.delete(ids);
  } catch {
    // Without access there is nothing that could be deleted.
  }
}

const plugin = () => import('@ebarooni/capacitor-calendar');

const hour = 60 * 60 * 1000;

/** Lands in the calendar that the device uses for new events. */
async function addOnPhone({ start, ...event }: CalendarEvent): Promise<string | null> {
  const { CapacitorCalendar, EventAvailability } = await plugin();
  const { id } = await CapacitorCalendar.createEvent({
    ...event,
    startDate: start.getTime(),
    endDate: start.getTime() + (event.isAllDay ? 0 : hour),
    availability: EventAvailability.BUSY,
  });
  return id || null;
}
