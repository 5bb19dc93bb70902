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

/**
 * Answers whether the app may do that: without access all events stay. Those that the user has deleted himself are
 * passed over.
 */
export async function deleteCalendarEvents(ids: readonly string[]): Promise<boolean> {
  if (!ids.length) return true;
  try {
    return Capacitor.isNativePlatform() ? await deleteOnPhone(ids) : browserCalendar.delete(ids);
  } catch {
    return false;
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

async function deleteOnPhone(ids: readonly string[]): Promise<boolean> {
  const { CapacitorCalendar, CalendarPermissionScope } = await plugin();
  // Of an event that is out of reach it says the same as of one that is gone.
  const { result } = await CapacitorCalendar.checkPermission({ scope: CalendarPermissionScope.READ_CALENDAR });
  if (result !== 'granted') return false;
  await CapacitorCalendar.deleteEventsById({ ids: [...ids] });
  return true;
}
