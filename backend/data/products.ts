/*
 * Holds the catalogue of the store and answers which goods to show. The goods are written as short
 * rows in one list per category; when the module loads, rows joins the lists, and products turns
 * them into full Product objects with ids and defaults. The three exported functions then search
 * that one array, by id, by vehicle or by category. Ids follow from the position of a row, so the
 * order of the lists and of their rows is part of the data.
 */
import { modelById } from './models.ts';
import type { productLines } from './pictures/products.ts';

/** The store speaks two languages. */
interface StoreText {
  en: string;
  ar: string;
}

/**
 * A finished entry, with the defaults filled in: reduced and fits are null instead of missing, and
 * stock has at least one entry in all the rows below.
 */
export interface Product {
  /**
   * Thousands give the category and the rest the place in its list, both counted from 1: the belt,
   * fifth in the third list, is 3005.
   */
  id: number;
  /**
   * Must name a drawing in productLines, so a misspelt picture fails to compile. The import is of
   * the type alone, and no drawings are loaded for it.
   */
  picture: keyof typeof productLines;
  /**
   * Accessories stand apart from CategoryKey because they are chosen by vehicle, not shown as a
   * collection.
   */
  category: CategoryKey | 'accessories';
  name: StoreText;
  about: StoreText;
  /** In dirhams, and what it costs now if that is less. */
  price: number;
  /**
   * Null means no reduction. The type does not ensure that the value is below price; that is up to
   * the rows.
   */
  reduced: number | null;
  /** In kilograms. */
  weight: number;
  /** In stock at first, by size; goods without sizes have one entry with an empty name. */
  stock: Readonly<Record<string, number>>;
  /** Which vehicles it is made for; all unless given. */
  fits: 'electric' | 'petrol' | null;
}

/**
 * Adding a key here makes the compiler ask for its names in categories and its list in rows.
 */
export type CategoryKey = 'apparel' | 'leather' | 'travel' | 'children';

/**
 * The names to show for each collection. Accessories have none here, as their key is not part of
 * CategoryKey.
 */
export const categories: Readonly<Record<CategoryKey, StoreText>> = {
  apparel: { en: 'Apparel', ar: 'الملابس' },
  leather: { en: 'Leather goods', ar: 'المنتجات الجلدية' },
  travel: { en: 'Travel and home', ar: 'السفر والمنزل' },
  children: { en: 'Children and models', ar: 'الأطفال والمجسمات' },
};

/**
 * Gives undefined for an id that no product has. It reads products, which is declared further
 * down, so it must not be called before this module has finished loading.
 */
export const productById = (id: number): Product | undefined => products.find(product => product.id === id);

/**
 * Picks the accessories for one vehicle, in the order of their rows. Stock plays no part, so the
 * mud flaps are listed even with none left. An electric car and a petrol car get 22 of the 24
 * each: the first goes without tow bar and oil, the second without cable and wall charger.
 */
export const accessoriesFor = (modelId: number): Product[] => {
  const model = modelById(modelId);
  // An unknown model counts as petrol at this point, which has no effect because the next line
  // returns an empty list for it.
  const drive = model?.isElectric ? 'electric' : 'petrol';
  // Where fits is null, the drive of the car takes its place and the comparison always holds. For
  // an electric car, the oil kit compares petrol with electric and drops out.
  return model ? products.filter(({ category, fits }) => category === 'accessories' && (fits ?? drive) === drive) : [];
};

/**
 * Takes any string, so a category from outside needs no check first: an unknown one matches
 * nothing and gives an empty list. Accessories are refused as well, although products holds them,
 * since they depend on the vehicle and belong to accessoriesFor.
 */
export const collectionOf = (category: string): Product[] =>
  products.filter(product => product.category === category && category !== 'accessories');

/**
 * What a row may leave out. A stock given here replaces the default as a whole; the two are not
 * merged.
 */
type Details = Partial<Pick<Product, 'reduced' | 'stock' | 'fits'>>;
/**
 * The order matters and the compiler sees just part of it: price and weight are both numbers, and
 * name and about have the same type, so a swap would go unnoticed. The roof box reads as 2950
 * dirhams, then 19 kilograms.
 */
type Row = [
  picture: Product['picture'],
  price: number,
  weight: number,
  name: StoreText,
  about: StoreText,
  details?: Details,
];

