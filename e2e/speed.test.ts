import type { Browser } from '@playwright/test';
import { build, preview } from 'vite';
import { expect, test } from './app.ts';

test('the first page costs little more than the barest one that React can draw', async ({ browser, servers }) => {
  test.setTimeout(180_000);
  const barePage = await serveBarePage();
  const bare: Load[] = [];
  const app: Load[] = [];
  for (let round = 0; round < 7; round++) {
    bare.push(await firstVisit(browser, barePage.url));
    app.push(await firstVisit(browser, servers.app));
  }
  await barePage.close();
  const ratioOf = (measure: keyof Load) =>
    median(app.map(load => load[measure])) / median(bare.map(load => load[measure]));
  test.info().annotations.push({ type: 'times as late as a bare page', description: ratioOf('time').toFixed(2) });
  // How late a page comes depends on what else the machine does; how much work it is less so. It was 3.6 when each step
  // of the start waited for the one before, and is 1.5 now, or 1.9 beside other tests.
  expect(ratioOf('work')).toBeLessThan(2.4);
});

/** Until the page is there, in milliseconds: how long it took, and how long the page's own thread worked for it. */
interface Load {
  time: number;
  work: number;
}

/** With the processor of a slow phone. */
async function firstVisit(browser: Browser, url: string): Promise<Load> {
  const context = await browser.newContext({ locale: 'en-GB', viewport: { width: 390, height: 844 } });
  // Else the app asks its own server first: a machine without a network says that it is offline.
  await context.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: true }));
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const start = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  // Looking for its role would keep the page busy: the longer, the more there is on it.
  await page.locator('button', { hasText: 'Login' }).waitFor();
  const time = performance.now() - start;
  const { metrics } = await devtools.send('Performance.getMetrics');
  await context.close();
  return { time, work: 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) };
}

const median = (values: readonly number[]) => values.toSorted((one, other) => one - other)[values.length >> 1] ?? 0;

async function serveBarePage() {
  const outDir = '../../dist/test/barePage';
  const site = { root: 'e2e/barePage', configFile: false, logLevel: 'error' } as const;
  await build({ ...site, build: { outDir, emptyOutDir: true } });
  const server = await preview({ ...site, build: { outDir }, preview: { port: 0, strictPort: false } });
  return { url: server.resolvedUrls?.local[0] ?? '', close: () => server.close() };
}
