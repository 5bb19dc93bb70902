import { dequal } from 'dequal';
import { expect, test } from 'vitest';
import { upperCase } from '#core/upperCase.ts';
import { bookingConfirmationFromJson } from './booking.ts';
import { branchesFromJson } from './branch.ts';
import { countriesFromJson } from './country.ts';
import { deleteAccountReasonsFromJson } from './deleteAccountReason.ts';
import { VehicleStatus } from './enumerations.ts';
import { featuredAppFromJson } from './featuredApp.ts';
import { UnreadableJsonError } from './json.ts';
import { legalContentsFromJson } from './legalContent.ts';
import { homeSectionsFromJson, menuFromText } from './menu.ts';
import { cartFromJson } from './store.ts';
import { emptyUserProfile, userProfileFromJson } from './user.ts';
import { vehicleFromJson } from './vehicle.ts';

const country = {
  id: 1,
  code: 'OR',
  name: 'Oranth',
  phone_digits_length: 9,
  phone_codes: ['970'],
  buy_online: true,
  rsa: 'yes',
};

const appointment = { id: 7, reference_number: 'R7', modifiable: true, appointment_date: '2024-05-06T09:30:00.000' };
const vehicle = { id: 12.0, status: 'verified', services: [appointment], model: { id: 3, family: 'Tiravon' } };
const user = {
  ...emptyUserProfile,
  id: 5.9,
  cars: [vehicle],
  currentCar: vehicle,
  general_interests: [{ id: 1, name: 'Art' }],
};

test('a profile keeps everything through storing and reading again', () => {
  const read = userProfileFromJson(user);
  expect(read).toMatchObject({
    id: 5,
    unread_count: null,
    general_interests: [{ type: 'general', isSelected: false }],
    currentCar: { status: VehicleStatus.active, owner: false, warranty_extendable: null, services: [appointment] },
  });
  expect(userProfileFromJson(JSON.parse(JSON.stringify(read)))).toEqual(read);
});

test.each([
  [
    'a missing enumeration',
    { ...user, kind: undefined },
    'UserProfile: kind: A value must be provided. Supported values: demo, regular',
  ],
  ['an unknown text', { ...user, kind: 'guest' }, 'UserProfile: kind: `guest` is not one of the supported values'],
  ['a number as text', { ...user, id: '5' }, 'UserProfile: id'],
  ['a required null', { ...user, city: null }, 'UserProfile: city'],
  ['a wrong optional value', { ...user, email_editable: 'yes' }, 'UserProfile: email_editable'],
  ['a list in place of a record', { ...user, cart_info: [] }, 'UserProfile: cart_info'],
])('%s fails the whole profile', (_, json, message) => {
  expect(() => userProfileFromJson(json)).toThrow(message);
});

test('vehicles that cannot be read are left out of the profile, appointments out of their vehicle', () => {
  const sold = { id: 1, status: 'sold' };
  const undated = { id: 2, services: [{ ...appointment, appointment_date: 'soon' }, appointment] };
  const read = userProfileFromJson({ ...user, cars: [sold, vehicle, undated], currentCar: sold });
  expect(read).toMatchObject({ cars: [{ id: 12 }, { id: 2, services: [{ id: 7 }] }], currentCar: null });
  expect(() => vehicleFromJson(sold)).toThrow(
    'UserVehicle: status: `sold` is not one of the supported values: demo, verified, unverified_before_release, unverified, unverified_before_grace, pending, rejected',
  );
});

test('an interest or a model family that only newer versions know locks nobody out', () => {
  const general_interests = [{ id: 1, name: 'Art', type: 'cultural' }, ...user.general_interests];
  const read = userProfileFromJson({ ...user, general_interests, model: { id: 3, family: 'Novara' } });
  const type = 'general';
  // The list is sent back as a whole, so none may be missing.
  expect(read).toMatchObject({ general_interests: [{ type }, { type }], model: { id: 3, family: null } });
});

