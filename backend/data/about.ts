import { type Brand, brandNames } from './brand.ts';
import { inLocale } from './localText.ts';
import { aboutTexts } from './texts/about.ts';

/** What the app tells about itself. Each family of vehicles has a word of its own. */
export function aboutIn(locale: string, brand: Brand, familyId: number) {
  const page = (site: string) => `https://${site}.example.com/${brand}`;
  return {
    android_store_url: page('apps.android'),
    apple_store_url: page('apps.apple'),
    rating_url: `${page('apps.android')}?rate`,
    facebook_url: page('facebook'),
    twitter_url: page('twitter'),
    instagram_url: page('instagram'),
    youtube_url: page('youtube'),
    description: [aboutTexts.app, aboutTexts.families[familyId]]
      .flatMap(text => (text ? [`<p>${inLocale(text, locale).replace('{brand}', brandNames[brand])}</p>`] : []))
      .join(''),
  };
}
