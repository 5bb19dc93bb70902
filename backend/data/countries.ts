/** The countries that the importer serves, named in the language of whoever asks. */
export const countriesIn = (locale: string) => {
  // Created once here and used for each row, rather than building a new Intl.DisplayNames per
  // country.
  const nameOf = countryNamesIn(locale);
  return countries.map(({ id, code, iso3, dialling, digits, buyOnline, roadside }) => ({
    id,
    code,
    name: nameOf(code),
    phone_digits_length: digits,
    flag_url: `/api/pictures/flags/${code.toLowerCase()}.svg`,
    new_vehicle_url: buyOnline ? `${storeOf(code)}/new/` : null,
    approved_url: buyOnline ? `${storeOf(code)}/approved/` : null,
    phone_codes: [dialling],
    buy_online: buyOnline,
    contact: [
      { code: 'care', phones: [`+${dialling}5550100`], emails: [`care.${code.toLowerCase()}@example.com`] },
      { code: 'RSA', phones: [`+${dialling}5550199`], emails: [`roadside.${code.toLowerCase()}@example.com`] },
    ],
    rsa: roadside,
    iso3_code: iso3,
    whats_app: buyOnline,
  }));
};

/** Names countries by their code. */
export function countryNamesIn(locale: string): (code: string) => string {
  // The app's "ku" is Central Kurdish, which the language tables call "ckb".
  const names = new Intl.DisplayNames([locale === 'ku' ? 'ckb' : locale, 'en'], { type: 'region' });
  // Intl.DisplayNames hands back the code itself when it knows no name; the fallback covers the
  // undefined that its type allows. A malformed code throws a RangeError instead.
  return code => names.of(code) ?? code;
}

/**
 * The path ends in "en" whatever the locale: AE gives /api/pages/store/ae/en, to which countriesIn
 * adds /new/ or /approved/.
 */
const storeOf = (code: string) => `/api/pages/store/${code.toLowerCase()}/en`;

/**
 * Gives the raw row, without a translated name or URLs, or undefined for an unknown id. phoneOf
 * needs just its dialling code.
 */
export const countryById = (id: number) => countries.find(country => country.id === id);

/**
 * Gives the positional values of the table their property names. It has to stand above the table,
 * which calls it while the module loads; a const used before its declaration would throw.
 */
const country = (
  id: number,
  code: string,
  iso3: string,
  dialling: string,
  digits: number,
  buyOnline: boolean,
  roadside: 'yes' | 'no' | 'disable',
) => ({ id, code, iso3, dialling, digits, buyOnline, roadside });

/**
 * The ids are the keys of branchSites and also steer restDayOf, which puts 1 and everything from
 * 11 on in the Sunday group, so renumbering a country would move its branches and its rest day.
 * Dialling codes are written without the plus, which is added where a phone number is put
 * together.
 */
const countries = [
  country(1, 'AE', 'ARE', '971', 9, true, 'yes'),
  country(2, 'SA', 'SAU', '966', 9, true, 'yes'),
  country(3, 'QA', 'QAT', '974', 8, true, 'yes'),
  country(4, 'KW', 'KWT', '965', 8, true, 'yes'),
  country(5, 'BH', 'BHR', '973', 8, true, 'yes'),
  country(6, 'OM', 'OMN', '968', 8, true, 'yes'),
  country(7, 'JO', 'JOR', '962', 9, false, 'yes'),
  country(8, 'LB', 'LBN', '961', 8, false, 'no'),
  country(9, 'IQ', 'IRQ', '964', 10, false, 'no'),
  country(10, 'EG', 'EGY', '20', 10, false, 'yes'),
  country(11, 'MA', 'MAR', '212', 9, false, 'yes'),
  country(12, 'GE', 'GEO', '995', 9, false, 'no'),
  country(13, 'AM', 'ARM', '374', 8, false, 'no'),
  country(14, 'AZ', 'AZE', '994', 9, false, 'no'),
  country(15, 'KZ', 'KAZ', '7', 10, false, 'disable'),
];
