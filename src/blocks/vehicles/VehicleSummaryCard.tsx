/*
 * Puts a vehicle's picture, title and details together on one card. It holds no state and loads
 * nothing: what it shows comes from the vehicle passed in. The rows for country and seller are
 * built here, while those for the drive type and the handover come from VehicleFacts and decide
 * for themselves whether they appear.
 */
import type { UserVehicle } from '#data/models/vehicle.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { VehiclePictureCard } from '#ui/controls/pictures/VehiclePictureCard.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { EvTypeFact, HandoverFact } from './VehicleFacts.tsx';
import css from './VehicleSummaryCard.module.css';
import { vehicleTitleText } from './vehicleTitles.ts';

/** A vehicle as its retailer knows it, for somebody who is about to make it his. */
export function VehicleSummaryCard({ vehicle }: { vehicle: UserVehicle }) {
  const { text, capital } = useTexts();
  // May be missing, and so may its country or name. Each row checks for its own value, so a dealer
  // with a name but no country gives one row instead of two.
  const { dealer } = vehicle;
  return (
    <RoundedBox clip className={css.card}>
      <VehiclePictureCard vehicle={vehicle} />
      <div className={css.details}>
        <BidiText as="h2" className={css.title}>
          {vehicleTitleText(vehicle)}
        </BidiText>
        {dealer?.country && (
          <TitleDescriptionTile
            icon="assets/images/icons/shared/ic_country.svg"
            title={text('carDetailCountryTitle')}
            description={dealer.country}
          />
        )}
        {dealer?.name && (
          <TitleDescriptionTile
            icon="assets/images/icons/ic_sold_by.svg"
            title={capital(text('carDetailDealerTitle'))}
            description={dealer.name}
          />
        )}
        <EvTypeFact vehicle={vehicle} />
        <HandoverFact vehicle={vehicle} />
      </div>
    </RoundedBox>
  );
}
