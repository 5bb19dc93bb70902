import axios from 'axios';
import { dequal } from 'dequal';
import { failure, type Result, success } from '#core/Result.ts';
import { UnreadableJsonError } from '#data/models/json.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import { recordProblem } from '#platform/crashReports.ts';
import type { ApiResponse } from './ApiClient.ts';
import { isVinLookupErrorCode, parseErrorBody } from './errorBody.ts';
import type { ApiFailure } from './failures.ts';
import { SessionTokenStore } from './SessionTokenStore.ts';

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
  const session = currentSession();
  try {
    const { value, reply } = await call();
    return reply.status === 200 || reply.status === 201 ? success(value) : failure(unexpected(reply.status));
  } catch (error) {
    if (!axios.isAxiosError(error)) recordProblem(`Unreadable reply: ${placeOf(error)}`);
    const reply = axios.isAxiosError(error) ? error.response : undefined;
    if (reply?.status === 401 && !keepsSession) return failure(endOf(session, reply.data));
    return failure(reply ? refusal(reply.status, reply.data) : unexpected());
  }
}

/** Where it went wrong, without the message of an error, which may quote somebody's data. */
function placeOf(error: unknown): string {
  if (error instanceof UnreadableJsonError) return error.place;
  return error instanceof Error ? (error.stack ?? error.name).replace(error.message, '...') : typeof error;
}

const codedStatuses = [400, 404, 406, 408, 422, 504, 599];

function refusal(status: number, body: unknown): ApiFailure {
  const { message, code, family, url } = parseErrorBody(body);
  if (status === 401) return { kind: 'server', message, code };
  if (!codedStatuses.includes(status)) return unexpected(status);
  return isVinLookupErrorCode(code)
    ? { kind: 'vinLookup', message, code, family, url }
    : { kind: 'server', message, code };
}

interface Session {
  readonly number: number;
  readonly userId: number;
}

const currentSession = (): Session => ({
  number: get(SessionTokenStore).endedSessions,
  userId: get(UserDataCubit).state.loggedInID,
});

/** Whoever has signed in since the request was sent stays signed in. */
function endOf(session: Session, body: unknown): ApiFailure {
  if (dequal(session, currentSession())) {
    // Raised and lowered in one go, for everybody who listens.
    get(UserDataCubit).setSessionTimeOut(true);
    get(UserDataCubit).setSessionTimeOut(false);
  }
  const { message, code } = parseErrorBody(body);
  const isExpired = session.userId >= 1;
  return { kind: 'server', message: isExpired ? text('sessionTimeOutMessage') : message, code, isSessionOver: true };
}

const unexpected = (status?: number): ApiFailure => ({
  kind: 'unexpected',
  message: text('sorryUnableToProcessTheRequestErrorresponsestatusmessage'),
  serverLikelyDown: status === 522,
});
