/*
 * Turns fixed tables of service types, services and mobility choices into lists in the caller's
 * language. The tables hold keys and flags, and serviceTypesIn and mobilityOptionsIn look up the
 * texts by those keys and build new objects on each call. Service ids are not stored but follow
 * from the order of the rows.
 */
import type { Brand } from './brand.ts';
import { inLocale } from './localText.ts';
import { mobilityTexts, serviceTexts, serviceTypeTexts } from './texts/services.ts';

export type Service = keyof typeof serviceTexts;

interface ServiceType {
  key: keyof typeof serviceTypeTexts;
  kind: 'mileage' | 'list';
  services: Service[];
  picture: string;
  takesPhotos: boolean;
}

const serviceTypes: ServiceType[] = [
  { key: 'periodic_service', kind: 'mileage', services: ['maintenance', 'oil'], picture: 'new', takesPhotos: false },
  {
    key: 'repair',
    kind: 'list',
    services: ['tyres', 'brakes', 'cooling', 'other'],
    picture: 'accessories',
    takesPhotos: true,
  },
  { key: 'body_and_paint', kind: 'list', services: ['paint', 'windscreen'], picture: 'approved', takesPhotos: true },
];

/**
 * Object.hasOwn looks at own keys only, so an inherited name such as 'toString' is refused.
 */
export const isService = (id: string): id is Service => Object.hasOwn(serviceTexts, id);

/**
 * Ids come from positions: 'repair' at index 1 gets id 32 and order 2, and its 'cooling' at place
 * 2 gets (31 + 1) * 10 + 2 = 322. Reordering rows changes ids, and an eleventh service in one row
 * would take the first id of the next type.
 */
export const serviceTypesIn = (locale: string, brand: Brand) =>
  serviceTypes.map(({ key, kind, services, picture, takesPhotos }, index) => ({
    id: 31 + index,
    sub_list_type: kind,
    name: inLocale(serviceTypeTexts[key].name, locale),
    description: inLocale(serviceTypeTexts[key].description, locale),
    key,
    order: index + 1,
    icon_url: `/api/pictures/store/${brand}/${picture}`,
    require_attachment: takesPhotos,
    recommended_services: services.map((service, place) => ({
      id: (31 + index) * 10 + place,
      name: service,
      description: inLocale(serviceTexts[service], locale),
      product_id: service,
      is_periodic_maintenance: service === 'maintenance',
      require_additional_info: service === 'other',
    })),
  }));

/**
 * The const assertion keeps each key a literal instead of a plain string, so it can index
 * mobilityTexts by name.
 */
export const mobilityOptions = [
  { id: 51, key: 'wait', needsAddress: false },
  { id: 52, key: 'pickUp', needsAddress: true },
  { id: 53, key: 'courtesyCar', needsAddress: false },
] as const;

export const mobilityOptionsIn = (locale: string) =>
  mobilityOptions.map(({ id, key, needsAddress }) => ({
    id,
    name: inLocale(mobilityTexts[key].name, locale),
    description: inLocale(mobilityTexts[key].description, locale),
    address_required: needsAddress,
    default: key === 'wait',
    image_url: null,
  }));

export const advisors = [
  { advisorId: '41', firstName: 'Dana', lastName: 'Farouk', email: 'dana.farouk@example.com', profileImage: null },
  {
    advisorId: '42',
    firstName: 'Tariq',
    lastName: 'Suleiman',
    email: 'tariq.suleiman@example.com',
    profileImage: null,
  },
  { advisorId: '43', firstName: 'Mariam', lastName: 'Chkheidze', email: 'mariam.c@example.com', profileImage: null },
];
