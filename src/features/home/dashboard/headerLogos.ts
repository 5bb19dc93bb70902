/*
 * Maps each app theme to the logo in its header.
 */
import { AppThemeTypes } from '#data/models/enumerations.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';

/**
 * The Record type makes a new theme fail to compile until it has a logo; two themes share one
 * picture.
 */
export const headerLogos: Readonly<Record<AppThemeTypes, AssetPath>> = {
  [AppThemeTypes.vesmar]: 'assets/images/header_logo_vesmar.svg',
  [AppThemeTypes.quenmoor]: 'assets/images/header_logo_stratavale.svg',
  [AppThemeTypes.strataveil]: 'assets/images/header_logo_stratavale.svg',
  [AppThemeTypes.tiravon]: 'assets/images/header_logo_tiravon.svg',
  [AppThemeTypes.bastrel]: 'assets/images/header_logo_bastrel.svg',
};
