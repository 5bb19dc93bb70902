/*
 * Shows a booking as rows of icon, title and text. The wording comes from the appointment texts,
 * and this component only decides which rows appear. The advisor's row depends on there being a
 * name, while the rows for time and services stay even when their text is empty.
 */
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { advisorName, appointmentTimeText, bookedServicesText } from './appointmentTexts.ts';

interface BookingSummaryCardProps {
  appointment: ServiceAppointment;
  /** The names of the services are cut after so many lines. */
  servicesLines: number;
}

/** With whom a service is booked, for when, and what is to be done. */
export function BookingSummaryCard({ appointment, servicesLines }: BookingSummaryCardProps) {
  const { text, capital } = useTexts();
  // Empty when there is no advisor or when neither name is filled, which leaves out the first row.
  const advisor = advisorName(appointment.advisor);
  return (
    <>
      {advisor && (
        <TitleDescriptionTile
          icon="assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg"
          title={text('preferredServiceAdvisor')}
          description={advisor}
        />
      )}
      <TitleDescriptionTile
        icon="assets/images/date_picker_icon.svg"
        title={capital(text('preferredDateTime'))}
        description={appointmentTimeText(appointment)}
      />
      <TitleDescriptionTile
        icon="assets/images/icons/ic_number_services.svg"
        title={capital(text('serviceAndRepair'))}
        description={bookedServicesText(appointment)}
        descriptionLines={servicesLines}
      />
    </>
  );
}
