/*
 * Defines what the backend knows about a user and builds the accounts that exist for trying the
 * app. newAccount supplies the defaults, demoAccount puts interests, a password and confirmations
 * on top, and createAccounts calls it with what is special about each person. At every level the
 * caller's values are spread last and win. Days are counted from the moment createAccounts runs,
 * so the demo data starts out current but ages while the backend keeps running.
 */
import { type Address, demoAddresses } from './addresses.ts';
import { dayFromNow } from './appointments.ts';
import { type Basket, emptyBasket } from './baskets.ts';
import type { Brand } from './brand.ts';
import { demoChassisNumber, takenSerial } from './chassisNumbers.ts';
import { drivingInterests, generalInterests } from './interests.ts';
import { currentTermsVersion } from './legalTexts.ts';
import { demoNotifications, type Notification } from './notifications.ts';
import { demoOrders, type Order } from './orders.ts';
import { newVehicle, type Vehicle } from './vehicles.ts';

/**
 * A new required field also needs a default in newAccount, or a place among the values that its
 * callers must give.
 */
export interface Account {
  /**
   * The demo accounts take 1001 to 1009, so other accounts need ids outside that range.
   */
  id: number;
  /**
   * Has no default in newAccount, so whoever creates an account must give it, like the id, the
   * password and both names.
   */
  email: string;
  /** None when the user only signs in through an identity provider, or was invited and has chosen none yet. */
  password: string | null;
  /**
   * At most one id for each provider, and an empty object when none is linked.
   */
  providerIds: Partial<Record<ProviderKey, string>>;
  firstName: string;
  lastName: string;
  /**
   * Digits without a plus sign, such as 971.
   */
  phoneCode: string;
  /**
   * Without the country code, such as 501230001. It is an empty string when none was given.
   */
  phoneNumber: string;
  city: string;
  /**
   * Where the user lives. newAccount also takes it as the first country of the store and the
   * basket: an account created with 12 starts with 12 in all three. Later the store country
   * changes on its own.
   */
  countryId: number;
  /**
   * Each vehicle carries its own appointments, past and coming.
   */
  vehicles: Vehicle[];
  /**
   * The demo orders are built from a second call of demoAddresses, so they do not share objects
   * with this list.
   */
  addresses: Address[];
  /**
   * Replaced as a whole when it is cleared, or when something is added to an empty one. Code that
   * keeps a reference to the old basket would then change one that no longer counts.
   */
  basket: Basket;
  /** The newest first. */
  orders: Order[];
  /** The language in which he has last asked for something. */
  locale: string;
  /** Whose online store he has last looked at. */
  storeCountryId: number;
  /** What he was sent, the newest first. */
  notifications: Notification[];
  /** Of addresses, with their codes: the user has proved that he can be reached there. */
  confirmedPhones: string[];
  /**
   * The model that interests somebody without a vehicle. If it is given at creation, newAccount
   * makes the kind 'demo' unless the caller sets a kind; a later change does not touch the kind.
   */
  modelId: number | null;
  /** As he registered. Nothing tells the backend when that changes. */
  kind: 'regular' | 'demo';
  /**
   * Empty for a new account. Demo accounts get the second and third interest of the list, except
   * the one that is there to show an empty choice.
   */
  generalInterestIds: number[];
  drivingInterestIds: number[];
  /**
   * A new account starts with the current version. One demo account is set to one below it, to
   * stand for terms that were accepted earlier.
   */
  termsVersion: number;
  /**
   * A full timestamp in UTC, or null as long as the address is not confirmed.
   */
  emailConfirmedAt: string | null;
  /**
   * Concerns the account's own number. Numbers of saved addresses are kept in confirmedPhones
   * instead.
   */
  phoneConfirmedAt: string | null;
  deviceToken: string | null;
  /**
   * Null for everybody who was not invited. The invited demo accounts have no password yet.
   */
  invitation: Invitation | null;
  emailEditable: boolean;
  phoneEditable: boolean;
  /** Its address. */
  photo: string | null;
}

interface Invitation {
  /** Part of the link that the invited person gets. */
  token: string;
  /**
   * A day such as 2027-01-12 in the demo data, without a time. Days in this form sort correctly as
   * plain strings.
   */
  validUntil: string;
}

/**
 * The keys under which providerIds holds its entries. A further provider has to be added here
 * first.
 */
export type ProviderKey = 'google_id' | 'apple_id' | 'facebook_id';

/**
 * Shared by the demo accounts, except the invited ones, which override it with null.
 */
export const demoPassword = 'Drive-2027';

/** For whoever wants to try the app. */
export const demoAccounts = [
  { email: 'owner@example.com', about: 'two vehicles, everything chosen' },
  { email: 'unverified@example.com', about: 'a vehicle whose card is not verified yet' },
  { email: 'garage@example.com', about: 'five vehicles, each at another stage of its verification' },
  { email: 'explorer@example.com', about: 'no vehicle' },
  { email: 'dreamer@example.com', about: 'no vehicle, but a model that interests him; address and phone not verified' },
  { email: 'terms@example.com', about: 'accepted an older version of the terms' },
  { email: 'interests@example.com', about: 'no interests chosen' },
];

/** Of people for whom a retailer has prepared an account. */
export const demoInvitations = {
  valid: { email: 'invited@example.com', token: 'invitation-1006' },
  expired: { email: 'late@example.com', token: 'invitation-1008' },
};

