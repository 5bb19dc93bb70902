/*
 * Keeps the two lists of interests, which share their first entry, and gives one of them in the
 * reader's language, narrowed on request to chosen ids.
 */
import { inLocale } from './localText.ts';
import { interestTexts } from './texts/interests.ts';

/** Chosen by those who don't tell their interests. It is the first of both kinds. */
const notShared = { id: 1, name: interestTexts.notShared };

export const generalInterests = [
  notShared,
  { id: 11, name: interestTexts.travel },
  { id: 12, name: interestTexts.golf },
  { id: 13, name: interestTexts.artAndDesign },
  { id: 14, name: interestTexts.fineDining },
  { id: 15, name: interestTexts.music },
  { id: 16, name: interestTexts.sailing },
  { id: 17, name: interestTexts.technology },
  { id: 18, name: interestTexts.family },
];

export const drivingInterests = [
  notShared,
  { id: 31, name: interestTexts.offRoad },
  { id: 32, name: interestTexts.trackDays },
  { id: 33, name: interestTexts.roadTrips },
  { id: 34, name: interestTexts.electric },
  { id: 35, name: interestTexts.city },
  { id: 36, name: interestTexts.desertCamps },
];

/**
 * Without "only" the whole list comes back unselected; with it, just the matching entries, all
 * selected, and an empty array gives none. General interests with only [1, 31] give entry 1, since
 * 31 stands in the other list.
 */
export const interestsIn = (locale: string, type: 'general' | 'drivingExperience', chosen: { only?: number[] } = {}) =>
  (type === 'general' ? generalInterests : drivingInterests)
    .filter(({ id }) => chosen.only?.includes(id) ?? true)
    .map(({ id, name }) => ({ id, name: inLocale(name, locale), type, isSelected: chosen.only !== undefined }));
