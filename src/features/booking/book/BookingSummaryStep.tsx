/*
 * Draws the last step, a read-only digest of the booking in cards for centre, vehicle, services,
 * appointment and contact. Each card takes what it needs from the bloc, and the appointment card
 * also reads the appointment cubit, so nothing is copied or kept here. The sole event sent from
 * this code leads back to the choice of centre; sending the booking is left to the page's bottom
 * button.
 */
import { addressCityLine, addressStreetLine } from '#blocks/addresses/addressTexts.ts';
import { advisorName } from '#blocks/appointments/appointmentTexts.ts';
import { displayFullName, displayPhoneNumber } from '#blocks/contact/contactInfo.ts';
import { appointmentMoment } from '#blocks/reminders/reminders.ts';
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import { useHolder } from '#core/useHolder.ts';
import { contactTypeLabels } from '#data/models/enumerations.ts';
import { formatDateTime } from '#l10n/formatDateTime.ts';
import { listText } from '#l10n/listText.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import type { BookAServiceBloc } from './BookAServiceBloc.ts';
import css from './BookingSteps.module.css';
import { bookingContact, pickUpAddress } from './bookingContact.ts';
import { ServicesSummaryCard } from './ServicesSummaryCard.tsx';
import { SummaryCentreCard } from './SummaryCentreCard.tsx';

/** All that was chosen, to be looked over before it is sent. */
export function BookingSummaryStep({ booking }: { booking: BookAServiceBloc }) {
  // The centre may be null in the state, in which case its card is left out while the others are
  // still drawn. Tapping the card opens step 0, the first entry of the page's steps.
  const { selectedCentre, closureNotice, serviceEntries, tradeIn } = useHolder(booking);
  return (
    <div className={css.step}>
      {selectedCentre && (
        <SummaryCentreCard
          centre={selectedCentre}
          closureNotice={closureNotice}
          onTap={() => booking.add({ type: 'ChangeBookingStep', stepIndex: 0 })}
        />
      )}
      <VehicleCard booking={booking} />
      <ServicesSummaryCard entries={serviceEntries} withValuation={tradeIn} />
      <AppointmentCard booking={booking} />
      <ContactCard booking={booking} />
    </div>
  );
}

function VehicleCard({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  const { vehicle, plate, mileage } = useHolder(booking);
  // The mileage is kept as typed text and becomes a number only for display: '45000' reads 45,000
  // with the unit after it. Grouping is fixed to en-US, whatever the app's language, and a blank
  // mileage would read 0, since Number('') is 0.
  return (
    <TitledCard title={text('bookAServiceVehicleDetailsTitle')} upperCaseTitle>
      <TitleDescriptionTile
        icon={vehicleIcon}
        title={text('vehicle')}
        description={vehicle ? modelAndYear(vehicle) : ''}
      />
      <TitleDescriptionTile
        icon="assets/images/icons/book_a_service/ic_plate_number.svg"
        title={text('plateNumberFieldTitle')}
        description={plate}
      />
      <TitleDescriptionTile
        icon="assets/images/icons/ic_service_coverage.svg"
        title={text('mileage')}
        description={`${Number(mileage).toLocaleString('en-US')} ${text('km')}`}
      />
    </TitledCard>
  );
}

function AppointmentCard({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  // The description is shown here, not the name that titles the option in the details step. An
  // option without a description therefore gets no row at all.
  const mobility = useHolder(booking, ({ mobilityOption }) => mobilityOption?.description);
  const { confirmed, advisor } = useHolder(booking.appointment);
  // The helper takes day and time under the field names of an appointment record. Without a chosen
  // slot the time is handed over as null, while the day is still passed on.
  const moment = appointmentMoment({
    appointment_date: confirmed.day,
    appointment_time: confirmed.slot?.timeSlot ?? null,
  });
  // The title text may carry a line break meant for another layout, which becomes a space here. A
  // string pattern replaces only the first match, so a second break would remain.
  return (
    <TitledCard title={text('bookAServiceBookingDetailsTitle').replace('\n', ' ')} upperCaseTitle>
      {mobility && (
        <TitleDescriptionTile
          icon={vehicleIcon}
          title={text('bookAServicePreferredMobilityFieldTitle')}
          description={mobility}
        />
      )}
      {advisor && (
        <TitleDescriptionTile
          icon="assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg"
          title={text('preferredServiceAdvisor')}
          description={advisorName(advisor)}
        />
      )}
      <TitleDescriptionTile
        icon="assets/images/date_picker_icon.svg"
        title={text('preferredDateTime')}
        description={formatDateTime(moment)}
      />
    </TitledCard>
  );
}

function ContactCard({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  const state = useHolder(booking);
  // The contact is worked out by the same helper that the details step uses, so both steps show
  // the same person and number for the same state.
  const contact = bookingContact(state);
  const address = pickUpAddress(state);
  // Both cases give an array, so the lines can be spread after the email below: a pick-up address
  // adds its street and city lines, otherwise the country's name stands alone. Lines that are
  // missing or empty are skipped there, so a contact without an email simply starts with the
  // place.
  const place = address ? [addressStreetLine(address), addressCityLine(address)] : [contact.country?.name];
  return (
    <TitledCard title={text('contactDetails')} upperCaseTitle>
      <TitleDescriptionTile
        icon="assets/images/ic_call_new.svg"
        title={text('contactPreferences')}
        description={listText(state.contactPreferences.map(type => text(contactTypeLabels[type])))}
      />
      <TitleDescriptionTile icon="assets/images/menu_about.svg" title={text('contactInfo')}>
        <div className={css.lines}>
          <BidiText>{displayFullName(contact)}</BidiText>
          <BidiText>{displayPhoneNumber(contact)}</BidiText>
          {[contact.email, ...place].map(line => line && <BidiText key={line}>{line}</BidiText>)}
        </div>
      </TitleDescriptionTile>
    </TitledCard>
  );
}

/**
 * Declared below its users, which works because they read it only while rendering, after the
 * module has run to its end. Top-level code above this line could not use it.
 */
const vehicleIcon = 'assets/images/icons/dashboard/menu_vehicle_stratavale.svg';
