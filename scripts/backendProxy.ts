import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { Agent } from 'node:https';
import type { ProxyOptions } from 'vite';
import type { Settings } from './settings.ts';

/** What tells of the developer's machine. */
const ownNames = /^(origin|referer|forwarded|x-forwarded-.+)$/;

/** Where the roadside service is asked for help. */
export const roadsideCasePath = '/api/webForMobile/initiate-carpal-request-for-kvx';
export const roadsideKey = (settings: Settings) => ({ 'CarPal-API-KEY': settings.ROADSIDE_API_KEY || 'stand-in' });

/**
 * Stands between the app in a browser and the backend. Scripts may neither set "cookie" nor read "set-cookie",
 * so the two travel under names of our own on the browser's side. It also presents the client certificate,
 * and to the roadside service its key.
 */
export function backendProxy(settings: Settings): Record<string, ProxyOptions> {
  const target = settings.BACKEND_URL || `http://localhost:${settings.STAND_IN_PORT || 4010}`;
  const isStandIn = !settings.BACKEND_URL;
  return {
    '/api': {
      target,
      changeOrigin: true,
      // The stand-in's test addresses refuse what was passed on.
      xfwd: isStandIn,
      // An agent for secure connections takes no other.
      agent: target.startsWith('https:') ? clientCertificate(settings) : undefined,
      rewrite: path => path.slice('/api'.length),
      configure(proxy) {
        proxy.on('proxyReq', (request, incoming) => {
          const cookie = incoming.headers['x-app-cookie'];
          request.removeHeader('x-app-cookie');
          if (cookie) request.setHeader('cookie', cookie);
          else request.removeHeader('cookie');
          if (isStandIn) return;
          for (const name of request.getHeaderNames()) if (ownNames.test(name)) request.removeHeader(name);
        });
        proxy.on('proxyRes', (reply, incoming) => {
          redirectWithin(new URL(target).href.replace(/\/$/, ''), reply, incoming);
          const cookies = reply.headers['set-cookie'];
          delete reply.headers['set-cookie'];
          if (cookies) reply.headers['x-app-set-cookie'] = cookies[0];
          // A browser that finds its copy to be still valid would answer with the session of that time.
          if (cookies || incoming.headers['x-app-cookie']) reply.headers['cache-control'] = 'no-store';
          if (!isStandIn) keepApart(reply);
        });
      },
    },
    // This one call only: whoever reaches the app's server could else use the key for all that the service does.
    [`^/roadside${roadsideCasePath}$`]: {
      target: settings.ROADSIDE_SERVICE_URL || target,
      changeOrigin: true,
      headers: roadsideKey(settings),
      rewrite: path => path.slice('/roadside'.length),
      configure(proxy) {
        proxy.on('proxyReq', request => {
          for (const name of request.getHeaderNames()) if (ownNames.test(name)) request.removeHeader(name);
          request.removeHeader('cookie');
        });
        proxy.on('proxyRes', reply => {
          delete reply.headers.location;
          delete reply.headers['set-cookie'];
        });
      },
    },
  };
}

/**
 * A browser takes the session and what it sends along to wherever it is redirected, so only the backend may be that.
 * Pictures, for which it takes nothing along, may lie elsewhere.
 */
function redirectWithin(backend: string, { headers }: IncomingMessage, request: IncomingMessage): void {
  const asked = `${backend}${request.url}`;
  if (!headers.location || !URL.canParse(headers.location, asked)) return;
  const { href } = new URL(headers.location, asked);
  if (href.startsWith(`${backend}/`)) headers.location = `/api${href.slice(backend.length)}`;
  else if (request.method !== 'GET' || request.headers['x-app-cookie']) delete headers.location;
}

/**
 * Opened by its own address, a page or drawing that somebody has put onto the backend would else run as part of the app,
 * and read the session. What the backend itself forbids holds as well.
 */
function keepApart({ headers }: IncomingMessage): void {
  const policies = [headers['content-security-policy'], 'sandbox allow-scripts allow-forms allow-popups'];
  headers['content-security-policy'] = policies.filter(Boolean).join(', ');
}

function clientCertificate({ BACKEND_CERTIFICATE: file, BACKEND_CERTIFICATE_PASSWORD: passphrase }: Settings) {
  return file ? new Agent({ pfx: readFileSync(file), passphrase }) : undefined;
}
