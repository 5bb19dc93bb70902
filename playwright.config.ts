import { defineConfig } from '@playwright/test';
import { readSettings, settingNames } from './scripts/settings.ts';

const settings = readSettings();
// No test may reach a real service. What is only deleted comes back with the next look into `.env`.
for (const name of settingNames) if (name !== 'CHROMIUM') settings[name] = '';

/** The browser tests drive the built app against the stand-in backend, each worker with an app and backend of its own. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.test.ts',
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  // More of them end little sooner on eight cores, and leave each test less room before its time limit.
  workers: 3,
  // Recording costs a sixth of the time, so only what has failed runs again with it. It stays a failure.
  retries: 1,
  failOnFlakyTests: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list']],
  timeout: 60_000,
  expect: { timeout: 10_000 },
  use: {
    locale: 'en-GB',
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    trace: 'on-first-retry',
  },
});
