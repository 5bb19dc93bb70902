/*
 * Runs the platform modules against a native side that is played here: `startPhone` sets the
 * system, the screen and what each plugin method answers, and the modules call through Capacitor's
 * bridge as on a device. `phone.asked` keeps these calls in their order, and `phone.listeners`
 * keeps the callbacks by which a test plays native events. The bridge has to exist before
 * Capacitor is loaded, and `startPhone` has to come before the code under test, since it replaces
 * both records. What a module itself remembers lives on from one test to the next unless the
 * modules are reset.
 */
import { Capacitor } from '@capacitor/core';
import { beforeEach, expect, test, vi } from 'vitest';
import { analytics } from './analytics.ts';
import { holdBackButton } from './backButton.ts';
import { openCamera } from './camera.ts';
import { closeLeftWindows } from './closeLeftWindows.ts';
import { isOffline } from './connection.ts';
import { framesOf, recordFrameworkError, recordUncaughtError } from './crashReports.ts';
import { askForMotion } from './deviceHold.ts';
import { getUserLocation, requestLocationPermission } from './geolocation.ts';
import { identityProviders, introduceApp } from './identityProviders.ts';
import { followLetterSize } from './letterSize.ts';
import { openOutside } from './links.ts';
import { installedNavigationApps } from './mapApps.ts';
import { openWebFrame } from './openWebFrame.ts';
import { holdPhoneUpright, limitOrientation } from './orientation.ts';
import { PhoneIdentityProvider } from './PhoneIdentityProvider.ts';
import { requestPhotosPermission } from './photosPermission.ts';
import { push } from './push.ts';
import { secureStore } from './secureStore.ts';
import { sendRequest } from './sendRequest.ts';
import { share } from './share.ts';
import { openSystemSettings } from './systemSettings.ts';

/**
 * The parameter is `never` so that an answer may declare just the options it reads; the bridge
 * casts when it calls.
 */
type Answers = Readonly<Record<string, Readonly<Record<string, (options: never) => unknown>>>>;

/** Plays the native side of Capacitor, which the plugins look for as soon as they are loaded. */
const phone = vi.hoisted(() => {
  const webView = 'close executeScript hide openWebView setUrl show updateDimensions';
  // Capacitor builds its calls from headers made of this list, so a method has to be named here
  // before an answer can be played for it.
  const plugins = {
    App: ['getInfo'],
    AppLauncher: ['canOpenUrl', 'openUrl'],
    BackendHttp: ['send'],
    Camera: ['checkPermissions', 'requestPermissions'],
    CapgoInAppBrowser: webView.split(' '),
    Filesystem: ['appendFile', 'deleteFile', 'rmdir', 'writeFile'],
    FirebaseCrashlytics: ['recordException'],
    FirebaseMessaging: ['getToken', 'requestPermissions'],
    Geolocation: ['checkPermissions', 'getCurrentPosition', 'requestPermissions'],
    LetterSize: [],
    LocalNotifications: ['createChannel', 'schedule'],
    NativeSettings: ['open'],
    Network: ['getStatus'],
    ScreenOrientation: ['lock', 'unlock'],
    SecureStorage: ['internalGetItem', 'internalRemoveItem', 'internalSetItem'],
    Share: ['canShare', 'share'],
    SocialLogin: ['initialize', 'login', 'logout', 'providerSpecificCall'],
  };
  const state = {
    answers: {} as Answers,
    /** What the app has asked of the plugins. */
    asked: [] as { method: string; options: unknown }[],
    listeners: {} as Record<string, (event: unknown) => void>,
  };
  // A listener is called again and again, so these two go by callback, while the plugins' other
  // methods answer once by a promise.
  const listening = ['addListener', 'removeListener'].map(name => ({ name, rtype: 'callback' }));
  // Capacitor takes the process for an iPhone by the `webkit` handler. It looks for
  // `androidBridge` before that, so the handler can stay in place when `startPhone` makes an
  // Android phone of it.
  Object.assign(globalThis, {
    window: globalThis,
    addEventListener: () => undefined,
    webkit: { messageHandlers: { bridge: {} } },
    Capacitor: {
      PluginHeaders: Object.entries(plugins).map(([name, methods]) => {
        return { name, methods: [...methods.map(name => ({ name, rtype: 'promise' })), ...listening] };
      }),
      // The call is noted even where no answer is set, and then yields undefined. Since the
      // function is async, an answer that throws becomes a rejected promise, as from a plugin that
      // fails.
      async nativePromise(plugin: string, method: string, options: unknown) {
        state.asked.push({ method, options });
        return state.answers[plugin]?.[method]?.(options as never);
      },
      // Keeps one listener for each plugin and event, under a key such as "App.backButton"; a
      // second one for the same event takes the place of the first. Removing deletes the key, so
      // an empty record shows that nothing listens any longer.
      async nativeCallback(plugin: string, method: string, { eventName }: { eventName: string }, listener: () => void) {
        if (method === 'addListener') state.listeners[`${plugin}.${eventName}`] = listener;
        else delete state.listeners[`${plugin}.${eventName}`];
      },
    },
  });
  return state;
});

