/*
 * Fetches the installed map apps, offers them in a bottom sheet and opens the chosen one at the
 * given place. The icon table also serves the station buttons in contactActions.ts, so both show
 * an app with the same picture.
 */
import type { Coordinates } from '#data/models/branch.ts';
import { text } from '#l10n/texts.ts';
import { installedNavigationApps, type LocatorNavigateOption, openMapApp } from '#platform/mapApps.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';

/** Lets the user choose a map app and shows him the way to a place in it. */
export async function showDirections(location: Coordinates): Promise<void> {
  const options = await installedNavigationApps();
  const chosen = await showSelectionBottomSheet({
    title: text('selectOption'),
    options,
    labelOf: option => text(option),
    iconOf: app => navigationAppIcons[app],
  });
  // If the sheet yields no choice, the promise resolves without opening an app.
  if (chosen) await openMapApp(chosen, location);
}

export const navigationAppIcons: Record<LocatorNavigateOption, AssetPath> = {
  googleMap: 'assets/images/icons/more_options/ic_google_map.png',
  waze: 'assets/images/icons/more_options/waze_map.png',
  here: 'assets/images/icons/more_options/here_map.png',
  apple: 'assets/images/icons/more_options/ios_map.png',
};