/**
 * Pieces by size. The polo and the T-shirt refer to this same object, so changing the stock of one
 * in place would change the other. The jacket spreads it into a copy and sets XL to 0, which keeps
 * the size known but sold out.
 */
const clothes = { S: 6, M: 9, L: 8, XL: 4 };

/**
 * The one list whose rows use fits; without it, an accessory goes with every vehicle. Prices may
 * have fractions, as with the rubber mats at 120.5. New rows belong at the end: one inserted
 * higher up would shift the ids of all rows after it, and a stored id would then point to other
 * goods.
 */
const accessories: Row[] = [
  [
    'roof-box',
    2950,
    19,
    { en: 'Roof box 480 l', ar: 'صندوق سقف 480 لتراً' },
    {
      en: 'Opens from both sides, locks with one key and takes skis up to 190 cm.',
      ar: 'يُفتح من الجانبين ويُقفل بمفتاح واحد ويتسع لزلاجات حتى 190 سم.',
    },
    { reduced: 2490, stock: { '': 5 } },
  ],
  [
    'roof-bars',
    1180,
    6,
    { en: 'Roof bars', ar: 'قضبان السقف' },
    {
      en: 'Quiet aluminium bars for boxes and carriers, up to 75 kg.',
      ar: 'قضبان ألمنيوم هادئة للصناديق والحوامل حتى 75 كغ.',
    },
  ],
  [
    'bicycle-carrier',
    1640,
    8,
    { en: 'Bicycle carrier', ar: 'حامل الدراجة' },
    { en: 'Holds one bicycle of up to 20 kg on the roof bars.', ar: 'يحمل دراجة واحدة حتى 20 كغ على قضبان السقف.' },
  ],
  [
    'floor-mats',
    420,
    4,
    { en: 'Velour floor mats', ar: 'دواسات مخملية' },
    { en: 'Set of four with a leather edge, held in place.', ar: 'طقم من أربع قطع بحافة جلدية وتثبيت محكم.' },
  ],
  [
    'rubber-mats',
    120.5,
    5,
    { en: 'All-weather mats', ar: 'دواسات لجميع الأجواء' },
    { en: 'Raised edges keep sand and water off the carpet.', ar: 'حواف مرتفعة تحمي السجاد من الرمل والماء.' },
    { reduced: 100, stock: { '': 30 } },
  ],
  [
    'boot-tray',
    360,
    3,
    { en: 'Boot tray', ar: 'حوض صندوق الأمتعة' },
    { en: 'Cut to the boot, washable, does not slip.', ar: 'مفصل على مقاس الصندوق، قابل للغسل وغير قابل للانزلاق.' },
  ],
  [
    'alloy-wheel',
    2380,
    13,
    { en: '20-inch alloy wheel', ar: 'عجلة سبيكية 20 بوصة' },
    { en: 'Ten spokes, turned and lacquered. Price for one wheel.', ar: 'عشرة أذرع مخروطة ومطلية. السعر لعجلة واحدة.' },
    { stock: { '': 12 } },
  ],
  [
    'wheel-locks',
    210,
    0.6,
    { en: 'Wheel locks', ar: 'أقفال العجلات' },
    { en: 'Four locks and one key against theft.', ar: 'أربعة أقفال ومفتاح واحد ضد السرقة.' },
  ],
  [
    'car-cover',
    680,
    4,
    { en: 'Car cover', ar: 'غطاء السيارة' },
    { en: 'Breathes, and keeps sun and dust off the paint.', ar: 'يسمح بمرور الهواء ويحمي الطلاء من الشمس والغبار.' },
  ],
  [
    'sun-shade',
    145,
    1,
    { en: 'Windscreen sun shade', ar: 'مظلة الزجاج الأمامي' },
    { en: 'Keeps the cabin up to ten degrees cooler.', ar: 'تبقي المقصورة أبرد بما يصل إلى عشر درجات.' },
  ],
  [
    'dash-camera',
    890,
    0.4,
    { en: 'Dash camera', ar: 'كاميرا لوحة القيادة' },
    { en: 'Records in 4K by day and night, also while parked.', ar: 'تسجل بدقة 4K ليلاً ونهاراً، وأثناء الوقوف أيضاً.' },
    { reduced: 790 },
  ],
  [
    'charging-cable',
    1250,
    5,
    { en: 'Charging cable 22 kW', ar: 'كابل شحن 22 كيلوواط' },
    { en: 'Five metres, for public charging points. With a bag.', ar: 'خمسة أمتار لنقاط الشحن العامة، مع حقيبة.' },
    { fits: 'electric' },
  ],
  [
    'wall-charger',
    3400,
    7,
    { en: 'Wall charger', ar: 'شاحن جداري' },
    { en: 'Charges overnight at home, indoors or out.', ar: 'يشحن خلال الليل في المنزل، في الداخل أو الخارج.' },
    { fits: 'electric', stock: { '': 4 } },
  ],
  [
    'tow-bar',
    2750,
    18,
    { en: 'Detachable tow bar', ar: 'قضيب سحب قابل للفك' },
    { en: 'For up to 2,500 kg. Out of sight when not in use.', ar: 'حتى 2500 كغ، ويختفي عند عدم الاستخدام.' },
    { fits: 'petrol', stock: { '': 3 } },
  ],
  [
    'oil-kit',
    265,
    5,
    { en: 'Engine oil, 5 l', ar: 'زيت المحرك، 5 لترات' },
    { en: 'The grade that the factory fills in.', ar: 'الدرجة التي يستخدمها المصنع.' },
    { fits: 'petrol' },
  ],
  [
    'child-seat',
    1390,
    9,
    { en: 'Child seat', ar: 'مقعد الأطفال' },
    { en: 'From 15 months to 4 years, faces either way.', ar: 'من 15 شهراً إلى 4 سنوات، باتجاهين.' },
  ],
  [
    'seat-organiser',
    185,
    0.8,
    { en: 'Seat organiser', ar: 'منظم المقعد' },
    {
      en: 'Pockets for bottles, books and a tablet behind the front seat.',
      ar: 'جيوب للزجاجات والكتب والجهاز اللوحي خلف المقعد الأمامي.',
    },
  ],
  [
    'cool-box',
    940,
    7,
    { en: 'Cool box 20 l', ar: 'صندوق تبريد 20 لتراً' },
    {
      en: 'Keeps 5 °C at 40 °C outside, from the car’s socket.',
      ar: 'يحافظ على 5 درجات في حرارة 40، من مقبس السيارة.',
    },
  ],
  [
    'phone-charger',
    320,
    0.3,
    { en: 'Wireless phone charger', ar: 'شاحن هاتف لاسلكي' },
    { en: 'Holds the phone where you can see it and charges it.', ar: 'يثبت الهاتف أمام ناظريك ويشحنه.' },
  ],
  [
    'tyre-inflator',
    275,
    1.5,
    { en: 'Tyre inflator', ar: 'منفاخ الإطارات' },
    { en: 'Stops by itself at the right pressure.', ar: 'يتوقف تلقائياً عند الضغط الصحيح.' },
  ],
  [
    'first-aid-kit',
    95,
    0.7,
    { en: 'First-aid kit', ar: 'حقيبة الإسعافات الأولية' },
    { en: 'Everything for the first minutes, in a soft bag.', ar: 'كل ما يلزم للدقائق الأولى في حقيبة لينة.' },
  ],
  [
    'warning-triangle',
    60,
    0.9,
    { en: 'Warning triangle', ar: 'مثلث التحذير' },
    { en: 'Stands firmly in the wind and folds flat.', ar: 'يثبت في الريح ويُطوى بشكل مسطح.' },
  ],
  [
    'mud-flaps',
    230,
    1.8,
    { en: 'Mud flaps', ar: 'واقيات الطين' },
    { en: 'A pair for the front or the rear.', ar: 'زوج للأمام أو للخلف.' },
    { stock: { '': 0 } },
  ],
  [
    'care-kit',
    240,
    2.5,
    { en: 'Car care kit', ar: 'طقم العناية بالسيارة' },
    { en: 'Shampoo, wax, leather balm and two cloths.', ar: 'شامبو وشمع وبلسم للجلد وقطعتا قماش.' },
  ],
];

