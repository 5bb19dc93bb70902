/*
 * Reads what the backend tells while a service is booked, with null or a default where a value may
 * be missing. Days take a longer way than the rest: a text becomes a date, `v.date()` stops an
 * invalid one before `format` would throw on it, and the local calendar day is written back as
 * text. Because that text runs from year to day, plain sorting puts the days in order of time.
 */
import { format } from 'date-fns';
import * as v from 'valibot';
import { calendarDay } from '#core/calendarDay.ts';
import { BookingServiceRepairSubListType, BookServiceSuccessMode } from './enumerations.ts';
import { flag, integer, list, oneOf, optional, reader, record, text, textOrEmpty, withDefault } from './json.ts';
import { advisorModel, serviceItemModel } from './vehicleServices.ts';

/**
 * The key alone must be given; everything else has null or a default to fall back on.
 */
const serviceTypeModel = record('ServiceTypeModel', {
  id: optional(integer),
  sub_list_type: optional(oneOf(BookingServiceRepairSubListType)),
  name: optional(text),
  description: optional(text),
  key: text,
  recommended_services: optional(list(serviceItemModel)),
  icon_url: optional(text),
  require_attachment: withDefault(flag, false),
});

/** How the customer gets along while his vehicle is being serviced. */
const mobilityServiceOption = record('MobilityServiceOption', {
  id: optional(integer),
  name: optional(text),
  description: optional(text),
  address_required: withDefault(flag, true),
  default: withDefault(flag, false),
  image_url: optional(text),
});

const timeSlotModel = record('TimeSlotModel', {
  /** Such as "09:30 - 10:00". */
  timeSlot: optional(text),
  advisorId: optional(text),
});

/**
 * Without a mode it is null, which is neither online nor offline, so callers need a third case.
 */
const bookingConfirmation = record('BookingConfirmation', {
  reference_number: textOrEmpty,
  id: integer,
  mode: optional(oneOf(BookServiceSuccessMode)),
});

/** Days stay texts such as "2027-01-12", which mean the same everywhere. */
const day = v.pipe(
  text,
  v.transform(value => calendarDay(value)),
  v.date(),
  v.transform(date => format(date, 'yyyy-MM-dd')),
);

export type ServiceTypeModel = v.InferOutput<typeof serviceTypeModel>;
export type MobilityServiceOption = v.InferOutput<typeof mobilityServiceOption>;
export type TimeSlotModel = v.InferOutput<typeof timeSlotModel>;
export type BookingConfirmation = v.InferOutput<typeof bookingConfirmation>;

/**
 * Equal entries become one here: the same repair service told twice is listed once.
 */
export const serviceTypesFromJson = reader(list(serviceTypeModel));
export const mobilityOptionsFromJson = reader(list(mobilityServiceOption));
export const advisorsFromJson = reader(list(advisorModel));
/** The earliest first. */
export const bookingDaysFromJson = reader(
  v.pipe(
    list(day),
    v.transform((days): readonly string[] => [...days].sort()),
  ),
);
export const timeSlotsFromJson = reader(list(timeSlotModel));
export const bookingConfirmationFromJson = reader(bookingConfirmation);
