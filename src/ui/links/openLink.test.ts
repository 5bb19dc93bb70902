/*
 * Checks which address is handed to the platform for phone numbers and links as people write them,
 * and that unusable input opens nothing. The platform's opener is replaced by a mock, so the tests
 * look at its calls and at what the functions return.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { openOutside } from '#platform/links.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { callPhoneNumber, openExternalUrl } from './openLink.ts';

// Vitest moves this above the imports, so openLink.ts gets the mock as well. It answers true, as
// if opening had worked.
vi.mock('#platform/links.ts', () => ({ openOutside: vi.fn(async () => true) }));
// Forgets earlier calls but keeps the answer. Without it, a call from one case could satisfy or
// break the next.
beforeEach(() => vi.mocked(openOutside).mockClear());

// The pairs pin down the rules of dialledNumber, often by contrast. "999 / 112" stops at 999,
// since three digits before a slash are whole, while "01/345 678" goes on, since a number starting
// with 0 needs eight. "+971 (0)4" drops its zero and "+38 (044)" keeps it. In "800 HELP 24/7" the
// hours are removed first and HELP becomes 4357.
test.each([
  ['112 (emergency)', '112'],
  ['19', '19'],
  ['999 / 112', '999'],
  ['16800 hotline', '16800'],
  ['+971 4 123 4567 (24/7)', '+97141234567'],
  ['24/7: (+994 12) 404-12-34', '+994124041234'],
  ['24/7 800 4357', '8004357'],
  ['800 HELP 24/7', '8004357'],
  ['Assistance 24/24, 7j/7 : 05 22 34 56 78', '0522345678'],
  ['010 54 11 24 Head office', '010541124'],
  ['Tel: +995 (32) 212 34 56', '+995322123456'],
  ['800 VESMAR (837627)', '800837627'],
  ['+971 800 MY CAR', '+97180069227'],
  ['600-54-0000', '600540000'],
  ['800 4357 ext. 12', '8004357'],
  ['800 35 x12', '80035'],
  ['04 123 4567 / 050 765 4321', '041234567'],
  ['01/234567, 03/765432', '01234567'],
  ['+971 4 123 4567 +971 50 765 4321', '+97141234567'],
  ['Sales: +7 (727) 123‑45‑67 доб. 8', '+77271234567'],
  ['٨٠٠ ٤٣٥٧', '8004357'],
  ['+971 (0)4 123 4567', '+97141234567'],
  ['*100#', '*100#'],
  ['*1010', '*1010'],
  ['01/345 678', '01345678'],
  ['(+374-10) 54-11-11, 54-11-12', '+37410541111'],
  ['04 123 4567 - 04 123 4568', '041234567'],
  ['16123 - 19777', '16123'],
  ['800 - 12345', '80012345'],
  ['050 - 123 - 45 - 67', '0501234567'],
  ['Branch 12: 8 (7272) 12-34-56', '87272123456'],
  ['+971 04 123 4567', '+97141234567'],
  ['+39 02 1234 5678', '+390212345678'],
  ['+38 (044) 123-45-67', '+380441234567'],
  ['800 4 HELP', '80044357'],
  ['Police: 19', '19'],
])('"%s" dials %s', async (written, dialled) => {
  await callPhoneNumber(written);
  expect(openOutside).toHaveBeenCalledWith(`tel:${dialled}`);
});

test.each(['', 'N/A', 'Open 24/7'])('"%s" opens no dialler, and says so', async written => {
  // The strip is shared between cases, so an old message must go before the new one can prove
  // anything.
  messageStrip.hide();
  expect(await callPhoneNumber(written)).toBe(false);
  expect(openOutside).not.toHaveBeenCalled();
  expect(messageStrip.state).toContain('not available');
});

// Spaces around an address are trimmed and https is added where no scheme is written, even before
// a port. A mail address stays as it is.
test.each([
  [' https://vesmar.example/a ', 'https://vesmar.example/a'],
  ['www.vesmar.example', 'https://www.vesmar.example'],
  ['vesmar.example:8443/a?b=c@d', 'https://vesmar.example:8443/a?b=c@d'],
  ['mailto:care@vesmar.example', 'mailto:care@vesmar.example'],
])('"%s" opens %s', async (written, address) => {
  await openExternalUrl(written);
  expect(openOutside).toHaveBeenCalledWith(address);
});

test.each(['', '/help', 'javascript:alert(1.5)', 'file://a.b/c', 'soon', 'n.a.', 'N/A'])(
  '"%s" opens nothing',
  async written => {
    // The mock would answer true, so false shows that the address was turned down before it got
    // there.
    expect(await openExternalUrl(written)).toBe(false);
    expect(openOutside).not.toHaveBeenCalled();
  },
);
