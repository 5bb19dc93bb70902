import { inLocale, type LocalText } from './localText.ts';
import { newsAndOffersIn } from './newsAndOffers.ts';

interface Circumstances {
  hasVerifiedVehicle: boolean;
  hasOnlineStore: boolean;
}

/** The home screen, assembled for one user, vehicle and country. */
export const homeSectionsIn = (locale: string, circumstances: Circumstances) => [
  section(locale, 0, 'services', { en: 'Services', ar: 'الخدمات' }, services, circumstances),
  section(locale, 1, 'online_store', { en: 'Online Store', ar: 'المتجر الإلكتروني' }, store, circumstances),
  // The app drops news from a reply in which they come with a list of menu entries, even an empty one.
  {
    id: 3,
    order: 2,
    name: inLocale({ en: 'Offers & News', ar: 'العروض والأخبار' }, locale),
    key: 'offers_and_news',
    collapsible: false,
    offers_and_news: newsAndOffersIn(locale),
  },
  section(locale, 3, 'featured_apps', { en: 'Featured Apps', ar: 'تطبيقات مميزة' }, apps, circumstances),
];

const section = (
  locale: string,
  order: number,
  key: string,
  name: LocalText,
  entries: Entry[],
  circumstances: Circumstances,
) => ({
  id: order + 1,
  order,
  name: inLocale(name, locale),
  key,
  collapsible: false,
  menu_items: entries.map(entry => ({
    id: entry.id,
    name: inLocale(entry.name, locale),
    images: entry.image ? { image: `/api/pictures/${entry.image}.svg` } : null,
    icon: entry.icon ? `/api/pictures/icons/${entry.icon}.svg` : null,
    multiline_name: inLocale(entry.name, locale).replace(' ', '\\n'),
    key: entry.key,
    status: statusOf(entry, circumstances),
  })),
});

interface Entry {
  id: number;
  key: string;
  name: LocalText;
  needs?: 'verified vehicle' | 'online store';
  image?: string;
  icon?: string;
}

function statusOf({ needs }: Entry, { hasVerifiedVehicle, hasOnlineStore }: Circumstances): string {
  if (needs === 'verified vehicle' && !hasVerifiedVehicle) return 'restricted';
  if (needs === 'online store' && !hasOnlineStore) return 'hide';
  return 'active';
}

const services: Entry[] = [
  { id: 1, key: 'book_a_service', name: { en: 'Book A Service', ar: 'حجز موعد صيانة' }, needs: 'verified vehicle' },
  { id: 2, key: 'client_care', name: { en: 'Client Care', ar: 'خدمة العملاء' } },
  { id: 3, key: 'roadside_assistance', name: { en: 'Roadside Assistance', ar: 'المساعدة على الطريق' } },
  { id: 4, key: 'locator', name: { en: 'Locator', ar: 'مواقعنا' } },
  { id: 5, key: 'guides', name: { en: 'Guides', ar: 'الأدلة' }, icon: 'guides' },
  { id: 6, key: 'book_a_test_drive', name: { en: 'Book A Test Drive', ar: 'حجز تجربة قيادة' } },
  {
    id: 7,
    key: 'trade_in',
    name: { en: 'Trade In', ar: 'استبدال المركبة' },
    needs: 'verified vehicle',
    icon: 'trade_in',
  },
  { id: 8, key: 'faq', name: { en: 'FAQ', ar: 'الأسئلة الشائعة' } },
];

const store: Entry[] = [
  {
    id: 21,
    key: 'new_menu',
    name: { en: 'New Vehicles', ar: 'مركبات جديدة' },
    needs: 'online store',
    image: 'vehicles/quenmoor-one',
  },
  {
    id: 22,
    key: 'approved',
    name: { en: 'Approved Used', ar: 'مركبات مستعملة معتمدة' },
    needs: 'online store',
    image: 'vehicles/stratavale-90',
  },
  {
    id: 23,
    key: 'accessories',
    name: { en: 'Accessories', ar: 'الإكسسوارات' },
    needs: 'online store',
    image: 'store/accessories',
  },
  {
    id: 24,
    key: 'collection',
    name: { en: 'Collection', ar: 'المجموعة' },
    needs: 'online store',
    image: 'store/collection',
  },
  {
    id: 25,
    key: 'order_history',
    name: { en: 'Order History', ar: 'سجل الطلبات' },
    needs: 'online store',
    image: 'store/orders',
  },
];

const apps: Entry[] = [
  { id: 31, key: 'remote', name: { en: 'Remote', ar: 'التحكم عن بُعد' }, icon: 'remote' },
  { id: 32, key: 'virava', name: { en: 'vIrava', ar: 'vIrava' }, icon: 'virava' },
  { id: 33, key: 'zovir', name: { en: 'Zovir', ar: 'Zovir' }, icon: 'zovir' },
];
