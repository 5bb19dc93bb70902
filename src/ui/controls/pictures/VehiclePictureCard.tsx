import type { UserVehicle } from '#data/models/vehicle.ts';
import { appLogoAsset } from './appLogoAsset.ts';
import { BrandPlaceholder } from './BrandPlaceholder.tsx';
import { VehicleHeroImage } from './VehicleHeroImage.tsx';
import css from './VehiclePictureCard.module.css';
import { displayImageUrl, ownImageUrl } from './vehiclePicture.ts';

/** The one way to show a user's vehicle: whole, in the brand's studio, or his own photograph, which fills the place. */
export function VehiclePictureCard({ vehicle }: { vehicle: UserVehicle }) {
  return (
    <VehicleHeroImage
      url={displayImageUrl(vehicle)}
      fit={ownImageUrl(vehicle) ? 'cover' : 'contain'}
      placeholder={<BrandPlaceholder logo={appLogoAsset(vehicle.model?.family)} />}
      className={css.picture}
    />
  );
}
