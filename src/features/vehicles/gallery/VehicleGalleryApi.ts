/*
 * Builds the two requests of a vehicle's gallery, one that reads its picture sections and one that
 * sets its main image, and hands each to the shared client together with the function that parses
 * the answer.
 */
import { changedVehicleFromJson } from '#data/models/vehicle.ts';
import { gallerySectionsFromJson } from '#data/models/vehicleGallery.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** The importer's pictures of a vehicle. */
export class VehicleGalleryApi {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchVehicleGallery = (vehicleId: number) =>
    this.#api.ask(withQuery('GET', `/cars/${vehicleId}/galleries`, {}, gallerySectionsFromJson));

  updateVehicleMainImage = (vehicleId: number, imageId: number | null) =>
    this.#api.ask(withQuery('PATCH', `/cars/${vehicleId}/update_image`, { image_id: imageId }, changedVehicleFromJson));
}
