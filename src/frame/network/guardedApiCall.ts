import axios from 'axios';
import { failure, type Result, success } from '#core/Result.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import type { ApiResponse } from './ApiClient.ts';
import { isVinLookupErrorCode, parseErrorBody } from './errorBody.ts';
import type { ApiFailure } from './failures.ts';

export type ApiResult<Value> = Result<Value, ApiFailure>;

export interface GuardOptions {
  /** For services other than the backend, whose refusal says nothing about the user's session. */
  keepsSession?: boolean;
}

/** Makes a value of the outcome of any call. */
export async function guardedApiCall<Value>(
  call: () => Promise<ApiResponse<Value>>,
  { keepsSession = false }: GuardOptions = {},
): Promise<ApiResult<Value>> {
  if (await isOffline()) return failure({ kind: 'server', message: text('connectionNotAvailable'), code: null });
  try {
    const { value, reply } = await call();
    return reply.status === 200 || reply.status === 201 ? success(value) : failure(unexpected(reply.status));
  } catch (error) {
    // What is no error of the client is a reply that could not be read.
    const reply = axios.isAxiosError(error) ? error.response : undefined;
    return failure(reply ? refusal(reply.status, reply.data, keepsSession) : unexpected());
  }
}

const codedStatuses = [400, 404, 406, 408, 422, 504, 599];

function refusal(status: number, body: unknown, keepsSession: boolean): ApiFailure {
  const { message, code, family, url } = parseErrorBody(body);
  if (codedStatuses.includes(status)) {
    return isVinLookupErrorCode(code)
      ? { kind: 'vinLookup', message, code, family, url }
      : { kind: 'server', message, code };
  }
  if (status !== 401) return unexpected(status);
  if (keepsSession) return { kind: 'server', message, code };
  return { kind: 'server', message: endSession() ? text('sessionTimeOutMessage') : message, code, isSessionOver: true };
}

/** Raises and lowers the flag in one go, for everybody who listens; answers whether a user was signed in. */
function endSession(): boolean {
  const user = get(UserDataCubit);
  user.setSessionTimeOut(true);
  const wasSignedIn = user.state.loggedInID >= 1;
  user.setSessionTimeOut(false);
  return wasSignedIn;
}

const unexpected = (status?: number): ApiFailure => ({
  kind: 'unexpected',
  message: text('sorryUnableToProcessTheRequestErrorresponsestatusmessage'),
  serverLikelyDown: status === 522,
});
