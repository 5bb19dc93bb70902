/*
 * Starts one server per test file, resets its data before each test and offers helpers that talk
 * to it over HTTP. The helpers read the address when called, so they work only inside tests and
 * hooks.
 */
import { afterAll, beforeAll, beforeEach } from 'vitest';
import type { Brand } from './data/brand.ts';
import { demoPassword, startStandIn } from './server.ts';

/** For the tests of one file: a stand-in of their own, as on the first day before each of them. */
export function testStandIn(brand: Brand = 'vesmar') {
  let backend: Awaited<ReturnType<typeof startStandIn>>;
  beforeAll(async () => {
    // Port 0 lets the system pick a free one, so test files can run at the same time.
    backend = await startStandIn({ port: 0, brand, quiet: true });
  });
  afterAll(() => backend.close());
  beforeEach(() => ask('POST', '/stand-in/reset'));

  async function ask(method: string, path: string, body?: object, cookie = '') {
    // For a form, fetch has to set the content type itself, as it adds the boundary.
    const isForm = body instanceof FormData;
    const reply = await fetch(backend.url + path, {
      method,
      headers: isForm ? { cookie } : { cookie, 'content-type': 'application/json' },
      body: isForm ? body : body && JSON.stringify(body),
    });
    // Keeps only the name and value, ready to be passed back as the cookie.
    const [session = ''] = reply.headers.get('set-cookie')?.split(';') ?? [];
    return { status: reply.status, session, body: await reply.json() };
  }

  const newestCode = async (receiver: string) => (await ask('GET', '/stand-in/codes')).body[receiver];

  /** As a browser does, without the app. */
  const send = (path: string, options: RequestInit = {}) =>
    fetch(backend.url + path, { redirect: 'manual', ...options });

  // The first call has a code issued, the second sends it along; its answer carries the session.
  async function signIn(email: string, password = demoPassword) {
    await ask('POST', '/sign_in', { email, password });
    return ask('POST', '/sign_in', { email, password, otp: await newestCode(email) });
  }

  return { ask, newestCode, signIn, fetch: send };
}
