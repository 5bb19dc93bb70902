/*
 * Draws a button that switches a compact screen between map and list. The parent keeps the mode: a
 * tap calls onToggled without a value, and the new viewMode comes back as a prop.
 */
import { BranchCenterViewModeEnum } from '#data/models/enumerations.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';

interface MapListToggleButtonProps {
  viewMode: BranchCenterViewModeEnum;
  onToggled: () => void;
}

/** For the top bar of a page with branches. Large screens show map and list together. */
export function MapListToggleButton({ viewMode, onToggled }: MapListToggleButtonProps) {
  const { spoken } = useTexts();
  const { isCompactLayout } = useLayout();
  if (!isCompactLayout) return null;
  // Icon and label tell where a tap leads, not what is shown now: over the map they offer the
  // list.
  const isMap = viewMode === BranchCenterViewModeEnum.map;
  return (
    <IconButton
      icon={isMap ? 'assets/images/icons/shared/icon_list.svg' : 'assets/images/icons/shared/ic_location.svg'}
      label={spoken(isMap ? 'showList' : 'showMap')}
      onTap={onToggled}
      mirrorInRtl={isMap}
    />
  );
}
