// Gets a fresh clone ready. Uses Node's own modules only, since nothing else may be installed yet.
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { accessSync, constants, existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import util from 'node:util';

checkNode();
readSettings();
// Packages run scripts of their own while they are installed.
delete process.env.BACKEND_CERTIFICATE_PASSWORD;
delete process.env.ROADSIDE_API_KEY;
installPackages('.');
if (process.argv.includes('--browser')) installBrowsers();
if (process.argv.includes('--phone')) installPackages('scripts/capacitor');

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major > 20 || (major === 20 && minor >= 19)) return;
  stop(`This project needs Node 20.19 or newer; this is ${process.versions.node}.`);
}

/** As in settings.ts, which can't run before the packages are there. */
function readSettings() {
  const file = existsSync('.env') ? readFileSync('.env', 'utf8').replace(/[ \t]+$/gm, '') : '';
  for (const [name, value] of Object.entries(util.parseEnv(file))) process.env[name] ??= value;
}

/** Skipped while the installed packages are those of the lock file, with the patches that there are. */
function installPackages(folder) {
  const mark = join(folder, 'node_modules', '.installed');
  const patches = readdirSync('patches').map(name => join('patches', name));
  const wanted = createHash('sha256');
  for (const file of [join(folder, 'package-lock.json'), ...patches.sort()]) wanted.update(readFileSync(file));
  const installed = wanted.digest('hex');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === installed) return;
  console.log('Installing packages ...');
  const advice = 'If a patch no longer fits, "npx patch-package" tells which one.';
  run('npm', ['ci', `--prefix=${folder}`, '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'], { advice });
  writeFileSync(mark, installed);
}

/** Without a Chromium of the machine, the tests take Playwright's. Without WebKit they leave out what is about iPhones. */
function installBrowsers() {
  const hasChromium = Boolean(process.env.CHROMIUM) || isOnPath('chromium') || isOnPath('google-chrome');
  const hasWebKit = isOnPath('WebKitWebDriver') && isOnPath('Xvfb');
  if (hasChromium && hasWebKit) return;
  const canInstall = process.getuid?.() === 0 && isOnPath('apt-get');
  if (!canInstall) {
    // It says what it loads, and nothing once that is there.
    const advice = 'Install Chromium yourself, or set CHROMIUM to the path of one.';
    if (!hasChromium) run('npx', ['playwright', 'install', '--no-shell', 'chromium'], { output: 'inherit', advice });
    if (!hasWebKit) console.log("No page is tried in WebKit: that needs Debian's packages webkit2gtk-driver and xvfb.");
    return;
  }
  console.log('Installing browsers ...');
  run('apt-get', ['update', '-qq']);
  if (!hasChromium) run('apt-get', ['install', '-y', '-qq', 'chromium']);
  if (!hasWebKit) run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'webkit2gtk-driver', 'xvfb']);
}

function isOnPath(program) {
  return (process.env.PATH ?? '').split(delimiter).some(folder => {
    try {
      accessSync(join(folder, program), constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

function run(program, args, { output = 'ignore', advice = '' } = {}) {
  try {
    execFileSync(program, args, { stdio: ['ignore', output, 'inherit'], shell: process.platform === 'win32' });
  } catch {
    stop(`"${program} ${args.join(' ')}" failed. ${advice}`);
  }
}

function stop(message) {
  console.error(message);
  process.exit(1);
}
