/*
 * Films the app through the browser's screencast and watches how pages come and go. film collects
 * pictures while an action runs, shadesOf reduces each to its darkest and lightest shade, and
 * isBlank judges the pair. The other tests read the path and phase on the page elements: they wait
 * for a page to be standing before closing it, and for its element to vanish afterwards.
 */
import type { Browser, Page } from '@playwright/test';
import { expect, signIn, test, testWithEveryPage } from './app.ts';
import { type Shades, shadesOf } from './shades.ts';

test.use({ deviceScaleFactor: 3 });

test('no frame is blank while the app starts, opens a page and closes it', async ({ page, browser }) => {
  // As dark as what a phone shows before the app draws.
  await page.setContent('<html style="background: #000">');
  // Taking a picture makes the browser draw the black page, so that filming starts from it.
  await page.screenshot();
  const start = await film(page, browser, async () => {
    await page.goto('/');
    await expect(page.locator('[data-path="/prelogin"][data-phase="standing"]')).toBeVisible();
  });
  const shades = await shadesOf(start, browser);
  // There is such a frame, since film does not return before it has seen one that is not blank.
  const firstPicture = shades.findIndex(frame => !isBlank(frame));
  // Up to the first picture, blank frames are allowed only if dark. A white flash has a lightest
  // shade far above 20 and fails, and after the first picture no blank frame is allowed at all.
  expect(shades.slice(0, firstPicture).filter(({ lightest }) => lightest > 20)).toEqual([]);
  expect(shades.slice(firstPicture).filter(isBlank)).toEqual([]);

  const thereAndBack = await film(page, browser, async () => {
    await page.getByRole('button', { name: 'Login' }).click();
    await expect(page.locator('[data-path="/login"][data-phase="standing"]')).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page.locator('[data-path="/login"]')).toHaveCount(0);
  });
  expect((await shadesOf(thereAndBack, browser)).filter(isBlank)).toEqual([]);
});

test('the second of two quick taps does not reach the page that has just appeared', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('button', { name: 'Forgot Password?' }).click();
  // Both clicks land on the same spot. The login page underneath has a Back button of its own, so
  // a second click that got through could close that page too.
  await page.locator('[data-path="/forgotPasswordFirst"]').getByRole('button', { name: 'Back' }).dblclick();
  await expect(page.locator('[data-path="/forgotPasswordFirst"]')).toHaveCount(0);
  await expect(page.locator('[data-path="/login"]')).toBeVisible();
});

testWithEveryPage(
  'a page that is drawn once more while it leaves still knows what it was opened with',
  async ({ page }) => {
    await page.goto('');
    await expect(page.locator('[data-path="/prelogin"][data-phase="standing"]')).toBeVisible();
    // English, which comes with the app, follows while the page is still leaving.
    await page.evaluate(() => window.everyPage.speak('fr'));
    await page.evaluate(() => window.everyPage.open('/countryListSelectionPage'));
    await expect(page.locator('[data-path="/countryListSelectionPage"][data-phase="standing"]')).toBeVisible();
    // Closing and changing the language share one call, so no round trip between test and browser
    // gives the page time to finish leaving first.
    await page.evaluate(() => {
      window.everyPage.close();
      return window.everyPage.speak('en');
    });
    await expect(page.locator('[data-path="/countryListSelectionPage"]')).toHaveCount(0);
    expect(await page.evaluate(() => window.ownerApp.crashReports)).toEqual([]);
  },
);

testWithEveryPage('a page that leads back to another tab has left its own one by then', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(page.locator('[data-path="/home"][data-phase="standing"]')).toBeVisible();
  // The path belongs to My Vehicles while the user stands on Home, so closing it has to lead
  // across tabs.
  await page.evaluate(() => window.everyPage.open('/myVehicles/edit_booking_service_page'));
  const edited = page.locator('[data-path="/myVehicles/edit_booking_service_page"]');
  await expect(edited).toHaveAttribute('data-phase', 'standing');
  await page.evaluate(() => window.everyPage.close());
  await expect(page.locator('[data-path="/home"]')).toBeVisible();
  await expect(edited).toHaveCount(0);
});

/**
 * A frame counts as blank when its shades hardly differ, whatever the colour: 240 to 255 is blank,
 * and so is 0 to 12, but 30 to 200 is a picture.
 */
const isBlank = ({ darkest, lightest }: Shades) => lightest - darkest <= 20;

/** All that the browser draws meanwhile, as addresses of pictures. */
async function film(page: Page, browser: Browser, act: () => Promise<void>): Promise<string[]> {
  const frames: string[] = [];
  const camera = await page.context().newCDPSession(page);
  // The listener is in place before the screencast starts. Chromium holds back further frames
  // until earlier ones are acknowledged, so without the answer below the film would soon stop.
  camera.on('Page.screencastFrame', ({ data, sessionId }) => {
    frames.push(`data:image/jpeg;base64,${data}`);
    // The last frame may come when the camera has gone.
    camera.send('Page.screencastFrameAck', { sessionId }).catch(() => undefined);
  });
  await camera.send('Page.startScreencast', { format: 'jpeg', maxWidth: 195, maxHeight: 422 });
  await act();
  // The page stands a little before its picture reaches the camera.
  await expect.poll(async () => (await shadesOf(frames.slice(-1), browser)).every(isBlank)).toBe(false);
  await camera.send('Page.stopScreencast');
  await camera.detach();
  // A single frame would show no change, and the checks for blank frames would prove next to
  // nothing.
  expect(frames.length).toBeGreaterThan(1);
  return frames;
}
