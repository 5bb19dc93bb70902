import type { UserVehicle } from '#data/models/vehicle.ts';
import { appLogoAsset } from './appLogoAsset.ts';
import { BlurredHeroImage } from './BlurredHeroImage.tsx';
import { BrandPlaceholder } from './BrandPlaceholder.tsx';
import { VehicleHeroImage } from './VehicleHeroImage.tsx';
import css from './VehiclePictureCard.module.css';
import { displayImageUrl, ownImageUrl } from './vehiclePicture.ts';

/** The one way to show a user's vehicle: whole, in the brand's studio or as on his own photograph. */
export function VehiclePictureCard({ vehicle }: { vehicle: UserVehicle }) {
  const placeholder = <BrandPlaceholder logo={appLogoAsset(vehicle.model?.family)} />;
  return ownImageUrl(vehicle) ? (
    <BlurredHeroImage imageUrl={displayImageUrl(vehicle)} placeholder={placeholder} className={css.picture} />
  ) : (
    <VehicleHeroImage url={displayImageUrl(vehicle)} placeholder={placeholder} className={css.picture} />
  );
}
