/*
 * Reads the pictures of a vehicle, grouped in sections, and derives the types of a section and a
 * picture from the same schemas that check them.
 */
import type * as v from 'valibot';
import { flag, integer, list, oneOf, optional, reader, record, text, withDefault } from './json.ts';

const VehicleGalleryImageType = { interior: 'interior', exterior: 'exterior', unknown: 'unknown' } as const;

const vehicleGalleryImage = record('VehicleGalleryImage', {
  id: optional(integer),
  vin: optional(text),
  url: optional(text),
  type: optional(text),
  view_angle: optional(text),
  direction: optional(text),
  shadow: optional(flag),
});

/**
 * A section without a type is read as `unknown`, so there is no missing type to handle; `items`
 * can still be absent.
 */
const carGallerySection = record('CarGallerySection', {
  type: withDefault(oneOf(VehicleGalleryImageType), VehicleGalleryImageType.unknown),
  items: optional(list(vehicleGalleryImage)),
});

export type VehicleGalleryImage = v.InferOutput<typeof vehicleGalleryImage>;
export type CarGallerySection = v.InferOutput<typeof carGallerySection>;

export const gallerySectionsFromJson = reader(list(carGallerySection));
