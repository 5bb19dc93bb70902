import type { Page } from '@playwright/test';
import { createServer } from 'vite';
import type { RouteArgs } from '../src/frame/navigation/routeArgs.ts';
import type { RoutePath } from '../src/frame/navigation/routes.ts';
import { test as base } from './app.ts';

/** Tests that reach into the app for what has no way in of its own: its modules come one by one, not built. */
export const test = base.extend<object, { modules: string }>({
  modules: [
    // The backend's address is set once the servers run.
    async ({ servers: _ }, use) => {
      const server = await createServer({ logLevel: 'error', server: { port: 0, strictPort: false } });
      await server.listen();
      await use(server.resolvedUrls?.local[0] ?? '');
      await server.close();
    },
    { scope: 'worker' },
  ],

  baseURL: async ({ modules }, use) => use(modules),
});

/** Opens a page of the app above the present one. What it closes with is kept in `window.closedWith`. */
export async function pushRoute<Path extends RoutePath>(page: Page, path: Path, args: RouteArgs[Path]): Promise<void> {
  await page.evaluate(
    async ([path, args]) => {
      const load = (module: string) => import(module);
      const { get } = await load('/src/frame/locator.ts');
      const { NavigationService } = await load('/src/frame/navigation/NavigationService.ts');
      Object.assign(window, { closedWith: undefined });
      const closed: Promise<unknown> = get(NavigationService).pushRoute(path, args);
      void closed.then(closedWith => Object.assign(window, { closedWith }));
    },
    [path, args] as const,
  );
}
