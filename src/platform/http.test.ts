/*
 * Plays `sendFromBrowser` against a scripted XMLHttpRequest on fake timers, so that minutes pass
 * at once. Each case sets how many progress reports come, how long the reply takes after them and
 * its status. The error is caught into a value, so that a reply and a failure go through the same
 * comparison.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sendFromBrowser } from './http.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** A browser that reports its sending each 50 seconds, then waits for the reply; a status of 0 is a lost connection. */
const browser = (reports: number, replyAfter: number, status: number) =>
  class {
    status = 0;
    statusText = '';
    responseText = '{"id":7}';
    upload = { onprogress: (_: { loaded: number; total: number }) => undefined };
    onloadend = () => undefined;
    open() {}
    setRequestHeader() {}
    getAllResponseHeaders = () => 'x-app-set-cookie: a=1; Path=/\r\ndate: today\r\n';
    /**
     * The status is still 0 here, so `onloadend` tries to report a lost connection as well; the
     * timeout has rejected the promise first and stands.
     */
    abort = () => this.onloadend();
    send() {
      for (let loaded = 1; loaded <= reports; loaded++) {
        setTimeout(() => this.upload.onprogress({ loaded, total: reports }), loaded * 50_000);
      }
      const reply = () => {
        this.status = status;
        this.onloadend();
      };
      // With 3 reports the last one comes at 150 s and moves the limit to 210 s: a reply at 200 s
      // is in time, one at 220 s is not.
      setTimeout(reply, (reports * 50 + replyAfter) * 1000);
    }
  };

const reply = { status: 200, setCookie: 'a=1; Path=/', body: { id: 7 } };

test.each([
  ['a long upload with its answer', 3, 50, 200, reply],
  ['an answer that is overdue', 3, 70, 200, { code: 'timeout' }],
  ['no answer at all', 0, 70, 200, { code: 'timeout' }],
  ['a lost connection', 0, 1, 0, { code: 'connection' }],
])('%s', async (_, reports, replyAfter, status, outcome) => {
  vi.stubGlobal('XMLHttpRequest', browser(reports, replyAfter, status));
  const sent = sendFromBrowser({ method: 'POST', url: '/x', query: {}, headers: {} }).catch(error => error);
  await vi.runAllTimersAsync();
  expect(await sent).toMatchObject(outcome);
});
