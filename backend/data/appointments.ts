import { inLocale } from './localText.ts';
import { serviceTexts } from './texts/services.ts';
import type { Vehicle } from './vehicles.ts';

/** A service that is booked and still to come. */
export interface Appointment {
  id: number;
  reference: string;
  /** Such as 2027-01-12. */
  day: string;
  /** Such as 9:30. */
  time: string;
  services: (keyof typeof serviceTexts)[];
  /** What the app's entries in the device's calendar are called. */
  eventIds: string | null;
}

export const appointmentsIn = (locale: string, { appointments }: Vehicle) =>
  appointments.map(({ id, reference, day, time, services, eventIds }) => ({
    id,
    reference_number: reference,
    appointment_date: day,
    appointment_time: time,
    recommended_services: services.map(service => ({ name: inLocale(serviceTexts[service], locale) })),
    modifiable: true,
    event_id: eventIds,
    advisor: { advisorId: '41', firstName: 'Dana', lastName: 'Farouk', email: 'dana.farouk@example.com' },
    branch_phone: '+97145550142',
  }));

export const dayFromNow = (days: number): string =>
  new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
