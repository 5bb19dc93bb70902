/** A text in every language of the app. */
export type LocalText = Record<'en' | 'ar' | 'fr' | 'ku' | 'ru' | 'kk' | 'ka' | 'hy' | 'az', string>;

/** Longer texts have these languages only. */
export type ContentText = Record<'en' | 'fr' | 'ar', string>;

/** English serves for a language that the text lacks or that nobody knows. */
export const inLocale = (text: Partial<LocalText> & { en: string }, locale: string): string =>
  Object.entries(text).find(([language]) => language === locale)?.[1] ?? text.en;
