/*
 * Runs ApiClient, its guard, the error parsing and the token store against a pretend backend, and
 * checks what is left for the caller, the session and the device. A request goes from call through
 * client to backend, which notes it in asked and replies with whatever answer holds at that
 * moment. The secrets map belongs to the device and not to a client, so a second client with a
 * store of its own plays a restart or another tab. Tests about late replies bring their own
 * sender, which holds the reply back until the session has changed. User, answer and device are
 * shared by the tests and put back before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { emptyUserProfile, userProfileFromJson } from '#data/models/user.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { ownerApp } from '#platform/analytics.ts';
import type { HttpReply, HttpRequest } from '#platform/http.ts';
import { ApiClient } from './ApiClient.ts';
import { mayHaveBeenDone } from './failures.ts';
import { ignoreReply, signingIn } from './requests.ts';
import { SessionTokenStore } from './SessionTokenStore.ts';

/**
 * The mock factories below are moved above the imports, so the state they close over has to be
 * created just as early, which vi.hoisted does.
 */
const device = vi.hoisted(() => ({ isOffline: false, secrets: new Map<string, string>() }));
vi.mock('#platform/connection.ts', () => ({ isOffline: async () => device.isOffline }));
vi.mock('#platform/secureStore.ts', () => ({
  secureStore: {
    isShared: true,
    read: async (key: string) => device.secrets.get(key) ?? null,
    write: async (key: string, value: string) => void device.secrets.set(key, value),
    remove: async (key: string) => void device.secrets.delete(key),
  },
}));

// The stub has clearUserLocalData and nothing else, and the cast hides that from the type checker.
// A test that leads the cubit to another method of the repository fails with a TypeError.
registerSingle(
  UserDataCubit,
  () => new UserDataCubit({ clearUserLocalData: async () => {} } as UserRepository, () => null),
);
registerSingle(SessionTokenStore, () => new SessionTokenStore());

/** What the backend is asked, and what it answers next. */
let asked: HttpRequest[] = [];
/**
 * Read when the request reaches the backend, not when the test asks, so a test may change it
 * between two calls.
 */
let answer: HttpReply;

async function backend(request: HttpRequest): Promise<HttpReply> {
  asked.push(request);
  return answer;
}

const client = (tokens = new SessionTokenStore()) => new ApiClient(tokens, backend);
/**
 * The reader needs a name to trim. For an empty body it throws, which is how the row with status
 * 200 and {} ends as an unexpected failure although the backend reported success.
 */
const call = (api = client(), path = '/users', isForEverybody = false) =>
  api.ask({ method: 'GET', path, isForEverybody, read: body => JSON.parse(JSON.stringify(body)).name.trim() });

beforeEach(async () => {
  await get(UserDataCubit).resetSignedOutUser();
  asked = [];
  answer = { status: 200, body: { name: ' x ' } };
  device.isOffline = false;
  device.secrets.clear();
});

const sorry = 'Sorry, unable to process the request';
const vinError = { message: 'No car', code: 'invalid_vin', family: 'Tiravon', url: 'https://v.example' };

