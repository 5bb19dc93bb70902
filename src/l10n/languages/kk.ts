/*
 * Puts together the Kazakh table, date names and phrases when the module is first loaded. The
 * names of days and months come straight from the library; the order of day, month and year does
 * not, as the formatting functions choose it by locale code.
 */
import { kk } from 'date-fns/locale/kk';
import corrections from '#l10n/corrections/kk.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/kk.json';

/**
 * Corrections go in before the twins are compared, so a corrected cancel also reaches
 * cancelEnglish if that is still in English. If the twin is in English as well, the text stays
 * English. The phrases in spoken get neither step: they are shown as written here, and a change of
 * wording is made in this object. Times have 24 hours, so half past nine in the evening is 21:30.
 */
export default {
  table: correctedTable(table, corrections),
  dates: kk,
  spoken: {
    close: 'Жабу',
    filmingUnavailable: 'Қазір камераны пайдалану мүмкін емес. Оның орнына бейнежазба таңдай аласыз.',
    forward: 'Алға',
    back: 'Артқа',
    loading: 'Жүктелуде',
    showPassword: 'Құпиясөзді көрсету',
    verified: 'Расталған',
    takePhoto: 'Суретке түсіру',
    changePhoto: 'Фотосуретті өзгерту',
    switchCamera: 'Камераны ауыстыру',
    turnPhoto: 'Фотосуретті бұру',
    cropArea: 'Таңдалған аймақ. Көрсеткі пернелер оны жылжытады, Shift пернесімен бірге өлшемін өзгертеді.',
    play: 'Ойнату',
    pause: 'Кідірту',
    startRecording: 'Жазуды бастау',
    stopRecording: 'Жазуды тоқтату',
    clipStart: 'Үзіндінің басы',
    clipEnd: 'Үзіндінің соңы',
    zoomIn: 'Үлкейту',
    zoomOut: 'Кішірейту',
    myPosition: 'Менің орным',
    showMap: 'Картаны көрсету',
    showList: 'Тізімді көрсету',
    mapUnavailable: 'Бұл құрылғы картаны көрсете алмайды. Барлық орын тізімде бар.',
    positionUnknown: 'Орныңыз белгісіз.',
    copy: 'Көшіру',
    day: 'Күн',
    month: 'Ай',
    previousMonth: 'Алдыңғы ай',
    nextMonth: 'Келесі ай',
    moreOptions: 'Басқа параметрлер',
    moveWithShift: 'Жылжыту үшін Shift пернесімен бірге көрсеткі пернені басыңыз.',
    ownPhotoGoes: 'Өзіңіз жүктеген көлік фотосы жойылады.',
    mayHaveArrived:
      'Жауап келмеді, сондықтан сұрауыңыз жетіп қойған болуы мүмкін. Қайта жіберсеңіз, оны екі рет алуымыз мүмкін.',
    paidWithoutOrder: 'Төлеміңіз қабылданды. Тапсырысыңыз жақын арада рәсімделеді, қайта төлеудің қажеті жоқ.',
  },
} satisfies LocaleTexts;
