/*
 * Puts the start of the app under bad conditions, such as a missing connection, a backend that is
 * down, a full or locked store, late answers and code that cannot be fetched. Conditions are set
 * by routes and init scripts before the page is opened, since the start begins with the page
 * itself. Many tests then mend the cause and tap Try again, and expect the app to go on to its
 * Login button. The others check where a start leads, and how much script it needs.
 */
import { gzipSync } from 'node:zlib';
import { expect, logIn, signIn, test } from './app.ts';

test('an outdated app leads to the store only', async ({ page, backend }) => {
  // Told to the backend before the page opens, because the version is compared during the start.
  await backend.post('facts', { android_version: '3.3' });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Update new version' })).toBeVisible();
});

test('without a connection the app says so and starts once there is one', async ({ page }) => {
  // The app's own files are on the device: only what it asks for after that goes through the network.
  const isLater = (url: URL) => url.pathname.startsWith('/api') || url.pathname === '/';
  // It stays false to the end, even for the try that succeeds. So the app may not trust this value
  // alone, but has to see whether a request gets through.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  // The address / is both the document and something the app itself asks for. The document must
  // arrive, or there would be no app to show the message, so just the other requests are broken
  // off.
  await page.route(isLater, route => (route.request().isNavigationRequest() ? route.continue() : route.abort()));
  await page.goto('/');
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('status')).toContainText('Internet connection is not available');
  await expect(page.getByText('No internet connection')).toBeVisible();
  // A route is removed by the same function it was added with, which is why isLater has a name.
  await page.unroute(isLater);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  // However many tries it takes, the app has been opened once.
  const reported = () => page.evaluate(() => window.ownerApp.analytics.map(event => Object(event).name));
  // The whole list is compared, so a second app_open from one of the tries would fail here.
  await expect.poll(reported).toEqual(['app_open', 'pre_login_viewed']);
});

