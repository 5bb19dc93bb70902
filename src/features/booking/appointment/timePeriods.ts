import { calendarDay } from '#core/calendarDay.ts';
import { minutesOfDay } from '#core/timeOfDay.ts';
import type { TimeSlotModel } from '#data/models/booking.ts';
import type { WorkingDaysModel } from '#data/models/branch.ts';
import { TimePeriodEnum } from '#data/models/enumerations.ts';

export type TimePeriods = Readonly<Record<TimePeriodEnum, readonly string[]>>;

/** When a slot begins, by which slots are told from each other: "9:30 AM - 10:00 AM" is the one at "09:30". */
export function timeRangeStart(slot: TimeSlotModel | null): string {
  const start = slot?.timeSlot?.split('-')[0]?.trim() ?? '';
  const minutes = minutesOfDay(start);
  return minutes === null ? start : clock(minutes);
}

/**
 * The times of a day in its halves. Working hours tell those that are taken too, unless the centre offers some that they
 * don't know.
 */
export function periodsOf(free: readonly string[], workingTimes: readonly string[]): TimePeriods {
  const areKnown = free.every(time => workingTimes.includes(time));
  const times = areKnown ? workingTimes : [...new Set(free)].sort();
  return { morning: times.filter(isMorning), afternoon: times.filter(time => !isMorning(time)) };
}

export const periodOf = (time: string): TimePeriodEnum =>
  !time || isMorning(time) ? TimePeriodEnum.morning : TimePeriodEnum.afternoon;

const isMorning = (time: string): boolean => (minutesOfDay(time) ?? Number.POSITIVE_INFINITY) < 12 * 60;

const weekDays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

/**
 * Every half hour of a working day at which a vehicle can be brought, the last one an hour before closing time, which may
 * be after midnight.
 */
export function workingTimes(hours: WorkingDaysModel, day: string): string[] {
  const weekDay = weekDays[calendarDay(day)?.getDay() ?? -1];
  // Breaks don't count: "08:00 to 12:00 and 14:00 to 17:00" is one long span.
  const spans = (weekDay && hours[weekDay])?.split(' and ') ?? [];
  const opening = minutesOfDay(spans[0]?.split(' to ')[0] ?? null);
  const closing = minutesOfDay(spans.at(-1)?.split(' to ')[1]?.trim() ?? null);
  if (opening === null || closing === null) return [];
  const last = (closing > opening ? closing : closing + wholeDay) - 60;
  const earlier = Array.from({ length: Math.max(0, Math.ceil((last - opening) / 30)) }, (_, n) => opening + n * 30);
  return [...earlier, last].map(clock);
}

const wholeDay = 24 * 60;

const clock = (minutes: number): string =>
  [Math.floor(minutes / 60) % 24, minutes % 60].map(part => String(part).padStart(2, '0')).join(':');
