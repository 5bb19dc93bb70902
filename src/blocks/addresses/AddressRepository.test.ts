import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { AddressRepository, type AddressRequest } from './AddressRepository.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({ secureStore: { read: async () => null } }));

let sent: string;
const book = new AddressRepository(
  new ApiClient(new SessionTokenStore(), async config => {
    const { pathname, searchParams } = new URL(axios.getUri(config), 'http://backend');
    searchParams.delete('locale');
    sent = `${config.method} ${pathname.replace('/api', '')} ${searchParams}`;
    return { data: [{ id: 5, kind: 'castle' }, { id: 6 }], status: 200, statusText: '', headers: {}, config };
  }),
);

const address: AddressRequest = {
  kind: 'home',
  ...{ first_name: 'Sara', last_name: 'Nasser', house_number: '4', street: 'Main St', city: 'Doha' },
  ...{ phone_code: '974', phone_number: '55120077', country_id: 3, default: false, landmark: '' },
};
const values =
  'kind=home&first_name=Sara&last_name=Nasser&house_number=4&street=Main+St&city=Doha' +
  '&phone_code=974&phone_number=55120077&country_id=3&default=false';

test.each([
  ['the addresses of all countries', () => book.getAddresses(null), 'get /addresses '],
  ['a new address without a landmark', () => book.addAddress(address), `post /addresses ${values}`],
  [
    'an address that loses its landmark',
    () => book.updateAddress(12, address),
    `patch /addresses/12 ${values}&landmark=`,
  ],
  ['an address of a country', () => book.deleteAddress(12, 3), 'delete /addresses/12 country_id=3'],
])('%s', async (_, ask, expected) => {
  expect(await ask()).toMatchObject({ value: [{ kind: 'home' }, { kind: 'other', verified: true, default: false }] });
  expect(sent).toBe(expected);
});
