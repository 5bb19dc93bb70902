/*
 * Turns a booked service into lines of label and value, in the language in force at the time of
 * the call. The plate and the advisor get a line only if they are known.
 */
import { advisorName, appointmentTimeText, bookedServicesText } from '#blocks/appointments/appointmentTexts.ts';
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import { capitalize } from '#core/capitalize.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { currentTexts, text } from '#l10n/texts.ts';

/** A booked service in a few lines, as it is sent to others. */
export function upcomingServiceShareText(vehicle: UserVehicle, appointment: ServiceAppointment): string {
  const advisor = advisorName(appointment.advisor);
  // Spreading an empty array adds nothing, so there are five lines without plate and advisor, and
  // seven with both.
  const details = [
    { label: text('vehicleName'), value: modelAndYear(vehicle) },
    ...(vehicle.plate ? [{ label: text('plateNumberFieldTitle'), value: vehicle.plate }] : []),
    { label: text('chassisNumber'), value: vehicle.vin ?? '' },
    { label: text('referenceNo'), value: appointment.reference_number },
    ...(advisor ? [{ label: text('serviceAdvisor'), value: advisor }] : []),
    { label: text('bookedDateAndTime'), value: appointmentTimeText(appointment) },
    { label: text('serviceAndRepair'), value: bookedServicesText(appointment) },
  ];
  // The locale goes along because capitals differ between languages, as with the Turkish i.
  return details.map(({ label, value }) => `${capitalize(label, currentTexts().locale)}: ${value}`).join('\n');
}