/**
 * Changes the one `phone` object in place, because the bridge holds on to it. The short side tells
 * a phone from a tablet: 390 lies below the 600 at which `holdPhoneUpright` draws the line, 800
 * does not.
 */
function startPhone(system: 'android' | 'ios', answers: Answers, shortSide = 390): void {
  Object.assign(phone, { answers, asked: [], listeners: {} });
  vi.stubGlobal('androidBridge', system === 'android' ? {} : undefined);
  vi.stubGlobal('screen', { width: shortSide, height: 2 * shortSide });
}

// The function that is returned here runs after the test, so that its stubs don't reach the next
// one.
beforeEach(() => () => void vi.unstubAllGlobals());

const request = { method: 'POST', url: 'https://api.example/x', query: { id: 7 }, headers: { cookie: 's=1' } };

test('a request takes the session along, and its reply brings the next one', async () => {
  // A status of 422 is answered like any other, since only a missing reply is thrown. The body
  // begins with a byte order mark, which JSON.parse would refuse if it were not trimmed away
  // first.
  startPhone('android', {
    BackendHttp: { send: () => ({ status: 422, setCookie: 's=2; Path=/', body: '\ufeff{"a":1}' }) },
  });
  expect(await sendRequest({ ...request, body: { b: 'ü' } })).toEqual({
    status: 422,
    setCookie: 's=2; Path=/',
    body: { a: 1 },
  });
  const headers = { cookie: 's=1', 'content-type': 'application/json' };
  // The query has moved into the address, and the record has become JSON, with its content type
  // beside the header that the caller gave.
  expect(phone.asked).toMatchObject([{ options: { url: 'https://api.example/x?id=7', headers, body: '{"b":"ü"}' } }]);
});

test.each(['timeout', 'connection'])('a request without a reply: %s', async code => {
  startPhone('ios', { BackendHttp: { send: () => Promise.reject(Object.assign(new Error(), { code })) } });
  await expect(sendRequest(request)).rejects.toMatchObject({ name: 'NoReplyError', code });
});

test('what a full phone has no room for was never sent', async () => {
  // A form is written to a file before it is sent, so a write that fails has to end the request
  // there, and `send` must not show up among the calls.
  startPhone('ios', { Filesystem: { writeFile: () => Promise.reject(new Error('No space left.')) } });
  await expect(sendRequest({ ...request, body: new FormData() })).rejects.toMatchObject({ code: 'unsent' });
  expect(phone.asked.map(({ method }) => method)).not.toContain('send');
});