/** The same people in both brands, each with vehicles of the brand. */
export const createAccounts = (brand: Brand): Account[] => {
  // Asks for a model of both brands, so that no account lacks a vehicle in one of them. As rest
  // comes last, it can replace the expiry days too; a status that it leaves out is up to
  // newVehicle.
  const vehicle = (id: number, modelIds: Record<Brand, number>, serial: string, rest: Partial<Vehicle> = {}): Vehicle =>
    newVehicle({
      id,
      modelId: modelIds[brand],
      vin: demoChassisNumber(brand, serial),
      registrationExpireAt: dayFromNow(323),
      insuranceExpireAt: dayFromNow(323),
      ...rest,
    });

  // Vehicle ids are unique across all accounts, not just within one. Negative days lie in the
  // past: of the two appointments of the first vehicle, one was 340 days ago and the other comes
  // in 16 days.
  return [
    demoAccount(1001, 'owner@example.com', 'Layla', 'Haddad', {
      phoneNumber: '501230001',
      addresses: demoAddresses(),
      orders: demoOrders(demoAddresses()),
      notifications: demoNotifications(),
      confirmedPhones: ['974 55120077'],
      vehicles: [
        vehicle(5001, { vesmar: 501, quenmoor: 101 }, 'A26F90TK004117', {
          plate: 'D48213',
          appointments: [
            {
              id: 8001,
              reference: 'SR-250112',
              countryId: 1,
              branchId: 101,
              advisorId: '42',
              day: dayFromNow(-340),
              time: '11:00',
              services: ['maintenance'],
              comment: null,
              eventIds: null,
            },
            {
              id: 8101,
              reference: 'SR-260417',
              countryId: 1,
              branchId: 101,
              advisorId: '41',
              day: dayFromNow(16),
              time: '9:30',
              services: ['maintenance', 'tyres'],
              comment: null,
              eventIds: null,
            },
          ],
        }),
        vehicle(5002, { vesmar: 503, quenmoor: 301 }, 'B25T30SK019862', {
          name: 'Weekend',
          plate: 'D71906',
        }),
      ],
    }),
    demoAccount(1002, 'unverified@example.com', 'Omar', 'Nasser', {
      phoneNumber: '501230002',
      vehicles: [
        vehicle(5003, { vesmar: 502, quenmoor: 201 }, 'C25S20SK008340', {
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
    demoAccount(1008, 'dreamer@example.com', 'Tariq', 'Aziz', {
      phoneNumber: '501230008',
      emailConfirmedAt: null,
      phoneConfirmedAt: null,
      modelId: { vesmar: 504, quenmoor: 401 }[brand],
    }),
    demoAccount(1004, 'terms@example.com', 'Karim', 'Aziz', {
      phoneNumber: '501230004',
      termsVersion: currentTermsVersion - 1,
      vehicles: [vehicle(5004, { vesmar: 504, quenmoor: 202 }, 'D26E20TK001275', { plate: 'A30551' })],
    }),
    demoAccount(1005, 'interests@example.com', 'Sara', 'Mansour', {
      phoneNumber: '501230005',
      generalInterestIds: [],
      drivingInterestIds: [],
      vehicles: [vehicle(5005, { vesmar: 504, quenmoor: 401 }, 'E26E40TK000688', { plate: 'K11840' })],
    }),
    demoAccount(1006, demoInvitations.valid.email, 'Rami', 'Saleh', {
      password: null,
      invitation: { token: demoInvitations.valid.token, validUntil: dayFromNow(30) },
      phoneNumber: '501230006',
      vehicles: [vehicle(5006, { vesmar: 501, quenmoor: 102 }, takenSerial)],
    }),
    demoAccount(1009, demoInvitations.expired.email, 'Huda', 'Saleh', {
      password: null,
      invitation: { token: demoInvitations.expired.token, validUntil: dayFromNow(-3) },
      phoneNumber: '501230009',
    }),
    demoAccount(1007, 'garage@example.com', 'Yusuf', 'Rahman', {
      phoneNumber: '501230007',
      vehicles: [
        vehicle(5011, { vesmar: 502, quenmoor: 302 }, 'F26L30TK000911', { plate: 'B20417' }),
        vehicle(5012, { vesmar: 503, quenmoor: 201 }, 'F25S20SK000912', {
          status: 'pending',
          cardSentAt: `${dayFromNow(-6)}T08:20:00.000Z`,
        }),
        vehicle(5013, { vesmar: 504, quenmoor: 202 }, 'F26E20TK000913', { status: 'rejected', remainingGrace: 3 }),
        vehicle(5014, { vesmar: 501, quenmoor: 101 }, 'F26F90TK000914', { status: 'unverified' }),
        vehicle(5015, { vesmar: 502, quenmoor: 301 }, 'F25T30SK000915', { status: 'unverified_before_release' }),
      ],
    }),
  ];
};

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
  addresses: [],
  basket: emptyBasket(known.countryId ?? 1),
  orders: [],
  locale: 'en',
  storeCountryId: known.countryId ?? 1,
  notifications: [],
  confirmedPhones: [],
  modelId: null,
  kind: known.modelId ? 'demo' : 'regular',
  generalInterestIds: [],
  drivingInterestIds: [],
  termsVersion: currentTermsVersion,
  emailConfirmedAt: null,
  phoneConfirmedAt: null,
  deviceToken: null,
  invitation: null,
  emailEditable: true,
  phoneEditable: true,
  photo: null,
  ...known,
});

/**
 * An explicit null in rest also wins over these defaults. That is how an account ends up without a
 * password or with an unconfirmed address.
 */
const demoAccount = (id: number, email: string, firstName: string, lastName: string, rest: Partial<Account>): Account =>
  newAccount({
    id,
    email,
    password: demoPassword,
    firstName,
    lastName,
    generalInterestIds: generalInterests.slice(1, 3).map(interest => interest.id),
    drivingInterestIds: drivingInterests.slice(1, 3).map(interest => interest.id),
    emailConfirmedAt: '2025-11-03T09:12:00.000Z',
    phoneConfirmedAt: '2025-11-03T09:14:00.000Z',
    ...rest,
  });
