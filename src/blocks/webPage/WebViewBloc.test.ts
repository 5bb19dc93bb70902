import { expect, test, vi } from 'vitest';
import { appConfig } from '#frame/configuration.ts';
import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import type { WebFrameEvents } from '#platform/webFrame.ts';
import { WebViewBloc } from './WebViewBloc.ts';

/** A web page whose frame does what the test tells it. */
function openPage(args: Partial<WebPageArgs>) {
  const web = new WebViewBloc({ title: '', url: 'https://shop.example/', ...args });
  const closePage = vi.fn();
  const loaded: string[] = [];
  let frame = {} as WebFrameEvents;
  web.showIn({} as HTMLElement, closePage, (_, events) => {
    frame = events;
    return { load: url => loaded.push(url), go: () => {}, closeWindow: () => {}, setAside: () => {}, close: () => {} };
  });
  return { web, frame, loaded, closePage };
}

test.each([
  ['https://pay.example/thank_you?order=1', 'success'],
  ['https://pay.example/checkout/error', 'failure'],
  ['https://pay.example/checkout/error?next=/thank_you', 'failure'],
])('a payment page closes by itself at %s', async (address, status) => {
  const { frame, closePage } = openPage({ isPaymentPage: true });
  frame.onAddress('https://pay.example/card?success_url=https://shop.example/thank_you');
  expect(closePage).not.toHaveBeenCalled();
  frame.onAddress(address);
  frame.onAddress(address);
  expect(closePage.mock.calls).toEqual([[status]]);
});

test('other pages stay open whatever their address', () => {
  const { frame, closePage } = openPage({});
  frame.onAddress('https://shop.example/thank_you');
  expect(closePage).not.toHaveBeenCalled();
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
