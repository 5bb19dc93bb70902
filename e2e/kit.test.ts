/*
 * Tries the building blocks of the interface in a gallery, where `open` shows one group of them,
 * if need be with settings for language and look. The tests cover focus, quick taps, the on-screen
 * keyboard, text input, other languages, and layout under changed screens and letter sizes. Much
 * is measured inside the page: functions handed to `evaluate` are sent there as source and cannot
 * use names of this module. Sizes that may settle late are polled, and a starting state is often
 * checked first so that a later change means something.
 */
import type { Locator } from '@playwright/test';
import { expect } from './app.ts';
import { tapTwice } from './fingers.ts';
import { button, open, test } from './gallery.ts';

test('the focus goes to the heading of a page and comes back to what opened it', async ({ page }) => {
  await open(page, 'frames');
  // Opened by keyboard, so it is certain where the focus was and where it has to return.
  await button(page, 'Form').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Contact details' })).toBeFocused();
  await expect(page).toHaveTitle(/^contact details/i);
  await button(page, 'Back').click();
  await expect(button(page, 'Form')).toBeFocused();
  await expect(page).toHaveTitle(/^vesmar/i);
});

test('the next step of a long form opens at its top', async ({ page }) => {
  await open(page, 'frames');
  await button(page, 'Steps').click();
  // Scrolling to the note pushes the first field at least partly out of view. Without that, the
  // next step would seem to open at its top by chance.
  await page.getByLabel('Note').scrollIntoViewIfNeeded();
  await expect(page.getByLabel('First name')).not.toBeInViewport({ ratio: 1 });
  await button(page, 'Next').click();
  await expect(page.getByLabel('First name')).toBeInViewport({ ratio: 1 });
});

test('two quick taps go one step on, or one back', async ({ page }) => {
  await open(page, 'frames');
  await button(page, 'Steps').click();
  // Counting both clicks would lead two steps on. The delay is how long the button is held down,
  // which makes the clicks more like those of a finger.
  for (const [name, step] of [
    ['Next', 'Date & time'],
    ['Back', 'Type of service'],
  ] as const) {
    await button(page, name).dblclick({ delay: 150 });
    await expect(page.locator('[aria-current="step"]')).toContainText(step);
  }
});

test('two quick taps on the same control count twice', async ({ page }) => {
  await open(page, 'rows');
  const title = button(page, 'View more info');
  await expect(title).toHaveAttribute('aria-expanded', 'true');
  // Two taps end where they began, so the final state alone could not tell them from none. The
  // function looks for the folded state in between.
  await tapTwice(title, () => document.querySelector('[aria-expanded="false"]'));
  await expect(title).toHaveAttribute('aria-expanded', 'true');
});

test('a tap elsewhere reaches a step as soon as it is there', async ({ page }) => {
  await open(page, 'frames');
  await button(page, 'Steps').click();
  // Measured before the step changes, because the click below goes to bare coordinates.
  // `mouse.click` does not wait for an element to be ready, as a locator would, so the tap arrives
  // as early as an impatient finger.
  const back = await button(page, 'Back').boundingBox();
  await button(page, 'Next').click();
  await page.mouse.click((back?.x ?? 0) + 20, (back?.y ?? 0) + 20);
  await expect(page.locator('[aria-current="step"]')).toContainText('Type of service');
});

test('the on-screen keyboard moves nothing, but covers nothing that is typed into', async ({ page }) => {
  await page.addInitScript(() => {
    const keyboard = Object.assign(new EventTarget(), { overlaysContent: false, boundingRect: new DOMRect() });
    Object.defineProperty(navigator, 'virtualKeyboard', { value: keyboard });
  });
  const openKeyboard = (height: number) =>
    page.evaluate(high => {
      const { virtualKeyboard: keyboard } = navigator as unknown as {
        virtualKeyboard: { boundingRect: DOMRect } & EventTarget;
      };
      // The rectangle is set before the event, since listeners read it when they are told of the
      // change. The window keeps its height, as with a keyboard that lies over the page.
      keyboard.boundingRect = new DOMRect(0, window.innerHeight - high, window.innerWidth, high);
      keyboard.dispatchEvent(new Event('geometrychange'));
    }, height);
  const bottomOf = async (view: Locator) => {
    const { y = 0, height = 0 } = (await view.boundingBox()) ?? {};
    return y + height;
  };
  await open(page, 'frames');
  await button(page, 'Form').click();
  const done = button(page, 'Done');
  const before = await bottomOf(done);
  await page.getByLabel('Note').focus();
  await openKeyboard(400);
  // The window is 844 px high, so a keyboard of 400 leaves 444. The note has to end above that
  // line, while Done stays where it was and may be covered.
  expect(await bottomOf(page.getByLabel('Note'))).toBeLessThanOrEqual(444);
  expect(await bottomOf(done)).toBe(before);

  await open(page, 'frames');
  await button(page, 'Two panes').click();
  await page.getByLabel('Note').focus();
  await openKeyboard(400);
  expect(await bottomOf(page.getByLabel('Note'))).toBeLessThanOrEqual(444);

  await open(page, 'dialogs');
  await button(page, 'Form').click();
  await page.getByRole('textbox').focus();
  await openKeyboard(300);
  // 844 less 300 is 544: the dialog has to rest exactly on the keyboard, and polling gives it time
  // to get there.
  await expect.poll(() => bottomOf(page.getByRole('dialog'))).toBe(544);
});

