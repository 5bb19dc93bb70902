/*
 * Holds the schemas for what belongs to the care of a vehicle: extended warranties, service plans,
 * bookable services and booked appointments. They build on one another from the inside out, an
 * appointment taking in its services and its advisor. No reader is made here, as these records are
 * parts of larger answers.
 */
import * as v from 'valibot';
import { calendarDay } from '#core/calendarDay.ts';
import { flag, integer, list, optional, record, text, textOrEmpty, withDefault } from './json.ts';

const extendedWarrantyOffer = record('ExtendedWarrantyOffer', {
  id: integer,
  country_id: optional(integer),
  start_date: optional(text),
  coverage: optional(text),
  policy_duration: optional(text),
  mileage: optional(integer),
});

const extendedWarrantyOffers = record('ExtendedWarrantyOffers', {
  message: optional(text),
  url: optional(text),
  items: optional(list(extendedWarrantyOffer)),
});

/**
 * The offers lie two levels down, in `extended_warranty_data.items`. Either level may be absent,
 * so code that looks for offers has to allow for both.
 */
export const extendedWarrantyInfo = record('ExtendedWarrantyInfo', {
  warranty_year: optional(integer),
  terms_url: optional(text),
  extended_warranty_data: optional(extendedWarrantyOffers),
});

/**
 * A plan counts as inactive unless the answer says otherwise. Its dates are kept as plain text
 * without a check, unlike `appointment_date` below.
 */
export const servicePlanContract = record('ServicePlanContract', {
  id: integer,
  vin: optional(text),
  number: optional(text),
  active: withDefault(flag, false),
  country_id: optional(integer),
  car_id: optional(integer),
  asset_handover_date: optional(text),
  start_date: optional(text),
  months: optional(integer),
  number_of_service: optional(integer),
  mileage: optional(integer),
  created_date: optional(text),
  end_date: optional(text),
  cancellation_date: optional(text),
  country_name: optional(text),
});

/** A service or repair that can be booked. */
export const serviceItemModel = record('ServiceItemModel', {
  isSelected: withDefault(flag, false),
  id: optional(integer),
  name: optional(text),
  notes: optional(text),
  description: optional(text),
  product_id: optional(text),
  is_periodic_maintenance: withDefault(flag, false),
  require_additional_info: withDefault(flag, false),
});

/**
 * Even `advisorId` is optional, so an advisor can't be relied on to have a key.
 */
export const advisorModel = record('AdvisorModel', {
  advisorId: optional(text),
  firstName: optional(text),
  lastName: optional(text),
  email: optional(text),
  profileImage: optional(text),
});

/**
 * `v.check` passes its input on unchanged: the value stays the text that came, and whoever needs
 * the day has to call `calendarDay` on it again. A text for which that gives null fails the check.
 */
const dateTime = v.pipe(
  text,
  v.check(value => calendarDay(value) !== null, 'Expected a date and time'),
);

/** A booked service. */
export const serviceAppointment = record('ServiceAppointment', {
  id: integer,
  reference_number: textOrEmpty,
  appointment_date: optional(dateTime),
  appointment_time: optional(text),
  recommended_services: optional(list(serviceItemModel)),
  modifiable: withDefault(flag, false),
  event_id: optional(text),
  dealership_location_id: optional(integer),
  email: optional(text),
  country_id: optional(integer),
  branch_id: optional(integer),
  advisor: optional(advisorModel),
  branch_phone: optional(text),
});

export type ExtendedWarrantyOffer = v.InferOutput<typeof extendedWarrantyOffer>;
export type ExtendedWarrantyOffers = v.InferOutput<typeof extendedWarrantyOffers>;
export type ServicePlanContract = v.InferOutput<typeof servicePlanContract>;
export type ServiceItemModel = v.InferOutput<typeof serviceItemModel>;
export type AdvisorModel = v.InferOutput<typeof advisorModel>;
export type ServiceAppointment = v.InferOutput<typeof serviceAppointment>;
