import { build } from 'vite';
import { expect, test, vi } from 'vitest';
import app from '../package.json' with { type: 'json' };

test('of all that the building machine knows, only the settings of the app are published', async () => {
  vi.stubEnv('BACKEND_URL', '');
  vi.stubEnv('APP_MAP_TILES_ATTRIBUTION', 'The makers of the map');
  vi.stubEnv('APP_SECRET', 'of another program');
  vi.stubEnv('APP_API_URL_SECRET', 'of another program');
  const input = 'src/frame/configuration.ts';
  const built = await build({
    logLevel: 'silent',
    build: { write: false, rolldownOptions: { input, preserveEntrySignatures: 'strict' } },
  });
  const script = JSON.stringify(built);
  expect(script).toContain('The makers of the map');
  expect(script).toContain(app.version);
  expect(script).not.toContain('of another program');
});
