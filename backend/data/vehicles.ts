import { inLocale } from './localText.ts';
import { vehicleTexts } from './texts/vehicles.ts';

export interface Vehicle {
  id: number;
  modelId: number;
  name: string | null;
  plate: string | null;
  year: number;
  vin: string;
  status: 'verified' | 'unverified_before_grace' | 'pending';
  remainingGrace: number | null;
  handoverDate: string | null;
  registrationExpireAt: string | null;
  insuranceExpireAt: string | null;
  dealer: { name: string; country: string } | null;
}

export const familiesIn = (locale: string) =>
  families.map(({ id, name, key }) => ({
    id,
    name,
    image: `/api/pictures/families/${key}.svg`,
    description: inLocale(vehicleTexts[key], locale),
    online_store_family_name: key,
    key: name,
  }));

export const modelsIn = (locale: string, familyId = 0) =>
  models
    .filter(model => !familyId || model.familyId === familyId)
    .map(({ id }) => modelIn(locale, id))
    .filter(model => model !== null);

export function modelIn(locale: string, id: number | null) {
  const model = models.find(candidate => candidate.id === id);
  const family = families.find(candidate => candidate.id === model?.familyId);
  if (!model || !family) return null;
  const picture = `/api/pictures/models/${model.key}.svg`;
  return {
    id: model.id,
    name: model.name,
    year: model.year,
    family: family.family,
    family_id: family.id,
    images: {
      iphone_3x: picture,
      iphone_2x: picture,
      ipad: picture,
      android_phone: picture,
      android_tablet: picture,
      android_tablet_portrait: picture,
    },
    file_title: inLocale(vehicleTexts.manual, locale),
    car_manual: `https://manuals.example.com/${model.key}/manual`,
    quick_start_guide_url: `https://manuals.example.com/${model.key}/quick-start`,
    handbook: `https://manuals.example.com/${model.key}/handbook`,
    videos: [],
    featured_apps: [],
  };
}

export const vehicleIn = (locale: string, vehicle: Vehicle) => {
  const model = models.find(({ id }) => id === vehicle.modelId);
  return {
    id: vehicle.id,
    name: vehicle.name,
    plate: vehicle.plate,
    year: vehicle.year,
    ev: model?.electric ?? false,
    ev_type: model?.electric ? 'BEV' : null,
    vin: vehicle.vin,
    customer_type: 'owner',
    purchased_as: 'new_vehicle',
    registration_expire_at: vehicle.registrationExpireAt,
    insurance_expire_at: vehicle.insuranceExpireAt,
    insurance_expiry_reminder: false,
    registration_expiry_reminder: false,
    model: modelIn(locale, vehicle.modelId),
    handover_date: vehicle.handoverDate,
    phone_image_url: null,
    tablet_image_url: null,
    default_image_url: model ? `/api/pictures/vehicles/${model.key}.svg` : null,
    dealer: vehicle.dealer,
    status: vehicle.status,
    owner: true,
    remaining_grace: vehicle.remainingGrace,
    uploaded_at_details: null,
    warranty_details: null,
    warranty_extendable: false,
    service_plan: null,
    services: [],
    buy_accessories: vehicle.status === 'verified',
    accessories: true,
    gallery_available: false,
  };
};

const families = [
  { id: 1, name: 'Stratavale', family: 'Stratavale', key: 'stratavale' },
  { id: 2, name: 'Tiravon', family: 'Tiravon', key: 'tiravon' },
  { id: 3, name: 'Bastrel', family: 'Bastrel', key: 'bastrel' },
  { id: 4, name: 'Quenmoor', family: 'quenmoor', key: 'quenmoor' },
] as const;

const models = [
  { id: 101, familyId: 1, key: 'stratavale-90', name: 'Stratavale 90', year: 2026, electric: false },
  { id: 102, familyId: 1, key: 'stratavale-e', name: 'Stratavale E', year: 2026, electric: true },
  { id: 201, familyId: 2, key: 'tiravon-s', name: 'Tiravon S', year: 2025, electric: false },
  { id: 202, familyId: 2, key: 'tiravon-e', name: 'Tiravon E', year: 2026, electric: true },
  { id: 301, familyId: 3, key: 'bastrel-trail', name: 'Bastrel Trail', year: 2025, electric: false },
  { id: 302, familyId: 3, key: 'bastrel-long', name: 'Bastrel Long', year: 2026, electric: false },
  { id: 401, familyId: 4, key: 'quenmoor-one', name: 'Quenmoor One', year: 2026, electric: true },
];
