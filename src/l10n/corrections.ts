/*
 * Builds the table of texts that a language shows from the translators' raw one. The language's
 * own corrections are laid over the raw texts first; then certain texts that still read as in the
 * raw English table take the wording of a twin, except in English itself. That order lets a
 * corrected twin pass its new wording on. The raw English table has two parts to play: it is the
 * source of `english` and the yardstick for what is untranslated. `english` is computed while the
 * module loads, so it has to stay below the constants that the function reads: a call above them
 * would throw.
 */
import table from './tables/en.json';

/**
 * The keys come from the English JSON, so that file decides which texts exist. A table for another
 * language needs all of these keys to pass as a `TextTable`, while corrections are `Partial` and
 * name just what they change. When a key is removed or renamed in the JSON, the compiler points at
 * the twins and corrections that still use the old one. This holds at compile time only: nothing
 * here checks at run time that a table is complete, and a missing key would simply read as
 * undefined. Types are compared by structure, so results also fit the `table` field of
 * `LocaleTexts`.
 */
export type TextTable = Record<keyof typeof table, string>;

/** A language's table as it is shown. */
export function correctedTable(locale: string, texts: TextTable): TextTable {
  // The later spread wins: a correction replaces the raw text under the same key, and the other
  // keys keep theirs. A locale without an entry gives undefined, and spreading that adds nothing.
  // The lookup needs the exact key: 'fr' finds the French corrections, 'fr-CA' would find none.
  // Making a new object matters too, because the loop further down writes into it while `texts`
  // has to stay as the caller passed it. Markers such as {1} are not filled here, so a correction
  // must carry them itself, wherever its sentence wants them: `successDeleteAccountMessage` has
  // {1} in the middle in English but at the start in Azerbaijani.
  const shown = { ...texts, ...corrections[locale] };
  // English has to leave before the loop. `english` passes the raw table itself, so the eleven
  // texts that have a twin would all equal their own yardstick and be overwritten: `basketTitle`
  // would show the text of `labelCart`, and `sizeText` that of `Size`. The English corrections are
  // already in `shown` at this point, so nothing is lost by returning early. The test is for
  // exactly 'en': a regional code such as 'en-GB' would find no corrections and would then go
  // through the loop, with just that overwriting as the result.
  if (locale === 'en') return shown;
  // Suppose the Russian table has `newsOffersEnglish` in English: it equals the raw English text
  // and takes `shown.newsOffers`, which the corrections have already set to 'Предложения и
  // новости'. Reading the twin from `texts` would bring back the uncorrected wording. The
  // comparison is exact, so a text that differs by one capital or blank counts as translated and
  // stays. If the twin is untranslated as well, its English text is taken. No twin is itself the
  // first key of another pair, so the order of the pairs makes no difference; a pair that broke
  // this rule would make the result depend on it.
  for (const [key, twin] of twins) if (shown[key] === table[key]) shown[key] = shown[twin];
  // The caller gets an object of its own, so changing it affects neither the raw table nor the
  // result of another call. Nothing is cached: a second call for the same language merges and
  // compares everything again. A text that is still in English and has neither a correction nor a
  // twin comes out in English, without any sign of it. To mend such a text, add a correction under
  // its locale, or a pair in `twins` if another key already says the same in translation.
  return shown;
}

/** Texts that some tables leave in English, each with one that says the same and is translated there. */
const twins: readonly (readonly [keyof TextTable, keyof TextTable])[] = [
  ['accessoriesEnglish', 'accessories'],
  ['basketTitle', 'labelCart'],
  ['cancelEnglish', 'cancel'],
  ['emailEnglish', 'commonEmail'],
  ['newsOffersEnglish', 'newsOffers'],
  ['proceedEnglish', 'proceed'],
  ['sizeText', 'Size'],
  ['submitEnglish', 'submit'],
  ['subtotalTitle', 'subTotal'],
  ['titleNews', 'titleNewsTranslated'],
  ['titleOffers', 'titleOffersTranslated'],
];

