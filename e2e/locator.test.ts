/*
 * Checks the map of branches and stations, and the list that goes with it, at several screen
 * sizes, by keyboard, without a position and without a drawing context. openLocator signs in and
 * returns when a marker is visible, so tests that begin with it can work on the map at once. The
 * small helpers return Playwright locators, which are looked up afresh at each use and so stay
 * valid when a resize removes the list and brings it back.
 */
import type { Page } from '@playwright/test';
import { type Backend, expect, signIn, test, testWithEveryPage } from './app.ts';
import { faultsOf } from './faults.ts';

const tablet = { width: 1280, height: 800 };

async function openLocator(page: Page, backend: Backend): Promise<void> {
  await signIn(page, backend, 'garage@example.com');
  await page.getByRole('button', { name: 'Locator' }).click();
  // The first map takes long where there is no graphics card.
  await expect(markers(page).first()).toBeVisible({ timeout: 30_000 });
}

/**
 * The search starts at the region's parent, so buttons beside the region count as well as those
 * inside it.
 */
const markers = (page: Page) => page.getByRole('region', { name: 'map' }).locator('..').getByRole('button');
/**
 * The list has buttons named after branches too; the intersection keeps only those among the
 * markers.
 */
const marker = (page: Page, name: string) => markers(page).and(page.getByRole('button', { name }));
/**
 * Without the exact match, Service would also find Book A Service.
 */
const tab = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.describe('on a tablet', () => {
  test.use({ viewport: tablet });
  // Without a graphics card a large map is slow to draw.
  test.slow();

  test('a marker stands for each branch of a tab, and the list follows it', async ({ page, backend }) => {
    await openLocator(page, backend);
    await expect(markers(page)).toHaveCount(8);
    await tab(page, 'Service').click();
    await expect(markers(page)).toHaveCount(7);

    await marker(page, 'Vesmar Al Ain').click();
    await expect(marker(page, 'Vesmar Al Ain')).toHaveAttribute('aria-pressed', 'true');
    const locations = page.getByRole('region', { name: 'Locations' });
    const card = locations.getByRole('listitem').filter({ hasText: 'Vesmar Al Ain' }).first();
    await expect(card.getByRole('button', { name: 'Book A Service' })).toBeInViewport();
    await expect(page.getByText('This branch is closed for renovation.')).toBeVisible();
    expect(await faultsOf(page)).toEqual([]);
    // At this size the list leaves the document altogether. Once the tablet size returns, the
    // chosen card has to be in view again, with its Call button wholly visible.
    await page.setViewportSize({ width: 800, height: 1280 });
    await expect(locations).toHaveCount(0);
    await page.setViewportSize(tablet);
    await expect(card.getByRole('button', { name: 'Call' })).toBeInViewport({ ratio: 1 });

    await locations.getByRole('button', { name: 'Vesmar Mussafah' }).click();
    await expect(marker(page, 'Vesmar Mussafah')).toHaveAttribute('aria-pressed', 'true');
    await expect(marker(page, 'Vesmar Mussafah')).toBeInViewport();
    // A phone on its side.
    await page.setViewportSize({ width: 844, height: 390 });
    await expect(locations).toBeInViewport({ ratio: 1 });
  });

  test('the map shows all branches whatever its size, until the user moves it', async ({ page, backend }) => {
    await openLocator(page, backend);
    // Only the top left corner of each marker is compared with the window, and a marker without a
    // box counts as out of sight. An empty list would pass, which is why openLocator's wait for a
    // first marker matters here.
    const areAllInSight = async () => {
      const { width = 0, height = 0 } = page.viewportSize() ?? {};
      const boxes = await Promise.all((await markers(page).all()).map(pin => pin.boundingBox()));
      return boxes.every(box => box && box.x >= 0 && box.y >= 0 && box.x < width && box.y < height);
    };
    for (const size of [{ width: 640, height: 800 }, { width: 800, height: 1280 }, tablet]) {
      await page.setViewportSize(size);
      await expect.poll(areAllInSight, `${size.width} x ${size.height}`).toBe(true);
    }
    // Zooming in counts as the user's move. From here on a resize may no longer fit all markers
    // into view.
    await page.getByRole('button', { name: 'Zoom in' }).click();
    await expect.poll(areAllInSight).toBe(false);
    // A position read while the map still moves would be of no use for comparison, so this waits
    // until nothing is marked as moving.
    const restingPlace = async () => {
      await expect(page.locator('[data-moving]')).toHaveCount(0);
      return (await markers(page).first().boundingBox())?.x;
    };
    const before = (await restingPlace()) ?? 0;
    await page.setViewportSize({ width: 1180, height: 800 });
    // The window goes from 1280 to 1180, 100 pixels narrower. A map that keeps its centre shifts
    // its markers left by half of that, 50; one that fitted itself again would put them elsewhere.
    // The 1 allows a difference of less than 0.05 pixels.
    await expect.poll(restingPlace).toBeCloseTo(before - 50, 1);
  });

  testWithEveryPage('whoever chooses a showroom finds the list open', async ({ page, backend }) => {
    await signIn(page, backend, 'owner@example.com');
    await expect(tab(page, 'Locator')).toBeVisible();
    await page.evaluate(() => window.everyPage.open('/preferredShowRoom'));
    // The click is the check itself: it waits for the button and fails if the list does not show
    // it.
    await page.getByRole('region', { name: 'Locations' }).getByRole('button', { name: 'Vesmar Deira' }).click();
  });
});

