/*
 * Holds the wording of the legal documents and turns it into HTML for the reader. A caller names a
 * locale and a kind; the entries of that kind are picked from the list at the end, in its order,
 * and each becomes one string: the introduction as a paragraph, then a numbered heading and a
 * paragraph per section. The wording goes into the markup as it stands, which lets it carry links
 * and emphasis, but a literal ampersand or angle bracket must be written as an entity. A kind
 * without an entry gives an empty list.
 */
import { inLocale, type LocalText } from './localText.ts';

/** These exist in English and Arabic; other readers get English. */
type LegalWording = Pick<LocalText, 'en' | 'ar'>;

/**
 * The entry for the terms takes its version from here, so the exported number and the published
 * one can't drift apart. Raise it together with the wording, and then rewrite the sentence in the
 * introduction that names the new sections, in both languages: it is plain text and doesn't follow
 * by itself. The other kinds carry their own numbers in their entries.
 */
export const currentTermsVersion = 4;

/** The current text of one kind; a list, because the backend may publish several. */
export const legalTextsIn = (locale: string, kind: string) =>
  texts
    .filter(text => text.kind === kind)
    .map(({ version, intro, sections }) => ({
      kind,
      version,
      description: [
        `<p>${inLocale(intro, locale)}</p>`,
        ...sections.map(
          ([heading, body], index) =>
            `<h3>${index + 1}. ${inLocale(heading, locale)}</h3><p>${inLocale(body, locale)}</p>`,
        ),
      ].join('\n'),
    }));

/**
 * One document in both languages. The languages sit side by side at each piece of text instead of
 * in two separate documents, so the number and order of sections are the same for every reader.
 */
interface LegalText {
  /**
   * Compared letter by letter with what the caller passes. That parameter is a plain string, so
   * the compiler doesn't notice a misspelt kind there: "privacy-policy" with a hyphen finds
   * nothing and gives an empty list, not an error.
   */
  kind: 'terms' | 'privacy_policy' | 'protection' | 'return_policy';
  /**
   * Handed on unchanged. Nothing here sorts or filters by it, so if two entries had the same kind,
   * both would come back in the order of the list, whichever number is higher.
   */
  version: number;
  /**
   * Ends up inside a paragraph, so it may hold inline markup such as the emphasis in the terms,
   * but no block elements: a browser would close the paragraph at the first of them. The type asks
   * for English and Arabic, so leaving one out fails the type check.
   */
  intro: LegalWording;
  /**
   * Numbers come from the position, counted from one, so headings don't contain any. The fourth
   * pair of the terms has index 3 and is shown as "4. Booking a service"; the sixth is "6.
   * Roadside assistance", and these are the two that the introduction calls new. Inserting or
   * moving a pair renumbers those after it and makes such references point elsewhere. The body
   * goes into a paragraph, with the same limits as the introduction. Without any pairs the
   * description is the introduction alone.
   */
  sections: [heading: LegalWording, body: LegalWording][];
}

/**
 * Stands below the function that reads it, which works because the function looks here only when
 * called, after the module has loaded. Change both languages together: a reader with locale "fr"
 * gets the English wording, so a period altered only in Arabic would leave two different promises.
 * Some statements also depend on each other across documents: the terms allow the return of unused
 * goods and leave the details to the return policy, which sets the 14 days and repeats that
 * condition.
 */
