import { failure } from '#core/Result.ts';
import { appConfig } from '#frame/configuration.ts';
import { preferences } from '#frame/storage/preferences.ts';
import {
  type HttpReply,
  type HttpRequest,
  type HttpSend,
  isSuccess,
  NoReplyError,
  type Query,
} from '#platform/http.ts';
import { sendRequest } from '#platform/sendRequest.ts';
import { type ApiResponse, type ApiResult, type GuardOptions, guardedApiCall, RefusedError } from './guardedApiCall.ts';
import { logged } from './requestLog.ts';
import type { SessionTokenStore } from './SessionTokenStore.ts';

export interface ApiRequest<Value> {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  path: string;
  /** Sent with the app's language as `locale`, unless it names one itself. Entries without a value are left out. */
  query?: Query;
  body?: unknown;
  onProgress?: HttpRequest['onProgress'];
  headers?: Readonly<Record<string, string>>;
  /** Says the same to everybody: it goes out in nobody's name, and its answer outlives the session. */
  isForEverybody?: boolean;
  /** Begins the session of a user: an answer to what was asked before says nothing about him. */
  signsIn?: boolean;
  /** Makes the value out of the decoded body; throws on a body that it can't read. */
  read: (body: unknown) => Value;
}

/** The language of every request. */
export const requestLanguageCode = (): string => preferences.text('current_language') ?? 'en';

/** The one way to the backend. */
export class ApiClient {
  readonly #tokens: SessionTokenStore;
  readonly #sendToBackend: HttpSend;

  constructor(tokens: SessionTokenStore, send = sendRequest) {
    this.#tokens = tokens;
    this.#sendToBackend = import.meta.env?.MODE === 'development' ? logged(send) : send;
  }

  /**
   * What repositories call: the outcome is a value, never an exception. An answer counts only for the session that
   * asked: when that ends, whoever still waits gets a failure without a message, which shows nothing.
   */
  ask<Value>(request: ApiRequest<Value>, options?: GuardOptions): Promise<ApiResult<Value>> {
    const { sessionEnd } = this.#tokens;
    const answer = guardedApiCall(() => this.#send(request, sessionEnd), options);
    return request.isForEverybody ? answer : withinSession(request, sessionEnd, answer);
  }

  async #send<Value>(request: ApiRequest<Value>, sessionEnd: AbortSignal): Promise<ApiResponse<Value>> {
    const { method, path, query, body, headers, onProgress, read, isForEverybody, signsIn } = request;
    // An address of its own belongs to somebody else, whom the session is no business of.
    const isForeign = /^[a-z]+:/i.test(path);
    const isInSession = !isForeign && !isForEverybody;
    const cookie = isInSession ? await this.#tokens.readSessionToken() : null;
    // It would go out in the name of the next user.
    if (sessionEnd.aborted && !isForEverybody) throw new NoReplyError('connection');
    const reply = await this.#sendToBackend({
      method,
      url: isForeign ? path : appConfig.apiBaseUrl + path,
      query: { locale: requestLanguageCode(), ...query },
      headers: { accept: 'application/json, text/plain, */*', ...headers, ...(cookie !== null && { cookie }) },
      body,
      onProgress,
    });
    if (!isSuccess(reply)) throw new RefusedError(reply, isInSession ? sessionEnd : null);
    // A firewall has answered, or a page that says when the backend will be back.
    if (isWebPage(reply.body)) throw new NoReplyError('connection');
    if (isInSession && !sessionEnd.aborted) {
      if (signsIn) this.#tokens.startSession(request);
      await this.#storeSessionCookie(reply, signsIn);
    }
    return { value: read(reply.body), status: reply.status };
  }

  async #storeSessionCookie({ setCookie }: HttpReply, signsIn = false): Promise<void> {
    const cookie = setCookie?.split(';')[0];
    if (!cookie?.includes(appConfig.sessionCookieName)) return;
    await (signsIn ? this.#tokens.saveSessionToken(cookie) : this.#tokens.renewSessionToken(cookie));
  }
}

const isWebPage = (body: unknown): boolean => typeof body === 'string' && /^\s*<([!?]|html)/i.test(body);

function withinSession<Value>(
  request: ApiRequest<Value>,
  sessionEnd: AbortSignal,
  answer: Promise<ApiResult<Value>>,
): Promise<ApiResult<Value>> {
  return new Promise((resolve, reject) => {
    const leave = () => {
      // Whoever signs in ends the session before his own.
      if (sessionEnd.reason !== request) resolve(failure({ kind: 'server', message: '', code: null }));
    };
    sessionEnd.addEventListener('abort', leave);
    void answer.then(resolve, reject).finally(() => sessionEnd.removeEventListener('abort', leave));
  });
}
