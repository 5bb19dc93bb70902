/*
 * Checks in the browser what the second brand shows before anybody has signed in: its name, its
 * look and the way into registration. The look is read from an attribute on the root element,
 * which follows the family of the chosen vehicle and falls back to the brand's own when that
 * choice is given up. The last test fills in the chassis number from a picture.
 */
import { chassisNumbers } from '../backend/data/chassisNumbers.ts';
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
  // The pattern would catch models of both families, and a list demands exactly these texts in
  // this order. A Bastrel model left on the page would fail it.
  await expect(page.getByRole('button', { name: /TIRAVON|BASTREL/ })).toHaveText(['TIRAVON S', 'TIRAVON E']);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: 'Bastrel' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('data-look', 'quenmoor');
});

test('the look of a family ends where another vehicle can be chosen, and with the registration', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const expectLook = (look: string) => expect(page.locator('html')).toHaveAttribute('data-look', look);
  await page.goto('/');
  await button('Register').click();
  await button('I want to explore').click();
  await button('Tiravon').click();
  await button('TIRAVON S').click();
  await expect(page.getByLabel('Email address')).toBeVisible();
  await expectLook('tiravon');
  // Going back to the models drops the family's look although the same family is still on show,
  // and choosing a model brings it back.
  await button('Back').click();
  await expectLook('quenmoor');
  await button('TIRAVON S').click();
  await expectLook('tiravon');
  await button('Close').click();
  await button('Yes').click();
  await expect(button('Bastrel')).toBeVisible();
  await expectLook('quenmoor');

  // Somebody else's vehicle.
  await button('Back').click();
  await button('Register').click();
  await button('I want to register a vehicle').click();
  await page.getByRole('textbox', { name: 'Chassis number' }).fill(chassisNumbers('quenmoor').taken);
  await button('Next').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await expectLook('strataveil');
  await button('Back').click();
  await expectLook('quenmoor');
});

test('a photo of the whole registration card tells the chassis number', async ({ page, context, servers }) => {
  // The card is drawn by a page of its own and photographed as PNG, because the app is to get an
  // image file and not the SVG.
  const card = await context.newPage();
  await card.setViewportSize({ width: 1200, height: 760 });
  await card.goto(`${servers.backend}/pictures/cards/quenmoor/front.svg`);
  const photo = { name: 'card.png', mimeType: 'image/png', buffer: await card.screenshot() };
  await card.close();

  await page.goto('/');
  await page.getByRole('button', { name: 'Register' }).click();
  await page.getByRole('button', { name: 'I want to register a vehicle' }).click();
  await page.getByRole('button', { name: 'Scan Chassis Number' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles(photo);
  const field = page.getByRole('textbox', { name: 'Chassis number' }).last();
  // Reading a picture may take far longer than a usual step. The card must show the very number
  // that counts as accepted for this brand.
  await expect(field).toHaveValue(chassisNumbers('quenmoor').accepted, { timeout: 40_000 });
});
