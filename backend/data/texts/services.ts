/*
 * Names the services an appointment can be for, in nine languages, as plain data without logic.
 */
import type { LocalText } from '../localText.ts';

/**
 * With `satisfies` each entry is checked as a LocalText while the keys stay literal, so a misspelt
 * service name fails to compile; an annotation as a Record would let it through.
 */
export const serviceTexts = {
  maintenance: {
    en: 'Scheduled maintenance',
    ar: 'الصيانة الدورية',
    fr: 'Entretien périodique',
    ku: 'چاککردنەوەی خولی',
    ru: 'Плановое техобслуживание',
    kk: 'Жоспарлы техникалық қызмет',
    ka: 'გეგმური ტექნიკური მომსახურება',
    hy: 'Պլանային տեխսպասարկում',
    az: 'Planlı texniki xidmət',
  },
  tyres: {
    en: 'Tyre check and rotation',
    ar: 'فحص الإطارات وتبديل مواضعها',
    fr: 'Contrôle et permutation des pneus',
    ku: 'پشکنین و گۆڕینی شوێنی تایەکان',
    ru: 'Проверка и перестановка шин',
    kk: 'Шиналарды тексеру және орнын ауыстыру',
    ka: 'საბურავების შემოწმება და გადანაცვლება',
    hy: 'Անվադողերի ստուգում և տեղափոխում',
    az: 'Şinlərin yoxlanması və yerdəyişməsi',
  },
} satisfies Record<string, LocalText>;
