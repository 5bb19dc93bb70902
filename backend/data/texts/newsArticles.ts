/*
 * Holds the longer bodies of six news items and offers, keyed by a short name such as summer or
 * tyres. Under each key the text is split by language, and each language has an ordered list of
 * one or two sections made of a heading and a piece of HTML. The types at the top fix that
 * nesting, and the check at the end of the object applies them while keeping the exact keys. Each
 * object has just en, ar and fr at run time, so a lookup with another language code gives
 * undefined and the reader has to turn to en.
 */
import type { LocalText } from '../localText.ts';

/**
 * Both parts are strings, so the compiler can't notice when they are swapped; the labels in the
 * tuple only name the positions. The heading comes first and holds plain text, the second part
 * holds markup built from paragraphs, lists, a table, bold text and a mail link, and must be
 * rendered as HTML or its tags will show. Every translation repeats the whole markup: the tyre
 * size 265/45 for 21 inches stands in three tables, so a change has to be made three times.
 * Translations of one item currently have equal numbers of sections, but the type doesn't enforce
 * this.
 */
type Section = readonly [heading: string, html: string];

/** The importer writes its news in three languages. Everybody else reads them in English. */
type Written<Value> = Partial<Record<keyof LocalText, Value>> & Record<'en' | 'ar' | 'fr', Value>;

