import { beforeEach, expect, test, vi } from 'vitest';
import { NavigationService } from './NavigationService.ts';

let navigation: NavigationService;
beforeEach(() => {
  navigation = new NavigationService();
});

/**
 * Puts the shown tab's pages, joined by spaces, in place of the `tabs` entry, and ` | ` between
 * whole pages. So `/home | /login` is a page covering the tabs, while `/home /home/newsOffers`
 * lies within one tab. Hidden tabs don't appear.
 */
const shown = () => {
  const { pages, tab, tabPages } = navigation.state;
  const paths = pages.map(({ path }) => (path === 'tabs' ? tabPages[tab].map(page => page.path).join(' ') : path));
  return paths.join(' | ');
};

test('a push answers what its page is closed with, and nothing when the page is removed', async () => {
  navigation.goToRoute('/prelogin');
  const chosen = navigation.pushRoute<string>('/login');
  navigation.popIfPossible('done');
  const removed = navigation.pushRoute('/login');
  // Drops the open page from the state, which settles its promise with undefined; otherwise the
  // await below would never end.
  navigation.goToRoute('/home');
  expect([await chosen, await removed, shown()]).toEqual(['done', undefined, '/home']);
});

test("another tab's page shows that tab until it is closed, and each tab keeps its pages", () => {
  navigation.goToRoute('/home');
  navigation.pushRoute('/home/newsOffers');
  navigation.selectTab('clientCare');
  navigation.pushRoute('/settings/about');
  expect(shown()).toBe('/settings /settings/about');
  navigation.popIfPossible();
  expect(shown()).toBe('/help');
  navigation.selectTab('home');
  expect(shown()).toBe('/home /home/newsOffers');
});

test('a page that ends its work out of sight closes itself, and not what the user looks at meanwhile', async () => {
  navigation.goToRoute('/home');
  const done = navigation.pushRoute<string>('/home/bookTestDrive');
  // Taken while the page is on top, because `closePage` finds its stack by object identity, not by
  // path.
  const page = navigation.currentPage ?? expect.fail();
  navigation.selectTab('more');
  navigation.pushRoute('/settings/about');
  navigation.closePage(page, 'done');
  expect([await done, shown()]).toEqual(['done', '/settings /settings/about']);
  navigation.selectTab('home');
  expect(shown()).toBe('/home');
});

test('a page that waits before it closes stays until then, and keeps its answer if it is removed', async () => {
  navigation.goToRoute('/prelogin');
  let end = (): void => undefined;
  const over = new Promise<void>(resolve => {
    end = resolve;
  });
  const answers: unknown[] = [];
  const openWaiting = (answer: string) => {
    void navigation.pushRoute('/login').then(closedWith => answers.push(closedWith));
    navigation.closePageAfter(over, navigation.currentPage ?? expect.fail(), answer);
    // Has no effect: a waiting page ignores attempts to close it.
    navigation.popIfPossible('something else');
  };
  openWaiting('removed');
  // Removes the first waiting page, which must answer 'removed' at once although `over` is still
  // pending.
  navigation.goToRoute('/prelogin');
  openWaiting('stayed');
  await vi.waitFor(() => expect(answers).toEqual(['removed']));
  expect(shown()).toBe('/prelogin | /login');
  end();
  await vi.waitFor(() => expect(answers).toEqual(['removed', 'stayed']));
  expect(shown()).toBe('/prelogin');
});

test('above a page that covers the tabs, a page of a tab opens on top', () => {
  navigation.goToRoute('/home');
  navigation.pushRoute('/login');
  navigation.pushRoute('/settings/about');
  expect(shown()).toBe('/home | /login | /settings/about');
  navigation.popIfPossible();
  navigation.popIfPossible();
  // One pop more than there are pages to close: the last page of a tab stays.
  navigation.popIfPossible();
  expect(shown()).toBe('/home');
});

test('a page takes the place of the current one, and the tabs below it stay', () => {
  navigation.goToRoute('/home');
  navigation.pushRoute('/home/bookService');
  navigation.replaceRoute('/noConnectivity');
  // The top is no longer the tabs, so only `/noConnectivity` gives way.
  navigation.replaceRoute('/login');
  expect(shown()).toBe('/home | /login');
});

test('closing pages down to a path looks into the shown tab and opens what is nowhere', () => {
  navigation.goToRoute('/home');
  navigation.pushRoute('/home/newsOffers');
  navigation.pushRoute('/login');
  navigation.popUntilRoute('/home');
  expect(shown()).toBe('/home');
  navigation.popUntilRoute('/prelogin');
  expect(shown()).toBe('/prelogin');
});
