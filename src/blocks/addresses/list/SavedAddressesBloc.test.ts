/*
 * Drives the bloc with a fake repository and a fake phone check, and reads the outcome from its
 * state and from the toast messages. Each test starts from a loaded list of country 3 in which the
 * second address is chosen. It then sets what the fakes answer next, sends an event and waits for
 * the state, since the handlers are asynchronous.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { failure, success } from '#core/Result.ts';
import { addressesFromJson, type UserAddress } from '#data/models/address.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { SavedAddressesBloc } from './SavedAddressesBloc.ts';

const addresses = addressesFromJson([{ id: 1 }, { id: 2, verified: false }]);
const [home, office] = addresses as [UserAddress, UserAddress];
const book = { getAddresses: vi.fn(), deleteAddress: vi.fn() };
const confirmPhone = vi.fn();

let saved: SavedAddressesBloc;
let messages: string[];
// Subscribed once for all tests. The callback looks up the variable at each message, so it fills
// the array that the current test was given. Empty values, as when the strip is hidden, are
// skipped.
messageStrip.subscribe(message => message && messages.push(message));

beforeEach(async () => {
  // This also drops the answers set by the test before, so the default answer has to be set after
  // it.
  vi.resetAllMocks();
  book.getAddresses.mockResolvedValue(success(addresses));
  saved = new SavedAddressesBloc(book as unknown as AddressRepository, confirmPhone);
  messages = [];
  messageStrip.hide();
  saved.add({ type: 'SavedAddressesArgsReceived', args: { selected: office, countryId: 3 } });
  // Without this wait the first load could still be under way and overwrite what a test brings
  // about.
  await vi.waitFor(() => expect(saved.state.addresses).toEqual(addresses));
});

test('a deleted address is no longer chosen, also when another device has deleted it', async () => {
  book.deleteAddress.mockResolvedValue(success([home]));
  saved.add({ type: 'SavedAddressDeleteRequested', address: office });
  await vi.waitFor(() => expect(saved.state).toMatchObject({ addresses: [home], selected: null }));
  // 2 is the id of the deleted address, 3 the country from the arguments.
  expect(book.deleteAddress).toHaveBeenCalledWith(2, 3);

  messageStrip.hide();
  // The first deletion has left nothing chosen, so an address must be chosen again for the null
  // below to prove anything.
  saved.add({ type: 'SavedAddressSelected', address: home });
  const gone = { kind: 'vinLookup', message: 'It is gone.', code: 'Not Found', family: null, url: null } as const;
  // The deletion fails, but the list fetched next is empty. No entry in it has id 1, so the bloc's
  // check takes the address as deleted and reports success.
  book.deleteAddress.mockResolvedValue(failure(gone));
  book.getAddresses.mockResolvedValue(success([]));
  saved.add({ type: 'SavedAddressDeleteRequested', address: home });
  await vi.waitFor(() => expect(saved.state).toMatchObject({ addresses: [], selected: null }));
  // The toast comes only after the state has changed, so it needs a wait of its own.
  await vi.waitFor(() => expect(messages).toEqual(Array(2).fill('Address deleted successfully')));
});

test('the book is asked for when the answer to a deletion lists nothing', async () => {
  // The bloc doesn't show an empty answer but loads the list, so the remaining address can only
  // come from the next line's answer.
  book.deleteAddress.mockResolvedValue(success([]));
  book.getAddresses.mockResolvedValue(success([home]));
  saved.add({ type: 'SavedAddressDeleteRequested', address: office });
  await vi.waitFor(() => expect(saved.state).toMatchObject({ addresses: [home], selected: null }));
});

test('an address is deleted when only the answer was lost', async () => {
  book.deleteAddress.mockResolvedValue(failure({ kind: 'unexpected', message: 'No answer.', serverLikelyDown: false }));
  // Id 2 is missing from the list asked for after the failure, which turns the lost answer into a
  // success.
  book.getAddresses.mockResolvedValue(success([home]));
  saved.add({ type: 'SavedAddressDeleteRequested', address: office });
  await vi.waitFor(() => expect(saved.state).toMatchObject({ addresses: [home], selected: null }));
  expect(messages).toEqual(['Address deleted successfully']);
});

test('a list of one country stays that when an address was changed, and the chosen one follows the change', async () => {
  // Another object with the same id 2. The choice is matched by id, so the new object takes the
  // place of the old one in the state.
  const moved = { ...office, city: 'Doha' };
  book.getAddresses.mockResolvedValue(success([home, moved]));
  saved.add({ type: 'SavedAddressesReplaced', message: 'Updated' });
  await vi.waitFor(() => expect(saved.state).toMatchObject({ addresses: [home, moved], selected: moved }));
  expect(book.getAddresses).toHaveBeenLastCalledWith(3);
  expect(messages).toEqual(['Updated']);
});

test('a saved address does not seem lost when the list can not be had anew', async () => {
  // The message of the saving is shown before the reload. When that fails, the list goes back to
  // null and the failure itself gets no toast.
  book.getAddresses.mockResolvedValue(failure({ kind: 'unexpected', message: 'No answer.', serverLikelyDown: false }));
  saved.add({ type: 'SavedAddressesReplaced', message: 'Added' });
  await vi.waitFor(() => expect(saved.state).toMatchObject({ addresses: null, isLoading: false }));
  expect(messages).toEqual(['Added']);
});

// Both proofs are truthy, so both lead to a reload, but only a code typed just now is worth a
// message.
test.each([
  ['typed', ['Phone has been verified successfully!']],
  ['known', []],
])('a number is shown as confirmed once it is (%s)', async (proof, told) => {
  confirmPhone.mockResolvedValue(proof);
  book.getAddresses.mockResolvedValue(success([home, { ...office, verified: true }]));
  saved.add({ type: 'SavedAddressOtpRequested', address: office });
  await vi.waitFor(() => expect(saved.state.addresses?.[1]?.verified).toBe(true));
  // The check gets the address with the country of the list put in, here 3.
  expect(confirmPhone.mock.lastCall?.[0]).toMatchObject({ id: 2, country_id: 3 });
  expect(messages).toEqual(told);
});
