/*
 * Opens a sheet in which vehicles can be paged through and one is chosen by tapping its card.
 * showVehiclePicker wraps the sheet in a modal and returns its promise; the sheet settles it
 * through close, with the tapped vehicle or with nothing. Paging only moves the index kept in the
 * sheet and chooses nothing. The caller decides what the choice means, as chooseCurrentVehicle
 * does for the whole app.
 */
import { useState } from 'react';
import { AppThemeTypes, CarFamily, UserType } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { Carousel } from '#ui/controls/lists/Carousel.tsx';
import { VehiclePictureCard } from '#ui/controls/pictures/VehiclePictureCard.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import { useCloseModal, useModalTitleId } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './VehiclePickerSheet.module.css';
import { vehicleTitleText } from './vehicleTitles.ts';

interface VehiclePicker {
  vehicles: readonly UserVehicle[];
  /** The one to begin with. */
  selected?: UserVehicle | null;
  /** Asks for the default vehicle unless given. */
  title?: string;
  /**
   * Left out, it counts as false, and the sheet offers no way to add a vehicle.
   */
  showAddButton?: boolean;
}

/** Lets the user choose one of some vehicles by a tap. Answers it, or nothing when he closes the sheet. */
export const showVehiclePicker = (picker: VehiclePicker): Promise<UserVehicle | undefined> =>
  showAdaptiveModal<UserVehicle>(<VehiclePickerSheet {...picker} />, { dialogWidth: 600 });

function VehiclePickerSheet({ vehicles, selected, title, showAddButton }: VehiclePicker) {
  const { text, upper } = useTexts();
  const { isCompactLayout } = useLayout();
  const close = useCloseModal();
  const titleId = useModalTitleId();
  // Worked out on the first render only, so later renders don't undo the user's paging. Where
  // nothing is selected or the selected one isn't in the list, findIndex gives -1, which is raised
  // to 0, the first card.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      vehicles.findIndex(({ id }) => id === selected?.id),
    ),
  );
  // Read once per render without subscribing, so a change of the user's kind alone doesn't redraw
  // the sheet.
  const isExplorer = get(UserDataCubit).state.user.kind === UserType.demo;
  const question = text(isExplorer ? 'chooseDefaultModelOfInterest' : 'chooseDefaultVehicle');
  // Closes without a vehicle, so whoever awaits the picker gets undefined and changes nothing,
  // while the page for adding one opens.
  const addVehicle = () => {
    close();
    void get(NavigationService).pushRoute('/addCar', 'home');
  };
  // Only wide layouts get a close button in the header. A card's band takes its colour from
  // cardLooks by the family of the model; without a model or family the attribute is left out.
  return (
    <div className={css.sheet}>
      <header className={css.header}>
        <h2 id={titleId} className={css.title}>
          {upper(title ?? question)}
        </h2>
        {!isCompactLayout && <CloseIconButton onTap={close} />}
      </header>
      <Carousel label={text('myVehiclesTitle')} currentIndex={index} onIndexChanged={setIndex} pageShare={0.8}>
        {vehicles.map(vehicle => (
          <RoundedBox key={vehicle.id} clip className={css.card} onTap={() => close(vehicle)}>
            <span className={css.picture}>
              <VehiclePictureCard vehicle={vehicle} />
            </span>
            <span className={css.band} data-look={vehicle.model?.family && cardLooks[vehicle.model.family]}>
              <LineFittedText autoLines lines={3} className={css.name} text={upper(vehicleTitleText(vehicle))} />
            </span>
          </RoundedBox>
        ))}
      </Carousel>
      {showAddButton && <PrimaryButton label={text('addCar')} onPressed={addVehicle} />}
    </div>
  );
}

/** Each family has a colour, whatever the look of the app; models of the brand itself share that of the first one. */
const cardLooks: Readonly<Record<CarFamily, AppThemeTypes>> = {
  [CarFamily.stratavale]: AppThemeTypes.strataveil,
  [CarFamily.quenmoor]: AppThemeTypes.strataveil,
  [CarFamily.tiravon]: AppThemeTypes.tiravon,
  [CarFamily.bastrel]: AppThemeTypes.bastrel,
};