test('a film goes by way of a file, which is gone afterwards, as is one that was cut off before the start', async () => {
  // A form left behind by an earlier run, which the clean-up has to find without touching the
  // upload that is under way.
  const files = new Map([['uploads/cut-off.form', 'Papers']]);
  // Kept as latin1, one character for each byte, so that pieces can be joined and compared without
  // decoding: the two bytes of an é stay two characters. As a path without content starts empty,
  // the same function serves for writing and for appending.
  const append = ({ path, data }: { path: string; data: string }) =>
    void files.set(path, (files.get(path) ?? '') + Buffer.from(data, 'base64').toString('latin1'));
  let sent = '';
  let filesMeanwhile = 0;
  startPhone('android', {
    Filesystem: {
      writeFile: append,
      appendFile: append,
      deleteFile: ({ path }: { path: string }) => void files.delete(path),
      async rmdir({ path }: { path: string }) {
        // So late that the next upload has begun.
        await vi.waitFor(() => expect(phone.listeners).toHaveProperty(['BackendHttp.sent']));
        // Whatever lies under the path at this moment goes, so a new form already written there
        // would be lost, and the comparison with the reference would fail.
        for (const file of files.keys()) if (file.startsWith(`${path}/`)) files.delete(file);
      },
    },
    BackendHttp: {
      send({ file, headers }: { file: string; headers: Record<string, string> }) {
        // Reports come for every file that is being sent. Of these two only the second belongs to
        // this upload, so `onProgress` may hear 0.5 and not 0.1.
        phone.listeners['BackendHttp.sent']?.({ file: 'another.form', share: 0.1 });
        phone.listeners['BackendHttp.sent']?.({ file, share: 0.5 });
        // Read during the call, as the file is deleted once the upload is over. The number of
        // files is taken here, too: one means that the leftover is gone and the form's own file is
        // still there.
        sent = `${headers['content-type']}\n${files.get(file)}`;
        filesMeanwhile = files.size;
        return { status: 200, body: '' };
      },
    },
  });
  // Holds what is awkward in a form: a name with quotes and a line break, a value with a line
  // break and a letter beyond ASCII, a file of 2,000,000 bytes and one without a type.
  const body = new FormData();
  body.append('the "title"\n', 'Tyres\nand wheels é');
  body.append('video', new File(['film'.repeat(500_000)], 'my "new" car.mp4', { type: 'video/mp4' }));
  body.append('paper', new File(['x'], 'paper'));
  const onProgress = vi.fn();
  // Loads the module anew, as a start of the app does; the copy imported above has served earlier
  // tests and may have done its tidying already.
  vi.resetModules();
  const started = await import('./sendRequest.ts');
  await started.sendRequest({ ...request, body, onProgress });
  // The runtime's own encoding of the same form is the measure, so quotes, line breaks and headers
  // have to agree byte for byte.
  const reference = new Response(body);
  const type = reference.headers.get('content-type');
  const asBrowsersSendIt = `${type}\n${Buffer.from(await reference.arrayBuffer()).toString('latin1')}`;
  // Each encoder picks a boundary of its own. It is read from the content type on the first line
  // and cut out wherever it occurs, so that only the rest is compared.
  const withoutBoundary = (form: string) => form.replaceAll(/boundary=(.+)\n/.exec(form)?.[1] ?? '', '');
  // Too long to be compared in print.
  expect(withoutBoundary(sent) === withoutBoundary(asBrowsersSendIt)).toBe(true);
  expect(onProgress.mock.calls).toEqual([[0.5]]);
  expect(filesMeanwhile).toBe(1);
  // The reply may be there before the file is deleted, so this waits for the deletion instead of
  // looking once.
  await vi.waitFor(() => expect(files.size).toBe(0));
});

test('the session lies in the key store, which no backup takes along', async () => {
  const kept = new Map<string, string>();
  let isBusy = true;
  startPhone('ios', {
    SecureStorage: {
      internalSetItem: ({ prefixedKey, data }: Record<string, string>) => void kept.set(`${prefixedKey}`, `${data}`),
      internalGetItem({ prefixedKey }: Record<string, string>) {
        // Only the very first read fails for being busy, so the value expected below can only come
        // from a second try. A key that fails each time has to end as null and not as an error.
        const wasBusy = isBusy;
        isBusy = false;
        if (wasBusy || prefixedKey?.endsWith('broken')) throw new Error('The key can not be read.');
        return { data: kept.get(`${prefixedKey}`) ?? null };
      },
      internalRemoveItem: ({ prefixedKey }: Record<string, string>) => ({ success: kept.delete(`${prefixedKey}`) }),
    },
  });
  // Nobody but this device can read it: kSecAttrAccessibleAfterFirstUnlockThisDeviceOnly.
  expect(await secureStore.write('a', '2026-01-01T00:00:00.000Z')).toBe(true);
  expect(phone.asked).toMatchObject([{ options: { access: 3, sync: false } }]);
  // The value reads like a date, yet it has to come back as the same string.
  expect(await secureStore.read('a')).toBe('2026-01-01T00:00:00.000Z');
  expect(await secureStore.read('broken')).toBeNull();
  await secureStore.remove('a');
  expect(await secureStore.read('a')).toBeNull();
});

const messaging = { requestPermissions: () => ({ receive: 'granted' }), getToken: () => ({ token: 't' }) };
const notices = { createChannel: () => undefined, schedule: () => ({}) };

