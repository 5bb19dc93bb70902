/*
 * Offers a valuation by check box for vehicles handed over long enough ago, and renders nothing
 * for others. The tick is not kept here: it goes to the bloc as SetTradeIn and comes back through
 * useHolder as tradeIn.
 */
import { subDays } from 'date-fns';
import { calendarDay } from '#core/calendarDay.ts';
import { useHolder } from '#core/useHolder.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import type { BookAServiceBloc } from './BookAServiceBloc.ts';

/** Owners of older vehicles may like to know what theirs is worth. */
export function VehicleValuationCard({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  const { vehicle, tradeIn } = useHolder(booking);
  if (!vehicle || !isValuationOffered(vehicle)) return null;
  return (
    <TitledCard title={text('vehicleValuation')} upperCaseTitle>
      <p>{text('vehicleValuationDescription')}</p>
      <CheckBoxRow
        label={text('vehicleEvaluationDescription')}
        isChecked={tradeIn}
        onChanged={isChecked => booking.add({ type: 'SetTradeIn', tradeIn: isChecked })}
      />
    </TitledCard>
  );
}

function isValuationOffered({ handover_date }: UserVehicle): boolean {
  const handover = calendarDay(handover_date);
  // Without a handover day there is no offer. On 11 January 2027 at 10:00 the bound is 11 January
  // 2025 at 10:00, as subDays keeps the time of day.
  return handover !== null && handover < subDays(new Date(), 730);
}
