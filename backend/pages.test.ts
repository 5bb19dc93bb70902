/*
 * Drives the backend's web pages through the test client: a chassis number handed over in one
 * request has to turn up on a later page, and text taken from an address must not become markup.
 */
import { expect, test } from 'vitest';
import { testStandIn } from './testClient.ts';

const { ask, fetch, signIn } = testStandIn();
const read = async (path: string) => (await fetch(path)).text();

test('the site of the service history shows the vehicle that it was told of', async () => {
  const { vin } = (await signIn('owner@example.com')).body.cars[1];
  expect(await read('/pages/service-history/service-history')).not.toContain(vin);
  // The number travels inside the back address, behind a second question mark.
  await fetch(`/pages/service-history/i18n/vehicle/AE?back=/lookup?vin=${vin}`);
  expect(await read('/pages/service-history/service-history')).toContain(vin);
  await ask('POST', '/stand-in/reset');
  expect(await read('/pages/service-history/service-history')).not.toContain(vin);
});

test('what an address says is shown as plain text', async () => {
  const page = await read(`/pages/payment?locale=${encodeURIComponent('"><img src=x>')}`);
  expect(page).not.toContain('<img');
});
