/*
 * Takes a signed-in owner through two journeys: calling roadside help in an embedded page and
 * cancelling it, then reading an FAQ answer and going on through the guides to client care. Both
 * find their way by visible names, and a step may depend on the page or dialog opened just before,
 * so the order of the clicks matters.
 */
import { expect, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

test('somebody who has broken down follows his case until he cancels it', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await page.getByRole('button', { name: 'Client Dezo' }).click();
  await page.getByRole('button', { name: 'App Assist' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Talven' }).click();

  // The help page runs in an iframe, so its controls are reached through the frame. The checks
  // after the cancelling use `page` again, because they concern the app around it.
  const site = page.frameLocator('iframe');
  await site.getByRole('button', { name: 'Send help' }).click();
  await expect(site.getByRole('heading', { name: 'Help is on its way' })).toBeVisible();
  await expect(site.getByText('+971501230001')).toBeVisible();
  await site.getByRole('button', { name: 'I no longer need help' }).click();
  // A count of zero means that the page has left the DOM, not merely that something covers it.
  await expect(page.locator('[data-path="/appAssist"]')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Roadside assistance' })).toBeVisible();
});

test('an answer comes to the top, and content pages lead further', async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await page.getByRole('button', { name: 'FAQ' }).click();
  const question = page.getByRole('button', { name: 'Can I make the warranty longer?' });
  await question.click();
  await expect(page.getByText('Yes, by one to three years')).toBeVisible();
  // Polled, as the question may still be scrolling when its answer appears. The limit is in CSS
  // pixels from the top of the viewport.
  await expect.poll(async () => (await question.boundingBox())?.y).toBeLessThan(150);
  expect(await faultsOf(page)).toEqual([]);
  await page.getByRole('button', { name: 'Back', exact: true }).click();

  await page.getByRole('button', { name: 'Guides' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Talven' }).click();
  await page.getByRole('button', { name: 'Extended warranty' }).click();
  // Visibility is filtered before `first()`. The other way round, a hidden button that comes first
  // in the DOM would be picked and then dropped.
  await page.getByRole('button', { name: 'View details' }).filter({ visible: true }).first().click();
  await page.getByRole('button', { name: 'Complete cover' }).click();
  await expect(page.getByRole('heading', { name: 'Covered as well' })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();
  await page.getByRole('button', { name: 'Talk to client care' }).click();
  await expect(page.getByRole('heading', { name: 'Vesmar Client Care' })).toBeVisible();
});