// On Android the app has to show a message itself while it is open, which takes a channel and then
// a notice. On iOS `showNotice` must ask nothing of the plugins, or the message would appear
// twice.
test.each([
  ['android', ['createChannel', 'schedule']],
  ['ios', []],
] as const)('messages on %s', async (system, shown) => {
  startPhone(system, { FirebaseMessaging: messaging, LocalNotifications: notices });
  expect([await push.requestPermission(), await push.readToken()]).toEqual([true, 't']);
  const [onMessage, onOpened] = [vi.fn(), vi.fn()];
  await push.listen({ channelName: 'news', onMessage, onOpened });
  phone.listeners['FirebaseMessaging.notificationReceived']?.({ notification: { data: { id: '1' } } });
  await push.showNotice({ title: 'Hello', data: { id: '1' } });
  phone.listeners['FirebaseMessaging.notificationActionPerformed']?.({ notification: { data: { id: '2' } } });
  // A tap on a message of the system brings its content as `data`, a tap on the app's own notice
  // as `extra`; `onOpened` has to get both in the same form.
  phone.listeners['LocalNotifications.localNotificationActionPerformed']?.({
    actionId: 'tap',
    notification: { extra: { id: '1' } },
  });
  expect(onMessage.mock.calls).toEqual([[{ id: '1' }]]);
  expect(onOpened.mock.calls).toEqual([[{ id: '2' }], [{ id: '1' }]]);
  // The first two calls asked for the permission and the token; the rest comes from listening and
  // showing.
  expect(phone.asked.slice(2).map(({ method }) => method)).toEqual(shown);
});

test('a phone that cannot tell how to reach it says so, to be asked again', async () => {
  startPhone('ios', { FirebaseMessaging: { getToken: () => Promise.reject(new Error('No APNS token yet.')) } });
  await expect(push.readToken()).rejects.toThrow();
});

test('without the settings of Firebase, its plugins are left alone', async () => {
  startPhone('ios', {});
  // The answer holds for one question. After it the spy falls back on Capacitor's own method,
  // which goes by the headers, and these name no plugin for analytics.
  vi.spyOn(Capacitor, 'isPluginAvailable').mockReturnValueOnce(false);
  expect(await push.requestPermission()).toBe(false);
  await analytics.logEvent({ name: 'app_open' });
  expect(phone.asked).toEqual([]);
});

test('a crash is reported with the place where it has happened', async () => {
  startPhone('android', { FirebaseCrashlytics: { recordException: () => undefined } });
  recordUncaughtError(new TypeError('x is null'));
  // The report goes out without the caller waiting for it, so the test has to.
  await vi.waitFor(() => expect(phone.asked).toMatchObject([{ options: { message: 'TypeError: x is null' } }]));
  vi.spyOn(console, 'error').mockReturnValueOnce();
  recordFrameworkError(new Error('x'), {
    componentStack: '\n    at div (<anonymous>)\n    at Page (https://localhost/a.js:1:5)',
  });
  await vi.waitFor(() => expect(phone.asked).toHaveLength(2));
  // The line is joined to the file name and the column stands as the line number: "a.js:1:5" gives
  // "a.js:1" and 5.
  const drawn = { functionName: 'Page', fileName: 'https://localhost/a.js:1', lineNumber: 5 };
  // The stack of components follows the error's own frames, so its last line ends the whole trace.
  expect(Object(phone.asked[1]?.options).stacktrace.at(-1)).toEqual(drawn);
  const fileName = 'capacitor://localhost/assets/a.js:2';
  // Safari writes the name before an @. The entry with "unknown" names no file and is dropped, and
  // the one without a name becomes "anonymous".
  const onIos = 'open@capacitor://localhost/assets/a.js:2:17\ndiv@unknown:0:0\n@capacitor://localhost/assets/a.js:2:9';
  expect(framesOf(onIos)).toEqual([
    { functionName: 'open', fileName, lineNumber: 17 },
    { functionName: 'anonymous', fileName, lineNumber: 9 },
  ]);
  expect(
    framesOf('Error: x\n    at Page.open (https://localhost/a.js:2:17)\n    at https://localhost/a.js:3:1'),
  ).toEqual([
    { functionName: 'Page.open', fileName: 'https://localhost/a.js:2', lineNumber: 17 },
    { functionName: 'anonymous', fileName: 'https://localhost/a.js:3', lineNumber: 1 },
  ]);
});

test.each([
  // It would answer the second one unasked.
  ['android', 1],
  ['ios', 2],
] as const)('a first start on %s asks for two permissions, %i at a time', async (system, atOnce) => {
  // A question stays open until the test calls its entry here, so the length tells how many have
  // been asked. On Android the second one may only come after the first is answered.
  const answers: (() => void)[] = [];
  const ask = (answer: object) => () => new Promise(resolve => answers.push(() => resolve(answer)));
  startPhone(system, {
    FirebaseMessaging: { requestPermissions: ask({ receive: 'granted' }) },
    Geolocation: { requestPermissions: ask({ coarseLocation: 'granted' }) },
  });
  const asked = Promise.all([push.requestPermission(), requestLocationPermission()]);
  // Lets the promise steps that are pending run first, so that a second question let through too
  // early would be counted below.
  await new Promise(resolve => setTimeout(resolve));
  expect(answers).toHaveLength(atOnce);
  answers[0]?.();
  await vi.waitFor(() => expect(answers).toHaveLength(2));
  answers[1]?.();
  expect(await asked).toEqual([true, true]);
});