// Rows list just the fields they care about, as toMatchObject ignores the rest. 504 is not among
// the statuses written out in the guard, so its coded failure rests on timeOuts, while 503 stays
// unexpected. In the last row the request belongs to a session, so the 401 takes the path that
// ends it: nobody is signed in, the message 'Who?' stays, and the code is dropped.
test.each<[status: number, body: unknown, failure: object]>([
  [200, {}, { kind: 'unexpected', message: sorry, serverLikelyDown: false, status: 200 }],
  [204, {}, { kind: 'unexpected', message: sorry }],
  [503, {}, { kind: 'unexpected', message: sorry, serverLikelyDown: false, status: 503 }],
  [522, {}, { kind: 'unexpected', serverLikelyDown: true }],
  [400, ['One', 'Two'], { kind: 'server', message: 'One \nTwo \n', code: null }],
  [400, 'no JSON', { kind: 'server', message: 'Request Failed', code: null, status: 400 }],
  [504, '', { kind: 'server', status: 504 }],
  [422, { message: 'Taken', code: 7 }, { kind: 'server', message: 'Taken', code: '7' }],
  [
    422,
    { errors: { message: 'Gone', code: 'Unprocessable vin' } },
    { kind: 'vinLookup', message: 'Gone', family: null },
  ],
  [404, { errors: { message: 'Outer', vin: [vinError] } }, { kind: 'vinLookup', ...vinError }],
  [404, { errors: { code: 'x', vin: ['text', 1] } }, { kind: 'server', message: 'Request Failed', code: 'x' }],
  [
    422,
    { status: 'error', code: 'Not Found', errors: { password: ['The current password is wrong.'] } },
    { kind: 'server', message: 'The current password is wrong.' },
  ],
  [422, { message: 'Please check.', errors: { name: ['Too short, sorry.'] } }, { message: 'Too short, sorry.' }],
  [422, { message: 'Please check.', errors: { name: ['Taken'] } }, { message: 'Please check.' }],
  [422, { message: 'Name is too short', errors: { name: ['is too short'] } }, { message: 'Name is too short' }],
  [422, { message: 'Validation failed', errors: { name: ['is too short'] } }, { message: 'is too short' }],
  [422, { status: 422, error: 'Unprocessable Entity' }, { message: 'Request Failed' }],
  [400, { message: 'Too Many Requests' }, { message: 'Request Failed' }],
  [404, { title: 'Not Found', detail: 'It has expired.' }, { message: 'It has expired.' }],
  [400, { errors: ['It has expired.'] }, { message: 'It has expired.' }],
  [400, [{ detail: 'It has expired.' }], { message: 'It has expired.' }],
  // Else it would pass for a refusal of what was asked.
  [401, { message: 'Who?', code: 'signed_out' }, { kind: 'server', message: 'Who?', code: null }],
])('a reply %j %j ends in its failure', async (status, body, failure) => {
  answer = { status, body };
  expect(await call()).toMatchObject({ ok: false, failure });
});

test('without a connection nothing is sent', async () => {
  device.isOffline = true;
  expect(await call()).toMatchObject({ ok: false, failure: { message: 'Internet connection is not available' } });
  // The guard asks for the connection before it runs the call, so the request must not even reach
  // the backend.
  expect(asked).toEqual([]);
});

test('a refused session is raised and lowered once for every listener', async () => {
  const heard: boolean[] = [];
  const stop = get(UserDataCubit).subscribe(({ isSessionTimeOut }) => heard.push(isSessionTimeOut));
  answer = { status: 401, body: {} };
  await call(client(get(SessionTokenStore)));
  stop();
  // Both changes have to arrive, in this order. A listener that heard no false would take the
  // session for timed out from then on.
  expect(heard).toEqual([true, false]);
});

test.each([200, 401, 422])('an answer %i to a former session tells nobody anything', async status => {
  const tokens = get(SessionTokenStore);
  // Does nothing until the request has reached the sender, which then puts the real release here.
  let reply = () => {};
  const api = new ApiClient(tokens, async request => {
    await new Promise<void>(resolve => {
      reply = resolve;
    });
    return backend(request);
  });
  const heard: boolean[] = [];
  const stop = get(UserDataCubit).subscribe(({ isSessionTimeOut }) => heard.push(isSessionTimeOut));
  answer = { status, body: { name: 'Layla', message: 'No' } };

  const asked = call(api);
  // Lets the request get as far as the sender. Without this turn the session would end before
  // anything was sent, and reply would still be the empty function.
  await new Promise(setImmediate);
  // Ends the session while the request is under way. The caller gets a failure with an empty
  // message at once, although the backend has not replied yet.
  await tokens.removeSessionToken();
  // Whoever asked waits no longer.
  expect(await asked).toEqual({ ok: false, failure: { kind: 'server', message: '', code: null } });
  // Somebody is signed in again before the old reply comes, so a 401 taken for the new session
  // would show up in heard as true.
  get(UserDataCubit).setSignedInUser(8, emptyUserProfile);
  reply();
  // The caller was answered long ago, so there is no promise left to wait for. This turn gives the
  // late reply time to be worked through before listening stops.
  await new Promise(setImmediate);
  stop();
  expect(heard).not.toContain(true);
});