/** What a news item or offer says beyond its first paragraph. */
export const newsArticles = {
  summer: {
    en: [
      [
        'What we check',
        '<ul><li>Cooling at every vent</li><li>Cabin and pollen filters</li><li>Refrigerant, pressure and leaks</li></ul>',
      ],
      [
        'How it works',
        '<p>Claim the offer, choose your showroom, and we call you with a time that suits you. The check takes <strong>20 minutes</strong>.</p><p>Questions? <a href="mailto:offers@example.com">Write to us</a>.</p>',
      ],
    ],
    ar: [
      [
        'ما الذي نفحصه',
        '<ul><li>التبريد عند كل فتحة هواء</li><li>فلاتر المقصورة وحبوب اللقاح</li><li>غاز التكييف والضغط والتسريبات</li></ul>',
      ],
      [
        'كيف يتم ذلك',
        '<p>اطلب العرض واختر صالة العرض، وسنتصل بك لنحدد موعداً يناسبك. يستغرق الفحص <strong>20 دقيقة</strong>.</p><p>لديك أسئلة؟ <a href="mailto:offers@example.com">راسلنا</a>.</p>',
      ],
    ],
    fr: [
      [
        'Ce que nous contrôlons',
        '<ul><li>Le froid à chaque aérateur</li><li>Les filtres d’habitacle et à pollen</li><li>Le fluide frigorigène, la pression et les fuites</li></ul>',
      ],
      [
        'Comment en profiter',
        '<p>Demandez l’offre, choisissez votre showroom et nous vous appelons pour convenir d’un rendez-vous. Le contrôle dure <strong>20 minutes</strong>.</p><p>Des questions ? <a href="mailto:offers@example.com">Écrivez-nous</a>.</p>',
      ],
    ],
  },
  desert: {
    en: [
      [
        'The day',
        '<p>We meet at sunrise, let the air out of the tyres and begin on flat sand. By noon you cross your first dune; in the afternoon you lead the way.</p>',
      ],
      [
        'What to bring',
        '<ul><li>Your vehicle with a full tank</li><li>Closed shoes and a hat</li><li>More water than you think</li></ul>',
      ],
    ],
    ar: [
      [
        'برنامج اليوم',
        '<p>نلتقي عند شروق الشمس ونخفف ضغط الإطارات ونبدأ على رمال مستوية. عند الظهر تعبر أول كثيب، وبعد الظهر تقود أنت المجموعة.</p>',
      ],
      [
        'ما الذي تحضره معك',
        '<ul><li>مركبتك بخزان وقود ممتلئ</li><li>حذاء مغلق وقبعة</li><li>ماء أكثر مما تتوقع</li></ul>',
      ],
    ],
    fr: [
      [
        'La journée',
        '<p>Rendez-vous au lever du soleil : nous dégonflons les pneus et commençons sur du sable plat. À midi, vous franchissez votre première dune ; l’après-midi, c’est vous qui ouvrez la voie.</p>',
      ],
      [
        'À emporter',
        '<ul><li>Votre véhicule, réservoir plein</li><li>Des chaussures fermées et un chapeau</li><li>Plus d’eau que vous ne pensez</li></ul>',
      ],
    ],
  },
  tyres: {
    en: [
      [
        'Which sizes',
        '<table><tr><th>Wheels</th><th>Tyres</th></tr><tr><td>18 inches</td><td>235/60</td></tr><tr><td>20 inches</td><td>255/50</td></tr><tr><td>21 inches</td><td>265/45</td></tr></table>',
      ],
      ['Your summer tyres', '<p>We wash them and keep them for you until spring, free of charge.</p>'],
    ],
    ar: [
      [
        'المقاسات المتوفرة',
        '<table><tr><th>العجلات</th><th>الإطارات</th></tr><tr><td>18 بوصة</td><td>235/60</td></tr><tr><td>20 بوصة</td><td>255/50</td></tr><tr><td>21 بوصة</td><td>265/45</td></tr></table>',
      ],
      ['إطاراتك الصيفية', '<p>نغسلها ونحتفظ بها لك حتى الربيع مجاناً.</p>'],
    ],
    fr: [
      [
        'Les dimensions',
        '<table><tr><th>Jantes</th><th>Pneus</th></tr><tr><td>18 pouces</td><td>235/60</td></tr><tr><td>20 pouces</td><td>255/50</td></tr><tr><td>21 pouces</td><td>265/45</td></tr></table>',
      ],
      ['Vos pneus été', '<p>Nous les lavons et les gardons pour vous jusqu’au printemps, gratuitement.</p>'],
    ],
  },
  lateHours: {
    en: [
      [
        'How to use it',
        '<p>Choose “collect in the evening” when you hand over your vehicle. We send a message as soon as it is ready.</p>',
      ],
    ],
    ar: [['كيف تستفيد من ذلك', '<p>اختر «الاستلام مساءً» عند تسليم مركبتك. نرسل إليك رسالة فور جاهزيتها.</p>']],
    fr: [
      [
        'Comment en profiter',
        '<p>Choisissez « retrait le soir » en déposant votre véhicule. Nous vous envoyons un message dès qu’il est prêt.</p>',
      ],
    ],
  },
  wash: {
    en: [['Good to know', '<p>Inside and out, by hand, while you wait. Ceramic coatings are treated with care.</p>']],
    ar: [['من المفيد أن تعرف', '<p>من الداخل والخارج، يدوياً وأثناء انتظارك. نعتني جيداً بطبقات السيراميك.</p>']],
    fr: [
      [
        'Bon à savoir',
        '<p>Intérieur et extérieur, à la main, pendant que vous patientez. Les revêtements céramiques sont traités avec soin.</p>',
      ],
    ],
  },
  family: {
    en: [
      [
        'Programme',
        '<ol><li>10:00 Rides with our test drivers</li><li>12:30 Lunch in the paddock</li><li>14:00 Children build their own car</li></ol>',
      ],
      ['Tickets', '<p>Owners and their families come in free. Show your vehicle in this app at the gate.</p>'],
    ],
    ar: [
      [
        'البرنامج',
        '<ol><li>10:00 جولات مع سائقي الاختبار</li><li>12:30 غداء في ساحة الفرق</li><li>14:00 الأطفال يصنعون سيارتهم</li></ol>',
      ],
      ['التذاكر', '<p>الدخول مجاني للمالكين وعائلاتهم. أظهر مركبتك في هذا التطبيق عند البوابة.</p>'],
    ],
    fr: [
      [
        'Programme',
        '<ol><li>10 h 00 Tours de piste avec nos pilotes d’essai</li><li>12 h 30 Déjeuner dans le paddock</li><li>14 h 00 Les enfants construisent leur voiture</li></ol>',
      ],
      [
        'Billets',
        '<p>L’entrée est gratuite pour les propriétaires et leur famille. Montrez votre véhicule dans cette application à l’entrée.</p>',
      ],
    ],
  },
} satisfies Record<string, Written<Section[]>>;
