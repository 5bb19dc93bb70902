/*
 * Describes the companion apps offered for a vehicle. featuredAppsIn applies the model year rule
 * and gives an empty list to older vehicles; featuredAppIn builds one app by its id and does not
 * look at the year, so a caller of it has to check that itself.
 */
import type { Brand } from './brand.ts';
import { inLocale } from './localText.ts';
import { featuredAppTexts } from './texts/featuredApps.ts';
import { menuTexts } from './texts/menu.ts';

/** Vehicles of older years have no connection of their own. */
export const hasFeaturedApps = ({ year }: { year: number }): boolean => year >= 2026;

export const featuredAppsIn = (locale: string, model: { year: number; brand: Brand }) =>
  hasFeaturedApps(model) ? apps.map(({ id }) => featuredAppIn(locale, model.brand, id)) : [];

export function featuredAppIn(locale: string, brand: Brand, id: number) {
  // An unknown id leaves this undefined, and the && below passes that on to the caller.
  const app = apps.find(candidate => candidate.id === id);
  return (
    app && {
      id,
      title: inLocale(menuTexts[app.name], locale),
      ios_store_url: `https://apps.example.com/ios/${app.name}`,
      android_store_url: `https://apps.example.com/android/${app.name}`,
      ios_scheme_name: `owner-${app.name}`,
      android_package_name: `com.example.${app.name}`,
      logo_url: `/api/pictures/icons/${app.name}.svg`,
      app_key: app.key,
      app_details: featuredAppTexts[app.name].map(({ title, description }, index) => {
        const picture = `/api/pictures/apps/${brand}/${app.name}-${index + 1}.svg`;
        // Screen ids are the app id times ten plus the index, so app 31 has 310, 311 and so on. An
        // eleventh screen would get 320, the first id of app 32.
        return {
          id: id * 10 + index,
          title: inLocale(title, locale),
          description: inLocale(description, locale),
          phone_image_url: picture,
          tablet_image_url: picture,
          tablet_portrait_image_url: picture,
          order: index,
        };
      }),
    }
  );
}

/**
 * The name is the key into both text tables and part of picture paths and store links, while key
 * is what the app receives; they can differ in case, as for virava. The literal types from as
 * const let the compiler check those lookups.
 */
const apps = [
  { id: 31, name: 'remote', key: 'remote' },
  { id: 32, name: 'virava', key: 'vIrava' },
  { id: 33, name: 'zovir', key: 'zovir' },
] as const;
