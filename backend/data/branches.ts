/*
 * Turns the stored sites into the app's branch replies. A list joins a country's own sites with
 * generated ones, sorts them by distance and then formats them through siteIn; a single branch is
 * found by siteById and takes the same last step, so both have the same shape. Opening hours come
 * from hoursIn, which depends on the country's rest day and the language. Generated sites are not
 * stored but computed afresh from country and index.
 */
import { type BranchSite, branchSites, type Department, type Position } from './branchSites.ts';
import { type Brand, brandNames } from './brand.ts';
import { countryById } from './countries.ts';
import { inLocale } from './localText.ts';

/** The nearest first. */
export const branchesIn = (locale: string, brand: Brand, countryId: number, from: Position, extra: number) =>
  [...(branchSites[countryId] ?? []), ...extraSites(countryId, extra)]
    .toSorted((one, other) => distance(from, one.at) - distance(from, other.at))
    .map(site => siteIn(locale, brand, countryId, site));

/** In kilometres. */
export function distance([latitude, longitude]: Position, [otherLatitude, otherLongitude]: Position): number {
  // A degree of longitude shrinks with the cosine of the latitude: it spans about 111.2 km at the
  // equator and half of that, 55.6 km, at 60° north. Taking the mean latitude gives the same
  // distance in both directions.
  const width = Math.cos((((latitude + otherLatitude) / 2) * Math.PI) / 180);
  return 111.2 * Math.hypot(latitude - otherLatitude, (longitude - otherLongitude) * width);
}

/**
 * For 5002 it generates three sites and takes the last, whose id is 5000 + 2. This finds the same
 * site as a longer list would show, because a generated site depends on its index and not on how
 * many are asked for.
 */
export const siteById = (countryId: number, id: number): BranchSite | undefined =>
  id >= firstExtraId
    ? extraSites(countryId, id - firstExtraId + 1).at(-1)
    : branchSites[countryId]?.find(site => site.id === id);

/** What the bookings of a branch are called by the retailer's own system. */
export const retailerNumberOf = ({ id, isOffline }: BranchSite): number | null => (isOffline ? null : 70_000 + id);

export const phoneOf = (countryId: number, id: number): string =>
  `+${countryById(countryId)?.dialling}555${String(id).padStart(4, '0')}`;

/** For requests that don't say in which country the branch is. */
export function branchNameOf(brand: Brand, id: number): string | undefined {
  const countries = Object.keys(branchSites).map(Number);
  return countries.map(countryId => branchIn('en', brand, countryId, id)?.name).find(Boolean);
}

/** None when the country has no branch with this number. */
export function branchIn(locale: string, brand: Brand, countryId: number, id: number) {
  const site = siteById(countryId, id);
  return site ? siteIn(locale, brand, countryId, site) : null;
}

function siteIn(locale: string, brand: Brand, countryId: number, site: BranchSite) {
  const { id, city, district = city, street, at, departments = ['showroom', 'service', 'parts'] } = site;
  const hours = hoursIn(locale, countryId);
  const ofDepartments = <Value>(value: (department: Department) => Value) =>
    Object.fromEntries(departments.map(department => [department, value(department)]));
  return {
    id,
    email: `branch${id}@${brand}.example.com`,
    phone: phoneOf(countryId, id),
    url: `${brand}.example.com/branches/${id}`,
    city: inLocale(city, locale),
    street: `${inLocale(street, locale)}${commaIn(locale)} ${inLocale(city, locale)}`,
    business_hours: ofDepartments(department => hours[department].text),
    categories: departments,
    working_hours: ofDepartments(department => hours[department].days),
    retailer_id: retailerNumberOf(site)?.toString() ?? null,
    cxp_id: site.takesNoRequests ? null : `CXP-${id}`,
    service_center_email: departments.includes('service') ? `service${id}@${brand}.example.com` : null,
    name: `${brandNames[brand]} ${inLocale(district, locale)}`,
    location: { latitude: at[0], longitude: at[1] },
  };
}

/**
 * Starts with Sunday at index 0, because hoursIn compares the index with the number from
 * restDayOf.
 */
const weekDays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];
const opening = { showroom: ['09:00', '21:00'], service: ['08:00', '18:00'], parts: ['08:00', '17:00'] } as const;

const commaIn = (locale: string): string => (locale === 'ar' || locale === 'ku' ? '،' : ',');

/** Each country rests on one day: the Emirates and those further north on Sunday, the others on Friday. */
export const restDayOf = (countryId: number): number => (countryId === 1 || countryId >= 11 ? 0 : 5);

/** Names days, from 0 for Sunday on. */
export function weekDaysIn(locale: string): (day: number) => string {
  // The time zone has to match Date.UTC below: in a zone west of it, midnight would fall on the
  // day before and each name would be one day off.
  const days = new Intl.DateTimeFormat([locale === 'ku' ? 'ckb' : locale, 'en'], { weekday: 'short', timeZone: 'UTC' });
  // The fourth of January 1970 was a Sunday.
  return day => days.format(Date.UTC(1970, 0, 4 + (day % 7)));
}

function hoursIn(locale: string, countryId: number) {
  const rest = restDayOf(countryId);
  const nameOf = weekDaysIn(locale);
  const hoursOf = (department: Department) => {
    const [from, to] = opening[department];
    // The working week runs from the day after the rest day to the day before it. With rest 5
    // these are days 6 and 11, and 11 % 7 = 4, so Saturday to Thursday.
    return {
      text: `${nameOf(rest + 1)} – ${nameOf(rest + 6)}${commaIn(locale)} ${from} – ${to}`,
      days: Object.fromEntries(weekDays.map((name, day) => [name, day === rest ? null : `${from} to ${to}`])),
    };
  };
  return { showroom: hoursOf('showroom'), service: hoursOf('service'), parts: hoursOf('parts') };
}

const firstExtraId = 5000;

/** For trying how the app copes with many: along the way from each branch to the next. */
function extraSites(countryId: number, count: number): BranchSite[] {
  const own = branchSites[countryId] ?? [];
  // Zero for a country without sites, where index % 0 would be NaN and there would be no site to
  // start from.
  return Array.from({ length: own.length && count }, (_, index) => {
    const from = own[index % own.length] as BranchSite;
    const to = own[(index + 1) % own.length] as BranchSite;
    // The fraction jumps about between 0 and 1 (0.618, 0.236, 0.854), so that sites between the
    // same two branches spread out. With a single own site both ends coincide, and its extras all
    // share its position.
    const part = ((index + 1) * 0.618) % 1;
    const between = (axis: 0 | 1) => from.at[axis] + (to.at[axis] - from.at[axis]) * part;
    return { ...from, id: firstExtraId + index, district: { en: `Branch ${index + 1}` }, at: [between(0), between(1)] };
  });
}
