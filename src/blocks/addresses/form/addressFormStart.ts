/*
 * Works out the state in which the address form opens, either from a saved address or from the
 * user and a country. Missing texts of a saved address become empty strings, so the bloc can check
 * and compare them without regard to null.
 */
import { nationalNumber } from '#core/textFilters.ts';
import type { UserAddress } from '#data/models/address.ts';
import type { CountryConfig } from '#data/models/country.ts';
import type { UserProfile } from '#data/models/user.ts';
import { type AddressFormStart, emptyFields } from './AddressOtpBloc.ts';

interface Surroundings {
  user: UserProfile;
  /** Of a new address. */
  country: CountryConfig | null;
  countries: readonly CountryConfig[] | null;
}

/** How the form of an address, or that of a new one, opens. */
export function addressFormStart(
  address: UserAddress | null,
  { user, country, countries }: Surroundings,
): AddressFormStart {
  if (address) {
    // The address is matched by country name. Without a match the country is null, but the address
    // keeps its own phone code.
    const savedCountry = countries?.find(({ name }) => name === address.country) ?? null;
    return {
      id: address.id,
      country: savedCountry,
      phoneCode: address.phone_code || (savedCountry?.phone_codes[0] ?? ''),
      kind: address.kind,
      isDefault: address.default,
      isPhoneVerified: address.verified,
      initialFields: {
        house_number: address.house_number ?? '',
        street: address.street ?? '',
        landmark: address.landmark ?? '',
        city: address.city ?? '',
        first_name: address.first_name ?? '',
        last_name: address.last_name ?? '',
        phone_number: address.phone_number ?? '',
      },
    };
  }
  // At home, the user is probably reached under his own number.
  const ownNumber = country?.id === user.country_id ? nationalNumber(user.phone_number, user.phone_code) : '';
  // Number, code and confirmation go together: in his own country the user gets all three,
  // elsewhere an empty number, the country's first code and null.
  return {
    id: null,
    country,
    phoneCode: ownNumber ? user.phone_code : (country?.phone_codes[0] ?? ''),
    kind: 'home',
    isDefault: false,
    isPhoneVerified: ownNumber ? user.phone_confirmed_at !== null : null,
    initialFields: {
      ...emptyFields,
      first_name: user.first_name,
      last_name: user.last_name,
      phone_number: ownNumber,
    },
  };
}
