/*
 * Shows the current vehicle with its picture and title, and up to two buttons that depend on who
 * the user is. The user's data decides which buttons there are, while MyVehiclesBloc tells whether
 * a photo is being changed. The buttons open dialogs or choosers and wait for no result; what
 * changes comes back through the two holders.
 */
import { chooseCurrentVehicle } from '#blocks/vehicles/chooseCurrentVehicle.ts';
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { showVehiclePhotoOptions } from '#blocks/vehicles/vehicleOptions.ts';
import { isDemoOrNotOwned } from '#blocks/vehicles/vehicleTitles.ts';
import { useHolder } from '#core/useHolder.ts';
import { UserType } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { VehiclePictureCard } from '#ui/controls/pictures/VehiclePictureCard.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import { chooseModelOfInterest } from './chooseModelOfInterest.ts';
import css from './DashboardCarBanner.module.css';
import { dashboardBannerTitle } from './dashboardBannerTitle.ts';

/** The user's current vehicle, or the model that interests him. */
export function DashboardCarBanner() {
  const { text, upper } = useTexts();
  const { cars, currentCar: vehicle, kind, model } = useHolder(get(UserDataCubit), ({ user }) => user);
  // Another request of the same bloc leaves the picture uncovered; just uploading and deleting a
  // photo put the overlay on it.
  const request = useHolder(get(MyVehiclesBloc), ({ requestType }) => requestType);
  // Must stay below the hooks, which React needs to run in the same order on each render, with or
  // without a vehicle.
  if (!vehicle) return null;
  // A demo user without a model isn't one: he gets the chooser of vehicles, and that with more
  // than one car.
  const isExplorer = kind === UserType.demo && model !== null;
  // The second button needs something to choose from. One car of his own gives none, two cars open
  // the choice of vehicle, and a demo user with a model gets the choice of model even with a
  // single car. The coach mark is left out for him, since undefined removes the attribute.
  return (
    <RoundedBox clip className={css.banner}>
      <div className={css.picture}>
        <VehiclePictureCard vehicle={vehicle} />
        {!isDemoOrNotOwned(vehicle) && (
          <div className={css.photo}>
            <IconButton
              icon="assets/images/icons/more_options/ic_gallery_new.svg"
              label={text('uploadVehiclePhoto')}
              onTap={() => void showVehiclePhotoOptions(vehicle)}
            />
          </div>
        )}
        {(request === 'uploadPhoto' || request === 'deletePhoto') && <LoadingOverlay />}
      </div>
      <div className={css.titleRow}>
        <LineFittedText as="h2" autoLines lines={3} className={css.title} text={upper(dashboardBannerTitle(vehicle))} />
        {(cars.length > 1 || isExplorer) && (
          <div data-coach-mark={isExplorer ? undefined : 'keyCurrentVehicle'}>
            <IconButton
              icon="assets/images/icons/dashboard/menu_more.svg"
              label={text(isExplorer ? 'chooseDefaultModelOfInterest' : 'chooseDefaultVehicle')}
              onTap={() => {
                get(AnalyticsService).executeEvent('homeVehicleStatusBannerClicked');
                // Both choosers are started without waiting, and void marks their result as left
                // unused.
                void (isExplorer ? chooseModelOfInterest() : chooseCurrentVehicle());
              }}
            />
          </div>
        )}
      </div>
    </RoundedBox>
  );
}
