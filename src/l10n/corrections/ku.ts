/*
 * Supplies the Central Kurdish texts that languages/ku.ts has correctedTable lay over the
 * translators' table. Among them is submitEnglish, which correctedTable would otherwise fill from
 * submit if the table had left it in English; the text here is set before that comparison and,
 * being different from the English, is kept.
 */
import type { TextTable } from '#l10n/TextTable.ts';

/**
 * Limits appear here only as words: 2 to 20 letters for a city, at least 500 km, a code of 6
 * digits, 8 to 16 characters for a password. Changing a number here changes no check, so the two
 * have to be kept in step by hand. Most numbers use Eastern Arabic digits, but the password rule
 * shows 0 to 9 in Western ones, as it names the characters to type. The list of special characters
 * is the same as in the English, French and Armenian passwordInfoNew, so alter them together.
 */
export default {
  bookAServiceTitle: 'وادەی خزمەتگوزارییەک تۆمار بکە',
  bookingServiceConfirmedForMessage: 'داواکاری خزمەتگوزارییەکەت پشتڕاستکرایەوە بۆ:',
  cancelBookingConfirmationMessage: 'دڵنیایت کە دەتەوێت وادەکەت هەڵوەشێنیتەوە؟\nئەم کردارە ناگەڕێتەوە.',
  chassisNumberStepTitle: 'ژمارەی\nشاسی',
  cityInvalidLengthError: 'ناوی شار دەبێت لەنێوان ٢-٢٠ پیتدا بێت',
  confirmNewEmailAddress: 'ئیمەیڵی نوێ پشتڕاست بکەرەوە',
  confirmPhoneNumber: 'ژمارەکە پشتڕاست بکەرەوە',
  deleteAccountConfirmMessage: 'داتا پەیوەندیدارەکانی {1} بۆ هەمیشە لادەبرێن.',
  drivingExperienceInterestsValidationError: 'تکایە ئارەزووەکانی ئەزموونی لێخوڕینت بنووسە',
  enableCalendarPermissionMessage:
    '{1} ڕێگەی دەستگەیشتن بە ڕۆژژمێرەکەتی پێنەدراوە. تکایە مۆڵەتی ڕۆژژمێر چالاک بکە بۆ ئەوەی بیرخستنەوەکە بۆ ڕۆژژمێرەکەت زیاد بکرێت.',
  enableCalendarPermissionTitle: 'دەستگەیشتن بە ڕۆژژمێر چالاک بکە',
  helpNoteMessage:
    '“تکایە ئاگاداربە کە هەموو پەیوەندییەکان بۆ سەنتەری پەیوەندی کڕیارانمان تۆماردەکرێن بۆ دڵنیابوون لە دابینکردنی کوالێتییەکی بەرز و بەرەوپێشبردنی هەوڵی ڕاهینانمان. هەروەها ئەمە یارمەتیمان دەدات بۆ پشتڕاستکردنەوە و ڕوونکردنەوەی هەر وردەکارییەکی گفتوگۆکەت.”',
  mileageValidationErrorMessage: 'مەودای ڕۆیشتوو دەبێت لانیکەم ٥٠٠ کم بێت',
  msgServiceReminderIn15days: 'پاش ١٥ ڕۆژ وادەی خزمەتگوزاریت هەیە - {1}',
  msgServiceReminderIn1Hour: 'پاش ١ کاتژمێر وادەی خزمەتگوزاریت هەیە - {1}',
  msgServiceReminderIn1day: 'پاش ١ ڕۆژ وادەی خزمەتگوزاریت هەیە - {1}',
  myInfoMoreOption: 'هەڵبژاردەیەک هەڵبژێرە بۆ دەستکاریکردن یان سڕینەوەی زانیارییەکانت',
  noInternetMessage:
    'تکایە بۆ بەکارهێنانی {1} پەیوەست ببە بە Wi-Fi یان داتای مۆبایلەوە، چونکە بۆ ئەوەی کاربکات پێویستی بە هێڵی ئینتەرنێت هەیە.',
  otpMessageEmail: 'OTP (وشەی نهێنی یەکجار بەکارهێنراو)ی ٦ ژمارەیی بۆ ئیمەیڵەکەت نێردراوە.',
  otpMessageEmailPhone: 'OTP (وشەی نهێنی یەکجار بەکارهێنراو)ی ٦ ژمارەیی بۆ ئیمەیڵ و ژمارەی تەلەفۆنەکەت نێردراوە.',
  outsideOranthAlertErrorMessage:
    'لە ئێستادا شوێنەکەت لە دەرەوەی ناوچەی Oranth دایە و ناتوانیت شوێنی ئامێرەکە چالاک بکەیت.',
  passwordInfoNew:
    'وشەی نهێنی دەبێت ئەمانەی تێدا بێت:\n- لە نێوان ٨-١٦ پیت\n- پیتێکی گەورەی ئینگلیزی (A تا Z)\n- پیتێکی بچووکی ئینگلیزی (a تا z)\n- ژمارەیەکی ئینگلیزی (0 تا 9)\n- یەکێک لەم هێمایانە: ! @ # $ % ^ & * ( ) - _ + = { } ; : , . < >',
  pleaseAttachRegistrationCardFrontAndBack: 'تکایە ڕووی پێشەوە و پشتەوەی کارتی تۆمارکردن هاوپێچ بکە',
  registrationTermsNote: 'ڕازیم بە مەرجەکانی {1}:',
  rsaLanguageWarning:
    'تکایە ئاگاداربە کە ئەم بەشە هێشتا بە زمانی کوردی بەردەست نییە. دەتەوێت بە ئینگلیزی بەردەوام بیت؟',
  savedAmountText: 'بڕی پاشەکەوتکراو: {1}',
  submitEnglish: 'ڕادەستکردن',
  successDeleteAccountMessage:
    'داواکارییەکەت بۆ سڕینەوەی هەژمارەکەت لە {1} نێردراوە. جێبەجێکردنی ٣-٥ ڕۆژی کاری دەخایەنێت.',
} satisfies Partial<TextTable>;
