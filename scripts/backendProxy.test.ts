import { createServer, type IncomingHttpHeaders, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createServer as createAppServer } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { backendProxy, roadsideCasePath } from './backendProxy.ts';

/** Answers the addresses of a backend and of the app's server before it. */
async function serve(answer: RequestListener, { isStandIn = false, folder = '', settings = {} } = {}) {
  const backend = createServer(answer);
  await new Promise<void>(resolve => backend.listen(0, 'localhost', resolve));
  const port = `${(backend.address() as AddressInfo).port}`;
  const backendUrl = `http://localhost:${port}`;
  const app = await createAppServer({
    configFile: false,
    logLevel: 'silent',
    server: {
      port: 0,
      proxy: backendProxy({
        ...settings,
        ...(isStandIn ? { STAND_IN_PORT: port } : { BACKEND_URL: backendUrl + folder }),
      }),
    },
  });
  await app.listen();
  onTestFinished(async () => {
    await Promise.all([app.close(), backend.close()]);
  });
  return { backendUrl, appUrl: app.resolvedUrls?.local[0] ?? '' };
}

test.each([
  ['a real backend', [], false],
  ['the stand-in', ['origin', 'referer', 'x-forwarded-for', 'x-forwarded-host'], true],
])('%s hears of this machine: %j', async (_, told, isStandIn) => {
  let received: IncomingHttpHeaders = {};
  const { backendUrl, appUrl } = await serve(
    (request, reply) => {
      received = request.headers;
      reply.setHeader('set-cookie', 'KVX_SESSION=new').end();
    },
    { isStandIn },
  );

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
  // Later it would be taken for the present session.
  expect(reply.headers.get('cache-control')).toBe('no-store');
});

test('a backend without a secure connection needs no certificate', async () => {
  const { appUrl } = await serve((_, reply) => reply.end('there'), { settings: { BACKEND_CERTIFICATE: 'client.p12' } });
  expect(await (await fetch(`${appUrl}api/users`)).text()).toBe('there');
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
  ['a real backend', null, apart, false],
  ['one with rules of its own', "default-src 'self'", `default-src 'self', ${apart}`, false],
  ['the stand-in', null, null, true],
])('a page of %s is kept apart from the app', async (_, own, policy, isStandIn) => {
  const { appUrl } = await serve(
    (_, reply) => {
      if (own) reply.setHeader('content-security-policy', own);
      reply.end();
    },
    { isStandIn },
  );
  expect((await fetch(`${appUrl}api/drawing.svg`)).headers.get('content-security-policy')).toBe(policy);
});

test('a backend in a folder of its site is asked, and leads on, within it', async () => {
  const { appUrl } = await serve(({ url }, reply) => reply.writeHead(307, { location: `${url}/me` }).end(), {
    folder: '/v1',
  });
  const reply = await fetch(`${appUrl}api/users`, { ...session, redirect: 'manual' });
  expect(reply.headers.get('location')).toBe('/api/users/me');
});
