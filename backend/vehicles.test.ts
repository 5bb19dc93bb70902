import { describe, expect, test } from 'vitest';
import { chassisNumbers } from './data/chassisNumbers.ts';
import { testStandIn } from './testClient.ts';

const { ask, signIn, fetch } = testStandIn();
const { accepted, unknown, unreadable, taken } = chassisNumbers('vesmar');

/**
 * Each part is field name, content and file name at once: form('tablet_image') sends
 * tablet_image.jpg, whose bytes are the text "tablet_image". That is how the photo test recognises
 * its own upload when it loads it again.
 */
function form(...parts: string[]): FormData {
  const body = new FormData();
  for (const part of parts) body.append(part, new Blob([part], { type: 'image/jpeg' }), `${part}.jpg`);
  return body;
}
const card = () => form('front_image', 'back_image');

// A good answer has no code in its body, hence undefined. The number in small letters shows that
// case counts: what is accepted as it stands is refused here.
test.each([
  [accepted, 200, undefined],
  ['ZVK00000000000001', 200, undefined],
  [unknown, 404, 'Not Found'],
  [taken, 422, 'invalid_vin'],
  [unreadable, 422, 'Unprocessable vin'],
  [accepted.toLowerCase(), 422, 'Unprocessable vin'],
  ['ZQN00000000000001', 422, 'Unprocessable vin'],
])('the chassis number %s is answered with %i %s', async (vin, status, code) => {
  const reply = await ask('GET', `/check_vin?vin=${vin}`);
  expect([reply.status, reply.body.code]).toEqual([status, code]);
});

test('an explorer gets a vehicle with both sides of its card, once, and has none without it', async () => {
  const { session, body } = await signIn('explorer@example.com');
  // Asked anew at each call, so that it shows the account as the step before has left it.
  const profile = async () => (await ask('GET', `/users/${body.id}`, undefined, session)).body;
  const add = `/vehicle_registration_certificates?vin=${accepted}`;
  expect(await ask('POST', add, form('front_image'), session)).toMatchObject({ status: 422 });
  expect(await profile()).toMatchObject({ cars: [] });

  const added = await ask('POST', add, card(), session);
  expect(added).toMatchObject({ status: 200, body: { vin: accepted, owner: true, status: 'verified' } });
  expect(await profile()).toMatchObject({ cars: [added.body] });
  expect(await ask('POST', add, card(), session)).toMatchObject({ status: 422 });

  expect(await ask('DELETE', `/cars/${added.body.id}`, undefined, session)).toMatchObject({ status: 200 });
  expect(await profile()).toMatchObject({ cars: [] });
  // Deleting frees the number: it gets 200 again, not the 422 of a taken one.
  expect(await ask('GET', `/check_vin?vin=${accepted}`)).toMatchObject({ status: 200 });
});

test("another user's vehicle can be claimed, but neither seen nor changed", async () => {
  const { session } = await signIn('explorer@example.com');
  const claimed = await ask('POST', `/vehicle_registration_certificates?vin=${taken}`, card(), session);
  expect(claimed).toMatchObject({ status: 200, body: { owner: false, status: 'pending' } });

  // None of these ids belongs to the explorer. The expected answer is 404, the same as for an id
  // that doesn't exist, so it doesn't tell him that there is such a vehicle.
  for (const [method, path, body] of [
    ['PATCH', '/cars/5001?name=Mine'],
    ['PATCH', '/cars/5001', form('tablet_image')],
    ['DELETE', '/cars/5001'],
    ['DELETE', '/cars/5001/image'],
    ['GET', '/cars/5001/galleries'],
    ['PUT', '/vehicle_registration_certificates?car_id=5003', card()],
    ['DELETE', '/services/8101'],
  ] as const) {
    // The second argument names the request in the failure message, since the loop shares one
    // expectation.
    expect(await ask(method, path, body, session), `${method} ${path}`).toMatchObject({ status: 404 });
  }
});

describe('a vehicle', () => {
  test('keeps its details: what is not sent stays, what is empty goes', async () => {
    const { session } = await signIn('owner@example.com');
    const dates = 'registration_expire_at=2028-02-29 00:00:00.000&registration_expiry_reminder=true';
    // The empty plate becomes null, and the moment is cut to its day. 2028 is a leap year, so
    // February 29 is a real date.
    await ask('PATCH', `/cars/5002?id=5002&plate=&customer_type=driver&${dates}`, undefined, session);
    // "soon" is refused before anything is assigned, so the insurance date must still be a text
    // afterwards.
    expect(await ask('PATCH', '/cars/5002?insurance_expire_at=soon', undefined, session)).toMatchObject({
      status: 422,
    });
    // Sends one detail only. The others in the answer come from the request before or, like the
    // name, were there from the start.
    expect(await ask('PATCH', '/cars/5002?purchased_as=used', undefined, session)).toMatchObject({
      body: {
        name: 'Weekend',
        plate: null,
        customer_type: 'driver',
        purchased_as: 'used',
        registration_expire_at: '2028-02-29',
        registration_expiry_reminder: true,
        insurance_expire_at: expect.any(String),
      },
    });
  });

  test("shows the user's photo until it is deleted, whatever else he chooses", async () => {
    const { session } = await signIn('owner@example.com');
    const upload = () => ask('PATCH', '/cars/5001?platform=android', form('tablet_image'), session);
    const { tablet_image_url } = (await upload()).body;
    const load = (headers = {}) => fetch(tablet_image_url.slice('/api'.length), { headers });
    const photo = await load();
    expect([photo.headers.get('content-type'), await photo.text()]).toEqual(['image/jpeg', 'tablet_image']);
    expect((await load({ 'if-none-match': photo.headers.get('etag') })).status).toBe(304);

    const [, interior] = (await ask('GET', '/cars/5001/galleries', undefined, session)).body;
    const chosen = interior.items[0];
    // Choosing a gallery picture changes the default image only; the user's photo keeps its
    // address.
    expect(await ask('PATCH', `/cars/5001/update_image?image_id=${chosen.id}`, undefined, session)).toMatchObject({
      body: { tablet_image_url, default_image_url: chosen.url },
    });
    await ask('DELETE', '/cars/5001/image', undefined, session);
    // A PATCH without details changes nothing, so it serves here to read the vehicle.
    expect(await ask('PATCH', '/cars/5001', undefined, session)).toMatchObject({ body: { tablet_image_url: null } });
    expect((await upload()).body).toMatchObject({ tablet_image_url });
  });

  test('is verified once somebody has looked at its card', async () => {
    const { session, body } = await signIn('unverified@example.com');
    await ask('POST', '/stand-in/facts', { review_seconds: 0.2 });
    const path = '/vehicle_registration_certificates?car_id=5003';
    expect(await ask('PUT', path, card(), session)).toMatchObject({ status: 200, body: { status: 'pending' } });
    // The answer to the PUT still says pending. The poll asks for the profile again until the
    // review, shortened above, is over.
    await expect
      .poll(() => ask('GET', `/users/${body.id}`, undefined, session))
      .toMatchObject({ body: { cars: [{ status: 'verified', remaining_grace: null }] } });
  });
});
