import { expect, test } from './app.ts';

test.use({ brand: 'quenmoor' });

test('the second brand starts under its own name, in its own look', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await expect(page).toHaveTitle(/Quenmoor/);
  await expect(page.locator('html')).toHaveAttribute('data-look', 'quenmoor');
});