test('a backend that is down has a page of its own, until it is up again', async ({ page }) => {
  // Two failures are used up by the opening and the first Try again; the second Try again gets a
  // real answer. That is why the loop runs twice.
  await page.route('**/api/force_update**', route => route.fulfill({ status: 522 }), { times: 2 });
  await page.goto('/');
  for (const _ of [1, 2]) {
    await expect(page.getByText('temporary service interruption')).toBeVisible();
    await page.getByRole('button', { name: 'Try again' }).click();
  }
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('a slow start shows how far it is', async ({ page }) => {
  // The function given to the promise runs at once, so answer is the real one before the route can
  // need it. The empty function merely gives the variable a value until then.
  let answer: () => void = () => undefined;
  const asked = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route('**/api/force_update**', async route => {
    // The request hangs here until the test calls answer, so the progress bar cannot be gone
    // before it is looked for.
    await asked;
    await route.continue();
  });
  await page.goto('/');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  answer();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('a step that breaks off offers another try', async ({ page }) => {
  await page.addInitScript(() => {
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      if (!key.endsWith('logged_in_id')) return getItem.call(this, key);
      // The original is put back before the error is thrown, so just the first reading of this key
      // fails and the next try finds a working store.
      Storage.prototype.getItem = getItem;
      throw new Error('The store is locked.');
    };
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('who is known to the key store only is signed out by a refusal, not by a lost answer', async ({ page }) => {
  // This runs whenever a document loads, so a reload would bring the id back. The test therefore
  // goes on by Try again, and finding no id at the end also shows that the page was not loaded
  // anew.
  await page.addInitScript(() => {
    localStorage.setItem('CapacitorStorage.is_first_launch', 'true');
    localStorage.setItem('CapacitorStorage.secure.logged_in_id', '7');
  });
  const ownId = () => page.evaluate(() => localStorage.getItem('CapacitorStorage.secure.logged_in_id'));
  // A 500 says nothing about the user, so the id has to stay; the 404 further down says that there
  // is no such user, and the id has to go.
  await page.route('**/api/users/7?*', route => route.fulfill({ status: 500 }));
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  expect(await ownId()).toBe('7');
  // The route added last is asked first, so the one with 500 need not be removed.
  await page.route('**/api/users/7?*', route => route.fulfill({ status: 404, json: { message: 'No such user' } }));
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  expect(await ownId()).toBeNull();
});

test('what the start could not load is told', async ({ page }) => {
  await page.route('**/api/countries/**', route => route.fulfill({ status: 404, json: { message: 'No countries' } }));
  await page.goto('/');
  await expect(page.getByRole('status')).toContainText('No countries');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('the app works in the country where the device is', async ({ page, context, backend }) => {
  await context.grantPermissions(['geolocation']);
  // Dubai, while her own country is another one.
  await context.setGeolocation({ latitude: 25.2, longitude: 55.27 });
  // Listened for before the login, as the request may be sent before logIn returns.
  const homeRequest = page.waitForRequest('**/sections/home?*');
  // She lives in Georgia.
  await page.goto('');
  await logIn(page, backend, 'explorer@example.com');
  // The & belongs to the check: without it, country_id=12, which is Georgia, would pass as well.
  expect((await homeRequest).url()).toContain('country_id=1&');
});

test('a device without room keeps nobody signed in, but the app works', async ({ page, backend }) => {
  await page.addInitScript(() => {
    // Set on the prototype, so it hits localStorage and sessionStorage alike.
    Storage.prototype.setItem = () => {
      throw new DOMException('No room.', 'QuotaExceededError');
    };
  });
  await page.goto('');
  await logIn(page, backend, 'owner@example.com');
  await expect(page.locator('[data-path="/home"]')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('an invitation opens above the start, which goes on when it is closed', async ({ page }) => {
  await page.goto('/quick_registration?token=t&email=new%40example.com');
  await expect(page.locator('[data-path="/quick_registration"]')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  // The token must not stay in the address, where a reload would open the invitation again.
  expect(new URL(page.url()).search).toBe('');
});

test('terms that arrive late still have to be accepted', async ({ page, backend }) => {
  await signIn(page, backend, 'terms@example.com');
  // Added after the sign-in, so the delay of 1.5 seconds meets the start after the reload.
  await page.route('**/legal_contents**', async route => {
    await new Promise(resolve => setTimeout(resolve, 1500));
    await route.continue();
  });
  await page.reload();
  await expect(page.locator('[data-path="/legalContent"]')).toBeVisible();
  // Checked as soon as the terms are there: the app must not have gone on to the tabs while it
  // waited for them.
  await expect(page.locator('[data-path="tabs"]')).toHaveCount(0);
});

test('the welcome page needs little script', async ({ page, request }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .map(({ name }) => name)
      .filter(name => name.endsWith('.js')),
  );
  // Each script is fetched again and packed here, so the sum does not depend on whether the server
  // compresses. It is counted in bytes and compared in units of 1024.
  const sizes = scripts.map(async script => gzipSync(await (await request.get(script)).body()).length);
  const sum = (await Promise.all(sizes)).reduce((total, size) => total + size, 0);
  expect(sum / 1024).toBeLessThan(200);
});

test('a page whose code could not be fetched offers another try', async ({ page, context }) => {
  await page.route('**/LoginPage-*.js', route => route.abort());
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  // With the device offline, the try is answered by a message, and the page stays ready for
  // another one.
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('status')).toContainText('Internet connection is not available');
  await context.setOffline(false);
  // Both hindrances have to go before the last try, the route as well as the missing connection.
  await page.unroute('**/LoginPage-*.js');
  await page.getByRole('button', { name: 'Try again' }).click();
  // The page that came late must behave like one that came at once: its heading has the focus, and
  // the title names it.
  await expect(page.getByRole('heading', { name: 'Login' })).toBeFocused();
  await expect(page).toHaveTitle(/^login/i);
});

test('a page whose code is gone has a way back, and once there is a newer app another try loads it', async ({
  page,
}) => {
  // Unlike a request that breaks off, a 404 means that the server no longer has this file, so
  // asking for it again cannot help.
  await page.route('**/LoginPage-*.js', route => route.fulfill({ status: 404 }));
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.getByRole('button', { name: 'Login' }).click();
  // Added after the app has loaded, so it is met by a later load of the document. The heading
  // below can appear just if Try again loads the whole page and not the missing script alone.
  await page.route(/\/$/, route => route.fulfill({ contentType: 'text/html', body: '<h1>The newer app</h1>' }));
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'The newer app' })).toBeVisible();
});
