/** What users read when an offer can't be shown or claimed. */
export const claimTexts = {
  gone: {
    en: 'This is no longer available.',
    ar: 'لم يعد هذا متاحاً.',
    fr: 'Ce contenu n’est plus disponible.',
    ku: 'ئەمە چیتر بەردەست نییە.',
    ru: 'Это больше недоступно.',
    kk: 'Бұл енді қолжетімді емес.',
    ka: 'ეს აღარ არის ხელმისაწვდომი.',
    hy: 'Սա այլևս հասանելի չէ։',
    az: 'Bu artıq mövcud deyil.',
  },
  alreadyClaimed: {
    en: 'You have already claimed this offer. Your showroom will call you.',
    ar: 'لقد طلبت هذا العرض من قبل. ستتصل بك صالة العرض.',
    fr: 'Vous avez déjà demandé cette offre. Votre showroom vous appellera.',
    ku: 'پێشتر داوای ئەم ئۆفەرەت کردووە. پێشانگاکەت پەیوەندیت پێوە دەکات.',
    ru: 'Вы уже запросили это предложение. Ваш автосалон вам позвонит.',
    kk: 'Сіз бұл ұсынысқа өтінім беріп қойғансыз. Автосалон сізге қоңырау шалады.',
    ka: 'ეს შეთავაზება უკვე მოითხოვეთ. ავტოსალონი დაგირეკავთ.',
    hy: 'Դուք արդեն դիմել եք այս առաջարկի համար։ Ձեր սրահը կզանգահարի ձեզ։',
    az: 'Siz artıq bu təklif üçün müraciət etmisiniz. Salon sizə zəng edəcək.',
  },
};
