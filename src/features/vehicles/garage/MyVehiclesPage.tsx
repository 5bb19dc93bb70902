/*
 * Draws the garage from the state of MyVehiclesBloc: the carousel, the status banner, the videos
 * and the cover of the selected vehicle. The page keeps no selection of its own, so whatever
 * changes selectedCar in the bloc changes all these parts together. The parts are built first and
 * then placed in two panes, in an order that depends on the width of the screen.
 */
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { VehicleStatusBanner } from '#blocks/vehicles/VehicleStatusBanner.tsx';
import { useHolder } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { TwoPaneLayout } from '#ui/controls/layout/TwoPaneLayout.tsx';
import { appLogoAsset } from '#ui/controls/pictures/appLogoAsset.ts';
import { BrandPlaceholder } from '#ui/controls/pictures/BrandPlaceholder.tsx';
import { VehicleHeroImage } from '#ui/controls/pictures/VehicleHeroImage.tsx';
import { useThrottledTap } from '#ui/controls/useThrottledTap.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { ProfileHeaderButton } from '#ui/frames/ProfileHeaderButton.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './MyVehiclesPage.module.css';
import { VehicleCarousel } from './VehicleCarousel.tsx';
import { VehicleCover } from './VehicleCover.tsx';
import { VehicleVideos } from './VehicleVideos.tsx';

export default page('/myVehicles', { view: MyVehiclesPage });

/** The user's garage: his vehicles side by side, and what belongs to the one in view. */
function MyVehiclesPage() {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  // A requestType other than null means that a request is running, and the scaffold shows the page
  // as loading for that time.
  const { selectedCar, carList, requestType } = useHolder(get(MyVehiclesBloc));
  const addVehicle = useThrottledTap(() => void get(NavigationService).pushRoute('/addCar', 'myVehicle'));

  // Built even when no vehicle is selected; the banner then receives the empty selection.
  const banner = (
    <VehicleStatusBanner
      vehicle={selectedCar}
      onTapped={() => get(AnalyticsService).executeEvent('myVehicleStatusBannerClicked')}
    />
  );
  // Without a selected vehicle an empty studio with the brand's logo takes the carousel's place.
  const garage = selectedCar ? (
    <VehicleCarousel />
  ) : (
    <VehicleHeroImage url={null} placeholder={<BrandPlaceholder logo={appLogoAsset()} />} className={css.emptyStudio} />
  );
  const cover = selectedCar && <VehicleCover vehicle={selectedCar} />;
  const videos = selectedCar && <VehicleVideos vehicle={selectedCar} />;

  // On a narrow screen the order is garage, banner, videos, cover. On a wide one the first pane
  // holds garage and cover, the second banner and videos. The conditions for banner and cover are
  // exact opposites in the two panes, so each appears once; a change to one side needs the same
  // change on the other.
  return (
    <BrandScaffold
      title={text('myVehiclesTitle')}
      leading={isCompactLayout && <ProfileHeaderButton />}
      trailing={<IconButton icon="assets/images/add_vehicle.svg" label={text('addCar')} onTap={addVehicle} />}
      isLoading={requestType !== null}
      topInset={8}
      uncappedBody
      body={
        <TwoPaneLayout
          subject={carList.length}
          first={
            <>
              {garage}
              {isCompactLayout && banner}
              {!isCompactLayout && cover}
            </>
          }
          second={
            <>
              {!isCompactLayout && banner}
              {videos}
              {isCompactLayout && cover}
            </>
          }
        />
      }
    />
  );
}
