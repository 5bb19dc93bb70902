import { expect, test, vi } from 'vitest';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { addressOf } from '#platform/http.ts';
import { AddressRepository, type AddressRequest } from './AddressRepository.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({ secureStore: { read: async () => null } }));

/**
 * The unknown kind is to be read as 'home' and the missing one as 'other', with verified true and
 * default false filled in.
 */
const addresses = [{ id: 5, kind: 'castle' }, { id: 6 }];
let sent: string;
const book = new AddressRepository(
  new ApiClient(new SessionTokenStore(), async request => {
    const { pathname, searchParams } = new URL(addressOf(request), 'http://backend');
    // Taken out so that the expected lines hold only what the call itself passes.
    searchParams.delete('locale');
    // The space before the query stays even if that is empty, hence the one at the end of 'GET
    // /addresses '.
    sent = `${request.method} ${pathname.replace('/api', '')} ${searchParams}`;
    return { status: 200, body: addresses };
  }),
);

const address: AddressRequest = {
  kind: 'home',
  ...{ first_name: 'Sara', last_name: 'Nasser', house_number: '4', street: 'Main St', city: 'Doha' },
  ...{ phone_code: '974', phone_number: '55120077', country_id: 3, default: false, landmark: '' },
};
/**
 * In the query a space becomes "+", and default is sent although it is false.
 */
const values =
  'kind=home&first_name=Sara&last_name=Nasser&house_number=4&street=Main+St&city=Doha' +
  '&phone_code=974&phone_number=55120077&country_id=3&default=false';

test.each([
  ['the addresses of all countries', () => book.getAddresses(null), 'GET /addresses '],
  ['a new address without a landmark', () => book.addAddress(address), `POST /addresses ${values}`],
  [
    'an address that loses its landmark',
    () => book.updateAddress(12, address),
    `PATCH /addresses/12 ${values}&landmark=`,
  ],
  ['an address of a country', () => book.deleteAddress(12, 3), 'DELETE /addresses/12 country_id=3'],
])('%s', async (_, ask, expected) => {
  // The call has to finish first, because it is what fills sent.
  expect(await ask()).toMatchObject({ value: [{ kind: 'home' }, { kind: 'other', verified: true, default: false }] });
  expect(sent).toBe(expected);
});
