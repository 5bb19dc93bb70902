import type { Locator, Page } from '@playwright/test';
import { expect, signIn, test } from './app.ts';

const services = (page: Page) => page.locator('section', { has: page.getByRole('heading', { name: 'Services' }) });
const tile = (page: Page, name: string) => services(page).getByRole('button', { name });

async function middleOf(element: Locator): Promise<{ x: number; y: number }> {
  const { x, y, width, height } = (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

test('services are arranged by mouse, finger and keyboard, and stay so', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await page.getByRole('button', { name: 'View All' }).click();
  const expectFirst = (...names: string[]) =>
    expect
      .poll(async () => (await services(page).getByRole('listitem').allInnerTexts()).slice(0, names.length))
      .toEqual(names);

  const first = await middleOf(tile(page, 'Book A Service'));
  const third = await middleOf(tile(page, 'Roadside Assistance'));
  await page.mouse.move(first.x, first.y);
  await page.mouse.down();
  await page.mouse.move(third.x, third.y, { steps: 4 });
  await page.mouse.up();
  await expectFirst('Client Care', 'Roadside Assistance', 'Book A Service', 'Locator');

  await tile(page, 'Locator').focus();
  await page.keyboard.press('Shift+ArrowLeft');
  await expect(tile(page, 'Locator')).toBeFocused();
  await expectFirst('Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');

  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', place: { x: number; y: number }) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [place] });
  await touch('touchStart', await middleOf(tile(page, 'FAQ')));
  await expect(services(page).locator('[data-lifted]')).toContainText('FAQ');
  await touch('touchMove', await middleOf(tile(page, 'Client Care')));
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expectFirst('FAQ', 'Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');

  await page.reload();
  await expectFirst('FAQ', 'Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');
  await page.getByRole('button', { name: 'View All' }).click();
  await expect(page.getByRole('button', { name: 'View All' })).toHaveAttribute('aria-pressed', 'false');
  await expectFirst('FAQ', 'Client Care', 'Roadside Assistance', 'Locator', 'Book A Service');
});
