/*
 * Flattens a booking and its appointment into the values of one request. Only entries with a
 * selected item count. pickUpAddress and bookingContact settle the address and the person to call,
 * so those fields agree with each other.
 */
import type { BranchModel } from '#data/models/branch.ts';
import type { AppointmentCubit } from '#features/booking/appointment/AppointmentCubit.ts';
import { plainPlate } from '#frame/forms/validators.ts';
import { valuesInOne } from '#frame/network/requests.ts';
import type { Query } from '#platform/http.ts';
import { bookingContact, pickUpAddress } from './bookingContact.ts';
import type { BookAServiceState } from './bookingState.ts';
import { chosenItems, isEntryChosen, needsMoreInfo } from './serviceEntries.ts';

/** The values of a booking as the backend wants them. Lists travel as text. */
export function bookingServiceRequest(
  booking: BookAServiceState,
  { confirmed, advisor }: AppointmentCubit['state'],
  countryId: number,
): Query {
  const { selectedCentre, vehicle, plate, mileage, mobilityOption } = booking;
  const entries = booking.serviceEntries.filter(isEntryChosen);
  // Each note becomes a field named after its type, such as repair_info. These are spread first,
  // so a fixed field of the same name would win.
  const notes = entries.filter(entry => needsMoreInfo(entry) && entry.notes);
  // The quotes are added here because valuesInOne puts none: P1 travels as ["P1"]. Items without a
  // product id are left out.
  const products = entries.flatMap(chosenItems).flatMap(({ product_id }) => (product_id ? [`"${product_id}"`] : []));
  const address = pickUpAddress(booking);
  const { phoneCode, phoneNumber, email } = bookingContact(booking);
  // An empty mileage becomes null, 12500 stays a number. A plate equal to the stored one goes out
  // as it is written, any other in its plain form. The slot's advisor counts only if none was
  // chosen.
  return {
    ...Object.fromEntries(notes.map(entry => [`${entry.serviceType.key}_info`, entry.notes])),
    branch_id: selectedCentre?.id ?? -1,
    car_id: vehicle?.id ?? -1,
    appointment_date: confirmed.day ?? '',
    appointment_time: confirmed.slot?.timeSlot ?? '',
    mileage: Number(mileage) || null,
    mobility_service_id: mobilityOption?.id,
    preferred_contact_types: valuesInOne(booking.contactPreferences),
    phone_code: phoneCode,
    phone_number: phoneNumber,
    email,
    address_line_1: address?.street ?? '',
    address_line_2: address?.street ?? '',
    street: address?.street,
    house_number: address?.house_number,
    city: address?.city ?? '',
    country_id: countryId,
    plate: plate === vehicle?.plate ? plate : plainPlate(plate),
    attachment_ids: valuesInOne(entries.flatMap(({ attachments }) => attachments.map(({ id }) => id))),
    dealership_location_id: retailerNumberOf(selectedCentre),
    service_product_ids: valuesInOne(products),
    trade_in: booking.tradeIn,
    advisor_id: advisor?.advisorId || confirmed.slot?.advisorId || null,
  };
}

/** By which the importer's own calendar knows a centre that takes bookings online. */
export const retailerNumberOf = (centre: BranchModel | null): number | null => Number(centre?.retailer_id) || null;
