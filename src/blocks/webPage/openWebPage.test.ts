/*
 * Checks which addresses are handed to the platform's opener and which are pushed as a route of
 * the app. A mock and a spy stand in for both, so each row only counts calls.
 */
import { expect, test, vi } from 'vitest';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { openWebPage } from './openWebPage.ts';

/**
 * Vitest moves vi.mock above the imports, so the mock that its factory uses must be hoisted too.
 */
const opened = vi.hoisted(() => vi.fn(async () => true));
vi.mock('#platform/links.ts', () => ({ openOutside: opened }));
registerSingle(NavigationService, () => new NavigationService());

test.each([
  ['https://files.example/Manual.PDF?v=2', 'outside'],
  ['www.files.example/manual.pdf#page=3', 'outside'],
  ['https://files.example/view?file=manual.pdf', 'in the app'],
  ['https://files.example/pdf', 'in the app'],
])('%s opens %s', (url, place) => {
  const pushRoute = vi.spyOn(get(NavigationService), 'pushRoute').mockResolvedValue(undefined);
  opened.mockClear();
  openWebPage('/kvxWebView', { title: 'Manual', url });
  expect([opened.mock.calls.length, pushRoute.mock.calls.length]).toEqual(place === 'outside' ? [1, 0] : [0, 1]);
  pushRoute.mockRestore();
});
