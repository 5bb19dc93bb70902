/** {brand} stands for the name of the brand. */
export const contactCentreTexts = {
  care: { en: '{brand} Client Care', fr: 'Service client {brand}', ar: 'خدمة عملاء {brand}' },
  careText: {
    en: 'Our team answers your questions about your vehicle, your bookings and your orders.',
    fr: 'Notre équipe répond à vos questions sur votre véhicule, vos rendez-vous et vos commandes.',
    ar: 'يجيب فريقنا عن أسئلتك حول مركبتك ومواعيدك وطلباتك.',
  },
  roadside: { en: 'Roadside assistance', fr: 'Assistance routière', ar: 'المساعدة على الطريق' },
  roadsideText: {
    en: 'A flat tyre, an empty battery, a breakdown: we come to you, day and night.',
    fr: 'Crevaison, batterie vide, panne : nous venons à vous, jour et nuit.',
    ar: 'إطار مثقوب أو بطارية فارغة أو عطل مفاجئ: نأتي إليك ليلاً ونهاراً.',
  },
  chat: {
    en: 'You are about to chat with {brand} Client Care. We usually answer within ten minutes.',
    fr: 'Vous allez discuter avec le service client {brand}. Nous répondons en général en dix minutes.',
    ar: 'ستبدأ محادثة مع خدمة عملاء {brand}. نجيب عادةً خلال عشر دقائق.',
  },
};
