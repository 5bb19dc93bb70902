/*
 * Builds the warranty, the service plan and the extension offers of a vehicle, worded in the
 * requested language. Dates are reckoned from the handover date, and the offers come from one
 * small table. The offers for a single vehicle and the general list of levels both read that
 * table, so an edit to it changes both answers.
 */
import { countriesIn } from './countries.ts';
import { inLocale } from './localText.ts';
import { coverTexts } from './texts/cover.ts';

/** Vehicles of the newest year read how an extension works; older ones get offers. */
export const warrantyIn = (locale: string, { year, handoverDate }: { year: number; handoverDate: string }) => ({
  warranty_year: 5,
  terms_url: `/api/pages/warranty-terms?locale=${locale}`,
  extended_warranty_data: {
    message: inLocale(coverTexts.message, locale),
    url: `/api/pages/extended-warranty?locale=${locale}`,
    items:
      year < 2026
        ? offers.map(offer => ({
            id: offer.id,
            country_id: 1,
            start_date: yearsAfter(handoverDate, 5),
            coverage: inLocale(coverTexts[offer.level], locale),
            policy_duration: offer.months,
            mileage: offer.mileage,
          }))
        : [],
  },
});

interface PlannedVehicle {
  id: number;
  vin: string;
  handoverDate: string;
}

/**
 * The end date and the 60 months state the same five years, so they must change together. Vehicle
 * 7, handed over on 2024-11-20, gets plan 7007 with the number SP-7-26, ending on 2029-11-20.
 */
export const servicePlanIn = (locale: string, { id, vin, handoverDate }: PlannedVehicle) => ({
  id: 7000 + id,
  vin,
  number: `SP-${id}-26`,
  active: true,
  country_id: 1,
  car_id: id,
  asset_handover_date: handoverDate,
  start_date: handoverDate,
  end_date: yearsAfter(handoverDate, 5),
  months: 60,
  number_of_service: 5,
  mileage: 75000,
  country_name: countriesIn(locale).find(({ id }) => id === 1)?.name,
});

/**
 * A level has either a link or a content page: where contentId is set, the link is null.
 */
export const coverageLevelsIn = (locale: string) =>
  offers.map(({ id, level, contentId }) => ({
    id,
    name: inLocale(coverTexts[level], locale),
    key: level,
    link: contentId ? null : `/api/pages/extended-warranty?locale=${locale}`,
    order: id,
    image: null,
    content_id: contentId,
  }));

export const coverDurationsIn = (locale: string): string[] => {
  // Arabic could otherwise come with its own digits; `latn` keeps 12, 24 and 36 in Western ones.
  const months = { style: 'unit', unit: 'month', unitDisplay: 'long', numberingSystem: 'latn' } as const;
  // Node knows the months of another Kurdish than ours.
  return [12, 24, 36].map(count =>
    locale === 'ku' ? `${count} مانگ` : new Intl.NumberFormat(locale, months).format(count),
  );
};

const offers = [
  { id: 1, level: 'essential', months: '12', mileage: 100000, contentId: null },
  { id: 2, level: 'complete', months: '24', mileage: 150000, contentId: 502 },
] as const;

/**
 * Works on the text alone, so no time zone can shift the day. The first four characters must be
 * the year.
 */
const yearsAfter = (day: string, years: number): string => `${Number(day.slice(0, 4)) + years}${day.slice(4)}`;
