/*
 * Supplies the message for an address that is no longer in the user's address book, in nine
 * languages; satisfies checks the texts against LocalText yet keeps 'unknown' as a known key.
 */
import type { LocalText } from '../localText.ts';

export const addressTexts = {
  unknown: {
    en: 'This address is no longer in your address book.',
    ar: 'لم يعد هذا العنوان موجوداً في دفتر عناوينك.',
    fr: 'Cette adresse ne figure plus dans votre carnet d’adresses.',
    ku: 'ئەم ناونیشانە چیتر لە لیستی ناونیشانەکانتدا نییە.',
    ru: 'Этого адреса больше нет в вашей адресной книге.',
    kk: 'Бұл мекенжай сіздің мекенжай кітапшаңызда енді жоқ.',
    ka: 'ეს მისამართი თქვენს მისამართების წიგნში აღარ არის.',
    hy: 'Այս հասցեն այլևս չկա ձեր հասցեագրքում։',
    az: 'Bu ünvan artıq ünvan kitabçanızda yoxdur.',
  },
} satisfies Record<string, LocalText>;
