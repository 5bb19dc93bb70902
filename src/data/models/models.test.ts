/*
 * Tests how the JSON readers of several models treat input that is incomplete, oddly written or
 * newer than the app. The fixtures at the top form one readable profile, and most profile tests
 * spread a change over it. Three outcomes are told apart: a value is replaced by null or a
 * default, an entry is left out of its list, or the reading throws. Expectations with
 * toMatchObject compare just the keys they name, but a list must also have the expected length.
 */
import { dequal } from 'dequal';
import { expect, test } from 'vitest';
import { upperCase } from '#core/upperCase.ts';
import { bookingConfirmationFromJson } from './booking.ts';
import { branchesFromJson } from './branch.ts';
import { countriesFromJson } from './country.ts';
import { deleteAccountReasonsFromJson } from './deleteAccountReason.ts';
import { VehicleStatus } from './enumerations.ts';
import { featuredAppFromJson } from './featuredApp.ts';
import { oneOf, reader, UnreadableJsonError } from './json.ts';
import { legalContentsFromJson } from './legalContent.ts';
import { homeSectionsFromJson, menuFromText } from './menu.ts';
import { cartFromJson } from './store.ts';
import { emptyUserProfile, userProfileFromJson } from './user.ts';
import { vehicleFromJson } from './vehicle.ts';

const country = {
  id: 1,
  code: 'OR',
  name: 'Oranth',
  phone_codes: ['970'],
  buy_online: true,
  rsa: 'yes',
};

/**
 * Reused inside the vehicle, so one fixture covers a booking nested in a vehicle nested in a
 * profile.
 */
const appointment = { id: 7, reference_number: 'R7', modifiable: true, appointment_date: '2024-05-06T09:30:00.000' };
const vehicle = { id: 12.0, status: 'verified', services: [appointment], model: { id: 3, family: 'Tiravon' } };
/**
 * The id 5.9 is there to be cut down to 5, not rounded to 6.
 */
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
  // What the first reading filled in, such as null or a default, must itself be readable and come
  // out the same, or a stored profile would change each time it is loaded.
  expect(userProfileFromJson(JSON.parse(JSON.stringify(read)))).toEqual(read);
});

// Without an id or the list of vehicles the reading throws instead of filling in a default. The
// last column is the start of the error message, which names the record and the key.
test.each([
  ['nobody', { ...user, id: null }, 'UserProfile: id'],
  ['somebody whose vehicles it keeps to itself', { ...user, cars: undefined }, 'UserProfile: cars'],
])('a profile of %s is none', (_, json, place) => {
  // Stringifying drops keys that are undefined, so the vehicles are really missing here. Null
  // would be read as an empty list, as a case further down shows.
  expect(() => userProfileFromJson(JSON.parse(JSON.stringify(json)))).toThrow(place);
});

// Each row gives the change to the profile and the part of the result that it must lead to. In
// "1,204" the comma stands before three digits and is dropped, which gives 1204; "two" is no
// number and ends as null. The kind follows the vehicles, not the text sent: "demo" with a vehicle
// becomes "regular", and "regular" without one becomes "demo".
test.each([
  [
    'numbers as texts and texts as numbers',
    { id: '5', city: 12, terms_version: '1,204' },
    { id: 5, city: '12', terms_version: 1204 },
  ],
  [
    'null and blanks for nothing',
    { city: null, last_name: undefined, phone_confirmed_at: ' ' },
    { city: '', last_name: '', phone_confirmed_at: null },
  ],
  [
    'what means nothing as missing',
    { email_editable: 'perhaps', terms_version: 'two', cart_info: [] },
    { email_editable: true, terms_version: null, cart_info: null },
  ],
  ['flags in words', { email_editable: 'No', phone_editable: 1 }, { email_editable: false, phone_editable: true }],
  ['an explorer who has a vehicle by now', { kind: 'demo' }, { kind: 'regular' }],
  ['an owner who has none any more', { kind: 'regular', cars: null }, { kind: 'demo', cars: [] }],
  ['the same vehicle twice', { cars: [vehicle, null, vehicle] }, { cars: [{ id: 12 }] }],
  [
    'words in another case',
    { cars: [{ ...vehicle, status: 'Verified', customer_type: 'Owner' }] },
    { cars: [{ status: 'verified', customer_type: 'owner' }] },
  ],
  ['codes as they are dialled', { phone_code: '+971' }, { phone_code: '971' }],
])('a profile is read as it is meant: %s', (_, json, expected) => {
  expect(userProfileFromJson({ ...user, ...json })).toMatchObject(expected);
});