test.each([
  [200, false],
  [200, true],
  [401, false],
])('an answer %i to what was asked before a sign-in leaves the new session alone', async (status, isForEverybody) => {
  const tokens = get(SessionTokenStore);
  await tokens.saveSessionToken('KVX_SESSION=stranger');
  let reply = (_: HttpReply) => {};
  // The sign-in is answered at once and any other request is held, so the older request gets its
  // reply after the newer one.
  const api = new ApiClient(tokens, async ({ url }) =>
    url.endsWith('/sign_in')
      ? { status: 200, body: {}, setCookie: 'KVX_SESSION=layla' }
      : new Promise(resolve => {
          reply = resolve;
        }),
  );
  const heard = vi.fn();
  const late = api.ask({ method: 'GET', path: '/x', read: () => undefined, isForEverybody });
  expect(await api.ask(signingIn('/sign_in', {}, () => 'Layla'))).toMatchObject({ value: 'Layla' });
  // Listening starts after the sign-in, so that changes made by the sign-in itself don't count.
  const stop = get(UserDataCubit).subscribe(heard);
  reply({ status, body: {}, setCookie: 'KVX_SESSION=stranger' });
  await late;
  await new Promise(setImmediate);
  stop();
  expect(heard).not.toHaveBeenCalled();
  // The late reply carried the stranger's cookie. Had it been stored, the new user would go on in
  // the stranger's session.
  expect(await tokens.readSessionToken()).toBe('KVX_SESSION=layla');
});

test('who has asked to sign in leaves the session alone in which somebody else has come in meanwhile', async () => {
  const tokens = new SessionTokenStore();
  const replies: ((reply: HttpReply) => void)[] = [];
  const api = new ApiClient(tokens, () => new Promise(resolve => replies.push(resolve)));
  const signIn = (name: string) => api.ask(signingIn('/sign_in', {}, () => name));
  const [anna, carla] = [signIn('Anna'), signIn('Carla')];
  // Replies are picked by the order of sending, 0 for Anna and 1 for Carla, so both requests must
  // be out before either is answered.
  await vi.waitFor(() => expect(replies).toHaveLength(2));
  replies[1]?.({ status: 200, body: {}, setCookie: 'KVX_SESSION=carla' });
  expect(await carla).toMatchObject({ value: 'Carla' });
  replies[0]?.({ status: 200, body: {}, setCookie: 'KVX_SESSION=anna' });
  // Anna's sign-in was accepted by the backend, yet it ends as a failure without words: Carla's
  // session began in the meantime and must not be replaced.
  expect(await anna).toMatchObject({ failure: { message: '' } });
  expect(await tokens.readSessionToken()).toBe('KVX_SESSION=carla');
});

test.each(['<!DOCTYPE html><title>Back soon</title>', '\n<html lang="en">'])(
  'a page in place of the answer says nothing: %s',
  async body => {
    answer = { status: 200, body };
    // ignoreReply never looks at the body, so the failure can't come from the reader. The page has
    // to be recognised before that, even with status 200.
    const result = await client().ask({ method: 'POST', path: '/x', read: ignoreReply });
    expect(!result.ok && mayHaveBeenDone(result.failure)).toBe(true);
  },
);

test('what says the same to everybody outlives the session', async () => {
  const tokens = new SessionTokenStore();
  const api = new ApiClient(tokens, async request => {
    // The session ends between sending and answering. For a request in a user's name that would be
    // a failure, but this one belongs to nobody's session and still yields 1.
    await tokens.removeSessionToken();
    return backend(request);
  });
  expect(await api.ask({ method: 'GET', path: '/x', read: () => 1, isForEverybody: true })).toMatchObject({ value: 1 });
});

// The first reader fails with an error that knows its place, which is reported as it is. The
// second parses 'x123456', and the engine may quote that text in the message, so the guard puts
// '...' in place of the message within the stack.
test.each([
  ['a record', userProfileFromJson, 'UserProfile: id'],
  ['anything else', (body: unknown) => JSON.parse(`x${Object(body).id}`), 'SyntaxError: ...'],
])('%s that can not be read is reported without what it says', async (_, read, place) => {
  answer = { status: 200, body: { id: [123456] } };
  expect(await client().ask({ method: 'GET', path: '/x', read })).toMatchObject({ failure: { message: sorry } });
  const report = JSON.stringify(ownerApp.crashReports.at(-1));
  expect(report).toContain(place);
  expect(report).not.toContain('123456');
});

test('the session cookie is kept, goes out in the name of its user only, and outlives a restart', async () => {
  const api = client();
  answer = { ...answer, setCookie: 'KVX_SESSION=abc; Path=/; HttpOnly' };
  await call(api);
  answer = { ...answer, setCookie: 'tracking=1' };
  await call(api);
  await call(api, 'https://elsewhere.example/cases');
  await call(api, '/countries', true);
  await call();
  // In order: nothing is known yet; the cookie of the first reply goes out; another host gets
  // none; a request for everybody gets none; a new client finds the cookie on the device. That the
  // last one is still abc also shows that the tracking cookie has not replaced it.
  expect(asked.map(({ headers }) => headers.cookie ?? null)).toEqual([
    null,
    'KVX_SESSION=abc',
    null,
    null,
    'KVX_SESSION=abc',
  ]);
});

