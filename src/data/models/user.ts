import * as v from 'valibot';
import { UserType } from './enumerations.ts';
import { drivingExperienceInterest, generalInterest } from './interest.ts';
import { flag, integer, list, optional, phoneCode, reader, record, text, textOrEmpty, withDefault } from './json.ts';
import { type UserVehicle, userVehicle } from './vehicle.ts';
import { vehicleModelDetails } from './vehicleModel.ts';

const cartInfo = record('CartInfo', {
  total_items: optional(integer),
  country_id: optional(integer),
});

const profileRecord = record('UserProfile', {
  id: integer,
  first_name: textOrEmpty,
  last_name: textOrEmpty,
  email: textOrEmpty,
  phone_code: withDefault(phoneCode, ''),
  /** As others may have written it, and as the backend knows it: `nationalNumber` is for people. */
  phone_number: textOrEmpty,
  city: textOrEmpty,
  country_id: withDefault(integer, -1),
  /** Null says that he has none; an answer without the key says nothing of them. */
  cars: v.pipe(v.unknown(), list(userVehicle)),
  currentCar: optional(userVehicle),
  general_interests: list(generalInterest),
  driving_experience_interests: list(drivingExperienceInterest),
  email_editable: withDefault(flag, true),
  phone_editable: withDefault(flag, true),
  type: textOrEmpty,
  terms_version: optional(integer),
  email_confirmed_at: optional(text),
  cart_info: optional(cartInfo),
  phone_confirmed_at: optional(text),
  house_number: optional(text),
  street: optional(text),
  model: optional(vehicleModelDetails),
  profile_image_url: optional(text),
  unread_count: optional(integer),
});

export const userProfile = v.pipe(
  profileRecord,
  v.transform(user => ({ ...user, kind: userTypeOf(user) })),
);

/** What the backend says of it may be as it was when the user registered. */
export const userTypeOf = ({ cars }: { cars: readonly UserVehicle[] }): UserType =>
  cars.length ? UserType.regular : UserType.demo;

export type CartInfo = v.InferOutput<typeof cartInfo>;
export type UserProfile = v.InferOutput<typeof userProfile>;

export const userProfileFromJson = reader(userProfile);

/** Stands for nobody signed in. */
export const emptyUserProfile: UserProfile = userProfileFromJson({
  id: -1,
  first_name: '',
  last_name: '',
  email: '',
  phone_code: '',
  phone_number: '',
  city: '',
  country_id: -1,
  cars: [],
  general_interests: [],
  driving_experience_interests: [],
  terms_version: -1,
  house_number: '',
  street: '',
});
