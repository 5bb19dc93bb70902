/*
 * Walks through the garage as a signed-in owner of two vehicles: choosing, renaming, photographing
 * and deleting them, and opening the pages that belong to them. What changes on one page is
 * checked on the other, as home and garage have to agree. Pictures are compared by the addresses
 * of their images. The helpers at the end limit each search to one page or card, because the app
 * keeps more than one page in the document.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, loseAnswer, signIn, test } from './app.ts';
import { faultsOf } from './faults.ts';

// Each test starts from the same state: signed in, with the Talven as the current vehicle on the
// home page.
test.beforeEach(async ({ page, backend }) => {
  await signIn(page, backend, 'owner@example.com');
  await expect(currentVehicle(page)).toContainText('VESMAR TALVEN');
});

test('home and garage follow when a vehicle is made current, renamed, photographed and shown in another picture', async ({
  page,
}) => {
  await button(page, 'Choose Default Vehicle').click();
  await page.getByRole('dialog').getByRole('slider').press('ArrowRight');
  await button(page, 'WEEKEND - 2025').click();
  await expect(currentVehicle(page)).toContainText('WEEKEND');

  await button(page, 'My Vehicles').click();
  // Found by the vehicle's number, because its title changes from "WEEKEND - 2025" to "DUNE -
  // 2025" while this locator is in use.
  const card = garage(page).getByRole('listitem').filter({ hasText: 'ZVMB25T30SK019862' });
  await expect(card).toBeInViewport({ ratio: 0.5 });
  await card.getByRole('button', { name: 'More options' }).click();
  await button(page, 'Add/Edit Additional Info').click();
  await page.getByRole('textbox', { name: 'Vehicle name' }).fill('Dune');
  // Has to be in place before the click that sends the request.
  await loseAnswer(page, '**/api/cars/*');
  await button(page, 'Done').click();
  await expect(card.getByRole('heading')).toHaveText('DUNE - 2025');
  await button(card, 'View more info').click();
  await button(page, 'Home').click();
  await expect(currentVehicle(page)).toContainText('DUNE');
  await expect(card.getByText('Plate number')).toBeHidden();
  await button(page, 'My Vehicles').click();
  // Kept until the end, where the chosen picture must differ from this first one as well as from
  // the photo.
  const drawn = await pictureIn(card);

  let photographed = drawn;
  // The second photo takes the place of the first one, under its address.
  for (const prepare of [undefined, () => loseAnswer(page, '**/api/cars/*')]) {
    await card.getByRole('button', { name: 'More options' }).click();
    expect(await faultsOf(page)).toEqual([]);
    await button(page, 'Upload Vehicle Photo').click();
    // Starts listening before the click and is awaited only afterwards. The event could be missed
    // if the order were turned round.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Gallery').click();
    // A screenshot gives a real JPEG without a picture file beside the tests.
    const photo = await page.screenshot({ type: 'jpeg' });
    await (await chooser).setFiles({ name: 'weekend.jpg', mimeType: 'image/jpeg', buffer: photo });
    await prepare?.();
    await button(page, 'Done').click();
    await expect(page.getByRole('status')).toContainText('Your vehicle photo has been changed successfully');
    // Polled, because the message and the new picture need not appear at the same moment.
    await expect.poll(() => pictureIn(card)).not.toBe(photographed);
    photographed = await pictureIn(card);
  }

  await card.getByRole('button', { name: 'More options' }).click();
  await button(page, 'Upload Vehicle Photo').click();
  await button(page, 'Choose vehicle picture').click();
  await button(page, 'Exterior 3').click();
  expect(await faultsOf(page)).toEqual([]);
  await loseAnswer(page, '**/update_image?*');
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog')).toContainText('Your own photo of the vehicle will be deleted');
  await button(page, 'Proceed').click();
  await expect(page.getByRole('status')).toContainText('Vehicle gallery image has been updated');
  await expect.poll(() => pictureIn(card)).not.toBe(photographed);
  const chosen = await pictureIn(card);
  // Deleting the photo could also bring back the first picture, which would pass the check before.
  // Only this one shows that the choice was taken over.
  expect(chosen).not.toBe(drawn);
  await button(page, 'Home').click();
  // Equal addresses mean that home shows the very same image as the garage, not merely a similar
  // one.
  await expect.poll(() => pictureIn(home(page))).toBe(chosen);
});

test('after his last vehicle is deleted, the user explores and is asked for another one', async ({ page }) => {
  await button(page, 'My Vehicles').click();
  await deleteVehicle(page, 'VESMAR TALVEN - 2026');
  // The next vehicle has to move into view and become the current one without a further tap.
  await expect(garage(page).getByRole('heading', { name: 'WEEKEND - 2025' })).toBeInViewport();
  await expect(currentVehicle(page)).toContainText('WEEKEND');

  await deleteVehicle(page, 'WEEKEND - 2025');
  await expect(page.locator('[data-path="/addCar"]')).toBeVisible();
  await expect(home(page)).not.toContainText('WEEKEND');
});

test('guides, service history and warranty open as pages of the app, and a video says when it cannot play', async ({
  page,
}) => {
  // Set up first, so that the player can't load when the video is opened at the end, whatever the
  // network of the machine.
  await page.route(/youtube/, route => route.abort());
  // Looked up anew at each use, so this one locator serves the warranty terms, the service history
  // and the extended warranty in turn.
  const content = page.frameLocator('iframe');
  await button(page, 'Guides').click();
  await button(page.getByRole('dialog'), 'VESMAR TALVEN - 2026').click();
  await button(page, 'Warranty').click();
  await button(page, 'View details').click();
  await expect(content.getByRole('heading', { name: 'Terms of the warranty' })).toBeVisible();
  await button(page, 'Back').first().click();

  await button(page, 'My Vehicles').click();
  await button(page, 'View Details').click();
  await expect(content.getByText('ZVMA26F90TK004117')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Extended Warranty').click();
  await expect(content.getByRole('heading', { name: 'Extended warranty' })).toBeVisible();
  await button(page, 'Close').click();

  await button(page, 'A first look around').click();
  await expect(page.getByRole('alert')).toContainText('This video cannot be played');
});

const home = (page: Page) => page.locator('[data-path="/home"]');
const garage = (page: Page) => page.locator('[data-path="/myVehicles"]');
const currentVehicle = (page: Page) => home(page).locator('h2').first();
const button = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true });

/**
 * The browser gives a new `blob:` address to each object URL it makes. A new photo can thus be
 * told from the old one even if the server keeps it under the same address.
 */
const pictureIn = (place: Locator) => place.locator('img[src^="blob:"]').first().getAttribute('src');

/**
 * Returns only when the card is gone, so a second deletion can't start on a list that still holds
 * the first vehicle.
 */
async function deleteVehicle(page: Page, title: string) {
  const card = garage(page).getByRole('listitem').filter({ hasText: title });
  await card.getByRole('button', { name: 'More options' }).click();
  await button(page, 'Delete Vehicle').click();
  await button(page.getByRole('dialog'), 'Proceed').click();
  await expect(page.getByRole('status')).toContainText('Selected Vehicle has been deleted successfully');
  await expect(card).toHaveCount(0);
}
