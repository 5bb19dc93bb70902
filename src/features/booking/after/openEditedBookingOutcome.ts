/*
 * Opens the confirmation page for a booking that was moved to another time. It combines the booked
 * vehicle and centre, the newly chosen slot and the backend's answer into the arguments of that
 * route.
 */
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import type { DayAndSlot } from '#features/booking/appointment/AppointmentCubit.ts';
import { timeRangeStart } from '#features/booking/appointment/timePeriods.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { EditBookingArgs } from '#frame/navigation/routeArgs.ts';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';

/** Opens the confirmation of the new time. */
export async function openEditedBookingOutcome(
  { vehicle, appointment }: EditBookingArgs,
  { day, slot }: DayAndSlot,
  confirmation: BookingConfirmation,
): Promise<void> {
  // The calendar permission is awaited inside the arguments, so the page opens only after that is
  // settled. The push itself isn't waited for.
  void get(NavigationService).pushRoute('/OfflineBookingServiceSuccess', {
    bookingId: confirmation.id,
    reference: confirmation.reference_number,
    day,
    time: timeRangeStart(slot),
    vehicleLabel: modelAndYear(vehicle),
    isOnline: true,
    email: '',
    centrePhone: appointment.branch_phone ?? '',
    fromBookingFlow: false,
    calendarAllowed: await ensureCalendarPermission({ isQuiet: true }),
  });
}
