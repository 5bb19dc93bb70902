import type { Page, Request } from '@playwright/test';
import { Backend, expect, logIn, serve, test } from './app.ts';
import { faultsOf } from './faults.ts';
import { pagesOf, rounds } from './rounds.ts';

/*
 * Opens every page of the route table, in every look, in English and Arabic.
 *
 * A new page is covered by standing in the route table; if it is opened with something, the compiler asks for a line in
 * `everyPage/openedWith.ts`. What a page shows only later, such as a sheet or a second step, is for its own journey to
 * check: `expect(await faultsOf(page)).toEqual([])`.
 *
 * One version has a backend whose answers are less tidy than those of the stand-in. Nothing may be lost of them.
 */
test.use({ contextOptions: { reducedMotion: 'reduce' }, trace: 'off' });

const versions = (['vesmar', 'quenmoor'] as const).flatMap(brand =>
  (['en', 'ar'] as const).map(language => ({ brand, language, untidy: brand === 'vesmar' && language === 'ar' })),
);

for (const { brand, language, untidy } of versions) {
  for (const round of rounds) {
    test(`everybody can read and use every page of ${brand} in "${language}" (round ${round})`, async ({ page }) => {
      test.slow();
      const pending = pendingRequests(page);
      const refused: string[] = [];
      page.on('console', message => /Content Security Policy/.test(message.text()) && refused.push(message.text()));
      const servers = await serve(brand, `everyPage/${brand}`);
      const backend = new Backend(servers.backend);
      await backend.post('facts', { untidy });
      await page.goto(`${servers.app}e2e/everyPage/index.html`);
      await logIn(page, backend, 'owner@example.com');
      await expect(page.locator('[data-path="/home"]')).toBeVisible();
      await page.evaluate(language => window.everyPage.speak(language), language);

      for (const path of pagesOf(round, await page.evaluate(() => window.everyPage.paths))) {
        // Some that the last page has left behind never end.
        pending.clear();
        await page.evaluate(path => window.everyPage.open(path), path);
        await expect(page.locator(`[data-path="${path}"]`).last()).toBeVisible();
        await settled(page, pending);
        expect.soft(await faultsOf(page, brand), path).toEqual([]);
        await page.evaluate(() => window.everyPage.close());
      }
      expect(refused).toEqual([]);
      expect(await page.evaluate(() => window.ownerApp.crashReports)).toEqual([]);
      await servers.close();
    });
  }
}

function pendingRequests(page: Page): Set<Request> {
  const pending = new Set<Request>();
  // A player leaves the rest of a film where it is.
  page.on('request', request => request.resourceType() === 'media' || pending.add(request));
  page.on('requestfinished', request => pending.delete(request));
  page.on('requestfailed', request => pending.delete(request));
  // The script of a worker that is no longer needed may stay on its way.
  page.on('worker', worker =>
    worker.on('close', () => {
      for (const request of pending) if (request.url() === worker.url()) pending.delete(request);
    }),
  );
  return pending;
}

/** Waits until the page has got, and shows, all that it has asked for. */
async function settled(page: Page, pending: ReadonlySet<Request>): Promise<void> {
  do {
    await expect.poll(() => [...pending].map(request => request.url())).toEqual([]);
    await page.evaluate(() => new Promise(resolve => requestIdleCallback(resolve)));
  } while (pending.size > 0);
  await expect(page.locator('[aria-busy="true"]:visible')).toHaveCount(0);
}
