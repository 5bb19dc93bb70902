/*
 * Draws the third step, which gathers advisor, date and time, mobility option and contact data.
 * The advisor and date fields work directly on the appointment cubit, while mobility, address and
 * contact choices go to the bloc as events and come back through its state. The chosen mobility
 * option decides whether an address or the contact details are asked for, so the two sections of
 * the step depend on each other.
 */
import { PickUpAddressBlock } from '#blocks/addresses/PickUpAddressBlock.tsx';
import { ContactDetailsSection } from '#blocks/contact/ContactDetailsSection.tsx';
import { ContactPreferenceField } from '#blocks/contact/ContactPreferenceField.tsx';
import { useHolder } from '#core/useHolder.ts';
import { AdvisorField } from '#features/booking/appointment/AdvisorField.tsx';
import { AppointmentDateTimeField } from '#features/booking/appointment/AppointmentDateTimeField.tsx';
import { AvailabilityNote } from '#features/booking/appointment/AvailabilityNote.tsx';
import { useTexts } from '#l10n/useTexts.ts';
import { SelectionField } from '#ui/controls/fields/SelectionField.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { PhoneLinkText } from '#ui/controls/texts/PhoneLinkText.tsx';
import type { BookAServiceBloc } from './BookAServiceBloc.ts';
import css from './BookingSteps.module.css';
import { bookingContact } from './bookingContact.ts';

/** When the vehicle is brought or fetched, and how its owner is reached. */
export function BookingDetailsStep({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  const state = useHolder(booking);
  // The errors hold text keys rather than finished sentences, so they are translated as they are
  // drawn and follow the language.
  const { mobilityOption, address, contactPreferences, contactInfo, errors } = state;
  // An option with address_required swaps the contact details for the pick-up address. With no
  // option chosen the optional chain gives undefined, and the contact details are shown.
  return (
    <div className={css.step}>
      <TitledSection title={text('serviceBookingDetailsTitle')}>
        <AdvisorField appointment={booking.appointment} />
        <AppointmentDateTimeField appointment={booking.appointment} />
        <AppointmentNote booking={booking} />
        <MobilityField booking={booking} />
      </TitledSection>
      <TitledSection title={text('contactDetails')}>
        <ContactPreferenceField
          contactInfo={bookingContact(state)}
          chosen={contactPreferences}
          errorText={errors.contactPreferences && text(errors.contactPreferences)}
          onChosen={types => booking.add({ type: 'SelectContactPreferences', contactPreferences: types })}
        />
        {mobilityOption?.address_required ? (
          <PickUpAddressBlock
            address={address}
            onChosen={chosen => booking.add({ type: 'SelectAddress', address: chosen })}
          />
        ) : (
          <ContactDetailsSection
            corrected={contactInfo}
            onChanged={changed => booking.add({ type: 'SetContactInfo', contactInfo: changed })}
          />
        )}
      </TitledSection>
    </div>
  );
}

/** Times are the centre's to confirm; once one is chosen, its people can be asked about it. */
function AppointmentNote({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  // Only null means that no slot is chosen. The test is strict, so a slot cleared to undefined
  // would count as chosen and bring up the phone line.
  const isChosen = useHolder(booking.appointment, ({ confirmed }) => confirmed.slot !== null);
  const phone = useHolder(booking, ({ selectedCentre }) => selectedCentre?.phone ?? '');
  // This return has to stay below the hooks, since React needs them called in the same order on
  // every render.
  if (!isChosen) return <AvailabilityNote />;
  return <PhoneLinkText text={text('bookAServiceContactRetailerMessage') + phone} number={phone} />;
}

function MobilityField({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  const { mobilityOptions, mobilityOption, errors } = useHolder(booking);
  // With no options to offer, the whole field is left out, its label and error text included.
  if (!mobilityOptions.length) return null;
  // Each row needs an id of its own for the field, so an option without one takes its position:
  // the third option would get 2. The untouched model travels along as option, because the event
  // wants the model and not the row.
  const options = mobilityOptions.map((option, index) => ({
    id: option.id ?? index,
    title: option.name ?? '',
    description: option.description,
    option,
  }));
  return (
    <SelectionField
      label={text('bookAServicePreferredMobilityFieldTitle')}
      options={options}
      selected={options.find(({ option }) => option.id === mobilityOption?.id)}
      requiredMessage={text('bookingServiceTypeEmptyErrorMessage')}
      errorText={errors.mobility && text(errors.mobility)}
      onSelected={chosen => chosen && booking.add({ type: 'SelectMobilityOption', option: chosen.option })}
    />
  );
}
