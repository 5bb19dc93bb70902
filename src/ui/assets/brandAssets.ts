import { isVesmarBrand } from '#frame/configuration.ts';
import { vsmOrPlainAsset } from './assetUrl.ts';
import quenmoorMark from './drawings/quenmoorMark.png?url';
import vesmarMark from './drawings/vesmarMark.svg?url';

/** The pictures that differ by brand. The brands share all other icons: use the plain path. */
export const brandAssets = {
  appLogo: vsmOrPlainAsset('assets/images/vsm_app_logo.svg', 'assets/images/qm_app_logo.svg'),
  headerLogo: vsmOrPlainAsset('assets/images/header_logo_vesmar.svg', 'assets/images/qm_app_logo_icon.png'),
  darkLogo: vsmOrPlainAsset('assets/images/vs_dark_logo.svg', 'assets/images/qm_app_logo_icon.png'),
  guideApp: vsmOrPlainAsset('assets/images/featured_apps/Vsm_vIrava.png', 'assets/images/featured_apps/QM_vIrava.png'),
  remoteApp: vsmOrPlainAsset('assets/images/featured_apps/Vsm_Remote.png', 'assets/images/featured_apps/QM_Remote.png'),
  vehicleBackground: vsmOrPlainAsset(
    'assets/images/vehicle/vehicle_background_vsm.svg',
    'assets/images/vehicle/vehicle_background_qm.svg',
  ),
} as const;

/** The square mark alone, for the browser's tab. */
export const brandMarkUrl = isVesmarBrand ? vesmarMark : quenmoorMark;
