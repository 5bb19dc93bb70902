/*
 * Fills in the form for a test drive step by step, submitting too early each time to see the
 * message for what is missing, and checks at the end what has reached the backend.
 */
import { expect, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

test('a test drive is asked for once, whatever is missing at first and however often the button is tapped', async ({
  page,
  backend,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const strip = page.getByRole('status');
  await signIn(page, backend, 'owner@example.com');
  await button('Book A Test Drive').click();
  await button('Submit').click();
  // The count of 1 also rules out that the same message appears twice.
  await expect(page.getByText('Please select Model')).toHaveCount(1);
  await button('Model of interest').click();
  await button('VESMAR TALVEN').click();
  await button('Submit').click();
  await expect(page.getByText('Please select showroom')).toHaveCount(1);
  await button('Preferred showroom').click();
  await button('Vesmar Al Quoz').click();
  await button('Done').click();
  // The terms are accepted from the beginning, so the first press of Space takes the consent away
  // and the second one gives it back.
  await page.getByRole('checkbox').press('Space');
  await button('Submit').click();
  await expect(page.getByText('Please accept the terms & conditions to proceed')).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  await page.getByRole('checkbox').press('Space');

  const refusal = { status: 422, json: { message: 'Closed today' } };
  await page.route(/book_a_test_drives/, route => route.fulfill(refusal), { times: 1 });
  await button('Submit').click();
  await expect(strip).toContainText('Closed today');
  await button('Submit').dblclick();
  await expect(strip).toContainText('Your request has been sent successfully');
  await expect(page.locator('[data-path="/home/bookTestDrive"]')).toHaveCount(0);
  const sent = (await backend.requests()).filter(({ path }) => path === '/book_a_test_drives');
  // One request remains: the refusal was answered in the browser and never came to the backend,
  // and the double tap may send no more than one.
  expect(sent.map(({ query }) => query)).toEqual([{ model_id: '501', cxp_id: 'CXP-101', locale: 'en' }]);
});
