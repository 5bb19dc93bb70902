/*
 * Drives AddressOtpBloc by events, with stubs for the address book and the phone confirmation, and
 * checks what addressFormStart makes of users, countries and saved addresses. `open` builds a form
 * with a valid place already typed, and gathers saved lists and toast messages in one array, so
 * that a test can check their order. Handlers may finish after `add` returns, which is why their
 * results are awaited with vi.waitFor.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { AddressFields, AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { failure, success } from '#core/Result.ts';
import { addressesFromJson } from '#data/models/address.ts';
import { countriesFromJson } from '#data/models/country.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { AddressOtpBloc } from './AddressOtpBloc.ts';
import { addressFormStart } from './addressFormStart.ts';

const country = { code: 'C', buy_online: false, rsa: 'no' };
/**
 * The user's code is 979, the second of Oranth, so a test can tell his own code from the country's
 * first, 970. Nowhere has no code, which must give an empty one.
 */
const countries = countriesFromJson([
  { ...country, id: 1, name: 'Oranth', phone_codes: ['970', '979'] },
  { ...country, id: 2, name: 'Nowhere', phone_codes: [] },
]);
const [oranth = null, nowhere = null] = countries;
/**
 * He lives in Oranth and his number is confirmed, so a new address there can be saved without
 * asking him for a code.
 */
const user = {
  ...emptyUserProfile,
  first_name: 'Layla',
  last_name: 'Haddad',
  phone_code: '979',
  phone_number: '501230001',
  phone_confirmed_at: '2026-01-01',
  country_id: 1,
};
/**
 * The default stops the tests at once if the JSON yields no address. This one is unverified, so
 * saving it has to pass through confirmPhone.
 */
const [saved = expect.fail()] = addressesFromJson([
  {
    ...{ id: 5, country: 'Oranth', first_name: 'Omar', last_name: 'Nasser', verified: false },
    ...{ phone_code: '979', phone_number: '501112233' },
  },
]);

const book = { addAddress: vi.fn(), updateAddress: vi.fn(), getAddresses: vi.fn() };
const confirmPhone = vi.fn();
/**
 * Without these three the required fields would hold up every submission. The landmark may stay
 * empty.
 */
const place = { house_number: '4', street: 'Palm Road', city: 'Saint-Denis' };

function open(address: typeof saved | null = null, country = oranth) {
  const start = addressFormStart(address, { user, country, countries });
  const form = new AddressOtpBloc({ addresses: book as unknown as AddressRepository, confirmPhone }, start);
  const type = (fields: Partial<AddressFields>) => {
    for (const [field, typed] of Object.entries(fields)) {
      form.add({ type: 'AddressFieldChanged', field: field as keyof AddressFields, typed });
    }
  };
  // Typed before anybody listens. The phone number is not touched, so its confirmation stays as
  // the form opened with it.
  type(place);
  const seen: unknown[] = [];
  form.subscribe(({ saved }) => saved && seen.push(saved));
  messageStrip.subscribe(message => message && seen.push(message));
  return { form, seen, type };
}

// The stubs are shared, so each test starts with their calls and answers cleared. getAddresses
// gets no answer here: a test that needs the address book read again sets one.
beforeEach(() => {
  vi.resetAllMocks();
  messageStrip.hide();
  book.addAddress.mockResolvedValue(success([saved]));
  book.updateAddress.mockResolvedValue(success([saved]));
});

test.each([
  ['a new address at home', null, oranth, { phoneCode: '979', isPhoneVerified: true, phone_number: '501230001' }],
  ['a new address elsewhere', null, nowhere, { phoneCode: '', isPhoneVerified: null, phone_number: '' }],
  ['a saved one', saved, nowhere, { phoneCode: '979', isPhoneVerified: false, phone_number: '501112233' }],
  [
    'a saved one in a country that is no longer served',
    { ...saved, country: 'Atlantis' },
    oranth,
    { phoneCode: '979', isPhoneVerified: false, phone_number: '501112233', country: null },
  ],
])('%s opens with a number and its own code', (_, address, country, expected) => {
  // Lifts the fields to the same level as the rest, so that one flat object can describe both in
  // the table.
  const { initialFields, ...start } = addressFormStart(address, { user, country, countries });
  expect({ ...start, ...initialFields }).toMatchObject(expected);
});

// An empty number counts as no number of his own: the code is then 970, the first of Oranth, and
// the confirmation is null, not false.
test('a user without a phone number begins with the code of his country, and has nothing to confirm yet', () => {
  const unreached = { ...user, phone_code: '', phone_number: '', phone_confirmed_at: null };
  const start = addressFormStart(null, { user: unreached, country: oranth, countries });
  expect(start).toMatchObject({ phoneCode: '970', isPhoneVerified: null });
});

test('an address with a number that was confirmed is saved at once', async () => {
  const { form, seen } = open();
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual([[saved]]));
  expect(confirmPhone).not.toHaveBeenCalled();
  expect(book.addAddress).toHaveBeenCalledWith(expect.objectContaining({ phone_code: '979', country_id: 1 }));
});

test('an address whose saving was not answered is looked for, so that nobody saves it twice', async () => {
  book.addAddress.mockResolvedValue(failure({ kind: 'unexpected', message: 'No answer.', serverLikelyDown: false }));
  const { form, seen } = open();
  // Has to equal the form in each field and in its kind to be recognised. The id is not compared
  // for a new address, so sharing 5 with `saved` does no harm.
  const added = {
    ...saved,
    ...place,
    kind: 'home' as const,
    first_name: 'Layla',
    last_name: 'Haddad',
    phone_number: '501230001',
  };
  // The first look finds nothing like the typed address, so the failure is shown; the second finds
  // it and counts as a save.
  book.getAddresses.mockResolvedValueOnce(success([saved])).mockResolvedValueOnce(success([saved, added]));
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual(['No answer.']));
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual(['No answer.', [saved, added]]));
});

