/*
 * Serves the built gallery and points the tests at it. The server starts once per worker, its
 * address becomes the base URL, and `open` relies on that with its relative path.
 */
import type { Locator, Page } from '@playwright/test';
import { preview } from 'vite';
import { test as appTest } from './app.ts';
import { builtFor } from './build.ts';

/** Shows the controls on the development page instead of the app. */
export const test = appTest.extend<object, { gallery: string }>({
  gallery: [
    async ({ servers: _ }, use) => {
      const build = { outDir: builtFor('gallery') };
      // Port 0 lets the system choose a free one, so workers side by side don't collide.
      const server = await preview({ logLevel: 'error', build, preview: { port: 0, strictPort: false } });
      await use(server.resolvedUrls?.local[0] ?? '');
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ gallery }, use) => use(gallery),
});

export const open = (page: Page, group: string, settings = '') => page.goto(`/gallery.html?group=${group}&${settings}`);

/**
 * Exact, or "Message" would also match "Long message".
 */
export const button = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true });
