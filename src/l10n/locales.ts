import type { Locale as DateLocale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { correctedTable, english } from './english.ts';
import type { TextTable } from './TextTable.ts';

export interface LocaleTexts {
  table: TextTable;
  /** Names of days and months. Central Kurdish dates are written in English. */
  dates: DateLocale;
}

/** The languages of the app, English first: it serves where none of the others fits. */
const loaders = {
  en: async () => ({ table: english, dates: enUS }),
  ar: () => load('ar', import('./tables/ar.json'), import('./corrections/ar.ts'), import('date-fns/locale/ar')),
  az: () => load('az', import('./tables/az.json'), import('./corrections/az.ts'), import('date-fns/locale/az')),
  fr: () => load('fr', import('./tables/fr.json'), import('./corrections/fr.ts'), import('date-fns/locale/fr')),
  hy: () => load('hy', import('./tables/hy.json'), import('./corrections/hy.ts'), import('date-fns/locale/hy')),
  ka: () => load('ka', import('./tables/ka.json'), import('./corrections/ka.ts'), import('date-fns/locale/ka')),
  kk: () => load('kk', import('./tables/kk.json'), import('./corrections/kk.ts'), import('date-fns/locale/kk')),
  ku: () => load('ku', import('./tables/ku.json'), import('./corrections/ku.ts'), Promise.resolve({ ku: enUS })),
  ru: () => load('ru', import('./tables/ru.json'), import('./corrections/ru.ts'), import('date-fns/locale/ru')),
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

async function load<Code extends string>(
  code: Code,
  table: Promise<{ default: TextTable }>,
  corrections: Promise<{ default: Partial<TextTable> }>,
  dates: Promise<Record<Code, DateLocale>>,
): Promise<LocaleTexts> {
  const [{ default: texts }, { default: better }, locales] = await Promise.all([table, corrections, dates]);
  return { table: correctedTable(texts, better), dates: locales[code] };
}
