import { countriesIn } from './countries.ts';

/** A saved address, with the names under which its values travel. */
export interface Address {
  id: number;
  kind: 'home' | 'work' | 'other';
  first_name: string;
  last_name: string;
  house_number: string;
  street: string;
  landmark: string;
  city: string;
  country_id: number;
  phone_code: string;
  phone_number: string;
  default: boolean;
}

export function addressIn(locale: string, { country_id, ...address }: Address) {
  const countryName = (language: string) => countriesIn(language).find(({ id }) => id === country_id)?.name ?? null;
  return { ...address, country: countryName(locale), country_english: countryName('en') };
}

/**
 * Of one demo account: his home, an office whose phone is still to be confirmed and was written down by somebody else,
 * and a place in another country.
 */
export const demoAddresses = (): Address[] => [
  {
    id: 7001,
    kind: 'home',
    first_name: 'Layla',
    last_name: 'Haddad',
    house_number: 'Villa 12',
    street: 'Al Wasl Road',
    landmark: 'Safa Park',
    city: 'Dubai',
    country_id: 1,
    phone_code: '971',
    phone_number: '501230001',
    default: true,
  },
  {
    id: 7003,
    kind: 'other',
    first_name: 'Huda',
    last_name: 'Haddad',
    house_number: '27',
    street: 'Corniche Street',
    landmark: '',
    city: 'Doha',
    country_id: 3,
    phone_code: '974',
    phone_number: '55120077',
    default: false,
  },
  {
    id: 7002,
    kind: 'work',
    first_name: 'Layla',
    last_name: 'Haddad',
    house_number: 'Office 1804',
    street: 'Marasi Drive',
    landmark: 'Bay Avenue',
    city: 'Dubai',
    country_id: 1,
    phone_code: '971',
    phone_number: '04 555-0188',
    default: false,
  },
];
