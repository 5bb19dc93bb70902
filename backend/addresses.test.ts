import { expect, test } from 'vitest';
import { addressesFromJson, type UserAddress } from '#data/models/address.ts';
import { testStandIn } from './testClient.ts';

const { ask, newestCode, signIn } = testStandIn();

const phone = { phone_code: '971', phone_number: '509998877' };
const values = {
  ...{ kind: 'home', first_name: 'Omar', last_name: 'Nasser', house_number: '4', street: 'Palm Road', city: 'Dubai' },
  ...{ ...phone, country_id: '1', default: 'false' },
};
const pathWith = (path: string, query: object) => `${path}?${new URLSearchParams({ ...query })}`;

test('an address book keeps one default address, and a number that was proved stays proved', async () => {
  const { session } = await signIn('unverified@example.com');
  const book = async (method: string, path: string, query = {}): Promise<readonly UserAddress[]> =>
    addressesFromJson((await ask(method, pathWith(path, query), undefined, session)).body);

  const [first] = await book('POST', '/addresses', values);
  expect(first).toMatchObject({ default: true, verified: false, country: 'United Arab Emirates' });
  const [, second] = await book('POST', '/addresses', { ...values, country_id: '3' });
  expect(await book('PATCH', `/addresses/${second?.id}`, { ...values, city: 'Doha', default: 'true' })).toMatchObject([
    { id: second?.id, city: 'Doha', default: true },
    { id: first?.id, default: false },
  ]);
  expect(await ask('DELETE', `/addresses/${second?.id}`, undefined, session)).toMatchObject({ status: 422 });

  const sent = await ask('POST', pathWith('/addresses/generate_otp', phone), undefined, session);
  expect(sent.body.remaining_time).toBeGreaterThan(0);
  const code = await newestCode(phone.phone_number);
  expect(await book('POST', '/addresses/verify', { ...phone, phone_otp: code, country_id: '3' })).toEqual([]);
  const again = await ask('POST', pathWith('/addresses/generate_otp', phone), undefined, session);
  expect(again.body).toEqual({ remaining_time: 0 });
  expect(await book('DELETE', `/addresses/${first?.id}`)).toMatchObject([{ id: second?.id, verified: true }]);
  expect(await ask('DELETE', `/addresses/${first?.id}`, undefined, session)).toMatchObject({ status: 404 });
});
