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

/** Turns a map to what is new: its branches, the selected one, or the position of the user. */
export function useMapCamera(drawing: MapDrawing | null, scene: Scene): void {
  const { branches, selected, ownPosition, selectionZoom, insets } = scene;
  const showSelected = useEffectEvent((branch: PlacedBranch | null) => {
    if (branch) drawing?.moveTo(branch.location, insets(), selectionZoom);
  });
  const showAll = useEffectEvent((map: MapDrawing | null, all: Scene['branches']) => {
    if (!all) return;
    const places = all.map(({ location }) => location);
    if (selected) showSelected(selected);
    else if (!places.length) map?.moveTo(ownPosition ?? countryPosition(), insets(), 5);
    else map?.fit(ownPosition ? [ownPosition, nearestTo(ownPosition, places)] : places, insets());
  });
  const showAroundUser = useEffectEvent((isKnown: boolean) => {
    if (isKnown && !drawing?.isMovedByUser) showAll(drawing, branches);
  });

  useEffect(() => showAll(drawing, branches), [drawing, branches]);
  useEffect(() => showSelected(selected), [selected]);
  // A device may take seconds to find out where it is.
  const isPositionKnown = ownPosition !== null;
  useEffect(() => showAroundUser(isPositionKnown), [isPositionKnown]);
}

/** As the crow flies. The backend's order may start from where the user was before. */
function nearestTo(user: Coordinates, places: readonly Coordinates[]): Coordinates {
  const width = Math.cos((user.latitude * Math.PI) / 180);
  const distance = ({ latitude, longitude }: Coordinates) =>
    Math.hypot(latitude - user.latitude, (longitude - user.longitude) * width);
  return places.reduce((nearest, place) => (distance(place) < distance(nearest) ? place : nearest));
}
