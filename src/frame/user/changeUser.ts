import { success } from '#core/Result.ts';
import type { UserProfile } from '#data/models/user.ts';
import { get } from '#frame/locator.ts';
import { mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { UserDataCubit } from './UserDataCubit.ts';

/**
 * Takes over the signed-in user as the backend answers him after a change. When only the answer was lost, the user
 * himself tells whether the change was made.
 */
export async function changeUser(
  request: Promise<ApiResult<UserProfile>>,
  isMade: (user: UserProfile) => boolean,
): Promise<ApiResult<UserProfile>> {
  const user = get(UserDataCubit);
  const result = await user.takeOverAnswer(request);
  if (result.ok || !mayHaveBeenDone(result.failure) || !(await user.refreshSignedInUser())) return result;
  return isMade(user.state.user) ? success(user.state.user) : result;
}
