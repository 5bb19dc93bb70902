import { format } from 'date-fns';
import { useSyncExternalStore } from 'react';
import { capitalize } from '#core/capitalize.ts';
import { upperCase } from '#core/upperCase.ts';
import { textDirection } from './textDirection.ts';
import { currentTexts, onTextsChanged, spoken, text } from './texts.ts';

/** The texts and dates of the current language. The view redraws when the language or the downloaded texts change. */
export function useTexts() {
  const { locale, dates } = useSyncExternalStore(onTextsChanged, currentTexts);
  return {
    text,
    spoken,
    locale,
    formatDate: (date: Date, pattern: string) => format(date, pattern, { locale: dates }),
    upper: (value: string) => upperCase(value, locale),
    capital: (value: string) => capitalize(value, locale),
    directionOf: (value: string) => textDirection(value, locale),
  };
}
