import { inLocale, type LocalText } from './localText.ts';

export const bannersIn = (locale: string) =>
  banners.map(({ id, order, scene, title, description }) => ({
    id,
    title: inLocale(title, locale),
    description: inLocale(description, locale),
    order,
    is_updated: false,
    phone_image_url: `/api/pictures/banners/${scene}-phone.svg`,
    tablet_image_url: `/api/pictures/banners/${scene}-tablet.svg`,
    tablet_portrait_image_url: `/api/pictures/banners/${scene}-tablet-portrait.svg`,
  }));

export const registrationTypesIn = (locale: string) =>
  registrationTypes.map(({ key, order, name }) => ({
    name: inLocale(name, locale),
    key,
    order,
    icon: `/api/pictures/icons/${key}.svg`,
  }));

const banners: { id: number; order: number; scene: string; title: LocalText; description: LocalText }[] = [
  {
    id: 1,
    order: 1,
    scene: 'coast',
    title: { en: 'Your vehicle, close at hand', ar: 'مركبتك بين يديك' },
    description: {
      en: '<p>Documents, service history and reminders in one calm place.</p>',
      ar: '<p>الوثائق وسجل الصيانة والتذكيرات في مكان واحد هادئ.</p>',
    },
  },
  {
    id: 2,
    order: 2,
    scene: 'dunes',
    title: { en: 'Service that fits your day', ar: 'صيانة تناسب يومك' },
    description: {
      en: '<p>Choose a centre, a day and an advisor. We take care of the rest.</p>',
      ar: '<p>اختر المركز واليوم والمستشار، ونحن نتولى الباقي.</p>',
    },
  },
  {
    id: 3,
    order: 3,
    scene: 'mountains',
    title: { en: 'Never alone on the road', ar: 'لست وحدك على الطريق' },
    description: {
      en: '<p>Roadside assistance is one tap away, day and night.</p>',
      ar: '<p>المساعدة على الطريق على بُعد لمسة، ليلاً ونهاراً.</p>',
    },
  },
];

const registrationTypes: { key: string; order: number; name: LocalText }[] = [
  { key: 'regular', order: 1, name: { en: 'I want to register a vehicle', ar: 'أريد تسجيل مركبة' } },
  { key: 'demo', order: 2, name: { en: 'I want to explore', ar: 'أريد الاستكشاف' } },
];
