import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { text } from '#l10n/texts.ts';
import { appointmentMoment, clockText, expiryToRemindOf, type ReminderType, remindersOf } from './reminders.ts';

/** What the app itself says when the time has come. */
export interface AppReminder {
  id: string;
  message: string;
  from: Date;
  /** Then the next one or the event itself takes its place. */
  until: Date;
}

export function remindersOfVehicle(vehicle: UserVehicle): AppReminder[] {
  const { id, vin, services } = vehicle;
  const expiry = (type: 'registrationRenewal' | 'insuranceRenewal') =>
    series(`${id}`, type, expiryToRemindOf(vehicle, type), vin ?? '');
  // A booking is to be remembered if it has been put into the calendar.
  const booked = (services ?? []).filter(({ event_id }) => event_id);
  return [
    ...expiry('registrationRenewal'),
    ...expiry('insuranceRenewal'),
    ...booked.flatMap(service =>
      series(`${id}.${service.id}`, 'serviceAppointment', appointmentMoment(service), modelAndYear(vehicle)),
    ),
  ];
}

function series(owner: string, type: ReminderType, event: Date | null, detail: string): AppReminder[] {
  if (!event) return [];
  return remindersOf(type, event).map(({ moment, text: words }, index, all) => ({
    id: [owner, words, clockText(event)].join('.'),
    message: text(words, detail),
    from: moment,
    until: all[index + 1]?.moment ?? event,
  }));
}
