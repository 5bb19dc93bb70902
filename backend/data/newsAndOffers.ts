import type { Brand } from './brand.ts';
import { inLocale } from './localText.ts';
import { newsAndOffersTexts } from './texts/newsAndOffers.ts';

export const newsAndOffersIn = (locale: string, brand: Brand) =>
  items.map(item => ({
    id: item.id,
    kind: item.kind,
    category: item.category,
    headline_1: inLocale(item.headline, locale),
    name: inLocale(item.name, locale),
    subheadline_1: inLocale(item.headline, locale),
    subheadline_2: inLocale(item.name, locale),
    phone_image_url: `/api/pictures/banners/${brand}/${item.scene}-tablet.svg`,
    tablet_image_url: `/api/pictures/banners/${brand}/${item.scene}-tablet.svg`,
    date: item.kind === 'news' ? item.date : null,
    end_date: item.kind === 'offer' ? item.date : null,
    url: null,
    details: [{ heading: inLocale(item.headline, locale), description: inLocale(item.text, locale) }],
    branches: [],
  }));

const items = [
  { id: 701, kind: 'offer', category: 'service', scene: 'coast', date: '2027-09-30', ...newsAndOffersTexts.summer },
  { id: 702, kind: 'news', category: 'events', scene: 'dunes', date: '2026-11-14', ...newsAndOffersTexts.desert },
  { id: 703, kind: 'offer', category: 'tyres', scene: 'mountains', date: '2027-12-31', ...newsAndOffersTexts.tyres },
];
