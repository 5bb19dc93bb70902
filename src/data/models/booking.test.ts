/*
 * Pins down how tolerant the booking readers are: odd, missing or repeated values must not make a
 * whole answer unreadable.
 */
import { expect, test, vi } from 'vitest';
import {
  bookingConfirmationFromJson,
  bookingDaysFromJson,
  serviceTypesFromJson,
  timeSlotsFromJson,
} from './booking.ts';
import { vehicleFromJson } from './vehicle.ts';

test.each([
  [null, ''],
  [260417, '260417'],
])('a booking is made whatever is told of its number, such as %j', (reference_number, read) => {
  // Read on its own and inside a vehicle, since both readers must agree about the number.
  const told = { id: 5, reference_number };
  expect(bookingConfirmationFromJson(told)).toEqual({ id: 5, reference_number: read, mode: null });
  expect(vehicleFromJson({ id: 1, services: [{ ...told, appointment_date: '' }] }).services).toMatchObject([
    { id: 5, reference_number: read, appointment_date: null, modifiable: false },
  ]);
});

test('a kind of service that is told in a new way can be booked all the same', () => {
  // Given twice below: equal entries are expected to come out as one. "tree" is no member of the
  // enumeration and must read as null.
  const repair = { id: 2, key: 'repair', sub_list_type: 'tree', recommended_services: [{ description: 'Brakes' }] };
  expect(serviceTypesFromJson([repair, repair])).toMatchObject([
    { key: 'repair', sub_list_type: null, recommended_services: [{ name: null, description: 'Brakes' }] },
  ]);
});

test('days on offer are in order, and one that is a moment is the day that begins with it', () => {
  // Dubai is four hours ahead of UTC, so 20:00Z on 4 January is midnight there and counts as 5
  // January.
  vi.stubEnv('TZ', 'Asia/Dubai');
  expect(bookingDaysFromJson(['2027-01-06', '2027-01-04T20:00:00.000Z'])).toEqual(['2027-01-05', '2027-01-06']);
  vi.unstubAllEnvs();
});

test('a day without times is no failure', () => expect(timeSlotsFromJson(null)).toEqual([]));
