import type { UserVehicle } from '#data/models/vehicle.ts';
import { appLogoAsset } from './appLogoAsset.ts';
import { BlurredHeroImage } from './BlurredHeroImage.tsx';
import { BrandPlaceholder } from './BrandPlaceholder.tsx';
import { VehicleHeroImage } from './VehicleHeroImage.tsx';
import css from './VehiclePictureCard.module.css';
import { displayImageUrl, ownImageUrl } from './vehiclePicture.ts';

/** A vehicle above its details, or beside them on a wide screen. The user's own photograph is shown whole. */
export function VehiclePictureCard({ vehicle }: { vehicle: UserVehicle }) {
  const placeholder = <BrandPlaceholder logo={appLogoAsset(vehicle.model?.family)} />;
  return ownImageUrl(vehicle) ? (
    <BlurredHeroImage imageUrl={displayImageUrl(vehicle)} placeholder={placeholder} className={css.card} />
  ) : (
    <VehicleHeroImage url={displayImageUrl(vehicle)} placeholder={placeholder} className={css.card} />
  );
}
