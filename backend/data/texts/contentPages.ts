/*
 * Describes the content pages of the app as data, so that a page can be added or reworded without
 * new layout code. Pages are found by number and lead to each other through links, related pages
 * and footers, which hold either such a number or a path of the app. Links that several pages need
 * are constants, defined first because the table reads them as the module loads. The pages form
 * circles, as 500 leads to 510 and 510 back to 500, so code that follows them must remember where
 * it has been.
 */
import type { ContentText } from '../localText.ts';

/**
 * The type of the target tells the two kinds apart: the number 501 is a page of the table below,
 * while a string such as '/help' is a path. A path has no page here to borrow a name from, so
 * links with a path need their own label, which the compiler does not demand.
 */
export interface Link {
  /** The name of the page to which it leads unless given. */
  label?: ContentText;
  /** A page of the app, or one of these. */
  to: string | number;
}

/**
 * The part that a whole page and a section within it have in common. Title and text are required
 * in both, so whatever draws a card can rely on them and has to test only for the scene and the
 * links.
 */
interface Card {
  /**
   * On a page this may be a slogan that says little elsewhere. Page 500 is titled 'Five years are
   * only the start', which is why it also has a name, 'Extended warranty', for links that lead to
   * it.
   */
  title: ContentText;
  /** A paragraph a line. */
  text: ContentText;
  /**
   * A closed set, so a new scene has to be added here before a page can use it. Pages such as 503
   * and 511 have none and must still be shown properly.
   */
  scene?: 'coast' | 'dunes' | 'mountains';
  /**
   * These belong to the card itself, unlike the footers of a page. Page 520 uses them at its top
   * level for Client Care, and its section on other countries uses them to lead to 521.
   */
  links?: Link[];
}

/**
 * Adds to a card what only a whole page needs. Everything added is optional: page 521 has just a
 * title, a text and footers. Name and summary are read from outside, when another page points
 * here, so changing them alters how those pages look. Page 512 is related to 511 but has no
 * summary, so a missing one is an ordinary case.
 */
export interface Page extends Card {
  /** Its title unless given. */
  name?: ContentText;
  /** How pages that lead here speak of it. */
  summary?: ContentText;
  /**
   * Cards and not pages, which limits nesting to one level: a section can't hold sections, footers
   * or related pages of its own. What needs more room becomes a page with a link to it, as
   * 'Essential' in page 500 does with 501.
   */
  sections?: Card[];
  /**
   * Ids of the table below, listed by hand on each side. 501 and 502 name each other, but 500
   * names 520 while 520 names nothing, so the relation can't be assumed to go both ways. The
   * compiler accepts any number, so removing a page means searching for its id here and in the
   * links.
   */
  related?: number[];
  /**
   * Set on 500 and 510, the pages with two related ones; those with a single related page leave it
   * out. Absence therefore has to mean the ordinary direction, as there is no second value to say
   * so.
   */
  relatedDirection?: 'horizontal';
  /**
   * Order counts: 500, 501 and 502 put the request for an offer first and the terms second. Page
   * 520 has no footers at all, so the list may be missing as well as short.
   */
  footers?: Link[];
}

/**
 * Used four times, in a section of page 500 and in the footers of 500, 501 and 502. All of them
 * hold the same object, so changing it while the app runs would change it for all of these pages.
 */
const request: Link = {
  label: { en: 'Ask for an offer', fr: 'Demander une offre', ar: 'اطلب عرضاً' },
  to: '/extended_warranty_form',
};
/**
 * Closes pages 503 and 521, neither of which has related pages, so a reader who still wonders
 * about something has a way on.
 */
const questions: Link = {
  label: { en: 'Questions and answers', fr: 'Questions et réponses', ar: 'أسئلة وأجوبة' },
  to: '/home/faqPage',
};
/**
 * Has no label on purpose of the rule in Link: page 503 has no name of its own, so its title,
 * 'Terms of the extension', is what the footers show. Renaming that page renames the link on 500,
 * 501 and 502 too.
 */
const terms: Link = { to: 503 };
/**
 * Stands in the footers of all three pages about service plans, 510 to 512. On 511 and 512 it
 * comes after Client Care.
 */
const bookService: Link = {
  label: { en: 'Book a service', fr: 'Réserver un entretien', ar: 'احجز موعد صيانة' },
  to: '/home/bookService',
};
/**
 * Appears in two roles, as a footer of 511 and 512 and as a link of page 520 itself, so its label
 * has to make sense in both places.
 */
