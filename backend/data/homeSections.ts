/*
 * Assembles the home screen's four sections in a fixed order. Three are menus built by section
 * from the tables at the end, where statusOf decides for each entry whether it is active,
 * restricted, inactive or hidden; the third holds up to three news items instead. Entries are not
 * left out of a reply: a hidden one is still sent, with the status 'hide'.
 */
import type { Brand } from './brand.ts';
import { inLocale } from './localText.ts';
import { newsAndOffersIn } from './newsAndOffers.ts';
import { menuTexts } from './texts/menu.ts';

interface Circumstances {
  brand: Brand;
  countryId: number;
  hasVehicle: boolean;
  /**
   * Without one, booking a service and trading in are restricted rather than hidden. Accessories
   * ask only for hasVehicle, verified or not.
   */
  hasVerifiedVehicle: boolean;
  /** What the country has. */
  hasOnlineStore: boolean;
  /**
   * Only 'disable' makes the menu entry inactive; with 'no' it stays active.
   */
  roadside: 'yes' | 'no' | 'disable';
  hasFeaturedApps: boolean;
  /** As somebody at the importer has set them, by key. */
  setStatuses: Readonly<Record<string, string>>;
}

/** The home screen, assembled for one user, vehicle and country. */
export const homeSectionsIn = (locale: string, circumstances: Circumstances) => [
  section(locale, 0, 'services', services, circumstances),
  section(locale, 1, 'online_store', store, circumstances),
  // The app drops news from a reply in which they come with a list of menu entries, even an empty one.
  {
    id: 3,
    order: 2,
    name: inLocale(menuTexts.offers_and_news, locale),
    key: 'offers_and_news',
    collapsible: false,
    offers_and_news: newsAndOffersIn(locale, circumstances.brand, circumstances.countryId).slice(0, 3),
  },
  section(locale, 3, 'featured_apps', apps, circumstances),
];

/**
 * The order is passed in and the id is one more. The news section takes order 2 and id 3 by hand,
 * so the calls here have to leave those free.
 */
const section = (
  locale: string,
  order: number,
  key: keyof typeof menuTexts,
  entries: Entry[],
  circumstances: Circumstances,
) => ({
  id: order + 1,
  order,
  name: inLocale(menuTexts[key], locale),
  key,
  collapsible: false,
  menu_items: entries.map(entry => {
    const name = inLocale(menuTexts[entry.key], locale);
    // In multiline_name just the first space is replaced, and by a backslash and the letter n, not
    // by a real line break: "One two three" becomes "One\ntwo three".
    return {
      id: entry.id,
      name,
      images: entry.image ? { image: `/api/pictures/store/${circumstances.brand}/${entry.image}.svg` } : null,
      icon: entry.icon ? `/api/pictures/icons/${entry.icon}.svg` : null,
      multiline_name: name.replace(' ', '\\n'),
      key: entry.key,
      status: statusOf(entry, circumstances),
    };
  }),
});

interface Entry {
  id: number;
  key: keyof typeof menuTexts;
  /**
   * Each value is a key of the table in statusOf, so a new need has to be added there too. Entries
   * without one are active by default.
   */
  needs?: 'verified vehicle' | 'online store' | 'online store and vehicle' | 'roadside assistance' | 'featured apps';
  image?: string;
  icon?: string;
}

function statusOf({ key, needs }: Entry, circumstances: Circumstances): string {
  const { hasVehicle, hasVerifiedVehicle, hasOnlineStore, roadside, hasFeaturedApps, setStatuses } = circumstances;
  const statuses = {
    'verified vehicle': hasVerifiedVehicle ? 'active' : 'restricted',
    'online store': hasOnlineStore ? 'active' : 'hide',
    'online store and vehicle': !hasOnlineStore ? 'hide' : hasVehicle ? 'active' : 'restricted',
    'roadside assistance': roadside === 'disable' ? 'inactive' : 'active',
    'featured apps': hasFeaturedApps ? 'active' : 'hide',
  };
  // A status set by hand wins over the computed one, so it can show an entry that the country
  // would hide. The ?? lets even an empty string count as set.
  return setStatuses[key] ?? (needs ? statuses[needs] : 'active');
}

const services: Entry[] = [
  { id: 1, key: 'book_a_service', needs: 'verified vehicle' },
  { id: 2, key: 'client_care' },
  { id: 3, key: 'roadside_assistance', needs: 'roadside assistance' },
  { id: 4, key: 'locator' },
  { id: 5, key: 'guides', icon: 'guides' },
  { id: 6, key: 'book_a_test_drive' },
  { id: 7, key: 'trade_in', needs: 'verified vehicle', icon: 'trade_in' },
  { id: 8, key: 'faq' },
];

/**
 * The app gets the entries in the order of this list, not of their ids, which is why 26 can stand
 * between 23 and 24.
 */
const store: Entry[] = [
  { id: 21, key: 'new_menu', needs: 'online store', image: 'new' },
  { id: 22, key: 'approved', needs: 'online store', image: 'approved' },
  { id: 23, key: 'accessories', needs: 'online store and vehicle', image: 'accessories' },
  { id: 26, key: 'browse_accessories', needs: 'online store and vehicle', image: 'accessories' },
  { id: 24, key: 'collection', needs: 'online store', image: 'collection' },
  { id: 25, key: 'order_history', needs: 'online store', image: 'orders' },
];

/**
 * The ids are those of the table in featuredApps.ts, and the two have to be changed together if an
 * id here is to find its app there.
 */
const apps: Entry[] = [
  { id: 31, key: 'remote', needs: 'featured apps', icon: 'remote' },
  { id: 32, key: 'virava', needs: 'featured apps', icon: 'virava' },
  { id: 33, key: 'zovir', needs: 'featured apps', icon: 'zovir' },
];
