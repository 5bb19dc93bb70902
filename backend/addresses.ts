import type { FastifyInstance, FastifyRequest } from 'fastify';
import { redeemCode, sendCode } from './codes.ts';
import type { Account } from './data/accounts.ts';
import { type Address, addressIn } from './data/addresses.ts';
import { countryById } from './data/countries.ts';
import { addressTexts } from './data/texts/addresses.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, required, textOf, type Values } from './values.ts';

type AddressRequest = FastifyRequest<{ Params: { id: string } }>;

/** The address book of a user. Every call that changes it answers it anew. */
export function addressRoutes(app: FastifyInstance, store: Store): void {
  app.get('/addresses', request => ofAskedCountry(request, signedInAccount(store, request)));

  app.post('/addresses', request => {
    const account = signedInAccount(store, request);
    const address = { ...valuesIn(queryOf(request)), id: store.data.nextAddressId++, default: false };
    account.addresses.unshift(address);
    return saved(request, account, address);
  });

  app.patch('/addresses/:id', (request: AddressRequest) => {
    const { account, address } = ownAddress(store, request);
    return saved(
      request,
      account,
      Object.assign(address, valuesIn({ country_id: address.country_id, ...queryOf(request) })),
    );
  });

  app.delete('/addresses/:id', (request: AddressRequest) => {
    const { account, address } = ownAddress(store, request);
    if (address.default) throw new Refusal(422, 'default_address', 'The default address can not be deleted.');
    account.addresses = account.addresses.filter(other => other !== address);
    return ofAskedCountry(request, account);
  });

  app.post('/addresses/generate_otp', request => {
    const account = signedInAccount(store, request);
    const { phone, phoneNumber } = phoneIn(queryOf(request));
    if (isConfirmed(account, phone)) return { remaining_time: 0 };
    return sendCode(store, 'address_phone', phoneNumber);
  });

  app.post('/addresses/verify', request => {
    const account = signedInAccount(store, request);
    const { phone, phoneNumber } = phoneIn(queryOf(request));
    redeemCode(store, 'address_phone', phoneNumber, textOf(queryOf(request).phone_otp));
    account.confirmedPhones.push(phone);
    return ofAskedCountry(request, account);
  });
}

/** An address can be made the default one; it stays that until another is, so that there always is one. */
function saved(request: FastifyRequest, account: Account, address: Address) {
  const hasDefault = account.addresses.some(other => other.default);
  if (queryOf(request).default === 'true' || !hasDefault) {
    for (const other of account.addresses) other.default = other === address;
  }
  return bookOf(request, account);
}

function ofAskedCountry(request: FastifyRequest, account: Account) {
  const countryId = numberOf(queryOf(request).country_id);
  return bookOf(request, account, ({ country_id }) => !countryId || country_id === countryId);
}

/** The default address comes first, then the newest. */
export const bookOf = (request: FastifyRequest, account: Account, isAsked = (_: Address) => true) =>
  account.addresses
    .filter(isAsked)
    .toSorted((one, other) => Number(other.default) - Number(one.default))
    .map(address => addressOf(request, account, address));

export const addressOf = (request: FastifyRequest, account: Account, address: Address) => ({
  ...addressIn(localeOf(request), address),
  user_id: account.id,
  verified: isConfirmed(account, `${address.phone_code} ${address.phone_number}`),
});

function valuesIn(query: Values): Omit<Address, 'id' | 'default'> {
  const country = countryById(numberOf(query.country_id));
  if (!country) throw new Refusal(422, 'unknown_country');
  const kind = (['home', 'work', 'other'] as const).find(known => known === query.kind);
  if (!kind) throw new Refusal(422, 'unknown_kind', 'The kind of an address is "home", "work" or "other".');
  return {
    kind,
    first_name: required(query, 'first_name'),
    last_name: required(query, 'last_name'),
    house_number: required(query, 'house_number'),
    street: required(query, 'street'),
    landmark: textOf(query.landmark),
    city: required(query, 'city'),
    country_id: country.id,
    phone_code: required(query, 'phone_code'),
    phone_number: required(query, 'phone_number'),
  };
}

function phoneIn(query: Values) {
  const phoneNumber = required(query, 'phone_number');
  return { phone: `${required(query, 'phone_code')} ${phoneNumber}`, phoneNumber };
}

/** The account's own number, or one that a code has proved. */
const isConfirmed = (account: Account, phone: string): boolean =>
  account.confirmedPhones.includes(phone) ||
  (account.phoneConfirmedAt !== null && phone === `${account.phoneCode} ${account.phoneNumber}`);

function ownAddress(store: Store, request: AddressRequest) {
  const account = signedInAccount(store, request);
  const address = account.addresses.find(({ id }) => id === numberOf(request.params.id));
  if (!address) throw new Refusal(404, 'Not Found', addressTexts.unknown);
  return { account, address };
}
