/*
 * Checks what the request log prints: that private values are masked wherever they occur, and how
 * replies are laid out. The console is replaced by the list printed, ask sends through the logging
 * wrapper, and the reply is whatever the test has put in reply. The last test goes through
 * ApiClient instead, to see that the log is in use in development.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { HttpRequest } from '#platform/http.ts';
import { ApiClient } from './ApiClient.ts';
import { logged } from './requestLog.ts';
import { SessionTokenStore } from './SessionTokenStore.ts';

vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));

let printed: string[] = [];
let reply: { status: number; body: unknown };

const send = logged(async () => ({ ...reply, statusText: 'Said' }));
/**
 * Each request carries a secret cookie unless a row brings its own headers, so every row checks
 * the headers along the way.
 */
const ask = (request: Partial<HttpRequest> = {}) =>
  send({ method: 'GET', url: 'https://api.test/x', query: {}, headers: { cookie: 'SECRET' }, ...request });

beforeEach(() => {
  printed = [];
  vi.spyOn(console, 'log').mockImplementation(line => printed.push(line));
});

const form = new FormData();
form.set('user[password]', 'SECRET');
form.set('user[city]', 'SECRET');
// The content is four characters long, hence the '(4 bytes)' expected below.
form.set('picture', new File(['1234'], 'car.png'));
const link = 'https://shop.test/?a=open&session_token=SECRET&b=1#id_token=SECRET';

test.each<[string, Partial<HttpRequest>, unknown, string[]]>([
  [
    'headers',
    { headers: { cookie: 'SECRET', 'CarPal-API-KEY': 'SECRET' } },
    {},
    ['╟ cookie: ********', '╟ CarPal-API-KEY: ********'],
  ],
  ['the query', { query: { count: 5, otp: 'SECRET' } }, {}, ['║  https://api.test/x?count=5&otp=********']],
  [
    'a written address',
    { url: 'https://api.test/x?Password=SECRET&count=5' },
    {},
    ['║  https://api.test/x?Password=********&count=5'],
  ],
  [
    'a body',
    { method: 'POST', body: { email_otp: 123456, google_id: 'SECRET', user: { newPassword: 'SECRET', age: 4 } } },
    {},
    ['╟ email_otp: ********', '╟ google_id: ********', '╟ user: {"newPassword":"********","age":4}'],
  ],
  ['a form', { method: 'POST', body: form }, {}, ['╟ user[password]: ********', '╟ picture: car.png (4 bytes)']],
  ['a reply', {}, { cars: [{ facebook_id: 'SECRET', id: 3 }] }, ['║                 facebook_id: "********",']],
  [
    'a profile',
    { query: { phone_number: 'SECRET', vin: 'SECRET' } },
    { first_name: 'SECRET', email: 'SECRET', city: 'SECRET', cars: [{ plate: 'SECRET' }], email_editable: true },
    ['║         email_editable: true'],
  ],
  ['a position', { query: { latitude: 123456 } }, { location: { lat: 123456 } }, ['╟ latitude: ********']],
  ['a link in a reply', {}, link, ['║ https://shop.test/?a=open&session_token=********&b=1#id_token=********']],
])('secrets in %s are masked, whatever the answer', async (_, request, body, expected) => {
  // Successes and refusals are printed by different branches, and both have to mask the body.
  for (const status of [200, 422]) {
    printed = [];
    reply = { status, body };
    await ask(request);
    expect(printed).toEqual(expect.arrayContaining(expected));
    // The digits stand for secrets that are numbers, which a mask for texts alone would let
    // through.
    expect(printed.join('\n')).not.toMatch(/SECRET|123456/);
  }
});

test('a reply is framed, and a text too long for its line goes on several', async () => {
  reply = { status: 200, body: { id: 3, name: 'One\nTwo', note: 'x'.repeat(100) } };
  await ask();
  const bar = `╚${'═'.repeat(90)}╝`;
  // Cuts off the block of the request. The note has 102 characters with its quotes, and at the
  // second level a line has room for 82: the opening quote and 81 letters, then 19 letters and the
  // closing quote.
  expect(printed.slice(printed.indexOf('╔╣ Response ║ GET ║ Status: 200 Said'))).toEqual([
    '╔╣ Response ║ GET ║ Status: 200 Said',
    '║  https://api.test/x',
    bar,
    '╔ Body',
    '║',
    '║    {',
    '║         id: 3,',
    '║         name: "One Two",',
    `║         "${'x'.repeat(81)}`,
    `║         ${'x'.repeat(19)}"`,
    '║    }',
    '║',
    bar,
  ]);
});

test('developers see every request that the app sends', async () => {
  // Set before the client is made, and taken back before the check, so that a failing check
  // doesn't leave the mode behind.
  vi.stubEnv('MODE', 'development');
  const api = new ApiClient(new SessionTokenStore(), async () => reply);
  await api.ask({ method: 'GET', path: 'https://backend.example/force_update', read: body => body });
  vi.unstubAllEnvs();
  expect(printed.join('\n')).toMatch(/Request ║ GET \n.+force_update/);
});