test('a keyboard that takes its room from a nearly square screen leaves the layout as it is', async ({ page }) => {
  // Rectangles are turned into text within the page, so that two readings can be compared by
  // value.
  const placesOf = (views: Locator) =>
    views.evaluateAll(all => all.map(view => JSON.stringify(view.getBoundingClientRect())));
  await page.setViewportSize({ width: 800, height: 900 });
  await open(page, 'frames');
  await button(page, 'Steps').click();
  // Waits until the page has come to rest, or the first reading would catch it on its way in.
  await expect(page.locator('[data-path="/registrationSteps"][data-phase="standing"]')).toBeVisible();
  const steps = page.getByRole('main').getByRole('listitem');
  const before = await placesOf(steps);
  // Four steps have to be there, since two empty lists would be equal as well.
  expect(before).toHaveLength(4);
  await page.getByLabel('First name').focus();
  // From 800 by 900 to 800 by 500 the screen turns from upright to wide, which would normally
  // change the layout. The focus in a text field marks this as the work of a keyboard.
  await page.setViewportSize({ width: 800, height: 500 });
  // The new height must have arrived first. Otherwise the comparison would pass simply because
  // nothing had happened yet.
  await expect.poll(() => page.evaluate(() => innerHeight)).toBe(500);
  expect(await placesOf(steps)).toEqual(before);
  // The screen was split meanwhile, and stays as low without the keyboard.
  await page.getByLabel('First name').blur();
  await expect.poll(() => placesOf(steps)).not.toEqual(before);
});

test('turning the screen rescales everything', async ({ page }) => {
  // Rounded to whole pixels, so that tiny differences in fractions do not count as a change.
  const sizes = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('main *')].map(element => {
        const { x, y, width, height } = element.getBoundingClientRect();
        return [x, y, width, height].map(Math.round).join(' ');
      }),
    );
  for (const group of ['buttons', 'cards', 'rows']) {
    await page.setViewportSize({ width: 1280, height: 800 });
    await open(page, group);
    await expect(page.getByRole('main')).toBeVisible();
    // Fonts that arrive after the first measuring would alter the widths, and the last comparison
    // would fail for that reason alone.
    await page.evaluate(() => document.fonts.ready);
    const opened = await sizes();
    await page.setViewportSize({ width: 800, height: 1280 });
    await expect.poll(sizes).not.toEqual(opened);
    await page.setViewportSize({ width: 1280, height: 800 });
    await expect.poll(sizes).toEqual(opened);
  }
});

test('what is typed, pasted or composed passes the filters and leaves the caret in its place', async ({ page }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await open(page, 'fields');
  const keyboard = await page.context().newCDPSession(page);
  const ways = {
    typed: (text: string) => page.keyboard.insertText(text),
    pasted: async (text: string) => {
      await page.evaluate(copied => navigator.clipboard.writeText(copied), text);
      await page.keyboard.press('Control+V');
    },
    composed: async (text: string) => {
      // Starts a composition with the caret at its end, as an input method does, and the next
      // command commits it.
      await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
      await keyboard.send('Input.insertText', { text });
    },
  };
  // Filters change the number of characters, so the caret follows what is left. In "5067" with the
  // caret at 2, "1-2 ٣x" shrinks to "123", the Arabic digit becoming a Latin one. That gives
  // "5012367" with the caret at 2 + 3 = 5. The chassis number also turns "zz" into capitals, and
  // the name loses a whole family and a flag, though each consists of several code points.
  const cases = [
    { label: 'First name', before: 'Sara Ali', caret: 5, added: 'M👨‍👩‍👧.🇦🇪 ', after: 'Sara M. Ali', caretAfter: 8 },
    { label: 'Password', before: 'ab', caret: 1, added: 'é X1!', after: 'aX1!b', caretAfter: 4 },
    { label: 'Phone', before: '5067', caret: 2, added: '1-2 ٣x', after: '5012367', caretAfter: 5 },
    { label: 'Chassis number', before: 'WVZ17', caret: 3, added: ' zz-٣😀', after: 'WVZZZ317', caretAfter: 6 },
  ];
  for (const { label, before, caret, added, after, caretAfter } of cases) {
    const field = page.getByLabel(label, { exact: true }).first();
    for (const [way, enter] of Object.entries(ways)) {
      await field.fill(before);
      // `fill` leaves the caret at the end, so it has to be put back into the middle before each
      // way of entering.
      await field.evaluate((input: HTMLInputElement, position) => input.setSelectionRange(position, position), caret);
      await enter(added);
      await expect(field, `${added} ${way} into ${label}`).toHaveValue(after);
      expect(await field.evaluate((input: HTMLInputElement) => input.selectionStart)).toBe(caretAfter);
    }
  }
});

