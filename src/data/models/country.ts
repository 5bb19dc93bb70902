import * as v from 'valibot';
import { flag, integer, list, optional, phoneCode, reader, record, text, withDefault } from './json.ts';

const countryContact = record('CountryContact', {
  code: optional(text),
  phones: withDefault(list(text), []),
  emails: optional(v.unknown()),
});

export const countryConfig = record('CountryConfig', {
  id: integer,
  code: text,
  name: text,
  phone_digits_length: integer,
  flag_url: optional(text),
  new_vehicle_url: optional(text),
  approved_url: optional(text),
  phone_codes: list(phoneCode),
  buy_online: flag,
  contact: optional(list(countryContact)),
  /** Roadside assistance: "yes", "disable" or another text. */
  rsa: text,
  iso3_code: optional(text),
  whats_app: withDefault(flag, false),
});

export type CountryConfig = v.InferOutput<typeof countryConfig>;

export const countriesFromJson = reader(list(countryConfig));
