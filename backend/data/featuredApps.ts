import { inLocale } from './localText.ts';
import type { Model } from './models.ts';
import { menuTexts } from './texts/menu.ts';

/** The apps that work with a model. Those of older years have no connection of their own. */
export const featuredAppsIn = (locale: string, { year }: Model) =>
  year < 2026
    ? []
    : [
        {
          id: 31,
          title: inLocale(menuTexts.remote, locale),
          ios_store_url: 'https://apps.example.com/ios/remote',
          android_store_url: 'https://apps.example.com/android/remote',
          ios_scheme_name: 'owner-remote',
          android_package_name: 'com.example.remote',
          logo_url: '/api/pictures/icons/remote.svg',
          app_key: 'remote',
          app_details: [],
        },
      ];