test('a text of the backend can do no harm', async ({ page }) => {
  await open(page, 'signs');
  const text = page.getByRole('region', { name: 'HtmlTextView' });
  await expect(text.getByRole('link')).toHaveCount(1);
  await expect(text.getByRole('link')).toHaveAttribute('href', 'https://example.com');
  await expect(text.locator('script, [onerror]')).toHaveCount(0);
  await expect(page).toHaveTitle(/Vesmar/);
  // Nor does it show the mark of a picture that isn't there.
  await expect(text.getByRole('img')).toHaveCount(0);
});

test('a text of the backend reads as it is meant, written as HTML or not', async ({ page }) => {
  await open(page, 'signs');
  const lines = page.getByText('Not in HTML');
  // `innerText` keeps the line break as it is rendered, whereas the text matchers of Playwright
  // would fold it into a space.
  expect(await lines.innerText()).toBe('Not in HTML:\ntwo lines');
  await expect(page.getByRole('region', { name: 'BidiText' })).toContainText('Wheels & tyres < 20"');
});

test('a link that nothing on the device opens says so', async ({ page }) => {
  await open(page, 'signs');
  await button(page, 'Open an app').click();
  await expect(page.getByRole('status')).toHaveText('There is no such app');
});

test('every control has a name and is as large as a finger', async ({ page }) => {
  await open(page, 'all');
  await expect(page.getByRole('main')).toBeVisible();
  expect(await page.evaluate(findFaultyControls)).toEqual([]);
});

test('Latin names and addresses begin where they should in Arabic', async ({ page }) => {
  for (const [group, text] of [
    ['cards', '12 Harbour Road'],
    ['fields', 'Comfort with a replacement vehicle'],
  ] as const) {
    await open(page, group, 'language=ar');
    // Three left edges: the element, moved out by 1 px as a tolerance, then the first and the
    // sixth letter. Sorted from left to right they must keep their order, so the text begins
    // within its box and runs left to right even on an Arabic page.
    const places = await page.getByText(text).evaluate(element => {
      const letter = document.createRange();
      const startOf = (index: number) => {
        letter.setStart(element.firstChild as Text, index);
        letter.setEnd(element.firstChild as Text, index + 1);
        return letter.getBoundingClientRect().left;
      };
      return [element.getBoundingClientRect().left - 1, startOf(0), startOf(5)];
    });
    expect(places, text).toEqual(places.toSorted((one, other) => one - other));
  }
});

test('a word without end breaks', async ({ page }) => {
  await open(page, 'fields');
  // Two hundred letters without a space leave no place to break except inside the word, and
  // `excess` shows whether the page has grown wider.
  await page.getByText('Please enter your last name').evaluate(message => {
    message.textContent = 'W'.repeat(200);
  });
  expect(await page.getByRole('main').evaluate(excess)).toBe(0);
});

test('nothing reaches beyond the edges, whatever the language and the screen', async ({ page }) => {
  for (const settings of ['language=ru', 'language=ar&look=tiravon']) {
    await open(page, 'all', settings);
    for (const [width, height] of [
      [320, 640],
      [820, 1180],
      [1280, 800],
    ] as const) {
      await page.setViewportSize({ width, height });
      await expect.poll(() => page.getByRole('main').evaluate(excess), `${settings}, ${width} x ${height}`).toBe(0);
    }
  }
});

test('the label of a field never lies on what is typed, however large the letters', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await open(page, 'fields');
  const field = page.getByLabel('Email address');
  await field.fill('sara@example.com');
  for (const size of ['100%', '200%']) {
    await page.locator('html').evaluate((root, size) => root.style.setProperty('font-size', size), size);
    // Tells how far the label reaches below the top of the typed line, so zero or less is right.
    // The line is taken to lie in the middle of the room under the upper padding. With a bottom
    // edge at 100, a height of 56, a padding of 16 and a line height of 24, the room is 40 and the
    // text begins at 100 - (40 + 24) / 2 = 68.
    const overlap = () =>
      field.evaluate((input: HTMLInputElement) => {
        const { paddingTop, lineHeight } = getComputedStyle(input);
        const { bottom } = input.getBoundingClientRect();
        const room = input.clientHeight - Number.parseFloat(paddingTop);
        const topOfText = bottom - (room + Number.parseFloat(lineHeight)) / 2;
        return (input.labels?.[0]?.getBoundingClientRect().bottom ?? 0) - topOfText;
      });
    await expect.poll(overlap, size).toBeLessThanOrEqual(0);
  }
});

