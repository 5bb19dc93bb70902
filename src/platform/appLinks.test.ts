import { expect, test, vi } from 'vitest';
import { listenToAppLinks } from './appLinks.ts';

const link = 'https://app.example/quick_registration?token=t';
const phone = vi.hoisted(() => ({
  /** What the system has for a listener that comes late. */
  kept: [] as string[],
  launchUrl: undefined as string | undefined,
  tell: (_event: { url: string }) => {},
}));
vi.mock('@capacitor/core', () => ({ Capacitor: { isNativePlatform: () => true } }));
vi.mock('@capacitor/app', () => ({
  App: {
    async addListener(_name: string, listener: typeof phone.tell) {
      phone.tell = listener;
      for (const url of phone.kept) listener({ url });
    },
    getLaunchUrl: async () => phone.launchUrl && { url: phone.launchUrl },
  },
}));

test.each([
  ['Android', [link]],
  ['a phone that tells of it only when asked', []],
])('the link that starts the app on %s opens once, and again when it is tapped again', async (_, kept) => {
  Object.assign(phone, { kept, launchUrl: link });
  const opened: string[] = [];
  await listenToAppLinks(({ href }) => opened.push(href));
  expect(opened).toEqual([link]);
  phone.tell({ url: link });
  expect(opened).toEqual([link, link]);
});