const email = 'maya@example.com';
const person = { email, name: 'Maya Al Farsi' };
const maya = { id: 'm', email, firstName: 'Maya', lastName: 'Al Farsi' };
/** As the provider has signed it, in an alphabet that Android's plugin can't read. */
const token = `e30.${Buffer.from('{"sub":"m","name":"مايا"}').toString('base64url')}.x`;
const clients = { facebookAppId: 'f', facebookClientToken: 'c', googleWebClientId: 'g', googleIosClientId: 'i' };

// A first and a last name from the provider stay as they are, such as "Maya Al" and "Farsi". A
// single name is parted at its first space: "Maya Al Farsi" gives "Maya" and "Al Farsi". What is
// null becomes an empty string. In the second case of Google the profile has the email for an id,
// so "m" has to come from `sub` in the token.
test.each([
  [
    'google',
    { responseType: 'online', profile: { id: 'm', ...person, givenName: 'Maya Al', familyName: 'Farsi' } },
    { ...maya, firstName: 'Maya Al', lastName: 'Farsi' },
  ],
  ['google', { responseType: 'online', idToken: token, profile: { ...person, id: email } }, maya],
  [
    'apple',
    { profile: { user: 'm', email: null, givenName: 'Maya', familyName: null } },
    { ...maya, email: '', lastName: '' },
  ],
  ['facebook', { accessToken: null, profile: { userID: 'm', ...person } }, maya],
  [
    'facebook',
    { accessToken: null, profile: { userID: 'm', email, name: null } },
    { ...maya, firstName: '', lastName: '' },
  ],
  ['facebook', { accessToken: { token: 't' }, profile: { userID: '' } }, maya],
] as const)('%s says who the user is', async (name, result, account) => {
  startPhone('ios', {
    SocialLogin: {
      initialize: () => undefined,
      // Signing out has to pass over this failure, as it leaves the user where he wanted to be.
      logout: () => Promise.reject(new Error('Nobody is signed in.')),
      login: () => ({ provider: name, result }),
      // In the last case the login brings an access token and an empty user id, so the account can
      // only come from this second call.
      providerSpecificCall: () => ({ profile: { id: 'm', ...person } }),
    },
  });
  introduceApp(clients);
  // These providers were made while the modules were loading, and as those of a phone only because
  // the bridge was there by then.
  await identityProviders[name].signOut();
  expect(await identityProviders[name].signIn({ isTrackingLimited: false })).toEqual(account);
});

// Turning back is no failure and answers null, whether the plugin says it by a code or only in
// words. Another error is thrown, and its message is the outcome here.
test.each([
  ['turns back on Android', { code: 'USER_CANCELLED' }, null],
  ['turns back on iOS', { message: 'The user canceled the sign-in flow.' }, null],
  ['gets no answer', { message: 'Network error' }, 'Network error'],
])('somebody who %s at a provider', async (_, error, outcome) => {
  const login = () => Promise.reject(Object.assign(new Error(), error));
  startPhone('android', { SocialLogin: { initialize: () => undefined, login } });
  introduceApp(clients);
  const signedIn = identityProviders.google.signIn({ isTrackingLimited: false });
  expect(await signedIn.catch(({ message }) => message)).toBe(outcome);
});

test('a provider that does not know the app is not asked', async () => {
  startPhone('ios', { SocialLogin: { initialize: () => undefined, login: () => undefined } });
  // Made apart from the shared providers, to have clients of its own. The empty id has to end the
  // sign-in before even `initialize` is called.
  const facebook = new PhoneIdentityProvider('facebook', () => ({ ...clients, facebookAppId: '' }));
  await expect(facebook.signIn({ isTrackingLimited: false })).rejects.toThrow('no id');
  expect(phone.asked).toEqual([]);
});

// A phone is held upright, let loose for the video and held again. A tablet isn't held at the
// start, and afterwards it is unlocked, a call that names no orientation: hence the undefined.
test.each([
  ['a phone', 390, ['portrait', 'any', 'portrait']],
  ['a tablet', 800, ['any', undefined]],
])('%s turns for a video and then as before', async (_, shortSide, orientations) => {
  startPhone('android', { ScreenOrientation: { lock: () => undefined, unlock: () => undefined } }, shortSide);
  holdPhoneUpright();
  // The answered function is called at once, as at the end of the video.
  limitOrientation('any')();
  await vi.waitFor(() => expect(phone.asked.map(({ options }) => Object(options).orientation)).toEqual(orientations));
});