const texts: LegalText[] = [
  {
    kind: 'terms',
    version: currentTermsVersion,
    intro: {
      en: 'These terms apply whenever you use the app. Please read them to the end. <strong>What is new in this version:</strong> sections 4 and 6.',
      ar: 'تسري هذه الشروط كلما استخدمت التطبيق. يُرجى قراءتها حتى النهاية. <strong>الجديد في هذا الإصدار:</strong> البندان 4 و6.',
    },
    sections: [
      [
        { en: 'The app and you', ar: 'التطبيق وأنت' },
        {
          en: 'The app is offered to owners and drivers of our vehicles and to people who would like to know them better. You must be at least 18 years old and give correct details when you register.',
          ar: 'يُقدَّم التطبيق لمالكي مركباتنا وسائقيها ولمن يرغب في التعرف عليها. يجب ألا يقل عمرك عن 18 عاماً وأن تقدم بيانات صحيحة عند التسجيل.',
        },
      ],
      [
        { en: 'Your account', ar: 'حسابك' },
        {
          en: 'Keep your password to yourself. We never ask for it, nor for a one-time code, by phone or e-mail. Tell us at once if you believe that somebody else uses your account.',
          ar: 'احتفظ بكلمة مرورك لنفسك. لن نطلبها منك أبداً، ولا أي رمز لمرة واحدة، عبر الهاتف أو البريد الإلكتروني. أبلغنا فوراً إذا اعتقدت أن شخصاً آخر يستخدم حسابك.',
        },
      ],
      [
        { en: 'Your vehicles', ar: 'مركباتك' },
        {
          en: 'To add a vehicle you need its chassis number and its registration card. We check that the vehicle is yours. Until then some services stay closed. When you sell a vehicle, please remove it from your account.',
          ar: 'لإضافة مركبة تحتاج إلى رقم الشاسيه وبطاقة التسجيل. نتحقق من أن المركبة تعود إليك، وحتى ذلك الحين تبقى بعض الخدمات مغلقة. عند بيع مركبتك يُرجى حذفها من حسابك.',
        },
      ],
      [
        { en: 'Booking a service', ar: 'حجز الصيانة' },
        {
          en: 'A booking is a request until the service centre has confirmed it. You can move or cancel it free of charge up to 24 hours before the appointment. Prices shown in the app include tax; the final amount depends on the work that your vehicle needs, and no work starts without your consent.',
          ar: 'يُعد الحجز طلباً إلى أن يؤكده مركز الخدمة. يمكنك تغييره أو إلغاؤه مجاناً حتى 24 ساعة قبل الموعد. الأسعار المعروضة تشمل الضريبة، ويعتمد المبلغ النهائي على العمل الذي تحتاجه مركبتك، ولا يبدأ أي عمل دون موافقتك.',
        },
      ],
      [
        { en: 'Online store', ar: 'المتجر الإلكتروني' },
        {
          en: 'Accessories and collection items are sold by the retailer named in your order. Delivery times are estimates. You may return unused goods as the return policy describes.',
          ar: 'يبيع الإكسسوارات ومنتجات المجموعة الوكيلُ المذكور في طلبك. أوقات التوصيل تقديرية. يمكنك إرجاع المنتجات غير المستعملة وفق سياسة الإرجاع.',
        },
      ],
      [
        { en: 'Roadside assistance', ar: 'المساعدة على الطريق' },
        {
          en: 'When you ask for assistance we share your position, your name and your phone number with the recovery partner, and only for as long as the case is open. In an emergency always call the emergency number first.',
          ar: 'عند طلب المساعدة نشارك موقعك واسمك ورقم هاتفك مع شريك الإنقاذ، ولمدة الحالة فقط. في حالات الطوارئ اتصل دائماً برقم الطوارئ أولاً.',
        },
      ],
      [
        { en: 'Safe driving', ar: 'القيادة الآمنة' },
        {
          en: 'Do not use the app while driving. You are responsible for obeying the traffic rules of the country that you drive in.',
          ar: 'لا تستخدم التطبيق أثناء القيادة. أنت مسؤول عن الالتزام بقواعد المرور في البلد الذي تقود فيه.',
        },
      ],
      [
        { en: 'Changes and ending', ar: 'التغييرات والإنهاء' },
        {
          en: 'We may change these terms. You will be asked to accept a new version before you go on using the app. You can delete your account at any time in the settings.',
          ar: 'قد نغير هذه الشروط، وسيُطلب منك قبول الإصدار الجديد قبل متابعة استخدام التطبيق. يمكنك حذف حسابك في أي وقت من الإعدادات.',
        },
      ],
      [
        { en: 'Questions', ar: 'الأسئلة' },
        {
          en: 'Our client care team is glad to help: <a href="mailto:care@example.com">care@example.com</a>.',
          ar: 'يسعد فريق خدمة العملاء مساعدتك: <a href="mailto:care@example.com">care@example.com</a>.',
        },
      ],
    ],
  },
  {
    kind: 'privacy_policy',
    version: 2,
    intro: {
      en: 'This policy explains which personal data the app uses, why, and what you can decide.',
      ar: 'توضح هذه السياسة البيانات الشخصية التي يستخدمها التطبيق، وأسباب ذلك، وما يمكنك أن تقرره.',
    },
    sections: [
      [
        { en: 'What we keep', ar: 'ما نحتفظ به' },
        {
          en: 'Your name, e-mail address, phone number, country and city; your vehicles with their chassis numbers and documents; your bookings, orders and interests.',
          ar: 'اسمك وبريدك الإلكتروني ورقم هاتفك وبلدك ومدينتك، ومركباتك بأرقام الشاسيه ووثائقها، وحجوزاتك وطلباتك واهتماماتك.',
        },
      ],
      [
        { en: 'What we use it for', ar: 'لماذا نستخدمها' },
        {
          en: 'To look after your vehicle, to deliver what you order, to remind you of services and expiry dates, and, if you agree, to tell you about news and offers that fit your interests.',
          ar: 'للعناية بمركبتك، وتوصيل ما تطلبه، وتذكيرك بمواعيد الصيانة وتواريخ الانتهاء، وإذا وافقت، لإبلاغك بالأخبار والعروض التي تناسب اهتماماتك.',
        },
      ],
      [
        { en: 'Your position', ar: 'موقعك' },
        {
          en: 'The app reads your position only after you have allowed it, to find your country, the nearest service centre, or you when you need assistance. It keeps no history of places.',
          ar: 'يقرأ التطبيق موقعك فقط بعد أن تسمح بذلك، لمعرفة بلدك أو أقرب مركز خدمة أو لمساعدتك. ولا يحتفظ بسجل للأماكن.',
        },
      ],
      [
        { en: 'Who else sees it', ar: 'من يطلع عليها أيضاً' },
        {
          en: 'The retailer and service centre that you choose, and partners who work for us under contract. We do not sell your data.',
          ar: 'الوكيل ومركز الخدمة اللذان تختارهما، والشركاء الذين يعملون لحسابنا بموجب عقد. نحن لا نبيع بياناتك.',
        },
      ],
      [
        { en: 'Your rights', ar: 'حقوقك' },
        {
          en: 'You can see and correct your data in your profile, ask for a copy, or have it deleted: <a href="mailto:privacy@example.com">privacy@example.com</a>.',
          ar: 'يمكنك الاطلاع على بياناتك وتصحيحها في ملفك الشخصي، أو طلب نسخة منها، أو حذفها: <a href="mailto:privacy@example.com">privacy@example.com</a>.',
        },
      ],
    ],
  },
  {
    kind: 'protection',
    version: 1,
    intro: {
      en: 'Your data is protected while it travels and where it rests.',
      ar: 'بياناتك محمية أثناء انتقالها وحيث تُحفظ.',
    },
    sections: [
      [
        { en: 'How we protect it', ar: 'كيف نحميها' },
        {
          en: 'Connections are encrypted, documents are stored encrypted, and only staff who work on your request can open them.',
          ar: 'الاتصالات مشفرة، والوثائق محفوظة بشكل مشفر، ولا يفتحها إلا الموظفون الذين يعملون على طلبك.',
        },
      ],
      [
        { en: 'If something goes wrong', ar: 'إذا حدث خطأ ما' },
        {
          en: 'Should your data ever be at risk, we tell you and the authorities without delay, and what you can do.',
          ar: 'إذا تعرضت بياناتك للخطر فسنبلغك ونبلغ السلطات دون تأخير، ونوضح لك ما يمكنك فعله.',
        },
      ],
    ],
  },
  {
    kind: 'return_policy',
    version: 1,
    intro: {
      en: 'You may return goods from the online store within 14 days of delivery.',
      ar: 'يمكنك إرجاع منتجات المتجر الإلكتروني خلال 14 يوماً من التوصيل.',
    },
    sections: [
      [
        { en: 'Condition', ar: 'الحالة' },
        {
          en: 'Goods must be unused and in their original packaging. Fitted accessories and items made to order cannot be returned.',
          ar: 'يجب أن تكون المنتجات غير مستعملة وفي تغليفها الأصلي. لا يمكن إرجاع الإكسسوارات المركبة والمنتجات المصنوعة حسب الطلب.',
        },
      ],
      [
        { en: 'Refund', ar: 'استرداد المبلغ' },
        {
          en: 'We refund the price to the card that you paid with within 10 working days after the goods have reached us.',
          ar: 'نعيد المبلغ إلى البطاقة التي دفعت بها خلال 10 أيام عمل من وصول المنتجات إلينا.',
        },
      ],
    ],
  },
];
