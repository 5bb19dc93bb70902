import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { faultOf, readSettings } from './settings.ts';

test('a password is read as it is written, and the environment goes before the file', () => {
  const [project, folder] = [process.cwd(), mkdtempSync(join(tmpdir(), 'settings-'))];
  onTestFinished(() => {
    process.chdir(project);
    rmSync(folder, { recursive: true });
    vi.unstubAllEnvs();
  });
  vi.stubEnv('ROADSIDE_API_KEY', '');
  vi.stubEnv('BACKEND_CERTIFICATE_PASSWORD', undefined);
  writeFileSync(join(folder, '.env'), 'BACKEND_CERTIFICATE_PASSWORD="pa$$word$HOME#1"\nROADSIDE_API_KEY=real\n');
  process.chdir(folder);
  expect(readSettings()).toMatchObject({ BACKEND_CERTIFICATE_PASSWORD: 'pa$$word$HOME#1', ROADSIDE_API_KEY: '' });
});

const BACKEND_URL = 'https://api.example';
const unopened = "BACKEND_CERTIFICATE can't be opened";

test.each([
  [{ BACKEND_URL, APP_API_URL: '/api', BACKEND_CERTIFICATE: '' }, undefined],
  [{ BACKEND_URL: 'http://localhost:3000', BACKEND_CERTIFICATE: 'missing.p12' }, undefined],
  [{ BACKEND_URL: 'api.example' }, 'BACKEND_URL has to begin with "https://".'],
  [{ ROADSIDE_SERVICE_URL: 'help.example' }, 'ROADSIDE_SERVICE_URL has to begin with "https://".'],
  [{ BACKEND_URL, BACKEND_CERTIFICATE: 'missing.p12' }, expect.stringContaining(unopened)],
  [{ BACKEND_URL, BACKEND_CERTIFICATE: 'package.json' }, expect.stringContaining(unopened)],
])('with %j, the start says: %s', (settings, said) => {
  expect(faultOf(settings)).toEqual(said);
});
