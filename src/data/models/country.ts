/*
 * Reads the countries with their phone codes, contacts and the services switched on for them; a
 * switch that is not given counts as off.
 */
import * as v from 'valibot';
import {
  flag,
  integer,
  keyword,
  list,
  optional,
  phoneCode,
  reader,
  record,
  text,
  textOrEmpty,
  withDefault,
} from './json.ts';

/**
 * `emails` passes through unchecked, so its type is unknown and whoever uses it has to find out
 * its shape first.
 */
const countryContact = record('CountryContact', {
  code: optional(keyword),
  phones: list(text),
  emails: optional(v.unknown()),
});

export const countryConfig = record('CountryConfig', {
  id: integer,
  code: textOrEmpty,
  name: text,
  flag_url: optional(text),
  new_vehicle_url: optional(text),
  approved_url: optional(text),
  phone_codes: list(phoneCode),
  buy_online: withDefault(flag, false),
  contact: optional(list(countryContact)),
  /** Roadside assistance: "yes", "disable" or another word. */
  rsa: withDefault(keyword, ''),
  iso3_code: optional(text),
  whats_app: withDefault(flag, false),
});

export type CountryConfig = v.InferOutput<typeof countryConfig>;

export const countriesFromJson = reader(list(countryConfig));
