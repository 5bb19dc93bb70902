/*
 * Runs the app in a desktop browser that passes for the shell of a phone, and checks what the app
 * asks of the native side. runOnPhone has to come before the first page.goto: it places a
 * Capacitor object in the page, whose calls end up in plain functions of the test. Those functions
 * keep their state in the test, where it outlives a reload and can be inspected. tellApp goes the
 * other way and hands native events to the listeners that the app has registered. Requests to the
 * backend leave through sendTo, from Node and not from the page.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { expect, logIn, test, testWithEveryPage } from './app.ts';

/**
 * Plugin name, then method name, then the function that answers. The options are typed as strings,
 * but other values do arrive: the x recorded below is the number 0.
 */
type Plugins = Record<string, Record<string, (options: Record<string, string>) => unknown>>;

/** By which the app knows where it runs. */
const bridges = {
  android: { androidBridge: {} },
  ios: { webkit: { messageHandlers: { bridge: {} } } },
};

/** Plays the shell of a phone: what the app asks of a plugin is answered here. */
async function runOnPhone(context: BrowserContext, system: keyof typeof bridges, plugins: Plugins): Promise<void> {
  // Runs in Node, so options and answers are copied on their way. A plugin or method that isn't
  // listed answers undefined instead of failing, while a rejected promise reaches the app as an
  // error.
  await context.exposeFunction('askPhone', async (plugin: string, method: string, options: Record<string, string>) =>
    plugins[plugin]?.[method]?.(options ?? {}),
  );
  // From these headers Capacitor learns which native methods exist and how to call them: "promise"
  // goes through nativePromise, "callback" through nativeCallback. The two listener methods are
  // added to each plugin, so a test lists only those that it answers.
  const headers = Object.entries(plugins).map(([name, methods]) => ({
    name,
    methods: [
      ...Object.keys(methods).map(name => ({ name, rtype: 'promise' })),
      ...['addListener', 'removeListener'].map(name => ({ name, rtype: 'callback' })),
    ],
  }));
  // Runs in every document before the app's own scripts, also after a reload. The function is sent
  // to the browser as text and can't see the variables around it, so the bridge and the headers
  // are handed over as an argument.
  await context.addInitScript(
    ({ bridge, PluginHeaders }) => {
      const { askPhone } = window as unknown as { askPhone: unknown };
      // Holds one listener for each plugin and event, under a key such as "App.appUrlOpen". A
      // later one replaces the earlier.
      const listeners: Record<string, (event: unknown) => void> = {};
      const nativeCallback = async (plugin: string, _: string, { eventName = '' }, listener: () => void) => {
        listeners[`${plugin}.${eventName}`] = listener;
      };
      const Capacitor = { PluginHeaders, nativePromise: askPhone, nativeCallback };
      const tellApp = (event: string, details: unknown) => listeners[event]?.(details);
      Object.assign(window, { ...bridge, Capacitor, tellApp });
    },
    { bridge: bridges[system], PluginHeaders: headers },
  );
}

/**
 * The event is named as "Plugin.event". If the app hasn't registered for it yet, nothing happens
 * and nothing fails, so a test first waits for a state in which the app listens.
 */
const tellApp = (page: Page, event: string, details: object) =>
  page.evaluate(([event, details]) => void Object(window).tellApp(event, details), [event, details] as const);

const sendTo =
  (backend: string) =>
  async ({ method, url = '', headers, body }: Record<string, string>) => {
    const reply = await fetch(url.replace('/api', backend), { method, headers: Object(headers), body });
    const { status } = reply;
    // In Node the cookie header can be read, which a page's own fetch doesn't allow. Only the
    // first cookie is passed on, or undefined if there is none, and the body goes back as unparsed
    // text.
    return { status, setCookie: reply.headers.getSetCookie()[0], body: await reply.text() };
  };

const missing = () => Promise.reject(new Error('There is no such file.'));

