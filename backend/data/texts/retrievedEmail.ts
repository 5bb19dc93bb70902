import type { LocalText } from '../localText.ts';

/** What to do with the forgotten address. */
export const retrievedEmailText: LocalText = {
  en: 'Please log in with this email address.',
  ar: 'يرجى تسجيل الدخول باستخدام عنوان البريد الإلكتروني هذا.',
  fr: 'Veuillez vous connecter avec cette adresse email.',
  ku: 'تکایە بەم ئیمەیڵە بچۆژوورەوە.',
  ru: 'Войдите с этим адресом электронной почты.',
  kk: 'Осы электрондық поштамен кіріңіз.',
  ka: 'გთხოვთ, შეხვიდეთ ამ ელფოსტით.',
  hy: 'Խնդրում ենք մուտք գործել այս էլ. հասցեով։',
  az: 'Zəhmət olmasa, bu email ünvanı ilə daxil olun.',
};
