/*
 * Logs in with one-time codes that reach the field in unusual ways: without a connection, filled
 * in or pasted by the phone, while another code is on order, after a refusal, or composed from
 * Arabic digits. Each test asks for a code by e-mail address, gets the right one from the test
 * backend and enters it in the dialog. A field marked as invalid shows that an attempt has failed,
 * and the heading of the home page that one has succeeded. Where a code might go out too often,
 * the calls that reached the backend are counted.
 */
import type { Locator } from '@playwright/test';
import { compose, enterCode, expect, submitLogin, test } from './app.ts';

/** As a phone does with the code of a message: React hears of no change when it was there already. */
const fillIn = (field: Locator, code: string) =>
  field.evaluate((input: HTMLInputElement, value) => {
    // Setting the value from a script fires no event, so one has to follow. It must bubble,
    // because React listens at the root and not at the field.
    input.value = value;
    input.dispatchEvent(new InputEvent('input', { bubbles: true }));
  }, code);

const paste = (field: Locator, code: string) =>
  field.evaluate((input, text) => {
    // A paste event made by a script inserts nothing by itself, so the code only arrives if the
    // app reads clipboardData. The event is cancelable, as a real one is, for a handler that calls
    // preventDefault.
    const clipboardData = new DataTransfer();
    clipboardData.setData('text', text);
    input.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  }, code);

for (const [event, happen] of [
  ['the connection is back', null],
  ['the phone fills it in again', fillIn],
  ['it is pasted again', paste],
] as const) {
  test(`a code that was typed without a connection goes out when ${event}`, async ({ page, context, backend }) => {
    await page.goto('');
    await page.getByRole('button', { name: 'Login' }).click();
    await submitLogin(page, 'owner@example.com');
    const field = page.getByRole('dialog').getByRole('textbox');
    await expect(field).toBeVisible();
    const code = await backend.codeFor('owner@example.com');
    // Where the phone enters the code again, a single request is aborted and the browser never
    // goes offline. No "online" event can then send the code, so it must be the new input that
    // does. In the other case the whole context goes offline, and coming back fires that event.
    if (happen) await page.route('**/api/sign_in*', route => route.abort(), { times: 1 });
    else await context.setOffline(true);
    await enterCode(page, code);
    // The first attempt must have failed before the next step, or the login might be due to that
    // attempt.
    await expect(field).toHaveAttribute('aria-invalid', 'true');
    if (happen) await happen(field, code);
    else await context.setOffline(false);
    await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  });
}

test('a code can be typed while another one is asked for', async ({ page, backend }) => {
  // Without a waiting time, the button for a new code can be used at once.
  await backend.post('facts', { resend_seconds: 0 });
  await page.goto('');
  await page.getByRole('button', { name: 'Login' }).click();
  await submitLogin(page, 'owner@example.com');
  await expect(page.getByRole('dialog').getByRole('textbox')).toBeVisible();
  const code = await backend.codeFor('owner@example.com');
  // The handler never answers, so the request for another code stays open while the first code is
  // typed. It takes one request only, which lets the login itself through.
  await page.route('**/api/sign_in*', () => undefined, { times: 1 });
  await page.getByRole('button', { name: 'Re-send OTP' }).click();
  await enterCode(page, code);
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
});

test('a refused code does not go out again by itself', async ({ page, backend }) => {
  await page.goto('');
  await page.getByRole('button', { name: 'Login' }).click();
  await submitLogin(page, 'owner@example.com');
  const field = page.getByRole('dialog').getByRole('textbox');
  await expect(field).toBeVisible();
  // Answered in the browser, so this attempt never reaches the backend and is missing from its
  // calls.
  await page.route('**/api/sign_in*', route => route.fulfill({ status: 429, json: {} }), { times: 1 });
  await enterCode(page, '123456');
  await expect(field).toHaveAttribute('aria-invalid', 'true');
  // Plays the return of the connection. A code that waited for one would go out now, but this one
  // has been answered and must not.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await enterCode(page, await backend.codeFor('owner@example.com'));
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // The request for the code and the login with the right one make two. A repeated 123456 would be
  // a third, since the route above served just one request.
  expect(await backend.calls(/sign_in/)).toHaveLength(2);
});

test('a keyboard that composes Arabic digits types one code after the other', async ({ page, backend }) => {
  await page.goto('');
  await page.getByRole('button', { name: 'Login' }).click();
  await submitLogin(page, 'owner@example.com');
  const field = page.getByRole('dialog').getByRole('textbox');
  // Composed text goes to whatever has the focus, so the field needs it first.
  await expect(field).toBeFocused();
  const code = await backend.codeFor('owner@example.com');
  // Takes each digit as an index into the Arabic ones: 305 becomes ٣٠٥.
  const inArabic = (digits: string) => digits.replace(/\d/g, digit => '٠١٢٣٤٥٦٧٨٩'[Number(digit)] ?? '');
  // Turns the first digit into its difference from 9, which is never the digit itself: 3 becomes
  // 6, and 0 becomes 9. So the code is wrong for certain, whatever the backend has given out.
  const wrong = inArabic(code.replace(/^./, first => `${9 - Number(first)}`));
  await compose(page, '', wrong);
  await expect(field).toHaveAttribute('aria-invalid', 'true');
  // One digit too many, on top of a code that has just been refused.
  await compose(page, wrong, '٠');
  // Which is deleted again.
  await compose(page, wrong.slice(0, -1), wrong.slice(-1));
  await compose(page, wrong, inArabic(code));
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible();
  // The request for the code, the wrong code and the right one. The extra digit and its deletion
  // must not have sent the wrong code again.
  expect(await backend.calls(/sign_in/)).toHaveLength(3);
});