test('on a phone the native side sends the requests, and the key store keeps the session', async ({
  context,
  page,
  backend,
  servers,
}) => {
  // Settings, secrets and files are kept apart, so that the end of the test can tell where the
  // session has been written.
  const settings = new Map([['dont_show_tutorial', 'true']]);
  const secrets = new Map<string, string>();
  const files = new Map<string, string>();
  await runOnPhone(context, 'android', {
    App: { getInfo: () => ({ build: '1' }), getLaunchUrl: () => null },
    BackendHttp: { send: sendTo(servers.backend) },
    Filesystem: {
      // A file that doesn't exist has to reject. An empty answer would look like an empty file.
      readFile: ({ path = '' }) => (files.has(path) ? { data: files.get(path) } : missing()),
      writeFile: ({ path = '', data = '' }) => void files.set(path, data),
      // Map.set returns the map, so the old name can be deleted in the same expression.
      rename: ({ from = '', to = '' }) => files.set(to, files.get(from) ?? '').delete(from),
      deleteFile: ({ path = '' }) => void files.delete(path),
    },
    Geolocation: { checkPermissions: () => ({ coarseLocation: 'denied' }) },
    Network: { getStatus: () => ({ connectionType: 'wifi' }) },
    Preferences: {
      keys: () => ({ keys: [...settings.keys()] }),
      get: ({ key = '' }) => ({ value: settings.get(key) ?? null }),
      set: ({ key = '', value = '' }) => void settings.set(key, value),
      remove: ({ key = '' }) => void settings.delete(key),
    },
    ScreenOrientation: { lock: () => undefined },
    SecureStorage: {
      // A key that was never set answers null and not undefined, as the settings above do.
      internalGetItem: ({ prefixedKey = '' }) => ({ data: secrets.get(prefixedKey) ?? null }),
      internalSetItem: ({ prefixedKey = '', data = '' }) => void secrets.set(prefixedKey, data),
      internalRemoveItem: ({ prefixedKey = '' }) => ({ success: secrets.delete(prefixedKey) }),
    },
    SystemBars: { setStyle: () => undefined },
  });

  await page.goto('');
  await logIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // The reload wipes the page's memory, but the maps live on in the test. Whoever is still signed
  // in afterwards was restored from them.
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();

  // Shows that the session has been stored at all, without which the check below would hold for
  // nothing. Joining flattens the pairs of key and value into one text.
  expect([...secrets].join()).toContain('KVX_SESSION=');
  // Gathers the places outside the key store: settings, files, the page's local storage and the
  // cookies that scripts can read.
  const readable = [...settings, ...files, await page.evaluate(() => JSON.stringify(localStorage) + document.cookie)];
  expect(readable.join()).not.toContain('KVX_SESSION');
});

/** A phone with nobody signed in, which shows outside pages as a test wants it. */
const showingPages = (backend: string, webView: Plugins[string]): Plugins => ({
  App: { getInfo: () => ({ id: 'example.owners' }), getLaunchUrl: () => null },
  BackendHttp: { send: sendTo(backend) },
  CapgoInAppBrowser: webView,
  Network: { getStatus: () => ({ connectionType: 'wifi' }) },
  Preferences: { keys: () => ({ keys: ['dont_show_tutorial'] }), get: () => ({ value: 'true' }) },
  SecureStorage: {
    // Nothing is ever kept: values are accepted and dropped. That suffices, as the tests with this
    // phone load the app once.
    internalGetItem: () => ({ data: null }),
    internalSetItem: () => undefined,
    internalRemoveItem: () => ({ success: true }),
  },
});

