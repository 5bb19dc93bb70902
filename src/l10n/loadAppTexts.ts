import { Latest } from '#core/Latest.ts';
import { type LocaleCode, loadLocale, supportedLocales } from './locales.ts';
import { type DownloadedTexts, setCurrentTexts } from './texts.ts';

const loads = new Latest();

/** Shows the whole app in a language. Of several loads only the last one takes effect; answers whether this one did. */
export async function loadAppTexts(locale: LocaleCode, downloaded: DownloadedTexts | null): Promise<boolean> {
  const isLatest = loads.begin();
  const texts = await loadLocale(locale);
  if (!isLatest()) return false;
  setCurrentTexts({ locale, ...texts, downloaded });
  return true;
}

/** Fetches every language in advance, so that a change also works without a connection. */
export async function prefetchLocales(): Promise<void> {
  for (const locale of supportedLocales) await loadLocale(locale).catch(() => undefined);
}
