/** What the pages outside the app say. They have fewer languages than the app, as such sites do. */
export type PageLanguage = 'en' | 'fr' | 'ar';

/**
 * The shape of one page in one language. Below, satisfies demands an Article for each PageLanguage
 * under each path, so a page without its French or Arabic version does not compile, and adding a
 * language to PageLanguage means translating all the pages first. The same check keeps the paths
 * as literal keys, so a misspelt one is caught where the path is written out in code. A path that
 * arrives as a plain string has to be tested before the lookup. 'guides/vehicle' is one key with a
 * slash in it, so the whole path is looked up, not its parts.
 */
interface Article {
  /**
   * Stands apart from the path, which is the same in all languages: 'warranty-terms' leads to
   * 'Terms of the warranty' in English and 'Conditions de garantie' in French. A title can
   * therefore be reworded without breaking a link, while renaming the key changes the address of
   * all three versions at once.
   */
  title: string;
  /**
   * One plain paragraph that stands before the sections. Figures in it are written out in each
   * language, and some return in the sections: the five years in the lead of 'warranty-terms' are
   * also in its section on how long the cover lasts. A change of such a term has to be made in
   * both places and in all three languages, as nothing ties the copies together.
   */
  lead: string;
  /**
   * Pairs in reading order, heading first. Both halves are strings, so swapping them still
   * compiles and would show the paragraph as the heading. The tuple type also reaches the literals
   * below through satisfies; without it they would be inferred as arrays of any length. The
   * compiler does not compare languages: 'warranty-terms' has four sections in each and
   * 'extended-warranty' three, and a section added to one language alone would go unnoticed.
   * Numbers follow the habits of the language, as in 150,000 km in English and 150 000 km in
   * French, so a search for one spelling misses the other.
   */
  sections: [heading: string, text: string][];
}

