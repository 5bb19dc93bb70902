import type { Query } from '#platform/http.ts';
import { type ApiRequest, requestLanguageCode } from './ApiClient.ts';

type Method = ApiRequest<unknown>['method'];
type Read<Value> = ApiRequest<Value>['read'];

/** A call whose values travel in the address. Those that are absent are left out. */
export const withQuery = <Value>(method: Method, path: string, query: Query, read: Read<Value>): ApiRequest<Value> => ({
  method,
  path,
  query,
  read,
});

/** A call whose values travel in the body, the language among them. */
export const withBody = <Value>(method: Method, path: string, body: object, read: Read<Value>): ApiRequest<Value> => ({
  method,
  path,
  query: { locale: null },
  body: { ...body, locale: requestLanguageCode() },
  read,
});

/** One that lets a user in. */
export const signingIn = <Value>(path: string, body: object, read: Read<Value>): ApiRequest<Value> => ({
  ...withBody('POST', path, body, read),
  signsIn: true,
});

/** Several values in one text, as the backend takes them: "[1, 2]". */
export const valuesInOne = (values: readonly (string | number)[]): string => `[${values.join(', ')}]`;

export const ignoreReply = (): undefined => undefined;
