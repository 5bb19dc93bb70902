import { existsSync, readFileSync } from 'node:fs';
import { createSecureContext } from 'node:tls';
import { parseEnv } from 'node:util';

export type Settings = Readonly<Record<string, string | undefined>>;

export const settingNames = readFileSync('.env.example', 'utf8').match(/^\w+(?==)/gm) ?? [];
const addresses = settingNames.filter(name => name.endsWith('_URL'));

/** What leads to outside services, each with a place or an address of the stand-in for its default. */
export const outsidePlaces = [
  'APP_SERVICE_HISTORY_URL',
  'APP_ONLINE_STORE_URL',
  'APP_ROADSIDE_SITE_URL',
  'APP_VIDEO_STILLS_URL',
  'ROADSIDE_SERVICE_URL',
  'APP_CLIENT_CARE_EMAIL',
];

/** Those of the environment, and of `.env` what that leaves out. */
export function readSettings(): NodeJS.ProcessEnv {
  const settings = process.env;
  // Vite's own reader takes a "$" in a password for the start of a variable. Node's loses what follows a line of blanks.
  const file = existsSync('.env') ? readFileSync('.env', 'utf8').replace(/[ \t]+$/gm, '') : '';
  for (const [name, value] of Object.entries(parseEnv(file))) settings[name] ??= value;
  // The paths that are added to them begin with a slash.
  for (const name of addresses) settings[name] = (settings[name] ?? '').replace(/[\s/]+$/, '');
  // The invented users of the stand-in must not call real help, nor does it know another session.
  if (!settings.BACKEND_URL) for (const name of [...outsidePlaces, 'APP_SESSION_COOKIE']) settings[name] = '';
  return settings;
}

/** Else only each request would tell, and hardly to be understood. */
export function stopAtFault(settings: Settings): void {
  const fault = faultOf(settings);
  if (!fault) return;
  console.error(fault);
  process.exit(1);
}

export function faultOf(settings: Settings): string | undefined {
  // What begins with "/" is on the app's own server.
  const wrong = addresses.find(name => !/^(https?:\/\/|\/|$)/.test(settings[name] ?? ''));
  if (wrong) return `${wrong} has to begin with "https://".`;

  const { BACKEND_URL, BACKEND_CERTIFICATE, BACKEND_CERTIFICATE_PASSWORD } = settings;
  if (!BACKEND_URL?.startsWith('https:') || !BACKEND_CERTIFICATE) return;
  try {
    createSecureContext({ pfx: readFileSync(BACKEND_CERTIFICATE), passphrase: BACKEND_CERTIFICATE_PASSWORD });
  } catch (error) {
    const advice = 'If the password is right, write the file as .env.example says.';
    return `BACKEND_CERTIFICATE can't be opened with BACKEND_CERTIFICATE_PASSWORD: ${Object(error).message}. ${advice}`;
  }
}
