import axios, { type AxiosResponse } from 'axios';
import { failure, type Result, success } from '#core/Result.ts';
import { UnreadableJsonError } from '#data/models/json.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import { recordProblem } from '#platform/crashReports.ts';
import type { ApiResponse, SentRequest } from './ApiClient.ts';
import { isVinLookupErrorCode, parseErrorBody } from './errorBody.ts';
import type { ApiFailure } from './failures.ts';
import { SessionTokenStore } from './SessionTokenStore.ts';

export type ApiResult<Value> = Result<Value, ApiFailure>;

export interface GuardOptions {
  /** For services other than the backend, whose refusal says nothing about the user's session. */
  keepsSession?: boolean;
  /** For uploads, which the backend has only taken when it answers 200. */
  onlyStatus200?: boolean;
}

/** Makes a value of the outcome of any call. */
export async function guardedApiCall<Value>(
  call: () => Promise<ApiResponse<Value>>,
  { keepsSession = false, onlyStatus200 = false }: GuardOptions = {},
): Promise<ApiResult<Value>> {
  if (await isOffline()) return failure({ kind: 'server', message: text('connectionNotAvailable'), code: null });
  try {
    const { value, reply } = await call();
    const hasSucceeded = reply.status === 200 || (reply.status === 201 && !onlyStatus200);
    return hasSucceeded ? success(value) : failure(unexpected(reply.status));
  } catch (error) {
    if (axios.isAxiosError(error)) return failure(refusal(error.response, keepsSession));
    recordProblem(`Unreadable reply: ${placeOf(error)}`);
    return failure(unexpected());
  }
}

/** Where it went wrong, without the message of an error, which may quote somebody's data. */
function placeOf(error: unknown): string {
  if (error instanceof UnreadableJsonError) return error.place;
  return error instanceof Error ? (error.stack ?? error.name).replace(error.message, '...') : typeof error;
}

const codedStatuses = [400, 404, 406, 408, 422, 504, 599];

function refusal(reply: AxiosResponse | undefined, keepsSession: boolean): ApiFailure {
  if (!reply) return unexpected();
  const { message, code, family, url } = parseErrorBody(reply.data);
  if (reply.status === 401) return keepsSession ? { kind: 'server', message, code } : endSession(reply);
  if (!codedStatuses.includes(reply.status)) return unexpected(reply.status);
  return isVinLookupErrorCode(code)
    ? { kind: 'vinLookup', message, code, family, url }
    : { kind: 'server', message, code };
}

function endSession({ config, data }: AxiosResponse): ApiFailure {
  const user = get(UserDataCubit);
  const wasSignedIn = user.state.loggedInID >= 1;
  // A reply that comes late says nothing about whoever has signed in since.
  if ((config as SentRequest).session === get(SessionTokenStore).endedSessions) {
    // Raised and lowered in one go, for everybody who listens.
    user.setSessionTimeOut(true);
    user.setSessionTimeOut(false);
  }
  const { message, code } = parseErrorBody(data);
  return { kind: 'server', message: wasSignedIn ? text('sessionTimeOutMessage') : message, code };
}

const unexpected = (status?: number): ApiFailure => ({
  kind: 'unexpected',
  message: text('sorryUnableToProcessTheRequestErrorresponsestatusmessage'),
  serverLikelyDown: status === 522,
});
