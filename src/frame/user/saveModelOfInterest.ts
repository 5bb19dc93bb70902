import { get } from '#frame/locator.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { UserDataCubit } from './UserDataCubit.ts';
import { UserRepository } from './UserRepository.ts';

/** The signed-in user, who has no vehicle, sees the home of this model from then on. */
export function saveModelOfInterest(modelId: number): Promise<ApiResult<unknown>> {
  const user = get(UserDataCubit);
  return user.confirm(
    () => get(UserRepository).setDemoModel(user.state.loggedInID, modelId),
    ({ model }) => model?.id === modelId,
    { takeOver: user.takeOverUser },
  );
}
