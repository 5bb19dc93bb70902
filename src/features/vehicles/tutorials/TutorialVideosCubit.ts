/*
 * Loads the tutorial videos and keeps those of the family of the user's current car, handing a
 * failure on unchanged.
 */
import { success } from '#core/Result.ts';
import type { FeatureVideo } from '#data/models/guide.ts';
import type { GuidesRepository } from '#features/vehicles/GuidesRepository.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** The videos for the model family that the user drives. */
export class TutorialVideosCubit extends LoadingCubit<readonly FeatureVideo[]> {
  constructor(guides: GuidesRepository, user: UserDataCubit) {
    super(async () => {
      const result = await guides.fetchTutorialVideos();
      // Read after the fetch, so a car chosen in the meantime counts. Without a car the id is
      // null, which keeps only videos whose own family is null.
      const familyId = user.state.user.currentCar?.model?.family_id ?? null;
      return result.ok ? success(result.value.filter(({ family_id }) => family_id === familyId)) : result;
    });
  }
}
