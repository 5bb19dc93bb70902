/*
 * Runs the link handling on a faked phone: a link kept by the system must open once, and only an
 * address with exactly the site's origin may count as the app's own.
 */
import { expect, test, vi } from 'vitest';
import { listenToAppLinks, ownLink } from './appLinks.ts';

const link = 'https://app.example/quick_registration?token=t';
const phone = vi.hoisted(() => ({
  /** What the system has for the first listener. */
  kept: [] as string[],
  tell: (_event: { url: string }) => {},
}));
vi.mock('@capacitor/core', () => ({ Capacitor: { isNativePlatform: () => true } }));
vi.mock('@capacitor/app', () => ({
  App: {
    async addListener(_name: string, listener: typeof phone.tell) {
      phone.tell = listener;
      // Taking the links out while handing them over leaves nothing for a second listener.
      for (const url of phone.kept.splice(0)) listener({ url });
    },
    // Answers the same link at every call, so code that asked here as well would open it again at
    // each start.
    getLaunchUrl: async () => ({ url: link }),
  },
}));

test('a link opens once for each tap, although the system may start the web part anew', async () => {
  phone.kept = [link];
  const opened: string[] = [];
  const startWebPart = () => listenToAppLinks(address => opened.push(address));
  await startWebPart();
  await startWebPart();
  expect(opened).toEqual([link]);
  phone.tell({ url: link });
  expect(opened).toEqual([link, link]);
});

test.each([
  [link, true],
  ['http://app.example/quick_registration?token=t', false],
  ['com.brand.app://app.example/quick_registration?token=t', false],
  ['https://app.example.elsewhere.example/quick_registration?token=t', false],
  ['https://app.example@elsewhere.example/quick_registration?token=t', false],
  ['quick_registration', false],
])('on a phone, %s is a link of its own: %s', (address, isOwn) => {
  // In the case with "@", the host is what follows it; the bare path makes URL throw, which ends
  // as null.
  expect(ownLink(address, 'https://app.example') !== null).toBe(isOwn);
});
