import { userContactInfo } from '#blocks/contact/contactInfo.ts';
import { nationalNumber } from '#core/textFilters.ts';
import type { UserAddress } from '#data/models/address.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import type { BookAServiceState } from './bookingState.ts';

/** Where the vehicle is fetched, if the user wants that. */
export const pickUpAddress = ({ mobilityOption, address }: BookAServiceState): UserAddress | null =>
  mobilityOption?.address_required ? address : null;

/** Whom the centre calls: the person at the pick-up address, if there is one. Mail always goes to the user. */
export function bookingContact(booking: BookAServiceState): ContactInfo {
  const address = pickUpAddress(booking);
  const user = userContactInfo();
  if (!address) return booking.contactInfo ?? user;
  return {
    firstName: address.first_name ?? '',
    lastName: address.last_name ?? '',
    email: user.email,
    phoneCode: address.phone_code ?? '',
    phoneNumber: nationalNumber(address.phone_number, address.phone_code),
    country: null,
  };
}
