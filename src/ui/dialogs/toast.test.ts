/*
 * Fake time drives the shared strip through both reasons for which changePage clears a message:
 * age and a tap.
 */
import { expect, test, vi } from 'vitest';
import { messageStrip } from './toast.ts';

test('a message leaves with its page, unless it tells why the page changes', () => {
  vi.useFakeTimers();
  messageStrip.show('Saved');
  messageStrip.changePage();
  expect(messageStrip.state).toBe('Saved');
  // Past the 1000 ms of changePage but short of the 5000 ms timer, so only changePage can have
  // cleared it.
  vi.advanceTimersByTime(2000);
  messageStrip.changePage();
  expect(messageStrip.state).toBeNull();
  messageStrip.show('Please choose a showroom');
  messageStrip.noteTap();
  messageStrip.changePage();
  expect(messageStrip.state).toBeNull();
  vi.useRealTimers();
});
