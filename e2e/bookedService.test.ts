/*
 * Takes a booked service through its later life in a browser: calendar entries, a new time, a
 * rating and the cancellation. A shared setup signs in and opens the garage, and the tests then
 * work on one booking's card through its options menu. The results are read from the page, from
 * the calendar kept in its window and, in the longest test, from the requests the backend
 * received.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, loseAnswer, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';
import { tapTwice } from './fingers.ts';

const garage = (page: Page) => page.locator('[data-path="/myVehicles"]');
const confirmation = (page: Page) => page.locator('[data-path="/OfflineBookingServiceSuccess"]');
const card = (page: Page) => garage(page).locator('li').filter({ hasText: 'SR-260417' }).last();
/**
 * Exact matching also minds upper and lower case, which keeps the menu's Cancel Booking apart from
 * the dialog's Cancel booking. A regular expression is matched as it stands, whatever exact says.
 */
const button = (within: Page | Locator, name: string | RegExp) => within.getByRole('button', { name, exact: true });
const calendar = (page: Page) => page.evaluate(() => window.ownerApp.calendar);

test.beforeEach(async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await button(page, 'My Vehicles').click();
});

test('a booked service goes into the calendar, gets another time there too, is rated and cancelled', async ({
  page,
  backend,
}) => {
  const formerTime = await card(page)
    .getByText(/09:30\sAM/)
    .innerText();
  await loseAnswer(page, '**/services/8101/event?*');
  await choose(page, 'Add to calendar');
  await expect(page.getByRole('status')).toContainText('Added to calendar successfully');
  const formerEntries = await calendar(page);
  expect(formerEntries).toHaveLength(3);

  await choose(page, 'Edit');
  await button(page, 'Submit').click();
  await expect(button(page, /^Preferred date & time/i)).toHaveAccessibleDescription(/select preferred date/);
  await button(page, /^Preferred date & time/i).click();
  // Goes to the last month on offer and back to the first. Both buttons must keep the focus even
  // when they have become disabled, or a keyboard user would lose his place.
  for (const name of ['Next month', 'Previous month']) {
    while (await button(page, name).isEnabled()) await button(page, name).click();
    await expect(button(page, name)).toBeFocused();
  }
  await button(page, /\d{4}$/)
    .and(page.locator(':enabled'))
    .last()
    .click();
  await button(page, /^\d\d:\d\d$/)
    .and(page.locator(':enabled'))
    .first()
    .click();
  await button(page, 'Select').click();
  expect(await faultsOf(page)).toEqual([]);
  // Two clicks must lead to a single PUT of the booking, as the list of changes at the end shows.
  await button(page, 'Submit').dblclick();

  await expect(confirmation(page)).toContainText('SR-260417');
  // Moving the booking takes its old entries out, so adding them again ends at three and not at
  // six.
  await expect.poll(() => calendar(page)).toEqual([]);
  await button(page, 'Add to calendar').click();
  await expect(button(page, 'Add to calendar')).toBeDisabled();
  await expect(button(page, 'Add to calendar')).toBeFocused();
  expect(await calendar(page)).toHaveLength(3);

  await button(page, 'Done').click();
  await expect(button(page, 'Submit')).toBeDisabled();
  await button(page, '4 / 5').click();
  await page.getByLabel('Add comments').fill('Quick');
  expect(await faultsOf(page)).toEqual([]);
  await loseAnswer(page, '**/feedbacks?*');
  await button(page, 'Submit').click();
  // With its answer lost, the rating may or may not have got through. The user decides about a
  // second attempt, hence two feedback requests in the list below.
  await expect(page.getByRole('dialog').last()).toContainText('may have arrived already');
  await button(page, 'Ok').click();
  await button(page, 'Submit').click();
  await expect(page.getByRole('status')).toContainText('Your feedback has been sent successfully');
  await expect(card(page)).toBeVisible();
  await expect(card(page)).not.toContainText(formerTime);

  await choose(page, 'Cancel Booking');
  await button(page, 'Cancel booking').click();
  await expect(page.getByRole('status')).toContainText('Booking is cancelled successfully');
  await expect(card(page)).toHaveCount(0);
  await expect.poll(() => calendar(page)).toEqual([]);
  const changes = (await backend.requests()).filter(({ method, path }) => method !== 'GET' && /services/.test(path));
  expect(changes.map(({ method, path }) => `${method} ${path}`)).toEqual([
    'PUT /services/8101/event',
    'PUT /services/8101',
    'PUT /services/8101/event',
    'POST /services/8101/feedbacks',
    'POST /services/8101/feedbacks',
    'DELETE /services/8101',
  ]);
});

test('the second of two quick taps does not answer whether to cancel', async ({ page }) => {
  await card(page).getByRole('button', { name: 'More options' }).click();
  // The condition yields undefined until the dialog is there, which counts as not yet met. Had the
  // second tap answered the question, the click that follows would find no button.
  await tapTwice(button(page, 'Cancel Booking'), () =>
    document.querySelector('[data-ready="true"] dialog')?.textContent.includes('Cancel booking'),
  );
  await button(page, 'Cancel booking').click();
  await expect(card(page)).toHaveCount(0);
});

test('who keeps his calendar to himself can cancel as well; the entries go once he lets the app at it again', async ({
  page,
}) => {
  await choose(page, 'Add to calendar');
  await expect(page.getByRole('status')).toContainText('Added to calendar successfully');
  await page.evaluate(() => window.ownerApp.refuseCalendar());
  await choose(page, 'Cancel Booking');
  await button(page, 'Cancel booking').click();
  await button(page.getByRole('dialog', { name: 'Enable Calendar Access' }), 'Cancel').click();
  await expect(card(page)).toHaveCount(0);
  // The booking is gone but its three entries remain, since the app was refused the calendar. They
  // are cleared after the reload.
  expect(await calendar(page)).toHaveLength(3);
  await page.reload();
  await expect.poll(() => calendar(page)).toEqual([]);
});

async function choose(page: Page, option: string): Promise<void> {
  await card(page).getByRole('button', { name: 'More options' }).click();
  await button(page, option).click();
}
