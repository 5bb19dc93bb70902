import { type Duration, format, sub } from 'date-fns';
import { calendarDay } from '#core/calendarDay.ts';
import { minutesOfDay } from '#core/timeOfDay.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import type { TextKey } from '#l10n/texts.ts';

export type ReminderType = keyof typeof steps;
export type ExpiryType = Exclude<ReminderType, 'serviceAppointment'>;

/** How long before the event the user is reminded, and in which words. */
const steps = {
  registrationRenewal: [
    { before: { days: 30 }, text: 'msgRegExpire30days' },
    { before: { days: 15 }, text: 'msgRegExpiry15days' },
    { before: { days: 1 }, text: 'msgRegistrationExpiry1day' },
  ],
  insuranceRenewal: [
    { before: { days: 30 }, text: 'msgInsuranceExpiry30days' },
    { before: { days: 15 }, text: 'msgInsuranceExpire15days' },
    { before: { days: 1 }, text: 'msgInsuranceExpiry1day' },
  ],
  serviceAppointment: [
    { before: { days: 15 }, text: 'msgServiceReminderIn15days' },
    { before: { days: 1 }, text: 'msgServiceReminderIn1day' },
    { before: { hours: 1 }, text: 'msgServiceReminderIn1Hour' },
  ],
} as const satisfies Record<string, readonly { before: Duration; text: TextKey }[]>;

/** The reminders of one event, the earliest first. */
export const remindersOf = (type: ReminderType, event: Date): { moment: Date; text: TextKey }[] =>
  steps[type].map(({ before, text }) => ({ moment: sub(event, before), text }));

/** The day on which a paper of a vehicle runs out, if its owner wants to be reminded. */
export function expiryToRemindOf(vehicle: UserVehicle, type: ExpiryType): Date | null {
  const [isWanted, day] =
    type === 'registrationRenewal'
      ? [vehicle.registration_expiry_reminder, vehicle.registration_expire_at]
      : [vehicle.insurance_expiry_reminder, vehicle.insurance_expire_at];
  return vehicle.owner && isWanted ? calendarDay(day) : null;
}

export type AppointmentTime = Pick<ServiceAppointment, 'appointment_date' | 'appointment_time'>;

/** When a booked service begins. Without a time it counts from the start of its day. */
export function appointmentMoment({ appointment_date, appointment_time }: AppointmentTime): Date | null {
  const day = calendarDay(appointment_date);
  day?.setHours(0, minutesOfDay(appointment_time) ?? 0);
  return day;
}

/** A moment as it is written, which stays the same when the device is taken to another time zone. */
export const clockText = (moment: Date | null): string => (moment ? format(moment, 'yyyy-MM-dd HH:mm') : '');
