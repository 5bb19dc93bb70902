import axios, { type AxiosAdapter, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { appConfig } from '#frame/configuration.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { backendAdapter } from '#platform/http.ts';
import { type ApiResult, type GuardOptions, guardedApiCall } from './guardedApiCall.ts';
import { logRequests } from './requestLog.ts';
import type { SessionTokenStore } from './SessionTokenStore.ts';

export interface ApiRequest<Value> {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  path: string;
  /** Sent with the app's language as `locale`, unless it names one itself. Entries without a value are left out. */
  query?: Readonly<Record<string, unknown>>;
  body?: unknown;
  headers?: Readonly<Record<string, string>>;
  /** Makes the value out of the decoded body; throws on a body that it can't read. */
  read: (body: unknown) => Value;
}

export interface ApiResponse<Value> {
  value: Value;
  reply: AxiosResponse;
}

const timeout = 60_000;

/** The session in which a request was sent. */
export interface SentRequest extends InternalAxiosRequestConfig {
  session?: number;
}

/** The language of every request. */
export const requestLanguageCode = (): string => preferences.text('current_language') ?? 'en';

/** The one way to the backend. */
export class ApiClient {
  readonly #tokens: SessionTokenStore;
  readonly #http;

  constructor(tokens: SessionTokenStore, adapter: AxiosAdapter = backendAdapter) {
    this.#tokens = tokens;
    this.#http = axios.create({
      baseURL: appConfig.apiBaseUrl,
      adapter,
      timeout,
      // Lists go as the same key again and again.
      paramsSerializer: { indexes: null },
    });
    this.#http.interceptors.request.use(request => this.#addSessionCookie(request));
    this.#http.interceptors.response.use(reply => this.#storeSessionCookie(reply));
    if (import.meta.env?.MODE === 'development') logRequests(this.#http);
  }

  async send<Value>({ method, path, query, body, headers, read }: ApiRequest<Value>): Promise<ApiResponse<Value>> {
    const params = { locale: requestLanguageCode(), ...query };
    const reply = await this.#http.request({ method, url: path, params, data: body ?? undefined, headers });
    return { value: read(reply.data), reply };
  }

  /** What repositories call: the outcome is a value, never an exception. */
  ask = <Value>(request: ApiRequest<Value>, options?: GuardOptions): Promise<ApiResult<Value>> =>
    guardedApiCall(() => this.send(request), options);

  async #addSessionCookie(request: SentRequest) {
    request.session = this.#tokens.endedSessions;
    // An address of its own belongs to somebody else, whom the session is no business of.
    const token = /^[a-z]+:/i.test(request.url ?? '') ? null : await this.#tokens.readSessionToken();
    if (token !== null) request.headers.set('cookie', token);
    return request;
  }

  async #storeSessionCookie(reply: AxiosResponse) {
    const first = [reply.headers['set-cookie']].flat()[0];
    const cookie = typeof first === 'string' ? first.split(';')[0] : undefined;
    const isFromThisSession = (reply.config as SentRequest).session === this.#tokens.endedSessions;
    if (isFromThisSession && cookie?.includes(appConfig.sessionCookieName)) {
      await this.#tokens.saveSessionToken(cookie);
    }
    return reply;
  }
}
