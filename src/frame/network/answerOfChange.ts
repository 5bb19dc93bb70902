import type { ApiResult } from './guardedApiCall.ts';

/**
 * Waits for the answer to a change, which is to tell how things are now. One that `tells` nothing of them, such as an
 * empty one, says only that the change was made, and `ask` finds out.
 */
export async function answerOfChange<Value>(
  change: Promise<ApiResult<Value>>,
  tells: (answer: Value) => boolean,
  ask: () => Promise<ApiResult<Value>>,
): Promise<ApiResult<Value>> {
  const changed = await change;
  return changed.ok && !tells(changed.value) ? ask() : changed;
}
