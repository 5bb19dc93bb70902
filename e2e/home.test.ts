/*
 * Drives the home page through a real browser: arranging the services, moving between tabs,
 * changing the vehicle, and coping with late, failed or changed answers. `services` and `tile`
 * confine lookups to the section under the Services heading, so that equal names elsewhere do not
 * match. Network trouble is made with `page.route`, which has to be in place before the step whose
 * request it should catch, while new facts and messages are posted to the backend. Several tests
 * await `expectHomeKept` before they reload, because what follows depends on what the reload
 * finds.
 */
import type { Locator, Page, Route } from '@playwright/test';
import { expect, expectHomeKept, logIn, signIn, test, testWithEveryPage } from './app.ts';
import { faultsOf } from './faults.ts';

const services = (page: Page) => page.locator('section', { has: page.getByRole('heading', { name: 'Services' }) });
/**
 * Without `exact`, the name matches any part of a button's name, whatever its case.
 */
const tile = (page: Page, name: string) => services(page).getByRole('button', { name });

/**
 * Gives the centre in viewport pixels, which mouse and touch input both expect: a box at 20, 100
 * that is 80 wide and 60 high gives 60, 130. An element that is not rendered has no box and yields
 * 0, 0 instead of an error, so the gesture would go to the corner of the page.
 */
async function middleOf(element: Locator): Promise<{ x: number; y: number }> {
  const { x, y, width, height } = (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

test('services are arranged by mouse, finger and keyboard, and stay so', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await services(page).getByRole('button', { name: 'View All' }).click();
  // Compares as many tiles from the front as names are given, so four names look at the first four
  // and ignore the rest. It polls, because the list may settle a little after the gesture.
  const expectFirst = (...names: string[]) =>
    expect
      .poll(async () => (await services(page).getByRole('listitem').allInnerTexts()).slice(0, names.length))
      .toEqual(names);

  expect(await faultsOf(page)).toEqual([]);
  // Both centres are measured before the button goes down, since tiles may shift while one is
  // dragged.
  const first = await middleOf(tile(page, 'Book A Service'));
  const third = await middleOf(tile(page, 'Roadside Assistance'));
  await page.mouse.move(first.x, first.y);
  await page.mouse.down();
  // Four moves instead of one jump let the page follow the drag. Dropped on the third place, the
  // first tile lands there and the two behind it move up by one.
  await page.mouse.move(third.x, third.y, { steps: 4 });
  await page.mouse.up();
  await expectFirst('Client Care', 'Roadside Assistance', 'Book A Service', 'Locator');

  await tile(page, 'Locator').focus();
  // One place to the left: Locator goes from fourth to third and changes places with Book A
  // Service. It must keep the focus, or a second key press would no longer move it.
  await page.keyboard.press('Shift+ArrowLeft');
  await expect(tile(page, 'Locator')).toBeFocused();
  await expectFirst('Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');

  // Playwright's own touchscreen can just tap, so holding and dragging a finger goes through the
  // DevTools protocol, which ties this test to Chromium.
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', place: { x: number; y: number }) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [place] });
  await touch('touchStart', await middleOf(tile(page, 'FAQ')));
  // The finger rests until the tile is marked as lifted. Moved sooner, it might be taken for
  // scrolling instead of dragging.
  await expect(services(page).locator('[data-lifted]')).toContainText('FAQ');
  await touch('touchMove', await middleOf(tile(page, 'Client Care')));
  // The protocol wants an empty list of touch points at the end, as no finger is left on the
  // screen.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expectFirst('FAQ', 'Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');

  // The pattern fits an order with FAQ before Client Care, which the last drag brought about.
  // Awaiting it keeps the reload from coming before the new order is stored.
  await expectHomeKept(page, /"faq".*"client_care"/);
  await page.reload();
  await expectFirst('FAQ', 'Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');
  await services(page).getByRole('button', { name: 'View All' }).click();
  await expect(services(page).getByRole('button', { name: 'View All' })).toHaveAttribute('aria-pressed', 'false');
  await expectFirst('FAQ', 'Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');
});

test('a tab is read from its heading again by whoever comes back from another one', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  // The focus starts on a tile, so that finding it on a heading later shows that the change of tab
  // moved it there. Home is opened last, since it has to be come back to.
  await tile(page, 'Locator').focus();
  for (const [tab, heading] of [
    ['My Vehicles', 'My Vehicles'],
    ['Home', 'Layla'],
  ] as const) {
    await page.getByRole('button', { name: tab, exact: true }).press('Enter');
    await expect(page.getByRole('heading', { name: heading })).toBeFocused();
  }
});

