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

/** Its places are those around the user, not the importer's branches. */
export const isStationTab = (tab: LocatorTab): tab is keyof typeof PlaceType => tab in PlaceType;

/** The opening hours of the department that a tab is about. */
export const branchTextForTab = ({ business_hours }: BranchModel, tab: LocatorTab): string =>
  isStationTab(tab) ? '' : (business_hours?.[tab]?.trim() ?? '');

/** Asks for the branches of the app country, from where the user was last seen. */
export function currentBranchesQuery(): NearbyBranchesQuery {
  const { effectiveAppCountryId: countryId, state } = get(LocationDataCubit);
  const { latitude = 0, longitude = 0 } = state.lastKnownLocation ?? {};
  return { countryId, latitude, longitude };
}