/** Opens outside content on a phone and waits until it is there. */
async function openContent(url: string) {
  // Plays an event of the plugin. Where nobody listens any longer, nothing happens.
  const tell = (event: string, details: object) => phone.listeners[`CapgoInAppBrowser.${event}`]?.(details);
  startPhone('android', {
    App: { getInfo: () => ({ id: 'example.owners' }) },
    CapgoInAppBrowser: {
      openWebView: () => ({ id: 'content' }),
      // The event comes before the call itself has answered, so a frame hears `closeEvent` also
      // for what it has closed itself.
      close: ({ id }: { id: string }) => tell('closeEvent', { id }),
    },
  });
  // Node has no such observer and no document; the stubs stand for a place that keeps its size and
  // a page on which nothing moves.
  vi.stubGlobal(
    'ResizeObserver',
    class {
      observe() {}
      disconnect() {}
    },
  );
  vi.stubGlobal('document', { getAnimations: () => [] });
  // The edges are rounded, not the height: 88.4 and 760.6 become 88 and 761, which makes 673. The
  // height of 672.2 rounded by itself would give 672 and miss the lower edge by a point.
  const box = { left: 0, top: 88.4, right: 390, bottom: 760.6 };
  const place = { getBoundingClientRect: () => box } as HTMLElement;
  const events = {
    onFinished: vi.fn(),
    onFailed: vi.fn(),
    onClosed: vi.fn(),
    onAddress: vi.fn(),
    onHistory: vi.fn(),
    onMessage: vi.fn(),
  };
  const frame = openWebFrame(place, events);
  frame.load(url);
  await vi.waitFor(() => expect(phone.asked.map(({ method }) => method)).toEqual(['getInfo', 'openWebView']));
  // Takes the two opening calls out of the record, so that a test sees only what follows. The
  // second one holds the options of `openWebView`.
  const { options } = phone.asked.splice(0)[1] ?? {};
  const asked = () => phone.asked.map(({ method, options }) => [method, Object(options).id]);
  return { frame, events, options, tell, asked };
}

test('outside content lies over its place, in whole points', async () => {
  const { frame, events, options, tell, asked } = await openContent('https://shop.example/pay');
  // The referrer is built from the app's own id, which is why `getInfo` has to be answered before
  // the content is opened.
  expect(options).toMatchObject({
    url: 'https://shop.example/pay',
    headers: { Referer: 'https://example.owners' },
    x: 0,
    y: 88,
    width: 390,
    height: 673,
  });
  // No change of address has been told yet, so the first page counts under the address that was
  // asked for. The second one counts under that of the change before it.
  tell('browserPageLoaded', { id: 'content' });
  tell('urlChangeEvent', { id: 'content', url: 'https://shop.example/paid' });
  tell('browserPageLoaded', { id: 'content' });
  tell('messageFromWebview', { id: 'content', rawMessage: 'paid' });
  // The plugin tells of all its windows through the same listeners, so a foreign id must be passed
  // over.
  tell('messageFromWebview', { id: 'what another page shows', rawMessage: 'unpaid' });
  expect([events.onFinished.mock.calls, events.onMessage.mock.calls]).toEqual([
    [['https://shop.example/pay'], ['https://shop.example/paid']],
    [['paid']],
  ]);
  // Given without waiting in between, the three orders still have to reach the plugin in this
  // order, with the closing last.
  frame.setAside(true);
  frame.load('https://shop.example/');
  frame.close();
  await vi.waitFor(() => expect(asked().at(-1)?.[0]).toBe('close'));
  expect(asked()).toEqual([
    ['hide', 'content'],
    ['setUrl', 'content'],
    ['close', 'content'],
  ]);
  expect(phone.listeners).toEqual({});
});

