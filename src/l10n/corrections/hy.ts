/*
 * Supplies the Armenian texts that languages/hy.ts has correctedTable copy over the translators'
 * table, key by key. Because of Partial, a key may be missing, and the table's own text is then
 * kept.
 */
import type { TextTable } from '#l10n/TextTable.ts';

/**
 * The word order around {1} is particular to the language: in socialButtonText a case ending
 * follows the value after a hyphen, and in statusDescriptionUnverifiedRejected the value has a
 * short sentence of its own at the end. The \n in the step titles splits them into two lines.
 */
export default {
  bookAServiceStepBookingDetailsTitle: 'Ամրագրման\nտվյալներ',
  commonAt: 'ժամը',
  confirmPhoneNumber: 'Հաստատեք համարը',
  helpNoteMessage:
    '«Խնդրում ենք նկատի ունենալ, որ հաճախորդների հետ կապի մեր կենտրոնի բոլոր զանգերը ձայնագրվում են՝ ամենաբարձր որակն ապահովելու և մեր վերապատրաստման ջանքերն ընդլայնելու համար։ Սա նաև օգնում է մեզ ստուգելու և ճշտելու ձեր զրույցի մանրամասները»։',
  labelNews: 'Նորություն',
  locatorCallTitle: 'Զանգել',
  modelOfInterestStepTitle: 'Ընտրված\nմոդել',
  passwordInfoNew:
    'Գաղտնաբառը պետք է պարունակի՝\n- 8-ից 16 նիշ\n- Անգլերեն մեծատառ (A-ից Z)\n- Անգլերեն փոքրատառ (a-ից z)\n- Թվանշան (0-ից 9)\n- Այս նիշերից մեկը՝ ! @ # $ % ^ & * ( ) - _ + = { } ; : , . < >',
  registrationTermsNote: 'Ընդունում եմ {1} հավելվածի պայմանները՝',
  rsaLanguageWarning:
    'Խնդրում ենք նկատի ունենալ, որ այս բաժինը դեռ հասանելի չէ հայերենով։ Ցանկանո՞ւմ եք շարունակել անգլերենով։',
  savedAmountText: 'Խնայողություն՝ {1}',
  serviceRepair: 'Սերվիս և նորոգում',
  socialButtonText: 'Շարունակել {1}-ի միջոցով',
  statusDescriptionUnverifiedRejected:
    'Խնդրում ենք վերբեռնել ձեր մեքենայի գրանցման քարտը՝ հավելվածի բոլոր գործառույթներից լիարժեք օգտվելը շարունակելու համար։ Մնացել է {1}։',
  successDeleteAccountMessage:
    '{1} հավելվածի ձեր հաշիվը ջնջելու հայտը ներկայացվել է։ Դրա կատարումը կտևի 3-5 աշխատանքային օր։',
} satisfies Partial<TextTable>;
