import { expect, test, vi } from 'vitest';
import { listenToAppLinks } from './appLinks.ts';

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
      for (const url of phone.kept.splice(0)) listener({ url });
    },
    getLaunchUrl: async () => ({ url: link }),
  },
}));

test('a link opens once for each tap, although the system may start the web part anew', async () => {
  phone.kept = [link];
  const opened: string[] = [];
  const startWebPart = () => listenToAppLinks(({ href }) => opened.push(href));
  await startWebPart();
  await startWebPart();
  expect(opened).toEqual([link]);
  phone.tell({ url: link });
  expect(opened).toEqual([link, link]);
});
