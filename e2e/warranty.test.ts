/*
 * Asks for a longer warranty on one vehicle while the answer to the request is cut off, and counts
 * at the backend how often it arrived. The form is first sent empty, to see it refused, and then
 * filled in.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

/**
 * Exact, or 'Submit' would also find 'Submit a request'.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a longer warranty is asked for once, though the answer was lost, and is then no longer offered', async ({
  page,
  backend,
}) => {
  await signIn(page, backend, 'owner@example.com');
  await button(page, 'My Vehicles').click();
  const garage = page.locator('[data-path="/myVehicles"]');
  await garage.getByRole('slider').press('ArrowRight');
  const vehicle = garage.getByRole('listitem').filter({ hasText: 'ZVMB25T30SK019862' });
  await vehicle.getByRole('button', { name: 'View more info' }).click();
  // A locator looks anew at each use, so the same one can find no button at the end.
  const request = garage.getByRole('button', { name: 'Submit a request' });
  await request.first().click();

  await button(page, 'Submit').click();
  await expect(page.getByText('Please select a coverage plan')).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  await choose(page, 'Coverage level', 'Complete');
  await choose(page, 'Duration', '24 months');
  await button(page, 'Preferred showroom').click();
  await button(page, 'Vesmar Al Quoz').click();
  await button(page, 'Done').click();
  // The backend gets the request, the app no answer.
  await page.route(/extend_warranty/, route => route.fetch().then(() => route.abort()), { times: 1 });
  // Pressed once: the app has to get over the lost answer by itself. Sending the request again
  // would get through, as the route fails only once, and make two calls.
  await button(page, 'Submit').click();
  await expect(page.getByRole('status')).toContainText('Your request is submitted');
  await expect(request).toHaveCount(0);
  expect(await backend.calls(/extend_warranty/)).toHaveLength(1);
});

async function choose(page: Page, field: string, option: string): Promise<void> {
  await button(page, field).click();
  await button(page, option).click();
  await button(page, 'Done').click();
}