// An empty list in a successful answer says only that the address is saved, so the list for the
// page comes from getAddresses.
test('the address book is asked for when the answer to a saved address is empty', async () => {
  book.addAddress.mockResolvedValue(success([]));
  book.getAddresses.mockResolvedValue(success([saved]));
  const { form, seen } = open();
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual([[saved]]));
});

test('any other number is confirmed first, and only once when saving then fails', async () => {
  book.updateAddress.mockResolvedValueOnce(failure({ kind: 'server', message: 'No connection.', code: null }));
  const { form, seen } = open(saved);
  // The null stands for a user who gives up: nothing is sent. The second answer confirms the
  // number.
  confirmPhone.mockResolvedValueOnce(null).mockResolvedValueOnce('typed');
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(confirmPhone).toHaveBeenCalledOnce());
  expect(book.updateAddress).not.toHaveBeenCalled();

  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual(['No connection.']));
  // The confirmation outlives the failed save, so this third attempt goes straight to
  // updateAddress and confirmPhone stays at two calls.
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual(['No connection.', [saved]]));
  expect(confirmPhone).toHaveBeenCalledTimes(2);
});

test('an address is saved without a code when the user puts that off', async () => {
  // Putting it off runs the save inside confirmPhone and resolves to undefined. That is no proof,
  // so the form neither saves a second time nor marks the number as verified.
  confirmPhone.mockImplementation(async (_phone, _setBusy, onVerifyLater) => onVerifyLater());
  const { form, seen } = open(saved);
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual([[saved]]));
  expect(form.state.isPhoneVerified).toBe(false);
});

test('a number that the user leaves alone is confirmed and saved as the backend wrote it', async () => {
  // The check and the comparison use the national form of this number, while confirmPhone and
  // updateAddress get it exactly as it stands.
  const odd = { ...saved, ...place, phone_number: '050 111-2233' };
  confirmPhone.mockResolvedValue('known');
  book.updateAddress.mockResolvedValue(failure({ kind: 'unexpected', message: '', serverLikelyDown: false }));
  book.getAddresses.mockResolvedValue(success([odd]));
  const { form, seen, type } = open(odd);
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toEqual([[odd]]));
  const sent = { phone_code: '979', phone_number: '050 111-2233' };
  expect(confirmPhone.mock.lastCall?.[0]).toEqual(sent);
  expect(book.updateAddress).toHaveBeenCalledWith(5, expect.objectContaining(sent));

  // The answer is lost, and the backend writes numbers in its own way.
  type({ phone_number: '501112233' });
  // Typing made the number unconfirmed, so it is confirmed again. The book still holds '050
  // 111-2233', which matches '501112233' because both are compared in national form.
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() => expect(seen).toHaveLength(2));
  expect(book.updateAddress).toHaveBeenLastCalledWith(5, expect.objectContaining({ phone_number: '501112233' }));
});

test('another number or country is yet to be confirmed', async () => {
  const { form, type } = open();
  const verified = async (isPhoneVerified: boolean | null) =>
    vi.waitFor(() => expect(form.state).toMatchObject({ isPhoneVerified, isChanged: true }));
  // Seven digits pass the check, so the number can be confirmed: false. Three do not, so there is
  // nothing to confirm yet: null.
  type({ phone_number: '5011122' });
  await verified(false);
  type({ phone_number: '501' });
  await verified(null);
  confirmPhone.mockResolvedValue('typed');
  form.add({ type: 'AddressOtpRequested' });
  await verified(true);
  // Another country empties the number and drops its confirmation, even one just given.
  form.add({ type: 'AddressCountryChanged', country: nowhere ?? expect.fail() });
  await verified(null);
  expect(form.state.phoneCode).toBe('');
});

test('a number that was typed for another country stays wrong when the user saves', async () => {
  const { form, type } = open();
  type({ phone_number: '+9613123456' });
  form.add({ type: 'AddressSubmitted' });
  // Nobody typed a first name, so its null appears only once the submission has checked all the
  // fields. Waiting for it keeps the next line from passing on the error that typing had already
  // left.
  await vi.waitFor(() => expect(form.state.errors).toMatchObject({ first_name: null }));
  expect(form.state.errors.phone_number).toBe('invalidMobileNumber');
  expect(confirmPhone).not.toHaveBeenCalled();
});

test('what is missing or wrong is told at its field, and nothing is sent', async () => {
  const { form, type } = open();
  type({ street: ' ', city: 'A1' });
  form.add({ type: 'AddressSubmitted' });
  await vi.waitFor(() =>
    expect(form.state.errors).toMatchObject({
      house_number: null,
      street: 'streetBlankError',
      city: 'cityInvalidLengthError',
    }),
  );
  expect(book.addAddress).not.toHaveBeenCalled();
  // No submission is needed, since each typed text is checked at once. Neighbouring rows expect
  // different results, so no wait can pass on the state of the row before.
  for (const [city, error] of [
    ['دبي', null],
    ['X', 'cityInvalidLengthError'],
    ['Тбилиси', null],
    ['', 'cityBlankError'],
    ['Al-Khobar', null],
  ] as const) {
    type({ city });
    await vi.waitFor(() => expect(form.state.errors.city).toBe(error));
  }
});