test('the title of a page grows with the letters, and stays whole', async ({ page }) => {
  await open(page, 'frames');
  await button(page, 'Form').click();
  const title = page.getByRole('heading', { name: 'Contact details' });
  await expect(title).toHaveCSS('font-size', '20px');
  await page.locator('html').evaluate(root => root.style.setProperty('font-size', '200%'));
  await expect(title).toHaveCSS('font-size', '40px');
  // Content larger than its box would give a number above zero, so two zeros mean that nothing is
  // cut off in either direction.
  expect(await title.evaluate(h1 => [h1.scrollWidth - h1.clientWidth, h1.scrollHeight - h1.clientHeight])).toEqual([
    0, 0,
  ]);
});

test('a chip that is partly out of sight comes into it when it is chosen', async ({ page }) => {
  for (const settings of ['language=en', 'language=ar']) {
    await open(page, 'fields', settings);
    // Doubled letters make the row of chips wider than the screen, which puts one partly out of
    // sight. In Arabic the row runs the other way, hence both languages.
    await page.locator('html').evaluate(root => root.style.setProperty('font-size', '200%'));
    await button(page, 'Home').scrollIntoViewIfNeeded();
    const chip = button(page, 'Another place');
    await expect(chip).not.toBeInViewport({ ratio: 1 });
    // A click of Playwright's would scroll by itself.
    await chip.dispatchEvent('click');
    await expect(chip, settings).toBeInViewport({ ratio: 1 });
  }
});

/**
 * How many pixels the content is wider than its element; zero when it fits.
 */
const excess = (element: Element) => element.scrollWidth - element.clientWidth;

/** Runs in the page: a tap 20 px beside the middle of a control must reach it, or the next one. */
function findFaultyControls(): string[] {
  // Gathers faults instead of stopping at the first, so one run shows the lot. One small control
  // can appear up to four times, once for each direction that misses.
  const faults: string[] = [];
  const controls = 'button:enabled, input:enabled, textarea';
  for (const control of document.querySelectorAll<HTMLElement>(controls)) {
    // Links within a text are as high as their line.
    if (control.closest('p, label span span')) continue;
    // The pages of a carousel that are not on screen.
    if (control.closest('[data-current="false"]')) continue;
    // `elementFromPoint` takes viewport coordinates and finds nothing outside, so the control is
    // brought to the middle first.
    control.scrollIntoView({ block: 'center', inline: 'center' });
    // `||` passes over empty strings too, so a control without a label or text of its own still
    // gets the name of its `<label>`.
    const name = control.ariaLabel || control.textContent || (control as HTMLInputElement).labels?.[0]?.textContent;
    if (!name?.trim()) faults.push(`no name: ${control.outerHTML.slice(0, 100)}`);
    // A tap on a label reaches its input, so the box of the label counts where there is one. For a
    // button 30 px high starting at 100, the points lie at 95 and 135, both outside: it passes if
    // its touch area extends that far or a neighbour takes the tap.
    const { x, y, width, height } = (control.closest('label') ?? control).getBoundingClientRect();
    for (const [right, down] of [
      [0, 20],
      [0, -20],
      [20, 0],
      [-20, 0],
    ] as const) {
      const hit = document.elementFromPoint(x + width / 2 + right, y + height / 2 + down);
      if (!hit?.closest('button, input, textarea, label')) faults.push(`too small: ${name}`);
    }
  }
  return faults;
}

test('another language shows at once on open and covered pages and in a dialog', async ({ page }) => {
  await open(page, 'languages');
  // The first click puts one page over another and the second opens the dialog, so samples in
  // three layers have to change together.
  await button(page, 'Cover').click();
  await button(page, 'Choose').click();
  const samples = page.locator('[data-sample]');
  for (const [language, sample, direction] of [
    // Chromium itself writes Georgian days in English.
    ['Ka', 'სამშაბათი, 3 მარტი', 'ltr'],
    ['Ku', 'Tuesday, 3 March', 'rtl'],
    ['Ru', 'вторник, 3 марта', 'ltr'],
  ] as const) {
    await button(page, language).click();
    // Given a list, the matcher wants exactly three samples, each with the text, so one that was
    // left out or not translated fails.
    await expect(samples).toContainText([sample, sample, sample]);
    await expect(page.locator('html')).toHaveAttribute('dir', direction);
  }
});
