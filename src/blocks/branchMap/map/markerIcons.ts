/*
 * Chooses the picture of a marker by tab, look and selection, and holds the sizes that the map and
 * the buttons over it share.
 */
import { AppThemeTypes, type LocatorTab } from '#data/models/enumerations.ts';
import { assetUrl } from '#ui/assets/assetUrl.ts';

/** In pixels. */
export const markerSize = { selected: 60, unselected: 45 };

/** Marks what a tab is about; unselected ones are in the colours of the app's look. */
export function markerIcon(tab: LocatorTab, look: AppThemeTypes, isSelected: boolean): string {
  const kind = kinds[tab];
  if (isSelected) return assetUrl(`assets/images/icons/map/map_${kind}_selected.png`);
  // The file names differ in pattern: ev_bastrel_unselected.png for charging stations, but
  // map_gas_bastrel_unselected.png for gas stations.
  return kind === 'ev'
    ? assetUrl(`assets/images/icons/map/ev_${families[look]}_unselected.png`)
    : assetUrl(`assets/images/icons/map/map_${kind}_${families[look]}_unselected.png`);
}

const kinds = {
  showroom: 'showroom',
  service: 'services',
  parts: 'parts',
  gasStation: 'gas',
  evStation: 'ev',
} as const satisfies Record<LocatorTab, string>;

/**
 * Two looks share the stratavale pictures. A look without an entry here is a type error.
 */
const families = {
  [AppThemeTypes.vesmar]: 'vesmar',
  [AppThemeTypes.quenmoor]: 'stratavale',
  [AppThemeTypes.strataveil]: 'stratavale',
  [AppThemeTypes.bastrel]: 'bastrel',
  [AppThemeTypes.tiravon]: 'tiravon',
} as const satisfies Record<AppThemeTypes, string>;