test('an answer renews the session of its own tab only', async () => {
  const [visitor, layla] = [client(), client()];
  // Lets the next reply bring the given cookie and answers what the device holds afterwards,
  // whichever client has asked.
  const kept = async (value: string, request: () => Promise<unknown>) => {
    answer = { ...answer, setCookie: `KVX_SESSION=${value}` };
    await request();
    return device.secrets.get('KVX_TOKEN');
  };
  expect(await kept('visitor', () => call(visitor))).toBe('KVX_SESSION=visitor');
  expect(await kept('layla', () => layla.ask(signingIn('/sign_in', {}, () => 'Layla')))).toBe('KVX_SESSION=layla');
  // The visitor's tab still lives in its old session. Its renewal must not push out the session
  // that has since been stored for Layla.
  expect(await kept('visitor-2', () => call(visitor))).toBe('KVX_SESSION=layla');
  expect(await kept('layla-2', () => call(layla))).toBe('KVX_SESSION=layla-2');
  // She has opened two tabs, and the device holds what the last answer brought.
  const second = client();
  await call(second);
  get(UserDataCubit).setSignedInUser(8, emptyUserProfile);
  // The device now names the same user as the one signed in here. That lets both tabs renew in
  // turns, although each finds a cookie that the other one has written.
  device.secrets.set('logged_in_id', '8');
  expect(await kept('layla-3', () => call(layla))).toBe('KVX_SESSION=layla-3');
  expect(await kept('layla-4', () => call(second))).toBe('KVX_SESSION=layla-4');
  expect(await kept('layla-5', () => call(layla))).toBe('KVX_SESSION=layla-5');
  // What is still answered in a tab that has yet to hear of it brings nobody's session back.
  device.secrets.delete('KVX_TOKEN');
  expect(await kept('layla-6', () => call(second))).toBeUndefined();
  // Another user's id stands on the device, so Layla's renewal has to leave his cookie alone.
  device.secrets.set('KVX_TOKEN', 'KVX_SESSION=omar').set('logged_in_id', '9');
  expect(await kept('layla-7', () => call(layla))).toBe('KVX_SESSION=omar');
});

test('the device keeps the last of several cookies that come at once, and none after the sign-out', async () => {
  const tokens = new SessionTokenStore();
  await tokens.saveSessionToken('KVX_SESSION=1');
  // Three renewals start without waiting for one another, and the write of the last one must be
  // the last to land.
  await Promise.all(['2', '3', '4'].map(n => tokens.renewSessionToken(`KVX_SESSION=${n}`)));
  expect(device.secrets.get('KVX_TOKEN')).toBe('KVX_SESSION=4');
  // Deliberately not awaited: the removal has to win even over a write that is still under way.
  void tokens.renewSessionToken('KVX_SESSION=5');
  await tokens.removeSessionToken();
  expect(device.secrets.get('KVX_TOKEN')).toBeUndefined();
  // A start that hasn't asked for anything yet signs out as well.
  device.secrets.set('KVX_TOKEN', 'KVX_SESSION=6');
  await new SessionTokenStore().removeSessionToken();
  expect(device.secrets.get('KVX_TOKEN')).toBeUndefined();
});

test('a key store that can not be read for a moment is read again', async () => {
  const api = client();
  await call(api);
  // The first call found nothing. The store may not remember that as an answer, or this cookie
  // would go unnoticed until a restart.
  device.secrets.set('KVX_TOKEN', 'KVX_SESSION=abc');
  await call(api);
  expect(asked.map(({ headers }) => headers.cookie ?? null)).toEqual([null, 'KVX_SESSION=abc']);
});

test('a reply that arrives after signing out does not bring the session back', async () => {
  const tokens = new SessionTokenStore();
  await tokens.saveSessionToken('KVX_SESSION=old');
  const api = new ApiClient(tokens, async request => {
    // Signs out after the request has gone out and before its reply is handled, so the renewed
    // cookie arrives for a session that has ended.
    await tokens.removeSessionToken();
    answer = { ...answer, setCookie: 'KVX_SESSION=renewed' };
    return backend(request);
  });
  await call(api);
  expect(await tokens.readSessionToken()).toBeNull();
});
