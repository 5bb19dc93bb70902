import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { test as base, chromium, expect, type Page } from '@playwright/test';
import { preview } from 'vite';
import { demoPassword, startStandIn } from '../backend/server.ts';
import { builtFor } from './build.ts';

export type Brand = 'vesmar' | 'quenmoor';

/** Tests with an app and a backend of their own. The backend is as on the first day before each test. */
export const test = base.extend<{ backend: Backend; hasSeenTour: boolean }, { brand: Brand; servers: Servers }>({
  brand: ['vesmar', { scope: 'worker', option: true }],

  servers: [
    async ({ brand }, use) => {
      const servers = await serve(brand);
      await use(servers);
      await servers.close();
    },
    { scope: 'worker' },
  ],

  browser: [
    async ({ launchOptions }, use) => {
      const browser = await chromium.launch({ ...launchOptions, ...chromiumOptions() });
      await use(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],

  hasSeenTour: [true, { option: true }],

  context: async ({ context, hasSeenTour }, use) => {
    if (hasSeenTour) await context.addInitScript(skipTour);
    await use(context);
  },

  page: async ({ page }, use) => {
    // Tests tap faster than somebody who looks where he taps.
    await page.addLocatorHandler(page.locator('[data-tap-shield]'), async () => undefined);
    await use(page);
  },

  baseURL: async ({ servers }, use) => use(servers.app),

  backend: [
    async ({ servers }, use) => {
      const backend = new Backend(servers.backend);
      await backend.post('reset');
      await use(backend);
    },
    { auto: true },
  ],
});

/** The same with `window.everyPage`, for what has no way in of its own yet. */
export const testWithEveryPage = test.extend<object, { servers: Servers }>({
  servers: [
    async ({ brand }, use) => {
      const servers = await serve(brand, `everyPage/${brand}`);
      await use({ ...servers, app: `${servers.app}e2e/everyPage/index.html` });
      await servers.close();
    },
    { scope: 'worker' },
  ],
});

export { expect };

/** As if the user had already left the tour that explains the home page. */
const skipTour = () => localStorage.setItem('CapacitorStorage.dont_show_tutorial', 'true');

type Servers = Awaited<ReturnType<typeof serve>>;

/** Starts a build of the app with a backend of its own. */
export async function serve(brand: Brand, buildName: string = brand) {
  const standIn = await startStandIn({ port: 0, brand, quiet: true });
  process.env.STAND_IN_PORT = new URL(standIn.url).port;
  const server = await preview({
    logLevel: 'error',
    build: { outDir: builtFor(buildName) },
    preview: { port: 0, strictPort: false },
  });
  return {
    app: server.resolvedUrls?.local[0] ?? '',
    backend: standIn.url,
    close: async () => {
      await server.close();
      await standIn.close();
    },
  };
}

/** The other side of the app, as tests see it. */
export class Backend {
  readonly #url: string;

  constructor(url: string) {
    this.#url = url;
  }

  async post(action: 'reset' | 'facts' | 'messages', body?: object): Promise<void> {
    const headers = { 'content-type': 'application/json' };
    const reply = await fetch(`${this.#url}/stand-in/${action}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`The stand-in refused "${action}": ${await reply.text()}`);
  }

  /** What the app has asked, the latest last. */
  async requests(): Promise<{ method: string; path: string; query: unknown; body: unknown }[]> {
    return (await fetch(`${this.#url}/stand-in/requests`)).json();
  }

  /** Those whose method and path fit, such as "POST /sign_in", in their order. */
  async calls(fitting: RegExp): Promise<string[]> {
    const calls = (await this.requests()).map(({ method, path }) => `${method} ${path}`);
    return calls.filter(call => fitting.test(call));
  }

  /** As the app does it, but without the app. */
  async signIn(email: string): Promise<{ id: number; session: string }> {
    const headers = { 'content-type': 'application/json' };
    const ask = (otp?: string) =>
      fetch(`${this.#url}/sign_in`, {
        method: 'POST',
        headers,
        body: JSON.stringify({ email, password: demoPassword, otp }),
      });
    await ask();
    const reply = await ask(await this.codeFor(email));
    const [session = ''] = reply.headers.get('set-cookie')?.split(';') ?? [];
    return { id: (await reply.json()).id, session };
  }

  async codeFor(recipient: string): Promise<string> {
    const codes = await (await fetch(`${this.#url}/stand-in/codes`)).json();
    return codes[recipient];
  }
}

/** The way in for tests that are about something else: on this device, the user has signed in before. */
export async function signIn(page: Page, backend: Backend, email: string): Promise<void> {
  const { id, session } = await backend.signIn(email);
  const kept = { is_first_launch: 'true', 'secure.KVX_TOKEN': session, 'secure.logged_in_id': `${id}` };
  await page.addInitScript(kept => {
    // Whoever signs out in a test stays so.
    if (localStorage.getItem('CapacitorStorage.is_first_launch')) return;
    for (const [key, value] of Object.entries(kept)) localStorage.setItem(`CapacitorStorage.${key}`, value);
  }, kept);
  await page.goto('');
}

/** From the welcome page. */
export async function logIn(page: Page, backend: Backend, email: string, code?: string): Promise<void> {
  await page.getByRole('button', { name: 'Login' }).click();
  await submitLogin(page, email);
  await expect(page.getByRole('dialog')).toBeVisible();
  await enterCode(page, code ?? (await backend.codeFor(email)));
}

/** On the login page. */
export async function submitLogin(page: Page, email: string, password = demoPassword): Promise<void> {
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Login' }).last().click();
}

export async function enterCode(page: Page, code: string): Promise<void> {
  await page.getByRole('dialog').getByRole('textbox').first().click();
  await page.keyboard.type(code);
}

/** Goes on with a word that is still being composed, as dictation and some keyboards do. */
export async function compose(page: Page, before: string, added: string): Promise<void> {
  const keyboard = await page.context().newCDPSession(page);
  for (let end = before.length + 1; end <= before.length + added.length; end++) {
    const text = (before + added).slice(0, end);
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: end, selectionEnd: end });
  }
}

export async function continueWithGoogle(page: Page, person: string): Promise<void> {
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await (await opened).getByRole('button', { name: person }).click();
}

/** What the next start needs is written down a moment after the user sees it. Either of these two states comes last. */
export async function expectHomeKept(page: Page, menu = /./): Promise<void> {
  await expect.poll(() => page.evaluate(keptState, 'LocationDataCubitlocation_cubic')).toMatch(/./);
  await expect.poll(() => page.evaluate(keptState, 'ServicesMenuCubitservices_menu_cubic')).toMatch(menu);
}

function keptState(name: string): Promise<string> {
  const { Filesystem } = Reflect.get(window, 'Capacitor').Plugins;
  const file = Filesystem.readFile({ path: `app_state/${name}.json`, directory: 'LIBRARY', encoding: 'utf8' });
  return file.then(
    ({ data }: { data: string }) => data,
    () => '',
  );
}

/** Once, the backend does what it is asked, and the app never hears of it. */
export const loseAnswer = (page: Page, address: string | RegExp): Promise<unknown> =>
  page.route(
    address,
    async route => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** For a sheet that asks for the code itself: it is on its way until the sheet says so. */
export async function enterNewestCode(page: Page, backend: Backend, receiver: string): Promise<void> {
  await expect(page.getByRole('dialog')).toContainText('has been sent');
  await enterCode(page, await backend.codeFor(receiver));
}

/** The machine's, else Playwright's own, and of that the whole one: its smaller one shows no notices. */
export const chromiumOptions = () => ({
  executablePath: process.env.CHROMIUM || findOnPath('chromium') || findOnPath('google-chrome'),
  channel: 'chromium',
});

export function findOnPath(program: string): string | undefined {
  const places = (process.env.PATH ?? '').split(delimiter).map(folder => join(folder, program));
  return places.find(path => {
    try {
      accessSync(path, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}
