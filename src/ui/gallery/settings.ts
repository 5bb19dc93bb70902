/*
 * Turns the address's query into the gallery's settings, with a fallback for each. An unknown look
 * becomes vesmar, but an unknown group passes through, and startGallery then shows an empty list.
 */
import { AppThemeTypes } from '#data/models/enumerations.ts';
import { supportedLocale } from '#l10n/locales.ts';

/** What the page shows and how, from its address. */
export function readSettings() {
  const query = new URLSearchParams(window.location.search);
  return {
    look: Object.values(AppThemeTypes).find(look => look === query.get('look')) ?? AppThemeTypes.vesmar,
    language: supportedLocale(query.get('language') ?? 'en'),
    group: query.get('group') ?? 'buttons',
  };
}

export type Settings = ReturnType<typeof readSettings>;
