import { nationalNumber } from '#core/textFilters.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { phoneNumberWithPlus } from '#l10n/phoneCode.ts';

/** The signed-in user as the contact person with whom each request form starts. */
export function userContactInfo(): ContactInfo {
  const { user } = get(UserDataCubit).state;
  return {
    firstName: user.first_name,
    lastName: user.last_name,
    email: user.email,
    phoneNumber: nationalNumber(user.phone_number, user.phone_code),
    phoneCode: user.phone_code,
    country: get(LocationDataCubit).profileCountry,
  };
}

/** The contact person as the backend wants him in a request. */
export const contactFields = ({ firstName, lastName, email, phoneCode, phoneNumber }: ContactInfo) => ({
  first_name: firstName,
  last_name: lastName,
  email,
  phone_code: phoneCode,
  phone_number: phoneNumber,
});

export const displayFullName = ({ firstName, lastName }: ContactInfo): string => `${firstName} ${lastName}`.trim();

export const displayPhoneNumber = ({ phoneCode, phoneNumber }: ContactInfo): string =>
  phoneNumberWithPlus(phoneCode, phoneNumber);
