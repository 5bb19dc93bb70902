import type { LocaleTexts } from './LocaleTexts.ts';
import english from './languages/en.ts';

/** The languages of the app, English first: it serves where none of the others fits. */
const loaders = {
  en: async () => ({ default: english }),
  ar: () => import('./languages/ar.ts'),
  az: () => import('./languages/az.ts'),
  fr: () => import('./languages/fr.ts'),
  hy: () => import('./languages/hy.ts'),
  ka: () => import('./languages/ka.ts'),
  kk: () => import('./languages/kk.ts'),
  ku: () => import('./languages/ku.ts'),
  ru: () => import('./languages/ru.ts'),
} satisfies Record<string, () => Promise<{ default: LocaleTexts }>>;

export type LocaleCode = keyof typeof loaders;

export const supportedLocales = Object.keys(loaders) as LocaleCode[];

export const loadLocale = async (locale: LocaleCode): Promise<LocaleTexts> => (await loaders[locale]()).default;

/** The app's language for the name of any language or region: "ckb-IQ" is served by "ku", an unknown one by "en". */
export function supportedLocale(name: string): LocaleCode {
  const language = name.toLowerCase().split(/[-_]/)[0] ?? '';
  const code = language === 'ckb' ? 'ku' : language;
  return supportedLocales.find(locale => locale === code) ?? 'en';
}

export const isRightToLeft = (locale: LocaleCode): boolean => locale === 'ar' || locale === 'ku';
