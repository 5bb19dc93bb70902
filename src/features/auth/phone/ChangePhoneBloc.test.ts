/*
 * Drives ChangePhoneBloc by events alone and reads its state afterwards, without a page or a
 * server. The first test covers what may ask for a code, the second what becomes of numbers when a
 * country is chosen late.
 */
import { expect, test } from 'vitest';
import type { CountryConfig } from '#data/models/country.ts';
import { ChangePhoneBloc } from './ChangePhoneBloc.ts';

/**
 * Only the fields these tests need, hence the cast.
 */
const oranth = { id: 1, phone_codes: ['979'] } as unknown as CountryConfig;
const nowhere = { ...oranth, phone_codes: [] };

// Seven digits pass and six don't. The last two rows show that a country without codes counts the
// same as no country. Only the keys named in a row are compared.
test.each([
  [oranth, '5012345', '5012345', { codeReceiver: { phone_code: '979', phone_number: '5012345' }, fault: null }],
  [oranth, '501234', '501234', { codeReceiver: null, fault: { field: 'newPhone', message: 'Invalid mobile number' } }],
  [oranth, '5012345', '5012346', { codeReceiver: null, fault: { field: 'confirmPhone' } }],
  [nowhere, '5012345', '5012345', { codeReceiver: null, fault: { message: 'Select Country Code' } }],
  [null, '5012345', '5012345', { codeReceiver: null, fault: { message: 'Select Country Code' } }],
])('a code is only sent to a whole number, typed twice: %#', async (country, newPhone, confirmPhone, expected) => {
  const change = new ChangePhoneBloc(country);
  change.add({ type: 'NewPhoneChangedEvent', typed: newPhone });
  change.add({ type: 'ConfirmPhoneChangedEvent', typed: confirmPhone });
  change.add({ type: 'RequestPhoneOtpEvent' });
  await Promise.resolve();
  expect(change.state).toMatchObject(expected);
});

test('numbers that were typed before their country was known stay, but without its code', async () => {
  const change = new ChangePhoneBloc(null);
  // One number is typed with its code and one without; both must end as '5012345', or they would
  // not count as equal.
  change.add({ type: 'NewPhoneChangedEvent', typed: '+9795012345' });
  change.add({ type: 'ConfirmPhoneChangedEvent', typed: '5012345' });
  change.add({ type: 'CountryCodeChosenEvent', country: oranth });
  await Promise.resolve();
  expect(change.state).toMatchObject({ newPhone: '5012345', confirmPhone: '5012345' });
});
