/*
 * Shows single facts about a vehicle as tiles, for cards that list its details. A fact without a
 * value renders nothing, so callers can place these components without checking first.
 */
import { calendarDay } from '#core/calendarDay.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { formatDay } from '#l10n/formatDay.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';

interface FactProps {
  vehicle: UserVehicle;
}

/** When the vehicle was handed over. For older ones that says when they were enrolled, not how long they are covered. */
export function HandoverFact({ vehicle: { handover_date } }: FactProps) {
  const { text, capital } = useTexts();
  const day = formatDay(handover_date);
  // A missing date gets the enrolment label too, but then no tile is drawn.
  const label = isAfterWarrantyCutoff(handover_date) ? 'warrantyStartDate' : 'manufacturerEnrolment';
  return (
    day && (
      <TitleDescriptionTile icon="assets/images/date_picker_icon.svg" title={capital(text(label))} description={day} />
    )
  );
}

export function EvTypeFact({ vehicle: { ev_type } }: FactProps) {
  const { text } = useTexts();
  return (
    ev_type && (
      <TitleDescriptionTile
        icon="assets/images/icons/shared/ic_ev_type.svg"
        title={text('evType')}
        description={ev_type}
        descriptionLines={3}
      />
    )
  );
}

/**
 * Months count from zero, so this is 1 June 2024 at local midnight.
 */
const warrantyCutoffDate = new Date(2024, 5, 1);

/**
 * A missing date becomes 0, which lies before the cutoff. The comparison is strict: a value equal
 * to the cutoff doesn't count as after it.
 */
const isAfterWarrantyCutoff = (handoverDate: string | null): boolean =>
  (calendarDay(handoverDate) ?? 0) > warrantyCutoffDate;
