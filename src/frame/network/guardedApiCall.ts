import { failure, type Result, success } from '#core/Result.ts';
import { UnreadableJsonError } from '#data/models/json.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import { recordProblem } from '#platform/crashReports.ts';
import { type HttpReply, NoReplyError } from '#platform/http.ts';
import { isVinLookupErrorCode, parseErrorBody } from './errorBody.ts';
import { type ApiFailure, timeOuts } from './failures.ts';

export type ApiResult<Value> = Result<Value, ApiFailure>;

export interface ApiResponse<Value> {
  value: Value;
  status: number;
}

export interface GuardOptions {
  /** For whoever ends the session himself: that it is over already is nothing to tell the user. */
  keepsSession?: boolean;
  /** For uploads, which the backend has only taken when it answers 200. */
  onlyStatus200?: boolean;
}

/** The backend has answered, but with something else than success. */
export class RefusedError extends Error {
  readonly reply: HttpReply;
  /** Aborted when the session in which the request was sent is over. Null for one that was sent in nobody's name. */
  readonly sessionEnd: AbortSignal | null;

  constructor(reply: HttpReply, sessionEnd: AbortSignal | null) {
    super(`Status ${reply.status}`);
    this.reply = reply;
    this.sessionEnd = sessionEnd;
  }
}

/** Makes a value of the outcome of any call. */
export async function guardedApiCall<Value>(
  call: () => Promise<ApiResponse<Value>>,
  { keepsSession = false, onlyStatus200 = false }: GuardOptions = {},
): Promise<ApiResult<Value>> {
  if (await isOffline()) return failure(unsent(text('connectionNotAvailable')));
  try {
    const { value, status } = await call();
    const hasSucceeded = status === 200 || (status === 201 && !onlyStatus200);
    return hasSucceeded ? success(value) : failure(unexpected(status));
  } catch (error) {
    if (error instanceof RefusedError) return failure(refusal(error, keepsSession));
    if (error instanceof NoReplyError)
      return failure(error.code === 'unsent' ? unsent(text('somethingWentWrong')) : unexpected());
    recordProblem(`Unreadable reply: ${placeOf(error)}`);
    // Only successes are read.
    return failure(unexpected(200));
  }
}

/** Where it went wrong, without the message of an error, which may quote somebody's data. */
function placeOf(error: unknown): string {
  if (error instanceof UnreadableJsonError) return error.place;
  return error instanceof Error ? (error.stack ?? error.name).replace(error.message, '...') : typeof error;
}

const codedStatuses = [400, 401, 403, 404, 406, 422, ...timeOuts];

function refusal({ reply: { status, body }, sessionEnd }: RefusedError, keepsSession: boolean): ApiFailure {
  const { message, code, family, url } = parseErrorBody(body);
  // That the session is over says nothing about what was asked.
  if (status === 401 && sessionEnd && !keepsSession)
    return { kind: 'server', message: endSession(sessionEnd, message), code: null, status };
  if (!codedStatuses.includes(status)) return unexpected(status);
  return isVinLookupErrorCode(code)
    ? { kind: 'vinLookup', message, code, family, url }
    : { kind: 'server', message, code, status };
}

/** Answers what to tell the user. */
function endSession(sessionEnd: AbortSignal, message: string): string {
  // A reply that comes late says nothing about whoever has signed in since.
  if (sessionEnd.aborted) return '';
  const user = get(UserDataCubit);
  const wasSignedIn = user.isSignedIn;
  // Raised and lowered in one go, for everybody who listens.
  user.setSessionTimeOut(true);
  user.setSessionTimeOut(false);
  return wasSignedIn ? text('sessionTimeOutMessage') : message;
}

/** Nothing has left the device. */
const unsent = (message: string): ApiFailure => ({ kind: 'server', message, code: null });

const unexpected = (status?: number): ApiFailure => ({
  kind: 'unexpected',
  message: text('sorryUnableToProcessTheRequestErrorresponsestatusmessage'),
  serverLikelyDown: status === 522,
  status,
});