const clientCare: Link = {
  label: { en: 'Talk to Client Care', fr: 'Contacter le service client', ar: 'تحدث إلى خدمة العملاء' },
  to: '/help',
};

/** By their ids. {brand} stands for the name of the brand. */
export const contentPages: Readonly<Record<number, Page>> = {
  500: {
    name: { en: 'Extended warranty', fr: 'Extension de garantie', ar: 'تمديد الضمان' },
    title: {
      en: 'Five years are only the start',
      fr: 'Cinq ans ne sont qu’un début',
      ar: 'خمس سنوات ليست إلا البداية',
    },
    text: {
      en: 'Keep driving your {brand} without a second thought. When the first five years end, the extension goes on where the warranty stops.',
      fr: 'Continuez à conduire votre {brand} l’esprit tranquille. Au bout des cinq premières années, l’extension prend le relais de la garantie.',
      ar: 'واصل قيادة مركبتك {brand} براحة بال. عند انتهاء السنوات الخمس الأولى يبدأ التمديد من حيث يتوقف الضمان.',
    },
    summary: {
      en: 'One to three more years of cover for your vehicle.',
      fr: 'Un à trois ans de couverture en plus pour votre véhicule.',
      ar: 'من سنة إلى ثلاث سنوات إضافية من التغطية لمركبتك.',
    },
    scene: 'coast',
    sections: [
      {
        title: { en: 'Essential', fr: 'Essentielle', ar: 'الأساسي' },
        text: {
          en: 'Engine, gearbox and drive: the parts whose repair costs most.',
          fr: 'Moteur, boîte de vitesses et transmission : les pièces dont la réparation coûte le plus.',
          ar: 'المحرك وناقل الحركة ومجموعة الدفع: القطع الأعلى كلفة في الإصلاح.',
        },
        links: [{ to: 501 }],
      },
      {
        title: { en: 'Complete', fr: 'Complète', ar: 'الشامل' },
        text: {
          en: 'Nearly everything that the first warranty covers, electronics and air conditioning included.',
          fr: 'Presque tout ce que couvre la première garantie, électronique et climatisation comprises.',
          ar: 'كل ما يشمله الضمان الأول تقريباً، بما في ذلك الإلكترونيات والمكيّف.',
        },
        links: [{ to: 502 }],
      },
      {
        title: { en: 'How to get it', fr: 'Comment l’obtenir', ar: 'كيف تحصل عليه' },
        text: {
          en: 'Ask for an offer in the app while the first warranty runs. Your showroom calls you back within two working days.',
          fr: 'Demandez une offre dans l’application tant que la première garantie court. Votre showroom vous rappelle sous deux jours ouvrés.',
          ar: 'اطلب عرضاً من التطبيق ما دام الضمان الأول سارياً، وستتصل بك صالة العرض خلال يومَي عمل.',
        },
        links: [request],
      },
    ],
    related: [510, 520],
    relatedDirection: 'horizontal',
    footers: [request, terms],
  },
  501: {
    title: { en: 'Essential cover', fr: 'Couverture essentielle', ar: 'التغطية الأساسية' },
    text: {
      en: 'For 12 months or up to 100,000 km in all, whichever comes first.',
      fr: 'Pour 12 mois ou jusqu’à 100 000 km au total, au premier des deux termes.',
      ar: 'لمدة 12 شهراً أو حتى 100,000 كم إجمالاً، أيهما أقرب.',
    },
    summary: {
      en: 'Engine, gearbox and drive.',
      fr: 'Moteur, boîte de vitesses et transmission.',
      ar: 'المحرك وناقل الحركة ومجموعة الدفع.',
    },
    scene: 'dunes',
    sections: [
      {
        title: { en: 'Covered', fr: 'Couvert', ar: 'مشمول' },
        text: {
          en: 'Engine and turbocharger.\nGearbox and clutch.\nDrive shafts and differentials.\nParts and labour at every approved service centre.',
          fr: 'Moteur et turbocompresseur.\nBoîte de vitesses et embrayage.\nArbres de transmission et différentiels.\nPièces et main-d’œuvre dans chaque centre agréé.',
          ar: 'المحرك والشاحن التوربيني.\nناقل الحركة والقابض.\nأعمدة الدفع والتروس التفاضلية.\nالقطع وأجور العمل في كل مركز معتمد.',
        },
      },
      {
        title: { en: 'Not covered', fr: 'Non couvert', ar: 'غير مشمول' },
        text: {
          en: 'Parts that wear, such as brakes and tyres, and damage from accidents or floods.',
          fr: 'Les pièces d’usure comme les freins et les pneus, et les dégâts d’accident ou d’inondation.',
          ar: 'القطع المستهلكة كالمكابح والإطارات، وأضرار الحوادث والفيضانات.',
        },
      },
    ],
    related: [502],
    footers: [request, terms],
  },
  502: {
    title: { en: 'Complete cover', fr: 'Couverture complète', ar: 'التغطية الشاملة' },
    text: {
      en: 'For 24 months or up to 150,000 km in all, whichever comes first.',
      fr: 'Pour 24 mois ou jusqu’à 150 000 km au total, au premier des deux termes.',
      ar: 'لمدة 24 شهراً أو حتى 150,000 كم إجمالاً، أيهما أقرب.',
    },
    summary: {
      en: 'Electronics, steering, air conditioning and more.',
      fr: 'Électronique, direction, climatisation et plus encore.',
      ar: 'الإلكترونيات والتوجيه والمكيّف وغيرها.',
    },
    scene: 'mountains',
    sections: [
      {
        title: { en: 'Covered as well', fr: 'Couvert en plus', ar: 'مشمول أيضاً' },
        text: {
          en: 'Steering and suspension.\nAir conditioning and heating.\nDisplays, sensors and control units.\nHigh-voltage battery and charger of electric models.',
          fr: 'Direction et suspension.\nClimatisation et chauffage.\nÉcrans, capteurs et calculateurs.\nBatterie haute tension et chargeur des modèles électriques.',
          ar: 'التوجيه ونظام التعليق.\nالمكيّف والتدفئة.\nالشاشات والحساسات ووحدات التحكم.\nبطارية الجهد العالي والشاحن في الطرازات الكهربائية.',
        },
      },
      {
        title: {
          en: 'A car while yours is repaired',
          fr: 'Une voiture pendant la réparation',
          ar: 'سيارة أثناء الإصلاح',
        },
        text: {
          en: 'If the repair takes longer than a day, the service centre lends you a car.',
          fr: 'Si la réparation dure plus d’une journée, le centre vous prête une voiture.',
          ar: 'إذا استغرق الإصلاح أكثر من يوم، يوفّر لك المركز سيارة بديلة.',
        },
      },
    ],
    related: [501],
    footers: [request, terms],
  },
  503: {
    title: { en: 'Terms of the extension', fr: 'Conditions de l’extension', ar: 'شروط التمديد' },
    text: {
      en: 'What holds for both levels of cover.',
      fr: 'Ce qui vaut pour les deux niveaux de couverture.',
      ar: 'ما ينطبق على مستويَي التغطية.',
    },
    sections: [
      {
        title: { en: 'Who can get it', fr: 'Qui peut l’obtenir', ar: 'من يمكنه الحصول عليه' },
        text: {
          en: 'Owners whose vehicle is still under its first warranty and was serviced on time.',
          fr: 'Les propriétaires dont le véhicule est encore sous première garantie et a été entretenu à temps.',
          ar: 'المالكون الذين ما زالت مركباتهم تحت الضمان الأول وأُجريت صيانتها في مواعيدها.',
        },
      },
      {
        title: { en: 'Selling your vehicle', fr: 'Vente du véhicule', ar: 'بيع المركبة' },
        text: {
          en: 'The cover stays with the vehicle. Tell us the name of the new owner within a month.',
          fr: 'La couverture suit le véhicule. Indiquez-nous le nom du nouveau propriétaire dans le mois.',
          ar: 'تبقى التغطية مع المركبة. أبلغنا باسم المالك الجديد خلال شهر.',
        },
      },
      {
        title: { en: 'Changing your mind', fr: 'Droit de rétractation', ar: 'التراجع عن الطلب' },
        text: {
          en: 'You can cancel within 14 days and get all of your money back.',
          fr: 'Vous pouvez annuler sous 14 jours et êtes intégralement remboursé.',
          ar: 'يمكنك الإلغاء خلال 14 يوماً واسترداد المبلغ كاملاً.',
        },
      },
    ],
    footers: [questions],
  },
  510: {
    title: { en: 'Service plans', fr: 'Contrats d’entretien', ar: 'خطط الخدمة' },
    text: {
      en: 'All services of your {brand} at one price, fixed on the day you sign.',
      fr: 'Tous les entretiens de votre {brand} à un seul prix, fixé le jour de la signature.',
      ar: 'جميع مواعيد صيانة مركبتك {brand} بسعر واحد يُثبَّت يوم التوقيع.',
    },
    summary: {
      en: 'All services at one fixed price.',
      fr: 'Tous les entretiens à un prix fixe.',
      ar: 'جميع مواعيد الصيانة بسعر ثابت.',
    },
    scene: 'mountains',
    sections: [
      {
        title: { en: 'Three years', fr: 'Trois ans', ar: 'ثلاث سنوات' },
        text: { en: 'Or 45,000 km.', fr: 'Ou 45 000 km.', ar: 'أو 45,000 كم.' },
        links: [{ to: 511 }],
      },
      {
        title: { en: 'Five years', fr: 'Cinq ans', ar: 'خمس سنوات' },
        text: { en: 'Or 75,000 km.', fr: 'Ou 75 000 km.', ar: 'أو 75,000 كم.' },
        links: [{ to: 512 }],
      },
    ],
    related: [500, 520],
    relatedDirection: 'horizontal',
    footers: [bookService],
  },
  511: {
    title: { en: 'Plan for three years', fr: 'Contrat de trois ans', ar: 'خطة الثلاث سنوات' },
    text: {
      en: 'Three services with oil, filters and all checks that the maker asks for. Wiper blades are changed once.',
      fr: 'Trois entretiens avec huile, filtres et tous les contrôles prévus par le constructeur. Les balais d’essuie-glace sont remplacés une fois.',
      ar: 'ثلاث مرات صيانة تشمل الزيت والمرشحات وجميع الفحوص التي يوصي بها المصنّع، مع تبديل المسّاحات مرة واحدة.',
    },
    related: [512],
    footers: [clientCare, bookService],
  },
  512: {
    title: { en: 'Plan for five years', fr: 'Contrat de cinq ans', ar: 'خطة الخمس سنوات' },
    text: {
      en: 'Five services, new brake fluid and, when they are due, new front brake pads. It can be sold with the vehicle.',
      fr: 'Cinq entretiens, le liquide de frein et, le moment venu, les plaquettes avant. Il peut être cédé avec le véhicule.',
      ar: 'خمس مرات صيانة مع تبديل سائل المكابح، والفحمات الأمامية عند الحاجة. ويمكن نقلها مع المركبة عند بيعها.',
    },
    related: [511],
    footers: [clientCare, bookService],
  },
  520: {
    title: { en: 'Roadside assistance', fr: 'Assistance routière', ar: 'المساعدة على الطريق' },
    text: {
      en: 'Somebody is there for you day and night, for as long as the warranty of your {brand} runs.',
      fr: 'Quelqu’un est là pour vous jour et nuit, tant que court la garantie de votre {brand}.',
      ar: 'نحن معك ليلاً ونهاراً ما دام ضمان مركبتك {brand} سارياً.',
    },
    summary: {
      en: 'We come to you, day and night.',
      fr: 'Nous venons à vous, jour et nuit.',
      ar: 'نأتي إليك ليلاً ونهاراً.',
    },
    scene: 'dunes',
    links: [clientCare],
    sections: [
      {
        title: { en: 'What we do', fr: 'Ce que nous faisons', ar: 'ماذا نفعل' },
        text: {
          en: 'Change a wheel, charge a battery, bring fuel, open a locked door, or tow the vehicle to the nearest service centre.',
          fr: 'Changer une roue, recharger une batterie, apporter du carburant, ouvrir une porte verrouillée ou remorquer le véhicule jusqu’au centre le plus proche.',
          ar: 'نبدّل الإطار، ونشحن البطارية، ونجلب الوقود، ونفتح الباب المقفل، أو نقطر المركبة إلى أقرب مركز صيانة.',
        },
      },
      {
        title: { en: 'In other countries', fr: 'Dans les autres pays', ar: 'في البلدان الأخرى' },
        text: {
          en: 'The same help, with a local number.',
          fr: 'La même aide, avec un numéro local.',
          ar: 'المساعدة نفسها برقم محلي.',
        },
        links: [{ to: 521 }],
      },
    ],
  },
  521: {
    title: { en: 'Help in other countries', fr: 'Aide dans les autres pays', ar: 'المساعدة في البلدان الأخرى' },
    text: {
      en: 'Set the app to the country in which you are: it then calls the team there. If the repair takes longer than two days, we pay for a hotel or your way home.',
      fr: 'Réglez l’application sur le pays où vous êtes : elle appelle alors l’équipe sur place. Si la réparation dure plus de deux jours, nous prenons en charge un hôtel ou votre retour.',
      ar: 'اضبط التطبيق على البلد الذي أنت فيه ليتصل بالفريق المحلي. وإذا استغرق الإصلاح أكثر من يومين، نتحمّل تكلفة الفندق أو رحلة عودتك.',
    },
    footers: [questions],
  },
};
