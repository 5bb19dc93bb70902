import * as v from 'valibot';
import { AddressType } from './enumerations.ts';
import {
  flag,
  integer,
  list,
  oneOf,
  optional,
  phoneCode,
  reader,
  record,
  text,
  withDefault,
  withPlainPhone,
} from './json.ts';

const addressRecord = record('UserAddress', {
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
  phone_number: optional(text),
  user_id: optional(integer),
  default: withDefault(flag, false),
  /** Its phone number has been confirmed. */
  verified: withDefault(flag, true),
  country_english: optional(text),
});

export const userAddress = v.pipe(addressRecord, v.transform(withPlainPhone));

export type UserAddress = v.InferOutput<typeof userAddress>;

export const addressesFromJson = reader(list(userAddress));
