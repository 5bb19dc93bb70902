/*
 * Reads one featured app with its store addresses, the names that identify it on each platform and
 * its presentation pages, which are the banner records of `banner.ts`.
 */
import type * as v from 'valibot';
import { imageBannerRecord } from './banner.ts';
import { FeaturedAppKey } from './enumerations.ts';
import { integer, list, oneOf, optional, reader, record, text, withDefault } from './json.ts';

/** Another company's or the importer's own app, offered for a vehicle model. */
export const featuredApp = record('FeaturedApp', {
  id: integer,
  title: optional(text),
  ios_store_url: optional(text),
  android_store_url: optional(text),
  ios_scheme_name: optional(text),
  android_package_name: optional(text),
  logo_url: optional(text),
  app_details: optional(list(imageBannerRecord)),
  app_key: withDefault(oneOf(FeaturedAppKey), FeaturedAppKey.unknown),
});

/**
 * `app_key` is not nullable here: when none is given it is `unknown`.
 */
export type FeaturedApp = v.InferOutput<typeof featuredApp>;

export const featuredAppFromJson = reader(featuredApp);
