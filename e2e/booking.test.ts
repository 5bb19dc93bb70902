/*
 * Books a service from the choice of a centre to the confirmation and the garage, once in English
 * with a refusal on the way and once in Arabic with pick-up. Both tests go through the same
 * helpers, which take a table of texts and so work in either language, and which must be called in
 * the order of the pages. At the end the requests recorded by the backend are compared with what
 * was chosen on the screen.
 */
import type { Locator, Page } from '@playwright/test';
import arabic from '../src/l10n/tables/ar.json' with { type: 'json' };
import english from '../src/l10n/tables/en.json' with { type: 'json' };
import { type Backend, expect, signIn, testWithEveryPage as test } from './app.ts';
import { faultsOf } from './faults.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const confirmation = (page: Page) => page.locator('[data-path="/OfflineBookingServiceSuccess"]');

test('a booking waits for its own answer, is made once, and keeps everything when it is refused', async ({
  page,
  backend,
}) => {
  // The longest journey of all takes a minute while the machine is busy.
  test.slow();
  await signIn(page, backend, 'owner@example.com');
  await button(page, 'Book A Service').click();
  await chooseCentre(page, english, 'Vesmar Al Quoz');

  await button(page, 'Next').click();
  await expect(page.getByLabel('Mileage')).toHaveAccessibleDescription('Please enter mileage');
  await page.getByLabel('Mileage').pressSequentially('12500');
  await button(page, 'Next').click();
  await expect(page.getByRole('status')).toContainText('complete all the required selections');
  await button(page, 'REPAIR').click();
  await page.getByText('Brakes').click();
  await addPhoto(page);
  expect(await faultsOf(page)).toEqual([]);
  await button(page, 'Next').click();

  await chooseTime(page, english);
  await chooseContact(page, english);
  expect(await faultsOf(page)).toEqual([]);
  await button(page, 'Next').click();

  // Answers a single attempt itself, so the refused booking doesn't reach the backend and is
  // absent from the lists below. The question mark in the pattern keeps it off paths such as
  // /services/recommended.
  await page.route(/\/api\/services\?/, route => route.fulfill({ status: 422, json: { message: 'Taken' } }), {
    times: 1,
  });
  await button(page, 'Submit').click();
  await expect(page.getByRole('status')).toContainText('Taken');
  await expect(page.getByText('Brakes')).toBeVisible();
  expect(await faultsOf(page)).toEqual([]);
  // The connection may be lost by the time the booking is made.
  await page.route(/\.(js|css)$/, route => route.abort());
  // The double click must still give one booking, which is why /services stands once in the list
  // that follows.
  await button(page, 'Submit').dblclick();
  await expect(confirmation(page)).toContainText('Your service request is confirmed');
  await page.unroute(/\.(js|css)$/);
  // Order counts here as well as number: the photo goes up before days and times are asked for,
  // and the booking comes last.
  expect(await pathsAsked(backend)).toEqual([
    '/services/recommended',
    '/attachments',
    '/mobility_services',
    '/services/appointment_dates',
    '/services/appointment_times',
    '/services',
  ]);
  expect(await bookingSent(backend)).toMatchObject({ attachment_ids: '[9101]', service_product_ids: '["brakes"]' });
  await expect(await bookedServices(page, english)).toHaveCount(2);
});

