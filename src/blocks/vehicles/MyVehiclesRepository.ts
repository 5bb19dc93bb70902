import { changedVehicleFromJson, vehicleFromJson } from '#data/models/vehicle.ts';
import { vehicleModelsFromJson } from '#data/models/vehicleModel.ts';
import { appConfig } from '#frame/configuration.ts';
import type { ApiClient, ApiRequest } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';
import { preferences } from '#frame/storage/preferences.ts';

/** What changes; the rest stays as it is. An empty text empties a detail. */
export interface UpdateVehicleRequest {
  readonly id: number;
  readonly name?: string;
  readonly plate?: string;
  /** A date as text. */
  readonly registration_expire_at?: string;
  readonly insurance_expire_at?: string;
  readonly customer_type?: 'owner' | 'driver';
  readonly purchased_as?: 'new_vehicle' | 'used';
  readonly insurance_expiry_reminder?: boolean;
  readonly registration_expiry_reminder?: boolean;
}

/** The two sides of a vehicle's registration card. */
export interface RegistrationCard {
  readonly front_image: File;
  readonly back_image: File;
}

const hoursBetweenWarrantyRequests = 48;

/** The user's vehicles at the backend. */
export class MyVehiclesRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /** Without a family, the models of all. */
  fetchFamilyModels = (family_id: number | null) =>
    this.#api.ask(withQuery('GET', '/models', { family_id }, vehicleModelsFromJson));

  removeCar = (id: number) => this.#api.ask(withQuery('DELETE', `/cars/${id}?`, { id }, ignoreReply));

  removeCarImage = (id: number) =>
    this.#api.ask(withQuery('DELETE', `/cars/${id}/image?`, { image_type: 'tablet' }, ignoreReply));

  /** Answers null where the backend keeps the changed vehicle to itself. */
  updateCarInfo = (request: UpdateVehicleRequest) =>
    this.#api.ask(withQuery('PATCH', `/cars/${request.id}?`, { ...request }, changedVehicleFromJson));

  uploadCarImage = (id: number, vin: string | null, photo: File) =>
    this.#upload({
      method: 'PATCH',
      path: `/cars/${id}`,
      query: { vin, bundle_id: appConfig.appBundleId, platform: 'android' },
      body: formOf({ tablet_image: photo }),
      read: changedVehicleFromJson,
    });

  /** Answers a failure of the kind "vinLookup" where the user has to correct the number or to decide something. */
  checkVin = (vin: string) => this.#api.ask(withQuery('GET', '/check_vin?', { vin }, ignoreReply));

  /** Makes the vehicle with this chassis number the user's. Its card may follow later. */
  registerVehicleWithCard = (vin: string, card: RegistrationCard | null) =>
    this.#upload({
      method: 'POST',
      path: '/vehicle_registration_certificates',
      query: { vin },
      body: card && formOf(card),
      read: vehicleFromJson,
    });

  updateRegistrationCard = (carId: number, card: RegistrationCard) =>
    this.#upload({
      method: 'PUT',
      path: '/vehicle_registration_certificates',
      query: { car_id: carId },
      body: formOf(card),
      read: changedVehicleFromJson,
    });

  cancelServiceBooking = (appointmentId: number) =>
    this.#api.ask(withQuery('DELETE', `/services/${appointmentId}`, {}, ignoreReply));

  /** The reminders of a booked service, as the device's calendar knows them. */
  saveCalendarEventIds = (appointmentId: number, eventIds: string) =>
    this.#api.ask(withQuery('PUT', `/services/${appointmentId}/event`, { event_id: eventIds }, ignoreReply));

  /** Remembers that an extended warranty has just been asked for. */
  stampExtendedWarrantyRequest = (carId: number) => preferences.set(stampOf(carId), new Date().toISOString());

  /** Whether the last request for an extended warranty is so fresh that another one would only repeat it. */
  isWarrantyRequestFresh(carId: number): boolean {
    const hours = (Date.now() - Date.parse(preferences.text(stampOf(carId)) ?? '')) / (60 * 60 * 1000);
    return hours < hoursBetweenWarrantyRequests;
  }

  #upload = <Value>(request: ApiRequest<Value>) => this.#api.ask(request, { onlyStatus200: true });
}

const stampOf = (carId: number) => `request_extended_warranty_${carId}`;

function formOf(files: object): FormData {
  const form = new FormData();
  for (const [name, file] of Object.entries(files)) form.append(name, file);
  return form;
}
