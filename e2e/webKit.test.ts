/*
 * Signs in to the app in WebKit and opens its pages one after another, noting the faults of each.
 * The work is split into rounds, each a test with a browser of its own. The functions at the end
 * are sent to the page as source text, so they can use only their arguments and what the page
 * itself offers.
 */
import { demoPassword } from '../backend/server.ts';
import { expect, testWithEveryPage } from './app.ts';
import { pagesOf, rounds } from './rounds.ts';
import { WebKit } from './webKit.ts';

const test = testWithEveryPage.extend<{ webKit: WebKit }>({
  webKit: async ({ servers }, use) => {
    const webKit = await WebKit.open(servers.app);
    // Playwright comes back from this when the test has ended, even if it failed, so the browser
    // is closed either way.
    await use(webKit);
    await webKit.close();
  },
});

test.skip(!WebKit.isInstalled, 'There is no WebKit here: no WebKitWebDriver or no Xvfb on the PATH.');

for (const round of rounds) {
  test(`every page stands in WebKit, which iPhones draw with (round ${round})`, async ({ webKit, backend }) => {
    test.slow();
    await webKit.run(press, 'Login');
    await webKit.run(focus, '[autocomplete="username"]');
    await webKit.type('owner@example.com');
    await webKit.run(focus, '[autocomplete="current-password"]');
    await webKit.type(demoPassword);
    await webKit.run(press, 'Login');
    await webKit.run(focus, 'dialog input');
    await webKit.type(await backend.codeFor('owner@example.com'));
    await webKit.run(focus, '[data-path="/home"] button');

    // Debian's WebKit crashes when a page encodes a film before any has asked for a player.
    await webKit.run(() => document.createElement('video').canPlayType('video/mp4'));
    const paths = await webKit.run(() => window.everyPage.paths);
    for (const path of pagesOf(round, paths))
      expect.soft(await webKit.run(faultsInOpening, path).catch(String), path).toEqual([]);
  });
}

// These run in the page.

async function focus(selector: string): Promise<void> {
  // An earlier page may still be in the document, so the last match counts.
  const find = () => [...document.querySelectorAll<HTMLElement>(selector)].at(-1);
  while (!find()) await new Promise(requestAnimationFrame);
  find()?.focus();
}

async function press(name: string): Promise<void> {
  const find = () => [...document.querySelectorAll('button')].findLast(button => button.textContent === name);
  while (!find()) await new Promise(requestAnimationFrame);
  find()?.click();
}

async function faultsInOpening(path: string): Promise<string[]> {
  const { crashReports } = window.ownerApp;
  // Emptied in place, so that the app goes on writing to the same list.
  crashReports.length = 0;
  await window.everyPage.open(path).catch(error => crashReports.push(String(error)));
  const page = () => document.querySelector<HTMLElement>(`[data-path="${path}"][data-phase="standing"]`);
  // A page stands once it shows text and nothing in it is busy.
  const stands = () => page()?.textContent.trim() && !page()?.querySelector('[aria-busy="true"]');
  const end = Date.now() + 8000;
  while (!stands() && Date.now() < end) await new Promise(requestAnimationFrame);
  const faults = crashReports.map(report => JSON.stringify(report));
  if (!stands()) faults.push(page() ? 'It goes on loading.' : 'It does not come.');
  window.everyPage.close();
  return faults;
}
