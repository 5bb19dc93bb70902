/*
 * Shows the contact, pick-up and consent blocks in the gallery with sample data in place of a real
 * request. Each specimen holds the state that a form would hold and passes it to its blocks, so
 * the way they work together can be tried here. Nothing is submitted.
 */
import { useState } from 'react';
import { PickUpAddressBlock } from '#blocks/addresses/PickUpAddressBlock.tsx';
import { ContactDetailsSection } from '#blocks/contact/ContactDetailsSection.tsx';
import { ContactPreferenceField } from '#blocks/contact/ContactPreferenceField.tsx';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { addressesFromJson, type UserAddress } from '#data/models/address.ts';
import type { ContactType } from '#data/models/enumerations.ts';
import contactDetailsPage from '#features/profile/contactDetails/ContactDetailsPage.tsx';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import type { Group } from '#ui/gallery/groups/index.ts';

/** What the forms of several requests have in common. */
export const requests: Group = {
  specimens: { Contact: <Contact />, PickUpAddressBlock: <PickUp />, TermsConsent: <Terms /> },
  pages: { '/contactDetails': contactDetailsPage },
};

const sara: ContactInfo = {
  firstName: 'Sara',
  lastName: 'Nasser',
  email: 'sara.nasser@example.com',
  phoneCode: '971',
  phoneNumber: '501230001',
  country: null,
};

function Contact() {
  // Both blocks below read this one value, so a correction made in the details section also
  // reaches the preference field.
  const [contactInfo, setContactInfo] = useState(sara);
  const [chosen, setChosen] = useState<readonly ContactType[]>([]);
  return (
    <>
      <ContactPreferenceField contactInfo={contactInfo} chosen={chosen} onChosen={setChosen} />
      <ContactDetailsSection corrected={contactInfo} onChanged={setContactInfo} />
    </>
  );
}

/**
 * Goes through the same parser as an address in the snake_case form of the JSON, so the sample has
 * the shape the block expects. Should the parser return an empty list, the default makes this
 * null, which stands for no address.
 */
const [office = null] = addressesFromJson([
  {
    ...{ id: 1, kind: 'work', first_name: 'Sara', last_name: 'Nasser', phone_code: '971', phone_number: '45550188' },
    ...{ house_number: 'Office 1804', street: 'Marasi Drive', city: 'Dubai', country: 'UAE', verified: false },
  },
]);

function PickUp() {
  // Starts empty, so the first block shows the state before a choice. Both blocks report to it,
  // but the second goes on showing the office whatever is chosen.
  const [address, setAddress] = useState<UserAddress | null>(null);
  return (
    <>
      <PickUpAddressBlock address={address} onChosen={setAddress} />
      <PickUpAddressBlock address={office} onChosen={setAddress} />
    </>
  );
}

function Terms() {
  // Made once and kept while the specimen is shown. A new one at each drawing would start the
  // consent over, and the button would check another holder than the one on display.
  const [consent] = useState(() => new TermsConsentCubit(get(LegalContentRepository)));
  return (
    <>
      <TermsConsent consent={consent} />
      <PrimaryButton label="Submit" onPressed={() => consent.check()} />
    </>
  );
}