test('a keyboard reaches every marker and what can be done with its branch', async ({ page, backend }) => {
  await openLocator(page, backend);
  await markers(page).first().focus();
  // The names are read once, in document order, which is the order the arrow key has to follow.
  const names = await markers(page).evaluateAll(buttons => buttons.map(button => button.getAttribute('aria-label')));
  for (const name of names) {
    await expect(marker(page, name ?? '')).toBeFocused();
    await page.keyboard.press('ArrowRight');
  }
  // The loop pressed the arrow once more after the last marker, so focus has to be on the first
  // one again, and Enter opens that branch.
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: names[0] ?? '' })).toBeFocused();
  await expect(page.getByRole('button', { name: 'Navigate' })).toBeVisible();
  // Focus sits on the heading, so Tab goes to the next stop after it. Enter there has to close the
  // branch and hand focus back to its marker.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(marker(page, names[0] ?? '')).toBeFocused();
});

test('a pin takes no tap through what lies over the map', async ({ page, backend }) => {
  await openLocator(page, backend);
  const zoomOut = page.getByRole('button', { name: 'Zoom out' });
  const { x = 0, y = 0, width = 0, height = 0 } = (await zoomOut.boundingBox()) ?? {};
  await markers(page)
    .first()
    .evaluate(
      (pin, middle) => {
        const place = pin.parentElement as HTMLElement;
        const frame = place.parentElement?.getBoundingClientRect() ?? new DOMRect();
        // Turns window coordinates into those of the frame: with the button's middle at 1200 and
        // the frame's left edge at 400, the shift is 800 pixels. Downwards, half the pin's height
        // is added.
        place.style.translate = `${middle.x - frame.x}px ${middle.y - frame.y + pin.clientHeight / 2}px`;
      },
      { x: x + width / 2, y: y + height / 2 },
    );
  // A trial click checks that the button would receive the click at its middle, without zooming.
  // It fails after five seconds if the pin catches it instead.
  await zoomOut.click({ trial: true, timeout: 5000 });
});

test('stations are asked for only with a position', async ({ page, backend, context }) => {
  await openLocator(page, backend);
  const asked: string[] = [];
  // Listening starts before the first tab is opened, so that no request for stations goes
  // uncounted.
  page.on('request', request => request.url().includes('/places') && asked.push(request.url()));
  await tab(page, 'Gas').click();
  await expect(page.getByRole('dialog')).toContainText('Enable Location Service', { ignoreCase: true });
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Your position is not known.')).toBeVisible();
  expect(asked).toEqual([]);

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 25.2, longitude: 55.3 });
  await tab(page, 'EV Charging').click();
  await expect(markers(page)).toHaveCount(4);
  // One request in all: the Gas tab made none, and EV Charging made a single one after the
  // position was granted.
  expect(asked).toHaveLength(1);
});

test('without a map there is still the list', async ({ page, backend }) => {
  // Init scripts run before the page's own, but only in documents loaded later, so this has to
  // come before signing in.
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  await signIn(page, backend, 'garage@example.com');
  await page.getByRole('button', { name: 'Locator' }).click();
  await expect(page.getByText('This device can’t show the map.')).toBeVisible();
  await page.getByRole('button', { name: 'Vesmar Al Ain' }).click();
  await expect(page.getByRole('button', { name: 'Call' })).toBeVisible();
});
