/*
 * Keeps the list of showrooms, the chosen one and whether map or list is shown. Branches come
 * either from the repository or straight from the caller, and both ways end in `#show`, which
 * settles the choice and the view. Either event may come twice, first without a position and then
 * with one, so a later round must not undo what the user has chosen or switched meanwhile.
 */
import { currentBranchesQuery, nearestBranch } from '#blocks/branchMap/branches.ts';
import type { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { Latest } from '#core/Latest.ts';
import type { BranchModel, Coordinates } from '#data/models/branch.ts';
import { BranchCenterViewModeEnum, RequestStatus, type ShowRoomsFilterType } from '#data/models/enumerations.ts';

type PreferredShowroomEvent =
  /** These two come again once the user's position is known. */
  | { type: 'LoadPreferredShowroomsEvent'; position: Coordinates | null; filter?: ShowRoomsFilterType }
  | { type: 'SetPreferredShowroomsEvent'; position: Coordinates | null; branches: readonly BranchModel[] }
  | { type: 'SelectPreferredShowroomEvent'; branch: BranchModel | null }
  | { type: 'TogglePreferredShowroomViewEvent' };

interface PreferredShowroomState {
  /** Null until they are there. */
  readonly branches: readonly BranchModel[] | null;
  /**
   * May be set before there are any branches, by the caller's preselection.
   */
  readonly selectedBranch: BranchModel | null;
  readonly status: RequestStatus;
  /** Why loading has failed. */
  readonly fault: string | null;
  readonly viewMode: BranchCenterViewModeEnum;
}

/** The showrooms to which a request can go. */
export class PreferredShowroomBloc extends Bloc<PreferredShowroomEvent, PreferredShowroomState> {
  readonly #repository: LocatorRepository;
  readonly #requests = new Latest();

  constructor(repository: LocatorRepository, selectedBranch: BranchModel | null) {
    // With a preselected showroom there is a place to look at, so the map comes first.
    super({
      branches: null,
      selectedBranch,
      status: RequestStatus.notRequested,
      fault: null,
      viewMode: selectedBranch ? BranchCenterViewModeEnum.map : BranchCenterViewModeEnum.list,
    });
    this.#repository = repository;
  }

  protected readonly on: Handlers<PreferredShowroomEvent> = {
    LoadPreferredShowroomsEvent: async ({ position, filter }) => {
      // Each load outdates the one before. If the position turns up while the first request is
      // still running, the answer to that request is dropped below, whichever comes first.
      const isLatest = this.#requests.begin();
      // Once branches are there, loading again leaves the view as the user has it.
      const isFirst = !this.state.branches;
      // The map is drawn meanwhile, where there is a place to look at.
      const viewMode = isFirst && position ? BranchCenterViewModeEnum.map : this.state.viewMode;
      this.emit(this.copy({ status: RequestStatus.requesting, viewMode }));
      const result = await this.#repository.fetchPreferredShowrooms(currentBranchesQuery(position), filter);
      if (!isLatest()) return;
      if (result.ok) this.#show(result.value, position);
      else this.emit(this.copy({ status: RequestStatus.completedWithFailure, fault: result.failure.message }));
    },

    // Needs no request, so it never passes through the requesting status.
    SetPreferredShowroomsEvent: ({ position, branches }) => this.#show(branches, position),

    SelectPreferredShowroomEvent: ({ branch }) => this.emit(this.copy({ selectedBranch: branch })),

    TogglePreferredShowroomViewEvent: () => {
      const { map, list } = BranchCenterViewModeEnum;
      this.emit(this.copy({ viewMode: this.state.viewMode === map ? list : map }));
    },
  };

  /** Most people want the nearest one. Who can't be told which that is looks for its name. */
  #show(branches: readonly BranchModel[], position: Coordinates | null): void {
    // An earlier choice wins over the nearest one, even if the new branches lack it. Without a
    // position and a choice this stays null.
    const selectedBranch = this.state.selectedBranch ?? (position && nearestBranch(branches, position));
    const firstMode = selectedBranch ? BranchCenterViewModeEnum.map : BranchCenterViewModeEnum.list;
    // Only the first branches decide the view. Say they come without a position: the list is
    // shown. When the position follows, the nearest one gets selected, but the list stays until
    // the user switches.
    const viewMode = this.state.branches ? this.state.viewMode : firstMode;
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, branches, selectedBranch, viewMode }));
  }
}
