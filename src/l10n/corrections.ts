import type english from './tables/en.json';

type Corrections = Partial<Record<keyof typeof english, string>>;

/** The tables are the translators'. These of their texts are wrong, in another language, or too long for their place. */
export const corrections: Readonly<Record<string, Corrections>> = {
  ar: {
    registrationTermsNote: 'أوافق في {1} على',
    publicationDate: 'تاريخ النشر: {1}',
  },
  az: {
    bookAServiceStepBookingDetailsTitle: 'Qeydiyyat\nməlumatı',
    labelNews: 'Xəbər',
    labelOffer: 'Təklif',
  },
  hy: {
    modelOfInterestStepTitle: 'Ընտրված\nմոդել',
    bookAServiceStepBookingDetailsTitle: 'Ամրագրման\nտվյալներ',
    serviceRepair: 'Սերվիս և նորոգում',
  },
  ka: {
    labelNews: 'სიახლე',
    labelOffer: 'შეთავაზება',
    publicationDate: 'გამოქვეყნების თარიღი: {1}',
  },
  ru: {
    clientCare: 'Забота о клиентах',
    labelNews: 'Новость',
    labelOffer: 'Предложение',
    location: 'Страна',
    myVehicles: 'Мои авто',
    passwordInfoNew:
      'Пароль может содержать только:\n- от 8 до 16 символов\n- заглавные английские буквы (от A до Z)\n- строчные английские буквы (от a до z)\n- цифры (от 0 до 9)\n- специальные символы: ! @ # $ % ^ & * ( ) - _ + = ~ ? , . / ‘ ; : [ ] { }',
    privacyPolicy: 'Политика конфиденциальности',
    publicationDate: 'Дата публикации: {1}',
    registrationTermsNote: 'Я принимаю условия {1}:',
    socialButtonText: 'Продолжить через {1}',
    termsConditionsTitle: 'Пользовательское соглашение',
  },
};
