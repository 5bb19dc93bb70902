import { appointmentTimeText } from '#blocks/appointments/appointmentTexts.ts';
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import type { BookingConfirmation } from '#data/models/booking.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { DayAndSlot } from '#features/booking/appointment/AppointmentCubit.ts';
import { timeRangeStart } from '#features/booking/appointment/timePeriods.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { BookingSuccessArgs } from '#frame/navigation/routeArgs.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

interface SentBooking extends Pick<BookingSuccessArgs, 'email' | 'centrePhone' | 'fromBookingFlow'> {
  vehicle: UserVehicle | null;
  time: DayAndSlot;
}

/**
 * Called before a booking or its change is sent. What it answers tells the user how that has ended: on the confirmation
 * page if he still waits for it, else in passing, wherever he is by then.
 */
export function awaitBooking({ vehicle, time: { day, slot }, ...booking }: SentBooking) {
  const navigation = get(NavigationService);
  const isStillHere = navigation.watchPlace();
  return async (result: ApiResult<BookingConfirmation>): Promise<void> => {
    if (!result.ok) return showToastMessage(result.failure.message);
    const time = timeRangeStart(slot);
    if (!isStillHere()) {
      const when = appointmentTimeText({ appointment_date: day, appointment_time: time });
      showToastMessage(`${text('bookingServiceConfirmedForMessage')} ${when}`);
      await get(UserDataCubit).refreshSignedInUser();
      return;
    }
    const { id, reference_number, mode } = result.value;
    void navigation.pushRoute('/OfflineBookingServiceSuccess', {
      ...booking,
      bookingId: id,
      reference: reference_number,
      day,
      time,
      vehicleLabel: vehicle ? modelAndYear(vehicle) : '',
      // Only what was booked online can be changed.
      isOnline: mode === 'online' || !booking.fromBookingFlow,
      // Asked for now, to offer an entry there.
      calendarAllowed: await ensureCalendarPermission({ isQuiet: true }),
    });
  };
}