testWithEveryPage(
  'on a phone, outside content lies in its place, and only while that is in sight',
  async ({ context, page, backend, servers }) => {
    // Records each call to the web view in order, so that a test can look at the first and the
    // last.
    const asked: [method: string, x: unknown][] = [];
    let top = 0;
    // One recorder serves all five methods. Each answers with the id "content", by which the
    // events below name this window.
    const webView = ['openWebView', 'hide', 'show', 'updateDimensions', 'close'].map(method => [
      method,
      ({ x, y }: Record<string, string>) => {
        asked.push([method, x]);
        // The latest distance from the top. A call without y makes it NaN, for which neither
        // comparison below holds, so polling goes on until a real position comes.
        top = Number(y);
        return { id: 'content' };
      },
    ]);
    await runOnPhone(context, 'android', showingPages(servers.backend, Object.fromEntries(webView)));
    await page.goto('');
    await logIn(page, backend, 'owner@example.com');
    await page.getByRole('button', { name: 'New Vehicles' }).click();
    // The last call is awaited first, then the very first is checked: the content was opened at
    // the left edge, and that is where it ends up.
    await expect.poll(() => asked.at(-1)).toEqual(['updateDimensions', 0]);
    expect(asked[0]).toEqual(['openWebView', 0]);
    await tellApp(page, 'CapgoInAppBrowser.messageFromWebview', { id: 'content', rawMessage: 'Hello' });
    const message = page.getByRole('status').filter({ hasText: 'Hello' }).locator('div');
    // Measured anew at each poll, because the strip may still be moving.
    const lowerEdge = () => message.evaluate(strip => strip.getBoundingClientRect().bottom);
    // Native content lies over the page and would hide the strip, so its upper edge has to move
    // below the strip's lower one.
    await expect.poll(async () => top > (await lowerEdge())).toBe(true);
    await message.getByRole('button', { name: 'Close' }).click();
    // With the strip closed, the content moves up again to 56.
    await expect.poll(async () => top).toBe(56);
    await page.getByRole('button', { name: 'My Vehicles' }).click();
    // Leaving the tab only hides the content, and coming back shows the same one, without a second
    // openWebView as the last call.
    await expect.poll(() => asked.at(-1)?.[0]).toBe('hide');
    await page.getByRole('button', { name: 'Home' }).click();
    await expect.poll(() => asked.at(-1)?.[0]).toBe('show');
    // The content has opened a window of its own. Back has to close that window first and leave
    // the page beneath it, which the heading confirms after the close event.
    await tellApp(page, 'CapgoInAppBrowser.popupWindowOpened', { id: 'window', parentId: 'content' });
    await page.getByRole('button', { name: 'Back' }).click();
    await expect.poll(() => asked.at(-1)?.[0]).toBe('close');
    await tellApp(page, 'CapgoInAppBrowser.closeEvent', { id: 'window' });
    await expect(page.getByRole('heading', { name: 'New Vehicles' })).toBeVisible();
    await page.evaluate(() => window.everyPage.open('/videoFullScreen', { code: 'a1', link: null }));
    await expect.poll(() => asked.at(-1)?.[0]).toBe('updateDimensions');
    // The void lets evaluate return at once, without waiting for a video to be picked. The content
    // has to hide while the dialog is open, or it would cover it.
    await page.evaluate(() => void window.everyPage.pickVideo());
    await expect(page.getByRole('dialog')).toBeVisible();
    await expect.poll(() => asked.at(-1)?.[0]).toBe('hide');
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).press('Enter');
    await page.evaluate(() =>
      window.everyPage.open('/kvxWebView', { title: 'Payment', url: '/card', isPaymentPage: true }),
    );
    // A link from outside arrives in the middle of a payment. The app has to ask before it leaves,
    // and "No" keeps the payment open.
    await tellApp(page, 'App.appUrlOpen', { url: 'https://app.vesmar.example/quick_registration?email=a&token=b' });
    await page.getByRole('dialog').getByRole('button', { name: 'No' }).click();
    await expect(page.getByRole('heading', { name: 'Payment' })).toBeVisible();
    // Content is followed from the start, whether it comes or not.
    const paid = { title: 'Payment', url: '/thank_you', isPaymentPage: true };
    await page.evaluate(paid => window.everyPage.open('/kvxWebView', paid), paid);
    // No event has reported any address here, so the address that the page was opened with must be
    // enough to end the payment.
    await expect.poll(() => page.evaluate(() => window.everyPage.closedWith)).toBe('success');
  },
);

