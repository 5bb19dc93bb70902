/*
 * Draws one vehicle of the garage: its picture, its title with a menu, the facts known about it,
 * and what the owner has added. Whether the added part is unfolded is kept in the vehicle itself
 * and not in the card. A tap therefore sends an event to MyVehiclesBloc, and the card follows when
 * it is drawn again with the changed vehicle.
 */
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { EvTypeFact, HandoverFact } from '#blocks/vehicles/VehicleFacts.tsx';
import { showVehicleOptions } from '#blocks/vehicles/vehicleOptions.ts';
import { garageTitleText, isDemoOrNotOwned } from '#blocks/vehicles/vehicleTitles.ts';
import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { VehiclePictureCard } from '#ui/controls/pictures/VehiclePictureCard.tsx';
import { CopyableValueRow } from '#ui/controls/rows/CopyableValueRow.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { AdditionalInfo } from './AdditionalInfo.tsx';
import css from './VehicleCard.module.css';

/** A vehicle with what its owner looks up. What he has told of it himself unfolds, or stands below on a wide screen. */
export function VehicleCard({ vehicle }: { vehicle: UserVehicle }) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  const toggle = (isExpanded: boolean) => get(MyVehiclesBloc).add({ type: 'ExpandCarEvent', vehicle, isExpanded });
  // False for a demo vehicle or one that the user does not own. Both places below test it, so
  // neither an empty box nor a fold with nothing in it is left behind.
  const additionalInfo = !isDemoOrNotOwned(vehicle) && <AdditionalInfo vehicle={vehicle} />;
  // The same element goes to one of two places: on a narrow screen into the card, behind a divider
  // and a fold, on a wide one into a box of its own, where it is open at all times and isExpand
  // has no effect.
  return (
    <div className={css.vehicle}>
      <RoundedBox clip className={css.card}>
        <VehiclePictureCard vehicle={vehicle} />
        <div className={css.details}>
          <Header vehicle={vehicle} />
          <Facts vehicle={vehicle} />
          {isCompactLayout && additionalInfo && (
            <>
              <DividerLine />
              <ExpandableRow
                title={text(vehicle.isExpand ? 'labelViewLessInfo' : 'labelViewMore')}
                isExpanded={vehicle.isExpand}
                onToggled={toggle}
              >
                {additionalInfo}
              </ExpandableRow>
            </>
          )}
        </div>
      </RoundedBox>
      {!isCompactLayout && additionalInfo && <RoundedBox padded>{additionalInfo}</RoundedBox>}
    </div>
  );
}

/**
 * A demo vehicle gets no menu button. The others have the title in the button's label, so that a
 * screen reader can tell the menus of several cards apart.
 */
function Header({ vehicle }: { vehicle: UserVehicle }) {
  const { spoken, upper } = useTexts();
  // Kept in its normal case for the label; capitals are applied to the visible heading alone.
  const title = garageTitleText(vehicle);
  return (
    <header className={css.header}>
      <LineFittedText as="h2" autoLines lines={3} className={css.title} text={upper(title)} />
      {vehicle.status !== VehicleStatus.demo && (
        <IconButton
          icon="assets/images/icons/dashboard/menu_more.svg"
          label={`${spoken('moreOptions')}: ${title}`}
          onTap={() => void showVehicleOptions(vehicle)}
        />
      )}
    </header>
  );
}

/**
 * The chassis number and the seller appear only when they are known, and the number can be copied
 * from its row. The handover and the type of electric drive get the whole vehicle without a check
 * here.
 */
function Facts({ vehicle }: { vehicle: UserVehicle }) {
  const { text } = useTexts();
  return (
    <>
      <HandoverFact vehicle={vehicle} />
      {vehicle.vin && (
        <CopyableValueRow icon="assets/images/icons/ic_chassis.svg" title={text('chassisNumber')} value={vehicle.vin} />
      )}
      <EvTypeFact vehicle={vehicle} />
      {vehicle.dealer?.name && (
        <TitleDescriptionTile
          icon="assets/images/icons/ic_sold_by.svg"
          title={text('labelSoldBy')}
          description={vehicle.dealer.name}
          descriptionLines={5}
        />
      )}
    </>
  );
}
