/*
 * Tries out the gallery's carousels with mouse, keys and dots, in both reading directions.
 * Positions and heights are polled or watched frame by frame, because the carousels move
 * gradually. The last test looks at which pages can take the focus.
 */
import { expect } from './app.ts';
import { button, open, test } from './gallery.ts';

// In Arabic the pages run from right to left, so the key and the drag that lead to the next page
// are mirrored.
for (const { language, forward, swipe } of [
  { language: 'en', forward: 'ArrowRight', swipe: -200 },
  { language: 'ar', forward: 'ArrowLeft', swipe: 200 },
]) {
  test(`a carousel follows finger, keys and dots (${language})`, async ({ page }) => {
    await open(page, 'carousels', `language=${language}`);
    const carousel = page.getByRole('region', { name: 'Carousel, pageShare' });
    const dots = carousel.getByRole('slider');
    const isInMiddle = (number: number) =>
      expect
        .poll(async () => {
          // A page without a box counts as 0 and is tried again. At x 95 and width 200 the middle
          // is 95 + 100 = 195.
          const { x = 0, width = 0 } = (await button(carousel, `Vehicle ${number}`).boundingBox()) ?? {};
          return Math.round(x + width / 2);
        })
        .toBe(195);

    await isInMiddle(1);
    await button(carousel, 'Vehicle 1').hover();
    await page.mouse.down();
    await page.mouse.move(195 + swipe, 400, { steps: 5 });
    await page.mouse.up();
    await isInMiddle(2);
    await expect(dots).toHaveAttribute('aria-valuetext', '2 / 4');

    await dots.press(forward);
    await isInMiddle(3);
    const { width = 0 } = (await dots.boundingBox()) ?? {};
    await dots.click({ position: { x: language === 'ar' ? 4 : width - 4, y: 20 } });
    await isInMiddle(4);
  });
}

test('what lies below a carousel moves once when the next page is higher', async ({ page }) => {
  await open(page, 'carousels');
  const slowMotion = await page.context().newCDPSession(page);
  await slowMotion.send('Animation.setPlaybackRate', { playbackRate: 0.2 });
  const carousel = page.getByRole('region', { name: 'Carousel, followsHeight' });
  // Runs in the page while the key is pressed below. With heights 200, 200, 230 the single value
  // keeps the loop going at first; the change sets the counter back, and nineteen unchanged frames
  // after it end the loop. Without any change it would go on until the test times out.
  const heights = carousel.getByRole('list').evaluate(async list => {
    const seen = [list.clientHeight];
    // Until it has moved and stands again.
    for (let still = 0; still < 20 || new Set(seen).size === 1; still++) {
      await new Promise(requestAnimationFrame);
      if (seen.at(-1) !== list.clientHeight) still = 0;
      seen.push(list.clientHeight);
    }
    return seen;
  });
  await carousel.getByRole('slider').press('ArrowRight');
  const seen = await heights;
  // Heights that were in order from the start never went back, and more than two different ones
  // mean a gradual move.
  expect(seen).toEqual(seen.toSorted((one, other) => one - other));
  expect(new Set(seen).size).toBeGreaterThan(2);
});

test('a keyboard reaches only those pages of a carousel that can be seen', async ({ page }) => {
  await open(page, 'carousels');
  for (const [label, count] of [
    ['Pictures', 1],
    ['Vehicles', 2],
  ] as const) {
    await expect(page.getByRole('list', { name: label }).locator('li:not([inert])')).toHaveCount(count);
  }
});