test.describe('west of Greenwich, on a small phone', () => {
  // Los Angeles is behind UTC. A day such as 2026-05-10, read as midnight UTC, is still 9 May
  // there, so an app that converted it would send the wrong day.
  test.use({ timezoneId: 'America/Los_Angeles', viewport: { width: 360, height: 640 } });

  test('an Arabic booking with pick-up sends the day that was offered, in plain digits', async ({ page, backend }) => {
    await signIn(page, backend, 'owner@example.com');
    await expect(page.locator('[data-path="/home"]')).toBeVisible();
    await page.evaluate(() => window.everyPage.speak('ar'));
    await page.evaluate(() => window.everyPage.open('/home/bookService'));
    await chooseCentre(page, arabic, 'Vesmar ديرة');
    await page.getByLabel(arabic.mileage).fill('12500');
    await button(page, 'الخدمة الدورية').click();
    await page.getByText('الصيانة الدورية').click();
    // The wait begins before the click, or a quick answer could slip by.
    const [dates] = await Promise.all([
      page.waitForResponse(/appointment_dates/),
      button(page, arabic.btnNext).click(),
    ]);
    const [firstDay] = await dates.json();
    // Too early: what is missing below the calendar mustn't hide the time that is chosen in it.
    await expect(page.getByRole('button', { name: arabic.preferredDateTime })).toBeVisible();
    await button(page, arabic.btnNext).click();
    await expect(page.getByText(arabic.contactPreferenceErrorMessage)).toBeVisible();

    await chooseTime(page, arabic);
    await page.getByRole('button', { name: arabic.bookAServicePreferredMobilityFieldTitle }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'الاستلام والتوصيل' }).click();
    await button(page, arabic.btnDone).click();
    await expect(page.getByText('Villa 12')).toBeVisible();
    await chooseContact(page, arabic);
    await button(page, arabic.btnNext).click();
    await button(page, arabic.submit).click();
    await expect(confirmation(page)).toBeVisible();
    const sent = await bookingSent(backend);
    // The first day offered must come back character for character, so neither a shift of zone nor
    // Arabic digits would pass. chooseTime takes the first enabled day, and the test counts on
    // that being the first of the list.
    expect(sent).toMatchObject({ appointment_date: firstDay, house_number: 'Villa 12', locale: 'ar' });
    expect(sent).not.toHaveProperty('dealership_location_id');
    await expect(confirmation(page)).toContainText('owner@example.com');
    await expect(await bookedServices(page, arabic)).toHaveCount(2);
  });
});

/**
 * Passing the Arabic table as this type makes the type checker demand every key of the English
 * one.
 */
type Texts = typeof english;

async function chooseCentre(page: Page, texts: Texts, name: string): Promise<void> {
  await button(page, name).click();
  await button(page, texts.btnNext).click();
  await expect(page.getByLabel(texts.mileage)).toBeVisible();
}

/** The first that is free. */
async function chooseTime(page: Page, texts: Texts): Promise<void> {
  // The picker must be closed at this point; an open one wouldn't match.
  await page.getByRole('button', { name: texts.preferredDateTime, expanded: false }).click();
  // Days are known by a name that ends in a year, times by one like 09:30.
  const days = page.getByRole('button', { name: /\d{4}$/, disabled: false });
  // The Tab key reaches one of them, arrows the others.
  await days.first().focus();
  await page.keyboard.press('ArrowDown');
  await expect(days.first()).not.toBeFocused();
  await page.keyboard.press('ArrowUp');
  await expect(days.first()).toBeFocused();
  await page.keyboard.press('Enter');
  await page
    .getByRole('button', { name: /^\d\d:\d\d$/, disabled: false })
    .first()
    .click();
  expect(await faultsOf(page)).toEqual([]);
  await button(page, texts.selectButtonText).click();
  await expect(page.getByRole('button', { name: texts.preferredDateTime })).toBeInViewport();
}

async function chooseContact(page: Page, texts: Texts): Promise<void> {
  await page.getByRole('button', { name: texts.contactPreferences }).click();
  await page.getByRole('dialog').getByRole('button', { name: texts.contactSms }).click();
  await button(page, texts.btnDone).click();
}

/** In the garage, to which the user goes without rating his booking. */
async function bookedServices(page: Page, texts: Texts): Promise<Locator> {
  // Starts from the confirmation. The locator comes back unresolved, so the caller's count can
  // wait for the list to load.
  await button(page, texts.btnDone).click();
  await page.getByRole('dialog').getByRole('button').first().click();
  await button(page, texts.myVehiclesTitle).click();
  return page.locator('[data-path="/myVehicles"]').getByText(/^SR-/);
}

async function addPhoto(page: Page): Promise<void> {
  // Not awaited yet: the chooser opens during the clicks below, and a wait started after them
  // could miss it.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload').click();
  await button(page, 'Gallery').click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'scratch.jpg', mimeType: 'image/jpeg', buffer });
  await button(page, 'Done').click();
  await expect(button(page, 'Preview (1)')).toBeVisible();
}

async function pathsAsked(backend: Backend): Promise<string[]> {
  const paths = (await backend.requests()).map(({ path }) => path);
  // Those who can be chosen are asked for along with the days.
  return paths.filter(path => /services|attachments/.test(path) && !path.endsWith('/advisors'));
}

/**
 * Finds the first booking made, or undefined if there was none, in which case the comparisons
 * fail.
 */
const bookingSent = async (backend: Backend) =>
  (await backend.requests()).find(({ method, path }) => method === 'POST' && path === '/services')?.query;
