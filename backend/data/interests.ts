import { inLocale, type LocalText } from './localText.ts';

export const generalInterests = [
  interest(11, 'Travel', 'السفر'),
  interest(12, 'Golf', 'الغولف'),
  interest(13, 'Art & Design', 'الفن والتصميم'),
  interest(14, 'Fine Dining', 'المطاعم الراقية'),
  interest(15, 'Music', 'الموسيقى'),
  interest(16, 'Sailing', 'الإبحار'),
  interest(17, 'Technology', 'التكنولوجيا'),
  interest(18, 'Family', 'العائلة'),
];

export const drivingInterests = [
  interest(31, 'Off-Road Driving', 'القيادة على الطرق الوعرة'),
  interest(32, 'Track Days', 'أيام الحلبة'),
  interest(33, 'Long Road Trips', 'الرحلات الطويلة'),
  interest(34, 'Electric Driving', 'القيادة الكهربائية'),
  interest(35, 'City Driving', 'القيادة داخل المدينة'),
  interest(36, 'Desert Camps', 'مخيمات الصحراء'),
];

export const interestsIn = (locale: string, type: 'general' | 'drivingExperience', chosen: { only?: number[] } = {}) =>
  (type === 'general' ? generalInterests : drivingInterests)
    .filter(({ id }) => chosen.only?.includes(id) ?? true)
    .map(({ id, name }) => ({ id, name: inLocale(name, locale), type, isSelected: chosen.only !== undefined }));

function interest(id: number, en: string, ar: string): { id: number; name: LocalText } {
  return { id, name: { en, ar } };
}