/** By the path of their page. */
export const articles = {
  'warranty-terms': {
    en: {
      title: 'Terms of the warranty',
      lead: 'Five years of cover for your vehicle, wherever you drive it in the region.',
      sections: [
        [
          'What is covered',
          'Every part that fails because of a fault in material or workmanship is repaired or replaced free of charge, labour included.',
        ],
        [
          'How long',
          'The cover begins on the day of handover and ends after five years or 150,000 km, whichever occurs first. Paint is covered for three years, the body against rust for six.',
        ],
        [
          'What you do',
          'Keep to the service intervals at an approved service centre. If something fails, book a service in the app or call roadside assistance: you pay nothing in advance.',
        ],
        [
          'What is not covered',
          'Parts that wear, such as tyres, brake pads and wiper blades, damage from accidents or floods, and changes that the importer has not approved.',
        ],
      ],
    },
    fr: {
      title: 'Conditions de garantie',
      lead: 'Cinq ans de couverture pour votre véhicule, partout où vous roulez dans la région.',
      sections: [
        [
          'Ce qui est couvert',
          'Toute pièce défaillante en raison d’un défaut de matière ou de fabrication est réparée ou remplacée gratuitement, main-d’œuvre comprise.',
        ],
        [
          'Durée',
          'La couverture commence le jour de la livraison et prend fin après cinq ans ou 150 000 km, au premier des deux termes atteint. La peinture est garantie trois ans, la carrosserie six ans contre la corrosion.',
        ],
        [
          'Ce que vous faites',
          'Respectez les intervalles d’entretien dans un centre agréé. En cas de panne, prenez rendez-vous dans l’application ou appelez l’assistance : vous n’avancez aucun frais.',
        ],
        [
          'Ce qui n’est pas couvert',
          'Les pièces d’usure comme les pneus, les plaquettes et les balais d’essuie-glace, les dégâts d’accident ou d’inondation et les modifications non approuvées par l’importateur.',
        ],
      ],
    },
    ar: {
      title: 'شروط الضمان',
      lead: 'خمس سنوات من التغطية لمركبتك أينما قدتها في المنطقة.',
      sections: [
        ['ما يشمله الضمان', 'تُصلح أو تُستبدل مجاناً كل قطعة تتعطل بسبب عيب في المواد أو الصنع، بما في ذلك أجرة العمل.'],
        [
          'المدة',
          'تبدأ التغطية يوم التسليم وتنتهي بعد خمس سنوات أو 150,000 كم، أيهما أسبق. يُضمن الطلاء ثلاث سنوات والهيكل ضد الصدأ ست سنوات.',
        ],
        [
          'ما عليك فعله',
          'التزم بمواعيد الصيانة في مركز خدمة معتمد. عند حدوث عطل احجز خدمة في التطبيق أو اتصل بالمساعدة على الطريق، ولن تدفع شيئاً مقدماً.',
        ],
        [
          'ما لا يشمله الضمان',
          'القطع المستهلكة مثل الإطارات وبطانات المكابح وشفرات المساحات، وأضرار الحوادث والفيضانات، والتعديلات التي لم يعتمدها المستورد.',
        ],
      ],
    },
  },
  'extended-warranty': {
    en: {
      title: 'Extended warranty',
      lead: 'Keep the calm of the first years, for up to three more.',
      sections: [
        [
          'Essential',
          'Engine, gearbox, drive, steering and brakes, for 12, 24 or 36 months and up to 100,000 km in total.',
        ],
        [
          'Complete',
          'Everything that the first warranty covers, screens and driver assistance included, up to 150,000 km in total.',
        ],
        [
          'How to get it',
          'Send a request from your vehicle in the app before the first warranty ends. Your showroom answers with a price within two working days.',
        ],
      ],
    },
    fr: {
      title: 'Extension de garantie',
      lead: 'Gardez la sérénité des premières années, jusqu’à trois ans de plus.',
      sections: [
        [
          'Essentielle',
          'Moteur, boîte de vitesses, transmission, direction et freins, pendant 12, 24 ou 36 mois et jusqu’à 100 000 km au total.',
        ],
        [
          'Complète',
          'Tout ce que couvre la première garantie, écrans et aides à la conduite compris, jusqu’à 150 000 km au total.',
        ],
        [
          'Comment l’obtenir',
          'Envoyez une demande depuis votre véhicule dans l’application avant la fin de la première garantie. Votre concession répond avec un prix sous deux jours ouvrés.',
        ],
      ],
    },
    ar: {
      title: 'الضمان الممتد',
      lead: 'احتفظ براحة السنوات الأولى لثلاث سنوات إضافية.',
      sections: [
        [
          'أساسي',
          'المحرك وناقل الحركة ونظام الدفع والتوجيه والمكابح، لمدة 12 أو 24 أو 36 شهراً وحتى 100,000 كم إجمالاً.',
        ],
        ['شامل', 'كل ما يشمله الضمان الأول، بما فيه الشاشات وأنظمة مساعدة السائق، حتى 150,000 كم إجمالاً.'],
        [
          'كيف تحصل عليه',
          'أرسل طلباً من صفحة مركبتك في التطبيق قبل انتهاء الضمان الأول. يرد المعرض بالسعر خلال يومي عمل.',
        ],
      ],
    },
  },
  'guides/vehicle': {
    en: {
      title: 'Owner’s manual',
      lead: 'The essentials first. Everything else is on the screen of your vehicle, under “Help”.',
      sections: [
        [
          'Before you drive',
          'Adjust seat, mirrors and steering wheel, in this order. The vehicle keeps them for your key.',
        ],
        [
          'Screen and controls',
          'Swipe down for climate and seats. Hold the star on the steering wheel to give it your own function.',
        ],
        ['Loading', 'Heavy things go low and against the back of the seats. The roof carries up to 75 kg.'],
        ['Warning lights', 'Yellow: have it checked soon. Red: stop where it is safe and call roadside assistance.'],
      ],
    },
    fr: {
      title: 'Manuel du propriétaire',
      lead: 'L’essentiel d’abord. Le reste se trouve sur l’écran de votre véhicule, sous « Aide ».',
      sections: [
        [
          'Avant de partir',
          'Réglez le siège, les rétroviseurs et le volant, dans cet ordre. Le véhicule les mémorise pour votre clé.',
        ],
        [
          'Écran et commandes',
          'Balayez vers le bas pour la climatisation et les sièges. Maintenez l’étoile du volant pour lui donner votre propre fonction.',
        ],
        ['Chargement', 'Placez les objets lourds en bas, contre les dossiers. Le toit supporte jusqu’à 75 kg.'],
        [
          'Témoins',
          'Jaune : faites contrôler bientôt. Rouge : arrêtez-vous en lieu sûr et appelez l’assistance routière.',
        ],
      ],
    },
    ar: {
      title: 'دليل المالك',
      lead: 'الأساسيات أولاً. تجد الباقي على شاشة مركبتك تحت «المساعدة».',
      sections: [
        ['قبل القيادة', 'اضبط المقعد ثم المرايا ثم المقود. تحفظ المركبة هذه الإعدادات لمفتاحك.'],
        ['الشاشة وأدوات التحكم', 'اسحب إلى الأسفل للمكيف والمقاعد. اضغط مطولاً على النجمة في المقود لتعيين وظيفتك.'],
        ['التحميل', 'ضع الأشياء الثقيلة في الأسفل وبمحاذاة ظهر المقاعد. يحمل السقف حتى 75 كغ.'],
        ['أضواء التحذير', 'الأصفر: افحص المركبة قريباً. الأحمر: توقف في مكان آمن واتصل بالمساعدة على الطريق.'],
      ],
    },
  },
} satisfies Record<string, Record<PageLanguage, Article>>;
