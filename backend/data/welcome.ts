/*
 * Lists the welcome banners and the kinds of registration, with texts in the requested language.
 * Both functions map a fixed table at the end of the file, whose words serve as text keys and as
 * parts of picture paths alike.
 */
import type { Brand } from './brand.ts';
import { inLocale } from './localText.ts';
import { bannerTexts, registrationTypeTexts } from './texts/welcome.ts';

export const bannersIn = (locale: string, brand: Brand) =>
  banners.map(({ id, order, scene }) => ({
    id,
    title: inLocale(bannerTexts[scene].title, locale),
    description: `<p>${inLocale(bannerTexts[scene].description, locale)}</p>`,
    order,
    is_updated: false,
    phone_image_url: `/api/pictures/banners/${brand}/${scene}-phone.svg`,
    tablet_image_url: `/api/pictures/banners/${brand}/${scene}-tablet.svg`,
    tablet_portrait_image_url: `/api/pictures/banners/${brand}/${scene}-tablet-portrait.svg`,
  }));

export const registrationTypesIn = (locale: string) =>
  registrationTypes.map(({ key, order }) => ({
    name: inLocale(registrationTypeTexts[key], locale),
    key,
    order,
    icon: `/api/pictures/icons/${key}.svg`,
  }));

/**
 * Renaming a scene moves its pictures too: 'coast' is asked for as coast-phone.svg,
 * coast-tablet.svg and coast-tablet-portrait.svg under the brand.
 */
const banners = [
  { id: 1, order: 1, scene: 'coast' },
  { id: 2, order: 2, scene: 'dunes' },
  { id: 3, order: 3, scene: 'mountains' },
] as const;

const registrationTypes = [
  { key: 'regular', order: 1 },
  { key: 'demo', order: 2 },
] as const;
