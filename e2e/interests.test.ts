/*
 * Checks how a new user is asked for interests, and that the question does not come back once it
 * is settled by choosing, by declining or by there being nothing to choose. Routes stand in for an
 * empty or failing list and are set before signing in, so that the first request meets them. Most
 * tests end in `expectHomeAtNextStartToo`, which tells a settled question from one that was merely
 * passed over.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

test('a user chooses his interests once, and nothing is lost on the way', async ({ page, backend }) => {
  await signIn(page, backend, 'interests@example.com');
  // Tried with nothing filled in, so that the form has to name what is missing.
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(page.getByText('Please enter your General Interests')).toBeVisible();

  await page.getByRole('button', { name: 'General Interests' }).click();
  // Confirming without a choice opens a dialog, and Ok leads back to the list.
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).click();
  await page.getByRole('button', { name: 'Travel' }).click();
  await page.getByRole('button', { name: 'Golf' }).click();
  expect(await faultsOf(page)).toEqual([]);
  // Cancelling with two interests picked asks first. No keeps the list open with both still
  // chosen, which the next Confirm shows.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'No' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'General Interests' })).toContainText('Travel, Golf');

  await page.getByRole('button', { name: 'Driving Experience Interests' }).click();
  await page.getByRole('button', { name: 'Track days' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expectHomeAtNextStartToo(page);
  // Looks for one matching request among the others and ignores its remaining fields. The ids
  // travel in the query as text, so the space after the comma counts.
  expect(await backend.requests()).toContainEqual(
    expect.objectContaining({
      method: 'PATCH',
      query: expect.objectContaining({
        general_interest_ids: '[11, 12]',
        driving_experience_interest_ids: '[32]',
      }),
    }),
  );
});

test('a user who prefers not to share his interests is not asked again', async ({ page, backend }) => {
  await signIn(page, backend, 'interests@example.com');
  // Both kinds have to be declined before Add leads on, as each has its own switch.
  for (const kind of ['General Interests', 'Driving Experience Interests']) {
    await page.getByRole('button', { name: kind }).click();
    await page.getByRole('switch', { name: 'Prefer not to share' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
  }
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expectHomeAtNextStartToo(page);
});

test('nobody is asked for interests of a kind of which there are none', async ({ page, backend }) => {
  // An empty list is a successful answer, unlike the failure tried in the last test.
  await page.route('**/api/driving_experience_interests*', route => route.fulfill({ json: [] }));
  await signIn(page, backend, 'interests@example.com');
  await page.getByRole('button', { name: 'General Interests' }).click();
  await page.getByRole('button', { name: 'Golf' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'Driving Experience Interests' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expectHomeAtNextStartToo(page);
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.getByText('Golf')).toBeVisible();
  // One kind was answered and the other has nothing to offer, so the profile must not call for
  // more.
  await expect(page.getByRole('button', { name: 'Add interests' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Close' }).click();

  // Logging out and in again shows that the answer belongs to the account and not just to the open
  // session.
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await logIn(page, backend, 'interests@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('lists that can not be had keep nobody out, who is asked at the next start', async ({ page, backend }) => {
  // `times: 1` lets just the first request fail. The reload gets the real list, and the question
  // that was skipped comes after all.
  await page.route('**/api/general_interests*', route => route.fulfill({ status: 500 }), { times: 1 });
  await signIn(page, backend, 'interests@example.com');
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'General Interests' })).toBeVisible();
});

/**
 * Home alone would also show if the question had merely been skipped. The reload makes the app
 * decide again, and it must still go straight home.
 */
async function expectHomeAtNextStartToo(page: Page): Promise<void> {
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
}
