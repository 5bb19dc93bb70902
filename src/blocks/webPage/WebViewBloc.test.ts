/*
 * Checks how WebViewBloc reacts to what its web frame reports: when a payment page closes and with
 * which status, when a page becomes visible, and which addresses are refused. A helper puts a fake
 * in place of the frame, keeps the event handlers that the bloc passes to it and records the
 * loaded addresses. The tests call these handlers as a real frame would, then look at the bloc's
 * state or at the calls to closePage.
 */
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
  // The opener passed as the third argument must be called within showIn itself, since the
  // handlers are returned right afterwards.
  web.showIn({} as HTMLElement, closePage, (_, events) => {
    frame = events;
    return { load: url => loaded.push(url), go: () => {}, closeWindow: () => {}, setAside: () => {}, close: () => {} };
  });
  return { web, frame, loaded, closePage };
}

// The third address has /thank_you only in its query and still counts as a failure.
test.each([
  ['https://pay.example/thank_you?order=1', 'success'],
  ['https://pay.example/checkout/error', 'failure'],
  ['https://pay.example/checkout/error?next=/thank_you', 'failure'],
])('a payment page closes by itself at %s', async (address, status) => {
  const { frame, closePage } = openPage({ isPaymentPage: true });
  // A payment address that merely names the success page in its query must not close anything.
  frame.onAddress('https://pay.example/card?success_url=https://shop.example/thank_you');
  expect(closePage).not.toHaveBeenCalled();
  frame.onAddress(address);
  // The same address reported twice must close the page just once.
  frame.onAddress(address);
  expect(closePage.mock.calls).toEqual([[status]]);
});

test.each(['the page', 'nothing'])(
  'a payment page that an iPhone has yet to ask for stays until %s, and the payment is paid',
  async event => {
    // Has to come before the addresses are reported, so that the bloc's waiting time runs on the
    // fake clock.
    vi.useFakeTimers();
    const { frame, closePage } = openPage({ isPaymentPage: true });
    let hasCome = (): void => undefined;
    const arrival = () =>
      new Promise<void>(resolve => {
        hasCome = resolve;
      });
    // The first address settles the status. Neither the error address after it nor the finished
    // load may change it or close the page again.
    frame.onAddress('https://pay.example/thank_you', arrival);
    frame.onAddress('https://pay.example/checkout/error', arrival);
    frame.onFinished(null);
    // The status is given at once, along with a promise that tells when the page may really go.
    expect(closePage.mock.calls).toEqual([['success', expect.any(Promise)]]);
    const closed = vi.fn();
    closePage.mock.lastCall?.[1].then(closed);
    // The promise resolves when the page has arrived, or after 5 seconds without it: it is still
    // open at 4900 ms and resolved 100 ms later.
    await vi.advanceTimersByTimeAsync(event === 'nothing' ? 4900 : 100);
    expect(closed).not.toHaveBeenCalled();
    if (event === 'nothing') await vi.advanceTimersByTimeAsync(100);
    else hasCome();
    await vi.waitFor(() => expect(closed).toHaveBeenCalled());
    vi.useRealTimers();
  },
);

test('other pages stay open whatever their address', () => {
  const { frame, closePage } = openPage({});
  frame.onAddress('https://shop.example/thank_you');
  expect(closePage).not.toHaveBeenCalled();
});

test('a site that is readied first stays hidden until its own page comes', () => {
  const { web, frame, loaded } = openPage({ initialUrl: 'https://history.example/lookup' });
  expect(web.state).toMatchObject({ isPageVisible: false, isLoading: true });
  // The end of this first load makes the bloc load the page's own address. It goes on loading, and
  // only the second finish makes the page visible.
  frame.onFinished(`https://history.example${appConfig.serviceHistoryUrl}/home?brand=a`);
  expect(loaded).toEqual(['https://history.example/lookup', 'https://shop.example/']);
  expect(web.state.isLoading).toBe(true);
  frame.onFinished('https://shop.example/');
  expect(web.state).toMatchObject({ isPageVisible: true, isLoading: false });
});

// Covers an empty address, one without a scheme and schemes other than that of a web page. The
// frame gets nothing to load, and the bloc reports a failure.
test.each(['', 'shop', 'javascript:alert(1)', 'file:///etc/passwd', 'data:text/html,x'])(
  'what is not on the web is not loaded: "%s"',
  url => {
    const { web, loaded } = openPage({ url });
    expect([loaded, web.state.hasFailed]).toEqual([[], true]);
  },
);