/**
 * Clothes that come in sizes must say so in stock. The scarf and the sunglasses leave it out and
 * so count as goods without sizes, with 15 pieces.
 */
const apparel: Row[] = [
  [
    'jacket',
    640,
    0.9,
    { en: 'Driving jacket', ar: 'سترة القيادة' },
    { en: 'Light, quilted and made for short stops in the wind.', ar: 'خفيفة ومبطنة ومصممة للوقفات القصيرة في الريح.' },
    { reduced: 545, stock: { ...clothes, XL: 0 } },
  ],
  [
    'polo',
    195,
    0.3,
    { en: 'Polo shirt', ar: 'قميص بولو' },
    { en: 'Organic cotton with the emblem on the sleeve.', ar: 'قطن عضوي مع الشعار على الكم.' },
    { stock: clothes },
  ],
  [
    't-shirt',
    120,
    0.2,
    { en: 'T-shirt', ar: 'قميص قصير الكم' },
    { en: 'Soft cotton with a fine line drawing.', ar: 'قطن ناعم برسم خطي دقيق.' },
    { stock: clothes },
  ],
  [
    'hoodie',
    310,
    0.7,
    { en: 'Hooded sweater', ar: 'كنزة بغطاء رأس' },
    { en: 'Brushed inside, with a pocket for the key.', ar: 'مبطنة بنعومة ولها جيب للمفتاح.' },
    { stock: { S: 3, M: 5, L: 5, XL: 2 } },
  ],
  [
    'cap',
    95,
    0.1,
    { en: 'Cap', ar: 'قبعة' },
    { en: 'One size, with a leather strap.', ar: 'مقاس واحد بحزام جلدي.' },
    { reduced: 75, stock: { '': 40 } },
  ],
  [
    'scarf',
    260,
    0.2,
    { en: 'Silk scarf', ar: 'وشاح حريري' },
    { en: 'The lines of our bodies, printed on silk.', ar: 'خطوط هياكلنا مطبوعة على الحرير.' },
  ],
  [
    'sunglasses',
    720,
    0.1,
    { en: 'Sunglasses', ar: 'نظارة شمسية' },
    { en: 'Polarised, in a frame of eleven grams.', ar: 'عدسات مستقطبة في إطار يزن أحد عشر غراماً.' },
  ],
];

