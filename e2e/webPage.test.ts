/*
 * Opens outside pages in the app's frame and checks what passes between the two: history,
 * messages, room on the screen, the end of a payment and a failed load. Each test starts signed in
 * on the home page and opens its page by route, without the buttons that would lead there.
 */
import type { Page } from '@playwright/test';
import type { WebPageArgs } from '../src/frame/navigation/routeArgs.ts';
import type { RoutePath } from '../src/frame/navigation/routes.ts';
import { expect, logIn, testWithEveryPage as test } from './app.ts';

test.beforeEach(async ({ page, backend }) => {
  await page.goto('');
  // Only where somebody has tapped does a browser lead back within a page.
  await logIn(page, backend, 'owner@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('outside pages have their own history, and can reach neither the app nor its strip with more than text', async ({
  page,
}) => {
  await open(page, '/extendWarranty', {
    title: 'Warranty',
    url: '/api/pages/extended-warranty',
    showNavigationBar: true,
  });
  const content = page.frameLocator('iframe');
  // The app has a navigation of its own; the strip of the outside page comes last.
  const history = page.getByRole('navigation').last();
  await content.getByRole('link', { name: 'Terms of the warranty' }).click();
  await expect(content.getByRole('heading', { name: 'Terms of the warranty' })).toBeVisible();
  await history.getByRole('button', { name: 'Back' }).click();
  await expect(content.getByRole('heading', { name: 'Extended warranty' })).toBeVisible();
  await history.getByRole('button', { name: 'Forward' }).click();
  await expect(content.getByRole('heading', { name: 'Terms of the warranty' })).toBeVisible();

  const reached = await content.locator('body').evaluate(() => {
    parent.postMessage('<b>Hello</b>', '*');
    try {
      // Reading this throws when the origins differ. The page's address is on the app's own host,
      // so true would mean that the frame isn't kept apart.
      return Boolean(parent.document);
    } catch {
      return false;
    }
  });
  expect(reached).toBe(false);
  // The tags are read as text here; as markup they would have vanished from it.
  await expect(page.getByRole('status')).toContainText('<b>Hello</b>');
  // The first Back is the app's and closes the page, wherever the page's own history stands.
  await page.getByRole('button', { name: 'Back' }).first().click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('outside pages end above the system bar, whether or not the app has a bar of its own there', async ({ page }) => {
  await page.evaluate(() => document.documentElement.style.setProperty('--safe-area-inset-bottom', '40px'));
  const screen = page.viewportSize()?.height ?? 0;
  // The system bar takes 40 pixels and the app's bar 48 more, which makes 88.
  for (const [showNavigationBar, below] of [
    [false, 40],
    [true, 40 + 48],
  ] as const) {
    const url = '/api/pages/extended-warranty';
    await open(page, '/extendWarranty', { title: 'Warranty', url, showNavigationBar });
    const spaceBelow = async () => {
      // Nothing closes the first page before the second opens, so the last frame is the one to
      // measure. Until it has a box the answer is null and the poll goes on.
      const box = await page.locator('iframe').last().boundingBox();
      return box && screen - box.y - box.height;
    };
    await expect.poll(spaceBelow).toBe(below);
  }
});

test('the payment page tells how the payment ended', async ({ page }) => {
  for (const [end, status] of [
    ['thank_you', 'success'],
    ['checkout/error', 'failure'],
  ] as const) {
    await open(page, '/kvxWebView', { title: 'Payment', url: `/api/pages/payment/${end}`, isPaymentPage: true });
    // Each round expects another status, so the second can't pass on what the first left behind.
    await expect.poll(() => page.evaluate(() => window.everyPage.closedWith)).toBe(status);
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});

test('a page that cannot be reached offers another try', async ({ page }) => {
  await page.route('**/api/pages/extended-warranty', route => route.abort());
  await open(page, '/extendWarranty', { title: 'Warranty', url: '/api/pages/extended-warranty' });
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // With the block lifted, the next try reaches the backend.
  await page.unroute('**/api/pages/extended-warranty');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Extended warranty' })).toBeVisible();
});

/**
 * evaluate hands over a single argument, so both travel in one tuple.
 */
const open = (page: Page, path: RoutePath, args: WebPageArgs) =>
  page.evaluate(([path, args]) => window.everyPage.open(path, args), [path, args] as const);
