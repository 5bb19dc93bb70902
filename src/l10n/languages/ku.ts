/*
 * Puts together the Central Kurdish table and phrases with English date names. The texts run from
 * right to left while the dates do not, so formatDay puts a left-to-right mark before a day when
 * the locale code is "ku"; the locale object here cannot tell it that, being the same as for
 * English.
 */
import { enUS } from 'date-fns/locale/en-US';
import corrections from '#l10n/corrections/ku.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/ku.json';

/**
 * Only the names are English, not the order: the day comes first, as in "Tuesday, 5 Jan 2027,
 * 09:30 PM", because the code "ku" and not this locale decides it. The twelve-hour clock is chosen
 * by the code too, and enUS supplies AM and PM. With another locale here, those names and the
 * expected Kurdish row in formatDateTime.test.ts would change together.
 */
export default {
  table: correctedTable(table, corrections),
  // Central Kurdish dates are written in English.
  dates: enUS,
  spoken: {
    close: 'داخستن',
    filmingUnavailable: 'لە ئێستادا ناتوانرێت کامێرا بەکاربهێنرێت. دەتوانیت لەبری ئەوە ڤیدیۆیەک هەڵبژێریت.',
    forward: 'بۆ پێشەوە',
    back: 'گەڕانەوە',
    loading: 'باردەکرێت',
    showPassword: 'پیشاندانی وشەی نهێنی',
    verified: 'پشتڕاستکراوەتەوە',
    takePhoto: 'وێنە بگرە',
    changePhoto: 'وێنە بگۆڕە',
    switchCamera: 'گۆڕینی کامێرا',
    turnPhoto: 'وێنەکە بسووڕێنە',
    cropArea: 'ناوچەی هەڵبژێردراو. دوگمەکانی تیر دەیجووڵێنن، لەگەڵ Shift قەبارەکەی دەگۆڕن.',
    play: 'پەخشکردن',
    pause: 'ڕاگرتن',
    startRecording: 'دەستپێکردنی تۆمارکردن',
    stopRecording: 'وەستاندنی تۆمارکردن',
    clipStart: 'سەرەتای کلیپ',
    clipEnd: 'کۆتایی کلیپ',
    zoomIn: 'گەورەکردن',
    zoomOut: 'بچووککردنەوە',
    myPosition: 'شوێنی من',
    showMap: 'پیشاندانی نەخشە',
    showList: 'پیشاندانی لیست',
    mapUnavailable: 'ئەم ئامێرە ناتوانێت نەخشەکە پیشان بدات. هەموو شوێنەکان لە لیستەکەدان.',
    positionUnknown: 'شوێنت نەزانراوە.',
    copy: 'لەبەرگرتنەوە',
    day: 'ڕۆژ',
    month: 'مانگ',
    previousMonth: 'مانگی پێشوو',
    nextMonth: 'مانگی داهاتوو',
    moreOptions: 'هەڵبژاردەی زیاتر',
    moveWithShift: 'بۆ گواستنەوەی، Shift لەگەڵ دوگمەیەکی تیر دابگرە.',
    ownPhotoGoes: 'وێنەی تایبەتی خۆت بۆ ئۆتۆمبێلەکە دەسڕدرێتەوە.',
    mayHaveArrived:
      'هیچ وەڵامێک نەهات، بۆیە لەوانەیە داواکارییەکەت پێشتر گەیشتبێت. ئەگەر دووبارە بینێریت، لەوانەیە دوو جار پێمان بگات.',
    paidWithoutOrder: 'پارەدانەکەت گەیشت. داواکارییەکەت بە زووترین کات تۆمار دەکرێت، پێویست ناکات دووبارە پارە بدەیت.',
  },
} satisfies LocaleTexts;
