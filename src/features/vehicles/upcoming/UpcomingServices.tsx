/*
 * Shows a vehicle's appointments from today on, the soonest first, as a strip or a list. The bound
 * is the start of the day and not the present moment, so a service booked for 9:30 is still shown
 * that evening. Appointments without a day count as infinitely far off, so they pass the filter
 * and end up last. The day is read again when the user comes back, so that a page left open
 * overnight drops what has passed.
 */
import { startOfToday } from 'date-fns';
import { useSyncExternalStore } from 'react';
import { BookingSummaryCard } from '#blocks/appointments/BookingSummaryCard.tsx';
import { appointmentMoment } from '#blocks/reminders/reminders.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import { onComingBack } from '#frame/comingBack.ts';
import { listText } from '#l10n/listText.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { CopyableValueRow } from '#ui/controls/rows/CopyableValueRow.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { showAppointmentOptions } from './appointmentOptions.ts';
import css from './UpcomingServices.module.css';

/** The booked services of a vehicle that are still to come, each until its day is over. */
export function UpcomingServices({ vehicle }: { vehicle: UserVehicle }) {
  const { isCompactLayout } = useLayout();
  // React compares the snapshots by identity, so the day has to be a number: a fresh Date at each
  // reading would look like a change every time and render without end.
  const today = useSyncExternalStore(onComingBack, () => startOfToday().getTime());
  // The filter makes a new array, so sorting leaves the vehicle's own list as it is. Two
  // appointments without a day give Infinity minus Infinity, which is NaN; the zero turns that
  // into a tie, and they keep their order.
  const cards = (vehicle.services ?? [])
    .filter(appointment => startOf(appointment) >= today)
    .sort((one, other) => startOf(one) - startOf(other) || 0)
    .map(appointment => <UpcomingServiceCard key={appointment.id} vehicle={vehicle} appointment={appointment} />);
  if (!cards.length) return null;
  // A single card is not put into a strip, even in the compact layout.
  const isStrip = isCompactLayout && cards.length > 1;
  return isStrip ? <CardStrip>{cards}</CardStrip> : <ItemList>{cards}</ItemList>;
}

/** Those without a day come last. */
const startOf = (appointment: ServiceAppointment): number => Number(appointmentMoment(appointment) ?? Infinity);

interface UpcomingServiceCardProps {
  vehicle: UserVehicle;
  appointment: ServiceAppointment;
}

function UpcomingServiceCard({ vehicle, appointment }: UpcomingServiceCardProps) {
  const { text, spoken } = useTexts();
  // All options hang on this button, so a booking that cannot be modified cannot be shared from
  // its card either. The reference number in the label tells the buttons of several cards apart
  // when they are read aloud.
  const options = appointment.modifiable && (
    <div className={css.options}>
      <IconButton
        icon="assets/images/icons/dashboard/menu_more.svg"
        label={listText([spoken('moreOptions'), appointment.reference_number])}
        onTap={() => void showAppointmentOptions(vehicle, appointment)}
      />
    </div>
  );
  return (
    <TitledCard title={text('upcomingService')} trailing={options}>
      <div className={css.facts}>
        {appointment.reference_number && (
          <CopyableValueRow
            icon="assets/images/menu_about.svg"
            title={text('referenceNo')}
            value={appointment.reference_number}
          />
        )}
        <BookingSummaryCard appointment={appointment} servicesLines={3} />
      </div>
    </TitledCard>
  );
}
