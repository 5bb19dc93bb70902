/*
 * Follows one listener through changes of tab, time, connection and visibility, counting how often
 * each step calls it. Tabs are held to one call in 30 seconds, with a late one for what was held
 * back; the other two signals skip that rest but need a visible page. The steps build on each
 * other, so their order matters.
 */
import { expect, test, vi } from 'vitest';
import { followComingBack, onComingBack } from './comingBack.ts';
import { get, registerSingle } from './locator.ts';
import { NavigationService } from './navigation/NavigationService.ts';
import type { DashboardTab } from './navigation/tabs.ts';

test('who keeps something of the backend hears when its user is back, and not with each tap', () => {
  vi.useFakeTimers();
  // Must be in place, like the navigation service, before `followComingBack` runs, which attaches
  // to all three at once.
  const page = Object.assign(new EventTarget(), { hidden: false });
  const system = new EventTarget();
  vi.stubGlobal('document', page);
  vi.stubGlobal('window', system);
  registerSingle(NavigationService, () => new NavigationService());
  const heard = vi.fn();
  onComingBack(heard);
  followComingBack();
  const timesBy = (act: () => unknown) => {
    heard.mockClear();
    act();
    return heard.mock.calls.length;
  };
  const show = (isShown: boolean) => {
    page.hidden = !isShown;
    page.dispatchEvent(new Event('visibilitychange'));
  };
  const connect = () => system.dispatchEvent(new Event('online'));
  const tap = (...tabs: DashboardTab[]) => {
    for (const tab of tabs) get(NavigationService).selectTab(tab);
  };

  // The first change of tab is told at once, the other two share one timer. It fires within the
  // next 31 seconds and starts a new rest, which is over when "home" is tapped.
  expect(timesBy(() => tap('more', 'home', 'more'))).toBe(1);
  expect(timesBy(() => vi.advanceTimersByTime(31_000))).toBe(1);
  expect(timesBy(() => vi.advanceTimersByTime(31_000))).toBe(0);
  expect(timesBy(() => tap('home'))).toBe(1);
  expect(timesBy(connect)).toBe(1);
  expect(timesBy(() => show(false))).toBe(0);
  expect(timesBy(connect)).toBe(0);
  expect(timesBy(() => show(true))).toBe(1);
});