/**
 * The belt sizes look like whole numbers, and JavaScript lists such keys in rising order wherever
 * they are written. Sizes such as S, M and L keep the order in which they stand here.
 */
const leather: Row[] = [
  [
    'weekender',
    1850,
    1.9,
    { en: 'Weekend bag', ar: 'حقيبة نهاية الأسبوع' },
    { en: 'From the leather of our seats. Fits under them, too.', ar: 'من جلد مقاعدنا، وتتسع تحتها أيضاً.' },
    { stock: { '': 3 } },
  ],
  [
    'wallet',
    340,
    0.1,
    { en: 'Wallet', ar: 'محفظة' },
    { en: 'Eight cards, notes and a place for the licence.', ar: 'ثماني بطاقات وأوراق نقدية ومكان للرخصة.' },
  ],
  [
    'card-holder',
    190,
    0.1,
    { en: 'Card holder', ar: 'حاملة بطاقات' },
    { en: 'Four cards, slim enough for a shirt pocket.', ar: 'أربع بطاقات، نحيفة بما يكفي لجيب القميص.' },
  ],
  [
    'key-ring',
    85,
    0.1,
    { en: 'Key ring', ar: 'حلقة مفاتيح' },
    { en: 'Saddle leather and brushed steel.', ar: 'جلد سروج وفولاذ مصقول.' },
  ],
  [
    'belt',
    280,
    0.3,
    { en: 'Belt', ar: 'حزام' },
    { en: 'Full-grain leather with a brushed buckle.', ar: 'جلد كامل الحبيبات بإبزيم مصقول.' },
    { stock: { '85': 4, '95': 6, '105': 5 } },
  ],
  [
    'gloves',
    390,
    0.2,
    { en: 'Driving gloves', ar: 'قفازات القيادة' },
    { en: 'Unlined lambskin with open knuckles.', ar: 'جلد حمل غير مبطن بمفاصل مفتوحة.' },
    { reduced: 312, stock: { S: 2, M: 4, L: 3 } },
  ],
];

/**
 * None of these rows gives details, so all are at full price with 15 in stock.
 */
