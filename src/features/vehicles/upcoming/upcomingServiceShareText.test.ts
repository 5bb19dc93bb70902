/*
 * Compares the shared text line by line, first for a plain booking and then for one with a plate
 * and an advisor.
 */
import { expect, test } from 'vitest';
import { type UserVehicle, vehicleFromJson } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { upcomingServiceShareText } from './upcomingServiceShareText.ts';

/**
 * Parses a vehicle with one service and splits its text into lines. The given fields are spread
 * last, so they win over the defaults.
 */
const shared = (vehicle: object, appointment: object) => {
  const services = [
    {
      ...{ id: 1, reference_number: 'SR-1', appointment_date: '2027-01-12', appointment_time: '9:30' },
      ...{ modifiable: true, recommended_services: [{ name: 'Oil' }, { name: 'Brakes' }], ...appointment },
    },
  ];
  const model = { id: 1, name: 'Talven', year: 2026 };
  const owned: UserVehicle = vehicleFromJson({ id: 5, vin: 'ZVM1', model, services, ...vehicle });
  return upcomingServiceShareText(owned, owned.services?.[0] as ServiceAppointment).split('\n');
};

test('a booked service is told with all that is known of it, and without the rest', () => {
  // The order counts here. The time 9:30 comes out as 09:30, with a no-break space before AM.
  const known = [
    'Vehicle name: Talven 2026',
    'Chassis number: ZVM1',
    'Reference no: SR-1',
    'Booked date and time: Tuesday, Jan 12, 2027, 09:30\u00A0AM',
    'Service and repair: Oil, Brakes',
  ];
  expect(shared({}, {})).toEqual(known);
  const more = shared({ plate: 'D1' }, { advisor: { firstName: 'Dana', lastName: 'Farouk' } });
  // Only the lines that are new are compared, which shows what is added but not where it stands.
  expect(more.filter(line => !known.includes(line))).toEqual(['Plate number: D1', 'Service advisor: Dana Farouk']);
});
