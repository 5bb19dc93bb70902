import { expect, test } from 'vitest';
import { appConfig } from '#frame/configuration.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import type { WebFrameEvents } from '#platform/webFrame.ts';
import { WebViewBloc } from './WebViewBloc.ts';

/** A web page above another one, whose frame does what the test tells it. */
function openPage(args: Partial<WebPageArgs>) {
  const navigation = new NavigationService();
  navigation.goToRoute('/prelogin');
  const all = { title: '', url: 'https://shop.example/', ...args };
  const closed = navigation.pushRoute('/kvxWebView', all);
  const web = new WebViewBloc(all, navigation);
  const loaded: string[] = [];
  let frame = {} as WebFrameEvents;
  web.showIn({} as HTMLElement, (_, events) => {
    frame = events;
    return { load: url => loaded.push(url), go: () => {}, setAside: () => {}, close: () => {} };
  });
  return { web, frame, loaded, closed, navigation };
}

test.each([
  ['https://pay.example/thank_you?order=1', 'success'],
  ['https://pay.example/checkout/error', 'failure'],
  ['https://pay.example/checkout/error?back=/thank_you', 'success'],
])('a payment page closes by itself at %s', async (address, status) => {
  const { frame, closed, navigation } = openPage({ isPaymentPage: true });
  frame.onAddress('https://pay.example/card');
  expect(navigation.currentPage?.path).toBe('/kvxWebView');
  frame.onAddress(address);
  frame.onAddress(address);
  expect([await closed, navigation.currentPage?.path]).toEqual([status, '/prelogin']);
});

test('other pages stay open whatever their address', () => {
  const { frame, navigation } = openPage({});
  frame.onAddress('https://shop.example/thank_you');
  expect(navigation.currentPage?.path).toBe('/kvxWebView');
});

test('a site that is readied first stays hidden until its own page comes', () => {
  const { web, frame, loaded } = openPage({ initialUrl: 'https://history.example/lookup' });
  expect(web.state).toMatchObject({ isPageVisible: false, isLoading: true });
  frame.onFinished(`https://history.example${appConfig.serviceHistoryUrl}/home?brand=a`);
  expect(loaded).toEqual(['https://history.example/lookup', 'https://shop.example/']);
  expect(web.state.isLoading).toBe(true);
  frame.onFinished('https://shop.example/');
  expect(web.state).toMatchObject({ isPageVisible: true, isLoading: false });
});

test.each(['', 'shop', 'javascript:alert(1)', 'file:///etc/passwd', 'data:text/html,x'])(
  'what is not on the web is not loaded: "%s"',
  url => {
    const { web, loaded } = openPage({ url });
    expect([loaded, web.state.hasFailed]).toEqual([[], true]);
  },
);
