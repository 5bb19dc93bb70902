import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from './refusal.ts';
import { initialData, type Store } from './store.ts';
import { untidy } from './untidy.ts';
import { bodyOf } from './values.ts';

/** What the real backend would never answer: a look behind the scenes for tests and curious people. */
export function standInRoutes(app: FastifyInstance, store: Store): void {
  app.addHook('preHandler', async request => {
    // An address can be written in several ways, so the route tells what is asked for.
    if (request.routeOptions.url?.startsWith('/stand-in/')) return refuseStrangers(request);
    const path = request.url.split('?')[0] ?? '';
    if (/^\/(pictures|pages|vi|map|push)\//.test(path)) return;
    store.data.requests.push({
      method: request.method,
      path,
      query: masked(request.query),
      body: masked(request.body),
    });
  });

  app.addHook('preSerialization', async (request, _reply, answer) => {
    const isOwn = request.routeOptions.url?.startsWith('/stand-in/');
    return store.data.facts.untidy && !isOwn ? untidy(answer) : answer;
  });

  app.get('/stand-in/codes', () => store.data.newestCodes);
  app.get('/stand-in/requests', () => store.data.requests);

  app.post('/stand-in/reset', () => {
    store.data = initialData(store.brand);
    return {};
  });

  app.post('/stand-in/facts', request => {
    const { facts } = store.data;
    const changes = bodyOf(request);
    const unknown = Object.keys(changes).find(name => !Object.hasOwn(facts, name));
    if (unknown) throw new Refusal(422, 'unknown_fact', `There is no fact "${unknown}": ${Object.keys(facts)}.`);
    return Object.assign(facts, changes);
  });
}

/** The server listens on loopback only; a web page that renames its own address to loopback still shows its name. */
function refuseStrangers(request: FastifyRequest): void {
  const isLocal = ['localhost', '127.0.0.1', '[::1]', '::1'].includes(request.hostname);
  if (!isLocal || request.headers['x-forwarded-for']) {
    throw new Refusal(404, 'no_route', 'Only this machine may ask that.');
  }
}

const secretNames = /password$|password_token|session_token|facebook_token/;

const masked = (values: unknown): unknown =>
  typeof values === 'object' && values !== null
    ? Object.fromEntries(
        Object.entries(values).map(([name, value]) => [name, value && secretNames.test(name) ? '***' : value]),
      )
    : (values ?? null);
