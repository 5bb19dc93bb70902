import { dequal } from 'dequal';
import { expect, test } from 'vitest';
import { branchesFromJson } from './branch.ts';
import { countriesFromJson } from './country.ts';
import { VehicleStatus } from './enumerations.ts';
import { featuredAppFromJson } from './featuredApp.ts';
import { homeSectionsFromJson, menuFromText } from './menu.ts';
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

test('vehicles that cannot be read are left out of the profile', () => {
  const sold = { id: 1, status: 'sold' };
  const undated = { id: 2, services: [{ ...appointment, appointment_date: 'soon' }] };
  const read = userProfileFromJson({ ...user, cars: [sold, vehicle, undated], currentCar: sold });
  expect(read).toMatchObject({ cars: [{ id: 12 }], currentCar: null });
  expect(() => vehicleFromJson(sold)).toThrow(
    'UserVehicle: status: `sold` is not one of the supported values: demo, verified, unverified_before_release, unverified, unverified_before_grace, pending, rejected',
  );
  expect(() => vehicleFromJson(undated)).toThrow('appointment_date');
});

test('an interest or a model family that only newer versions know locks nobody out', () => {
  const general_interests = [{ id: 1, name: 'Art', type: 'cultural' }, ...user.general_interests];
  const read = userProfileFromJson({ ...user, general_interests, model: { id: 3, family: 'Novara' } });
  expect(read).toMatchObject({ general_interests: [{ id: 1, type: 'general' }], model: { id: 3, family: null } });
});

test('one incomplete country fails the list', () => {
  expect(countriesFromJson([{ ...country, contact: [{ code: 'RSA' }] }])).toMatchObject([
    { whats_app: false, contact: [{ phones: [], emails: null }] },
  ]);
  expect(() => countriesFromJson([country, { ...country, rsa: null }])).toThrow('List of CountryConfig: 1.rsa');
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
  expect(() => homeSectionsFromJson(section({ key: 'faq', status: 'gone' }))).toThrow(
    'active, inactive, restricted, hide',
  );
});

test.each([['soon'], [undefined], [null]])('a featured app with the key %s is an unknown one', app_key => {
  expect(featuredAppFromJson({ id: 1, app_key }).app_key).toBe('unknown');
});
