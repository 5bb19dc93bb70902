/*
 * Puts together what the app needs for Arabic: the translators' table with its corrections, the
 * date-fns locale for names of days and months, and a set of phrases that stand beside the table.
 * The merge runs once, when the module is first loaded, and changes the imported table object
 * itself.
 */
import { ar } from 'date-fns/locale/ar';
import corrections from '#l10n/corrections/ar.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/ar.json';

/**
 * manyDays is the word that countedDays puts after numbers above ten, so 11 gives "11 يومًا",
 * while 3 takes the table's own plural and 1 its singular. The locale also supplies the half of
 * the day, since Arabic is among the languages with a twelve-hour clock: 21:30 becomes 09:30 with
 * "م" after it.
 */
export default {
  table: correctedTable(table, corrections),
  dates: ar,
  manyDays: 'يومًا',
  spoken: {
    close: 'إغلاق',
    filmingUnavailable: 'لا يمكن استخدام الكاميرا حاليًا. يمكنك اختيار فيديو بدلًا من ذلك.',
    forward: 'إلى الأمام',
    back: 'رجوع',
    loading: 'جارٍ التحميل',
    showPassword: 'إظهار كلمة المرور',
    verified: 'تم التحقق',
    takePhoto: 'التقاط صورة',
    changePhoto: 'تغيير الصورة',
    switchCamera: 'تبديل الكاميرا',
    turnPhoto: 'تدوير الصورة',
    cropArea: 'المنطقة المحددة. تحركها مفاتيح الأسهم، ومع مفتاح Shift تغيّر حجمها.',
    play: 'تشغيل',
    pause: 'إيقاف مؤقت',
    startRecording: 'بدء التسجيل',
    stopRecording: 'إيقاف التسجيل',
    clipStart: 'بداية المقطع',
    clipEnd: 'نهاية المقطع',
    zoomIn: 'تكبير',
    zoomOut: 'تصغير',
    myPosition: 'موقعي',
    showMap: 'عرض الخريطة',
    showList: 'عرض القائمة',
    mapUnavailable: 'لا يمكن لهذا الجهاز عرض الخريطة. تضم القائمة جميع المواقع.',
    positionUnknown: 'موقعك غير معروف.',
    copy: 'نسخ',
    day: 'اليوم',
    month: 'الشهر',
    previousMonth: 'الشهر السابق',
    nextMonth: 'الشهر التالي',
    moreOptions: 'خيارات إضافية',
    moveWithShift: 'لنقله، اضغط مفتاح Shift مع أحد مفاتيح الأسهم.',
    ownPhotoGoes: 'سيتم حذف صورتك الخاصة للمركبة.',
    mayHaveArrived: 'لم يصل أي رد، لذا ربما وصل طلبك بالفعل. إذا أرسلته مرة أخرى، فقد نستلمه مرتين.',
    paidWithoutOrder: 'تم استلام دفعتك. سيتم تقديم طلبك في أقرب وقت ممكن، ولا حاجة إلى الدفع مرة أخرى.',
  },
} satisfies LocaleTexts;
