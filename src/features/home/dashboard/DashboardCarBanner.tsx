import { chooseCurrentVehicle } from '#blocks/vehicles/chooseCurrentVehicle.ts';
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { showVehiclePhotoOptions } from '#blocks/vehicles/vehicleOptions.ts';
import { isDemoOrNotOwned } from '#blocks/vehicles/vehicleTitles.ts';
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { VehiclePictureCard } from '#ui/controls/pictures/VehiclePictureCard.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './DashboardCarBanner.module.css';
import { dashboardBannerTitle } from './dashboardBannerTitle.ts';

/** The user's current vehicle, or the way to his first one. */
export function DashboardCarBanner() {
  const { text, upper } = useTexts();
  const vehicle = useHolder(get(UserDataCubit), ({ user }) => user.currentCar);
  const hasOthers = useHolder(get(UserDataCubit), ({ user }) => user.cars.length > 1);
  const isUploading = useHolder(get(MyVehiclesBloc), ({ requestType }) => requestType === 'uploadPhoto');
  if (!vehicle) {
    return (
      <RoundedBox className={css.invitation}>
        <h2 className={css.title}>{text('addVehicle')}</h2>
        <p>{text('addVehicleDescription')}</p>
        <div className={css.action}>
          <SecondaryButton label={text('proceed')} onPressed={() => void get(NavigationService).pushRoute('/addCar')} />
        </div>
      </RoundedBox>
    );
  }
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
        {isUploading && <LoadingOverlay />}
      </div>
      <div className={css.titleRow}>
        <BidiText as="h2" className={css.title}>
          {upper(dashboardBannerTitle(vehicle))}
        </BidiText>
        {hasOthers && (
          <IconButton
            icon="assets/images/icons/dashboard/menu_more.svg"
            label={text('chooseDefaultVehicle')}
            onTap={() => void chooseCurrentVehicle()}
          />
        )}
      </div>
    </RoundedBox>
  );
}
