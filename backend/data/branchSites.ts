/*
 * Holds the branch network as plain data: for each country id, a list of sites with names in
 * several languages, coordinates and a few flags. Nothing here picks a language; branches.ts looks
 * the sites up, sorts them by distance and turns them into replies, filling in defaults for what a
 * site leaves out. City names live in one shared table, so branches in the same city refer to the
 * same object. The order within a country counts too, because generated sites are placed between
 * one entry and the next, with the last followed by the first.
 */
import type { LocalText } from './localText.ts';

/** A name in the languages that write it in their own way. */
type Name = Partial<LocalText> & { en: string };
/**
 * Each value is also a key of the opening hours in branches.ts, so a new department needs hours
 * there as well as a place in siteIn's default list. 'service' has a further effect: only sites
 * with that department get a service email address, so site 103, a showroom alone, gets null.
 */
export type Department = 'showroom' | 'service' | 'parts';
/**
 * Decimal degrees, latitude first, with north and east positive: Casablanca is [33.5986, -7.5424]
 * because it lies west of Greenwich. Swapping the two still compiles, since both are numbers, but
 * it would misplace the branch and upset the order by distance, which scales longitude by the
 * cosine of the latitude.
 */
export type Position = readonly [latitude: number, longitude: number];

/**
 * One site as it is written down, before a language or brand is applied. Generated sites are
 * copies of such a record with a new id, district and position, so a property added here is
 * inherited by them unless extraSites overrides it. The optional flags can only be true: leaving
 * one out is the way to say no.
 */
export interface BranchSite {
  /**
   * Built as country id times 100 plus a running number: the first in country 14 is 14 × 100 + 1 =
   * 1401. It must be unique across countries, as branchNameOf searches them all and takes the
   * first match, and must stay below 5000, from where siteById treats ids as generated. Email,
   * phone and retailer number are derived from it, so changing an id changes those too: 101 gives
   * retailer number 70101.
   */
  id: number;
  /**
   * Appears twice in a reply: on its own, and after the street and a comma. When the district is
   * missing it also completes the branch's name, so two sites of one city need districts to be
   * told apart; 101 and 102 are both in Dubai and differ by Al Quoz and Deira.
   */
  city: Name;
  /** Without one it bears the name of its city. */
  district?: Name;
  /**
   * Leaves out the city, which siteIn appends: 'Sheikh Zayed Road' becomes 'Sheikh Zayed Road,
   * Dubai' in English. Writing the city here too would show it twice. The comma depends on the
   * locale, so none belongs at the end of this text.
   */
  street: Name;
  /**
   * Decides the place in the list, since branchesIn sorts by the distance between this and the
   * given point, and is sent on as the location. Generated sites lie on the straight line, in
   * degrees, between this point and that of the next site.
   */
  at: Position;
  /** All unless said otherwise. */
  departments?: readonly Department[];
  /** Is called back by the branch, which takes no bookings online. */
  isOffline?: true;
  /**
   * Makes siteIn send null as cxp_id, where other sites get one made from their id, such as
   * CXP-101. It is separate from isOffline, which removes the retailer number instead: 107 is
   * offline and still has a cxp_id, while 108 sets both flags and has neither.
   */
  takesNoRequests?: true;
}

/**
 * The satisfies clause checks each entry against Name, so a city without an English name fails to
 * compile, yet it keeps the exact keys, so a mistyped city below fails as well. Other languages
 * are given just where listed: Tbilisi has Georgian and Russian but no Arabic. The objects are
 * shared between sites, so altering one at run time would alter each branch of that city.
 */
