import { addressesFromJson } from '#data/models/address.ts';
import type { AddressType } from '#data/models/enumerations.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What the user types. A phone number that he leaves alone goes back as it came: by that the backend knows it. */
export interface AddressFields {
  house_number: string;
  street: string;
  landmark: string;
  city: string;
  first_name: string;
  last_name: string;
  phone_number: string;
}

/** A new or changed address. */
export interface AddressRequest extends AddressFields {
  kind: AddressType;
  phone_code: string;
  country_id: number | null;
  default: boolean;
}

/** The user's address book, which each of its calls answers. */
export class AddressRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /** Without a country, the addresses of all. */
  getAddresses = (country_id: number | null) =>
    this.#api.ask(withQuery('GET', '/addresses', { country_id }, addressesFromJson));

  addAddress = ({ landmark, ...address }: AddressRequest) =>
    this.#api.ask(withQuery('POST', '/addresses', { ...address, landmark: landmark || null }, addressesFromJson));

  /** An empty landmark takes the former one away. */
  updateAddress = (id: number, address: AddressRequest) =>
    this.#api.ask(withQuery('PATCH', `/addresses/${id}?`, { ...address }, addressesFromJson));

  deleteAddress = (id: number, country_id: number | null) =>
    this.#api.ask(withQuery('DELETE', `/addresses/${id}?`, { country_id }, addressesFromJson));
}
