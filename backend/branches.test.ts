import { expect, test } from 'vitest';
import { testStandIn } from './testClient.ts';

const { ask } = testStandIn();

const branches = async (countryId: number, extra = 'latitude=24.2&longitude=55.75') =>
  (await ask('GET', `/branches/?country_id=${countryId}&${extra}`)).body;

test('a country answers its own branches, the nearest first', async () => {
  const [nearest, ...others] = await branches(1);
  expect(nearest).toMatchObject({
    id: 106,
    name: 'Vesmar Al Ain',
    retailer_id: '70106',
    cxp_id: 'CXP-106',
    categories: ['showroom', 'service', 'parts'],
    business_hours: { service: 'Mon – Sat, 08:00 – 18:00' },
    working_hours: { service: { sun: null, mon: '08:00 to 18:00' } },
  });
  expect(others).toContainEqual(expect.objectContaining({ id: 108, retailer_id: null, cxp_id: null }));
  expect(await branches(15)).toEqual([]);
  expect(await ask('GET', '/branches/?country_id=1')).toMatchObject({ status: 422 });
});

test('a full country can be had, and any branch can be closed', async () => {
  await ask('POST', '/stand-in/facts', { extra_branches: 500, closed_branches: [101] });
  const all = await branches(2);
  expect(new Set(all.map(({ id }: { id: number }) => id)).size).toBe(507);
  const notice = async (id: number) => (await ask('GET', `/branches/${id}/closure?country_id=1&type=service`)).body;
  expect(await notice(101)).toEqual([expect.stringContaining('renovation')]);
  expect(await notice(106)).toEqual([]);
});

test('there are stations wherever somebody is', async () => {
  const stations = (await ask('GET', '/places/?lat=48.1&lng=11.5&type=ev_station')).body;
  expect(stations.length).toBeGreaterThan(2);
  for (const { distance } of stations) expect(distance).toBeLessThan(10);
});

test('stations on a coast stand on land', async () => {
  const stations = (await ask('GET', '/places/?lat=25.205&lng=55.271&type=gas_station')).body;
  expect(stations).toHaveLength(6);
  // The beach of Dubai runs along this line, from south-west to north-east.
  for (const { location } of stations) expect(location.lng - location.lat).toBeGreaterThan(30.035);
});
