import { vsmOrPlainAsset } from './assetUrl.ts';

/** The pictures that differ by brand. All other icons are shared: use their plain path. */
export const brandAssets = {
  appLogo: vsmOrPlainAsset('assets/images/vsm_app_logo.svg', 'assets/images/qm_app_logo.svg'),
  headerLogo: vsmOrPlainAsset('assets/images/header_logo_vesmar.svg', 'assets/images/qm_app_logo_icon.png'),
  darkLogo: vsmOrPlainAsset('assets/images/vs_dark_logo.svg', 'assets/images/qm_app_logo_icon.png'),
  placeholder: vsmOrPlainAsset('assets/images/vsm_placeholder.png', 'assets/images/qm_placeholder.png'),
} as const;
