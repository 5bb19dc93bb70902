import type { Coordinates } from '#data/models/branch.ts';
import { LocatorNavigateOption } from '#data/models/enumerations.ts';
import { text } from '#l10n/texts.ts';
import { installedNavigationApps, openMapApp } from '#platform/mapApps.ts';
import { optionIcons } from '#ui/assets/optionIcons.ts';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';

/** Lets the user choose a map app and shows him the way to a place in it. */
export async function showDirections(location: Coordinates): Promise<void> {
  const options = await installedNavigationApps();
  const chosen = await showSelectionBottomSheet({
    title: text('selectOption'),
    options,
    labelOf: option => text(option),
    icons: options.map(navigationAppIcon),
  });
  if (chosen) await openMapApp(chosen, location);
}

export const navigationAppIcon = (app: LocatorNavigateOption) =>
  optionIcons.navigationApp[Object.values(LocatorNavigateOption).indexOf(app)] ?? optionIcons.navigationApp[0];
