import type { Locale as DateLocale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import english from './tables/en.json';
import type { TextTable } from './texts.ts';

export interface LocaleTexts {
  table: TextTable;
  /** Names of days and months. Central Kurdish dates are written in English. */
  dates: DateLocale;
}

type Module<Value> = Promise<{ default: Value }>;

/** The languages of the app, English first: it serves where none of the others fits. */
const loaders = {
  en: async () => ({ table: english, dates: enUS }),
  ar: () =>
    load(
      import('./tables/ar.json'),
      import('date-fns/locale/ar').then(({ ar }) => ar),
    ),
  az: () =>
    load(
      import('./tables/az.json'),
      import('date-fns/locale/az').then(({ az }) => az),
    ),
  fr: () =>
    load(
      import('./tables/fr.json'),
      import('date-fns/locale/fr').then(({ fr }) => fr),
    ),
  hy: () =>
    load(
      import('./tables/hy.json'),
      import('date-fns/locale/hy').then(({ hy }) => hy),
    ),
  ka: () =>
    load(
      import('./tables/ka.json'),
      import('date-fns/locale/ka').then(({ ka }) => ka),
    ),
  kk: () =>
    load(
      import('./tables/kk.json'),
      import('date-fns/locale/kk').then(({ kk }) => kk),
    ),
  ku: () => load(import('./tables/ku.json'), Promise.resolve(enUS)),
  ru: () =>
    load(
      import('./tables/ru.json'),
      import('date-fns/locale/ru').then(({ ru }) => ru),
    ),
} satisfies Record<string, () => Promise<LocaleTexts>>;

export type LocaleCode = keyof typeof loaders;

export const supportedLocales = Object.keys(loaders) as LocaleCode[];

export const loadLocale = (locale: LocaleCode): Promise<LocaleTexts> => loaders[locale]();

/** The app's language for the name of any language or region: "ckb-IQ" is served by "ku", an unknown one by "en". */
export function supportedLocale(name: string): LocaleCode {
  const language = name.toLowerCase().split(/[-_]/)[0] ?? '';
  const code = language === 'ckb' ? 'ku' : language;
  return supportedLocales.find(locale => locale === code) ?? 'en';
}

export const isRightToLeft = (locale: LocaleCode): boolean => locale === 'ar' || locale === 'ku';

async function load(table: Module<TextTable>, dates: Promise<DateLocale>): Promise<LocaleTexts> {
  return { table: (await table).default, dates: await dates };
}
