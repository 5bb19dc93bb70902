import { format } from 'date-fns';
import { useSyncExternalStore } from 'react';
import { upperCase } from '#core/upperCase.ts';
import { currentTexts, onTextsChanged, text } from './texts.ts';

/** The texts and dates of the current language. The view redraws when the language or the downloaded texts change. */
export function useTexts() {
  const { locale, dates } = useSyncExternalStore(onTextsChanged, currentTexts);
  return {
    text,
    locale,
    formatDate: (date: Date, pattern: string) => format(date, pattern, { locale: dates }),
    upper: (value: string) => upperCase(value, locale),
  };
}
