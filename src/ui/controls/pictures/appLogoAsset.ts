import { CarFamily } from '#data/models/enumerations.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { brandAssets } from '#ui/assets/brandAssets.ts';

/** The logo of the brand or, in the second brand's app, of one of its model families. */
export const appLogoAsset = (family?: CarFamily | null): AssetPath =>
  isVesmarBrand || !family ? brandAssets.appLogo : familyLogos[family];

const familyLogos: Readonly<Record<CarFamily, AssetPath>> = {
  [CarFamily.stratavale]: 'assets/images/quenmoor_app_logo.svg',
  [CarFamily.tiravon]: 'assets/images/tiravon_app_logo.svg',
  [CarFamily.bastrel]: 'assets/images/bastrel_app_logo.svg',
  [CarFamily.quenmoor]: 'assets/images/qm_app_logo.svg',
};