/**
 * The password hints of all nine languages in `corrections` insert this one string, so they name
 * the same signs. It has to stand above `corrections`, because the template texts there are put
 * together as soon as that object is created, and reading a `const` before its own line throws.
 * The string is only shown; no password is checked against it here, so a change in the accepted
 * signs has to be repeated in it by hand. The blank between the braces also keeps them from
 * looking like a marker such as {1}. The length, 8 to 16, is written out in each language's text
 * separately.
 */
const passwordSigns = '! @ # $ % ^ & * ( ) - _ + = { } ; : , . < >';

/** The tables are the translators'. These of their texts are wrong, in another language, or too long for their place. */
const corrections: Readonly<Record<string, Partial<TextTable>>> = {
  en: {
    greetingWhatsapp:
      'This is the KVX ORANTH Client Relationship Centre. Our specialists are here to assist you with your vehicle and ownership experience.',
    helpNoteMessage:
      '“Please note that all calls to our Customer Relationship Centre are recorded to ensure the highest quality and enhance our training efforts. This also helps us in verifying and clarifying any details from your conversation.”',
    passwordInfoNew: `Your password needs:\n- 8 to 16 characters\n- An English upper-case letter (A to Z)\n- An English lower-case letter (a to z)\n- A number (0 to 9)\n- One of these characters: ${passwordSigns}`,
    successDeleteAccountMessage:
      'Your request to delete your {1} account has been submitted. Please allow 3-5 business days for this to be actioned.',
  },
  ar: {
    btnRequestMoreInfo: 'طلب المزيد من المعلومات',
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
    passwordInfoNew: `يجب أن تتضمن كلمة المرور:\n- من 8 إلى 16 حرفًا\n- حرفًا إنجليزيًا كبيرًا (من A إلى Z)\n- حرفًا إنجليزيًا صغيرًا (من a إلى z)\n- رقمًا (من 0 إلى 9)\n- أحد هذه الرموز: ${passwordSigns}`,
    publicationDate: 'تاريخ النشر: {1}',
    registrationTermsNote: 'أوافق في {1} على',
    savedAmountText: 'وفّرت {1}',
    successDeleteAccountMessage: 'تم تقديم طلب حذف حسابك في {1}. يُرجى الانتظار من 3 إلى 5 أيام عمل لإتمام ذلك.',
  },
  az: {
    addToBasket: 'Səbətə əlavə edin',
    addedToBasketSuccessMessage: 'Səbətə uğurla əlavə edildi',
    availabilityMessageText: 'Mövcudluq: {1}',
    availablityStockText: 'Anbarda var: {1}',
    bookAServiceStepBookingDetailsTitle: 'Qeydiyyat\nməlumatı',
    cartMessageBody1: 'Məkanınız dəyişdirilib. Səbəti boşaldıb yeni seçimlə davam etmək üçün "',
    cartMessageBody2: '", əvvəl yadda saxlanılmış ölkəyə qayıtmaq üçün isə "',
    cartMessageBody3: '" üzərinə klikləyin.',
    cartWarningMessage: 'Səbətinizdəki bəzi məhsulların qiyməti və ya sayı sifariş zamanı dəyişə bilər',
    claimThisOffer: 'Bu təklifdən yararlanın',
    coachmarksTitle: 'Tətbiqlə tanışlıq',
    collectionDetailsTitle: 'Kolleksiya Məlumatları',
    commonAt: 'saat',
    days: 'gün',
    emptyAccessoriesMessage: 'Heç bir aksesuar mövcud deyil!',
    helpNoteMessage:
      '“Nəzərə alın ki, Müştəri Əlaqə Mərkəzimizə edilən bütün zənglər ən yüksək keyfiyyəti təmin etmək və təlimlərimizi təkmilləşdirmək üçün yazılır. Bu, həm də söhbətinizdəki təfərrüatları yoxlamağa və dəqiqləşdirməyə kömək edir.”',
    kms: 'km',
    labelClaimOffer: 'Təklifdən yararlanın',
    labelExpiry: 'Bitmə tarixi: {1}',
    labelNews: 'Xəbər',
    labelOffer: 'Təklif',
    months: 'ay',
    msgEmptyNews: 'Xəbər yoxdur!',
    msgEmptyOffers: 'Təklif yoxdur!',
    msgItemsEpty: 'Təklif və xəbər yoxdur!',
    msgPleaseSelectAtLeastOne: 'Ən azı bir seçim edin',
    msgShowroomEmptySelection: 'Ən azı bir rəsmi satış mərkəzi seçin',
    otpMessageEmailPhone: 'Email ünvanınıza və telefon nömrənizə 6 rəqəmli OTP (birdəfəlik şifrə) göndərildi.',
    passwordInfoNew: `Şifrədə bunlar olmalıdır:\n- 8-16 simvol\n- ingilis əlifbasının böyük hərfi (A-dan Z-yə)\n- ingilis əlifbasının kiçik hərfi (a-dan z-yə)\n- rəqəm (0-dan 9-a qədər)\n- bu simvollardan biri: ${passwordSigns}`,
    plateNumberEmptyErrorMessage: 'Dövlət Qeydiyyat Nişanı Nömrəsini daxil edin',
    preferredShowroom: 'Üstünlük verilən satış mərkəzi',
    productCodeText: 'Məhsulun kodu: {1}',
    registrationTermsNote: '{1} tətbiqinin şərtlərini qəbul edirəm:',
    rsaLanguageWarning:
      'Nəzərə alın ki, bu bölmə hələ azərbaycan dilində mövcud deyil. İngilis dilində davam etmək istəyirsiniz?',
    savedAmountText: 'Qənaət: {1}',
    selectQuantityTitle: 'Miqdarı Seçin',
    showroomPickup: 'Mərkəzdən götürmə',
    sizeTitle: 'Ölçü:',
    statusDescriptionUnverifiedRejected:
      'Tətbiqin bütün funksiyalarından tam istifadə etməyə davam etmək üçün, zəhmət olmasa, {1} ərzində avtomobilin qeydiyyat kartını yükləyin.',
    successDeleteAccountMessage:
      '{1} tətbiqindəki hesabınızın silinməsi üçün sorğunuz göndərildi. Sorğuya baxılması üçün 3-5 iş günü vaxt tələb olunur.',
    titleNewsDetails: 'Xəbər Məlumatları',
    titleOfferDetails: 'Təklif Məlumatları',
  },
  fr: {
    addToBasket: 'Ajouter au panier',
    addedToBasketSuccessMessage: "L'article a bien été ajouté au panier",
    availabilityMessageText: 'Disponibilité : {1}',
    availablityStockText: 'Disponibilité : {1} en stock',
    bookAServiceStepBookingDetailsTitle: 'Date et\nheure',
    cartMessageBody1: 'Votre emplacement a changé. Appuyez sur “',
    cartMessageBody2: '” pour vider votre panier et poursuivre avec ce nouveau choix, ou sur “',
    cartMessageBody3: '” pour revenir au pays enregistré précédemment.',
    cartWarningMessage:
      'Le prix ou la quantité de certains articles de votre panier peut changer lors de la validation de la commande',
    collection: 'Collection',
    collectionDetailsTitle: 'Détails de la collection',
    confirmPhoneNumber: 'Confirmer le numéro',
    emptyAccessoriesMessage: 'Aucun accessoire disponible',
    helpNoteMessage:
      '“Veuillez noter que tous les appels à notre Centre de relations client sont enregistrés, afin de garantir une qualité optimale et d’améliorer nos efforts de formation. Cela nous aide également à vérifier et à clarifier les détails de cette conversation.”',
    labelExpiry: "Date d'expiration : {1}",
    noServiceAvailable: "Aucun {1} n'est disponible",
    passwordInfoNew: `Votre mot de passe doit contenir :\n- 8 à 16 caractères\n- Une lettre majuscule sans accent (A à Z)\n- Une lettre minuscule sans accent (a à z)\n- Un chiffre (0 à 9)\n- L'un de ces caractères : ${passwordSigns}`,
    pendingCarEmailBody:
      "Chère équipe du CRC,\n\nJ'espère que vous vous portez bien.\n\nJe vous contacte aujourd'hui afin de faire le suivi de ma demande de vérification de propriété du véhicule pour le numéro de châssis : {1}, que j'ai soumise le : {2}, car je n'ai toujours pas eu de nouvelles à ce sujet.\n\n\nDans l'attente de votre réponse, je vous prie de croire à ma considération distinguée,",
    productCodeText: 'Code produit : {1}',
    publicationDate: 'Date de publication : {1}',
    registrationTermsNote: "J'accepte les conditions de l'application {1} :",
    savedAmountText: 'Vous économisez {1}',
    selectQuantityTitle: 'Sélectionner la quantité',
    sizeTitle: 'Taille :',
    statusDescriptionUnverifiedRejected:
      "Veuillez télécharger votre carte d'immatriculation du véhicule d'ici {1} pour continuer à profiter de l'accès complet à toutes les fonctionnalités de l'appli.",
    successDeleteAccountMessage:
      "Votre demande de suppression de votre compte dans l'application {1} a bien été envoyée. Veuillez prévoir 3 à 5 jours ouvrables pour son traitement.",
  },
  hy: {
    bookAServiceStepBookingDetailsTitle: 'Ամրագրման\nտվյալներ',
    commonAt: 'ժամը',
    confirmPhoneNumber: 'Հաստատեք համարը',
    helpNoteMessage:
      '«Խնդրում ենք նկատի ունենալ, որ հաճախորդների հետ կապի մեր կենտրոնի բոլոր զանգերը ձայնագրվում են՝ ամենաբարձր որակն ապահովելու և մեր վերապատրաստման ջանքերն ընդլայնելու համար։ Սա նաև օգնում է մեզ ստուգելու և ճշտելու ձեր զրույցի մանրամասները»։',
    labelNews: 'Նորություն',
    locatorCallTitle: 'Զանգել',
    modelOfInterestStepTitle: 'Ընտրված\nմոդել',
    passwordInfoNew: `Գաղտնաբառը պետք է պարունակի՝\n- 8-ից 16 նիշ\n- Անգլերեն մեծատառ (A-ից Z)\n- Անգլերեն փոքրատառ (a-ից z)\n- Թվանշան (0-ից 9)\n- Այս նիշերից մեկը՝ ${passwordSigns}`,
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
  },
  ka: {
    addToBasket: 'კალათაში დამატება',
    addedToBasketSuccessMessage: 'კალათაში წარმატებით დაემატა',
    availabilityMessageText: 'ხელმისაწვდომობა: {1}',
    availablityStockText: 'მარაგშია: {1}',
    cartMessageBody1:
      'თქვენი მდებარეობა შეიცვალა. კალათის გასასუფთავებლად და ახალი არჩევანით გასაგრძელებლად დააჭირეთ "',
    cartMessageBody2: '"-ს, ხოლო ადრე შენახულ ქვეყანაზე დასაბრუნებლად - "',
    cartMessageBody3: '"-ს.',
    cartWarningMessage: 'შეკვეთის გაფორმებისას კალათაში არსებული ზოგიერთი ნივთის ფასი ან რაოდენობა შეიძლება შეიცვალოს',
    claimThisOffer: 'ისარგებლეთ ამ შეთავაზებით',
    collectionDetailsTitle: 'კოლექციის დეტალები',
    commonAt: '-',
    confirmEmailEmptyMessage: 'გთხოვთ, დაადასტუროთ ელფოსტის ახალი მისამართი.',
    confirmNewEmailAddress: 'დაადასტურეთ ახალი ელფოსტა',
    confirmPhoneNumber: 'დაადასტურეთ ნომერი',
    emptyAccessoriesMessage: 'აქსესუარები არ არის ხელმისაწვდომი!',
    faqEmailBody:
      'გამარჯობა,\n\n\nმსურს გაგიზიაროთ ეს ხშირად დასმული კითხვა, რომელიც ვიპოვე {1}-ის მოხმარებისას: {2}\n\n{3}',
    helpNoteMessage:
      '„გაითვალისწინეთ, რომ მომხმარებლებთან ურთიერთობის ჩვენს ცენტრში განხორციელებული ყველა ზარი იწერება უმაღლესი ხარისხის უზრუნველსაყოფად და სწავლების გაუმჯობესების მიზნით. ეს აგრეთვე გვეხმარება თქვენთან საუბრის ყველა დეტალის გადამოწმებასა და დაზუსტებაში“.',
    kms: 'კმ',
    labelClaimOffer: 'შეთავაზებით სარგებლობა',
    labelExpiry: 'მოქმედების ვადა: {1}',
    labelNews: 'სიახლე',
    labelOffer: 'შეთავაზება',
    msgEmptyNews: 'სიახლეები არ არის!',
    msgEmptyOffers: 'შეთავაზებები არ არის!',
    msgItemsEpty: 'შეთავაზებები და სიახლეები არ არის!',
    msgPleaseSelectAtLeastOne: 'გთხოვთ, აირჩიოთ მინიმუმ ერთი',
    msgShowroomEmptySelection: 'გთხოვთ, აირჩიოთ მინიმუმ ერთი შოურუმი',
    newPhoneNumber: 'ახალი ნომერი',
    ok: 'კარგი',
    orderId: 'შეკვეთის ID:',
    passwordInfoNew: `პაროლი უნდა შეიცავდეს:\n- 8-დან 16-მდე სიმბოლოს\n- ინგლისურ დიდ ასოს (A-დან Z-მდე)\n- ინგლისურ პატარა ასოს (a-დან z-მდე)\n- ციფრს (0-დან 9-მდე)\n- ერთ-ერთს ამ სიმბოლოებიდან: ${passwordSigns}`,
    pendingCarEmailBody:
      'მოგესალმებით,\n\nგწერთ ჩემი ავტომობილის საკუთრების დადასტურებასთან დაკავშირებით.\n\nVIN ნომერი: {1}\nმოთხოვნა გაგზავნილია: {2}\n\n\nმესაჭიროება თქვენი დახმარება და უკუკავშირი ამ საკითხთან დაკავშირებით.\n\nდახმარებისთვის მადლობას გიხდით წინასწარ.\n\nსაუკეთესო სურვილებით,',
    productCodeText: 'პროდუქტის კოდი: {1}',
    publicationDate: 'გამოქვეყნების თარიღი: {1}',
    registrationTermsNote: 'ვეთანხმები {1}-ის პირობებს:',
    rsaLanguageWarning:
      'გაითვალისწინეთ, რომ ეს განყოფილება ჯერ არ არის ხელმისაწვდომი ქართულ ენაზე. გსურთ გაგრძელება ინგლისურ ენაზე?',
    savedAmountText: 'დაზოგეთ {1}',
    selectQuantityTitle: 'აირჩიეთ რაოდენობა',
    sizeTitle: 'ზომა:',
    successDeleteAccountMessage:
      'თქვენი მოთხოვნა {1}-ის ანგარიშის წაშლის შესახებ გაგზავნილია. მის შესრულებას 3-5 სამუშაო დღე დასჭირდება.',
    titleNewsDetails: 'სიახლის დეტალები',
    titleOfferDetails: 'შეთავაზების დეტალები',
  },
  kk: {
    coachmarksTitle: 'Қолданбамен танысу',
    days: 'күн',
    faqEmailBody:
      'Сәлеметсіз бе!\n\n\nСізбен {1} ішінен тапқан мына жиі қойылатын сұрақпен бөліскім келеді.\n\n\nСұрақ: {2}\n\n{3}',
    helpNoteMessage:
      '«Тұтынушылармен қарым-қатынас орталығымызға шалынған барлық қоңырау ең жоғары сапаны қамтамасыз ету және оқыту үдерісімізді жетілдіру мақсатында жазылатынын ескеріңіз. Бұл әңгімеңіздің мәліметтерін тексеруге және нақтылауға да көмектеседі.»',
    locationChangeAlertDescription:
      'Орналасқан жеріңіз өзгерді. Оны өзгерту үшін «Орналасқан жер» түймесін, ал жалғастыру үшін «Бас тарту» түймесін басыңыз.',
    months: 'ай',
    passwordInfoNew: `Құпиясөзде мыналар болуы керек:\n- 8-16 таңба\n- ағылшын бас әрпі (A-дан Z-ке дейін)\n- ағылшын кіші әрпі (a-дан z-ке дейін)\n- сан (0-ден 9-ға дейін)\n- мына таңбалардың бірі: ${passwordSigns}`,
    pendingCarEmailBody:
      'Құрметті CRC тобы,\n\nШасси нөмірі {1} көлікке меншік құқығымды растау туралы {2} күні жіберген сұрауым бойынша жазып отырмын, себебі сізден әлі жауап алған жоқпын.\n\n\nСіздің жедел қолдауыңыз бен жауабыңызды күтемін.\n\nІзгі тілекпен,',
    registrationTermsNote: '{1} қолданбасының шарттарын қабылдаймын:',
    rsaLanguageWarning:
      'Бұл бөлім әлі қазақ тілінде қолжетімді емес екенін ескеріңіз. Ағылшын тілінде жалғастырасыз ба?',
    savedAmountText: '{1} үнемдедіңіз',
    successDeleteAccountMessage:
      '{1} қолданбасындағы аккаунтыңызды жою туралы сұрауыңыз жіберілді. Оны орындау үшін 3-5 жұмыс күні қажет.',
    tradeIn: 'Трейд-ин',
    uaeTimeExclPublicHolidays: '(БАӘ уақыты бойынша, мемлекеттік мерекелерден басқа)',
  },
  ku: {
    confirmNewEmailAddress: 'ئیمەیڵی نوێ پشتڕاست بکەرەوە',
    confirmPhoneNumber: 'ژمارەکە پشتڕاست بکەرەوە',
    helpNoteMessage:
      '“تکایە ئاگاداربە کە هەموو پەیوەندییەکان بۆ سەنتەری پەیوەندی کڕیارانمان تۆماردەکرێن بۆ دڵنیابوون لە دابینکردنی کوالێتییەکی بەرز و بەرەوپێشبردنی هەوڵی ڕاهینانمان. هەروەها ئەمە یارمەتیمان دەدات بۆ پشتڕاستکردنەوە و ڕوونکردنەوەی هەر وردەکارییەکی گفتوگۆکەت.”',
    passwordInfoNew: `وشەی نهێنی دەبێت ئەمانەی تێدا بێت:\n- لە نێوان ٨-١٦ پیت\n- پیتێکی گەورەی ئینگلیزی (A تا Z)\n- پیتێکی بچووکی ئینگلیزی (a تا z)\n- ژمارەیەکی ئینگلیزی (0 تا 9)\n- یەکێک لەم هێمایانە: ${passwordSigns}`,
    registrationTermsNote: 'ڕازیم بە مەرجەکانی {1}:',
    rsaLanguageWarning:
      'تکایە ئاگاداربە کە ئەم بەشە هێشتا بە زمانی کوردی بەردەست نییە. دەتەوێت بە ئینگلیزی بەردەوام بیت؟',
    successDeleteAccountMessage:
      'داواکارییەکەت بۆ سڕینەوەی هەژمارەکەت لە {1} نێردراوە. جێبەجێکردنی 3-5 ڕۆژی کاری دەخایەنێت.',
  },
  ru: {
    addToBasket: 'Добавить в корзину',
    addedToBasketSuccessMessage: 'Товар добавлен в корзину',
    afternoon: 'День',
    availabilityMessageText: 'Наличие: {1}',
    availablityStockText: 'В наличии: {1}',
    cartMessageBody1: 'Ваше местоположение изменилось. Нажмите «',
    cartMessageBody2: '», чтобы очистить корзину и продолжить с новой страной, или «',
    cartMessageBody3: '», чтобы вернуться к ранее сохраненной стране.',
    cartWarningMessage: 'При оформлении заказа цена или количество некоторых товаров в корзине могут измениться',
    claimThisOffer: 'Воспользоваться предложением',
    clientCare: 'Забота о клиентах',
    collectionDetailsTitle: 'Сведения о коллекции',
    commonAt: 'в',
    emptyAccessoriesMessage: 'Нет доступных аксессуаров',
    helpNoteMessage:
      '«Обратите внимание, что все звонки в наш Центр по работе с клиентами записываются для обеспечения высочайшего качества и улучшения наших учебных программ. Это также помогает нам проверять и уточнять детали вашего разговора.»',
    km: 'км',
    labelAlert: 'Оповещение',
    labelClaimOffer: 'Воспользоваться',
    labelExpiry: 'Действует до: {1}',
    labelNews: 'Новость',
    labelOffer: 'Предложение',
    location: 'Страна',
    locationChangeAlertDescription:
      'Ваше местоположение изменилось. Нажмите «Страна», чтобы выбрать другую страну, или «Отмена», чтобы продолжить.',
    months: 'мес.',
    msgEmptyNews: 'Новостей пока нет',
    msgEmptyOffers: 'Предложений пока нет',
    msgItemsEpty: 'Предложений и новостей пока нет',
    msgPleaseSelectAtLeastOne: 'Пожалуйста, выберите хотя бы один вариант',
    msgShowroomEmptySelection: 'Пожалуйста, выберите хотя бы один автосалон',
    msgVinAlreadyRegistered: 'Введенный VIN уже зарегистрирован',
    myVehicles: 'Мои авто',
    newsOffers: 'Предложения и новости',
    noInternetMessage: 'Пожалуйста, проверьте подключение к Интернету для корректной работы сервисов {1}.',
    passwordInfoNew: `Пароль должен содержать:\n- от 8 до 16 символов\n- заглавную английскую букву (от A до Z)\n- строчную английскую букву (от a до z)\n- цифру (от 0 до 9)\n- один из этих символов: ${passwordSigns}`,
    pendingCarEmailBody:
      'Уважаемая служба поддержки клиентов,\n\nПрошу уточнить информацию о подтверждении права собственности на автомобиль:\n\nНомер шасси: {1}\nЗапрос отправлен: {2}\n\n\nЯ с нетерпением жду Вашей поддержки и ответа по данному вопросу.\n\nСпасибо за ваше внимание и помощь.\n\nС уважением,',
    plateNumberFieldTitle: 'Госномер',
    privacyPolicy: 'Политика конфиденциальности',
    productCodeText: 'Код товара: {1}',
    publicationDate: 'Дата публикации: {1}',
    registrationTermsNote: 'Я принимаю условия {1}:',
    savedAmountText: 'Экономия: {1}',
    selectQuantityTitle: 'Выберите количество',
    sizeTitle: 'Размер:',
    socialButtonText: 'Продолжить через {1}',
    termsConditionsTitle: 'Пользовательское соглашение',
    titleNewsDetails: 'Детали новости',
    titleOfferDetails: 'Детали предложения',
  },
};

/** Serves where no other language does. */
export const english: TextTable = correctedTable('en', table);
