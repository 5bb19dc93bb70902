import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createServer as createAppServer } from 'vite';
import { expect, test } from 'vitest';
import { backendProxy } from './backendProxy.ts';

test.each([
  ['a real backend', '127.0.0.1', []],
  ['the stand-in', 'localhost', ['origin', 'referer', 'x-forwarded-for', 'x-forwarded-host']],
])('%s hears of this machine: %s %j', async (_, host, told) => {
  let received: IncomingHttpHeaders = {};
  const backend = createServer((request, reply) => {
    received = request.headers;
    reply.setHeader('set-cookie', 'KVX_SESSION=new').end();
  });
  await new Promise<void>(resolve => backend.listen(0, host, resolve));
  const address = `${host}:${(backend.address() as AddressInfo).port}`;
  const app = await createAppServer({
    configFile: false,
    logLevel: 'silent',
    server: { port: 0, proxy: backendProxy({ BACKEND_URL: `http://${address}` }) },
  });
  await app.listen();

  const own = 'http://developer.example';
  const headers = { origin: own, referer: `${own}/`, 'x-forwarded-host': own, 'x-app-cookie': 'KVX_SESSION=old' };
  const reply = await fetch(`${app.resolvedUrls?.local[0]}api/users`, { headers });
  await Promise.all([app.close(), backend.close()]);

  expect(received).toMatchObject({ host: address, cookie: 'KVX_SESSION=old' });
  expect(
    Object.keys(received)
      .filter(name => /^(origin|referer|x-forwarded-(for|host))$/.test(name))
      .sort(),
  ).toEqual(told);
  expect(reply.headers.get('x-app-set-cookie')).toBe('KVX_SESSION=new');
});
