/*
 * Leads through the tour that explains the app to a new user, place after place, in the order of
 * the list below. At each place the tests ask the page whether something covers it, and one of
 * them also takes a picture and measures its light, as the veil could be drawn wrongly although
 * the elements are right. The rest is about when the tour may appear: after a question about the
 * country, again on request, but not after it was finished or skipped.
 */
import type { Browser, Page } from '@playwright/test';
import { expect, logIn, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';
import { shadesOf } from './shades.ts';

test.use({ hasSeenTour: false });

/** What the tour explains to somebody with two vehicles. */
const places = [
  'keyProfile',
  'keyCurrentVehicle',
  'keyServices',
  'keyOnlineStore',
  'keyNewsOffers',
  'keyFeaturedApp',
  'keyTabHome',
  'keyTabMyVehicle',
  'keyTabClientCare',
  'keyTabMore',
  'keyLocation',
  'keyLanguage',
];

for (const { layout, ...screen } of [
  { layout: 'a phone', viewport: { width: 390, height: 844 }, deviceScaleFactor: 3 },
  { layout: 'a wide screen', viewport: { width: 1280, height: 800 }, deviceScaleFactor: 2 },
]) {
  test.describe(`on ${layout}`, () => {
    test.use(screen);

    test('the tour leads by keyboard to each place, and does not come back', async ({ page, backend, browser }) => {
      // Without a graphics card so many dots are slow to draw.
      test.slow();
      await signIn(page, backend, 'owner@example.com');
      const card = page.getByRole('dialog');
      for (const place of places) {
        // The place is given as the message too, so a failure in this loop names where it
        // happened.
        await expect.poll(() => isInTheLight(page, place), place).toBe(true);
        await expect(card).toBeFocused();
        // Under the veil nothing is lighter than half of white. The light follows a place that moves as its page loads.
        await expect.poll(async () => lightestShade(await pictureOf(page, place), browser), place).toBeGreaterThan(160);
        if (place === 'keyServices') expect(await faultsOf(page)).toEqual([]);
        // The card itself has the focus, so the two steps by Tab lead into it, to the button that
        // goes on.
        await page.keyboard.press('Tab');
        await page.keyboard.press('Tab');
        await page.keyboard.press('Enter');
      }
      await expect(card).toHaveCount(0);
      // The last place explained is the language, and the focus stays there instead of being lost
      // with the card.
      await expect(page.getByRole('button', { name: 'Language' })).toBeFocused();
      await page.reload();
      await expectHomeWithoutTour(page);
    });
  });
}

test.describe('on a tablet', () => {
  test.use({ viewport: { width: 1280, height: 800 } });
  test.slow();

  test('the tour goes on however often the screen is turned', async ({ page, backend }) => {
    await signIn(page, backend, 'owner@example.com');
    // A locator is looked up anew at each use, so this one means the last button of whichever card
    // is open.
    const next = page.getByRole('dialog').getByRole('button').last();
    for (const place of places) {
      await expect.poll(() => isInTheLight(page, place), place).toBe(true);
      const { width = 0, height = 0 } = page.viewportSize() ?? {};
      // Width and height change places, 1280 by 800 to 800 by 1280 and back at the next place. So
      // the places are reached by turns on a wide and on an upright screen.
      await page.setViewportSize({ width: height, height: width });
      await expect.poll(() => isInTheLight(page, place), `${place}, turned`).toBe(true);
      // A ratio of 1 asks for the whole button, not just a visible edge of it.
      await expect(next).toBeInViewport({ ratio: 1 });
      await next.click();
    }
    await expect(next).toHaveCount(0);
  });
});

test('a skipped tour lets the tabs react, does not come back, and is shown again when asked for', async ({
  page,
  backend,
}) => {
  await signIn(page, backend, 'owner@example.com');
  await page.getByRole('button', { name: 'Skip' }).click();
  for (const tab of ['My Vehicles', 'Client Dezo', 'More', 'Home']) {
    const button = page.getByRole('navigation').getByRole('button', { name: tab });
    await button.click();
    await expect(button).toHaveAttribute('aria-current', 'page');
  }

  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await logIn(page, backend, 'owner@example.com');
  // The same user comes back after signing out, so having skipped the tour must outlast the
  // session.
  await expectHomeWithoutTour(page);

  await page.getByRole('navigation').getByRole('button', { name: 'Home' }).click();
  const greeting = page.getByRole('heading', { name: /^Good / });
  // Home is left scrolled down on purpose: the tour asked for later starts at the top, and has to
  // bring the greeting back into view by itself.
  await page.locator('[data-coach-mark="keyFeaturedApp"]').scrollIntoViewIfNeeded();
  await expect(greeting).not.toBeInViewport();
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Help & Tutorials' }).click();
  await page.getByRole('button', { name: 'View' }).click();
  await expect(page.getByRole('dialog', { name: 'Profile' })).toBeVisible();
  await expect(greeting).toBeInViewport();
});

test.describe('abroad', () => {
  // A place near Paris, known from the beginning, so the question about the country comes up at
  // the start.
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 48.9, longitude: 2.3 } });

  test('the tour waits until the user has answered where he is', async ({ page, backend }) => {
    await page.goto('');
    await logIn(page, backend, 'owner@example.com');
    const question = page.getByRole('dialog', { name: 'Location Change' });
    // The question is found by its name, since the cards of the tour are dialogs too. The tap
    // succeeds just if no card lies above it.
    await question.getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByRole('dialog', { name: 'Profile' })).toBeVisible();
    await expect(question).not.toBeAttached();
  });
});

/** Whether neither the veil nor the card covers the middle of a place. */
const isInTheLight = (page: Page, place: string) =>
  page.evaluate(name => {
    const marked = [...document.querySelectorAll(`[data-coach-mark="${name}"]`)];
    // Several elements may carry the same mark, for example in different layouts, so the first
    // visible one counts.
    const box = marked.find(element => element.checkVisibility({ visibilityProperty: true }))?.getBoundingClientRect();
    // The topmost element at the middle of the place. It is missing if no marked element is
    // visible or if the middle lies outside the screen, and the answer is then false.
    const above = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    // The card is known by its dialog, the veil by its backdrop filter.
    return !!above && !above.closest('dialog') && getComputedStyle(above).backdropFilter === 'none';
  }, place);

/** A place as it is drawn, as an address. */
async function pictureOf(page: Page, place: string): Promise<string> {
  const clip = await page.locator(`[data-coach-mark="${place}"]`).filter({ visible: true }).first().boundingBox();
  // Without a box the picture is of the whole screen.
  const picture = await page.screenshot({ clip: clip ?? undefined });
  return `data:image/png;base64,${picture.toString('base64')}`;
}

/**
 * White is 255 and half of it 127.5, so a place that reaches more than 160 cannot lie under the
 * veil. Just one picture is sent, hence the first result.
 */
const lightestShade = async (picture: string, browser: Browser) => (await shadesOf([picture], browser))[0]?.lightest;

/** A tour would begin with the sections, and keep the tabs from reacting. */
async function expectHomeWithoutTour(page: Page): Promise<void> {
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  const tab = page.getByRole('navigation').getByRole('button', { name: 'My Vehicles' });
  await tab.click();
  await expect(tab).toHaveAttribute('aria-current', 'page');
}
