/*
 * Turns the parts of an appointment into texts for display, with missing data giving an empty text
 * or list rather than an error.
 */
import { type AppointmentTime, appointmentMoment } from '#blocks/reminders/reminders.ts';
import type { AdvisorModel, ServiceAppointment } from '#data/models/vehicleServices.ts';
import { formatDateTime } from '#l10n/formatDateTime.ts';
import { listText } from '#l10n/listText.ts';

/**
 * Dropping empty parts before joining avoids a stray space when only one name is known.
 */
export const advisorName = (advisor: AdvisorModel | null): string =>
  [advisor?.firstName, advisor?.lastName].filter(Boolean).join(' ');

/** Empty while day or time are open. */
export const appointmentTimeText = (appointment: AppointmentTime): string =>
  appointment.appointment_time ? formatDateTime(appointmentMoment(appointment)) : '';

export const bookedServicesText = ({ recommended_services }: ServiceAppointment): string =>
  listText((recommended_services ?? []).map(({ name }) => name));
