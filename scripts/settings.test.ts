import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { faultOf, readSettings, settingNames } from './settings.ts';

/** What `.env` and the environment say together. */
function settingsOf(file: string, environment: Record<string, string> = {}) {
  const [project, folder] = [process.cwd(), mkdtempSync(join(tmpdir(), 'settings-'))];
  for (const name of settingNames) vi.stubEnv(name, environment[name]);
  onTestFinished(() => {
    process.chdir(project);
    rmSync(folder, { recursive: true });
    vi.unstubAllEnvs();
  });
  writeFileSync(join(folder, '.env'), file);
  process.chdir(folder);
  return readSettings();
}

test('a setting is read as it is written, unless the environment has it', () => {
  const file = [
    'BACKEND_CERTIFICATE_PASSWORD="pa$$word$HOME#1"',
    'APP_BRAND=quenmoor',
    '  ',
    'BACKEND_URL=https://api.example/v1/',
    'ROADSIDE_SERVICE_URL=https://help.example/',
  ];
  expect(settingsOf(file.join('\n'), { APP_BRAND: 'vesmar' })).toMatchObject({
    BACKEND_CERTIFICATE_PASSWORD: 'pa$$word$HOME#1',
    APP_BRAND: 'vesmar',
    BACKEND_URL: 'https://api.example/v1',
    ROADSIDE_SERVICE_URL: 'https://help.example',
  });
});

test('whoever only tries the app with the stand-in reaches no real service', () => {
  const file = 'BACKEND_URL=https://api.example\nROADSIDE_SERVICE_URL=https://help.example\nAPP_SESSION_COOKIE=TEAM\n';
  expect(settingsOf(file, { BACKEND_URL: '' })).toMatchObject({ ROADSIDE_SERVICE_URL: '', APP_SESSION_COOKIE: '' });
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
