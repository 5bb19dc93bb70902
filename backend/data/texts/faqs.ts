/*
 * Supplies the questions and answers of a help section, grouped into five topics and written in
 * English, French and Arabic. Each topic carries a translated name and its questions, and each
 * question is paired with its answer in one object, so the two cannot drift apart when entries are
 * moved. The data is static and built once when the module loads. Two conventions live inside the
 * strings, a placeholder for the brand and line breaks that separate steps, and code that shows
 * the texts has to apply both.
 */
import type { ContentText } from '../localText.ts';

/**
 * The shape is not exported, so another module gets at it through the type of faqTopics. That
 * array is annotated with Topic[], which means a topic or question lacking one of its fields is a
 * compile error here, while the importer sees a general list and not the exact wording. Topics
 * have no id: one can be told from another only by its position or its name, so reordering or
 * renaming them matters to code that remembers either. The array is also mutable and shared by all
 * importers, so sorting it in place would change it for everybody.
 */
interface Topic {
  /**
   * The heading of the group, translated like the texts below it. No name contains {brand} at
   * present, so check that the placeholder is filled in for names too before using it in one. The
   * name says nothing to the compiler about which questions belong under it; that is decided by
   * the nesting alone.
   */
  name: ContentText;
  /**
   * Array order is the order in which the entries are written, and nothing here sorts them. The
   * type allows an empty list, though every topic now has four or five entries. Many answers
   * depend on the same rules, so a change to one may touch several: the end of the warranty also
   * ends the chance to extend it and the free roadside assistance. Figures are typed into each
   * translation in its own format, such as 15,000 km in English and 15 000 km in French, so a new
   * figure needs an edit in all three languages.
   */
  questions: {
    /**
     * Four questions contain {brand}, each in all three languages, and no answer does. The words
     * around it are fixed, so the name must fit them: English has “a {brand}”, which suits a name
     * starting with a consonant sound, and French treats it as feminine in “ma {brand}”. Answers
     * use \n as their only structure. The one about the chassis number splits into four lines, an
     * opening sentence and three places; the one about an accident gives an opening and four
     * steps. Keep the number of lines equal in every language, and don't add a break merely to
     * wrap long text.
     */
    question: ContentText;
    /** Lines after the first one are steps. */
    answer: ContentText;
  }[];
}

