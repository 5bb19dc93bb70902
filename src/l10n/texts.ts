import type { LocaleTexts, SpokenKey } from './LocaleTexts.ts';
import english from './languages/en.ts';
import type { LocaleCode } from './locales.ts';
import type { TextTable } from './TextTable.ts';

export type TextKey = keyof TextTable;
/** What the backend wants said otherwise, by text key. */
export type DownloadedTexts = Readonly<Record<string, unknown>>;

export interface CurrentTexts extends LocaleTexts {
  locale: LocaleCode;
  downloaded: DownloadedTexts | null;
}

let current: CurrentTexts = { locale: 'en', ...english, downloaded: null };
const listeners = new Set<() => void>();

export const currentTexts = (): CurrentTexts => current;

export function setCurrentTexts(next: CurrentTexts): void {
  current = next;
  for (const listener of [...listeners]) listener();
}

export function onTextsChanged(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The text of a key in the current language, with its values in place. Downloaded texts come first. */
export function text(key: TextKey, ...values: readonly (string | number)[]): string {
  const downloaded = dynamicTextForKey(downloadedKeys[key] ?? key, valuesInOrder(key, values));
  if (downloaded !== null) return downloaded;
  const own = current.table[key];
  // Only texts that take values have places to fill: others may hold braces of their own.
  return values.length ? own.replace(/\{([1-3])\}/g, (place, n) => String(values[n - 1] ?? place)) : own;
}

/** The name of a control that shows no text, in the current language, or another text that the tables lack. */
export const spoken = (key: SpokenKey): string => current.spoken[key];

/**
 * The downloaded text of any key, or null when there is none or an empty one. Screens with keys formed at run time
 * ask for it directly.
 */
export function dynamicTextForKey(key: string, values: readonly string[] = []): string | null {
  const found = current.downloaded && Object.hasOwn(current.downloaded, key) ? current.downloaded[key] : null;
  if (typeof found !== 'string' || !found.trim()) return null;
  return fillTextPlaceholders(found.replaceAll('\\n', '\n'), values);
}

/** Fills the places of a downloaded text in turn: their names mean nothing. Places left over stay as they are. */
function fillTextPlaceholders(template: string, values: readonly string[]): string {
  let next = 0;
  return template.replace(/\{[^}]+\}/g, place => values[next++] ?? place);
}

/** The values as often and in the order in which the English sentence names them. */
function valuesInOrder(key: TextKey, values: readonly (string | number)[]): string[] {
  if (!values.length) return [];
  return [...english.table[key].matchAll(/\{([1-3])\}/g)].map(([, n]) => String(values[Number(n) - 1] ?? ''));
}

/** Texts that the backend knows under another key, or under none. */
const downloadedKeys: Partial<Record<TextKey, string>> = {
  DeleteAll: 'deleteAll',
  dontRemindMe: 'doNotRemindMe',
  frontSeats: 'frontSeat',
  rearSeats: 'rearSeat',
  labelExtendedWarranty: 'Extended Warranty',
  labelSoldBy: 'Sold by',
  labelViewLessInfo: 'View less info',
  labelViewMore: 'View more info',
  menu_section_title_services: 'services',
  status: '',
  service_plan_note:
    '*If you have recently availed a service, please allow some time for the updated details to reflect here.',
};
