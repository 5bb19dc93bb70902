/*
 * Registers the gallery and guides services as factories on top of the shared vehicle
 * registrations; each takes its ApiClient when the factory runs.
 */
import '#blocks/vehicles/register.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { GuidesRepository } from './GuidesRepository.ts';
import { VehicleGalleryApi } from './gallery/VehicleGalleryApi.ts';

registerSingle(VehicleGalleryApi, () => new VehicleGalleryApi(get(ApiClient)));
registerSingle(GuidesRepository, () => new GuidesRepository(get(ApiClient)));
