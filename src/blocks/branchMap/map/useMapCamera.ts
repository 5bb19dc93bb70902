import { useEffect, useEffectEvent } from 'react';
import type { PlacedBranch } from '#blocks/branchMap/branches.ts';
import type { Coordinates } from '#data/models/branch.ts';
import type { Insets } from './insets.ts';
import type { MapDrawing } from './MapDrawing.ts';
import { countryPosition } from './useMapDrawing.ts';

interface Scene {
  /** Null until they are known. */
  branches: readonly PlacedBranch[] | null;
  selected: PlacedBranch | null;
  ownPosition: Coordinates | null;
  /** How near the selected one is looked at. */
  selectionZoom: number;
  insets: () => Insets;
}

/**
 * Turns a map to what is new: its branches, the selected one, or the position of the user. With another size it shows that
 * anew, unless the user has moved it since.
 */
export function useMapCamera(drawing: MapDrawing | null, scene: Scene): void {
  const { branches, selected, ownPosition, selectionZoom, insets } = scene;
  const show = useEffectEvent(() => {
    if (!drawing || !branches) return;
    drawing.isMovedByUser = false;
    const places = branches.map(({ location }) => location);
    if (selected) drawing.moveTo(selected.location, insets(), selectionZoom);
    else if (!places.length) drawing.moveTo(ownPosition ?? countryPosition(), insets(), 5);
    else drawing.fit(ownPosition ? [ownPosition, nearestTo(ownPosition, places)] : places, insets());
  });
  const showUnlessMoved = useEffectEvent(() => {
    if (!drawing?.isMovedByUser) show();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other branches are what is new
  useEffect(() => show(), [drawing, branches]);
  useEffect(() => {
    if (selected) show();
  }, [selected]);
  // A device may take seconds to find out where it is.
  const isPositionKnown = ownPosition !== null;
  useEffect(() => {
    if (isPositionKnown) showUnlessMoved();
  }, [isPositionKnown]);
  useEffect(() => drawing?.whenResized(() => showUnlessMoved()), [drawing]);
}

/** As the crow flies. The backend's order may start from where the user was before. */
function nearestTo(user: Coordinates, places: readonly Coordinates[]): Coordinates {
  const width = Math.cos((user.latitude * Math.PI) / 180);
  const distance = ({ latitude, longitude }: Coordinates) =>
    Math.hypot(latitude - user.latitude, (longitude - user.longitude) * width);
  return places.reduce((nearest, place) => (distance(place) < distance(nearest) ? place : nearest));
}
