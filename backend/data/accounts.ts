import { drivingInterests, generalInterests } from './interests.ts';
import { currentTermsVersion } from './legalTexts.ts';
import type { Vehicle } from './vehicles.ts';

export interface Account {
  id: number;
  email: string;
  /** None when the user only signs in through an identity provider, or was invited and has chosen none yet. */
  password: string | null;
  providerIds: Partial<Record<ProviderKey, string>>;
  firstName: string;
  lastName: string;
  phoneCode: string;
  phoneNumber: string;
  city: string;
  countryId: number;
  vehicles: Vehicle[];
  modelId: number | null;
  generalInterestIds: number[];
  drivingInterestIds: number[];
  termsVersion: number;
  emailConfirmedAt: string | null;
  phoneConfirmedAt: string | null;
  deviceToken: string | null;
  invitationToken: string | null;
  emailEditable: boolean;
  phoneEditable: boolean;
}

export type ProviderKey = 'google_id' | 'apple_id' | 'facebook_id';

export const demoPassword = 'Drive-2027';

/** For whoever wants to try the app. */
export const demoAccounts = [
  { email: 'owner@example.com', about: 'two vehicles, everything chosen' },
  { email: 'unverified@example.com', about: 'a vehicle whose card is not verified yet' },
  { email: 'explorer@example.com', about: 'no vehicle' },
  { email: 'terms@example.com', about: 'accepted an older version of the terms' },
  { email: 'interests@example.com', about: 'no interests chosen' },
];

export const createAccounts = (): Account[] => [
  demoAccount(1001, 'owner@example.com', 'Layla', 'Haddad', {
    phoneNumber: '501230001',
    vehicles: [
      vehicle(5001, 101, 'VQ1ST90A4TK004117', { plate: 'D 48213', year: 2026 }),
      vehicle(5002, 301, 'VQ1BT30C7SK019862', { name: 'Weekend', plate: 'D 71906', year: 2025 }),
    ],
  }),
  demoAccount(1002, 'unverified@example.com', 'Omar', 'Nasser', {
    phoneNumber: '501230002',
    vehicles: [
      vehicle(5003, 201, 'VQ1TS20B2SK008340', {
        plate: null,
        year: 2025,
        status: 'unverified_before_grace',
        remainingGrace: 12,
      }),
    ],
  }),
  demoAccount(1003, 'explorer@example.com', 'Nino', 'Beridze', {
    phoneCode: '995',
    phoneNumber: '555123003',
    city: 'Tbilisi',
    countryId: 12,
  }),
  demoAccount(1004, 'terms@example.com', 'Karim', 'Aziz', {
    phoneNumber: '501230004',
    termsVersion: currentTermsVersion - 1,
    vehicles: [vehicle(5004, 202, 'VQ1TE20E5TK001275', { plate: 'A 30551', year: 2026 })],
  }),
  demoAccount(1005, 'interests@example.com', 'Sara', 'Mansour', {
    phoneNumber: '501230005',
    generalInterestIds: [],
    drivingInterestIds: [],
    vehicles: [vehicle(5005, 401, 'VQ1QO40E1TK000688', { plate: 'K 11840', year: 2026 })],
  }),
  // Prepared by a retailer: waits for its owner to follow the link of the invitation.
  demoAccount(1006, 'invited@example.com', 'Rami', 'Saleh', {
    password: null,
    invitationToken: 'invitation-2027',
    phoneNumber: '501230006',
    vehicles: [vehicle(5006, 102, 'VQ1SE10E9TK000152', { plate: 'C 52077', year: 2026 })],
  }),
];

/** An account without vehicles that accepts the current terms. */
export const newAccount = (
  known: Pick<Account, 'id' | 'email' | 'password' | 'firstName' | 'lastName'> & Partial<Account>,
): Account => ({
  providerIds: {},
  phoneCode: '971',
  phoneNumber: '',
  city: 'Dubai',
  countryId: 1,
  vehicles: [],
  modelId: null,
  generalInterestIds: [],
  drivingInterestIds: [],
  termsVersion: currentTermsVersion,
  emailConfirmedAt: null,
  phoneConfirmedAt: null,
  deviceToken: null,
  invitationToken: null,
  emailEditable: true,
  phoneEditable: true,
  ...known,
});

const demoAccount = (id: number, email: string, firstName: string, lastName: string, rest: Partial<Account>): Account =>
  newAccount({
    id,
    email,
    password: demoPassword,
    firstName,
    lastName,
    generalInterestIds: generalInterests.slice(0, 2).map(interest => interest.id),
    drivingInterestIds: drivingInterests.slice(0, 2).map(interest => interest.id),
    emailConfirmedAt: '2025-11-03T09:12:00.000Z',
    phoneConfirmedAt: '2025-11-03T09:14:00.000Z',
    ...rest,
  });

function vehicle(id: number, modelId: number, vin: string, rest: Partial<Vehicle> & { year: number }): Vehicle {
  return {
    id,
    modelId,
    vin,
    name: null,
    plate: null,
    status: 'verified',
    remainingGrace: null,
    handoverDate: `${rest.year - 1}-11-20`,
    registrationExpireAt: '2027-11-19',
    insuranceExpireAt: '2027-11-19',
    dealer: { name: 'Marina Showroom', country: 'United Arab Emirates' },
    ...rest,
  };
}
