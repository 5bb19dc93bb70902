import { appConfig } from '#frame/configuration.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { type HttpReply, type HttpSend, isSuccess, type Query, sendFromBrowser } from '#platform/http.ts';
import { type ApiResult, type GuardOptions, guardedApiCall, RefusedError } from './guardedApiCall.ts';
import { logged } from './requestLog.ts';
import type { SessionTokenStore } from './SessionTokenStore.ts';

export interface ApiRequest<Value> {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  path: string;
  /** Sent with the app's language as `locale`, unless it names one itself. Entries without a value are left out. */
  query?: Query;
  body?: unknown;
  headers?: Readonly<Record<string, string>>;
  /** Makes the value out of the decoded body; throws on a body that it can't read. */
  read: (body: unknown) => Value;
}

export interface ApiResponse<Value> {
  value: Value;
  status: number;
}

/** The language of every request. */
export const requestLanguageCode = (): string => preferences.text('current_language') ?? 'en';

/** The one way to the backend. */
export class ApiClient {
  readonly #tokens: SessionTokenStore;
  readonly #send: HttpSend;

  constructor(tokens: SessionTokenStore, send = sendFromBrowser) {
    this.#tokens = tokens;
    this.#send = import.meta.env?.MODE === 'development' ? logged(send) : send;
  }

  async send<Value>({ method, path, query, body, headers, read }: ApiRequest<Value>): Promise<ApiResponse<Value>> {
    const session = this.#tokens.endedSessions;
    // An address of its own belongs to somebody else, whom the session is no business of.
    const isForeign = /^[a-z]+:/i.test(path);
    const cookie = isForeign ? null : await this.#tokens.readSessionToken();
    const reply = await this.#send({
      method,
      url: isForeign ? path : appConfig.apiBaseUrl + path,
      query: { locale: requestLanguageCode(), ...query },
      headers: { accept: 'application/json, text/plain, */*', ...headers, ...(cookie !== null && { cookie }) },
      body,
    });
    if (!isSuccess(reply)) throw new RefusedError(reply, session);
    if (session === this.#tokens.endedSessions) await this.#storeSessionCookie(reply);
    return { value: read(reply.body), status: reply.status };
  }

  /** What repositories call: the outcome is a value, never an exception. */
  ask = <Value>(request: ApiRequest<Value>, options?: GuardOptions): Promise<ApiResult<Value>> =>
    guardedApiCall(() => this.send(request), options);

  async #storeSessionCookie({ setCookie }: HttpReply): Promise<void> {
    const cookie = setCookie?.split(';')[0];
    if (cookie?.includes(appConfig.sessionCookieName)) await this.#tokens.saveSessionToken(cookie);
  }
}
