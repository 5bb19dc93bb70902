import type { NearbyBranchesQuery } from '#blocks/branchMap/branches.ts';
import type { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { BranchCenterViewModeEnum, RequestStatus, type ShowRoomsFilterType } from '#data/models/enumerations.ts';

type PreferredShowroomEvent =
  | { type: 'LoadPreferredShowroomsEvent'; query: NearbyBranchesQuery; filter?: ShowRoomsFilterType }
  | { type: 'SetPreferredShowroomsEvent'; branches: readonly BranchModel[] }
  | { type: 'SelectPreferredShowroomEvent'; branch: BranchModel | null }
  | { type: 'TogglePreferredShowroomViewEvent' };

interface PreferredShowroomState {
  /** Null until they are there. */
  readonly branches: readonly BranchModel[] | null;
  readonly selectedBranch: BranchModel | null;
  readonly status: RequestStatus;
  /** Why loading has failed, for one emission. */
  readonly message: string | null;
  readonly viewMode: BranchCenterViewModeEnum;
}

/** The showrooms to which a request can go. */
export class PreferredShowroomBloc extends Bloc<PreferredShowroomEvent, PreferredShowroomState> {
  protected override readonly oneShot = { message: null };
  readonly #repository: LocatorRepository;

  constructor(repository: LocatorRepository) {
    super({
      branches: null,
      selectedBranch: null,
      status: RequestStatus.notRequested,
      message: null,
      viewMode: BranchCenterViewModeEnum.map,
    });
    this.#repository = repository;
  }

  protected readonly on: Handlers<PreferredShowroomEvent> = {
    LoadPreferredShowroomsEvent: async ({ query, filter }) => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#repository.fetchPreferredShowrooms(query, filter);
      this.emit(
        this.copy(
          result.ok
            ? { status: RequestStatus.completedWithSuccess, branches: result.value }
            : { status: RequestStatus.completedWithFailure, message: result.failure.message },
        ),
      );
    },

    SetPreferredShowroomsEvent: ({ branches }) =>
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, branches })),

    SelectPreferredShowroomEvent: ({ branch }) => this.emit(this.copy({ selectedBranch: branch })),

    TogglePreferredShowroomViewEvent: () => {
      const { map, list } = BranchCenterViewModeEnum;
      this.emit(this.copy({ viewMode: this.state.viewMode === map ? list : map }));
    },
  };
}
