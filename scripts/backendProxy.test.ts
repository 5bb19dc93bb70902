import { createServer, type IncomingHttpHeaders, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createServer as createAppServer } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { backendProxy, roadsideCasePath } from './backendProxy.ts';

/** Answers the addresses of a backend and of the app's server before it. */
async function serve(answer: RequestListener, host = '127.0.0.1', folder = '') {
  const backend = createServer(answer);
  await new Promise<void>(resolve => backend.listen(0, host, resolve));
  const backendUrl = `http://${host}:${(backend.address() as AddressInfo).port}`;
  const app = await createAppServer({
    configFile: false,
    logLevel: 'silent',
    server: { port: 0, proxy: backendProxy({ BACKEND_URL: backendUrl + folder }) },
  });
  await app.listen();
  onTestFinished(async () => {
    await Promise.all([app.close(), backend.close()]);
  });
  return { backendUrl, appUrl: app.resolvedUrls?.local[0] ?? '' };
}

test.each([
  ['a real backend', '127.0.0.1', []],
  ['the stand-in', 'localhost', ['origin', 'referer', 'x-forwarded-for', 'x-forwarded-host']],
])('%s hears of this machine: %s %j', async (_, host, told) => {
  let received: IncomingHttpHeaders = {};
  const { backendUrl, appUrl } = await serve((request, reply) => {
    received = request.headers;
    reply.setHeader('set-cookie', 'KVX_SESSION=new').end();
  }, host);

  const own = 'http://developer.example';
  const headers = { origin: own, referer: `${own}/`, 'x-forwarded-host': own, 'x-app-cookie': 'KVX_SESSION=old' };
  const reply = await fetch(`${appUrl}api/users`, { headers });

  expect(received).toMatchObject({ host: new URL(backendUrl).host, cookie: 'KVX_SESSION=old' });
  expect(
    Object.keys(received)
      .filter(name => /^(origin|referer|x-forwarded-(for|host))$/.test(name))
      .sort(),
  ).toEqual(told);
  expect(reply.headers.get('x-app-set-cookie')).toBe('KVX_SESSION=new');
});

const session = { headers: { 'x-app-cookie': 'KVX_SESSION=old' } };
const sent = { method: 'POST', body: '{}' };
const elsewhere = 'https://elsewhere.example/x';

test.each([
  ['the session', elsewhere, null, '/api/users', session],
  ['the session', '//elsewhere.example/x', null, '/api/users', session],
  ['a password', elsewhere, null, '/api/login', sent],
  ['a call for help', elsewhere, null, `/roadside${roadsideCasePath}`, sent],
  ['nothing, for a picture', elsewhere, elsewhere, '/api/picture.png', {}],
  ['the session', 'BACKEND/me?full=1', '/api/me?full=1', '/api/users', session],
  ['the session', '/me', '/api/me', '/api/users', session],
  ['the session', 'neighbour', '/api/users/neighbour', '/api/users/7', session],
])('a browser with %s, redirected to %s, hears %s', async (_, location, heard, path, request) => {
  const { appUrl } = await serve((asked, reply) => {
    reply.writeHead(307, { location: location.replace('BACKEND', `http://${asked.headers.host}`) }).end();
  });
  const reply = await fetch(new URL(path, appUrl), { ...request, redirect: 'manual' });
  expect([reply.status, reply.headers.get('location')]).toEqual([307, heard]);
});

const apart = 'sandbox allow-scripts allow-forms allow-popups';

test.each([
  ['a real backend', '127.0.0.1', null, apart],
  ['one with rules of its own', '127.0.0.1', "default-src 'self'", `default-src 'self', ${apart}`],
  ['the stand-in', 'localhost', null, null],
])('a page of %s is kept apart from the app', async (_, host, own, policy) => {
  const { appUrl } = await serve((_, reply) => {
    if (own) reply.setHeader('content-security-policy', own);
    reply.end();
  }, host);
  expect((await fetch(`${appUrl}api/drawing.svg`)).headers.get('content-security-policy')).toBe(policy);
});

test('a backend in a folder of its site is asked, and leads on, within it', async () => {
  const { appUrl } = await serve(
    ({ url }, reply) => reply.writeHead(307, { location: `${url}/me` }).end(),
    '127.0.0.1',
    '/v1',
  );
  const reply = await fetch(`${appUrl}api/users`, { ...session, redirect: 'manual' });
  expect(reply.headers.get('location')).toBe('/api/users/me');
});