const cities = {
  dubai: { en: 'Dubai', ar: 'دبي', ru: 'Дубай', fr: 'Dubaï' },
  abuDhabi: { en: 'Abu Dhabi', ar: 'أبوظبي', ru: 'Абу-Даби', fr: 'Abou Dabi' },
  alAin: { en: 'Al Ain', ar: 'العين' },
  sharjah: { en: 'Sharjah', ar: 'الشارقة' },
  rasAlKhaimah: { en: 'Ras Al Khaimah', ar: 'رأس الخيمة' },
  fujairah: { en: 'Fujairah', ar: 'الفجيرة' },
  riyadh: { en: 'Riyadh', ar: 'الرياض', fr: 'Riyad' },
  jeddah: { en: 'Jeddah', ar: 'جدة', fr: 'Djeddah' },
  dammam: { en: 'Dammam', ar: 'الدمام' },
  madinah: { en: 'Madinah', ar: 'المدينة المنورة', fr: 'Médine' },
  tabuk: { en: 'Tabuk', ar: 'تبوك' },
  khamisMushait: { en: 'Khamis Mushait', ar: 'خميس مشيط' },
  doha: { en: 'Doha', ar: 'الدوحة' },
  alKhor: { en: 'Al Khor', ar: 'الخور' },
  kuwaitCity: { en: 'Kuwait City', ar: 'مدينة الكويت', fr: 'Koweït' },
  alAhmadi: { en: 'Al Ahmadi', ar: 'الأحمدي' },
  manama: { en: 'Manama', ar: 'المنامة' },
  muscat: { en: 'Muscat', ar: 'مسقط', fr: 'Mascate' },
  sohar: { en: 'Sohar', ar: 'صحار' },
  salalah: { en: 'Salalah', ar: 'صلالة' },
  amman: { en: 'Amman', ar: 'عمّان' },
  aqaba: { en: 'Aqaba', ar: 'العقبة' },
  beirut: { en: 'Beirut', ar: 'بيروت', fr: 'Beyrouth' },
  baghdad: { en: 'Baghdad', ar: 'بغداد', ku: 'بەغدا', fr: 'Bagdad' },
  erbil: { en: 'Erbil', ar: 'أربيل', ku: 'هەولێر' },
  cairo: { en: 'Cairo', ar: 'القاهرة', fr: 'Le Caire' },
  alexandria: { en: 'Alexandria', ar: 'الإسكندرية', fr: 'Alexandrie' },
  casablanca: { en: 'Casablanca', ar: 'الدار البيضاء' },
  rabat: { en: 'Rabat', ar: 'الرباط' },
  marrakesh: { en: 'Marrakesh', ar: 'مراكش', fr: 'Marrakech' },
  agadir: { en: 'Agadir', ar: 'أكادير' },
  tbilisi: { en: 'Tbilisi', ka: 'თბილისი', ru: 'Тбилиси' },
  batumi: { en: 'Batumi', ka: 'ბათუმი', ru: 'Батуми' },
  yerevan: { en: 'Yerevan', hy: 'Երևան', ru: 'Ереван', fr: 'Erevan' },
  baku: { en: 'Baku', az: 'Bakı', ru: 'Баку', fr: 'Bakou' },
} satisfies Record<string, Name>;

