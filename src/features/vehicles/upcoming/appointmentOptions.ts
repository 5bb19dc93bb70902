/*
 * Offers the actions for a booked service in a sheet and runs the one that is chosen. Each action
 * is a record of label, icon and function, so the sheet can show it without knowing what it
 * starts. Sharing and editing hand over to the share helper and another page. Cancelling and
 * adding to the calendar do their asking here and then send an event to MyVehiclesBloc, which
 * holds the vehicles.
 */
import { addBookingReminders, lacksReminders } from '#blocks/reminders/bookingReminders.ts';
import { appointmentMoment } from '#blocks/reminders/reminders.ts';
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';
import { shareText } from '#ui/links/shareText.ts';
import { upcomingServiceShareText } from './upcomingServiceShareText.ts';

interface AppointmentOption {
  label: TextKey;
  icon: AssetPath;
  /**
   * The result is of no interest to the caller, which only waits for the end, so each action may
   * return what its own service gives.
   */
  choose: (vehicle: UserVehicle, appointment: ServiceAppointment) => Promise<unknown>;
}

/** Lets the user tell others of a booked service, change or cancel it, or put it into his calendar. */
export async function showAppointmentOptions(vehicle: UserVehicle, appointment: ServiceAppointment): Promise<void> {
  const moment = appointmentMoment(appointment);
  const canRemind = moment && lacksReminders(get(UserDataCubit).state.user, appointment);
  // The calendar is offered only for an appointment that has a moment and still lacks its
  // reminders: four options then, otherwise three. The moment is handed over here, where it is
  // known not to be null.
  const options = [share, edit, cancel, ...(canRemind ? [addToCalendar(moment)] : [])];
  const option = await showSelectionBottomSheet({
    title: text('selectOption'),
    options,
    labelOf: ({ label }) => text(label),
    iconOf: ({ icon }) => icon,
  });
  // A sheet closed without a choice gives no option, and nothing runs.
  await option?.choose(vehicle, appointment);
}

const share: AppointmentOption = {
  label: 'share',
  icon: 'assets/images/ic_share_external.svg',
  choose(vehicle, appointment) {
    get(AnalyticsService).executeEvent('shareBookingServiceClick');
    return shareText(upcomingServiceShareText(vehicle, appointment), text('bookAServiceTitle'));
  },
};

const edit: AppointmentOption = {
  label: 'edit',
  icon: 'assets/images/icon_edit.svg',
  choose(vehicle, appointment) {
    get(AnalyticsService).executeEvent('editBookingServiceClick');
    return get(NavigationService).pushRoute('/myVehicles/edit_booking_service_page', { vehicle, appointment });
  },
};

const cancel: AppointmentOption = {
  label: 'cancelBooking',
  icon: 'assets/images/icons/manage_profile/ic_delete.svg',
  async choose(vehicle, appointment) {
    // Logged before the question is put, so a cancellation that the user then declines is counted
    // too.
    get(AnalyticsService).executeEvent('cancelBookingServiceClick');
    const isSure = await showConfirmationDialog({
      title: text('cancelBooking'),
      message: text('cancelBookingConfirmationMessage'),
      proceedText: text('cancelBooking'),
      cancelText: text('no'),
      isFinal: true,
    });
    if (!isSure) return;
    // Without the permission only the entries in the calendar stay.
    const message = text('cancelBookingCalendarPermissionDeniedMessage');
    // Asked only if the booking has an entry in the calendar. The answer is not used, so a refusal
    // does not keep the booking from being cancelled, but the wait settles the permission before
    // the bloc gets the event.
    if (appointment.event_id) await ensureCalendarPermission({ message });
    get(MyVehiclesBloc).add({ type: 'CancelBookingEvent', vehicle, appointment });
  },
};

/**
 * A function where the other options are constants, because it needs the moment that was worked
 * out when the sheet opened.
 */
const addToCalendar = (moment: Date): AppointmentOption => ({
  label: 'addToCalendar',
  icon: 'assets/images/date_picker_icon.svg',
  async choose(vehicle, appointment) {
    const { id } = appointment;
    const eventIds = await addBookingReminders(get(UserDataCubit), { id, moment, detail: modelAndYear(vehicle) });
    // Without ids there is nothing to save, and no event is sent. Otherwise the ids go to the bloc
    // together with the appointment they belong to.
    if (eventIds) get(MyVehiclesBloc).add({ type: 'SaveCalendarEventIdsEvent', vehicle, appointment, eventIds });
  },
});
