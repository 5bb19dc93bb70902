import { existsSync } from 'node:fs';
import { defineConfig } from '@playwright/test';

if (existsSync('.env')) process.loadEnvFile();
// No test may reach a real one.
process.env.BACKEND_URL = '';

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
