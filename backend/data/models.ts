/*
 * Holds the catalogue of models and their families and shapes it for the app. Models point to
 * families by id, and names, pictures and manual addresses derive from the two tables at the end.
 * The functions above read these tables only when called, so their place in the file does no harm.
 * Texts are translated at that moment, while videos and featured apps come from their own modules.
 */
import type { Brand } from './brand.ts';
import { featuredAppsIn } from './featuredApps.ts';
import { inLocale } from './localText.ts';
import { vehicleTexts } from './texts/vehicles.ts';
import { modelVideosIn } from './videos.ts';

export interface Model {
  id: number;
  brand: Brand;
  /** The first brand has no families. */
  familyId: number | null;
  /**
   * Becomes part of the addresses of the picture and the manuals without encoding, so keep to
   * lower-case letters, digits and hyphens.
   */
  key: string;
  name: string;
  year: number;
  isElectric: boolean;
}

/**
 * A brand without families gets an empty list.
 */
export const familiesIn = (locale: string, brand: Brand) =>
  families
    .filter(family => family.brand === brand)
    .map(({ id, name, key }) => ({
      id,
      name,
      image: `/api/pictures/families/${key}.svg`,
      description: inLocale(vehicleTexts[key], locale),
      online_store_family_name: key,
      key: name,
    }));

export const modelsOf = (brand: Brand): Model[] => models.filter(model => model.brand === brand);

/**
 * Null and unknown ids both give undefined.
 */
export const modelById = (id: number | null): Model | undefined => models.find(model => model.id === id);

/** A new number always stands for the same model. */
export function modelByChassisNumber(brand: Brand, vin: string): Model {
  const candidates = modelsOf(brand);
  // The order of the letters doesn't count, and an empty number sums to 0, which picks the first
  // model.
  const sum = [...vin].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  // "AB1" sums to 65 + 66 + 49 = 180; with seven candidates 180 % 7 = 5, the sixth, model 302.
  // Adding, removing or moving a model of the brand therefore changes what existing numbers stand
  // for. The cast holds as long as the brand has at least one model.
  return candidates[sum % candidates.length] as Model;
}

/**
 * Null for an unknown model and for one without a family, since no family has a null id.
 */
export const familyOf = (modelId: number): string | null =>
  families.find(({ id }) => id === modelById(modelId)?.familyId)?.family ?? null;

export const modelIn = (locale: string, model: Model) => {
  const picture = `/api/pictures/models/${model.key}.svg`;
  const manual = (part: string) => `/api/pages/manuals/${model.key}/${part}?locale=${locale}`;
  return {
    id: model.id,
    name: model.name,
    year: model.year,
    family: familyOf(model.id),
    family_id: model.familyId,
    images: {
      iphone_3x: picture,
      iphone_2x: picture,
      ipad: picture,
      android_phone: picture,
      android_tablet: picture,
      android_tablet_portrait: picture,
    },
    file_title: inLocale(vehicleTexts.manual, locale),
    car_manual: manual('manual'),
    quick_start_guide_url: manual('quick-start'),
    handbook: manual('handbook'),
    videos: modelVideosIn(locale, model),
    featured_apps: featuredAppsIn(locale, model),
  };
};

const families = [
  { id: 1, brand: 'quenmoor', name: 'Stratavale', family: 'Stratavale', key: 'stratavale' },
  { id: 2, brand: 'quenmoor', name: 'Tiravon', family: 'Tiravon', key: 'tiravon' },
  { id: 3, brand: 'quenmoor', name: 'Bastrel', family: 'Bastrel', key: 'bastrel' },
  { id: 4, brand: 'quenmoor', name: 'Quenmoor', family: 'quenmoor', key: 'quenmoor' },
] as const;

/**
 * The brand follows from the family: null means the brand that has none.
 */
const model = (
  id: number,
  familyId: number | null,
  key: string,
  name: string,
  year: number,
  power: 'petrol' | 'electric' = 'petrol',
): Model => ({
  id,
  familyId,
  key,
  name,
  year,
  brand: familyId === null ? 'vesmar' : 'quenmoor',
  isElectric: power === 'electric',
});

const models = [
  model(101, 1, 'stratavale-90', 'Stratavale 90', 2026),
  model(102, 1, 'stratavale-e', 'Stratavale E', 2026, 'electric'),
  model(201, 2, 'tiravon-s', 'Tiravon S', 2025),
  model(202, 2, 'tiravon-e', 'Tiravon E', 2026, 'electric'),
  model(301, 3, 'bastrel-trail', 'Bastrel Trail', 2025),
  model(302, 3, 'bastrel-long', 'Bastrel Long', 2026),
  model(401, 4, 'quenmoor-one', 'Quenmoor One', 2026, 'electric'),
  model(501, null, 'talven', 'Vesmar Talven', 2026),
  model(502, null, 'aurin', 'Vesmar Aurin', 2025),
  model(503, null, 'corvane', 'Vesmar Corvane', 2025),
  model(504, null, 'ilyra', 'Vesmar Ilyra', 2026, 'electric'),
];