testWithEveryPage(
  'an iPhone, which names the last page of a payment before it asks for it, gets it before the window closes',
  async ({ context, page, backend, servers }) => {
    // Stands for the windows that are open on the phone, so its length tells whether the app has
    // closed one.
    const open: string[] = [];
    const webView = {
      // push returns the new length, so the first window gets the id "1", which the events below
      // use.
      openWebView: () => ({ id: `${open.push('content')}` }),
      hide: () => undefined,
      show: () => undefined,
      updateDimensions: () => undefined,
      // Closing with no window open fails, as it takes something out of an empty list.
      close: () => open.pop() ?? missing(),
    };
    await runOnPhone(context, 'ios', showingPages(servers.backend, webView));
    await page.goto('');
    await logIn(page, backend, 'owner@example.com');
    await expect(page.getByRole('button', { name: 'New Vehicles' })).toBeVisible();
    await page.evaluate(() =>
      window.everyPage.open('/kvxWebView', { title: 'Payment', url: '/card', isPaymentPage: true }),
    );
    await expect.poll(() => open).toEqual(['content']);
    // Names the last page before it has been loaded. If the app closed the window now, that page
    // would never be asked for.
    await tellApp(page, 'CapgoInAppBrowser.urlChangeEvent', { id: '1', url: 'https://pay.example/thank_you' });
    await expect(page.getByRole('progressbar')).toBeVisible();
    // Belongs to another window and must not end the wait. An app that ignores the id would close
    // too early.
    await tellApp(page, 'CapgoInAppBrowser.browserPageLoaded', { id: 'of another window' });
    // Back has no effect while the last page is on its way, which the heading and the open window
    // confirm.
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page.getByRole('heading', { name: 'Payment' })).toBeVisible();
    expect(open).toEqual(['content']);
    // Now the right window reports its page as loaded. Only after this may the payment count as a
    // success and the window go.
    await tellApp(page, 'CapgoInAppBrowser.browserPageLoaded', { id: '1' });
    await expect.poll(() => page.evaluate(() => window.everyPage.closedWith)).toBe('success');
    await expect.poll(() => open).toEqual([]);
  },
);

test('an iPhone with an outdated app finds the store where the backend says', async ({
  context,
  page,
  backend,
  servers,
}) => {
  // Makes the backend ask for a version that this app doesn't meet, so the page for updating comes
  // up.
  await backend.post('facts', { ios_version: '3.3' });
  const send = sendTo(servers.backend);
  // Collects the addresses handed to the launcher. push returns a length above 0, so each opening
  // is reported as completed.
  const opened: unknown[] = [];
  /** What the backend answers in its place. */
  let store: { status: number; body: string } | null = { status: 503, body: '' };
  await runOnPhone(context, 'ios', {
    AppLauncher: { openUrl: ({ url }) => ({ completed: opened.push(url) > 0 }) },
    BackendHttp: { send: request => (request.url?.includes('/About/') && store) || send(request) },
    Network: { getStatus: () => ({ connectionType: 'wifi' }) },
    Preferences: { keys: () => ({ keys: [] }) },
    SecureStorage: { internalGetItem: () => ({ data: null }), internalRemoveItem: () => ({ success: true }) },
  });
  await page.goto('');
  const update = page.getByRole('button', { name: 'Update new version' });
  // The store's address is asked for at each tap, and the answer is read from the variable at that
  // moment. Changing the variable between taps is therefore enough to play an error, an empty
  // address and a good one.
  await update.click();
  await expect(page.getByRole('status')).toContainText('Sorry');
  // Builds the body of an answer with the given address for the iPhone. The one for Android stays
  // empty.
  const at = (apple_store_url: string) => JSON.stringify({ android_store_url: '', apple_store_url });
  store = { status: 200, body: at('') };
  await update.click();
  await expect(page.getByRole('status')).toContainText('Link not available');
  store = { status: 200, body: at('itms-apps://apps.apple.com/app/id1') };
  await update.click();
  await expect.poll(() => opened).toEqual(['itms-apps://apps.apple.com/app/id1']);
  // With null, the condition in send is falsy and the request goes on to the test backend, whose
  // own address has to be opened last.
  store = null;
  await update.click();
  await expect.poll(() => opened.at(-1)).toBe('https://apps.apple.example.com/vesmar');
});
