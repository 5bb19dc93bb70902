type QueryValue = string | number | boolean | null | undefined;

/** Lists go as the same key again and again; what has no value is left out. */
export type Query = Readonly<Record<string, QueryValue | readonly QueryValue[]>>;

export interface HttpRequest {
  readonly method: string;
  readonly url: string;
  readonly query: Query;
  readonly headers: Readonly<Record<string, string>>;
  /** A form, or a record to go as JSON. */
  readonly body?: unknown;
  /** Hears how much of a long body has been sent, from 0 to 1. */
  readonly onProgress?: (share: number) => void;
}

export interface HttpReply {
  readonly status: number;
  /** The status in words. */
  readonly statusText?: string;
  /** The first "set-cookie" of the reply. */
  readonly setCookie?: string;
  /** Decoded, if it is JSON. */
  readonly body: unknown;
}

export const isSuccess = ({ status }: HttpReply): boolean => status >= 200 && status < 300;

/** Answers the reply, whatever its status, and throws a `NoReplyError` if there is none. */
export type HttpSend = (request: HttpRequest) => Promise<HttpReply>;

const reasons = {
  timeout: 'No reply in time.',
  connection: 'The connection failed.',
  unsent: 'Nothing was sent.',
};

export class NoReplyError extends Error {
  override name = 'NoReplyError';
  readonly code: keyof typeof reasons;

  constructor(code: NoReplyError['code']) {
    super(reasons[code]);
    this.code = code;
  }
}

export const timeAllowed = 60_000;

/**
 * Sends requests whose "cookie" header the app sets itself and hands it the reply's "set-cookie".
 * Scripts in a browser may do neither, so there both travel under other names, which the server between
 * the app and the backend translates.
 */
export const sendFromBrowser: HttpSend = request =>
  new Promise((resolve, reject) => {
    const { method, headers, body, onProgress } = request;
    const http = new XMLHttpRequest();
    let waiting: ReturnType<typeof setTimeout>;
    const fail = (code: NoReplyError['code']) => reject(new NoReplyError(code));
    const wait = () => {
      clearTimeout(waiting);
      waiting = setTimeout(() => {
        fail('timeout');
        http.abort();
      }, timeAllowed);
    };

    http.open(method, addressOf(request));
    for (const [name, value] of Object.entries(headers)) {
      http.setRequestHeader(name === 'cookie' ? 'x-app-cookie' : name, value);
    }
    const isRecord = body != null && !(body instanceof FormData);
    if (isRecord) http.setRequestHeader('content-type', 'application/json');
    // The time allowed counts anew while something is still being sent: a film takes longer than its answer.
    http.upload.onprogress = ({ loaded, total }) => {
      wait();
      onProgress?.(loaded / total);
    };
    http.onloadend = () => {
      clearTimeout(waiting);
      if (http.status) resolve(replyOf(http));
      else fail('connection');
    };
    wait();
    http.send(isRecord ? JSON.stringify(body) : body);
  });

function replyOf(http: XMLHttpRequest): HttpReply {
  const { status, statusText, responseText } = http;
  const setCookie = /^x-app-set-cookie: *(.+)$/im.exec(http.getAllResponseHeaders())?.[1];
  return { status, statusText, setCookie, body: decoded(responseText) };
}

/** An empty body says as much as null. Trimming takes a byte order mark away, too. */
export function decoded(text: string): unknown {
  const json = text.trim();
  if (!json) return null;
  try {
    return JSON.parse(json);
  } catch {
    return text;
  }
}

/** With the query. */
export function addressOf({ url, query }: Pick<HttpRequest, 'url' | 'query'>): string {
  const values = Object.entries(query).flatMap(([key, value]) =>
    [value].flat().flatMap(item => (item == null ? [] : [[key, String(item)]])),
  );
  if (!values.length) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${new URLSearchParams(values)}`;
}
