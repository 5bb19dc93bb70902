/*
 * Describes a user's vehicle as a schema and derives both the static type and the reader from it,
 * so that the two can't drift apart. The schema nests those of the dealer, model, warranty,
 * service plan and appointments. Demo vehicles and the replies to changes go through the same
 * reader, and so through the same checks and defaults.
 */
import type * as v from 'valibot';
import { VehicleStatus } from './enumerations.ts';
import { flag, integer, keyword, list, oneOf, optional, reader, record, text, withDefault } from './json.ts';
import { type VehicleModelDetails, vehicleModelDetails } from './vehicleModel.ts';
import { extendedWarrantyInfo, serviceAppointment, servicePlanContract } from './vehicleServices.ts';

const vehicleDealer = record('VehicleDealer', {
  name: optional(text),
  country: optional(text),
});

const documentUploadInfo = record('DocumentUploadInfo', {
  uploaded_at: optional(text),
  contact_client_care: optional(flag),
});

/**
 * Only `id` has neither `optional` nor `withDefault`. `demoVehicleOf` relies on that, as it gives
 * no more than an id, a model and a status; another field without either of them would not be
 * covered by what it passes.
 */
export const userVehicle = record('UserVehicle', {
  id: integer,
  name: optional(text),
  plate: optional(text),
  year: optional(integer),
  ev: withDefault(flag, false),
  vin: optional(text),
  customer_type: optional(keyword),
  purchased_as: optional(keyword),
  registration_expire_at: optional(text),
  insurance_expire_at: optional(text),
  insurance_expiry_reminder: withDefault(flag, false),
  registration_expiry_reminder: withDefault(flag, false),
  model: optional(vehicleModelDetails),
  handover_date: optional(text),
  phone_image_url: optional(text),
  tablet_image_url: optional(text),
  dealer: optional(vehicleDealer),
  warranty_details: optional(extendedWarrantyInfo),
  status: optional(oneOf(VehicleStatus)),
  owner: withDefault(flag, false),
  service_plan: optional(servicePlanContract),
  remaining_grace: optional(integer),
  uploaded_at_details: optional(documentUploadInfo),
  warranty_extendable: optional(flag),
  isExpand: withDefault(flag, false),
  ev_type: optional(text),
  buy_accessories: withDefault(flag, false),
  accessories: withDefault(flag, false),
  default_image_url: optional(text),
  gallery_available: withDefault(flag, false),
  services: optional(list(serviceAppointment)),
});

export type UserVehicle = v.InferOutput<typeof userVehicle>;

/**
 * Shared by the two functions below. `changedVehicleFromJson` keeps empty replies away from it,
 * since `{}` lacks the `id` that the schema demands.
 */
export const vehicleFromJson = reader(userVehicle);

/** With which somebody without a vehicle of his own looks around. */
export const demoVehicleOf = (model: VehicleModelDetails): UserVehicle =>
  vehicleFromJson({ id: model.id, model, status: VehicleStatus.demo });

/** A changed vehicle, or null: some replies are empty although the change was made. */
export const changedVehicleFromJson = (json: unknown): UserVehicle | null =>
  Object.keys(json ?? {}).length ? vehicleFromJson(json) : null;
