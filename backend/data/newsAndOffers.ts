import { inLocale, type LocalText } from './localText.ts';

export const newsAndOffersIn = (locale: string) =>
  items.map(item => ({
    id: item.id,
    kind: item.kind,
    category: item.category,
    headline_1: inLocale(item.headline, locale),
    name: inLocale(item.name, locale),
    subheadline_1: inLocale(item.headline, locale),
    subheadline_2: inLocale(item.name, locale),
    phone_image_url: `/api/pictures/banners/${item.scene}-tablet.svg`,
    tablet_image_url: `/api/pictures/banners/${item.scene}-tablet.svg`,
    date: item.kind === 'news' ? item.date : null,
    end_date: item.kind === 'offer' ? item.date : null,
    url: null,
    details: [{ heading: inLocale(item.headline, locale), description: inLocale(item.text, locale) }],
    branches: [],
  }));

const items: {
  id: number;
  kind: 'news' | 'offer';
  category: string;
  scene: string;
  date: string;
  headline: LocalText;
  name: LocalText;
  text: LocalText;
}[] = [
  {
    id: 701,
    kind: 'offer',
    category: 'service',
    scene: 'coast',
    date: '2027-09-30',
    headline: { en: 'Ready for summer', ar: 'استعداد للصيف' },
    name: { en: 'Free air-conditioning check with every service', ar: 'فحص مجاني لمكيف الهواء مع كل صيانة' },
    text: {
      en: 'Book a service before the end of September and we check cooling, filters and refrigerant at no charge.',
      ar: 'احجز موعد صيانة قبل نهاية سبتمبر ونفحص التبريد والفلاتر وغاز التكييف مجاناً.',
    },
  },
  {
    id: 702,
    kind: 'news',
    category: 'events',
    scene: 'dunes',
    date: '2026-11-14',
    headline: { en: 'Desert driving days', ar: 'أيام القيادة في الصحراء' },
    name: { en: 'Learn to read the sand with our instructors', ar: 'تعلم قراءة الرمال مع مدربينا' },
    text: {
      en: 'Small groups, your own vehicle and a long lunch in the shade. Places open in November.',
      ar: 'مجموعات صغيرة ومركبتك الخاصة وغداء هادئ في الظل. يبدأ التسجيل في نوفمبر.',
    },
  },
  {
    id: 703,
    kind: 'offer',
    category: 'tyres',
    scene: 'mountains',
    date: '2027-12-31',
    headline: { en: 'Four for three', ar: 'أربعة بسعر ثلاثة' },
    name: { en: 'Pay for three winter tyres, drive on four', ar: 'ادفع ثمن ثلاثة إطارات شتوية واحصل على أربعة' },
    text: {
      en: 'Fitting and balancing included, at every service centre that takes part.',
      ar: 'يشمل العرض التركيب والترصيص في جميع مراكز الخدمة المشاركة.',
    },
  },
];
