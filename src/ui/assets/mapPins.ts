import evBastrel from './drawings/pins/evBastrel.png?url';
import evSelected from './drawings/pins/evSelected.png?url';
import evStratavale from './drawings/pins/evStratavale.png?url';
import evTiravon from './drawings/pins/evTiravon.png?url';
import evVesmar from './drawings/pins/evVesmar.png?url';
import gasBastrel from './drawings/pins/gasBastrel.png?url';
import gasSelected from './drawings/pins/gasSelected.png?url';
import gasStratavale from './drawings/pins/gasStratavale.png?url';
import gasTiravon from './drawings/pins/gasTiravon.png?url';
import gasVesmar from './drawings/pins/gasVesmar.png?url';
import partsBastrel from './drawings/pins/partsBastrel.png?url';
import partsSelected from './drawings/pins/partsSelected.png?url';
import partsStratavale from './drawings/pins/partsStratavale.png?url';
import partsTiravon from './drawings/pins/partsTiravon.png?url';
import partsVesmar from './drawings/pins/partsVesmar.png?url';
import servicesBastrel from './drawings/pins/servicesBastrel.png?url';
import servicesSelected from './drawings/pins/servicesSelected.png?url';
import servicesStratavale from './drawings/pins/servicesStratavale.png?url';
import servicesTiravon from './drawings/pins/servicesTiravon.png?url';
import servicesVesmar from './drawings/pins/servicesVesmar.png?url';
import showroomBastrel from './drawings/pins/showroomBastrel.png?url';
import showroomSelected from './drawings/pins/showroomSelected.png?url';
import showroomStratavale from './drawings/pins/showroomStratavale.png?url';
import showroomTiravon from './drawings/pins/showroomTiravon.png?url';
import showroomVesmar from './drawings/pins/showroomVesmar.png?url';

/** Markers of the locator map: 60 units wide when selected, else 45. */
export const mapPins = {
  'icons/map/map_showroom_selected.png': showroomSelected,
  'icons/map/map_showroom_vesmar_unselected.png': showroomVesmar,
  'icons/map/map_showroom_stratavale_unselected.png': showroomStratavale,
  'icons/map/map_showroom_bastrel_unselected.png': showroomBastrel,
  'icons/map/map_showroom_tiravon_unselected.png': showroomTiravon,
  'icons/map/map_services_selected.png': servicesSelected,
  'icons/map/map_services_vesmar_unselected.png': servicesVesmar,
  'icons/map/map_services_stratavale_unselected.png': servicesStratavale,
  'icons/map/map_services_bastrel_unselected.png': servicesBastrel,
  'icons/map/map_services_tiravon_unselected.png': servicesTiravon,
  'icons/map/map_parts_selected.png': partsSelected,
  'icons/map/map_parts_vesmar_unselected.png': partsVesmar,
  'icons/map/map_parts_stratavale_unselected.png': partsStratavale,
  'icons/map/map_parts_bastrel_unselected.png': partsBastrel,
  'icons/map/map_parts_tiravon_unselected.png': partsTiravon,
  'icons/map/map_gas_selected.png': gasSelected,
  'icons/map/map_gas_vesmar_unselected.png': gasVesmar,
  'icons/map/map_gas_stratavale_unselected.png': gasStratavale,
  'icons/map/map_gas_bastrel_unselected.png': gasBastrel,
  'icons/map/map_gas_tiravon_unselected.png': gasTiravon,
  'icons/map/map_ev_selected.png': evSelected,
  'icons/map/ev_vesmar_unselected.png': evVesmar,
  'icons/map/ev_stratavale_unselected.png': evStratavale,
  'icons/map/ev_bastrel_unselected.png': evBastrel,
  'icons/map/ev_tiravon_unselected.png': evTiravon,
};
