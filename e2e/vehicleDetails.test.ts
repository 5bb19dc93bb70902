/*
 * Sets a registration date on a vehicle under a clock that the test moves, and checks which
 * reminders land in the calendar and when the app itself speaks up. The date is then changed, so
 * the second list also shows that the first reminders are gone.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

const day = 24 * 60 * 60 * 1000;

test('an owner is reminded of a paper in time, also after its date has changed', async ({ page, backend }) => {
  // Comes before signing in, so that the app starts with this clock.
  await page.clock.install({ time: new Date('2027-03-01T10:00:00') });
  await signIn(page, backend, 'owner@example.com');
  await page.getByRole('navigation').getByRole('button', { name: 'My Vehicles' }).click();
  await openDetails(page);
  await page.getByRole('textbox', { name: 'Vehicle name' }).fill('Dune');
  await page.getByRole('textbox', { name: 'Plate number' }).fill('D/1');
  await page.getByText('Remind me for Registration Renewal').click();
  await chooseDate(page, 'April 2027', '20');
  await page.getByRole('button', { name: 'Done', exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Plate number' })).toHaveAccessibleDescription(
    'Please enter valid plate number',
  );
  await page.getByRole('textbox', { name: 'Plate number' }).fill('D1');
  await page.getByRole('button', { name: 'Done', exact: true }).click();
  await expect(page.getByRole('heading', { name: /Dune/i })).toBeVisible();
  // Thirty days, fifteen days and one day before 20 April. Polled, as the calendar may follow the
  // form a little later.
  await expect.poll(() => calendar(page)).toEqual(['2027-03-21', '2027-04-05', '2027-04-19']);

  // In forty days.
  await openDetails(page);
  await chooseDate(page, 'April 2027', '10');
  await page.getByRole('button', { name: 'Done', exact: true }).click();
  await expect.poll(() => calendar(page)).toEqual(['2027-03-11', '2027-03-26', '2027-04-09']);

  // This leads to 10 March, 31 days before 10 April, which is a day too early; the next step
  // reaches 30.
  await page.clock.fastForward(9 * day);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.clock.fastForward(day);
  await expect(page.getByRole('dialog')).toContainText('will expire in 30 days');
});

async function openDetails(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'More options' }).first().click();
  await page.getByRole('button', { name: 'Add/Edit Additional Info' }).click();
}

async function chooseDate(page: Page, month: string, day: string): Promise<void> {
  await page.getByRole('button', { name: /^Registration expiration date/ }).click();
  expect(await faultsOf(page)).toEqual([]);
  await page.getByRole('option', { name: month }).click();
  // Exact, or '2' would also find '12' and '20'.
  await page.getByRole('option', { name: day, exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();
}

/**
 * Swedish dates read like 2027-03-21 and keep the page's own time zone, where toISOString could
 * slip to another day.
 */
const calendar = (page: Page) =>
  page.evaluate(() => window.ownerApp.calendar.map(({ start }) => new Date(start).toLocaleDateString('sv')));
