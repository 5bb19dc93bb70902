export interface CalendarEvent {
  readonly title: string;
  readonly description: string;
  /** It lasts an hour from here, or the whole day. */
  readonly start: Date;
  readonly isAllDay: boolean;
}

export interface CalendarEntry extends Omit<CalendarEvent, 'start'> {
  readonly id: string;
  readonly start: string;
}

const place = 'device_calendar';

/** Browsers have no calendar. This one stays on the device, for all to see in `ownerApp.calendar`. */
export const browserCalendar = {
  get entries(): readonly CalendarEntry[] {
    return JSON.parse(localStorage.getItem(place) ?? '[]');
  },

  isAllowed: true,

  add(event: CalendarEvent): string {
    const entry = { ...event, id: crypto.randomUUID(), start: event.start.toISOString() };
    localStorage.setItem(place, JSON.stringify([...this.entries, entry]));
    return entry.id;
  },

  delete(ids: readonly string[]): boolean {
    if (this.isAllowed) localStorage.setItem(place, JSON.stringify(this.entries.filter(({ id }) => !ids.includes(id))));
    return this.isAllowed;
  },
};