/** {brand} stands for the name of the brand. */
export const faqTopics: Topic[] = [
  {
    name: { en: 'Account and app', fr: 'Compte et application', ar: 'الحساب والتطبيق' },
    questions: [
      {
        question: {
          en: 'How do I change my phone number or e-mail address?',
          fr: 'Comment changer mon numéro de téléphone ou mon adresse email ?',
          ar: 'كيف أغيّر رقم هاتفي أو بريدي الإلكتروني؟',
        },
        answer: {
          en: 'Both are changed in your profile.\nOpen “More”, then “Manage profile”.\nEnter the new number or address.\nConfirm it with the code that we send there.',
          fr: 'Tous deux se changent dans votre profil.\nOuvrez « Plus », puis « Gérer le profil ».\nSaisissez le nouveau numéro ou la nouvelle adresse.\nConfirmez avec le code que nous y envoyons.',
          ar: 'يمكنك تغيير كليهما من ملفك الشخصي.\nافتح «المزيد» ثم «إدارة الملف الشخصي».\nأدخل الرقم أو العنوان الجديد.\nأكّده بالرمز الذي نرسله إليه.',
        },
      },
      {
        question: {
          en: 'I do not receive the code. What can I do?',
          fr: 'Je ne reçois pas le code. Que faire ?',
          ar: 'لم يصلني الرمز. ماذا أفعل؟',
        },
        answer: {
          en: 'Codes usually arrive within a minute. Look into the junk folder of your mail, check that your phone has a signal, and ask for a new code once the countdown has ended.',
          fr: 'Les codes arrivent en général en moins d’une minute. Regardez dans les courriers indésirables, vérifiez que votre téléphone capte, puis demandez un nouveau code à la fin du compte à rebours.',
          ar: 'تصل الرموز عادةً خلال دقيقة. تحقق من مجلد البريد غير المرغوب فيه ومن تغطية الشبكة، ثم اطلب رمزاً جديداً بعد انتهاء العدّ التنازلي.',
        },
      },
      {
        question: {
          en: 'Can I use the app without a {brand}?',
          fr: 'Puis-je utiliser l’application sans {brand} ?',
          ar: 'هل يمكنني استخدام التطبيق دون أن أملك مركبة {brand}؟',
        },
        answer: {
          en: 'Yes. Choose a model that interests you when you register. You can read news and offers, find a showroom and book a test drive, and add your own vehicle later.',
          fr: 'Oui. Choisissez à l’inscription un modèle qui vous intéresse. Vous pouvez lire les actualités et les offres, trouver un showroom et réserver un essai, puis ajouter votre véhicule plus tard.',
          ar: 'نعم. اختر عند التسجيل الطراز الذي يهمك. يمكنك متابعة الأخبار والعروض والعثور على صالة عرض وحجز تجربة قيادة، ثم إضافة مركبتك لاحقاً.',
        },
      },
      {
        question: {
          en: 'How do I change the language of the app?',
          fr: 'Comment changer la langue de l’application ?',
          ar: 'كيف أغيّر لغة التطبيق؟',
        },
        answer: {
          en: 'Open “More”, then “Language”, and choose one of nine languages. The app can also follow the language of your phone.',
          fr: 'Ouvrez « Plus », puis « Langue », et choisissez parmi neuf langues. L’application peut aussi suivre la langue de votre téléphone.',
          ar: 'افتح «المزيد» ثم «اللغة» واختر واحدة من تسع لغات. يمكن للتطبيق أيضاً أن يتبع لغة هاتفك.',
        },
      },
      {
        question: {
          en: 'How do I delete my account?',
          fr: 'Comment supprimer mon compte ?',
          ar: 'كيف أحذف حسابي؟',
        },
        answer: {
          en: 'You find “Delete account” in your profile. Your data is removed within 30 days. Invoices are kept for as long as the law asks for.',
          fr: 'Vous trouverez « Supprimer le compte » dans votre profil. Vos données sont effacées sous 30 jours. Les factures sont conservées aussi longtemps que la loi l’exige.',
          ar: 'تجد خيار «حذف الحساب» في ملفك الشخصي. تُمحى بياناتك خلال 30 يوماً، وتُحفظ الفواتير للمدة التي يفرضها القانون.',
        },
      },
    ],
  },
  {
    name: { en: 'My vehicle', fr: 'Mon véhicule', ar: 'مركبتي' },
    questions: [
      {
        question: {
          en: 'Where do I find the chassis number?',
          fr: 'Où se trouve le numéro de châssis ?',
          ar: 'أين أجد رقم الشاسيه؟',
        },
        answer: {
          en: 'It has 17 letters and digits. You can read it, or scan it with the app, in three places.\nOn the registration card.\nAt the lower edge of the windscreen, on the driver’s side.\nOn the plate in the frame of the driver’s door.',
          fr: 'Il compte 17 lettres et chiffres. Vous pouvez le lire, ou le scanner avec l’application, à trois endroits.\nSur la carte grise.\nEn bas du pare-brise, côté conducteur.\nSur la plaque du montant de la porte du conducteur.',
          ar: 'يتكوّن من 17 حرفاً ورقماً، ويمكنك قراءته أو مسحه بالتطبيق في ثلاثة مواضع.\nعلى بطاقة التسجيل.\nأسفل الزجاج الأمامي من جهة السائق.\nعلى اللوحة في إطار باب السائق.',
        },
      },
      {
        question: {
          en: 'Why do you ask for my registration card?',
          fr: 'Pourquoi demandez-vous ma carte grise ?',
          ar: 'لماذا تطلبون بطاقة التسجيل؟',
        },
        answer: {
          en: 'It shows us that the vehicle is yours. Only then can you see its services and book new ones. Our team looks at the card within two working days.',
          fr: 'Elle nous montre que le véhicule est le vôtre. Vous pouvez alors voir ses entretiens et en réserver. Notre équipe examine la carte sous deux jours ouvrés.',
          ar: 'لأنها تثبت أن المركبة لك، وبعدها يمكنك الاطلاع على سجل صيانتها وحجز مواعيد جديدة. يراجع فريقنا البطاقة خلال يومَي عمل.',
        },
      },
      {
        question: {
          en: 'My family shares the vehicle. Can we all add it?',
          fr: 'Nous partageons le véhicule en famille. Pouvons-nous tous l’ajouter ?',
          ar: 'تشترك عائلتي في المركبة. هل يمكننا جميعاً إضافتها؟',
        },
        answer: {
          en: 'Yes. The owner adds it first. Whoever else drives it chooses “Driver” when he adds the same chassis number, and can then book services too.',
          fr: 'Oui. Le propriétaire l’ajoute d’abord. Les autres conducteurs choisissent « Conducteur » en ajoutant le même numéro de châssis et peuvent alors aussi réserver des entretiens.',
          ar: 'نعم. يضيفها المالك أولاً، ثم يختار كل من يقودها «سائق» عند إضافة رقم الشاسيه نفسه، ويمكنه بعد ذلك حجز الصيانة أيضاً.',
        },
      },
      {
        question: {
          en: 'I have sold my {brand}. What should I do?',
          fr: 'J’ai vendu ma {brand}. Que dois-je faire ?',
          ar: 'بعتُ مركبتي {brand}. ماذا عليّ أن أفعل؟',
        },
        answer: {
          en: 'Open it under “My vehicles” and delete it. The new owner can then add it with its whole service history.',
          fr: 'Ouvrez-la sous « Mes véhicules » et supprimez-la. Le nouveau propriétaire pourra l’ajouter avec tout son historique d’entretien.',
          ar: 'افتحها من «مركباتي» واحذفها. يستطيع المالك الجديد عندها إضافتها مع سجل صيانتها الكامل.',
        },
      },
      {
        question: {
          en: 'Can the app remind me of my registration and insurance?',
          fr: 'L’application peut-elle me rappeler la carte grise et l’assurance ?',
          ar: 'هل يذكّرني التطبيق بموعد التسجيل والتأمين؟',
        },
        answer: {
          en: 'Yes. Enter the expiry dates with the details of your vehicle and switch the reminders on. We tell you a month, a week and a day before.',
          fr: 'Oui. Saisissez les dates d’expiration dans les détails du véhicule et activez les rappels. Nous vous prévenons un mois, une semaine et un jour avant.',
          ar: 'نعم. أدخل تواريخ الانتهاء في تفاصيل المركبة وفعّل التذكير، وسننبّهك قبل شهر وقبل أسبوع وقبل يوم.',
        },
      },
    ],
  },
  {
    name: { en: 'Service and repair', fr: 'Entretien et réparation', ar: 'الصيانة والإصلاح' },
    questions: [
      {
        question: {
          en: 'How often does my vehicle need a service?',
          fr: 'À quelle fréquence faut-il entretenir mon véhicule ?',
          ar: 'كم مرة تحتاج مركبتي إلى الصيانة؟',
        },
        answer: {
          en: 'Every 15,000 km or once a year, whichever comes first. The vehicle tells you on its display a few weeks ahead.',
          fr: 'Tous les 15 000 km ou une fois par an, au premier des deux termes. Le véhicule l’annonce sur son écran quelques semaines à l’avance.',
          ar: 'كل 15,000 كم أو مرة في السنة، أيهما أقرب. وتنبّهك المركبة على شاشتها قبل الموعد بأسابيع.',
        },
      },
      {
        question: {
          en: 'Can I change or cancel a booked service?',
          fr: 'Puis-je modifier ou annuler un rendez-vous ?',
          ar: 'هل يمكنني تعديل موعد الصيانة أو إلغاؤه؟',
        },
        answer: {
          en: 'Yes, under “My vehicles”, until the day before the appointment. On the day itself, please call the service centre.',
          fr: 'Oui, sous « Mes véhicules », jusqu’à la veille du rendez-vous. Le jour même, appelez le centre de service.',
          ar: 'نعم، من «مركباتي» وحتى اليوم السابق للموعد. أما في يوم الموعد فيُرجى الاتصال بمركز الصيانة.',
        },
      },
      {
        question: {
          en: 'Do I get another car while mine is in the workshop?',
          fr: 'Ai-je une autre voiture pendant la réparation ?',
          ar: 'هل أحصل على سيارة بديلة أثناء الصيانة؟',
        },
        answer: {
          en: 'If the work takes longer than a day, most service centres lend you one. Ask for it in the comments of your booking, since their number is limited.',
          fr: 'Si les travaux durent plus d’une journée, la plupart des centres vous en prêtent une. Demandez-la dans les commentaires de la réservation, car leur nombre est limité.',
          ar: 'إذا استغرق العمل أكثر من يوم، توفّر لك معظم مراكز الصيانة سيارة بديلة. اطلبها في ملاحظات الحجز لأن عددها محدود.',
        },
      },
      {
        question: {
          en: 'Can you collect my vehicle and bring it back?',
          fr: 'Pouvez-vous venir chercher mon véhicule et le rapporter ?',
          ar: 'هل تستلمون المركبة من عندي وتعيدونها؟',
        },
        answer: {
          en: 'Yes, in the cities that have a service centre. Choose pick-up when you book and give us the address.',
          fr: 'Oui, dans les villes qui ont un centre de service. Choisissez l’enlèvement lors de la réservation et indiquez l’adresse.',
          ar: 'نعم، في المدن التي يوجد فيها مركز صيانة. اختر خدمة الاستلام عند الحجز وأعطنا العنوان.',
        },
      },
      {
        question: {
          en: 'A warning light is on. Can I drive on?',
          fr: 'Un témoin est allumé. Puis-je continuer ?',
          ar: 'أضاءت لمبة تحذير. هل أواصل القيادة؟',
        },
        answer: {
          en: 'A yellow light asks for a visit to the workshop soon. A red one means: stop where it is safe, switch the vehicle off and call roadside assistance.',
          fr: 'Un témoin jaune demande un passage prochain à l’atelier. Un témoin rouge signifie : arrêtez-vous en lieu sûr, coupez le contact et appelez l’assistance routière.',
          ar: 'اللون الأصفر يعني زيارة الورشة قريباً. أما الأحمر فيعني: توقّف في مكان آمن وأطفئ المركبة واتصل بالمساعدة على الطريق.',
        },
      },
    ],
  },
  {
    name: { en: 'Warranty and service plans', fr: 'Garantie et contrats d’entretien', ar: 'الضمان وخطط الخدمة' },
    questions: [
      {
        question: {
          en: 'How long is the warranty of a new {brand}?',
          fr: 'Combien de temps dure la garantie d’une {brand} neuve ?',
          ar: 'ما مدة ضمان مركبة {brand} الجديدة؟',
        },
        answer: {
          en: 'Five years or 150,000 km, whichever comes first. Paint is covered for three years, the body against rust for six.',
          fr: 'Cinq ans ou 150 000 km, au premier des deux termes. La peinture est garantie trois ans, la carrosserie six ans contre la corrosion.',
          ar: 'خمس سنوات أو 150,000 كم، أيهما أقرب. الطلاء مشمول لثلاث سنوات والهيكل ضد الصدأ لست سنوات.',
        },
      },
      {
        question: {
          en: 'Can I make the warranty longer?',
          fr: 'Puis-je prolonger la garantie ?',
          ar: 'هل يمكنني تمديد الضمان؟',
        },
        answer: {
          en: 'Yes, by one to three years, as long as the first warranty runs. You find the offers for your vehicle under “My vehicles”, and ask for one there.',
          fr: 'Oui, d’un à trois ans, tant que la première garantie court. Les offres pour votre véhicule se trouvent sous « Mes véhicules », où vous pouvez en faire la demande.',
          ar: 'نعم، من سنة إلى ثلاث سنوات ما دام الضمان الأول سارياً. تجد العروض الخاصة بمركبتك في «مركباتي» ويمكنك تقديم الطلب من هناك.',
        },
      },
      {
        question: {
          en: 'Does the warranty go over to a new owner?',
          fr: 'La garantie passe-t-elle à un nouveau propriétaire ?',
          ar: 'هل ينتقل الضمان إلى المالك الجديد؟',
        },
        answer: {
          en: 'Yes. Warranty and service plan belong to the vehicle and stay with it until they end.',
          fr: 'Oui. La garantie et le contrat d’entretien appartiennent au véhicule et le suivent jusqu’à leur terme.',
          ar: 'نعم. الضمان وخطة الخدمة مرتبطان بالمركبة ويبقيان معها حتى نهايتهما.',
        },
      },
      {
        question: {
          en: 'What does a service plan include?',
          fr: 'Que comprend un contrat d’entretien ?',
          ar: 'ماذا تشمل خطة الخدمة؟',
        },
        answer: {
          en: 'All scheduled services with parts, oil and labour at a fixed price, for three or five years, at every approved service centre in the region.',
          fr: 'Tous les entretiens prévus avec pièces, huile et main-d’œuvre à prix fixe, pour trois ou cinq ans, dans chaque centre agréé de la région.',
          ar: 'جميع مواعيد الصيانة الدورية مع القطع والزيت وأجور العمل بسعر ثابت، لثلاث أو خمس سنوات، في كل مركز معتمد في المنطقة.',
        },
      },
    ],
  },
  {
    name: { en: 'On the road', fr: 'Sur la route', ar: 'على الطريق' },
    questions: [
      {
        question: {
          en: 'What does roadside assistance cost?',
          fr: 'Combien coûte l’assistance routière ?',
          ar: 'كم تكلّف المساعدة على الطريق؟',
        },
        answer: {
          en: 'Nothing while your vehicle is under warranty. That includes a flat tyre, an empty battery, lost keys and towing to the nearest service centre.',
          fr: 'Rien tant que votre véhicule est sous garantie. Cela comprend une crevaison, une batterie vide, des clés perdues et le remorquage jusqu’au centre de service le plus proche.',
          ar: 'لا شيء ما دامت مركبتك تحت الضمان. ويشمل ذلك الإطار المثقوب والبطارية الفارغة والمفاتيح المفقودة والقَطر إلى أقرب مركز صيانة.',
        },
      },
      {
        question: {
          en: 'Do you help me in other countries too?',
          fr: 'M’aidez-vous aussi dans d’autres pays ?',
          ar: 'هل تساعدونني في البلدان الأخرى أيضاً؟',
        },
        answer: {
          en: 'Yes, in every country that the app offers under “Location”. The app shows the number of the country in which you are.',
          fr: 'Oui, dans chaque pays proposé par l’application sous « Localisation ». Elle affiche le numéro du pays où vous vous trouvez.',
          ar: 'نعم، في كل بلد يعرضه التطبيق ضمن «الموقع»، ويُظهر لك التطبيق رقم البلد الذي أنت فيه.',
        },
      },
      {
        question: {
          en: 'What should I do after an accident?',
          fr: 'Que faire après un accident ?',
          ar: 'ماذا أفعل بعد وقوع حادث؟',
        },
        answer: {
          en: 'Your safety comes first.\nBring everybody out of the traffic and call the police.\nTake photos of the vehicles and the place.\nAsk the app for roadside assistance.\nTell your insurance company within a day.',
          fr: 'Votre sécurité passe avant tout.\nÉloignez tout le monde de la circulation et appelez la police.\nPhotographiez les véhicules et les lieux.\nDemandez l’assistance routière dans l’application.\nPrévenez votre assurance dans la journée.',
          ar: 'سلامتك أولاً.\nأبعد الجميع عن حركة المرور واتصل بالشرطة.\nالتقط صوراً للمركبات والمكان.\nاطلب المساعدة على الطريق من التطبيق.\nأبلغ شركة التأمين خلال يوم.',
        },
      },
      {
        question: {
          en: 'How do I prepare my {brand} for a long summer trip?',
          fr: 'Comment préparer ma {brand} pour un long voyage d’été ?',
          ar: 'كيف أجهّز مركبتي {brand} لرحلة صيفية طويلة؟',
        },
        answer: {
          en: 'Check the tyre pressure while the tyres are cold, fill up the washer fluid, and have the coolant and the air conditioning looked at. A service centre does all of it in half an hour.',
          fr: 'Vérifiez la pression des pneus à froid, complétez le lave-glace et faites contrôler le liquide de refroidissement et la climatisation. Un centre de service fait tout cela en une demi-heure.',
          ar: 'افحص ضغط الإطارات وهي باردة، واملأ سائل المسّاحات، واطلب فحص سائل التبريد والمكيّف. ينجز مركز الصيانة كل ذلك في نصف ساعة.',
        },
      },
    ],
  },
];
