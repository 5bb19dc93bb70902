/*
 * Puts together the Armenian table, date names and phrases, with a change to the library's short
 * month names. The corrected table is made when the module loads, while the month function runs
 * whenever a date is formatted through currentTexts().dates. The locale is copied at both levels
 * that change, which leaves the library's own object untouched for others.
 */
import type { Month } from 'date-fns';
import { hy } from 'date-fns/locale/hy';
import corrections from '#l10n/corrections/hy.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/hy.json';

/** Those that the library shortens alike: "հունվար" and "հունիս". */
const shortMonths: Partial<Record<Month, string>> = { 0: 'հնվ', 5: 'հնս' };

/**
 * The clock runs to 24 hours here, and the day comes before the month, as in "5 հնվ 2027, 21:30".
 */
export default {
  table: correctedTable(table, corrections),
  dates: {
    ...hy,
    localize: {
      ...hy.localize,
      // MMM asks for the width "abbreviated": month 0 gives "հնվ" and month 5 "հնս", so the two
      // can be told apart. For another month the lookup is undefined and the library's short name
      // is used; for MMMM the first test fails and the full name comes, in January too. Both
      // arguments are passed on, since the library needs the options to choose width and context.
      month: (month, options) =>
        (options?.width === 'abbreviated' && shortMonths[month]) || hy.localize.month(month, options),
    },
  },
  spoken: {
    close: 'Փակել',
    filmingUnavailable: 'Տեսախցիկն այս պահին հասանելի չէ։ Փոխարենը կարող եք ընտրել տեսանյութ։',
    forward: 'Առաջ',
    back: 'Հետ',
    loading: 'Բեռնվում է',
    showPassword: 'Ցույց տալ գաղտնաբառը',
    verified: 'Հաստատված է',
    takePhoto: 'Լուսանկարել',
    changePhoto: 'Փոխել լուսանկարը',
    switchCamera: 'Փոխել տեսախցիկը',
    turnPhoto: 'Պտտել լուսանկարը',
    cropArea: 'Ընտրված հատված։ Սլաքներով այն տեղափոխվում է, Shift-ի հետ՝ փոխվում է չափը։',
    play: 'Նվագարկել',
    pause: 'Դադար',
    startRecording: 'Սկսել տեսագրումը',
    stopRecording: 'Դադարեցնել տեսագրումը',
    clipStart: 'Հատվածի սկիզբը',
    clipEnd: 'Հատվածի վերջը',
    zoomIn: 'Մեծացնել',
    zoomOut: 'Փոքրացնել',
    myPosition: 'Իմ դիրքը',
    showMap: 'Ցույց տալ քարտեզը',
    showList: 'Ցույց տալ ցանկը',
    mapUnavailable: 'Այս սարքը չի կարող ցուցադրել քարտեզը։ Բոլոր վայրերը ցանկում են։',
    positionUnknown: 'Ձեր դիրքը հայտնի չէ։',
    copy: 'Պատճենել',
    day: 'Օր',
    month: 'Ամիս',
    previousMonth: 'Նախորդ ամիս',
    nextMonth: 'Հաջորդ ամիս',
    moreOptions: 'Այլ տարբերակներ',
    moveWithShift: 'Տեղափոխելու համար Shift-ի հետ սեղմեք սլաքը։',
    ownPhotoGoes: 'Մեքենայի ձեր սեփական լուսանկարը կջնջվի։',
    mayHaveArrived:
      'Պատասխան չստացվեց, ուստի ձեր հարցումը գուցե արդեն հասել է։ Եթե կրկին ուղարկեք, կարող ենք այն ստանալ երկու անգամ։',
    paidWithoutOrder: 'Ձեր վճարումն ստացվել է։ Ձեր պատվերը կձևակերպվի հնարավորինս շուտ, կրկին վճարել պետք չէ։',
  },
} satisfies LocaleTexts;
