import { dequal } from 'dequal';
import type { BranchModel } from '#data/models/branch.ts';
import { type LocatorTab, ShowRoomsFilterType } from '#data/models/enumerations.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import type { NearbyBranchesQuery } from './LocatorRepository.ts';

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

/** The opening hours of the department that a tab is about. */
export const branchTextForTab = ({ business_hours }: BranchModel, tab: LocatorTab): string =>
  tab === 'gasStation' || tab === 'evStation' ? '' : (business_hours?.[tab]?.trim() ?? '');

/** Asks for the branches of the app country, from where the user was last seen. */
export function currentBranchesQuery(): NearbyBranchesQuery {
  const { effectiveAppCountry, state } = get(LocationDataCubit);
  const { latitude = 0, longitude = 0 } = state.lastKnownLocation ?? {};
  return { countryId: effectiveAppCountry?.id ?? -1, latitude, longitude };
}
