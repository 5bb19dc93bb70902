import axios, { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import { ApiClient } from './ApiClient.ts';
import { logRequests } from './requestLog.ts';
import { SessionTokenStore } from './SessionTokenStore.ts';

let printed: string[] = [];
let reply: { status: number; data: unknown };

const http = axios.create({
  baseURL: 'https://api.test',
  async adapter(config) {
    const response = { ...reply, statusText: 'Said', headers: {}, config } as AxiosResponse;
    if (reply.status < 300) return response;
    throw new AxiosError('Refused', AxiosError.ERR_BAD_REQUEST, config, null, response);
  },
});
// As the session's cookie is added.
http.interceptors.request.use(async request => {
  request.headers.set('cookie', 'SECRET');
  return request;
});
logRequests(http);

beforeEach(() => {
  printed = [];
  vi.spyOn(console, 'log').mockImplementation(line => printed.push(line));
});

const form = new FormData();
form.set('user[password]', 'SECRET');
form.set('user[city]', 'SECRET');
form.set('picture', new File(['1234'], 'car.png'));
const link = 'https://shop.test/?a=open&session_token=SECRET&b=1#id_token=SECRET';

test.each<[string, AxiosRequestConfig, unknown, string[]]>([
  ['headers', { headers: { 'CarPal-API-KEY': 'SECRET' } }, {}, ['╟ cookie: ********', '╟ CarPal-API-KEY: ********']],
  ['the query', { params: { count: 5, otp: 'SECRET' } }, {}, ['║  https://api.test/x?count=5&otp=********']],
  ['a written address', { url: '/x?Password=SECRET&count=5' }, {}, ['║  https://api.test/x?Password=********&count=5']],
  [
    'a body',
    { method: 'post', data: { email_otp: 123456, google_id: 'SECRET', user: { newPassword: 'SECRET', age: 4 } } },
    {},
    ['╟ email_otp: ********', '╟ google_id: ********', '╟ user: {"newPassword":"********","age":4}'],
  ],
  ['a form', { method: 'post', data: form }, {}, ['╟ user[password]: ********', '╟ picture: car.png (4 bytes)']],
  ['a reply', {}, { cars: [{ facebook_id: 'SECRET', id: 3 }] }, ['║                 facebook_id: "********",']],
  [
    'a profile',
    { params: { phone_number: 'SECRET', vin: 'SECRET' } },
    { first_name: 'SECRET', email: 'SECRET', city: 'SECRET', cars: [{ plate: 'SECRET' }], email_editable: true },
    ['║         email_editable: true'],
  ],
  ['a position', { params: { latitude: 123456 } }, { location: { lat: 123456 } }, ['╟ latitude: ********']],
  ['a link in a reply', {}, link, ['║ https://shop.test/?a=open&session_token=********&b=1#id_token=********']],
])('secrets in %s are masked, whatever the answer', async (_, request, data, expected) => {
  for (const status of [200, 422]) {
    printed = [];
    reply = { status, data };
    await http.request({ url: '/x', ...request }).catch(error => expect(error.response.status).toBe(422));
    expect(printed).toEqual(expect.arrayContaining(expected));
    expect(printed.join('\n')).not.toMatch(/SECRET|123456/);
  }
});

test('a reply is framed, and a text too long for its line goes on several', async () => {
  reply = { status: 200, data: { id: 3, name: 'One\nTwo', note: 'x'.repeat(100) } };
  await http.request({ url: '/x' });
  const bar = `╚${'═'.repeat(90)}╝`;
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

test('developers see the very first request', async () => {
  vi.stubEnv('MODE', 'development');
  const api = new ApiClient(new SessionTokenStore(), async config => ({
    ...reply,
    statusText: '',
    headers: {},
    config,
  }));
  await api.send({ method: 'GET', path: 'https://backend.example/force_update', read: body => body });
  vi.unstubAllEnvs();
  expect(printed.join('\n')).toMatch(/Request ║ GET \n.+force_update/);
});
