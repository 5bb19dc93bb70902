/*
 * Holds names for a few controls, first by key and then by language. `satisfies` checks that each
 * entry has a text for every `LocaleCode`, so a language added to the loaders doesn't compile
 * until it is added here, too. `as const` keeps the exact strings in the type.
 */
import type { LocaleCode } from './locales.ts';

/** Names that only screen readers say, of controls that show no text. */
export const spokenTexts = {
  close: {
    en: 'Close',
    ar: 'إغلاق',
    az: 'Bağla',
    fr: 'Fermer',
    hy: 'Փակել',
    ka: 'დახურვა',
    kk: 'Жабу',
    ku: 'داخستن',
    ru: 'Закрыть',
  },
  forward: {
    en: 'Forward',
    ar: 'إلى الأمام',
    az: 'İrəli',
    fr: 'Suivant',
    hy: 'Առաջ',
    ka: 'წინ',
    kk: 'Алға',
    ku: 'بۆ پێشەوە',
    ru: 'Вперёд',
  },
  loading: {
    en: 'Loading',
    ar: 'جارٍ التحميل',
    az: 'Yüklənir',
    fr: 'Chargement',
    hy: 'Բեռնվում է',
    ka: 'იტვირთება',
    kk: 'Жүктелуде',
    ku: 'باردەکرێت',
    ru: 'Загрузка',
  },
  showPassword: {
    en: 'Show password',
    ar: 'إظهار كلمة المرور',
    az: 'Şifrəni göstər',
    fr: 'Afficher le mot de passe',
    hy: 'Ցույց տալ գաղտնաբառը',
    ka: 'პაროლის ჩვენება',
    kk: 'Құпиясөзді көрсету',
    ku: 'پیشاندانی وشەی نهێنی',
    ru: 'Показать пароль',
  },
  verified: {
    en: 'Verified',
    ar: 'تم التحقق',
    az: 'Təsdiqlənib',
    fr: 'Vérifié',
    hy: 'Հաստատված է',
    ka: 'დადასტურებულია',
    kk: 'Расталған',
    ku: 'پشتڕاستکراوەتەوە',
    ru: 'Подтверждено',
  },
} as const satisfies Record<string, Record<LocaleCode, string>>;

/**
 * Derived from the table: a new entry there becomes a valid key with no second list to keep in
 * step.
 */
export type SpokenKey = keyof typeof spokenTexts;
