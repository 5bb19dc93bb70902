/*
 * Shows a vehicle just added, as a titled summary or as a notice that the claim is in progress.
 */
import { VehicleSummaryCard } from '#blocks/vehicles/VehicleSummaryCard.tsx';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import css from './AddedVehicle.module.css';

/** The user's new vehicle, or that somebody has to look into whose it is. */
export function AddedVehicle({ vehicle }: { vehicle: UserVehicle }) {
  const { text } = useTexts();
  // The owner field alone decides. Returning here means that the summary below is drawn only for a
  // vehicle with an owner.
  if (!vehicle.owner) {
    return (
      <StatusMessageCard
        icon="assets/images/time_picker_icon.svg"
        title={text('claimInProgress')}
        message={text('addedCarOwnedByOtherUser')}
      />
    );
  }
  return (
    <div className={css.added}>
      <h2 className={css.title}>{text('msgVehicleAdded')}</h2>
      <VehicleSummaryCard vehicle={vehicle} />
    </div>
  );
}