test('another vehicle brings its own home, and the old one stays until it is there', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  // Remote marks the home of the first vehicle, as the other one lacks it. Being attached is
  // enough, because the button need not be on screen.
  await expect(page.getByRole('button', { name: 'Remote' })).toBeAttached();
  const held: Route[] = [];
  // A route that is neither continued nor fulfilled leaves its request pending, so the test
  // decides when the new home arrives. `void` discards the number that `push` returns.
  await page.route('**/sections/home*', route => void held.push(route));
  await page.getByRole('button', { name: 'Choose Default Vehicle' }).click();
  await page.getByRole('dialog').getByRole('slider').press('ArrowRight');
  await page.getByRole('dialog').getByRole('button', { name: 'Weekend' }).click();
  await expect(page.getByRole('heading', { name: 'Weekend' })).toBeVisible();
  // The heading has changed already while the answer is still held back, yet the old services must
  // not vanish.
  await expect(page.getByRole('button', { name: 'Remote' })).toBeAttached();
  expect(held).toHaveLength(1);
  await held[0]?.continue();
  // Without this, the reload below would have its request for the home held as well.
  await page.unroute('**/sections/home*');
  await expect(page.getByRole('button', { name: 'Remote' })).not.toBeAttached();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Weekend' })).toBeVisible();
});

test('an owner hears how long he can wait with his card, and a restricted service leads there too', async ({
  page,
  backend,
}) => {
  await signIn(page, backend, 'unverified@example.com');
  const upload = page.locator('[data-path="/uploadDocumentPage"]');
  await page.getByRole('button', { name: 'within 12 days' }).click();
  await expect(upload).toBeVisible();
  await upload.getByRole('button', { name: 'Back', exact: true }).first().click();
  await tile(page, 'Book A Service').click();
  await expect(upload).toBeVisible();
});

test('a home that could not be loaded offers another try, which brings what is new', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(services(page)).toBeVisible();
  // The reload below meets failing requests, so the home must have been kept before it for the
  // vehicle's heading to appear all the same.
  await expectHomeKept(page);
  // Matches the sections of the home and a user asked for by number, both with a query. Other
  // requests still get through.
  const later = /\/(sections\/home|users\/\d+)\?/;
  await page.route(later, route => route.fulfill({ status: 500, json: {} }));
  await page.reload();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  await expect(page.getByRole('heading', { name: 'VESMAR TALVEN' })).toBeVisible();
  await page.unroute(later);
  // Both changes are made while the page still offers another try, so the click has to fetch them
  // anew: Client Care becomes disabled, Remote disappears and the notifications count four.
  await backend.post('facts', { menu_statuses: { remote: 'hide', client_care: 'inactive' } });
  await backend.post('messages', { to: 'owner@example.com', type: 'service', title: 'Your car is ready' });
  await tryAgain.click();
  await expect(page.getByRole('button', { name: /^NOTIFICATIONS/ })).toHaveAccessibleName(/4/);
  await expect(tile(page, 'Client Care')).toBeDisabled();
  await expect(page.getByRole('button', { name: 'vIrava' })).toBeAttached();
  await expect(page.getByRole('button', { name: 'Remote' })).not.toBeAttached();
  await expect(tryAgain).not.toBeAttached();
});

test.describe('on a journey', () => {
  // Permission and position are set for the whole browser context before the test starts, so the
  // first visit takes place where the app is served. The test itself then moves the device away.
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 25.2, longitude: 55.3 } });

  test('a user hears once that he has left the countries that are served', async ({ page, backend }) => {
    await page.goto('');
    await logIn(page, backend, 'owner@example.com');
    await expect(services(page)).toBeVisible();
    await expectHomeKept(page);
    await page.context().setGeolocation({ latitude: 48.9, longitude: 2.3 });
    // The countries come anew when the device has been found already.
    await page.route('**/countries/latest*', async route => {
      await new Promise(resolve => setTimeout(resolve, 1000));
      await route.continue();
    });
    await page.reload();
    const alert = page.getByRole('dialog', { name: 'Location Change' });
    await alert.getByRole('button', { name: 'Cancel' }).click();
    await expect(alert).not.toBeAttached();
    // The route is still in place, so the countries come late this time too, and the user must not
    // be told again.
    await page.reload();
    await expect(services(page)).toBeVisible();
    await expect(alert).not.toBeAttached();
  });
});

test('a picture that could not be had is there when its user comes back', async ({ page, backend }) => {
  // Set before signing in, so that even the first request for a picture fails.
  await page.route('**/pictures/**', route => route.abort());
  await signIn(page, backend, 'owner@example.com');
  const guides = tile(page, 'Guides');
  await guides.scrollIntoViewIfNeeded();
  // An element hidden from screen readers stands where the picture should be.
  await expect(guides.locator('[aria-hidden]')).toBeVisible();
  await page.unrouteAll();
  const tabs = page.getByRole('navigation');
  // Leaving the tab and returning has to be enough to bring the picture, as nothing is reloaded
  // here.
  for (const tab of ['More', 'Home']) await tabs.getByRole('button', { name: tab }).click();
  await expect(guides.locator('img')).toBeVisible();
});

