/*
 * Holds the wording around a warranty offer in nine languages: one message urging the owner to
 * extend the first warranty before it ends, and two short labels, essential and complete. It is
 * plain data with no logic.
 */
import type { LocalText } from '../localText.ts';

/**
 * `satisfies` checks every entry against LocalText yet keeps the three keys in the type, so a
 * misspelt key such as coverTexts.mesage fails to compile. An annotation of Record<string,
 * LocalText> would accept that key.
 */
export const coverTexts = {
  message: {
    en: 'Your vehicle is still under its first warranty. See how you can extend it before it ends.',
    ar: 'لا تزال مركبتك مشمولة بالضمان الأول. اطلع على كيفية تمديده قبل انتهائه.',
    fr: 'Votre véhicule est encore sous sa première garantie. Découvrez comment la prolonger avant son terme.',
    ku: 'ئۆتۆمبێلەکەت هێشتا لە ژێر وەرەنتی یەکەمدایە. ببینە چۆن پێش تەواوبوونی درێژی دەکەیتەوە.',
    ru: 'Первая гарантия на ваш автомобиль ещё действует. Узнайте, как продлить её до окончания срока.',
    kk: 'Көлігіңіздің алғашқы кепілдігі әлі күшінде. Мерзімі біткенше оны қалай ұзартуға болатынын қараңыз.',
    ka: 'თქვენს ავტომობილზე პირველი გარანტია ჯერ კიდევ მოქმედებს. ნახეთ, როგორ გაახანგრძლივოთ ის ვადის გასვლამდე.',
    hy: 'Ձեր մեքենայի առաջին երաշխիքը դեռ գործում է։ Տեսեք, թե ինչպես երկարաձգել այն մինչև ավարտը։',
    az: 'Avtomobilinizin ilk zəmanəti hələ qüvvədədir. Bitməzdən əvvəl onu necə uzada biləcəyinizə baxın.',
  },
  essential: {
    en: 'Essential',
    ar: 'أساسي',
    fr: 'Essentielle',
    ku: 'بنەڕەتی',
    ru: 'Базовый',
    kk: 'Негізгі',
    ka: 'საბაზისო',
    hy: 'Հիմնական',
    az: 'Əsas',
  },
  complete: {
    en: 'Complete',
    ar: 'شامل',
    fr: 'Complète',
    ku: 'تەواو',
    ru: 'Полный',
    kk: 'Толық',
    ka: 'სრული',
    hy: 'Ամբողջական',
    az: 'Tam',
  },
} satisfies Record<string, LocalText>;
