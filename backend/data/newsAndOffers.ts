/*
 * Puts together the news, offers and events that a reader sees in his country. The items are built
 * anew on each call, because their dates are counted from today. They are then filtered by country
 * and joined with their texts and articles through the topic. The kind decides the shape of the
 * result: offers carry an end date and branches, the others the date on which they came out.
 */
import { dayFromNow } from './appointments.ts';
import { branchesIn } from './branches.ts';
import type { Brand } from './brand.ts';
import { inLocale } from './localText.ts';
import { limitedOffer, newsAndOffersTexts } from './texts/newsAndOffers.ts';
import { newsArticles } from './texts/newsArticles.ts';

interface Item {
  /**
   * Also the end of the item's web address. The demo notifications refer to 701 and 702, so these
   * two must keep their numbers.
   */
  id: number;
  /** The app knows "news" and "offer". */
  kind: string;
  category: string;
  /**
   * Finds both the short texts and the long article, so a new topic needs an entry in each.
   */
  topic: keyof typeof newsArticles;
  scene: 'coast' | 'dunes' | 'mountains';
  /** On which news came out, and an offer ends. */
  date: string;
  /** All unless it is for one only. */
  countryId?: number;
}

/** Somebody wants an offer, and the branch will call him. */
export interface Claim {
  accountId: number;
  offerId: number;
  branch: string;
  name: string;
  email: string;
  phone: string;
}

/** The newest first. */
const currentItems = (): Item[] => [
  { id: 701, kind: 'offer', category: 'service', topic: 'summer', scene: 'coast', date: nextTime('09-30') },
  { id: 702, kind: 'news', category: 'events', topic: 'desert', scene: 'dunes', date: dayFromNow(-47) },
  { id: 703, kind: 'offer', category: 'tyres', topic: 'tyres', scene: 'mountains', date: nextTime('12-31') },
  {
    id: 704,
    kind: 'news',
    category: 'service',
    topic: 'lateHours',
    scene: 'coast',
    date: dayFromNow(-87),
    countryId: 1,
  },
  { id: 705, kind: 'offer', category: 'service', topic: 'wash', scene: 'dunes', date: nextTime('10-31'), countryId: 2 },
  { id: 706, kind: 'event', category: 'events', topic: 'family', scene: 'mountains', date: dayFromNow(-110) },
];

/** The next day with this month and day, since texts name them. */
function nextTime(monthAndDay: string): string {
  const today = dayFromNow(0);
  // Both sides are month and day with leading zeros, so comparing them as strings follows the
  // calendar. For "09-30", 29 September 2026 gives 2026-09-30, while 30 September 2026 already
  // gives 2027-09-30.
  const year = Number(today.slice(0, 4)) + (today.slice(5) < monthAndDay ? 0 : 1);
  return `${year}-${monthAndDay}`;
}

/**
 * Country 2 gets all items but 704, which is for country 1 only; a country other than these two
 * misses 705 as well.
 */
export const newsAndOffersIn = (locale: string, brand: Brand, countryId: number) =>
  currentItems()
    .filter(item => !item.countryId || item.countryId === countryId)
    .map(item => newsOfferIn(locale, brand, countryId, item));

function newsOfferIn(
  locale: string,
  brand: Brand,
  countryId: number,
  { id, kind, category, topic, scene, date }: Item,
) {
  const texts = newsAndOffersTexts[topic];
  const headline = inLocale(texts.headline, locale);
  const name = inLocale(texts.name, locale);
  const text = inLocale(texts.text, locale);
  const isOffer = kind === 'offer';
  // The wider type allows a lookup by any locale; one without an article falls back to English on
  // the next line.
  const articles: Record<string, (typeof newsArticles)[typeof topic]['en']> = newsArticles[topic];
  const sections = (articles[locale] ?? newsArticles[topic].en).map(([heading, description]) => ({
    heading,
    description,
  }));
  return {
    id,
    kind,
    category,
    headline_1: headline,
    name,
    headline_3: text,
    subheadline_1: isOffer ? headline : null,
    subheadline_2: isOffer ? name : null,
    subheadline_3: isOffer && category === 'tyres' ? inLocale(limitedOffer, locale) : null,
    phone_image_url: `/api/pictures/banners/${brand}/${scene}-phone.svg`,
    tablet_image_url: `/api/pictures/banners/${brand}/${scene}-tablet.svg`,
    date: isOffer ? null : date,
    end_date: isOffer ? date : null,
    // The family day is for those whom the app tells.
    url: kind === 'event' ? null : `https://${brand}.example.com/news/${id}`,
    details: [{ heading: null, description: `<p>${text}</p>` }, ...sections],
    branches: isOffer ? branchesIn(locale, brand, countryId, [0, 0], 0) : [],
  };
}
