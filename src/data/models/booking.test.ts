import { expect, test } from 'vitest';
import { bookingConfirmationFromJson, serviceTypesFromJson, timeSlotsFromJson } from './booking.ts';
import { vehicleFromJson } from './vehicle.ts';

test.each([
  [null, ''],
  [260417, '260417'],
])('a booking is made whatever is told of its number, such as %j', (reference_number, read) => {
  const told = { id: 5, reference_number };
  expect(bookingConfirmationFromJson(told)).toEqual({ id: 5, reference_number: read, mode: null });
  expect(vehicleFromJson({ id: 1, services: [{ ...told, appointment_date: '' }] }).services).toMatchObject([
    { id: 5, reference_number: read, appointment_date: null, modifiable: false },
  ]);
});

test('a kind of service that is told in a new way can be booked all the same', () => {
  const repair = { id: 2, key: 'repair', sub_list_type: 'tree', recommended_services: [{ description: 'Brakes' }] };
  expect(serviceTypesFromJson([repair, repair])).toMatchObject([
    { key: 'repair', sub_list_type: null, recommended_services: [{ name: null, description: 'Brakes' }] },
  ]);
});

test('a day without times is no failure', () => expect(timeSlotsFromJson(null)).toEqual([]));