const travel: Row[] = [
  [
    'trolley',
    1290,
    3.4,
    { en: 'Cabin trolley', ar: 'حقيبة مقصورة' },
    { en: 'Four quiet wheels and a hard shell.', ar: 'أربع عجلات هادئة وهيكل صلب.' },
  ],
  [
    'backpack',
    460,
    1.1,
    { en: 'Backpack', ar: 'حقيبة ظهر' },
    { en: 'For a laptop, a jacket and a long day.', ar: 'لحاسوب محمول وسترة ويوم طويل.' },
  ],
  [
    'umbrella',
    175,
    0.6,
    { en: 'Umbrella', ar: 'مظلة' },
    { en: 'Opens with one hand and holds in a storm.', ar: 'تُفتح بيد واحدة وتصمد في العاصفة.' },
  ],
  [
    'flask',
    130,
    0.4,
    { en: 'Steel flask', ar: 'قارورة فولاذية' },
    {
      en: 'Half a litre, cold for a day and hot for twelve hours.',
      ar: 'نصف لتر، باردة ليوم وساخنة لاثنتي عشرة ساعة.',
    },
  ],
  [
    'mug',
    70,
    0.4,
    { en: 'Porcelain mug', ar: 'كوب خزفي' },
    { en: 'Fired in the colour of this year’s paint.', ar: 'محروق بلون طلاء هذا العام.' },
  ],
  [
    'notebook',
    65,
    0.3,
    { en: 'Notebook', ar: 'دفتر ملاحظات' },
    { en: '192 dotted pages that lie flat.', ar: '192 صفحة منقطة تنبسط تماماً.' },
  ],
  [
    'blanket',
    330,
    1.2,
    { en: 'Wool blanket', ar: 'بطانية صوفية' },
    { en: 'For the picnic, the sofa and the back seat.', ar: 'للنزهة والأريكة والمقعد الخلفي.' },
  ],
];

/**
 * The last list, with ids from 5001. Only the ride-on car departs from the defaults, with a lower
 * price and two pieces.
 */
const children: Row[] = [
  [
    'model-car',
    240,
    0.5,
    { en: 'Model car 1:43', ar: 'مجسم سيارة 1:43' },
    { en: 'Die-cast, with doors that open.', ar: 'مصبوب من المعدن بأبواب تُفتح.' },
  ],
  [
    'ride-on-car',
    890,
    8.5,
    { en: 'Ride-on car', ar: 'سيارة ركوب للأطفال' },
    { en: 'Whisper-quiet wheels for drivers from 18 months.', ar: 'عجلات هادئة لسائقين من عمر 18 شهراً.' },
    { reduced: 790, stock: { '': 2 } },
  ],
  [
    'teddy-bear',
    110,
    0.3,
    { en: 'Teddy bear', ar: 'دب محشو' },
    { en: 'With a cap of its own. Washable.', ar: 'له قبعته الخاصة، قابل للغسل.' },
  ],
  [
    'wooden-car',
    85,
    0.3,
    { en: 'Wooden car', ar: 'سيارة خشبية' },
    { en: 'Beech and maple, oiled, without a single screw.', ar: 'من الزان والقيقب، مزيتة ومن دون أي برغي.' },
  ],
  [
    'puzzle',
    60,
    0.6,
    { en: 'Puzzle, 200 pieces', ar: 'أحجية، 200 قطعة' },
    { en: 'A coast road, and the car that belongs on it.', ar: 'طريق ساحلي والسيارة التي تليق به.' },
  ],
];

/**
 * The order of these keys decides the thousands of the ids: accessories 1, apparel 2, leather 3,
 * travel 4 and children 5. A further category has to go last, or the ids of those behind it would
 * change. The type demands a list for each category.
 */
const rows: Record<Product['category'], Row[]> = { accessories, apparel, leather, travel, children };

/**
 * Numbers the rows and fills in what they left out. The roof box, at place 0 and index 0, becomes
 * 1001, and the jacket, first in the second list, becomes 2001. A list has room for 1000 rows; one
 * more would take the first id of the next category. Object.entries returns its keys as plain
 * strings, hence the cast back to a category. The default stock is a new object for each row, so
 * products that rely on it do not share one.
 */
const products: Product[] = Object.entries(rows).flatMap(([category, ofCategory], place) =>
  ofCategory.map(([picture, price, weight, name, about, details], index) => ({
    id: (place + 1) * 1000 + index + 1,
    category: category as Product['category'],
    ...{ picture, price, weight, name, about },
    reduced: details?.reduced ?? null,
    stock: details?.stock ?? { '': 15 },
    fits: details?.fits ?? null,
  })),
);
