/*
 * Reads branches, and nearby fuel and charging stations in the shape of branches, so that the same
 * code can show both. A position is first brought to the names `latitude` and `longitude`; `??`
 * passes on to the short names only at null or undefined, so a 0 is kept. After that, a position
 * that cannot be real is dropped.
 */
import * as v from 'valibot';
import { LocatorTab } from './enumerations.ts';
import { integer, list, oneOf, optional, reader, real, record, text, textOrBlank } from './json.ts';

/** The backend and older stored states also say "lat" and "lng". */
export const coordinates = v.pipe(
  v.looseObject({}),
  v.transform((given): unknown => ({
    latitude: given.latitude ?? given.lat,
    longitude: given.longitude ?? given.lng,
  })),
  record('Coordinates', { latitude: real, longitude: real }),
);

/**
 * A missing position stays null, and an impossible one becomes null: 0/0 and a latitude of 95 are
 * dropped, while 0/32.5 is kept, because a single zero is possible.
 */
const place = v.pipe(
  optional(coordinates),
  v.transform(at => at && (isOnLand(at) ? at : null)),
);

/** Zeros, in the sea off Africa, stand for a position that nobody has filled in. */
const isOnLand = ({ latitude, longitude }: Coordinates): boolean =>
  (latitude !== 0 || longitude !== 0) && Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;

const branchCategoriesModel = record('BranchCategoriesModel', {
  showroom: optional(text),
  parts: optional(text),
  service: optional(text),
});

const workingDaysModel = record('WorkingDaysModel', {
  sun: optional(text),
  mon: optional(text),
  tue: optional(text),
  wed: optional(text),
  thu: optional(text),
  fri: optional(text),
  sat: optional(text),
});

/**
 * Opening times by department, then by weekday, with null possible at both levels.
 */
const branchWorkingHours = record('BranchWorkingHours', {
  showroom: optional(workingDaysModel),
  service: optional(workingDaysModel),
  parts: optional(workingDaysModel),
});

export const branchModel = record('BranchModel', {
  id: optional(integer),
  email: textOrBlank,
  phone: optional(text),
  url: optional(text),
  city: optional(text),
  street: optional(text),
  business_hours: optional(branchCategoriesModel),
  categories: optional(list(oneOf(LocatorTab))),
  working_hours: optional(branchWorkingHours),
  retailer_id: optional(text),
  cxp_id: optional(text),
  showroom: optional(text),
  service: optional(text),
  parts: optional(text),
  service_center_email: textOrBlank,
  name: optional(text),
  location: place,
  phoneNumber: optional(text),
});

const nearbyPlaceModel = record('NearbyPlaceModel', {
  name: optional(text),
  address: optional(record('PlaceAddress', { street: optional(text) })),
  location: place,
});

export type Coordinates = v.InferOutput<typeof coordinates>;
export type WorkingDaysModel = v.InferOutput<typeof workingDaysModel>;
export type BranchModel = v.InferOutput<typeof branchModel>;

export const branchesFromJson = reader(list(branchModel));

/** Fuel and charging stations, to be listed and marked like branches. */
export const placesFromJson = (json: unknown): readonly BranchModel[] =>
  reader(list(nearbyPlaceModel))(json).map(({ name, location, address }) => {
    // The spread comes first, since its nulls would otherwise overwrite the name, position and
    // street of the place.
    return { ...emptyBranch, name, location, street: address?.street ?? null };
  });

/**
 * Reading an empty object fills in the fallbacks, so each field of `branchModel` has to manage
 * without a value.
 */
const emptyBranch = reader(branchModel)({});
