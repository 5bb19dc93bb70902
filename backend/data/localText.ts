/** A text as the backend keeps it. The languages that it lacks read English. */
export interface LocalText {
  en: string;
  ar: string;
}

export const inLocale = (text: LocalText, locale: string): string => (locale === 'ar' ? text.ar : text.en);
