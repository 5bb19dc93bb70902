import { success } from '#core/Result.ts';
import { mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { renewPicture } from '#platform/pictureCache.ts';

/**
 * Has an uploaded picture shown wherever the former one was: its address, as the user's data have it now, may be the same.
 * When the answer to the upload was lost, the picture itself tells whether it was taken.
 */
export async function confirmPicture<Value>(
  result: ApiResult<Value>,
  address: string | null,
): Promise<ApiResult<Value | null>> {
  const renewal = renewPicture(address);
  return !result.ok && mayHaveBeenDone(result.failure) && (await renewal) ? success(null) : result;
}