// The first vehicle has no id and is left out. The odd one stays with null for its status and
// year; of its two bookings the empty one goes, and the other loses just its date.
test('a vehicle and its bookings are there with whatever can be read of them, but not without an id', () => {
  const odd = { id: 2, status: 'recalled', year: 'MY24', services: [{ ...appointment, appointment_date: 'soon' }, {}] };
  const read = userProfileFromJson({ ...user, cars: [{ status: 'verified' }, vehicle, odd], currentCar: odd });
  const known = { id: 2, status: null, year: null, services: [{ id: 7, appointment_date: null }] };
  expect(read).toMatchObject({ cars: [{ id: 12 }, known], currentCar: known });
});

// The texts are listed in the order in which the enumeration declares them, so reordering its
// members changes this message.
test('a word that is none of an enumeration is told with those that are', () => {
  expect(() => reader(oneOf(VehicleStatus))('sold')).toThrow(
    '`sold` is not one of the supported values: demo, verified, unverified_before_release, unverified, unverified_before_grace, pending, rejected',
  );
});

// The unknown type "cultural" becomes "general" and the unknown family becomes null, while both
// entries around them stay.
test('an interest or a model family that only newer versions know locks nobody out', () => {
  const general_interests = [{ id: 2, name: 'Art', type: 'cultural' }, ...user.general_interests];
  const read = userProfileFromJson({ ...user, general_interests, model: { id: 3, family: 'Novara' } });
  const type = 'general';
  // The list is sent back as a whole, so none may be missing.
  expect(read).toMatchObject({ general_interests: [{ type }, { type }], model: { id: 3, family: null } });
});

// The result of the reading is dropped on purpose: it has to happen before upperCase is called. In
// Azerbaijani the i of "Yeni" becomes a dotted İ, but the one in "Aurin" must become a plain I.
test('the name of a model is no word of the language that is spoken', () => {
  vehicleFromJson({ ...vehicle, model: { id: 3, name: 'Vesmar Aurin' } });
  expect(upperCase('Yeni Vesmar Aurin', 'az')).toBe('YENİ VESMAR AURIN');
});

test('a country is there with whatever is known of it, but not without a name', () => {
  const { id, name } = country;
  const bare = { id, name, phone_codes: [], buy_online: false, rsa: '', whats_app: false };
  expect(
    countriesFromJson([
      { id, name },
      { ...country, name: null },
    ]),
  ).toMatchObject([bare]);
});

// These readings run while the table is built, so one that throws fails the file before its tests
// start.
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
    'a line of the basket whose product is unknown',
    cartFromJson({ line_items: [{ line_item: { id: 1, quantity: 2, product: { price: '9.00' } } }] }),
    { line_items: [{ id: 1, quantity: 2, product: null }] },
  ],
])('%s is of use without it', (_, read, expected) => {
  expect(read).toMatchObject(expected);
});

// Wrapped in functions, as the readings must throw inside the test. A basket line without an id,
// or a text among the terms, fails the whole answer.
test.each([
  ['a basket', () => cartFromJson({ line_items: [{ line_item: { quantity: 2 } }] })],
  ['the terms', () => legalContentsFromJson(['two', { version: 1 }])],
])('%s with something unreadable is not taken for another', (_, read) => {
  expect(read).toThrow(UnreadableJsonError);
});

// Both spellings of the keys are read, and the long one wins even when it is 0. Zero for both
// means no position. "25,204" must not turn into a latitude of 25204, which dropping the comma
// would make of it.
test.each([
  [
    { lat: 25.2, lng: 55.3 },
    { latitude: 25.2, longitude: 55.3 },
  ],
  [
    { latitude: 0, lat: 9, longitude: '1.5' },
    { latitude: 0, longitude: 1.5 },
  ],
  [{ lat: 0, lng: 0 }, null],
  [{ lat: '25,204', lng: '55.27' }, null],
])('a branch position %j', (location, expected) => {
  expect(branchesFromJson([{ location }])).toMatchObject([{ location: expected }]);
});

// The fourth entry repeats the id 1 of the first and goes; both entries with id 0 stay, since they
// are told apart as objects.
test('the same entry is there once, but zero is no id', () => {
  const ids = [1, 0, 2, 1, 0].map((id, index) => ({ id, name: `Branch ${index}` }));
  expect(branchesFromJson(ids).map(({ name }) => name)).toEqual(['Branch 0', 'Branch 1', 'Branch 2', 'Branch 4']);
});

// Without ids, even the two equal entries are kept, so three come back. They are compared by
// content, not by identity.
test('branches that differ in their phone number only are different', () => {
  const [one, same, other] = branchesFromJson([{ phoneNumber: '1' }, { phoneNumber: '1' }, { phoneNumber: '2' }]);
  expect([dequal(one, same), dequal(one, other)]).toEqual([true, false]);
});

// A text may be the key or the member name, in the exact case: "Home" fails. "toString" guards
// against a plain property lookup, which would find an inherited function.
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

// An unknown or missing key becomes "unknown", but a state has no default, so its entry is left
// out. The menu is then an empty list, not null.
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
