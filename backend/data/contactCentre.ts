/*
 * Builds the contact details for a country's owners, and the chat entry. contactCentreIn joins the
 * phone and email from the country list, an address from the branches and hours arranged around
 * the rest day; chatIn just fills the brand into a message and a link.
 */
import { branchesIn, restDayOf, weekDaysIn } from './branches.ts';
import { type Brand, brandNames } from './brand.ts';
import { countriesIn } from './countries.ts';
import { inLocale } from './localText.ts';
import { contactCentreTexts as texts } from './texts/contactCentre.ts';

/** How the owners of a country reach the importer. Their nearest branch is where letters go. */
export function contactCentreIn(locale: string, brand: Brand, countryId: number) {
  const country = countriesIn(locale).find(({ id }) => id === countryId);
  const care = country?.contact.find(({ code }) => code === 'care');
  // An unknown country still gets an object with both keys, each null.
  if (!country || !care) return { client_care: null, rsa: null };
  const nameOf = weekDaysIn(locale);
  // Splits the hours into two rows: for the Emirates, Monday to Saturday 08:00 – 20:00, then
  // Sunday 10:00 – 16:00.
  const rest = restDayOf(countryId);
  return {
    client_care: {
      title: inLocale(texts.care, locale).replace('{brand}', brandNames[brand]),
      description: inLocale(texts.careText, locale),
      call: care.phones[0],
      email: care.emails[0],
      address: branchesIn(locale, brand, countryId, [0, 0], 0)[0]?.street ?? null,
      opening_hours: [
        { title: `${nameOf(rest + 1)} – ${nameOf(rest + 6)}`, time: '08:00 – 20:00' },
        { title: nameOf(rest), time: '10:00 – 16:00' },
      ],
    },
    rsa:
      country.rsa === 'disable'
        ? null
        : { title: inLocale(texts.roadside, locale), description: inLocale(texts.roadsideText, locale), icon: '' },
  };
}

export const chatIn = (locale: string, brand: Brand, familyId: number) => ({
  id: familyId,
  message: inLocale(texts.chat, locale).replace('{brand}', brandNames[brand]),
  link: `https://chat.example.com/${brand}`,
  family: null,
});
