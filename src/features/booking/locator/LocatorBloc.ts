import { currentBranchesQuery, filterBranchesByKind, isStationTab } from '#blocks/branchMap/branches.ts';
import type { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { Latest } from '#core/Latest.ts';
import type { BranchModel, Coordinates } from '#data/models/branch.ts';
import { type LocatorTab, PlaceType, RequestStatus } from '#data/models/enumerations.ts';
import { type AnalyticsService, sectionOpenedParams } from '#frame/analytics/AnalyticsService.ts';
import { spoken, text } from '#l10n/texts.ts';
import { getUserLocation, isLocationUsable } from '#platform/geolocation.ts';

type LocatorEvent =
  | { type: 'LocatorBranchesRequested' }
  /** Also asked for again when it has failed. */
  | { type: 'LocatorTabSelected'; tab: LocatorTab }
  | { type: 'LocatorBranchSelected'; branch: BranchModel | null }
  /** The user comes back to the app, perhaps from the settings of his device. */
  | { type: 'LocatorResumed' };

interface LocatorState {
  readonly tab: LocatorTab;
  /** All of the app country; null until they are there. */
  readonly branches: readonly BranchModel[] | null;
  /** Those of the tab, or the stations around the user. */
  readonly shownBranches: readonly BranchModel[] | null;
  readonly selectedBranch: BranchModel | null;
  /** Why it is closed, if it is. */
  readonly closureNotice: string | null;
  /** Around which stations were looked for; null while the device doesn't know it. */
  readonly devicePosition: Coordinates | null;
  readonly status: RequestStatus;
  /** Why there is nothing to show. */
  readonly fault: string | null;
  /** These two are for one emission only. */
  readonly message: string | null;
  readonly isLocationMissing: boolean;
}

/** Branches of the app country and stations around the user, by tab. */
export class LocatorBloc extends Bloc<LocatorEvent, LocatorState> {
  protected override readonly oneShot = { message: null, isLocationMissing: false };
  readonly #repository: LocatorRepository;
  readonly #analytics: AnalyticsService;
  /** What is to be shown next; an answer to anything older is dropped. */
  readonly #tabs = new Latest();
  /** When it mattered last. A device that may tell its position doesn't always know it. */
  #wasLocationUsable = false;

  constructor(repository: LocatorRepository, analytics: AnalyticsService) {
    super({
      tab: 'showroom',
      branches: null,
      shownBranches: null,
      selectedBranch: null,
      closureNotice: null,
      devicePosition: null,
      status: RequestStatus.notRequested,
      fault: null,
      message: null,
      isLocationMissing: false,
    });
    this.#repository = repository;
    this.#analytics = analytics;
  }

  protected readonly on: Handlers<LocatorEvent> = {
    LocatorBranchesRequested: () => {
      this.emit(this.copy({ branches: null }));
      return this.#showTab(this.state.tab);
    },

    LocatorTabSelected: ({ tab }) => {
      const isOther = tab !== this.state.tab;
      if (isOther) this.#analytics.executeEvent('locatorScreenViewed', sectionOpenedParams(tab));
      if (isOther || this.state.status === RequestStatus.completedWithFailure) return this.#showTab(tab);
    },

    LocatorBranchSelected: async ({ branch }) => {
      const { tab } = this.state;
      this.emit(this.copy({ selectedBranch: branch, closureNotice: null }));
      if (!branch) return;
      this.#analytics.executeEvent('preferredShowroomClick', {
        ...sectionOpenedParams(tab),
        showroom: branch.name ?? '',
      });
      if (branch.id === null) return;
      const { countryId } = currentBranchesQuery();
      const result = await this.#repository.branchClosureMessage({ countryId, branchId: branch.id, type: tab });
      // One branch stands in several tabs, each with its own hours.
      if (this.state.selectedBranch !== branch || this.state.tab !== tab) return;
      this.emit(this.copy(result.ok ? { closureNotice: result.value } : { message: result.failure.message }));
    },

    LocatorResumed: async () => {
      const { tab } = this.state;
      if (!isStationTab(tab)) return;
      const isUsable = await isLocationUsable();
      if (isUsable === this.#wasLocationUsable || tab !== this.state.tab) return;
      this.#wasLocationUsable = isUsable;
      if (isUsable) await this.#showTab(tab);
      else this.emit(this.copy({ devicePosition: null }));
    },
  };

  async #showTab(tab: LocatorTab): Promise<void> {
    const isShown = this.#tabs.begin();
    const nothingYet = {
      shownBranches: null,
      selectedBranch: null,
      closureNotice: null,
      devicePosition: null,
      fault: null,
    };
    this.emit(this.copy({ ...nothingYet, tab, status: RequestStatus.requesting }));
    const changes = isStationTab(tab) ? await this.#findStations(tab) : await this.#findBranches(tab);
    if (!isShown()) return;
    const message = changes.shownBranches?.length === 0 ? text('locatorNoResultFoundError') : null;
    this.emit(this.copy({ message, status: RequestStatus.completedWithSuccess, ...changes }));
  }

  async #findBranches(tab: LocatorTab): Promise<Partial<LocatorState>> {
    const { branches } = this.state;
    if (branches) return { shownBranches: filterBranchesByKind(branches, tab) };
    const result = await this.#repository.nearbyBranches(currentBranchesQuery());
    return result.ok
      ? { branches: result.value, shownBranches: filterBranchesByKind(result.value, tab) }
      : { status: RequestStatus.completedWithFailure, fault: result.failure.message };
  }

  async #findStations(tab: keyof typeof PlaceType): Promise<Partial<LocatorState>> {
    const fault = spoken('positionUnknown');
    this.#wasLocationUsable = await isLocationUsable();
    if (!this.#wasLocationUsable) {
      return { status: RequestStatus.completedWithFailure, fault, isLocationMissing: true };
    }
    const devicePosition = await getUserLocation();
    const result = await this.#repository.nearbyPlaces(devicePosition ?? currentBranchesQuery(), PlaceType[tab]);
    if (!result.ok) {
      return { devicePosition, status: RequestStatus.completedWithFailure, fault: result.failure.message };
    }
    return { devicePosition, shownBranches: result.value, ...(!devicePosition && { message: fault }) };
  }
}
