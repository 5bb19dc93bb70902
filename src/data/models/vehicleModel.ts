/*
 * Describes a vehicle model with its pictures, manuals, videos and featured apps, and reads lists
 * of such models. The schema is also nested in other records, so a change to it affects what they
 * accept too. An entry needs little more than its `id`.
 */
import * as v from 'valibot';
import { modelName } from '#core/upperCase.ts';
import { CarFamily } from './enumerations.ts';
import { featuredApp } from './featuredApp.ts';
import { integer, list, oneOf, optional, reader, record, text } from './json.ts';

/** One picture, drawn for each kind of device. */
const deviceImageSet = record('DeviceImageSet', {
  iphone_3x: optional(text),
  android_tablet: optional(text),
  android_tablet_portrait: optional(text),
  android_phone: optional(text),
  ipad: optional(text),
  iphone_2x: optional(text),
});

const videoItem = record('VideoItem', {
  id: integer,
  title: optional(text),
  youtube_code: optional(text),
  link: optional(text),
});

/**
 * `name` goes through `modelName` while it is read, so what is kept may differ from what the
 * backend sent.
 */
export const vehicleModelDetails = record('VehicleModelDetails', {
  id: integer,
  car_manual: optional(text),
  year: optional(integer),
  images: optional(deviceImageSet),
  file_title: optional(text),
  quick_start_guide_url: optional(text),
  handbook: optional(text),
  name: optional(v.pipe(text, v.transform(modelName))),
  /** One that this version doesn't know yet has no look of its own. */
  family: optional(oneOf(CarFamily)),
  videos: optional(list(videoItem)),
  featured_apps: optional(list(featuredApp)),
  family_id: optional(integer),
});

export type VideoItem = v.InferOutput<typeof videoItem>;
export type VehicleModelDetails = v.InferOutput<typeof vehicleModelDetails>;

/**
 * Reads a bare list of models; a single one is read as part of the record that holds it.
 */
export const vehicleModelsFromJson = reader(list(vehicleModelDetails));
