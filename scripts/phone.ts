import { execFileSync } from 'node:child_process';
import { copyFileSync, existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { build } from 'vite';
import app from '../package.json' with { type: 'json' };
import { roadsideCasePath, roadsideKey } from './backendProxy.ts';
import { isReadOnPhones } from './clientCertificate.ts';
import { readSettings, stopAtFault } from './settings.ts';

/** Builds the app of a brand and brings it into the project of a phone: `npm run phone ios quenmoor`. */
const [system = '', brand = ''] = process.argv.slice(2);
const brands = ['vesmar', 'quenmoor'];
if (!['android', 'ios'].includes(system) || !brands.includes(brand)) {
  console.error('Say for what: npm run phone <android|ios> <vesmar|quenmoor>');
  process.exit(1);
}

const settings = readSettings();
stopAtFault(settings);
settings.APP_BRAND = brand;
settings.APP_ENVIRONMENT ||= 'production';
// A phone has no server of its own between the app and the services.
settings.APP_API_URL = settings.BACKEND_URL ?? '';
settings.APP_ROADSIDE_SERVICE_URL = settings.ROADSIDE_SERVICE_URL || settings.APP_API_URL;
if (!settings.APP_API_URL.startsWith('https:')) {
  console.warn('The app will find no backend: BACKEND_URL has to begin with "https:".');
}
if (settings.BACKEND_CERTIFICATE && !isReadOnPhones(readFileSync(settings.BACKEND_CERTIFICATE))) {
  console.error("Phones can't read BACKEND_CERTIFICATE. Write the file as .env.example says.");
  process.exit(1);
}

await build({ logLevel: 'warn' });
// By these maps, a crash report leads to the source. Phones get none of them.
await build({ logLevel: 'error', build: { outDir: `dist/maps/${system}/${brand}`, sourcemap: 'hidden' } });
// Capacitor's command-line tool has no use for the secrets.
const { BACKEND_CERTIFICATE_PASSWORD, ROADSIDE_API_KEY, ...env } = process.env;
execFileSync('npm', ['run', 'cap', 'sync', system], { env, stdio: 'inherit', shell: process.platform === 'win32' });
if (system === 'android') finishAndroid(`android/app/src/${brand}`);
else finishIos(`ios/App/Brands/${brand}`);

function finishAndroid(place: string): void {
  const assets = `${place}/assets`;
  rmSync(assets, { recursive: true, force: true });
  renameSync('android/app/src/main/assets', assets);
  bringSecrets(assets);
  // As in build.gradle.
  const hasFirebase = brands.every(name => existsSync(`android/app/src/${name}/google-services.json`));
  if (!hasFirebase) withoutFirebase(`${assets}/capacitor.plugins.json`);
  console.log(`In Android Studio, choose the build variant ${brand}Debug.`);
}

function finishIos(place: string): void {
  const googleClient = settings.APP_GOOGLE_IOS_CLIENT_ID;
  const facebookId = settings.APP_FACEBOOK_APP_ID;
  const ownScheme = '$(PRODUCT_BUNDLE_IDENTIFIER)';
  const lines = [
    `#include "Brands/${brand}.xcconfig"`,
    `MARKETING_VERSION = ${app.version}`,
    `FACEBOOK_APP_ID = ${facebookId ?? ''}`,
    `FACEBOOK_CLIENT_TOKEN = ${settings.APP_FACEBOOK_CLIENT_TOKEN ?? ''}`,
    `FACEBOOK_URL_SCHEME = ${facebookId ? `fb${facebookId}` : ownScheme}`,
    `GOOGLE_URL_SCHEME = ${googleClient?.split('.').reverse().join('.') || ownScheme}`,
  ];
  writeFileSync('ios/App/Brand.xcconfig', `${lines.join('\n')}\n`);
  mkdirSync(place, { recursive: true });
  bringSecrets(place);
  if (!existsSync(`${place}/GoogleService-Info.plist`)) withoutFirebase('ios/App/App/capacitor.config.json');
}

/** What the native part of the app sends along by itself; the web part never sees it. */
function bringSecrets(place: string): void {
  const caseAddress = new URL((settings.APP_ROADSIDE_SERVICE_URL || 'http://localhost') + roadsideCasePath).href;
  writeFileSync(`${place}/keys.json`, JSON.stringify({ [caseAddress]: roadsideKey(settings) }));
  for (const type of ['p12', 'txt', 'host']) rmSync(`${place}/client.${type}`, { force: true });
  if (!settings.BACKEND_CERTIFICATE) return;
  copyFileSync(settings.BACKEND_CERTIFICATE, `${place}/client.p12`);
  writeFileSync(`${place}/client.txt`, settings.BACKEND_CERTIFICATE_PASSWORD ?? '');
  // Nobody else who asks gets to see it.
  writeFileSync(`${place}/client.host`, new URL(settings.BACKEND_URL || 'http://localhost').hostname);
}

/** Without its settings, Firebase would end the app: then its plugins are not loaded. */
function withoutFirebase(pluginList: string): void {
  const isOther = (_: string, value: unknown) =>
    Array.isArray(value) ? value.filter(plugin => !/firebase/i.test(JSON.stringify(plugin))) : value;
  writeFileSync(pluginList, JSON.stringify(JSON.parse(readFileSync(pluginList, 'utf8'), isOther), null, 2));
}
