import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { FeatureVideo } from '#data/models/guide.ts';
import type { GuidesRepository } from '#features/vehicles/GuidesRepository.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

type TutorialVideosEvent = { type: 'LoadTutorialVideosEvent' };

export interface TutorialVideosState {
  readonly videos: readonly FeatureVideo[];
  readonly status: RequestStatus;
  readonly message: string;
}

/** The videos for the model family that the user drives. */
export class TutorialVideosCubit extends Bloc<TutorialVideosEvent, TutorialVideosState> {
  readonly #guides: GuidesRepository;
  readonly #user: UserDataCubit;

  constructor(guides: GuidesRepository, user: UserDataCubit) {
    super({ videos: [], status: RequestStatus.notRequested, message: '' });
    this.#guides = guides;
    this.#user = user;
  }

  protected readonly on: Handlers<TutorialVideosEvent> = {
    LoadTutorialVideosEvent: async () => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#guides.fetchTutorialVideos();
      if (!result.ok) {
        this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
        return;
      }
      const familyId = this.#user.state.user.currentCar?.model?.family_id ?? null;
      const videos = result.value.filter(({ family_id }) => family_id === familyId);
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, videos }));
    },
  };
}
