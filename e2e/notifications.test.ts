/*
 * Posts messages to the test backend and checks what becomes of them in the app: the number at the
 * bell, the list in the inbox and the notices that the system shows. The first group runs with
 * notices allowed and signs in through signInWithNotices, because a message needs a registered
 * device to go to. Its tests send through send, which returns after the app has asked for its list
 * anew, and then read or tap notices inside the service worker. The other tests need no notices:
 * they cover reading, filtering, deleting, gestures and the tablet layout.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { type Backend, expect, logIn, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';
import { moveFinger, type Point } from './fingers.ts';

/**
 * Signs in for most tests, and is also the receiver that send fills in when a message names none.
 */
const to = 'owner@example.com';
/**
 * The number of unread messages follows the word, so only the start of the name is fixed. With
 * none unread, the name is the bare word.
 */
const bell = (page: Page) => page.getByRole('button', { name: /^NOTIFICATIONS/ });
/**
 * The inbox can stand under either of two paths. Matching both lets the same locators serve a
 * phone and the wide screen of the tablet test.
 */
const inbox = (page: Page) => page.locator('[data-path="/home/notification"], [data-path="/notificationSlider"]');
const messages = (page: Page) => inbox(page).getByRole('listitem');

test.describe('with notices allowed', () => {
  // Holds for this group only. The tests outside it run without the permission.
  test.use({ permissions: ['notifications'] });

  test('a message shows one notice, and renews the bell and the open inbox', async ({ page, context, backend }) => {
    await signInWithNotices(page, backend, to);
    await send(page, backend, { type: 'alert', title: 'Heavy rain tonight' });
    // Three messages are unread from the start, so the new one makes four.
    await expect(bell(page)).toHaveAccessibleName(/4/);
    await bell(page).click();
    await expect(messages(page).first()).toContainText('Heavy rain tonight');
    // The inbox is open by now, so its list has to renew without a reload or a tap.
    await send(page, backend, { type: 'service', title: 'Your car is ready' });
    await expect(messages(page).first()).toContainText('Your car is ready');
    // Two messages have come, but just the later notice may be left. Comparing the whole list also
    // catches a doubled notice.
    expect(await noticesIn(context)).toEqual(['Your car is ready']);
  });

  test('a message also arrives when notices have been forbidden since', async ({ page, context, backend }) => {
    // Collects exceptions that nothing in the page catches. The listener has to be there before
    // the app loads, or early ones would be missed.
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    await signInWithNotices(page, backend, to);
    // The order matters: the device is registered while notices are still allowed, so the backend
    // goes on sending to it after the permission is gone.
    await context.clearPermissions();
    await send(page, backend, { type: 'alert', title: 'Heavy rain tonight' });
    await expect(bell(page)).toHaveAccessibleName(/4/);
    expect(errors).toEqual([]);
  });

  test('a tapped notice opens its page, also when it starts the app', async ({ page, context, backend }) => {
    await signInWithNotices(page, backend, to);
    await send(page, backend, { type: 'alert', title: 'Heavy rain tonight', text: '<b>Drive carefully</b>' });
    await tapNotice(context, 'Heavy rain tonight');
    await expect(page.locator('[data-path="/alertDetails"]')).toContainText('Drive carefully');
    await page.getByRole('button', { name: 'Back' }).click();
    // The message made four unread, and opening it through its notice has marked it as read: 4 - 1
    // = 3.
    await expect(bell(page)).toHaveAccessibleName(/3/);

    await send(page, backend, { type: 'news', id: '702', title: 'Learn to drive on sand' });
    // With its only page closed, the app has no window left that the tap could use. The worker
    // lives in the context and can still be asked.
    await page.close();
    await tapNotice(context, 'Learn to drive on sand');
    const started = await context.newPage();
    // The played tap can't open a window, so the test does. It goes to the start address and not
    // to that of the news: the details can only show if the tap has been remembered until the app
    // starts.
    await started.goto('');
    await expect(started.locator('[data-path="/newsOffersDetails"]')).toBeVisible();
    // At every start, the backend hears how it reaches the device.
    await expect.poll(() => backend.calls(/devices/)).toHaveLength(2);
  });

  test('signing out takes the notices away, and whoever signs in then gets his own', async ({
    page,
    context,
    backend,
  }) => {
    await signInWithNotices(page, backend, to);
    await send(page, backend, { type: 'alert', title: 'Heavy rain tonight' });
    // Without this check the empty list further down would prove nothing, as there might never
    // have been a notice.
    expect(await noticesIn(context)).toEqual(['Heavy rain tonight']);
    await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
    await page.getByRole('button', { name: 'Log out' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
    // Waits for the end of the logout. Asked any sooner, the worker might still have the old
    // notice.
    await expect(page.getByRole('button', { name: 'Register' })).toBeVisible();
    expect(await noticesIn(context)).toEqual([]);

    // The wait begins before the login, because the answer may come before logIn returns and would
    // then be missed.
    const registered = page.waitForResponse('**/users/devices/current');
    await logIn(page, backend, 'unverified@example.com');
    await registered;
    // This receiver replaces the one that send fills in.
    await send(page, backend, { to: 'unverified@example.com', type: 'service', title: 'Your car is ready' });
    expect(await noticesIn(context)).toEqual(['Your car is ready']);
  });

  test('neither a notice nor the lit tab throws away what the user has begun', async ({ page, context, backend }) => {
    await signInWithNotices(page, backend, to);
    await page.getByRole('button', { name: 'Book A Service' }).click();
    await page.getByRole('button', { name: 'Vesmar Al Quoz' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    // From here on there is something to lose: a booking that is half filled in.
    await page.getByLabel('Mileage').fill('12500');
    const question = page.getByRole('dialog');
    await page.getByRole('navigation').getByRole('button', { name: 'Home' }).click();
    await question.getByRole('button', { name: 'No' }).click();
    // The old question has to be gone before the next step. Otherwise the next "No" could land on
    // it, and a missing second question would go unnoticed.
    await expect(question).toHaveCount(0);
    await send(page, backend, { type: 'alert', title: 'Heavy rain tonight' });
    await tapNotice(context, 'Heavy rain tonight');
    // The tapped notice wants to open its page and has to ask first, just as the tab did.
    await question.getByRole('button', { name: 'No' }).click();
    await expect(question).toHaveCount(0);
    await expect(page.getByLabel('Mileage')).toHaveValue('12500');
    // The same tap as before, now answered with "Yes", shows that the question doesn't lock the
    // user in.
    await page.getByRole('navigation').getByRole('button', { name: 'Home' }).click();
    await question.getByRole('button', { name: 'Yes' }).click();
    await expect(bell(page)).toBeVisible();
  });

  test('verified documents show at once, without a notice', async ({ page, context, backend }) => {
    await signInWithNotices(page, backend, 'unverified@example.com');
    await page.getByRole('navigation').getByRole('button', { name: 'My Vehicles' }).click();
    const hints = page.locator('[data-path="/myVehicles"]').getByText(/verif/i);
    // The hints must have been there first, since a count of 0 would also hold on a page that is
    // still loading.
    await expect(hints.first()).toBeVisible();
    // This message has no title to show. It still makes the app ask for its notifications, which
    // is what send waits for.
    await send(page, backend, { to: 'unverified@example.com', type: 'document_verification' });
    await expect(hints).toHaveCount(0);
    expect(await noticesIn(context)).toEqual([]);
  });
});

test('messages are read, filtered and deleted', async ({ page, backend }) => {
  await signIn(page, backend, to);
  // The second click pays off at the end of the test, where a single Back has to lead to the home
  // page.
  await bell(page).dblclick();
  // The counts below start from these five messages, three of them unread.
  await expect(messages(page)).toHaveCount(5);
  expect(await faultsOf(page)).toEqual([]);

  await messages(page).filter({ hasText: 'Ready for summer' }).getByRole('button').first().click();
  await expect(page.locator('[data-path="/newsOffersDetails"]')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  // Opening one of the three unread messages leaves two, and the next one opened leaves one.
  await expect(messages(page).filter({ has: page.getByLabel('Unread') })).toHaveCount(2);
  await messages(page).filter({ hasText: 'due for a service' }).getByRole('button').first().click();
  await expect(messages(page).filter({ has: page.getByLabel('Unread') })).toHaveCount(1);

  await page.getByRole('button', { name: 'Filter' }).click();
  const sheet = page.getByRole('dialog');
  // The kinds are chosen at first, so a tap on each takes it out. With none left, Apply refuses
  // and the sheet stays open.
  for (const kind of ['Offers', 'News', 'Alert']) await sheet.getByText(kind).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(sheet).toContainText('Please select at least one');
  await sheet.getByText('Alert').click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  // Of the five messages, two pass the filter when only alerts are chosen.
  await expect(messages(page)).toHaveCount(2);

  // What is left out stays so after a change, and the sheet shows what holds.
  await messages(page).first().getByRole('button').first().press('Delete');
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  // One of the two visible messages is deleted. Had the deletion dropped the filter, four would
  // show here.
  await expect(messages(page)).toHaveCount(1);
  await page.getByRole('button', { name: 'Filter' }).click();
  await expect(sheet.getByLabel('News')).not.toBeChecked();
  await sheet.getByRole('button', { name: 'Reset' }).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  // Without the filter, what remains of the five after one deletion comes back: 5 - 1 = 4.
  await expect(messages(page)).toHaveCount(4);

  await page.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: 'Delete all' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await expect(inbox(page)).toContainText('Notification not available');
  // Two quick taps have opened it once.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(bell(page)).toHaveAccessibleName('NOTIFICATIONS');
});

test('a swipe brings up the button that deletes, and a pull loads anew', async ({ page, backend }) => {
  await signIn(page, backend, to);
  await bell(page).tap();
  const first = messages(page).first();
  const remove = first.getByRole('button', { name: /^Delete/ });
  // A page takes no finger before it has appeared.
  await page.getByRole('button', { name: 'Back' }).tap({ trial: true });
  // The button is in the document all the time, so being there says nothing. What counts is how
  // much of it can be seen: less than a tenth before the swipe, all of it after.
  await expect(remove).not.toBeInViewport({ ratio: 0.1 });
  await drag(page, { x: 300, y: 300 }, { x: 150, y: 300 });
  await expect(remove).toBeInViewport({ ratio: 1 });
  // Posted without send, which would wait for the list to be fetched, while here it is the pull
  // below that has to fetch it.
  await backend.post('messages', { to, type: 'service', title: 'Your car is ready' });
  await drag(page, { x: 200, y: 200 }, { x: 200, y: 400 });
  await expect(first).toContainText('Your car is ready');
});

test('on a tablet the inbox lies beside the home page, until Escape or a tap there closes it', async ({
  page,
  backend,
}) => {
  // Set before the app loads, so that it starts in the wide layout.
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, backend, to);
  await bell(page).click();
  await expect(messages(page)).toHaveCount(5);
  // This text belongs to the home page, which has to stay in sight while the inbox is open.
  await expect(page.getByText('Layla')).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  // The Tab key brings up the button that deletes, and leaves the message as it was.
  const remove = messages(page)
    .first()
    .getByRole('button', { name: /^Delete/ });
  // Focus alone has to bring the button into view, as somebody at a keyboard can't swipe.
  await remove.focus();
  await expect(remove).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Tab');
  await expect(remove).not.toBeInViewport({ ratio: 0.1 });
  // Two quick taps on a dialog's button: the second doesn't go through to the home page.
  await remove.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).dblclick();
  await expect(messages(page)).toHaveCount(4);
  // The second click may neither have opened another dialog nor left the first one standing.
  await expect(page.locator('dialog')).toHaveCount(0);
  // What had the focus is gone, but not the focus: its neighbour has it.
  await expect(messages(page).first().getByRole('button').first()).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(inbox(page)).toHaveCount(0);
  await bell(page).click();
  await expect(messages(page)).toHaveCount(4);
  // The position counts from the upper left corner of the inbox's own element. That element also
  // takes the taps on the home page beside the messages, and closes on them.
  await inbox(page).click({ position: { x: 300, y: 400 } });
  await expect(inbox(page)).toHaveCount(0);
});

/** Comes back once a message can reach the device. */
async function signInWithNotices(page: Page, backend: Backend, email: string): Promise<void> {
  // Set up before signing in: the registration may be answered while signIn is still running, and
  // a wait that starts later would hang until its timeout.
  const registered = page.waitForResponse('**/users/devices/current');
  await signIn(page, backend, email);
  await registered;
}

/** Comes back when the app has shown the message: whoever asks the browser for its notices any sooner may lose them. */
async function send(page: Page, backend: Backend, message: object): Promise<void> {
  // The question mark limits the wait to requests with a query, which is how the app asks for the
  // list. The wait starts before the post, since the app may react at once.
  const renewed = page.waitForResponse(/\/notifications\?/);
  await backend.post('messages', { to, ...message });
  await renewed;
}

/** The titles that the system shows. */
function noticesIn(context: BrowserContext): Promise<string[]> {
  // Passed as text, because it runs in the service worker, where registration is a global. The
  // promise it yields is awaited there, and only the titles come back.
  return inWorker(context, 'registration.getNotifications().then(all => all.map(({ title }) => title))');
}

/**
 * Expects exactly one notice, with this title, since the script takes the first it finds. It calls
 * the worker's click handler with a hand-made event that has just the notice and waitUntil. A
 * failure of the handler's work is swallowed, because opening a window is refused here. The call
 * returns once that work has ended, so the handler must pass it to waitUntil, or the test would
 * hang.
 */
async function tapNotice(context: BrowserContext, title: string): Promise<void> {
  expect(await noticesIn(context)).toEqual([title]);
  // Only for a real finger does the browser open and raise windows.
  await inWorker(
    context,
    `registration.getNotifications().then(([notification]) =>
      new Promise(done => onnotificationclick({ notification, waitUntil: work => work.catch(() => {}).then(done) })))`,
  );
}

async function inWorker<Value>(context: BrowserContext, script: string): Promise<Value> {
  // The worker may not have started yet, in which case its start is awaited. Taking the first one
  // relies on the app having a single worker.
  const worker = context.serviceWorkers()[0] ?? (await context.waitForEvent('serviceworker'));
  return worker.evaluate<Value>(script);
}

async function drag(page: Page, from: Point, to: Point): Promise<void> {
  // Gives the point at a share of the way, from 0 at the start to 1 at the end. Between x 300 and
  // x 150, a share of 0.3 gives 300 - 150 * 0.3 = 255.
  const after = (part: number) => ({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
  // Eleven points make ten equal steps with both ends included, so the app sees a movement and not
  // a jump.
  await moveFinger(
    page,
    Array.from({ length: 11 }, (_, step) => after(step / 10)),
  );
}
