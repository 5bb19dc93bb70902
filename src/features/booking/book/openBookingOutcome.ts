/*
 * Leads from a finished booking to its confirmation page. It first writes the plate used for the
 * booking into the user's vehicle, then gathers what the page shows from the booking's state and
 * the backend's confirmation.
 */
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import { timeRangeStart } from '#features/booking/appointment/timePeriods.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import type { BookAServiceBloc } from './BookAServiceBloc.ts';
import { bookingContact } from './bookingContact.ts';

/** Opens the confirmation of a booking. The calendar is asked for now, to offer an entry there. */
export async function openBookingOutcome(booking: BookAServiceBloc, confirmation: BookingConfirmation): Promise<void> {
  const { vehicle, plate, selectedCentre } = booking.state;
  const { day, slot } = booking.appointment.state.confirmed;
  if (vehicle) get(UserDataCubit).replaceUserVehicle({ ...vehicle, plate });
  // The arguments are complete only when the permission has been settled, so the page opens after
  // that. The booking's values are read before this wait. The promise of pushRoute is not awaited,
  // so the function ends without waiting for it.
  void get(NavigationService).pushRoute('/OfflineBookingServiceSuccess', {
    bookingId: confirmation.id,
    reference: confirmation.reference_number,
    day,
    time: timeRangeStart(slot),
    vehicleLabel: vehicle ? modelAndYear(vehicle) : '',
    isOnline: confirmation.mode === 'online',
    email: bookingContact(booking.state).email,
    centrePhone: selectedCentre?.phone ?? '',
    fromBookingFlow: true,
    calendarAllowed: await ensureCalendarPermission({ isQuiet: true }),
  });
}