/** By the id of their country. Kazakhstan has none. */
export const branchSites: Readonly<Record<number, readonly BranchSite[]>> = {
  1: [
    {
      id: 101,
      city: cities.dubai,
      district: { en: 'Al Quoz', ar: 'القوز' },
      street: { en: 'Sheikh Zayed Road', ar: 'شارع الشيخ زايد' },
      at: [25.1389, 55.2256],
    },
    {
      id: 102,
      city: cities.dubai,
      district: { en: 'Deira', ar: 'ديرة' },
      street: { en: 'Airport Road', ar: 'شارع المطار' },
      at: [25.2523, 55.3392],
      isOffline: true,
    },
    {
      id: 103,
      city: cities.dubai,
      district: { en: 'Festival City', ar: 'فستيفال سيتي' },
      street: { en: 'Crescent Drive', ar: 'طريق الهلال' },
      at: [25.2178, 55.3617],
      departments: ['showroom'],
    },
    {
      id: 104,
      city: cities.abuDhabi,
      district: { en: 'Airport Road', ar: 'شارع المطار' },
      street: { en: 'Sheikh Rashid Street', ar: 'شارع الشيخ راشد' },
      at: [24.4373, 54.4063],
      departments: ['showroom', 'parts'],
    },
    {
      id: 105,
      city: cities.abuDhabi,
      district: { en: 'Mussafah', ar: 'مصفح' },
      street: { en: 'Street 16, M-10', ar: 'شارع 16، م-10' },
      at: [24.3629, 54.4967],
      departments: ['service', 'parts'],
    },
    {
      id: 106,
      city: cities.alAin,
      street: { en: 'Khalid Bin Sultan Street', ar: 'شارع خالد بن سلطان' },
      at: [24.2075, 55.7447],
    },
    {
      id: 107,
      city: cities.sharjah,
      street: { en: 'King Faisal Street', ar: 'شارع الملك فيصل' },
      at: [25.3385, 55.4121],
      isOffline: true,
    },
    {
      id: 108,
      city: cities.rasAlKhaimah,
      street: { en: 'Khuzam Road', ar: 'شارع خزام' },
      at: [25.7612, 55.9437],
      isOffline: true,
      takesNoRequests: true,
    },
    {
      id: 109,
      city: cities.fujairah,
      street: { en: 'Hamad Bin Abdullah Road', ar: 'شارع حمد بن عبدالله' },
      at: [25.1264, 56.3194],
      departments: ['showroom', 'service'],
    },
  ],
  2: [
    {
      id: 201,
      city: cities.riyadh,
      district: { en: 'Al Olaya', ar: 'العليا' },
      street: { en: 'King Fahd Road', ar: 'طريق الملك فهد' },
      at: [24.6958, 46.6836],
    },
    {
      id: 202,
      city: cities.riyadh,
      district: { en: 'As Sulay', ar: 'السلي' },
      street: { en: 'Haroun Ar Rashid Road', ar: 'طريق هارون الرشيد' },
      at: [24.6684, 46.8479],
      departments: ['service', 'parts'],
    },
    { id: 203, city: cities.jeddah, street: { en: 'Al Madinah Road', ar: 'طريق المدينة' }, at: [21.5813, 39.1817] },
    {
      id: 204,
      city: cities.dammam,
      street: { en: 'King Saud Street', ar: 'شارع الملك سعود' },
      at: [26.4083, 50.0756],
      isOffline: true,
    },
    {
      id: 205,
      city: cities.madinah,
      street: { en: 'King Abdullah Road', ar: 'طريق الملك عبدالله' },
      at: [24.4684, 39.6114],
    },
    {
      id: 206,
      city: cities.tabuk,
      street: { en: 'Prince Fahd Road', ar: 'طريق الأمير فهد' },
      at: [28.3992, 36.5711],
      departments: ['showroom'],
    },
    {
      id: 207,
      city: cities.khamisMushait,
      street: { en: 'Airport Road', ar: 'طريق المطار' },
      at: [18.3063, 42.7291],
      isOffline: true,
    },
  ],
  3: [
    {
      id: 301,
      city: cities.doha,
      district: { en: 'Salwa Road', ar: 'طريق سلوى' },
      street: { en: 'Salwa Road', ar: 'طريق سلوى' },
      at: [25.2563, 51.4826],
    },
    {
      id: 302,
      city: cities.alKhor,
      street: { en: 'Al Corniche Street', ar: 'شارع الكورنيش' },
      at: [25.6783, 51.4917],
      departments: ['service', 'parts'],
      isOffline: true,
    },
  ],
  4: [
    {
      id: 401,
      city: cities.kuwaitCity,
      district: { en: 'Al Rai', ar: 'الري' },
      street: { en: 'Ghazali Road', ar: 'شارع الغزالي' },
      at: [29.3083, 47.9428],
    },
    {
      id: 402,
      city: cities.alAhmadi,
      street: { en: 'Middle 7th Street', ar: 'الشارع السابع الأوسط' },
      at: [29.0864, 48.0693],
      isOffline: true,
    },
  ],
  5: [
    {
      id: 501,
      city: cities.manama,
      district: { en: 'Isa Town', ar: 'مدينة عيسى' },
      street: { en: 'Al Quds Avenue', ar: 'شارع القدس' },
      at: [26.1736, 50.5478],
    },
  ],
  6: [
    {
      id: 601,
      city: cities.muscat,
      district: { en: 'Ghala', ar: 'غلا' },
      street: { en: 'Sultan Qaboos Street', ar: 'شارع السلطان قابوس' },
      at: [23.5714, 58.3662],
    },
    {
      id: 602,
      city: cities.sohar,
      street: { en: 'Al Nahdah Street', ar: 'شارع النهضة' },
      at: [24.3376, 56.7133],
      isOffline: true,
    },
    {
      id: 603,
      city: cities.salalah,
      street: { en: 'Al Rubat Street', ar: 'شارع الرباط' },
      at: [17.0245, 54.0836],
      departments: ['showroom', 'service'],
      isOffline: true,
    },
  ],
  7: [
    {
      id: 701,
      city: cities.amman,
      district: { en: 'Mecca Street', ar: 'شارع مكة' },
      street: { en: 'Mecca Street', ar: 'شارع مكة' },
      at: [31.9742, 35.8523],
    },
    {
      id: 702,
      city: cities.amman,
      district: { en: 'Bayader', ar: 'البيادر' },
      street: { en: 'Industrial Street', ar: 'شارع الصناعة' },
      at: [31.9514, 35.8336],
      departments: ['service', 'parts'],
      isOffline: true,
    },
    {
      id: 703,
      city: cities.aqaba,
      street: { en: 'King Hussein Street', ar: 'شارع الملك حسين' },
      at: [29.5446, 35.0164],
      isOffline: true,
    },
  ],
  8: [
    {
      id: 801,
      city: cities.beirut,
      district: { en: 'Dora', ar: 'الدورة' },
      street: { en: 'Dora Highway', ar: 'أوتوستراد الدورة' },
      at: [33.8936, 35.5557],
      isOffline: true,
    },
  ],
  9: [
    {
      id: 901,
      city: cities.baghdad,
      district: { en: 'Karrada', ar: 'الكرادة', ku: 'کەرادە' },
      street: { en: 'Karrada Street', ar: 'شارع الكرادة', ku: 'شەقامی کەرادە' },
      at: [33.3063, 44.4262],
      isOffline: true,
    },
    {
      id: 902,
      city: cities.erbil,
      street: { en: '60 Metre Street', ar: 'شارع 60 متر', ku: 'شەقامی ٦٠ مەتری' },
      at: [36.1783, 44.0093],
    },
  ],
  10: [
    {
      id: 1001,
      city: cities.cairo,
      district: { en: 'Nasr City', ar: 'مدينة نصر' },
      street: { en: 'El Nasr Road', ar: 'طريق النصر' },
      at: [30.0563, 31.3451],
    },
    {
      id: 1002,
      city: cities.cairo,
      district: { en: '6th of October', ar: 'السادس من أكتوبر' },
      street: { en: 'Central Axis', ar: 'المحور المركزي' },
      at: [29.9722, 30.9446],
      departments: ['service', 'parts'],
      isOffline: true,
    },
    {
      id: 1003,
      city: cities.alexandria,
      district: { en: 'Smouha', ar: 'سموحة' },
      street: { en: 'Victor Emmanuel Street', ar: 'شارع فيكتور عمانويل' },
      at: [31.2093, 29.9465],
      isOffline: true,
    },
  ],
  11: [
    {
      id: 1101,
      city: cities.casablanca,
      district: { en: 'Aïn Sebaâ', ar: 'عين السبع' },
      street: { en: 'Boulevard Moulay Slimane', ar: 'شارع مولاي سليمان' },
      at: [33.5986, -7.5424],
    },
    {
      id: 1102,
      city: cities.rabat,
      district: { en: 'Agdal', ar: 'أكدال' },
      street: { en: 'Avenue Hassan II', ar: 'شارع الحسن الثاني' },
      at: [33.9942, -6.8486],
      departments: ['showroom'],
      isOffline: true,
    },
    {
      id: 1103,
      city: cities.marrakesh,
      street: { en: 'Safi Road', ar: 'طريق آسفي', fr: 'Route de Safi' },
      at: [31.6613, -8.0247],
    },
    {
      id: 1104,
      city: cities.agadir,
      street: { en: 'Avenue Al Mouqawama', ar: 'شارع المقاومة' },
      at: [30.4133, -9.5694],
      isOffline: true,
    },
  ],
  12: [
    {
      id: 1201,
      city: cities.tbilisi,
      district: { en: 'Dighomi', ka: 'დიღომი', ru: 'Дигоми' },
      street: { en: 'Beliashvili Street', ka: 'ბელიაშვილის ქუჩა', ru: 'Улица Белиашвили' },
      at: [41.7643, 44.7694],
    },
    {
      id: 1202,
      city: cities.batumi,
      street: { en: 'Leonidze Street', ka: 'ლეონიძის ქუჩა', ru: 'Улица Леонидзе' },
      at: [41.6283, 41.6394],
      isOffline: true,
    },
  ],
  13: [
    {
      id: 1301,
      city: cities.yerevan,
      district: { en: 'Arabkir', hy: 'Արաբկիր', ru: 'Арабкир' },
      street: { en: 'Komitas Avenue', hy: 'Կոմիտասի պողոտա', ru: 'Проспект Комитаса' },
      at: [40.2063, 44.5046],
      isOffline: true,
    },
  ],
  14: [
    {
      id: 1401,
      city: cities.baku,
      district: { en: 'Khatai', az: 'Xətai', ru: 'Хатаи' },
      street: { en: 'Babek Avenue', az: 'Babək prospekti', ru: 'Проспект Бабека' },
      at: [40.3834, 49.8936],
      isOffline: true,
    },
  ],
};
