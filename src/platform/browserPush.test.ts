/*
 * Plays one stream that fails and one that opens, and checks that readToken rejects or answers to
 * match.
 */
import { expect, test, vi } from 'vitest';
import { browserPush } from './browserPush.ts';

test('a browser has a token once messages can reach it, and none where they never will', async () => {
  const streams: { onopen?: () => void; onerror?: () => void; close: () => void }[] = [];
  vi.stubGlobal('localStorage', { getItem: () => 'own-token', setItem: () => undefined });
  vi.stubGlobal(
    'EventSource',
    class {
      close = () => undefined;
      constructor() {
        streams.push(this);
      }
    },
  );
  // Not awaited: the call runs as far as its wait, so the stream and its handlers exist by the
  // next line.
  const refused = browserPush.readToken();
  streams[0]?.onerror?.();
  await expect(refused).rejects.toThrow();
  const opened = browserPush.readToken();
  streams[1]?.onopen?.();
  expect(await opened).toBe('own-token');
});
