import { existsSync, readFileSync } from 'node:fs';
import { createSecureContext } from 'node:tls';

export type Settings = Readonly<Record<string, string | undefined>>;

export const settingNames = readFileSync('.env.example', 'utf8').match(/^\w+(?==)/gm) ?? [];

/** Those of the environment, and of `.env` what that leaves out. */
export function readSettings(): NodeJS.ProcessEnv {
  // Vite's own reader would take a "$" in a password for the start of a variable.
  if (existsSync('.env')) process.loadEnvFile();
  return process.env;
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
  const address = settingNames.find(name => name.endsWith('_URL') && !/^(https?:\/\/|\/|$)/.test(settings[name] ?? ''));
  if (address) return `${address} has to begin with "https://".`;

  const { BACKEND_URL, BACKEND_CERTIFICATE, BACKEND_CERTIFICATE_PASSWORD } = settings;
  if (!BACKEND_URL?.startsWith('https:') || !BACKEND_CERTIFICATE) return;
  try {
    createSecureContext({ pfx: readFileSync(BACKEND_CERTIFICATE), passphrase: BACKEND_CERTIFICATE_PASSWORD });
  } catch (error) {
    return `BACKEND_CERTIFICATE can't be opened with BACKEND_CERTIFICATE_PASSWORD: ${Object(error).message}`;
  }
}
