import { expect, test } from './app.ts';

test.use({ brand: 'quenmoor' });

test('the second brand starts under its own name, in its own look', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await expect(page).toHaveTitle(/Quenmoor/);
  await expect(page.locator('html')).toHaveAttribute('data-look', 'quenmoor');
});

test('somebody without a vehicle chooses among the models of a family, in its look', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Register' }).click();
  await page.getByRole('button', { name: 'I want to explore' }).click();
  await page.getByRole('button', { name: 'Tiravon' }).click();
  await expect(page.locator('html')).toHaveAttribute('data-look', 'tiravon');
  await expect(page.getByRole('button', { name: /TIRAVON|BASTREL/ })).toHaveText(['TIRAVON S', 'TIRAVON E']);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: 'Bastrel' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('data-look', 'quenmoor');
});
