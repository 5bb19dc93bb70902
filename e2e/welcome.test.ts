/*
 * Checks the screens before login: the story of banners, the back gesture and a refused login
 * form. The banner tests let the backend answer and change its list on the way to the page.
 */
import { expect, test } from './app.ts';

test('the story is led by keyboard and goes on with its first picture when fewer are left', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('[aria-current]').first()).toBeVisible();
  const titles = await page.locator('[aria-current]').evaluateAll(segments => segments.map(one => one.ariaLabel ?? ''));
  // With a single banner the first would also be the last, and the test would prove nothing.
  expect(titles.length).toBeGreaterThan(1);
  const [first = '', last = ''] = [titles[0], titles.at(-1)];

  let answer = () => {};
  // The executor runs at once, so answer is replaced before anything can call it.
  const isLate = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route(/pre_login_banners/, async route => {
    const reply = await route.fetch();
    await isLate;
    await route.fulfill({ json: (await reply.json()).slice(0, 1) });
  });
  // While the reply is held back, the button for the last picture still has to be there.
  await page.reload();
  await page.getByRole('button', { name: last }).press('Enter');
  await expect(page.getByRole('heading', { name: last })).toBeVisible();
  // Now a list of one arrives while the last picture shows, and only the first is left to go on
  // with.
  answer();
  await expect(page.getByRole('heading', { name: first })).toBeVisible();
});

test('a banner without a picture for tablets shows another one there', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.route(/pre_login_banners/, async route => {
    const banners = await (await route.fetch()).json();
    await route.fulfill({ json: banners.map((banner: object) => ({ ...banner, tablet_image_url: null })) });
  });
  await page.goto('/');
  await expect(page.locator('[data-moving] img').first()).toBeVisible();
});

test('the back gesture closes a sheet, but no page', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Register' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(page.getByLabel('Email address')).toBeVisible();
  // No sheet is open now, so the same gesture has to leave the page standing.
  await page.goBack();
  await expect(page.getByLabel('Email address')).toBeVisible();
});

test('a refused form leads to its first faulty field', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  // The button that led here is called Login too, so the search is kept to this page.
  const form = page.locator('[data-path="/login"]');
  await form.getByRole('button', { name: 'Login' }).click();
  await expect(form.getByLabel('Email address')).toBeFocused();
  await form.getByLabel('Email address').fill('owner@example.com');
  await form.getByRole('button', { name: 'Login' }).click();
  await expect(form.getByLabel('Password', { exact: true })).toBeFocused();
});
