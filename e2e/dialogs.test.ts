/*
 * Drives the dialogs, sheets and messages of the gallery in a real browser and checks where the
 * focus goes, which taps count, what closes a dialog and how long a message stays. Each test opens
 * the "dialogs" group afresh and finds its buttons by their exact names. A dialog marked
 * `data-ready="true"` is waited for where a gesture or a measurement would otherwise come too
 * early. Tests about timing take over the clock of the page, so that their milliseconds don't
 * depend on the machine.
 */
import type { Locator, Page } from '@playwright/test';
import { expect } from './app.ts';
import { moveFinger, tapTwice } from './fingers.ts';
import { button, open, test } from './gallery.ts';

test('a dialog keeps the focus and gives it back', async ({ page }) => {
  await open(page, 'dialogs');
  await button(page, 'Form').focus();
  await page.keyboard.press('Enter');
  const dialog = page.getByRole('dialog', { name: 'Your name' });
  await expect(dialog).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(dialog.getByRole('textbox')).toBeFocused();
  // More presses than it takes to go round once, so the focus has to wrap. `body` is allowed
  // because it is the active element while the focus is in the browser's own controls. The dialog
  // element itself doesn't match `dialog *`, so landing on it again would count as outside.
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    const isOutside = await page.evaluate(() => document.activeElement?.matches('body, dialog *') === false);
    expect(isOutside).toBe(false);
  }
  await page.keyboard.press('Escape');
  await expect(button(page, 'Form')).toBeFocused();
});

test('a ring shows where the focus comes back to, but not to those who only touch', async ({ page }) => {
  await open(page, 'dialogs');
  const opener = button(page, 'Form');
  await opener.tap();
  await page.getByRole('textbox').tap();
  await page.keyboard.type('Sara');
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
  // Typing and Escape came between the tap and this check, so the browser has seen keys by now.
  // The ring must stay away all the same, because the button was reached by touch.
  await expect(opener).toHaveCSS('outline-style', 'none');
  // Away and back by keyboard: now the same button has to show its ring.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(opener).toHaveCSS('outline-style', 'auto');
});

test('the focus comes back after a sheet that led to a dialog', async ({ page }) => {
  await open(page, 'dialogs');
  await button(page, 'Choice').click();
  await button(page.getByRole('dialog'), 'Camera').click();
  await button(page, 'Ok').click();
  // The expected place is the button that opened the sheet, not "Camera", which led on to the
  // dialog.
  await expect(button(page, 'Choice')).toBeFocused();
});

test('the focus comes back on an iPhone, which gives none to a tapped button', async ({ page }) => {
  // Has to be registered before `open`, as it runs at the start of each page load. It therefore
  // holds for the "frames" page further down, too.
  await page.addInitScript(() => {
    addEventListener('mousedown', event => {
      const tapped = (event.target as Element).closest('button');
      if (!tapped || event.defaultPrevented) return;
      // Without its default action, a mousedown doesn't focus the button. The nearest focusable
      // ancestor gets the focus instead; the search starts at the parent, so the button itself
      // can't be found.
      event.preventDefault();
      tapped.parentElement?.closest<HTMLElement>('[tabindex]')?.focus();
    });
  });
  await open(page, 'dialogs');
  await button(page, 'Form').tap();
  await button(page, 'Why?').tap();
  await button(page, 'Ok').tap();
  await expect(button(page, 'Why?')).toBeFocused();
  await button(page, 'Cancel').tap();
  await expect(button(page, 'Form')).toBeFocused();
  await open(page, 'frames');
  await button(page, 'Form').tap();
  await button(page, 'Back').tap();
  await expect(button(page, 'Form')).toBeFocused();
});

