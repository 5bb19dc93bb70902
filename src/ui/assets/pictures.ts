import greenTick from './drawings/greenTick.svg?url';
import quenmoorMark from './drawings/quenmoorMark.png?url';
import quenmoorPlaceholder from './drawings/quenmoorPlaceholder.png?url';
import redCross from './drawings/redCross.svg?url';
import vesmarPlaceholder from './drawings/vesmarPlaceholder.png?url';

/** Drawings with colours of their own, by their path under "assets/images/". */
export const pictures = {
  'error_red_cross.svg': redCross,
  'ic_green_tick.svg': greenTick,
  'qm_app_logo_icon.png': quenmoorMark,
  'qm_placeholder.png': quenmoorPlaceholder,
  'vsm_placeholder.png': vesmarPlaceholder,
};
