import axios, { AxiosHeaders, type AxiosProgressEvent, type AxiosRequestConfig } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { backendAdapter } from './http.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A browser that reports its sending each 50 seconds, then waits for the reply. */
const browser = (reports: number, replyAfter: number) => async (config: AxiosRequestConfig) => {
  const broken = new Promise<never>((_, reject) => {
    config.signal?.addEventListener?.('abort', () => reject(new axios.CanceledError()));
  });
  const pass = (seconds: number) => Promise.race([broken, new Promise(resolve => setTimeout(resolve, seconds * 1000))]);
  for (let report = 0; report < reports; report++) {
    await pass(50);
    config.onUploadProgress?.({} as AxiosProgressEvent);
  }
  await pass(replyAfter);
  return { status: 200, headers: {} };
};

test.each([
  ['a long upload with its answer', 3, 50, 200],
  ['an answer that is overdue', 3, 70, 'ETIMEDOUT'],
  ['no answer at all', 0, 70, 'ETIMEDOUT'],
])('%s', async (_, reports, replyAfter, outcome) => {
  vi.spyOn(axios, 'getAdapter').mockReturnValue(browser(reports, replyAfter) as never);
  const sent = backendAdapter({ headers: new AxiosHeaders(), timeout: 60_000 }).then(
    ({ status }) => status,
    error => error.code,
  );
  await vi.runAllTimersAsync();
  expect(await sent).toBe(outcome);
});
