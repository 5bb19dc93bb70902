import bastrelTour from './drawings/bastrelTour.svg?url';
import greenTick from './drawings/greenTick.svg?url';
import mapCompass from './drawings/mapCompass.png?url';
import mapFolded from './drawings/mapFolded.png?url';
import mapPin from './drawings/mapPin.png?url';
import mapRoute from './drawings/mapRoute.png?url';
import quenmoorGuide from './drawings/quenmoorGuide.png?url';
import quenmoorMark from './drawings/quenmoorMark.png?url';
import quenmoorRemote from './drawings/quenmoorRemote.png?url';
import quenmoorStudio from './drawings/quenmoorStudio.svg?url';
import redCross from './drawings/redCross.svg?url';
import stratavaleTour from './drawings/stratavaleTour.svg?url';
import tiravonTour from './drawings/tiravonTour.svg?url';
import vesmarGuide from './drawings/vesmarGuide.png?url';
import vesmarRemote from './drawings/vesmarRemote.png?url';
import vesmarStudio from './drawings/vesmarStudio.svg?url';
import vesmarTour from './drawings/vesmarTour.svg?url';
import zovir from './drawings/zovir.png?url';

/** Drawings with colours of their own, by their path under "assets/images/". */
export const pictures = {
  'coachmark_image_bastrel.svg': bastrelTour,
  'coachmark_image_stratavale.svg': stratavaleTour,
  'coachmark_image_tiravon.svg': tiravonTour,
  'coachmark_image_vesmar.svg': vesmarTour,
  'error_red_cross.svg': redCross,
  'ic_green_tick.svg': greenTick,
  'qm_app_logo_icon.png': quenmoorMark,

  'featured_apps/QM_Remote.png': quenmoorRemote,
  'featured_apps/QM_vIrava.png': quenmoorGuide,
  'featured_apps/Vsm_Remote.png': vesmarRemote,
  'featured_apps/Vsm_vIrava.png': vesmarGuide,
  'featured_apps/zovir.png': zovir,
  'icons/more_options/here_map.png': mapCompass,
  'icons/more_options/ic_google_map.png': mapPin,
  'icons/more_options/ios_map.png': mapFolded,
  'icons/more_options/waze_map.png': mapRoute,
  'vehicle/vehicle_background_qm.svg': quenmoorStudio,
  'vehicle/vehicle_background_vsm.svg': vesmarStudio,
};