test('a notice on top of a sheet closes alone', async ({ page }) => {
  await open(page, 'dialogs');
  await button(page, 'Form').click();
  await page.getByRole('textbox').fill('Sara');
  await button(page, 'Why?').click();
  await button(page, 'Ok').click();
  // Only the notice is gone. The text that is still in the field shows that the form below has
  // kept its state.
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(page.getByRole('textbox')).toHaveValue('Sara');
  await expect(button(page, 'Why?')).toBeFocused();
  await button(page, 'Cancel').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('two quick taps open one dialog and leave it open', async ({ page }) => {
  await open(page, 'dialogs');
  const tapAgain = (target: Locator) => tapTwice(target, () => document.querySelector('[data-ready="true"]'));
  // Two kinds of haste: a second tap 400 ms after the first, once the dialog is ready, and a
  // double click with no wait at all.
  for (const tap of [tapAgain, (target: Locator) => target.dblclick()]) {
    for (const name of ['Question', 'Form', 'Options']) {
      await tap(button(page, name));
      await expect(page.locator('[data-ready="true"]')).toHaveCount(1);
      await expect(page.getByRole('dialog')).toHaveCount(1);
      // Nor is it on its way out.
      await expect(page.locator('dialog:not([inert])')).toHaveCount(1);
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }
  }
});

test('a question takes every tap after half a second, and one for what can’t be undone half a second after it stands', async ({
  page,
}) => {
  await open(page, 'dialogs');
  await page.locator('html').evaluate(root => root.style.setProperty('--calm', '2s'));
  await page.clock.install();
  // The time is read in the page, whose clock is the one being paused. From here on it moves only
  // by `runFor`.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  const shield = page.locator('[data-tap-shield]');
  // No handler may deal with the shield during the taps, since this test counts the shield itself.
  await page.removeLocatorHandler(shield);
  for (const [name, isFinal] of [
    ['Question', false],
    ['Final question', true],
  ] as const) {
    const question = button(page, name);
    // Where "Proceed" comes under the finger.
    await question.evaluate(({ style }) => Object.assign(style, { position: 'fixed', bottom: '87px', zIndex: 1 }));
    await question.tap();
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.clock.runFor(400);
    await expect(page.locator('[data-ready="true"]')).toHaveCount(1);
    await expect(shield).toHaveCount(1);
    // Makes 501 ms in all, just past half a second: the plain question is free, the final one
    // still shielded. After the next 400 ms, at 901 ms, both are free.
    await page.clock.runFor(101);
    await expect(shield).toHaveCount(isFinal ? 1 : 0);
    await page.clock.runFor(400);
    await expect(shield).toHaveCount(0);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // Lets timers left over from this round run out before the next question.
    await page.clock.runFor(500);
  }
});

test('a question is answered by its buttons, and everything else is a no', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await open(page, 'dialogs');
  for (const [question, answer, told] of [
    ['Question', 'Close', 'No'],
    ['Question', 'Proceed', 'Yes'],
    ['The same twice', 'Proceed', 'Yes, Yes'],
  ] as const) {
    // For "The same twice", one click on "Proceed" has to answer both questions and leave no
    // dialog behind.
    await button(page, question).click();
    await button(page.getByRole('dialog'), answer).click();
    await expect(page.getByRole('status')).toHaveText(told);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
});

test('a sheet on a phone is a dialog in the middle of a wide screen', async ({ page }) => {
  await open(page, 'dialogs');
  await button(page, 'Form').click();
  await expect(page.locator('[data-ready="true"]')).toHaveCount(1);
  // Without a box all numbers are 0, which matches neither expectation. In the wide window, 1280 -
  // 415 - 450 leaves 415 at the end, the same as at the start.
  const placeOf = async () => {
    const box = await page.getByRole('dialog').boundingBox();
    const { width = 0, height = 0 } = page.viewportSize() ?? {};
    const { x, y, width: own, height: high } = box ?? { x: 0, y: 0, width: 0, height: 0 };
    return {
      width: own,
      start: x,
      end: width - x - own,
      isAtBottom: y + high === height,
      isInMiddle: y * 2 + high === height,
    };
  };
  expect(await placeOf()).toMatchObject({ width: 390, start: 0, isAtBottom: true });
  await page.setViewportSize({ width: 1280, height: 800 });
  // Polled, because the layout follows the new window size in its own time.
  await expect.poll(placeOf).toMatchObject({ width: 450, start: 415, end: 415, isInMiddle: true });
});

test('a sheet is pulled down and shut, unless it must be answered', async ({ page }) => {
  await open(page, 'dialogs');
  for (const [name, remaining] of [
    ['Form', 0],
    ['Firm question', 1],
  ] as const) {
    await button(page, name).tap();
    await expect(page.locator('[data-ready="true"]')).toHaveCount(1);
    await pullDown(page, page.getByRole('heading', { name: 'Your name' }));
    await expect(page.getByRole('dialog')).toHaveCount(remaining);
  }
});

test('a sheet at work stays open, and the focus where it is', async ({ page }) => {
  await open(page, 'dialogs');
  await button(page, 'Form').tap();
  const save = button(page, 'Proceed');
  await save.tap();
  await pullDown(page, page.getByRole('heading', { name: 'Your name' }));
  await page.touchscreen.tap(195, 40);
  await page.keyboard.press('Escape');
  // Has to come before "Cancel" is pressed, as `press` moves the focus there.
  await expect(save).toBeFocused();
  await button(page, 'Cancel').press('Enter');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.locator('[data-ready="true"]')).toHaveCount(1);
});

test('each message has its own five seconds', async ({ page }) => {
  // Before the page opens, so that its timers are set on this clock from the start.
  await page.clock.install();
  await open(page, 'dialogs');
  await expect(button(page, 'Message')).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000);
  const strip = page.getByRole('status');
  await button(page, 'Message').click();
  await expect(strip).toContainText('Your profile has been updated');
  await page.clock.runFor(3000);
  await button(page, 'Long message').click();
  await expect(strip).toContainText('We will use this data');
  await expect(strip).not.toContainText('Your profile');
  // The second message came at 3000 ms, so this is 7900 ms after the first. A timer left over from
  // the first would have cleared the strip at 5000. Another 200 ms make 5100 for the second, which
  // is then gone.
  await page.clock.runFor(4900);
  await expect(strip).toContainText('We will use this data');
  // The focused button vanishes with its message, so the focus has to find its way back.
  await button(page, 'Close').focus();
  await page.clock.runFor(200);
  await expect(strip).toHaveText('');
  await expect(button(page, 'Long message')).toBeFocused();
});

/**
 * Drags from just inside the target's top left corner straight down, in ten steps of 20 px: from y
 * + 5 to y + 205.
 */
async function pullDown(page: Page, target: Locator): Promise<void> {
  const { x = 0, y = 0 } = (await target.boundingBox()) ?? {};
  const path = Array.from({ length: 11 }, (_, step) => ({ x: x + 20, y: y + 5 + 20 * step }));
  await moveFinger(page, path);
}
