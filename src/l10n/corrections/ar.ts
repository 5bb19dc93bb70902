/*
 * Holds replacement texts for Arabic as a plain object, keyed like the app's text table; the
 * import is needed for the type check alone and leaves nothing at run time.
 */
import type { TextTable } from '#l10n/TextTable.ts';

/**
 * `satisfies` rejects a key that the English table lacks, yet keeps the exact set of keys given
 * here in the type. The three `cartMessageBody` texts are pieces of one sentence: the first ends
 * with an opening quote that the second closes, and the second opens one for the third, so change
 * them together. The password signs are written out here, not inserted from a shared constant.
 */
export default {
  btnRequestMoreInfo: 'طلب المزيد من المعلومات',
  cartMessageBody1: 'تم تغيير موقعك. اضغط على "',
  cartMessageBody2: '" لتفريغ سلتك والاستمرار مع هذا الاختيار الجديد أو اضغط على "',
  cartMessageBody3: '" للعودة إلى البلد الذي سبق حفظه.',
  faqEmailBody:
    'مرحباً،\n\n\nأود أن أشارك معك هذا السؤال من الأسئلة الشائعة الذي وجدته أثناء تصفح {1}.\n\n\nالسؤال: {2}\n\n{3}',
  featuredAppsDescription: 'وصول سريع إلى تطبيقات KVX المجانية.',
  helpNoteMessage:
    '“يُرجى ملاحظة أنه يتم تسجيل كل المكالمات الواردة إلى مركز علاقات العملاء لدينا لضمان أعلى مستويات الجودة وتعزيز جهودنا في التدريب. وهذا يساعدنا أيضًا في التحقق من أي تفاصيل في محادثتك وتوضيحها.”',
  labelAlert: 'تنبيه',
  labelNews: 'خبر',
  labelOffer: 'عرض',
  modelOfInterestStepTitle: 'الطراز\nالمطلوب',
  msgInsuranceExpire15days: 'سينتهي تأمين السيارة بعد 15 يوماً - {1}',
  msgInsuranceExpiry1day: 'سينتهي تأمين السيارة بعد يوم واحد - {1}',
  msgInsuranceExpiry30days: 'سينتهي تأمين السيارة بعد 30 يوماً - {1}',
  noInternetMessage:
    'يرجى الاتصال بشبكة Wi-Fi أو تفعيل بيانات هاتفك المحمول لاستخدام تطبيق {1}. يحتاج هذا التطبيق إلى الاتصال بالإنترنت ليعمل.',
  noServiceAvailable: 'غير متوفر حالياً: {1}',
  passwordInfoNew:
    'يجب أن تتضمن كلمة المرور:\n- من 8 إلى 16 حرفًا\n- حرفًا إنجليزيًا كبيرًا (من A إلى Z)\n- حرفًا إنجليزيًا صغيرًا (من a إلى z)\n- رقمًا (من 0 إلى 9)\n- أحد هذه الرموز: ! @ # $ % ^ & * ( ) - _ + = { } ; : , . < >',
  publicationDate: 'تاريخ النشر: {1}',
  registrationTermsNote: 'أوافق على شروط تطبيق {1}:',
  savedAmountText: 'وفّرت {1}',
  socialButtonText: 'المتابعة عبر {1}',
  successDeleteAccountMessage: 'تم تقديم طلب حذف حسابك في {1}. يُرجى الانتظار من 3 إلى 5 أيام عمل لإتمام ذلك.',
} satisfies Partial<TextTable>;
