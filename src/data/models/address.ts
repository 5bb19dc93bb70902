import * as v from 'valibot';
import { AddressType } from './enumerations.ts';
import { flag, integer, list, oneOf, optional, phoneCode, reader, record, text, withDefault } from './json.ts';

export const userAddress = record('UserAddress', {
  id: integer,
  street: optional(text),
  city: optional(text),
  /** Its name in the language of the request. */
  country: optional(text),
  kind: withDefault(v.fallback(oneOf(AddressType), AddressType.home), AddressType.other),
  first_name: optional(text),
  last_name: optional(text),
  house_number: optional(text),
  landmark: optional(text),
  phone_code: optional(phoneCode),
  /** As others may have written it, and as the backend knows it: `nationalNumber` is for people. */
  phone_number: optional(text),
  user_id: optional(integer),
  default: withDefault(flag, false),
  /** Its phone number has been confirmed. */
  verified: withDefault(flag, true),
  country_english: optional(text),
});

export type UserAddress = v.InferOutput<typeof userAddress>;

export const addressesFromJson = reader(list(userAddress));
