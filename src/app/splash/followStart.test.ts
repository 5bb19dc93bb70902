/*
 * Runs the start against a backend that holds back its answer about the version, so that the test
 * decides when each start goes on. It begins three starts, leaves the first for the login page and
 * replaces the second by the third. The answers are let in one after another, and just the last
 * may lead away from "/".
 */
import { expect, test, vi } from 'vitest';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { followStart } from './followStart.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
vi.mock('#platform/secureStore.ts', () => ({ secureStore: { read: async () => null, remove: async () => undefined } }));

/** Of the questions for the version, the first of each start. */
const answers: (() => void)[] = [];
registerServices();
registerSingle(ApiClient, () => {
  return new ApiClient(get(SessionTokenStore), async ({ url }) => {
    // Other addresses are answered at once; this one waits until the test calls the stored
    // function.
    if (url.endsWith('/force_update')) await new Promise<void>(resolve => answers.push(resolve));
    return { status: 200, body: {} };
  });
});

test('a start that was left or begun anew leads nowhere any more', async () => {
  const navigation = get(NavigationService);
  // No event tells that a navigation did not come, so a fixed wait of 20 ms has to do.
  const settled = () => new Promise(resolve => setTimeout(resolve, 20));
  followStart();
  navigation.goToRoute('/');
  await vi.waitUntil(() => answers.length === 1);
  navigation.goToRoute('/login');
  answers[0]?.();
  await settled();
  expect(navigation.currentPage?.path).toBe('/login');

  navigation.goToRoute('/');
  await vi.waitUntil(() => answers.length === 2);
  expect(navigation.currentPage?.path).toBe('/');
  // The path stays the same, but a new page there begins a third start.
  navigation.goToRoute('/');
  await vi.waitUntil(() => answers.length === 3);
  answers[1]?.();
  await settled();
  expect(navigation.currentPage?.path).toBe('/');
  answers[2]?.();
  await vi.waitUntil(() => navigation.currentPage?.path === '/prelogin');
});
