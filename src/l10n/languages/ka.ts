/*
 * Puts together the Georgian table, date names and phrases. correctedTable writes into the table
 * imported from JSON and returns that same object, so whatever else imports it sees the corrected
 * texts too. The library's locale is used as it is, without a wrapper for its months.
 */
import { ka } from 'date-fns/locale/ka';
import corrections from '#l10n/corrections/ka.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/ka.json';

/**
 * Where the table repeats the English text for a key such as emailEnglish, it ends up with the
 * text of commonEmail. Without manyDays, 11 days take the same word as 3. satisfies makes the
 * compiler report a phrase that LocaleTexts requires and this object lacks, so a new phrase has to
 * be added in each language.
 */
export default {
  table: correctedTable(table, corrections),
  dates: ka,
  spoken: {
    close: 'დახურვა',
    filmingUnavailable: 'კამერის გამოყენება ამჟამად შეუძლებელია. სანაცვლოდ შეგიძლიათ აირჩიოთ ვიდეო.',
    forward: 'წინ',
    back: 'უკან',
    loading: 'იტვირთება',
    showPassword: 'პაროლის ჩვენება',
    verified: 'დადასტურებულია',
    takePhoto: 'ფოტოს გადაღება',
    changePhoto: 'ფოტოს შეცვლა',
    switchCamera: 'კამერის გადართვა',
    turnPhoto: 'ფოტოს მობრუნება',
    cropArea: 'მონიშნული არე. ისრები გადააადგილებს მას, Shift-თან ერთად კი ზომას უცვლის.',
    play: 'დაკვრა',
    pause: 'პაუზა',
    startRecording: 'ჩაწერის დაწყება',
    stopRecording: 'ჩაწერის შეჩერება',
    clipStart: 'კლიპის დასაწყისი',
    clipEnd: 'კლიპის დასასრული',
    zoomIn: 'გადიდება',
    zoomOut: 'დაპატარავება',
    myPosition: 'ჩემი მდებარეობა',
    showMap: 'რუკის ჩვენება',
    showList: 'სიის ჩვენება',
    mapUnavailable: 'ეს მოწყობილობა რუკას ვერ აჩვენებს. ყველა ადგილი სიაშია.',
    positionUnknown: 'თქვენი მდებარეობა უცნობია.',
    copy: 'კოპირება',
    day: 'დღე',
    month: 'თვე',
    previousMonth: 'წინა თვე',
    nextMonth: 'შემდეგი თვე',
    moreOptions: 'სხვა ვარიანტები',
    moveWithShift: 'გადასაადგილებლად Shift-თან ერთად დააჭირეთ ისარს.',
    ownPhotoGoes: 'ავტომობილის თქვენი საკუთარი ფოტო წაიშლება.',
    mayHaveArrived:
      'პასუხი არ მოსულა, ამიტომ თქვენი მოთხოვნა შესაძლოა უკვე მივიღეთ. თუ ხელახლა გააგზავნით, შეიძლება ორჯერ მივიღოთ.',
    paidWithoutOrder: 'თქვენი გადახდა მიღებულია. შეკვეთა უახლოეს დროში გაფორმდება, ხელახლა გადახდა საჭირო არ არის.',
  },
} satisfies LocaleTexts;