test('help on the road waits for the countries, which shows where it was asked for', async ({ page, backend }) => {
  const held: Route[] = [];
  await page.route('**/countries/latest*', route => route.fulfill({ status: 500, json: {} }));
  await signIn(page, backend, 'owner@example.com');
  await expect(services(page)).toBeVisible();
  // Playwright asks the route added last first, so this one takes over from the failing one
  // without removing it.
  await page.route('**/countries/latest*', route => void held.push(route));
  await tile(page, 'Roadside Assistance').click();
  const cover = page.locator('[aria-busy]');
  await expect(cover).toBeVisible();
  // The cover belongs to the tab where help was asked for: it goes with that tab and is back when
  // the user returns, still waiting.
  await page.getByRole('button', { name: 'My Vehicles' }).click();
  await expect(cover).not.toBeAttached();
  await page.getByRole('navigation').getByRole('button', { name: 'Home' }).click();
  await expect(cover).toBeVisible();
  // The number of waiting requests is left open, so whatever has gathered is let go.
  for (const route of held) await route.continue();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Talven' })).toBeVisible();
});

test('whoever comes back to an open app in the evening is greeted so, and finds what has changed elsewhere', async ({
  page,
  backend,
}) => {
  // The clock has to be replaced before the app loads, so that its scripts read the set time from
  // the beginning.
  await page.clock.install({ time: new Date('2027-01-04T15:00:00') });
  await signIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Good Afternoon' })).toBeVisible();
  const booking = page.getByRole('heading', { name: 'Upcoming Service' });
  await page.getByRole('button', { name: 'My Vehicles' }).click();
  // The booking has to be seen once, or its absence at the end would prove nothing. Any number
  // above zero will do.
  await expect(booking).not.toHaveCount(0);
  await page.getByRole('button', { name: 'Home', exact: true }).click();
  // The dealer cancels what was booked, and writes to an owner who allows no notices.
  await page.route(/\/api\/users\/\d+\?/, async route => {
    // The real answer is fetched and just its bookings are emptied. Passing `response` along keeps
    // the status and headers.
    const response = await route.fetch();
    const user = await response.json();
    for (const car of user.cars) car.services = [];
    await route.fulfill({ response, json: user });
  });
  await backend.post('messages', { to: 'owner@example.com', type: 'service', title: 'Your booking was cancelled' });
  // `setSystemTime` moves the clock without firing the timers in between. The event sent by hand
  // afterwards plays the user's return to the app, which has to renew greeting, notifications and
  // bookings.
  await page.clock.setSystemTime(new Date('2027-01-04T21:00:00'));
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByRole('heading', { name: 'Good Evening' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^NOTIFICATIONS/ })).toHaveAccessibleName(/4/);
  await expect(booking).toHaveCount(0);
});

testWithEveryPage(
  'large letters break no word and hide no tab, in the language with the longest',
  async ({ page, backend }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await signIn(page, backend, 'owner@example.com');
    await expect(services(page)).toBeVisible();
    await page.evaluate(() => window.everyPage.speak('ka'));
    await page.locator('html').evaluate(root => root.style.setProperty('font-size', '150%'));
    const tabs = page.getByRole('navigation').getByRole('button');
    // The count is awaited first because `all()` does not wait: on an empty navigation the loop
    // below would pass without checking a single tab.
    await expect(tabs).toHaveCount(4);
    for (const tab of await tabs.all()) await expect(tab).toBeInViewport({ ratio: 1 });
    expect(await page.getByRole('heading', { level: 2 }).evaluateAll(findBrokenWords)).toEqual([]);
    await tabs.nth(2).click();
    const contacts = page.getByRole('listitem').getByRole('listitem').locator('[dir]');
    // `evaluateAll` does not wait either, and an empty list would count as free of broken words.
    await expect(contacts).toHaveCount(4);
    expect(await contacts.evaluateAll(findBrokenWords)).toEqual([]);
  },
);

/** Runs in the page. */
function findBrokenWords(texts: Element[]): string[] {
  // A range around a word has one rectangle while the word stands on one line, and more once it is
  // broken. For "Good Evening" the words start at 0 and 5, so the ranges run from 0 to 4 and from
  // 5 to 12. Just the first child of an element is read, which must be a text node; an element
  // without children yields nothing. As the browser receives this function as source, it cannot
  // use names from the module.
  const range = document.createRange();
  return texts.flatMap(({ firstChild }) =>
    [...(firstChild?.textContent ?? '').matchAll(/\S+/g)].flatMap(({ 0: word, index }) => {
      range.setStart(firstChild as Text, index);
      range.setEnd(firstChild as Text, index + word.length);
      return range.getClientRects().length > 1 ? word : [];
    }),
  );
}
