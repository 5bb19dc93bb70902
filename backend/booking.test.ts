import { expect, test } from 'vitest';
import { testStandIn } from './testClient.ts';

const { ask, signIn } = testStandIn();

const online = { country_id: '1', branch_id: '101', dealership_location_id: '70101' };
const offline = { country_id: '1', branch_id: '102' };
const booking = {
  ...{ car_id: '5002', mileage: '12500', plate: 'D 1', phone_code: '971', phone_number: '5', email: 'a@example.com' },
  ...{ mobility_service_id: '51', preferred_contact_types: '[phone, sms]', attachment_ids: '[]' },
  service_product_ids: '["brakes", "other"]',
};

async function visitor(email: string) {
  const { session, body } = await signIn(email);
  const send = (method: string, path: string, query: object = {}) =>
    ask(method, `${path}?${new URLSearchParams({ ...query })}`, undefined, session);
  const services = async (carId: number) =>
    (await send('GET', `/users/${body.id}`)).body.cars.find(({ id }: { id: number }) => id === carId).services;
  const offer = async (place: object) => {
    const [day] = (await send('GET', '/services/appointment_dates', place)).body;
    const times = { ...place, appointment_date: `${day} 00:00:00.000` };
    const slots = (await send('GET', '/services/appointment_times', times)).body;
    return { day, slots: slots.map(({ timeSlot }: { timeSlot: string }) => timeSlot) };
  };
  return { send, services, offer };
}

test('a booking is kept with its vehicle, and nobody else gets its time until it is changed or cancelled', async () => {
  const [owner, other] = [await visitor('owner@example.com'), await visitor('terms@example.com')];
  const place = { ...online, advisor_id: '42' };
  const { day, slots } = await owner.offer(place);
  const [first, second] = slots;
  const time = { ...booking, ...place, appointment_date: day, appointment_time: first };

  const booked = await owner.send('POST', '/services', time);
  expect(booked).toMatchObject({ status: 200, body: { mode: 'online' } });
  expect(await owner.services(5002)).toMatchObject([
    { id: booked.body.id, appointment_date: day, modifiable: true, advisor: { advisorId: '42' } },
  ]);
  expect((await other.offer(place)).slots).toEqual(slots.slice(1));
  const late = { ...time, car_id: '5004' };
  expect(await other.send('POST', '/services', late)).toMatchObject({ status: 422, body: { code: 'slot_taken' } });

  const path = `/services/${booked.body.id}`;
  const later = { appointment_date: day, appointment_time: second, advisor_id: '42' };
  expect(await other.send('PUT', path, later)).toMatchObject({ status: 404 });
  expect(await owner.send('PUT', path, later)).toMatchObject({ status: 200, body: booked.body });
  expect(await other.send('POST', '/services', late)).toMatchObject({ status: 200 });
  await owner.send('DELETE', path);
  expect(await owner.services(5002)).toEqual([]);
});

test('a centre without a system of its own takes requests, which only its people can change', async () => {
  const { send, offer } = await visitor('owner@example.com');
  const { day, slots } = await offer(offline);
  const request = { ...booking, ...offline, appointment_date: day, appointment_time: slots[0] };
  const { status, body } = await send('POST', '/services', request);
  expect([status, body.mode]).toEqual([200, 'offline']);
  const later = { appointment_date: day, appointment_time: slots[1] };
  expect(await send('PUT', `/services/${body.id}`, later)).toMatchObject({ status: 422 });
});

test.each([
  ['no time', { appointment_time: '' }],
  ['a day in other digits', { appointment_date: '٢٠٢٧-٠١-١٢' }],
  ['no services', { service_product_ids: '[]' }],
  ['nobody to call', { preferred_contact_types: '[]' }],
  ['pick-up from nowhere', { mobility_service_id: '52' }],
  ["somebody else's photo", { attachment_ids: '[9101]' }],
  ['a centre that only sells', { branch_id: '103', dealership_location_id: '70103' }],
])('a booking with %s is refused', async (_, fault) => {
  const { send, offer } = await visitor('owner@example.com');
  const { day, slots } = await offer(online);
  const request = { ...booking, ...online, appointment_date: day, appointment_time: slots[0], ...fault };
  expect((await send('POST', '/services', request)).status).toBeGreaterThan(400);
});