test('the name of a model is no word of the language that is spoken', () => {
  vehicleFromJson({ ...vehicle, model: { id: 3, name: 'Vesmar Aurin' } });
  expect(upperCase('Yeni Vesmar Aurin', 'az')).toBe('YENİ VESMAR AURIN');
});

test('an incomplete country is left out of the list', () => {
  expect(countriesFromJson([{ ...country, contact: [{ code: 'RSA' }] }])).toMatchObject([
    { whats_app: false, contact: [{ phones: [], emails: null }] },
  ]);
  expect(countriesFromJson([{ ...country, rsa: null }, country])).toMatchObject([country]);
});

test.each([
  [
    'a branch with a new department and hours in a new form',
    branchesFromJson([{ id: 1, categories: ['valet', 'parts'], working_hours: { parts: 'always' } }]),
    [{ id: 1, categories: ['parts'], working_hours: { parts: null } }],
  ],
  [
    'a reason to leave that has a new consequence',
    deleteAccountReasonsFromJson([{ id: 1, action: 'call_back' }]),
    [{ id: 1, action: null }],
  ],
  [
    'a booking that was confirmed in a new way',
    bookingConfirmationFromJson({ id: 1, reference_number: 'R1', mode: 'by_post' }),
    { reference_number: 'R1', mode: null },
  ],
  [
    'a line of the basket whose product has no name',
    cartFromJson({ line_items: [{ line_item: { id: 1, quantity: 2, product: { id: 9 } } }] }),
    { line_items: [{ id: 1, quantity: 2, product: null }] },
  ],
])('%s is of use without it', (_, read, expected) => {
  expect(read).toMatchObject(expected);
});

test.each([
  ['a basket', () => cartFromJson({ line_items: [{ line_item: { quantity: 2 } }] })],
  ['the terms', () => legalContentsFromJson([{ version: 'two' }, { version: 1 }])],
])('%s with something unreadable is not taken for another', (_, read) => {
  expect(read).toThrow(UnreadableJsonError);
});

test.each([
  [
    { lat: 25.2, lng: 55.3 },
    { latitude: 25.2, longitude: 55.3 },
  ],
  [
    { latitude: 0, lat: 9, longitude: 1 },
    { latitude: 0, longitude: 1 },
  ],
])('a branch position %j', (location, expected) => {
  expect(branchesFromJson([{ location }])).toMatchObject([{ location: expected }]);
});

test('branches that differ in their phone number only are different', () => {
  const [one, same, other] = branchesFromJson([{ phoneNumber: '1' }, { phoneNumber: '1' }, { phoneNumber: '2' }]);
  expect([dequal(one, same), dequal(one, other)]).toEqual([true, false]);
});

test.each([
  ['new_menu', 'new_menu'],
  ['newStore', 'new_menu'],
  ['zovir', 'zovir'],
  ['unknown', 'unknown'],
  ['Home', 'unknown'],
  ['toString', 'unknown'],
])('the menu key text %s means %s', (wanted, key) => {
  expect(menuFromText(wanted)).toBe(key);
});

test('menu entries survive unknown keys, not unknown states', () => {
  const section = (item: object) => [
    { id: 1, order: 2, name: 'Services', menu_items: [{ id: 1, name: 'New', ...item }] },
  ];
  const keys = [{ key: 'soon', status: 'hide' }, { status: 'active' }].map(
    item => homeSectionsFromJson(section(item))[0]?.menu_items?.[0]?.key,
  );
  expect(keys).toEqual(['unknown', 'unknown']);
  expect(homeSectionsFromJson(section({ key: 'faq', status: 'gone' }))).toMatchObject([{ menu_items: [] }]);
});

test.each([['soon'], [undefined], [null]])('a featured app with the key %s is an unknown one', app_key => {
  expect(featuredAppFromJson({ id: 1, app_key }).app_key).toBe('unknown');
});
