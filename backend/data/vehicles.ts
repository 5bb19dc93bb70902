/*
 * Defines the record kept for a vehicle, creates one with defaults and turns it into the answer
 * for the app. What newVehicle fills in, vehicleIn later reads, adding the model, the cover and
 * the appointments in the requested language. Much hangs on the status: until it is 'verified',
 * the answer holds no warranty and no service plan, and offers neither an extension nor
 * accessories to buy.
 */
import { type Appointment, appointmentsIn } from './appointments.ts';
import { countryNamesIn } from './countries.ts';
import { modelById, modelIn } from './models.ts';
import { servicePlanIn, warrantyIn } from './vehicleCover.ts';

export interface Vehicle {
  id: number;
  modelId: number;
  vin: string;
  year: number;
  name: string | null;
  plate: string | null;
  /** False while somebody else's vehicle is claimed. */
  isOwned: boolean;
  customerType: 'owner' | 'driver';
  purchasedAs: 'new_vehicle' | 'used';
  status: 'verified' | 'unverified_before_release' | 'unverified' | 'unverified_before_grace' | 'pending' | 'rejected';
  remainingGrace: number | null;
  /**
   * Must be a date that Date.parse can read. While it is null, the answer's uploaded_at_details is
   * null too.
   */
  cardSentAt: string | null;
  handoverDate: string;
  registrationExpireAt: string | null;
  insuranceExpireAt: string | null;
  remindsOfRegistration: boolean;
  remindsOfInsurance: boolean;
  /** Where the user's own photo is, or was: another one takes its place. */
  photo: string | null;
  /**
   * Only while this is true does vehicleIn hand out the photo's address, so the picture can be
   * hidden and its address kept.
   */
  hasPhoto: boolean;
  galleryPicture: string;
  appointments: Appointment[];
  hasAskedForWarranty: boolean;
}

/**
 * The known values are spread last and so win over the defaults. The default handover date follows
 * the model's year: a model of 2025 gives 2024-11-20. A caller who passes another year must pass
 * the date as well if it is to follow.
 */
export function newVehicle(known: Pick<Vehicle, 'id' | 'modelId' | 'vin'> & Partial<Vehicle>): Vehicle {
  const model = modelById(known.modelId);
  const year = model?.year ?? 2026;
  return {
    year,
    name: null,
    plate: null,
    isOwned: true,
    customerType: 'owner',
    purchasedAs: 'new_vehicle',
    status: 'verified',
    remainingGrace: null,
    cardSentAt: null,
    handoverDate: `${year - 1}-11-20`,
    registrationExpireAt: null,
    insuranceExpireAt: null,
    remindsOfRegistration: false,
    remindsOfInsurance: false,
    photo: null,
    hasPhoto: false,
    galleryPicture: `/api/pictures/models/${model?.key}.svg`,
    appointments: [],
    hasAskedForWarranty: false,
    ...known,
  };
}

/** Who has waited this long for a verification may ask about it. */
const daysUntilQuestions = 3;

/**
 * A model that can't be found doesn't fail the answer: the vehicle then counts as not electric and
 * its model is null. Questions about a verification open after strictly more than three days, so a
 * card sent four days ago gives true and one sent two days ago false.
 */
export const vehicleIn = (locale: string, vehicle: Vehicle) => {
  const model = modelById(vehicle.modelId);
  const isVerified = vehicle.status === 'verified';
  const photo = vehicle.hasPhoto ? vehicle.photo : null;
  return {
    id: vehicle.id,
    name: vehicle.name,
    plate: vehicle.plate,
    year: vehicle.year,
    ev: model?.isElectric ?? false,
    ev_type: model?.isElectric ? 'BEV' : null,
    vin: vehicle.vin,
    customer_type: vehicle.customerType,
    purchased_as: vehicle.purchasedAs,
    registration_expire_at: vehicle.registrationExpireAt,
    insurance_expire_at: vehicle.insuranceExpireAt,
    insurance_expiry_reminder: vehicle.remindsOfInsurance,
    registration_expiry_reminder: vehicle.remindsOfRegistration,
    model: model ? modelIn(locale, model) : null,
    handover_date: vehicle.handoverDate,
    phone_image_url: photo,
    tablet_image_url: photo,
    default_image_url: vehicle.galleryPicture,
    dealer: { name: 'Marina Showroom', country: countryNamesIn(locale)('AE') },
    status: vehicle.status,
    owner: vehicle.isOwned,
    remaining_grace: vehicle.remainingGrace,
    uploaded_at_details: vehicle.cardSentAt && {
      uploaded_at: vehicle.cardSentAt,
      contact_client_care: Date.now() - Date.parse(vehicle.cardSentAt) > daysUntilQuestions * 24 * 60 * 60 * 1000,
    },
    warranty_details: isVerified ? warrantyIn(locale, vehicle) : null,
    warranty_extendable: isVerified && !vehicle.hasAskedForWarranty,
    service_plan: isVerified ? servicePlanIn(locale, vehicle) : null,
    services: appointmentsIn(locale, vehicle.appointments),
    buy_accessories: isVerified,
    accessories: true,
    gallery_available: true,
  };
};