test('a window that outside content opens is a step of its history, and goes with it', async () => {
  const { frame, events, tell, asked } = await openContent('https://shop.example/manual');
  const history = () => events.onHistory.mock.lastCall?.[0];
  tell('browserPageLoaded', { id: 'content', canGoBack: false, canGoForward: true });
  for (const id of ['first', 'second', 'third']) tell('popupWindowOpened', { id, parentId: 'content' });
  // An open window counts as a step forward from the content: going back closes it, and there is
  // no way on, although the content itself has reported one.
  expect(history()).toEqual({ canGoBack: true, canGoForward: false, isWindowOpen: true });
  tell('browserPageLoaded', { id: 'third', canGoBack: true, canGoForward: false });
  // The window on top has reported an earlier page, so this goes back inside it, by a script, and
  // closes nothing.
  frame.go(-1);
  // A finger may tap twice.
  for (const _ of ['tap', 'tap']) frame.closeWindow();
  await vi.waitFor(() => expect(asked().at(-1)).toEqual(['close', 'third']));
  // The second window is on top now and has told of no earlier page, so the same step closes it.
  frame.go(-1);
  // A window whose page can't be loaded is closed. The content is still there, so `onFailed` stays
  // silent, and the history is the content's own again.
  tell('pageLoadError', { id: 'first' });
  await vi.waitFor(() => expect(history()).toEqual({ canGoBack: false, canGoForward: true, isWindowOpen: false }));
  expect(events.onFailed).not.toHaveBeenCalled();
  expect(events.onClosed).not.toHaveBeenCalled();
  // With no window open this does nothing; it must not close the content.
  frame.closeWindow();
  frame.setAside(true);
  await vi.waitFor(() => expect(asked().at(-1)).toEqual(['hide', 'content']));
  // Opened while the content is set aside, the window must not cover the page: the content is
  // hidden once more, and the window with it.
  tell('popupWindowOpened', { id: 'fourth', parentId: 'content' });
  frame.close();
  await vi.waitFor(() => expect(asked().at(-1)).toEqual(['close', 'content']));
  // Windows go from the top down and the content goes last.
  expect(asked()).toEqual([
    ['executeScript', 'third'],
    ['close', 'third'],
    ['close', 'second'],
    ['close', 'first'],
    ['hide', 'content'],
    ['hide', 'content'],
    ['hide', 'fourth'],
    ['close', 'fourth'],
    ['close', 'content'],
  ]);
});

test('a window that the content opens while it is closed goes as well', async () => {
  const { frame, events, tell, asked } = await openContent('https://shop.example/');
  // Closing the content opens "late", and closing that one opens "later".
  const opened: Record<string, string> = { content: 'late', late: 'later' };
  const close = ({ id }: { id: string }) => opened[id] && tell('popupWindowOpened', { id: opened[id], parentId: id });
  // Changed in place, since the bridge looks an answer up at each call. This one sends no
  // `closeEvent`, so the frame has to come to an end without it.
  Object.assign(phone.answers.CapgoInAppBrowser ?? {}, { close });
  frame.close();
  // The listeners have to stay until the last window is closed, or nobody would hear of "later";
  // that they are gone marks the end.
  await vi.waitFor(() => expect(phone.listeners).toEqual({}));
  expect(asked()).toEqual(['content', 'late', 'later'].map(id => ['close', id]));
  expect(events.onClosed).not.toHaveBeenCalled();
});

test.each([
  ['ios', 3],
  ['android', 0],
] as const)('what the web part of %s has left open when it ended goes at the start', async (system, asked) => {
  // Each call closes one window. With two left the third call fails, and this failure ends the
  // round: three calls on iOS, while on Android none is made.
  const left = ['shop', 'bank'];
  startPhone(system, {
    CapgoInAppBrowser: { close: () => left.pop() ?? Promise.reject(new Error('Nothing is open.')) },
  });
  await closeLeftWindows();
  expect(phone.asked).toHaveLength(asked);
});

test('a page hears of it when its content closes itself, as what is only a file to download does', async () => {
  const { events, tell } = await openContent('https://shop.example/download');
  // Nobody has called `frame.close()`, so the page has to be told; after a close of its own it
  // hears nothing.
  tell('closeEvent', { id: 'content' });
  expect(events.onClosed).toHaveBeenCalledOnce();
});

// No phone is started here: without `androidBridge` the played bridge passes for an iPhone. Safari
// grants motion only during a tap, so asking at once would be refused.
test('an iPhone is asked for its motion during the first tap, and once', () => {
  const requestPermission = vi.fn(async () => 'granted');
  const page = new EventTarget();
  vi.stubGlobal('DeviceMotionEvent', { requestPermission });
  // Takes the place of the bridge's empty `addEventListener`, so that clicks can be played.
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  askForMotion();
  expect(requestPermission).not.toHaveBeenCalled();
  for (const type of ['click', 'click']) page.dispatchEvent(new Event(type));
  expect(requestPermission).toHaveBeenCalledOnce();
});

test('an iPhone, which knows no earlier position, gets the time to find itself', async () => {
  startPhone('ios', {
    Geolocation: {
      checkPermissions: () => ({ coarseLocation: 'granted' }),
      // Answers only if more than 3000 ms are allowed, so a short first try for an earlier
      // position must not be the last one.
      getCurrentPosition: ({ timeout }: { timeout: number }) =>
        timeout > 3000 ? { coords: { latitude: 25, longitude: 55 } } : Promise.reject(new Error('Timeout.')),
    },
  });
  expect(await getUserLocation()).toEqual({ latitude: 25, longitude: 55 });
});

