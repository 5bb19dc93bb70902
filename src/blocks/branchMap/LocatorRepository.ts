/*
 * Asks the backend for branches, for places around a position and for the reason why a branch is
 * closed. Service centres and showrooms have no request of their own: both filter the reply of
 * nearbyBranches and so keep its order. A failed result is handed on as it is, so callers check ok
 * before they read the value.
 */
import { success } from '#core/Result.ts';
import { type BranchModel, branchesFromJson, type Coordinates, placesFromJson } from '#data/models/branch.ts';
import { LocatorTab, type PlaceType, type ShowRoomsFilterType } from '#data/models/enumerations.ts';
import { optional, reader, text, wholeList } from '#data/models/json.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { withQuery } from '#frame/network/requests.ts';
import { filterBranchesByKind, type NearbyBranchesQuery } from './branches.ts';

interface BranchClosureQuery {
  countryId: number;
  branchId: number;
  type: LocatorTab;
}

type Branches = Promise<ApiResult<readonly BranchModel[]>>;

/** Branches of the importer, and stations around the user. */
export class LocatorRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /** Of one country, the nearest first. */
  nearbyBranches({ countryId: country_id, latitude, longitude }: NearbyBranchesQuery): Branches {
    return this.#api.ask(withQuery('GET', '/branches/', { country_id, latitude, longitude }, branchesFromJson));
  }

  async serviceCentresNear(query: NearbyBranchesQuery): Branches {
    const result = await this.nearbyBranches(query);
    return result.ok ? success(filterBranchesByKind(result.value, LocatorTab.service)) : result;
  }

  /**
   * Without a filter all showrooms are kept; filterWithCxpId leaves those whose cxp_id is neither
   * missing nor empty.
   */
  async fetchPreferredShowrooms(query: NearbyBranchesQuery, filter?: ShowRoomsFilterType): Branches {
    const result = await this.nearbyBranches(query);
    return result.ok ? success(filterBranchesByKind(result.value, LocatorTab.showroom, filter)) : result;
  }

  /** Why a branch is closed; an empty text while it is open. */
  async branchClosureMessage({
    countryId: country_id,
    branchId,
    type,
  }: BranchClosureQuery): Promise<ApiResult<string>> {
    const result = await this.#api.ask(
      withQuery('GET', `/branches/${branchId}/closure`, { country_id, type }, closureFromJson),
    );
    // The first entry is the message. No body, an empty list and a blank first entry all become an
    // empty text, while a failed request stays a failure, so it can't be mistaken for an open
    // branch.
    return result.ok ? success(result.value?.[0]?.trim() ?? '') : result;
  }

  /**
   * Unlike branches, places are asked for without a country, and under shorter names for the
   * coordinates.
   */
  nearbyPlaces({ latitude: lat, longitude: lng }: Coordinates, type: PlaceType): Branches {
    return this.#api.ask(withQuery('GET', '/places/', { lat, lng, type }, placesFromJson));
  }
}

/** The reply of an open branch may have no body. */
const closureFromJson = (json: unknown) => reader(optional(wholeList(text)))(json || null);
