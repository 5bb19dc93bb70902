/*
 * Keeps the reasons why a branch is closed, as full sentences in nine languages, and names for
 * fuel stations, charging stations and streets in English and Arabic. Both tables are checked by
 * satisfies, which leaves their keys known to the code that picks from them.
 */
import type { LocalText } from '../localText.ts';

export const closureTexts = {
  renovation: {
    en: 'This branch is closed for renovation. Please choose another one.',
    ar: 'هذا الفرع مغلق لأعمال التجديد. يرجى اختيار فرع آخر.',
    fr: 'Cette agence est fermée pour travaux. Veuillez en choisir une autre.',
    ku: 'ئەم لقە بۆ نۆژەنکردنەوە داخراوە. تکایە لقێکی تر هەڵبژێرە.',
    ru: 'Этот филиал закрыт на ремонт. Пожалуйста, выберите другой.',
    kk: 'Бұл филиал жөндеуге жабылды. Басқасын таңдаңыз.',
    ka: 'ეს ფილიალი რემონტის გამო დახურულია. გთხოვთ, აირჩიოთ სხვა.',
    hy: 'Այս մասնաճյուղը փակ է վերանորոգման պատճառով։ Խնդրում ենք ընտրել մեկ ուրիշը։',
    az: 'Bu filial təmir üçün bağlıdır. Zəhmət olmasa, başqasını seçin.',
  },
} satisfies Record<string, LocalText>;

/**
 * Partial lets an entry leave out languages, and the added 'en' keeps English compulsory, so there
 * is one text to fall back on. The lists differ in length, three names for each kind of station
 * and four streets, so an index must be kept within its own list.
 */
export const placeTexts = {
  gas_station: [
    { en: 'Oasis Fuel', ar: 'واحة الوقود' },
    { en: 'Caravan Petrol', ar: 'وقود القافلة' },
    { en: 'Milestone Fuel', ar: 'وقود الميل' },
  ],
  ev_station: [
    { en: 'Sunrise Charging', ar: 'شروق لشحن المركبات' },
    { en: 'Plug & Pause', ar: 'استراحة الشحن' },
    { en: 'Green Mile Charging', ar: 'الميل الأخضر للشحن' },
  ],
  streets: [
    { en: 'Ring Road', ar: 'الطريق الدائري' },
    { en: 'Market Street', ar: 'شارع السوق' },
    { en: 'Station Road', ar: 'طريق المحطة' },
    { en: 'Garden Avenue', ar: 'شارع الحديقة' },
  ],
} satisfies Record<string, (Partial<LocalText> & { en: string })[]>;
