import type { ProxyOptions } from 'vite';

/**
 * Stands between the app in a browser and the backend. Scripts may neither set "cookie" nor read "set-cookie",
 * so the two travel under names of our own on the browser's side.
 */
export function backendProxy(settings: Record<string, string | undefined>): Record<string, ProxyOptions> {
  const target = settings.BACKEND_URL || `http://localhost:${settings.STAND_IN_PORT || 4010}`;
  return {
    '/api': {
      target,
      changeOrigin: true,
      rewrite: path => path.slice('/api'.length),
      configure(proxy) {
        proxy.on('proxyReq', (request, incoming) => {
          const cookie = incoming.headers['x-app-cookie'];
          request.removeHeader('x-app-cookie');
          if (cookie) request.setHeader('cookie', cookie);
          else request.removeHeader('cookie');
        });
        proxy.on('proxyRes', reply => {
          const cookies = reply.headers['set-cookie'];
          delete reply.headers['set-cookie'];
          if (cookies) reply.headers['x-app-set-cookie'] = cookies[0];
        });
      },
    },
  };
}