// The promise for Android stays open for good, so the test can end only if the plugin isn't asked
// there. On iOS access to some photos has to count as access.
test.each([
  // Android has no such permission, and the plugin then never answers.
  ['android', () => new Promise(() => undefined)],
  ['ios', () => ({ photos: 'limited' })],
] as const)('photos can be chosen on %s', async (system, requestPermissions) => {
  startPhone(system, { Camera: { requestPermissions } });
  expect(await requestPhotosPermission()).toBe(true);
});

// If the camera is not granted, the first refusal is final. If it is, the refusal can only concern
// the microphone, and a second try without sound brings the silent film.
test.each([
  ['the camera', 'prompt-with-rationale', 1],
  ['the microphone only', 'granted', 2],
])('who refuses %s when filming is asked once', async (_, camera, times) => {
  startPhone('android', { Camera: { checkPermissions: () => ({ camera }) } });
  const getUserMedia = vi.fn(async ({ audio }: MediaStreamConstraints) => {
    // Sound is refused in both cases, and a picture alone is given only where the camera is
    // granted.
    if (audio || camera !== 'granted') throw new DOMException('', 'NotAllowedError');
    return 'silent film';
  });
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia } });
  const film = openCamera('environment', true);
  expect(await film.catch(({ name }) => name)).toBe(times === 2 ? 'silent film' : 'NotAllowedError');
  expect(getUserMedia).toHaveBeenCalledTimes(times);
});

// Only "none" means offline; to count "unknown" as well would cut off phones that are connected.
test.each([
  ['none', true],
  ['wifi', false],
  // A cable, or a connection by Bluetooth.
  ['unknown', false],
])('a phone whose connection is "%s"', async (connectionType, expected) => {
  startPhone('android', { Network: { getStatus: () => ({ connectionType }) } });
  expect(await isOffline()).toBe(expected);
});

test('a phone without any map app shows the way on the web', async () => {
  startPhone('android', { AppLauncher: { canOpenUrl: () => ({ value: false }) } });
  expect(await installedNavigationApps()).toEqual(['googleMap']);
});

test('a phone tells how large its user wants letters, and when he changes it', async () => {
  startPhone('android', {});
  const heard = vi.fn();
  followLetterSize(heard);
  // Nobody waits for the listener to be added, so it may be there only a moment later.
  await vi.waitFor(() => expect(phone.listeners).toHaveProperty(['LetterSize.changed']));
  // The 0.85 has to arrive unchanged: the lower limit of 1 belongs to the way an iPhone is
  // measured.
  for (const scale of [1.3, 0.85]) phone.listeners['LetterSize.changed']?.({ scale });
  expect(heard.mock.calls).toEqual([[1.3], [0.85]]);
});

test('the other facilities find their plugins', async () => {
  startPhone('android', {
    AppLauncher: {
      // Waze is the only map app that is there. The telephone address doesn't depend on this, as
      // `openOutside` opens it without asking first.
      canOpenUrl: ({ url }: { url: string }) => ({ value: url === 'com.waze' }),
      openUrl: () => ({ completed: true }),
    },
    Geolocation: {
      // Still undecided, so `getUserLocation` has to ask for the permission before a position can
      // come.
      checkPermissions: () => ({ coarseLocation: 'prompt' }),
      requestPermissions: () => ({ coarseLocation: 'granted' }),
      getCurrentPosition: () => ({ coords: { latitude: 25, longitude: 55 } }),
    },
    NativeSettings: { open: () => ({ status: true }) },
    Share: { canShare: () => ({ value: true }), share: () => Promise.reject(new Error('Share canceled')) },
  });
  expect(await openOutside('tel:+97141234567')).toBe(true);
  expect(await installedNavigationApps()).toEqual(['waze']);
  expect(await getUserLocation()).toEqual({ latitude: 25, longitude: 55 });
  // The sheet was there and the user has turned away from it, so the rejected call still counts as
  // shared.
  expect(await share('text', 'title')).toBe(true);
  await openSystemSettings('location');
  expect(phone.asked.at(-1)).toMatchObject({ options: { optionAndroid: 'location' } });
  const onBack = vi.fn();
  holdBackButton(onBack);
  await vi.waitFor(() => expect(phone.listeners).toHaveProperty(['App.backButton']));
  phone.listeners['App.backButton']?.({});
  expect(onBack).toHaveBeenCalledOnce();
});
