import { dequal } from 'dequal';
import type { BranchModel, Coordinates } from '#data/models/branch.ts';
import { type LocatorTab, PlaceType, ShowRoomsFilterType } from '#data/models/enumerations.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';

export interface NearbyBranchesQuery extends Coordinates {
  countryId: number;
}

/** One that can stand on a map. */
export type PlacedBranch = BranchModel & { location: Coordinates };

export const filterBranchesByKind = (
  branches: readonly BranchModel[],
  category: LocatorTab,
  kind: ShowRoomsFilterType = ShowRoomsFilterType.allShowRooms,
): readonly BranchModel[] =>
  branches.filter(
    ({ categories, cxp_id }) =>
      categories?.includes(category) && (kind !== ShowRoomsFilterType.filterWithCxpId || cxp_id),
  );

/** The same branch comes anew with each reply. Stations have no id. */
export const isSameBranch = (one: BranchModel | null, other: BranchModel | null): boolean =>
  one?.id == null ? dequal(one, other) : one.id === other?.id;

/** As the crow flies; the first of those whose place nobody knows. */
export function nearestBranch(branches: readonly BranchModel[], from: Coordinates): BranchModel | null {
  const degreeOfLongitude = Math.cos((from.latitude * Math.PI) / 180);
  const distanceTo = ({ location }: BranchModel) =>
    location
      ? Math.hypot(location.latitude - from.latitude, (location.longitude - from.longitude) * degreeOfLongitude)
      : Number.POSITIVE_INFINITY;
  const nearer = (one: BranchModel, other: BranchModel) => (distanceTo(other) < distanceTo(one) ? other : one);
  return branches.length ? branches.reduce(nearer) : null;
}

/** Its places are those around the user, not the importer's branches. */
export const isStationTab = (tab: LocatorTab): tab is keyof typeof PlaceType => tab in PlaceType;

/** The opening hours of the department that a tab is about. */
export const branchTextForTab = ({ business_hours }: BranchModel, tab: LocatorTab): string =>
  isStationTab(tab) ? '' : (business_hours?.[tab]?.trim() ?? '');

/** Asks for the branches of the app country, from where the user is or was last seen. */
export function currentBranchesQuery(position: Coordinates | null = null): NearbyBranchesQuery {
  const { effectiveAppCountryId: countryId, state } = get(LocationDataCubit);
  const { latitude = 0, longitude = 0 } = position ?? state.lastKnownLocation ?? {};
  return { countryId, latitude, longitude };
}
