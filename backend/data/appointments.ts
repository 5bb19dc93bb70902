import { phoneOf, retailerNumberOf, siteById } from './branches.ts';
import { inLocale } from './localText.ts';
import { advisors, type Service } from './services.ts';
import { serviceTexts } from './texts/services.ts';

/** A booked service. It stays with its vehicle when it is over. */
export interface Appointment {
  id: number;
  reference: string;
  countryId: number;
  branchId: number;
  /** None at a branch that calls back. */
  advisorId: string | null;
  /** Such as 2027-01-12. */
  day: string;
  /** Such as 9:30. */
  time: string;
  services: Service[];
  comment: string | null;
  /** What the app's entries in the device's calendar are called. */
  eventIds: string | null;
}

export const appointmentsIn = (locale: string, appointments: readonly Appointment[]) =>
  appointments.map(({ id, reference, countryId, branchId, advisorId, day, time, services, eventIds }) => {
    const branch = siteById(countryId, branchId);
    return {
      id,
      reference_number: reference,
      appointment_date: day,
      appointment_time: time,
      recommended_services: services.map(service => ({ name: inLocale(serviceTexts[service], locale) })),
      modifiable: !branch?.isOffline,
      event_id: eventIds,
      dealership_location_id: branch ? retailerNumberOf(branch) : null,
      country_id: countryId,
      branch_id: branchId,
      advisor: advisors.find(advisor => advisor.advisorId === advisorId) ?? null,
      branch_phone: phoneOf(countryId, branchId),
    };
  });

export const dayFromNow = (days: number): string =>
  new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
