import { mayHaveBeenDone } from './failures.ts';
import type { ApiResult } from './guardedApiCall.ts';

/**
 * Waits for a request that changes something and answers how it is then. When only that answer was lost, `askAgain`
 * finds out how it is now, and `isMadeIn` whether the change was made.
 */
export async function confirmChange<Value>(
  request: Promise<ApiResult<Value>>,
  askAgain: () => Promise<ApiResult<Value>>,
  isMadeIn: (now: Value) => boolean,
): Promise<ApiResult<Value>> {
  const result = await request;
  if (result.ok || !mayHaveBeenDone(result.failure)) return result;
  const now = await askAgain();
  return now.ok && isMadeIn(now.value) ? now : result;
}
