import { nationalNumber } from '#core/textFilters.ts';
import type { UserAddress } from '#data/models/address.ts';
import { listText } from '#l10n/listText.ts';
import type { TextKey } from '#l10n/texts.ts';

export const addressFullName = ({ first_name, last_name }: UserAddress): string =>
  [first_name, last_name].filter(Boolean).join(' ');

export const addressStreetLine = ({ house_number, street, landmark }: UserAddress): string =>
  listText([house_number, street, landmark]);

export const addressCityLine = ({ city, country }: UserAddress): string => listText([city, country]);

/** Whether somebody could find the place and reach the person there. */
export function isAddressComplete(address: UserAddress): boolean {
  const { first_name, last_name, house_number, street, phone_code, phone_number } = address;
  const number = nationalNumber(phone_number, phone_code);
  return [first_name, last_name, house_number, street, phone_code, number].every(Boolean);
}

/** What keeps a vehicle or a parcel from being sent to the chosen address: the key of the text that says so. */
export function addressFault(address: UserAddress | null): TextKey | null {
  if (!address) return 'emptyAddressSelectionMessage';
  if (!isAddressComplete(address)) return 'errorMessageAddress';
  return address.verified ? null : 'verifyPhoneErrorMessage';
}
