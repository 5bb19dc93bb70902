/*
 * Runs the app in a browser and checks where its texts come from: separate language files, the
 * package, and the backend. The first test cuts the connection once the files have come, the
 * second blocks a single file, and the third has the backend send a replacement.
 */
import { expect, test } from './app.ts';

test('a language chosen without a connection shows at once, in its direction', async ({ page, context }) => {
  // Kurdish is the last but one of the languages that come after the first screen.
  const isLastLanguage = (url: string) => /\/ru-[^/]+\.js$/.test(url);
  // The wait starts along with the navigation, because a response that came before it would be
  // missed.
  await Promise.all([page.waitForResponse(response => isLastLanguage(response.url())), page.goto('/')]);
  await page.getByRole('button', { name: 'EN' }).click();
  await page.getByRole('switch').click();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Kurdî' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'دووبارە هەوڵ بدەرەوە' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
});

test('a language that can not be fetched says so, and another one can be chosen', async ({ page }) => {
  // Only French fails, as the pattern needs a file name that starts with fr-, so Arabic can still
  // be fetched afterwards.
  await page.route('**/fr-*.js', route => route.abort());
  await page.goto('/');
  await page.getByRole('button', { name: 'EN' }).click();
  await page.getByRole('switch').click();
  await page.getByRole('button', { name: 'Français' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('status')).toContainText('connection');
  // The message lies over the back button.
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'العربية' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'تسجيل الدخول' })).toBeVisible();
});

test('downloaded texts take the place of the packaged ones, with their line breaks', async ({ page, backend }) => {
  // The text sent holds a backslash and an n, not a line break. The name below matches only once
  // the two have become white space.
  await backend.post('facts', { localization: { en: { commonLogin: 'Come\\nin' } }, localization_version: 2 });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Come in' })).toBeVisible();
});
