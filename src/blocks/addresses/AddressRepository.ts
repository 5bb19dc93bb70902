import { addressesFromJson } from '#data/models/address.ts';
import type { AddressType } from '#data/models/enumerations.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** A new or changed address. */
export interface AddressRequest {
  kind: AddressType;
  first_name: string;
  last_name: string;
  house_number: string;
  street: string;
  city: string;
  phone_code: string;
  phone_number: string;
  country_id: number | null;
  default: boolean;
  landmark: string;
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
